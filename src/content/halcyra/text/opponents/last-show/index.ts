// The host's second form, and his last show.
import { acts } from './acts';
import { quiz } from './quiz';
import { ratings } from './ratings';

export const vexalon2 = { ...acts, ...quiz, hitIndicator: 'HITS $(x)', ratings };
