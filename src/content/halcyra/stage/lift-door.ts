import { apart, player, tracker } from '#framework';

/** Tavrin has come out of a lift with the player, and stands on that side of them instead of in its door. */
export const clearDoor = (side: 'left' | 'right'): void =>
  tracker.supplant(side === 'left' ? 'right' : 'left', player, apart.prints);
