// What the rooms set up when the player comes in.
import type { Arrivals } from '#content/common/stage';
import { brothers } from './brothers';
import { guards } from './guards';
import { puzzles } from './puzzles';

export { dressRoom } from './dressing';

/** By room. Where two have something to set up in the same one, they take turns here. */
export const arrivals: Arrivals = { ...brothers, ...guards, ...puzzles };
