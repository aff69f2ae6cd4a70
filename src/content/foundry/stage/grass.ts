/*
 * Gives each clump of tall grass one tick listener, which looks for entities of the main layer
 * close by and swaps the picture to match.
 */
import { sounds } from '#assets';
import { pictureOf } from '#content/common/stage';
import { KintarEntity, type KintarObject } from '#engine/scene';
import { instances } from '#framework';
import { renderer } from '#game/core';

const BENT = 1;

/**
 * For grass at y 100, an entity's y must lie strictly between 90 and 105.
 */
const isIn = ({ x, y }: KintarObject, somebody: KintarObject): boolean =>
  somebody instanceof KintarEntity && somebody.y > y - 10 && somebody.y < y + 5 && Math.abs(somebody.x - x) < 25;

const grown = new WeakSet<KintarObject>();

/** Tall grass bends around those who walk through it, and is heard. */
export function growGrass(): void {
  let heard = 0;
  for (const { object: grass } of instances('main', 'tallgrass')) {
    if (grown.has(grass)) continue;
    grown.add(grass);
    const blades = pictureOf(grass);
    grass.on('tick', () => {
      const bent = renderer.layers.main.list.some(object => isIn(grass, object)) ? BENT : 0;
      // Only a change gets past here, so standing still makes no further sound.
      if (bent === blades.index) return;
      blades.index = bent;
      // Several rustle as one.
      if (!bent || heard === renderer.time) return;
      heard = renderer.time;
      sounds.rustle.instance(renderer);
    });
  }
}
