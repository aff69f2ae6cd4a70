import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { type LimbOptions, limb } from './limb';
import { anySide, YELLOW } from './thrown';

export interface SidelegOptions extends LimbOptions {
  /** How far it draws back. */
  width?: number;
  /** How fast it kicks: 1 is once a second. */
  pace?: number;
  /** Where in its kick it begins, in ticks at pace 1. */
  ticks?: number;
  /** Whether it kicks from the beginning. */
  shot?: boolean;
}

/** A leg lies across the box. A shot makes it kick, the next one stops it where it is. */
export function sideleg({
  side = anySide(),
  x = box.x,
  offset = 0,
  speed = 2,
  width = 20,
  pace = 1.5,
  ticks = 18 / pace,
  shot = false,
}: SidelegOptions = {}): Promise<void> {
  const picture = new KintarSprite({ anchor: FEET, frames: [content.ibbLegBullet] });
  const foot = x + offset * side;
  const { bullet, detached } = limb(picture, side, foot, speed);
  const tint = () => {
    bullet.tint = shot ? YELLOW : undefined;
  };
  tint();
  bullet.on('tick', () => {
    if (shot) ticks += pace;
    bullet.position.x = foot + KintarMath.wave(ticks / 30) * width * side;
  });
  bullet.on('shot', () => {
    sounds.swallow.instance(renderer);
    shot = !shot;
    tint();
  });
  return detached;
}
