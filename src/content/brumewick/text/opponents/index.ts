import { status } from '#content/common/text/opponents/company';
import { burlo } from './burlo';
import { tarrak, tarrelina } from './couple';
import { glimwyrm } from './glimwyrm';
import { greatdog } from './greatdog';
import { residents } from './groups';
import { lesserdog } from './lesserdog';
import { mouse } from './mouse';
import { osbrick } from './osbrick';
import { shockorvald } from './shock';
import { vesto } from './vesto';

/** What is said and done in fights. */
export const opponents = {
  b_group_brumewick: {
    ...residents,
    dogs: status({
      tavrin: 'Two guards, one axe. We should not keep them waiting.',
      alone: 'Two guards sniff the air. They hold one axe between them.',
    }),
  },
  b_opponent_glimwyrm: glimwyrm,
  b_opponent_burlo: burlo,
  b_opponent_mouse: mouse,
  b_opponent_vesto: vesto,
  b_opponent_lesserdog: lesserdog,
  b_opponent_tarrak: tarrak,
  b_opponent_tarrelina: tarrelina,
  b_opponent_greatdog: greatdog,
  b_opponent_osbrick: osbrick,
  b_opponent_shockorvald: shockorvald,
};
