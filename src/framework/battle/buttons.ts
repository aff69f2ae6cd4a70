import { atlas } from '#game/core';
import { world } from '../run/world';
import { battle } from './state';

/** The distance between two buttons. */
const GAP = 233 / 3;

/** Where the heart is on a button. */
export const ON_BUTTON = { x: 8, y: 11 };

/** Shows the buttons that the story leaves to the player, in the middle: an archive has no FIGHT, a massacre no MERCY. */
export function computeButtons(): void {
  const [fight, , , mercy] = battle.buttons;
  const state = world.archive ? -1 : world.genocide ? 1 : 0;
  fight.alpha.value = state === -1 ? 0 : 1;
  mercy.alpha.value = state === 1 ? 0 : 1;
  for (const button of battle.buttons) button.position.x += (GAP / 2) * (state - battle.buttonState);
  battle.buttonState = state;
}

/** Lights the chosen button, and puts the heart on it. */
export function refocus(): void {
  const chosen = atlas.target === 'battlerAdvanced' ? atlas.navigator()!.selection() : undefined;
  for (const button of battle.buttons) {
    const lit = button.metadata.button === chosen;
    button.index = lit ? 1 : 0;
    if (lit) battle.SOUL.position.set(button.position.add(ON_BUTTON));
  }
}
