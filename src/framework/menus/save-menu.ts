import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { renderer, spawn } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { excessOfName, isTavrin, runLevel, runName } from '../battle/player/labels';
import { displayTime } from '../effects/display-time';
import { saver } from '../run/saver';
import { world } from '../run/world';
import { addMenu } from '../widgets/add-menu';
import { menuBox } from '../widgets/menu-box';
import { menuEntry, menuText } from '../widgets/menu-text';
import { nudge } from '../widgets/nudge';

/** Whether the browser's storage had no room for the save. */
let full = false;

/** The level of the run that was saved last, or has just been. */
function level(): string {
  if (isTavrin()) return '';
  return runLevel(saver.yellow ? world.archive : SAVE.data.s.room.startsWith('c_archive'));
}

function place(): string {
  if (full) return `§fill=#f00§${systemsText.menu.save4}`;
  if (isTavrin()) return systemsText.general.tavrin_location;
  return KintarUtils.provide(saver.locations.of(SAVE.data.s.room || spawn).name);
}

/** Long names push aside what stands behind them. */
const behindName = (x: number, width: number) => () => x + nudge('saveLVX') + 16 * excessOfName(width);

/** An entry at the bottom, with the language control that moves it. */
const createChoice = (entry: string, x: number, shift: 'saveSaveX' | 'saveReturnX', words: () => string) =>
  menuEntry({
    x: () => x + nudge(shift),
    y: 120,
    gap: 28,
    words,
    menu: 'save',
    entry,
    fill: undefined,
    lit: false,
  });

/** White, and yellow when the game has been saved. */
const lines = new KintarObject({
  objects: [
    menuText(26, 20, runName, { fontFamily: content.fKorrimono }, false),
    menuText(behindName(158, 8), 20, level, {}, false),
    menuText(
      behindName(384, 12),
      20,
      () => displayTime(saver.yellow ? saver.time_saved : saver.time),
      { anchor: { x: 1 } },
      false,
    ),
    menuText(26, 60, place, {}, false),
    ...createChoice('save', 56, 'saveSaveX', () => (saver.yellow ? systemsText.menu.save3 : systemsText.menu.save1)),
    ...createChoice('return', 236, 'saveReturnX', () => (saver.yellow ? '' : systemsText.menu.save2)),
  ],
});
lines.on('tick', () => {
  lines.fill = saver.yellow ? 0xffff00 : 0xffffff;
});

const save = new KintarNavigator<'save' | 'return' | 'done'>({
  flip: true,
  grid: () => [saver.yellow ? ['done', 'done'] : ['save', 'return']],
  next(menu) {
    if (menu.selection() !== 'save') return null;
    write();
    return undefined;
  },
  prev: null,
  objects: [menuBox(108, 118, 412, 162, 6, { fontFamily: content.fKorrisoft, fontSize: 16, objects: [lines] })],
});

function write(): void {
  SAVE.flag.b._saved = true;
  try {
    saver.save();
  } catch (failure) {
    if ((failure as Error).name !== 'QuotaExceededError') throw failure;
    full = true;
    return;
  }
  full = false;
  saver.yellow = true;
  // Only rooms with a save point have this sound ready.
  if (content.asSave.loaded) sounds.save.instance(renderer);
}

save.on('from', () => save.setpos());
save.on('to', () => {
  full = saver.yellow = false;
});

addMenu('save', save, { holding: true, shown: true, audible: true });
