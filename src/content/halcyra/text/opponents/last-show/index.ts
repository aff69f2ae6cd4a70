// Vexalon's second form, and his last show.
import { acts } from './acts';
import { armor } from './armor';
import { cables } from './cables';
import { curtain } from './curtain';
import { pieces } from './pieces';
import { quiz } from './quiz';
import { ratings } from './ratings';
import { wishes } from './wishes';

/**
 * The parts share one flat set of keys: a repeated name would silently replace the earlier one.
 * Only ratings stays nested.
 */
export const vexalon2 = { ...acts, ...armor, ...cables, ...curtain, ...pieces, ...quiz, ...wishes, ratings };
