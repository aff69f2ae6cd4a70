// The menu before the first run: how to play, and the way in.
import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { createBackground } from '../../widgets/backdrop';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { createFooter } from './footer';

const SILVER = 0xc0c0c0;

/**
 * Both the targets and the type of the entries come from here. A new entry also needs a place in
 * the grid.
 */
const ways = { begin: 'frontEndName', settings: 'frontEndSettings' } as const;
type Entry = keyof typeof ways;

const instruction = (line: number) =>
  menuText(line ? 170 : 176, line ? 68 + 36 * line : 44, () => systemsText.menu.start1[line], { fill: SILVER });

const startMenu = new KintarNavigator<Entry>({
  grid: [['begin', 'settings']],
  next: menu => ways[menu.selection()!],
  objects: [
    createBackground(),
    new KintarObject({
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      objects: [
        ...[0, 1, 2, 3, 4, 5, 6].map(instruction),
        menuChoice({ x: 170, y: 348, words: () => systemsText.menu.start2, menu: 'frontEndStart', entry: 'begin' }),
        menuChoice({
          x: () => 170 + nudge('settingsHeaderX'),
          y: 388,
          words: () => systemsText.general.settings,
          menu: 'frontEndStart',
          entry: 'settings',
        }),
        createFooter(),
      ],
    }),
  ],
});
// After the legend, the intro waits for this name too before it starts the music.
addMenu('frontEndStart', startMenu, { shown: true });
