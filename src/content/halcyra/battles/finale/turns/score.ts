// What the set pieces of the last show are written with, besides the timetables of the kit.
import { bwsp, type Timetable } from '#content/common';
import { box } from '#framework';
import { rng } from '#game/core';
import type { ShowAnswer } from '../vars';

/** Vexalon's turn, and what is special about it. */
export interface Show {
  turn: ShowAnswer;
  /** Which turn of the program it is, from 1 on. */
  number: number;
  /** The player wants to cut a cable. */
  cuts?: boolean;
  /** All cables are gone: Vexalon hits harder. */
  isLast?: boolean;
  /** Takes away what stands beside the box until the turn is over. */
  clear?: () => void;
}

/** A set piece needs a box of its own size, 65 high if nothing is said. */
export interface Piece {
  width: number;
  height?: number;
  steps: Timetable<Show>;
}

/** The columns of things that fall side by side, around the middle of the box. */
export const row = (count: number, gap: number): number[] =>
  Array.from({ length: count }, (_, place) => bwsp(box.x + (place - (count - 1) / 2) * gap));

/** The numbers from 0 on, in any order. */
export function* shuffled(count: number): Iterable<number> {
  const left = Array.from({ length: count }, (_, index) => index);
  while (left.length) yield left.splice(rng.attack.int(left.length), 1)[0];
}
