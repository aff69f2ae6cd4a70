import { fexa } from './fexa';
import { nereth } from './nereth';

/** What is said and done in fights. */
export const opponents = {
  b_opponent_fexa: fexa,
  b_opponent_nereth: nereth,
};
