// Who says what in Halcyra, and what that depends on.
import { type Said, tessop } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

export * from '#content/common/text/lines';

/** Whether the scientist comes from the captain's bed, and has no patience. */
export const isMissed = () => SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.alive;

/** What is heard first when the scientist phones. */
export const ring = '<32>{#p/event}* Ring, ring...';

export const call = (...lines: Said<'tessop'>[]): string[] => [ring, ...tessop(...lines)];

/** Tessop phones, and has something else to say if she misses Nereth. */
export const unlessMissed = (usual: Said<'tessop'>[], missed: Said<'tessop'>[]) => () =>
  call(...(isMissed() ? missed : usual));

export const { sight, sights } = lookAround({
  isEmpty: () => world.killed0 || world.runaway,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.runaway,
  isOrphaned: () => false,
});
