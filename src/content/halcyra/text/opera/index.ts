import { cousins } from './cousins';
import { curtain } from './curtain';
import { dark } from './dark';
import { invitation } from './invitation';
import { leadIn } from './lead-in';
import { song } from './song';

export { aftermath } from './curtain';
export { hallNotes } from './dark';

/** Tessop, who takes the player to the opera, what is sung there, and who meets behind it. */
export const opera = { ...invitation, ...leadIn, ...song, ...curtain, ...cousins, ...dark };
