import { SAVE } from '#game/save';

/** How far the last fight has got, as `pacifist_marker` counts it. What lies between two of these belongs to the first. */
export const stage = {
  /** Tavrin plays. */
  game: 5,
  /** Tavrin takes on his last form. */
  change: 6,
  sky: 7,
  /** Everything is dark. */
  dark: 7.8,
  /** There are friends to be saved. */
  saving: 8,
  /** There is only Tavrin. */
  found: 9,
  memories: 9.1,
  plea: 9.2,
  /** Tavrin lets go. */
  last: 10,
  over: 11,
} as const;

export const stageNow = (): number => SAVE.flag.n.pacifist_marker;
