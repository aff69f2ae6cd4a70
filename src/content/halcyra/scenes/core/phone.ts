import { farAboveBox, sayBelow } from '#content/common/stage';

/** Whoever phones in the core is read at the bottom, and the player stands above that, also at the door of the hall. */
export const hear = (...lines: string[]): Promise<void> => farAboveBox(() => sayBelow(...lines));

/** How far down the first row of lamps is, which come up before the player. */
const LAMPS = 207;

/** The same, for whoever is told about the lamps. */
export const hearAtLamps = (...lines: string[]): Promise<void> => farAboveBox(() => sayBelow(...lines), LAMPS);
