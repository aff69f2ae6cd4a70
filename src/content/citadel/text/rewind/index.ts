import { flower } from './flower';
import { hypertext } from './hypertext';

/** The flower has the hearts, and time with them. */
export const rewind = { flower, hypertext };
