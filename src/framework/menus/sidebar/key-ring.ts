/*
 * Lists the keys that the player has, on a scrolling page that asks for the current list each
 * time.
 */
import { KintarUtils } from '#engine/core';
import { systemsText } from '#game/texts';
import { type KeyItem, keyring } from '../../run/contacts';
import { addScrollList } from '../../widgets/scroll-list';

/** The keys that the player has, in the order of the list. */
function ownedKeys(): KeyItem[] {
  // A key without a priority counts as 0. The sort is stable, so among equals the reversal puts
  // later keys first.
  const place = ({ priority = 0 }: KeyItem) => KintarUtils.provide(priority);
  return [...keyring.values()]
    .filter(({ display }) => display())
    .reverse()
    .sort((one, other) => place(one) - place(other));
}

addScrollList('sidebarCellKey', {
  title: () => systemsText.menu.key1,
  footer: () => systemsText.general.finish,
  count: () => ownedKeys().length,
  entry(index) {
    const { description, name } = ownedKeys()[index];
    return { heading: KintarUtils.provide(name), words: KintarUtils.provide(description) };
  },
});
