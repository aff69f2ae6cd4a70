// What the rooms set up when the player comes in.
import { type Arrivals, together } from '#content/common/stage';
import { figures } from './figures';
import { finale } from './finale';
import { ghosts } from './ghosts';
import { meetings } from './meetings';
import { pursuit } from './pursuit';
import { remarks } from './remarks';

export { dressRoom } from './dressing';

/** By room. Where several have something to set up in the same one, they begin in this order. */
export const arrivals: Arrivals = together(figures, remarks, pursuit, finale, meetings, ghosts);
