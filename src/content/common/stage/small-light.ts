import type { PlainPoint } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { sineWaver } from '#framework';

const HONEY = 0xffe9b0;

/** Somebody in the dark who is too far away to be more than a light. Each flickers at a time of its own. */
export function smallLight(position: PlainPoint, phase: number, fill = HONEY): KintarObject {
  const dot = (size: number, alpha: number) =>
    new KintarRectangle({ alpha, anchor: 0, fill, size: { x: size, y: size } });
  const flame = new KintarObject({ objects: [dot(9, 0.2), dot(4, 1)] });
  flame.on('tick', () => {
    flame.alpha.value = sineWaver(0, 2400, 0.5, 1, phase);
  });
  return new KintarObject({ objects: [flame], position });
}
