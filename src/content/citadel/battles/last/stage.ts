import { SAVE } from '#game/save';

/** How far the last fight has got, as `pacifist_marker` counts it. What lies between two of these belongs to the first. */
export const stage = {
  /** He plays. */
  game: 5,
  /** He takes on his last form. */
  change: 6,
  sky: 7,
  /** Everything is dark. */
  dark: 7.8,
  /** There are friends to be saved. */
  saving: 8,
  /** There is only he. */
  found: 9,
  memories: 9.1,
  plea: 9.2,
  /** He lets go. */
  last: 10,
  over: 11,
} as const;

export const stageNow = (): number => SAVE.flag.n.pacifist_marker;
