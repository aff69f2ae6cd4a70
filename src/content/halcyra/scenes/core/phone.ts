import { aboveBox, sayBelow } from '#content/common/stage';
import { player } from '#framework';

/** Whoever phones in the core is read at the bottom, and the player stands above that, also at the door of the hall. */
export const hear = (...lines: string[]): Promise<void> => aboveBox(() => sayBelow(...lines), player.y, 72);

/** The same, for whoever is told about the lamps that have come up in front of them: in rows, the last one at that height. */
export const hearAtLamps = (height: number, ...lines: string[]): Promise<void> =>
  aboveBox(() => sayBelow(...lines), height, 62);
