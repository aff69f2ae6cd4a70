import { player, tracker } from '#framework';

/** The number of prints of the player's trail by which Tavrin is behind them. */
const BEHIND = 7;

/** Tavrin has come out of a lift with the player, and stands on that side of them instead of in its door. */
export const stepOut = (side: 'left' | 'right'): void =>
  tracker.supplant(side === 'left' ? 'right' : 'left', player, BEHIND);
