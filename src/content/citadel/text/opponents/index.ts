import { memories } from './archive';
import { finalorvald } from './king';

/** What is said in the fights, by opponent. */
export const opponents = { ...memories, b_opponent_finalorvald: finalorvald };
