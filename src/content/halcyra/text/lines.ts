// Who says what in Halcyra, and what that depends on.
import { isAreaEmpty, isPacking } from '#content/common/story/run';
import { type Said, tessop } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { isTessopGlad } from '../story';

export * from '#content/common/text/lines';

/** What is heard first when Tessop phones. */
export const ring = '<32>{#p/event}* Ring, ring...';

export const call = (...lines: Said<'tessop'>[]): string[] => [ring, ...tessop(...lines)];

/** Tessop says one thing to a friend, and another to a player whom she only shows the way. */
export const either = (glad: Said<'tessop'>, sober: Said<'tessop'>): Said<'tessop'> => (isTessopGlad() ? glad : sober);

/** Tessop says that to a friend, and nothing in its place to anybody else. */
export const ifGlad = (...lines: Said<'tessop'>[]): Said<'tessop'>[] => (isTessopGlad() ? lines : []);

export const { sight, sights } = lookAround({
  isEmpty: isAreaEmpty,
  isMoving: isPacking,
  isOrphaned: () => false,
});
