import type { KintarObject } from '#engine/scene';
import { instances, sineWaver } from '#framework';
import { renderer } from '#game/core';

const afloat = new WeakSet<KintarObject>();

/** Lets the crystals of a room float, each a little later than the one before. */
export function floatCrystals(): void {
  let number = 0;
  for (const { object: crystal, picture } of instances('main', 'hovercrystal')) {
    const index = number++;
    if (afloat.has(crystal)) continue;
    afloat.add(crystal);
    picture.index = index % 4;
    picture.step = index % picture.duration;
    const start = renderer.time;
    crystal.on('tick', () => {
      crystal.offsets[0].y = sineWaver(start, 2000, -2, 2, (index % 6) / 6);
    });
  }
}
