import { sounds } from '#assets';
import { type Camera, pictureWith, way } from '#content/common/stage';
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
  await way(tessop, 3, 'left 324');
  await tessop.walk(renderer, 3, { y: 145 });
  tessop.face = 'up';
  sounds.select.instance(renderer).rate.value = 0.6;
  const desk = pictureWith('labdesk', 'below');
  if (desk) desk.index = 1;
}
