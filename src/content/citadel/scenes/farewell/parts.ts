import { SAVE } from '#game/save';

/**
 * How far Tavrin's farewell has come, in `pacifist_marker`, by what begins there. A player who leaves in the middle
 * comes back to the beginning of what they were in. Up to 10 the fight goes on.
 */
const parts = {
  tears: 11,
  names: 11.1,
  hearts: 11.2,
  pardon: 11.3,
  decision: 12,
  field: 13,
  landing: 14,
  embrace: 15,
  thanks: 15.1,
  goodbye: 15.2,
  request: 15.3,
  waking: 16,
  end: 16.1,
};

export type Part = keyof typeof parts;

export const isBefore = (part: Part): boolean => SAVE.flag.n.pacifist_marker < parts[part];

/** Notes that this begins, or that what was before it is over. */
export function begin(part: Part): void {
  SAVE.flag.n.pacifist_marker = parts[part];
}
