import { KintarMath } from '#engine/core';
import type { KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

/** Lets a ghost float in battle: up and down again in four seconds. */
export function float<Figure extends KintarSprite>(figure: Figure): Figure {
  const start = renderer.time;
  figure.on('tick', () => {
    figure.position.y = -4 * KintarMath.wave(((renderer.time - start) % 4000) / 4000);
  });
  return figure;
}
