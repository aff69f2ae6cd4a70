import { archive1 } from './caretaker';
import { archive2 } from './hero';
import { archive5 } from './king';
import { archive4 } from './musician';
import { archive3 } from './professor';

/**
 * What the five memories say, Morvena, Drogmel, Quellan, Sullimoop and Orvald. They are polite, a little late, and a
 * little wrong.
 */
export const memories = {
  b_opponent_archive1: archive1,
  b_opponent_archive2: archive2,
  b_opponent_archive3: archive3,
  b_opponent_archive4: archive4,
  b_opponent_archive5: archive5,
};
