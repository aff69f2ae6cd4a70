/*
 * Sets up the puzzle rooms. After a rewind, the three numbered puzzles may count as solved: the
 * plot is raised first, and the boards or tiles are laid after that.
 */
import type { Arrivals } from '#content/common/stage';
import { isAfterRewind, isBrumewickWarned } from '#content/common/story/run';
import { type RoomKey, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { boards, layCable } from '../scenes/puzzles/boards';
import { askAboutSpaghetti, showSecondBoard } from '../scenes/puzzles/keeper';
import { enterMachineRoom } from '../scenes/puzzles/machine';
import { layTable } from '../scenes/puzzles/supper';
import { layTiles } from '../scenes/puzzles/tiles';
import { enterMathRoom } from '../scenes/puzzles/tower';

/** The road where a machine stands before every gate. */
export const puzzles: Arrivals = {
  s_spaghetti: layTable,
  async s_puzzle1() {
    if (isAfterRewind()) findSolved('s_puzzle1', at.chips);
    boards.s_puzzle1.setUp();
    await askAboutSpaghetti();
  },
  async s_puzzle2() {
    // Either reason hands the board over as solved, but the plot moves only if Brumewick has been
    // warned as well. The maximum keeps a later plot from falling back.
    const isSolved = boards.s_puzzle2.isSolved || isAfterRewind();
    if (isSolved && isBrumewickWarned()) SAVE.data.n.plot = Math.max(SAVE.data.n.plot, at.moreChipsSolved);
    boards.s_puzzle2.setUp(isSolved);
    layCable();
    await showSecondBoard();
  },
  s_puzzle3() {
    if (isAfterRewind()) findSolved('s_puzzle3', at.tiles);
    layTiles();
  },
  s_jenga: enterMachineRoom,
  s_math: enterMathRoom,
};

/** Players who have been through all this before find the way open, and nobody knows why. */
function findSolved(room: RoomKey, solved: number): void {
  // A plot that has come this far stays as it is, and the room gets no flag. Only a real jump
  // ahead is noted.
  if (SAVE.data.n.plot >= solved) return;
  SAVE.data.n.plot = solved;
  world.nootflags.add(room);
}
