// The menu of the saved run.

import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator, type MenuTarget } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { events, spawn } from '#game/core';
import { SAVE } from '#game/save';
import { at, loneFlight } from '#game/story';
import { systemsText } from '#game/texts';
import { excessOfName, runLevel, runName } from '../../battle/player/labels';
import { displayTime } from '../../effects/display-time';
import { saver } from '../../run/saver';
import { addMenu } from '../../widgets/add-menu';
import { createBackground } from '../../widgets/backdrop';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { frontEnd } from '../state';
import { companions, inArchive } from './companions';
import { createFooter } from './footer';

type Entry = 'continue' | 'reset' | 'settings';

/** Whether the run has come to an end after which the slot may forget everything. */
const ended = () => SAVE.flag.b.true_reset;

/** Whether the player can begin anew. Close to the ending there is no way back. */
const resettable = () => ended() || SAVE.data.n.plot !== at.fieldOpen;

/** Whether there is nothing left to do but to look around. */
const watching = () => (SAVE.data.b.freedom && ended()) || SAVE.flag.n.lv20 !== loneFlight.none;

/**
 * What choosing an entry does and where it leads. A name opens that menu, while undefined leaves
 * the present one open.
 */
const ways: Readonly<Record<Entry, () => MenuTarget>> = {
  continue() {
    frontEnd.menuMusic?.stop();
    // No menu is returned to switch to, because the intro is waiting for this event: it turns
    // input off, hides the screen and closes the menu itself.
    events.fire('spawn');
    return undefined;
  },
  reset() {
    // Noted before either name menu opens, because the destination alone doesn't tell the two
    // kinds of reset apart: an ended run that isn't canon goes through the confirmation as well.
    frontEnd.trueReset = ended();
    return ended() && SAVE.isCanon() ? 'frontEndName' : 'frontEndNameConfirm';
  },
  settings: () => 'frontEndSettings',
};

/** Long names push aside what stands behind them. */
const behindName = (x: number, shift: 'loadLVX' | 'loadTimeX', width: number) => () =>
  x + nudge(shift) + 16 * excessOfName(width);

/**
 * Place and words are passed as functions because they depend on the run, while the menu is built
 * only once.
 */
const choice = (entry: Entry, x: () => number, y: number, words: () => string) =>
  menuChoice({ x, y, words, menu: 'frontEndLoad', entry });

const loadMenu = new KintarNavigator<Entry>({
  flip: true,
  // Worked out from the state of the run. Without a way back 'reset' is left out, so the cursor
  // can't reach it, though its words are still drawn in grey. 'settings' fills both columns and so
  // lies below either choice.
  grid: () => [resettable() ? ['continue', 'reset'] : ['continue'], ['settings', 'settings']],
  next: menu => ways[menu.selection()!](),
  objects: [
    createBackground(),
    companions,
    new KintarObject({
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      objects: [
        menuText(140, 128, runName, { fontFamily: content.fKorrimono }),
        menuText(behindName(280, 'loadLVX', 8), 128, () => runLevel(inArchive())),
        menuText(behindName(498, 'loadTimeX', 12), 128, () => displayTime(saver.time), { anchor: { x: 1 } }),
        menuText(140, 164, () => KintarUtils.provide(saver.locations.of(SAVE.data.s.room || spawn).name)),
        choice(
          'continue',
          () => (watching() ? 162 + nudge('loadObserveX') : 170 + nudge('loadContinueX')),
          214,
          () => (watching() ? systemsText.menu.load2 : systemsText.menu.load1),
        ),
        choice(
          'reset',
          () => (ended() ? 350 + nudge('loadTrueResetX') : 390 + nudge('loadResetX')),
          214,
          () => (resettable() ? '' : '§fill=#808080§') + (ended() ? systemsText.menu.load4 : systemsText.menu.load3),
        ),
        choice(
          'settings',
          () => 264 + nudge('loadSettingsX'),
          254,
          () => systemsText.general.settings,
        ),
        createFooter(),
      ],
    }),
  ],
});
// After the legend, the intro listens for 'from' under this name before it starts the title music,
// so the name must stay the same in both places.
addMenu('frontEndLoad', loadMenu, { shown: true });
