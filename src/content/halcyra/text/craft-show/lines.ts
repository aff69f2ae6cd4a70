// Who speaks on the craft show, and what that depends on.
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { type Said, tessop, vexalon } from '../lines';

/** The host has something else to say to a colleague. */
export const host = (usual: readonly string[], villain: readonly string[]) => () =>
  vexalon(...(iFancyYourVilliany() ? villain : usual));

/** Whether the scientist comes from the captain's bed, and has no patience. */
export const isMissed = () => SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.alive;

/** What is heard first when the scientist phones. */
export const ring = '<32>{#p/event}* Ring, ring...';

export const call = (...lines: Said<'tessop'>[]): string[] => [ring, ...tessop(...lines)];

/** She phones, and has something else to say if she misses the captain. */
export const unlessMissed = (usual: Said<'tessop'>[], missed: Said<'tessop'>[]) => () =>
  call(...(isMissed() ? missed : usual));
