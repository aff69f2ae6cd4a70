import type { KintarAnimation, KintarObject } from '#engine/scene';
import { instances, sineWaver } from '#framework';
import { renderer } from '#game/core';

const afloat = new WeakSet<KintarObject>();

/** Lets the crystals of a room float, each a little later than the one before. */
export function floatCrystals(): void {
  let number = 0;
  for (const { object: crystal } of instances('main', 'hovercrystal')) {
    const phase = (number++ % 6) / 6;
    if (afloat.has(crystal)) continue;
    afloat.add(crystal);
    const picture = crystal.children[0] as KintarAnimation;
    picture.index = number % 4;
    picture.step = number % picture.duration;
    const start = renderer.time;
    crystal.on('tick', () => {
      crystal.offsets[0].y = sineWaver(start, 2000, -2, 2, phase);
    });
  }
}
