// Who says what in the Citadel, and what that depends on.
import { hasTooMuchGoneWrong, isPacking } from '#content/common/story/run';
import { lookAround } from '#content/common/text/sights';

export * from '#content/common/text/lines';

export const { sight, sights } = lookAround({
  isEmpty: () => hasTooMuchGoneWrong(),
  isMoving: isPacking,
  isOrphaned: () => false,
});

/** A word that can't be made out yet. */
export const unclear = (word: string): string => `{@mystify=${word}}${word}{@mystify=}`;
