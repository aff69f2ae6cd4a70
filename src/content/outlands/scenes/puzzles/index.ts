// The stretch that the child crosses on their own.
import type { Scenes } from '#content/common/stage';
import { at } from '#game/story';
import { outlandsText } from '../../text';
import { Board } from './board';
import { Corridor } from './corridor';

const text = outlandsText.a_outlands;

/**
 * Made once, when the module loads, so a board keeps its sequence and its pressed buttons while
 * the player is in other rooms.
 */
const boards = {
  puzzle1: new Board({
    room: 'w_puzzle1',
    columns: 4,
    solved: at.puzzle1,
    gap: 250,
    back: { x: 60, y: 160 },
    afterwards: () => text.puzzle1A(),
  }),
  puzzle3: new Board({
    room: 'w_puzzle3',
    columns: 5,
    solved: at.puzzle3,
    gap: 450,
    back: { x: 60, y: 200 },
    afterwards: () => text.puzzle3A(),
  }),
};

/**
 * The time awake is drawn between the two numbers: in `puzzle2` a random value of 0.5 gives 1500 +
 * 0.5 × 750 = 1875 ms before the pad blinks.
 */
const corridors = {
  puzzle2: new Corridor({
    room: 'w_puzzle2',
    way: 1,
    solved: at.puzzle2,
    awake: [1500, 2250],
    back: { x: 190, y: 120 },
    lower: 0,
  }),
  puzzle4: new Corridor({
    room: 'w_puzzle4',
    way: -1,
    solved: at.puzzle4,
    awake: [1000, 1500],
    back: { x: 210, y: 380 },
    lower: 10,
  }),
};

/**
 * One scene name serves both uses: 'switch' works the switch, and any other word, or none, sets up
 * the board.
 */
const useBoard = (board: Board) => (what?: string) => (what === 'switch' ? board.useSwitch() : board.setUp());

export const puzzles = {
  puzzle1: useBoard(boards.puzzle1),
  puzzle2: () => corridors.puzzle2.setUp(),
  puzzle3: useBoard(boards.puzzle3),
  puzzle4: () => corridors.puzzle4.setUp(),
} satisfies Scenes;
