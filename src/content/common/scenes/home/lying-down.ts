/*
 * Walks the player to the spot, lifts both figures above the vision's priority, and hands the way
 * to get up to the long rest. Afterwards both priorities go back to 0.
 */
import { content } from '#assets';
import type { KintarObject } from '#engine/scene';
import { antifreeze, player } from '#framework';
import { game, renderer } from '#game/core';
import { lieStill, stretchOut, VISION } from '../../stage/lying-still';
import { ground, tagged } from '../../stage/tags';

/** The player lies on the floor beside Sullimoop for as long as they like. */
export async function lieDown(ghost: KintarObject): Promise<void> {
  const loading = content.amSullichords.load();
  await player.walk(renderer, 3, { y: 200 });
  await renderer.pause(350);
  player.face = 'down';
  await antifreeze([loading, renderer.pause(1250)]);

  // Sullimoop gets the higher number, so he keeps his place in front of the player while both stay
  // above VISION.
  ghost.priority.value = VISION + 2;
  player.priority.value = VISION + 1;
  const getUp = stretchOut();
  await renderer.pause(500);
  await lieStill(getUp, {
    room: [ground()!, ...tagged('plant1'), ...tagged('plant2')],
    songs: [game.music],
  });
  await renderer.pause(1000);
  ghost.priority.value = player.priority.value = 0;
}
