import { aboveBox, sayBelow } from '#content/common/stage';
import { player } from '#framework';

/** Whoever phones in the core is read at the bottom, and the player stands above that, also at the door of the hall. */
export const hear = (...lines: string[]): Promise<void> => aboveBox(() => sayBelow(...lines), player.y, 72);

/** How far down the first row of lamps is, which come up before the player. */
const LAMPS = 207;

/** The same, for whoever is told about the lamps. */
export const hearAtLamps = (...lines: string[]): Promise<void> => aboveBox(() => sayBelow(...lines), LAMPS, 72);
