import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { FEET, KintarAnimation, type KintarCharacter } from '#engine/scene';
import { renderer } from '#game/core';
import type { LayerName } from '#game/records';
import { runTo } from './run-to';

/** The picture in which Bimm lies there. */
const DOWN = 19;

/** Lets Bimm trip over his feet and get up a little further on. */
export async function tripper(
  bimm: KintarCharacter,
  trip: KintarAnimationResources = content.iocBimmRightTrip,
  layer: LayerName = 'main',
): Promise<void> {
  bimm.position.x += trip === content.iocBimmRightTrip ? 18 : -18;
  const fall = new KintarAnimation({
    anchor: FEET,
    position: bimm.position,
    resources: trip,
    tint: bimm.tint,
  });
  bimm.alpha.value = 0;
  renderer.attach(layer, fall);
  await runTo(fall, DOWN);
  await renderer.pause(500);
  bimm.alpha.value = 1;
  renderer.detach(layer, fall);
}
