// What the set pieces of the last show are written in.
import { bwsp } from '#content/common';
import { box } from '#framework';
import { renderer, rng } from '#game/core';
import type { ShowTurn } from '../vars';

/** Vexalon's turn, and what is special about it. */
export interface Show {
  turn: ShowTurn;
  /** Which turn of the program it is, from 1 on. */
  number: number;
  /** The player wants to cut a cable. */
  cuts?: boolean;
  /** All cables are gone: Vexalon hits harder. */
  isLast?: boolean;
  /** Takes away what stands beside the box until the turn is over. */
  clear?: () => void;
}

/** What happens, in its order: something is on its way until the promise completes, or so many milliseconds pass. */
export type Score = Iterable<Promise<unknown> | number>;

/** Sends what the score says. Done when all of that is gone. */
export async function perform(score: Score): Promise<void> {
  const sent: Promise<unknown>[] = [];
  for (const step of score) {
    if (typeof step === 'number') await renderer.pause(step);
    else sent.push(step);
  }
  await Promise.all(sent);
}

/** A set piece needs a box of its own size, 65 high if nothing is said. */
export interface Piece {
  width: number;
  height?: number;
  score: (show: Show) => Score;
}

/** The columns of things that fall side by side, around the middle of the box. */
export const row = (count: number, gap: number): number[] =>
  Array.from({ length: count }, (_, place) => bwsp(box.x + (place - (count - 1) / 2) * gap));

/** Does something several times, with a pause in between. */
export function* repeat(count: number, pause: number, step: (index: number) => Score): Score {
  for (let index = 0; index < count; index++) {
    if (index > 0) yield pause;
    yield* step(index);
  }
}

/** The numbers from 0 on, in any order. */
export function* shuffled(count: number): Iterable<number> {
  const left = Array.from({ length: count }, (_, index) => index);
  while (left.length) yield left.splice(rng.attack.int(left.length), 1)[0];
}
