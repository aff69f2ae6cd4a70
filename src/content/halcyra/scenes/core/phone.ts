import { aboveBox, sayBelow } from '#content/common/stage';
import { player } from '#framework';

/** Whoever phones in the core is read at the bottom, and the player stands above that, also at the door of the hall. */
export const hear = (...lines: string[]): Promise<void> => aboveBox(() => sayBelow(...lines), player.y, 72);
