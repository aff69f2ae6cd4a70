import { finalorvald } from './king';

/** What is said in the fights, by opponent. */
export const opponents = { b_opponent_finalorvald: finalorvald };
