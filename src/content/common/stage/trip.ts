import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarAnimation, type KintarCharacter } from '#engine/scene';
import { renderer } from '#game/core';
import type { LayerName } from '#game/records';

/** The picture in which he lies there: the last one, where a sheet has fewer. */
const DOWN = 19;

/** Lets Bimm trip over his feet and get up a little further on. */
export async function tripper(
  bimm: KintarCharacter,
  trip: KintarAnimationResources = content.iocBimmRightTrip,
  layer: LayerName = 'main',
): Promise<void> {
  bimm.position.x += trip === content.iocBimmRightTrip ? 18 : -18;
  const fall = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: 1 },
    position: bimm.position,
    resources: trip,
    tint: bimm.tint,
  });
  const down = Math.min(DOWN, fall.frames.length - 1);
  bimm.alpha.value = 0;
  renderer.attach(layer, fall);
  await renderer.when(() => fall.index >= down);
  fall.disable();
  await renderer.pause(500);
  bimm.alpha.value = 1;
  renderer.detach(layer, fall);
}
