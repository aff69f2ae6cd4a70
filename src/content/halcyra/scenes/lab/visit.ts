import { sounds } from '#assets';
import { type Camera, pictureWith } from '#content/common/stage';
import { player } from '#framework';
import { renderer } from '#game/core';
import type { lizard } from '../../stage/lizard';
import { halcyraStates } from '../../states';

/** Who is there on the first visit, and where the camera is. */
export interface Visit {
  camera: Camera;
  tessop: ReturnType<typeof lizard>;
}

/** Tessop goes to her desk, and her screens light up. */
export async function sitDown(tessop: Visit['tessop']): Promise<void> {
  halcyraStates.room('a_lab_main').tsop = tessop;
  // Around the player, who may stand in her way.
  await tessop.walk(renderer, 3, { x: 324, y: player.y > 150 && player.y < 170 ? 180 : 160 }, { y: 145 });
  tessop.face = 'up';
  sounds.select.instance(renderer).rate.value = 0.6;
  const desk = pictureWith('labdesk', 'below');
  if (desk) desk.index = 1;
}
