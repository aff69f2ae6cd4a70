import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { atlas, renderer } from '#game/core';
import { systemsText } from '#game/texts';
import { type PhoneContact, phone } from '../../run/contacts';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuEntry } from '../../widgets/menu-text';
import { sidebarrer } from './sidebarrer';

/** The contacts that the list has room for. More can be called, but not seen. */
const ROWS = 7;

/** Who can be called now, in the order of the list. */
function contacts(): PhoneContact[] {
  const place = ({ priority = 0 }: PhoneContact) => KintarUtils.provide(priority);
  return [...phone.values()].filter(({ display }) => display()).sort((one, other) => place(one) - place(other));
}

const list = menuBox(188, 52, 334, 302, 6, {
  fontFamily: content.fKorrisoft,
  fontSize: 16,
  objects: [
    ...KintarUtils.populate(ROWS, row =>
      menuEntry({
        x: 38,
        y: 26 + 32 * row,
        words: () => contacts()[row]?.name() ?? '',
        menu: 'sidebarCell',
        entry: row,
      }),
    ).flat(),
    ...menuEntry({
      x: 38,
      y: 26 + 32 * ROWS,
      words: () => systemsText.general.settings,
      menu: 'sidebarCell',
      entry: 'settings',
    }),
  ],
});

const calls = new KintarNavigator<number | 'settings'>({
  grid: () => [[...contacts().keys(), 'settings']],
  next(menu) {
    const chosen = menu.selection();
    if (chosen === 'settings') void sidebarrer.openSettings();
    else contacts()[chosen!]?.trigger();
    return undefined;
  },
  prev: 'sidebar',
  objects: [list],
});

// The player sees the sidebar during a call, and nothing of it behind the screens that an entry opens.
calls.on('to', next => {
  if (next !== 'sidebar' && next !== 'dialoguerBottom') atlas.detach(renderer, 'menu', 'sidebar');
});

addMenu('sidebarCell', calls, {
  shown: true,
  audible: true,
  parent: 'sidebar',
  quietly: ['sidebarCellBox', 'sidebarCellPms', 'sidebarCellKey', 'frontEndSettings'],
});
