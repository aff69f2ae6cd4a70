import { burlo } from './burlo';
import { glimwyrm } from './glimwyrm';
import { residents } from './groups';
import { mouse } from './mouse';
import { vesto } from './vesto';

/** What is said and done in fights. */
export const opponents = {
  b_group_brumewick: { ...residents },
  b_opponent_glimwyrm: glimwyrm,
  b_opponent_burlo: burlo,
  b_opponent_mouse: mouse,
  b_opponent_vesto: vesto,
};
