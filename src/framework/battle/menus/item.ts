/*
 * Lets the player browse the inventory in a battle and use an item from it. The slot under the
 * cursor decides the page, the two names and the description. Choosing leads to `consume`, which
 * opens the text menu, waits until the item has been used, and then reports the player's choice
 * for the turn.
 */
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { atlas, events, items, withValue } from '#game/core';
import { SAVE } from '#game/save';
import { formatter } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { menuText } from '../../widgets/menu-text';
import { pageMarks } from '../../widgets/page-marks';
import { refocus } from '../buttons';
import { use } from '../player/use';
import { battle } from '../state';
import { list } from './acts';

const size = () => SAVE.storage.inventory.size;

const slot = () => menu.selection() ?? 0;
/**
 * Slots 0 and 1 are page 0, so slot 5 is on page 2, which names slots 4 and 5.
 */
const page = () => Math.floor(slot() / 2);

const name = (side: number) =>
  menuText(100 + 256 * side, 274, () => {
    const item = SAVE.storage.inventory.of(2 * page() + side);
    return item === null ? '' : `* ${items.of(item).text.battle.name}`;
  });

/** What there is to read about the chosen item. */
function describe(): string {
  const item = SAVE.storage.inventory.of(slot());
  if (item === null) return '';
  return formatter(withValue(item, KintarUtils.provide(items.of(item).text.battle.description)), 32, true);
}
const description = menuText(76, 306, describe, { ...list, fill: 0x808080, spacing: { x: 0, y: 2 } });

const menu: KintarNavigator<number> = new KintarNavigator<number>({
  flip: true,
  // A single list of slots, so that the selection is itself the index in the inventory.
  grid: () => [KintarUtils.populate(size(), index => index)],
  next() {
    void consume(slot());
    return undefined;
  },
  prev: 'battlerAdvanced',
  objects: [
    new KintarObject({ ...list, objects: [name(0), name(1)] }),
    description,
    pageMarks({ axis: 'x', page, pages: () => Math.ceil(size() / 2), position: { x: 160, y: 187 } }),
  ],
});

/** Uses an item. That is the player's choice for this turn, unless nothing came of it. */
async function consume(index: number): Promise<void> {
  const item = SAVE.storage.inventory.of(index);
  if (item === null) return;
  atlas.navigators.of('battlerAdvancedTarget').setpos();
  // Cleared before `use`, so that a flag left from an earlier item can't swallow this choice; it
  // is read again once the use is over.
  battle.noItemChoice = false;
  battle.SOUL.alpha.value = 0;
  refocus();
  events.fire('select', 'item', item);
  atlas.switch('battlerAdvancedText');
  await use(item, index);
  if (battle.noItemChoice) return;
  atlas.switch(null);
  events.fire('choice', { type: 'item', item });
}

/** What the player carries, two to a page. */
addMenu('battlerAdvancedItem', menu, { audible: true, parent: 'battlerAdvanced', shown: true });
