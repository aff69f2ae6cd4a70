import { type RoomKey, world } from '#framework';
import { SAVE } from '#game/save';
import { isAfterRewind } from '../story/run';

/** A player who has seen the end isn't held up by puzzles anymore. Tells whether one has just been solved for them. */
export function skipPuzzle(room: RoomKey, solved: number): boolean {
  if (!isAfterRewind() || SAVE.data.n.plot >= solved) return false;
  SAVE.data.n.plot = solved;
  world.nootflags.add(room);
  return true;
}
