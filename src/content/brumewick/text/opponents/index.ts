import { vesto } from './vesto';

/** What is said and done in fights. */
export const opponents = {
  b_opponent_vesto: vesto,
};
