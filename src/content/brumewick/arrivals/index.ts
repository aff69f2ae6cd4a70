// What the rooms set up when the player comes in.
import { type Arrivals, together } from '#content/common/stage';
import { brothers } from './brothers';
import { guards } from './guards';
import { house } from './house';
import { puzzles } from './puzzles';
import { streets } from './streets';

export { dressRoom } from './dressing';

/** By room. Where several have something to set up in the same one, they begin in this order. */
export const arrivals: Arrivals = together(brothers, guards, house, puzzles, streets);
