import { content } from '#assets';
import type { Bullet, Turn } from '#content/common';
import type { PointLike } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import type { BulletColor } from '#framework';

const tints: Partial<Record<BulletColor, number>> = { blue: 0x00a2e8, orange: 0xff993d };

/** From the pommel to the point, on the screen. */
export const LENGTH = 47;

interface SwordOptions {
  anchor?: PointLike;
  color?: BulletColor;
  position: PointLike;
  rotation?: number;
  velocity?: PointLike;
}

/** A sword, as the guards carry it. It points up. */
export const sword = (turn: Turn, { anchor = 0, color = 'white', ...options }: SwordOptions): Bullet =>
  turn.launch({
    anchor,
    metadata: { color },
    objects: [new KintarSprite({ anchor, frames: [content.ibbSword] })],
    scale: 0.5,
    size: { x: 9, y: 2 * LENGTH },
    tint: tints[color],
    ...options,
  });
