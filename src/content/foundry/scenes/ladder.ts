/*
 * Takes over the player's movement on a ladder, tick by tick, until they pass one of its ends or
 * the room changes. The script's active flag keeps a second climb from starting meanwhile, and the
 * changed walking animation is restored at the end.
 */
import type { Scenes } from '#content/common/stage';
import type { KintarAnimation } from '#engine/scene';
import { keyState, player } from '#framework';
import { game, renderer } from '#game/core';
import { foundryStates } from '../states';

const TOP = 180;
const BOTTOM = 243;
const SPEED = 1.5;

/** On the ladder there is only up and down, and one always sees the player's back. */
async function climb(): Promise<void> {
  const state = foundryStates.script('ladder');
  if (state.active) return;
  state.active = true;
  const back = player.sprites.up as KintarAnimation;
  player.face = 'up';
  player.puppet = true;
  back.extrapolate = false;
  back.duration = 10;
  const { room } = game;
  await renderer.when(subtick => {
    if (game.room !== room) return true;
    if (subtick) return false;
    // Up wins when both keys are held: 0 - 1 gives -1.
    const way = game.movement ? Number(keyState.down && !keyState.up) - Number(keyState.up) : 0;
    if (way === 0) {
      back.reset();
      return false;
    }
    player.position.y += way * SPEED;
    back.enable();
    if (player.y > TOP && player.y < BOTTOM) return false;
    // Rounds away from the ladder to a whole pixel, so 179.5 becomes 179 and 243.5 becomes 244.
    player.position.y = way < 0 ? Math.floor(player.y) : Math.ceil(player.y);
    return true;
  });
  back.duration = 5;
  back.extrapolate = true;
  player.puppet = false;
  state.active = false;
}

export const ladder = { ladder: climb } satisfies Scenes;
