import { memories } from './archive';
import { finalorvald } from './king';
import { gathering } from './last/gathering';
import { brothers, captainAndScientist, lostSoul, parents } from './last/souls';
import { tavrin } from './last/tavrin';
import { scientist } from './scientist';

/** What is said in the fights, by opponent. */
export const opponents = {
  b_opponent_tessop: scientist,
  ...memories,
  b_opponent_tavrin: tavrin,
  b_opponent_final: gathering,
  b_opponent_finalorvald: finalorvald,
  b_opponent_lostsoul: lostSoul,
  b_opponent_lostsoul_a: captainAndScientist,
  b_opponent_lostsoul_b: brothers,
  b_opponent_lostsoul_c: parents,
};
