import { sounds } from '#assets';
import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

/** Somebody becomes very thin, flickers once, and can't be seen anymore. */
export async function thinOut(figure: KintarObject): Promise<void> {
  sounds.phase.instance(renderer);
  void figure.scale
    .modulate(renderer, 125, { x: 1.05, y: 1 })
    .then(() => figure.scale.modulate(renderer, 50, { x: 0, y: 1 }));
  await figure.alpha.modulate(renderer, 100, 0.8);
  figure.alpha.value = 0;
  await renderer.pause(40);
  figure.alpha.value = 1;
  await renderer.pause(35);
}

/** Somebody who can't be seen flickers once, and grows from very thin to what they are. */
export async function fillOut(figure: KintarObject): Promise<void> {
  sounds.dephase.instance(renderer);
  void figure.scale
    .modulate(renderer, 50, { x: 1.05, y: 1 })
    .then(() => figure.scale.modulate(renderer, 125, { x: 1, y: 1 }));
  await renderer.pause(35);
  figure.alpha.value = 0;
  await renderer.pause(40);
  figure.alpha.value = 0.8;
  await figure.alpha.modulate(renderer, 100, 1);
}

/** Somebody who was never there goes out like a lamp. */
export async function vanish(figure: KintarObject): Promise<void> {
  await thinOut(figure);
  renderer.detach('main', figure);
}
