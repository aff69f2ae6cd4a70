import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { type SpecksOptions, throwSpecks } from '#framework';
import { type Bullet, bulletSetup } from '../bullets';
import { chips } from '../impact';

/** What all fires of one turn share. They burn while `state.b` holds; the stoppers put out what is left. */
export interface FireTurn {
  stoppers: (() => void)[];
  state: { b: boolean };
  damage: number;
  /** For a player who has made Morvena angry: faster and denser. */
  hard: boolean;
}

interface FlameOptions {
  position: PlainPoint;
  velocity?: PlainPoint;
  priority?: number;
  scale?: number;
}

const ember: SpecksOptions = { count: 1, life: 16, speed: 0.8, tints: chips.ember, weight: -0.05 };
/** The ticks from one ember to the next. */
const CRACKLE = 9;

/** A flame that hurts. */
export function flame({ damage, stoppers }: FireTurn, { scale = 0.5, ...options }: FlameOptions): Bullet<KintarHitbox> {
  const bullet = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFirebol })],
    scale,
    size: { x: 13, y: 11 },
    ...options,
  });
  const flight = bulletSetup(bullet);
  stoppers.push(flight.detach);
  let age = Math.floor(CRACKLE * Math.random());
  bullet.on('tick', () => {
    if (++age % CRACKLE === 0 && bullet.metadata.bullet) throwSpecks(bullet.position, ember);
  });
  return flight;
}
