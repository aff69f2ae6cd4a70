// A blow that is seen as a trembling picture over whoever is hit.
import type { AnimationKey } from '#assets';
import { content } from '#assets';
import type { KintarPoint } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { renderer } from '#game/core';

interface Blow {
  /** The frame with which it lands. */
  hit: number;
  tint?: number;
}

/** From -1 to 1. */
export const jitter = () => 2 * Math.random() - 1;

/** Shows a blow once. Tells when it has landed, and when it is gone. */
export function strikeAt(
  position: KintarPoint,
  resources: AnimationKey,
  { hit, tint }: Blow,
): { landed: Promise<void>; gone: Promise<void> } {
  const blow = new KintarAnimation({
    active: true,
    anchor: 0,
    position,
    resources: content[resources],
    scale: 0.5,
    tint,
  });
  blow.on('tick', () => blow.position.set(blow.position.add(jitter(), jitter())));
  renderer.attach('menu', blow);
  const landed = renderer.when(() => blow.index >= hit);
  const gone = renderer
    .when(() => blow.index >= 4 && blow.step >= blow.duration - 1)
    .then(() => renderer.detach('menu', blow));
  return { landed, gone };
}
