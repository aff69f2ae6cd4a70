// What scenes and battles do with objects again and again.
import { sounds } from '#assets';
import type { KintarPoint, PlainPoint } from '#engine/core';
import { KintarObject, type KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { player } from '../run/player';

/** Shakes an object, or a point of it, sideways as if it had hit the ground or taken a blow. */
export async function dropShake(subject: KintarObject | KintarPoint, sound = true): Promise<void> {
  const point = subject instanceof KintarObject ? subject.position : subject;
  const { x } = point;
  if (sound) sounds.noise.instance(renderer);
  for (const offset of [3, -3, 2, -1]) {
    point.x = x + offset;
    await renderer.pause(66);
  }
  point.x = x;
}

const opposite: Readonly<Record<Facing, Facing>> = { down: 'up', left: 'right', right: 'left', up: 'down' };

/** The side to which something has to turn so that it looks at the player, or away from them. */
export function ultimaFacer({ position, size }: { position: PlainPoint; size: PlainPoint }, invert = false): Facing {
  const { x, y } = player.position;
  const beside = Math.abs(x - position.x) >= Math.abs(size.x) / 2 + 5;
  const face = beside ? (x < position.x ? 'left' : 'right') : y < position.y ? 'up' : 'down';
  return invert ? opposite[face] : face;
}

/** A tick listener that keeps its sprite moving, whoever stops it. */
export function keepActive(this: KintarSprite): void {
  this.active = true;
}
