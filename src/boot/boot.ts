import { UPDATE_PRIORITY } from 'pixi.js';
import { addressOf, colorModes, inventories } from '#assets';
import { type EventArguments, KintarUtils, timed } from '#engine/core';
import { backend, dialog, events, type GameEvents, game, launch, param, params } from '#game/core';
import { SAVE } from '#game/save';
import { moveDemoSave, openSlot, readSlots } from '#game/save/slots';
import { systemsText } from '#game/texts';
import { translator } from '#game/translator';
import { showWindowTitle } from '#game/window-title';
import { greet } from './greeting';
import { runModifications } from './modifications';
import { mindOtherTabs } from './other-tabs';
import { borderManager, gamepadder, godhome, logician, panel, saver } from './parts';
import { saveSelector } from './selector';

/** Starts the game, one step after the other. The areas and menus join in at the events. */
export async function boot(): Promise<void> {
  if (params.has('xxx')) param('xxx');
  await runModifications();
  await announce('modded');

  const splash = document.getElementById('splash') as HTMLImageElement;
  splash.removeAttribute('visible');
  splash.src = addressOf('splash');
  await greet();
  await applySettings();
  await announce('titled');

  if (!backend && SAVE.manager === SAVE.internal) notify(systemsText.dialog.message_unsaved);
  if (moveDemoSave()) notify(systemsText.dialog.prompt_demo);
  await inventories.fontAssets.load();
  panel.ready = true;
  if (params.has('developer')) panel.start();
  // Shows the errors that came before there was a panel for them.
  logician.show();
  const pad = navigator.getGamepads?.().find(Boolean);
  if (pad) void gamepadder.connect(pad);

  await chooseSlot();
  restoreBorder();
  startClock();
  await announce('loaded');
  saver.time = SAVE.data.n.time;
  godhome.room = SAVE.data.s.room;

  // Listeners of "loaded" may have turned the intro off.
  if (launch.intro) await announce('init-intro');
  await announce('init-between');
  if (launch.overworld) await announce('init-overworld');
  game.input = true;
  game.active = true;
  game.timer = true;
  await announce('ready');
  KintarUtils.status(timed('ZORVANE INITIALIZED'));
}

/** Fires an event and waits for everything that its handlers begin. */
const announce = <Name extends keyof GameEvents>(name: Name, ...args: EventArguments<GameEvents, Name>) =>
  Promise.all(events.fire(name, ...args));

/** Colors and language come before the first file, so that everything is loaded once. */
async function applySettings(): Promise<void> {
  const settings = SAVE.flag.s;
  colorModes.updateMode(settings.$option_colorMode || 'default');
  await translator.updateLanguage(settings.$option_language || 'default');
  showWindowTitle();
}

function notify(message: string): void {
  const { dialog_notice_title: title, message_alert: buttons } = systemsText.dialog;
  void dialog.message(false, 'alert', { buttons, title, message });
}

/** Lets the player choose among the saves, unless the launch did. A slot that can't be read brings up the choice again. */
async function chooseSlot(): Promise<void> {
  const saved = () => SAVE.manager.getItem(SAVE.canon) !== null || readSlots().length > 0;
  if (launch.timeline && saved()) await saveSelector();
  else param('namespace', SAVE.namespace);
  while (!openSlot()) await saveSelector();
  mindOtherTabs(saver.time_but_real);
  // The run without a name has no title screen and no menu.
  if (SAVE.namespace === '') game.menu = launch.intro = false;
}

function restoreBorder(): void {
  const last = borderManager.getAvaliableBorder().length - 1;
  const settings = SAVE.flag.n;
  if (settings.$option_border > last) settings.$option_border = last;
  borderManager.restoreBorder();
}

/** Starts the clock of real play time, which goes on when the game's renderer stands still. */
function startClock(): void {
  const clock = saver.time_but_real;
  clock.value = SAVE.flag.n.time;
  clock.ticker.add(({ deltaTime }) => clock.update(deltaTime), undefined, UPDATE_PRIORITY.UTILITY);
  clock.ticker.start();
}
