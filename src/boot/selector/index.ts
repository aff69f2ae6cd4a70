/*
 * Wires one SlotSelector to the screen, labels, letters, sounds and keys, and waits until its
 * atlas arrives at the menu `next`. The selector holds the shared state: labels and letters read
 * it on their own ticks, so nothing here passes changes on to them. Once the wait ends, the keys,
 * sounds and screen are stopped, and the entered name and the menu that was left decide which
 * saves the game opens.
 */
import { content } from '#assets';
import { KintarInventory } from '#engine/assets';
import type { Direction, KintarAtlas } from '#engine/input';
import { keys, maps, param } from '#game/core';
import { SAVE } from '#game/save';
import { slotNamespace } from '#game/save/slots';
import { showWindowTitle } from '#game/window-title';
import { escText, spells } from '../parts';
import { createLabels } from './labels';
import { createLetters } from './letters';
import { becomeNobody, isNobody } from './nobody';
import { createScreen } from './screen';
import { SlotSelector } from './slot-selector';
import { createSounds } from './sounds';
import { bindTyping } from './typing';

/** The screen on which the player chooses the save slot, and makes, names, copies and deletes slots. */
export async function saveSelector(): Promise<void> {
  const assets = new KintarInventory(
    content.ieSplashBackground,
    content.asMenu,
    content.asSelect,
    ...(maps.has('_') ? [maps.of('_')] : []),
  );
  assets.name = 'saveSelectorAssets';
  await assets.load();

  const screen = createScreen();
  const sounds = createSounds(screen.renderer);
  const selector = new SlotSelector({
    moved: sounds.move,
    chosen() {
      sounds.choose();
      screen.tear();
    },
  });
  screen.renderer.attach('main', ...createLabels(selector));
  screen.renderer.attach('menu', createLetters(selector));
  bindTyping(selector, screen.renderer);

  screen.start();
  void sounds.start();
  selector.atlas.switch('main');
  const stopSteering = steerMenus(selector.atlas);
  escText.metadata.renderer = screen.renderer;
  if (keys.quitKey.active()) screen.renderer.attach('menu', escText);

  // The event gives the menu that was left: `timeline` opens the chosen slot, `main` the canonical
  // save. The name is tested before that, since the reserved name can also lead here from
  // `timeline`, when the browser's own box took it.
  const [origin] = await selector.menus.next.on('from');
  stopSteering();
  sounds.stop();
  screen.stop();

  if (isNobody(selector.name)) becomeNobody();
  else {
    assets.unload();
    content.amRedacted.unload();
    SAVE.namespace = origin === 'timeline' ? slotNamespace(selector.slot[0]) : SAVE.canon;
  }
  showWindowTitle();
  param('namespace', SAVE.namespace);
}

/** Lets the game's keys work the menus, until the function that it gives is called. */
function steerMenus(atlas: KintarAtlas): () => void {
  const seek = (direction: Direction) => () => {
    // While a command is being spelled with the directions, the cursor must not move along.
    if (!spells()) atlas.seek(direction);
  };
  // A name is typed with all keys; the page's own handler ends it.
  const unlessTyping = (press: () => void) => () => {
    if (atlas.target !== 'rename') press();
  };
  const presses = [
    [keys.upKey, seek('up')],
    [keys.downKey, seek('down')],
    [keys.leftKey, seek('left')],
    [keys.rightKey, seek('right')],
    [keys.interactKey, unlessTyping(() => atlas.next())],
    [keys.specialKey, unlessTyping(() => atlas.prev())],
  ] as const;
  for (const [key, press] of presses) key.on('down', press);
  return () => {
    // Listeners are removed by identity, so these must be the very functions that were added; the
    // list keeps them.
    for (const [key, press] of presses) key.off('down', press);
  };
}
