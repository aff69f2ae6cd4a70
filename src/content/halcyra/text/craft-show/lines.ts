// Who speaks on the craft show, and what that depends on.
import { iFancyYourVilliany } from '#framework';
import { type Said, tessop, vexalon } from '../lines';

/** The host has something else to say to a colleague. */
export const host = (usual: readonly string[], villain: readonly string[]) => () =>
  vexalon(...(iFancyYourVilliany() ? villain : usual));

/** What is heard first when the scientist phones. */
export const ring = '<32>{#p/event}* Ring, ring...';

export const call = (...lines: Said<'tessop'>[]): string[] => [ring, ...tessop(...lines)];
