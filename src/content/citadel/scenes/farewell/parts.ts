import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';

/** What begins there. A player who leaves in the middle comes back to the beginning of what they were in. */
export type Part = keyof typeof trueEnding;

export const isBefore = (part: Part): boolean => SAVE.flag.n.pacifist_marker < trueEnding[part];

/** Notes that this begins, or that what was before it is over. */
export function begin(part: Part): void {
  SAVE.flag.n.pacifist_marker = trueEnding[part];
}
