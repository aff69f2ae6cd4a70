// The three halls with pylons, a switch, and lamps that are out until it is thrown.

import type { PlainPoint } from '#engine/core';
import { game } from '#game/core';
import { at } from '#game/story';

interface Puzzle {
  /** Where the light comes out of the wall. */
  lamps: readonly PlainPoint[];
  /** How far the story is when it is solved. */
  solved: number;
  /** From where all of the light can be seen. */
  view: PlainPoint;
  /** What keeps the way on shut. */
  gate: { picture: 'iooFPuzzle1Over' | 'iooFPuzzle2Over' | 'iooFPuzzle3Over'; x: number; y: number; height: number };
}

export const puzzles = {
  f_puzzle1: {
    lamps: [{ x: 75, y: 101 }],
    solved: at.firstBeams,
    view: { x: 160, y: 180 },
    gate: { picture: 'iooFPuzzle1Over', x: 220, y: 0, height: 60 },
  },
  f_puzzle2: {
    lamps: [{ x: 315, y: 41 }],
    solved: at.secondBeams,
    view: { x: 310, y: 160 },
    gate: { picture: 'iooFPuzzle2Over', x: 420, y: 140, height: 40 },
  },
  f_puzzle3: {
    lamps: [
      { x: 655, y: 121 },
      { x: 735, y: 121 },
    ],
    solved: at.thirdBeams,
    view: { x: 690, y: 210 },
    gate: { picture: 'iooFPuzzle3Over', x: 840, y: 0, height: 60 },
  },
} as const satisfies Record<string, Puzzle>;

export type PuzzleRoom = keyof typeof puzzles;

/** How far the story is when the hall is solved in which the player is. */
export const puzzleTarget = (): number => puzzles[game.room as PuzzleRoom]?.solved ?? at.thirdBeams;
