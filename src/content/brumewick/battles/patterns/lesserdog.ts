// Lesserdog's swords come from the right, at the floor and at the ceiling.
import { boxCheck, Turn } from '#content/common';
import type { PlainPoint } from '#engine/core';
import { FEET } from '#engine/scene';
import { battler, box, flourish, type SpecksOptions, throwSpecks } from '#framework';
import { rng } from '#game/core';
import { DAMAGE } from './damage';
import { LENGTH, sword } from './swords';

/** What a point scratches out of the floor or the ceiling, and how many ticks from one time to the next. */
const scratch: SpecksOptions = { count: 1, life: 10, speed: 1.5, weight: 0.05 };
const SCRATCH = 4;

/** A sword comes in, pointing up from its place or down. */
function carry(turn: Turn, y: number, points: 'down' | 'up', speed: number): void {
  const { bullet, detach } = sword(turn, {
    anchor: FEET,
    position: { x: box.x2 + 10, y },
    rotation: points === 'up' ? 0 : 180,
    velocity: { x: -speed },
  });
  const level = ({ x }: PlainPoint) => ({ x, y: box.y });
  const edge = points === 'up' ? box.y1 + 1 : box.y2 - 1;
  const sparks = { ...scratch, angle: points === 'up' ? 50 : -50 };
  const isTouching = Math.abs(edge - y) < LENGTH;
  let age = 0;
  bullet.on('tick', () => {
    if (isTouching && ++age % SCRATCH === 0) throwSpecks({ x: bullet.x, y: edge }, sparks);
    if (boxCheck(level(bullet.position), 10)) detach();
  });
}

/** One sword at a time, at the floor or at the ceiling, mostly in turn. */
function hurdles(turn: Turn): void {
  let lane = rng.attack.int(2);
  turn.repeat(async () => {
    const low = lane === 0;
    if (rng.attack.next() < 3 / 4) lane = 1 - lane;
    const speed = 2 + 0.8 * rng.attack.next();
    carry(turn, low ? box.y2 - 10 : box.y1 + 10, low ? 'up' : 'down', speed);
    await turn.pause(850 + 350 * rng.attack.next());
  });
}

/** Two at a time, with a gap between them. */
function gates(turn: Turn): void {
  turn.repeat(async () => {
    const gap = box.y1 + 10 + rng.attack.next() * (box.sy - 20);
    carry(turn, gap - 10, 'up', 2);
    carry(turn, gap + 10, 'down', 2);
    await turn.pause(650);
  });
}

/** Begins one of its attacks. */
export function lesserdog(variant = battler.pattern('lesserdog', [0, 1] as const)): void {
  flourish();
  (variant === 0 ? hurdles : gates)(new Turn(DAMAGE));
}
