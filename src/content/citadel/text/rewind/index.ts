import { flower } from './flower';
import { hypertext } from './hypertext';

/** Zimble, the flower, has the hearts, and time with them. */
export const rewind = { flower, hypertext };
