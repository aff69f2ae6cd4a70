import { content } from '#assets';
import { KintarHitbox, KintarRectangle, KintarSprite, type SizedOptions } from '#engine/scene';
import type { BulletColor } from '#framework';
import { DAMAGE, hues, type Side } from './thrown';

/** Where the beam enters an emitter, on its picture. */
export const vxaLaserXA = (2 / 15) * 2 - 1;

export interface BeamOptions extends SizedOptions {
  length: number;
  color: BulletColor;
}

/** Modifications may send lasers of other colors, which have to be seen as well. */
const fillOf = (color: BulletColor): number => (color === 'blue' || color === 'white' ? hues[color] : hues.orange);

/**
 * A laser between two emitters, which hurt a heart that moves or one that doesn't, by color. It still has to be sent on
 * its way.
 */
export function beam({ color, length, metadata, ...options }: BeamOptions): KintarHitbox {
  const emitter = (side: Side) =>
    new KintarSprite({
      anchor: { x: vxaLaserXA, y: 0 },
      frames: [content.ibbLaserEmitter],
      objects: [
        new KintarHitbox({ anchor: { x: vxaLaserXA, y: 0 }, metadata: { bullet: true, damage: DAMAGE }, size: 13 }),
      ],
      position: { x: (side * length) / 2 },
      priority: 1,
      scale: { x: side },
    });
  const size = { x: length, y: 6 };
  return new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, color, damage: DAMAGE, ...metadata },
    objects: [new KintarRectangle({ anchor: 0, fill: fillOf(color), size }), emitter(1), emitter(-1)],
    size,
    ...options,
  });
}
