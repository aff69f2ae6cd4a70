import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';

/**
 * A part of the farewell, by the point in `trueEnding` at which it begins. A player who leaves in the middle of it
 * comes back to its beginning.
 */
export type Part = keyof typeof trueEnding;

export const isBefore = (part: Part): boolean => SAVE.flag.n.pacifist_marker < trueEnding[part];

/** Notes that a part begins. */
export function begin(part: Part): void {
  SAVE.flag.n.pacifist_marker = trueEnding[part];
}
