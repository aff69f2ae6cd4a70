import { dinner } from './dinner';
import { door } from './door';
import { drinks } from './drinks';
import { host } from './host';
import { song } from './song';

/** An evening at Nereth's house. */
export const visit = { ...door, ...host, ...drinks, ...dinner, ...song };
