// Who says what in Halcyra, and what that depends on.
import { isAreaEmpty, isPacking } from '#content/common/story/run';
import { type Said, tessop } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { isCaptainMissed, isTessopGlad } from '../story';

export * from '#content/common/text/lines';

/** What is heard first when Tessop phones. */
export const ring = '<32>{#p/event}* Ring, ring...';

export const call = (...lines: Said<'tessop'>[]): string[] => [ring, ...tessop(...lines)];

/** Tessop phones, and has something else to say if she misses Nereth. */
export const unlessMissed = (usual: Said<'tessop'>[], missed: Said<'tessop'>[]) => () =>
  call(...(isCaptainMissed() ? missed : usual));

/** Tessop says one thing to a friend, and another to a player whom she only shows the way. */
export const either = (glad: Said<'tessop'>, sober: Said<'tessop'>): Said<'tessop'> => (isTessopGlad() ? glad : sober);

export const { sight, sights } = lookAround({
  isEmpty: isAreaEmpty,
  isMoving: isPacking,
  isOrphaned: () => false,
});
