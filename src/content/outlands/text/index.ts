import { liveText } from '#game/translator';
import { alone } from './alone';
import { armchair } from './armchair';
import { battles } from './battles';
import { calls } from './calls';
import { companion } from './companion';
import { departure } from './departure';
import { diary } from './diary';
import { finale } from './finale';
import { finds } from './finds';
import { flower } from './flower';
import { flowerFarewell } from './flower-farewell';
import { ghost } from './ghost';
import { homecoming } from './homecoming';
import { house } from './house';
import { items } from './items';
import { k_coffin } from './keys';
import { lessons } from './lessons';
import { residents } from './residents';
import { s_save_outlands } from './save-points';
import { trivia } from './trivia';

/** The words of the Outlands. They are read at each use, since a change of language rewrites them in place. */
export const outlandsText = liveText({
  a_outlands: {
    ...flower,
    ...lessons,
    ...alone,
    ...ghost,
    ...residents,
    ...finds,
    ...homecoming,
    ...armchair,
    ...house,
    ...diary,
    ...departure,
    ...flowerFarewell,
    ...companion,
    ...finale,
    trivia,
  },
  ...battles,
  ...calls,
  ...items,
  k_coffin,
  s_save_outlands,
});
