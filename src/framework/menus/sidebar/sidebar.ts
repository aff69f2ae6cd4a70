/*
 * Shows the sidebar: a summary of the player above three choices that lead to the items, the stats
 * and the phone. Each choice has its words and its way in two tables under the same key, and both
 * are worked out when asked for, so they follow the save. The boxes go up when the sidebar opens
 * from no menu and come down when it closes to none, which keeps them in view behind the menus
 * that it leads to.
 */
import { content, sounds } from '#assets';
import { KintarNavigator } from '#engine/input';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { systemsText } from '#game/texts';
import { excessOfName, gold, hitPoints, level, levelLabel, playerName } from '../../battle/player/labels';
import { world } from '../../run/world';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuEntry, menuText } from '../../widgets/menu-text';
import { sidebarrer } from './sidebarrer';

type Entry = 'item' | 'stat' | 'cell';

/** Whether the player has no phone: its place leads to the settings. */
const phoneless = () => SAVE.data.n.plot < at.longRoomCrossed || world.archive;

/**
 * The order of these keys is the order of the rows, both on the screen and under the cursor.
 */
const words: Readonly<Record<Entry, () => string>> = {
  // An empty inventory turns the word grey, matching the way below, which then leads nowhere.
  item: () => (SAVE.storage.inventory.size ? '' : '§fill=#808080§') + systemsText.menu.sidebar1,
  stat: () => systemsText.menu.sidebar2,
  cell: () => (phoneless() ? systemsText.menu.sidebar4 : systemsText.menu.sidebar3),
};
const entries = Object.keys(words) as Entry[];

/**
 * Gives the menu that a choice leads to, or undefined when the navigator has no menu to go to.
 */
const ways: Readonly<Record<Entry, () => string | undefined>> = {
  item: () => (SAVE.storage.inventory.size ? 'sidebarItem' : undefined),
  stat: () => 'sidebarStat',
  cell() {
    if (!phoneless()) return 'sidebarCell';
    // The settings are not "no menu", so the handler for leaving would keep the boxes up; they are
    // taken down here first.
    atlas.detach(renderer, 'menu', 'sidebar');
    void sidebarrer.openSettings();
    return undefined;
  },
};

/** The player's name: a long one in small letters, so that it stays in its box. */
const name = menuText(8, 6, playerName);
// Checked on every tick, so that a changed name gets the right size: 8 at height 4 when it is too
// long, otherwise 16 at height 3.
name.on('tick', () => {
  const long = SAVE.data.s.name !== '' && excessOfName(7) > 0;
  name.fontFamily = long ? content.fCryptOfTomorrow : content.fKorrimono;
  name.fontSize = long ? 8 : 16;
  name.position.y = long ? 4 : 3;
});

const summary = menuBox(32, 52, 130, 98, 6, {
  fontFamily: content.fCryptOfTomorrow,
  fontSize: 8,
  objects: [
    name,
    menuText(8, 40, levelLabel),
    menuText(44, 40, level),
    menuText(8, 58, () => systemsText.general.hp),
    menuText(44, 58, () => hitPoints('/')),
    menuText(8, 76, () => (world.archive ? systemsText.menu.sidebar5 : systemsText.general.g)),
    menuText(44, 76, () => (world.archive ? systemsText.general.nominal : gold())),
  ],
});

/**
 * The rows lie 36 apart, at 18, 54 and 90.
 */
const choices = menuBox(32, 168, 130, 136, 6, {
  fontFamily: content.fKorrisoft,
  fontSize: 16,
  objects: entries.flatMap((entry, row) =>
    menuEntry({ x: 46, y: 18 + 36 * row, gap: 28, words: words[entry], menu: 'sidebar', entry }),
  ),
});

const sidebar = new KintarNavigator<Entry>({
  grid: [entries],
  next: menu => ways[menu.selection()!](),
  prev: null,
  objects: [summary, choices],
});

// Returning from one of the other menus finds the boxes still up, so they are neither attached nor
// announced by the sound again.
sidebar.on('from', previous => {
  if (previous !== null) return;
  atlas.attach(renderer, 'menu', 'sidebar');
  sounds.menu.instance(renderer);
});
sidebar.on('to', next => {
  if (next !== null) return;
  atlas.detach(renderer, 'menu', 'sidebar');
});

addMenu('sidebar', sidebar, { audible: true, holding: true, parent: null, quietly: ['frontEndSettings'] });
