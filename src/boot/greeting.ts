// The first screen of a new player. It needs none of the areas, so they come while it is looked at.
import { langSelector } from '#framework';
import { backend, game, params } from '#game/core';
import { SAVE } from '#game/save';
import { bindConnectionNotice } from './connection-notice';
import { bindTouchControls } from './touch-controls';

/** Modifications may bring a language or move the buttons, so they run before anything is shown. */
export const isModified = (): boolean =>
  params.has('modscript') || SAVE.manager.getItem('MODSCRIPT') !== null || Boolean(backend?.mods()?.length);

let greeting: Promise<void> | undefined;

/**
 * Gives the game its place on the page and lets a new player choose a language, once.
 * @param onChoice called when there is a language, though the player may still have something to read
 */
export function greet(onChoice = () => {}): Promise<void> {
  greeting ??= begin(onChoice);
  return greeting;
}

async function begin(onChoice: () => void): Promise<void> {
  game.resize();
  addEventListener('resize', game.resize);
  bindTouchControls();
  bindConnectionNotice();
  if (SAVE.flag.s.$option_language) onChoice();
  else await langSelector(onChoice);
}
