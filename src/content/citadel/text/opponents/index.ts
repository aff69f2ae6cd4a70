import { memories } from './archive';
import { finalorvald } from './king';
import { scientist } from './scientist';

/** What is said in the fights, by opponent. */
export const opponents = { b_opponent_tessop: scientist, ...memories, b_opponent_finalorvald: finalorvald };
