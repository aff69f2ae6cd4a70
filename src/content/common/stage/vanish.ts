import { sounds } from '#assets';
import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

/** Somebody who was never there goes out like a lamp, with a last flicker. */
export async function vanish(figure: KintarObject): Promise<void> {
  sounds.phase.instance(renderer);
  figure.scale
    .modulate(renderer, 125, { x: 1.05, y: 1 })
    .then(() => figure.scale.modulate(renderer, 50, { x: 0, y: 1 }));
  await figure.alpha.modulate(renderer, 100, 0.8);
  figure.alpha.value = 0;
  await renderer.pause(40);
  figure.alpha.value = 1;
  await renderer.pause(35);
  renderer.detach('main', figure);
}
