import type { PlainPoint } from '#engine/core';
import type { KintarEntity } from '#engine/scene';
import { walkHer } from './walk-her';

const directions = {
  left: { axis: 'x', sign: -1 },
  right: { axis: 'x', sign: 1 },
  up: { axis: 'y', sign: -1 },
  down: { axis: 'y', sign: 1 },
} as const;

type Direction = keyof typeof directions;

/**
 * A part of a route: 'left 120' goes left to x 120, 'up left 120' slantwise, likewise until x is 120, and 'left' only turns
 * that way.
 */
export type Leg = Direction | `${Direction} ${number}` | `${Direction} ${Direction} ${number}`;

/** Lets somebody walk a route, through everything, by `speed` pixels a tick. */
export async function walkRoute(character: KintarEntity, speed: number, ...legs: Leg[]): Promise<void> {
  for (const leg of legs) {
    const words = leg.split(' ');
    if (words.length === 1) {
      character.face = leg as Direction;
      continue;
    }
    const end = Number(words.pop());
    const step = { x: 0, y: 0 };
    for (const word of words as Direction[]) step[directions[word].axis] = directions[word].sign * speed;
    const { axis, sign } = directions[words.at(-1) as Direction];
    const goesOn = (position: PlainPoint) => position[axis] * sign < end * sign;
    if (goesOn(character.position)) await walkHer(character, step, goesOn);
  }
}
