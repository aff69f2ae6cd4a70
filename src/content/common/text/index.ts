import { liveText } from '#game/translator';
import { b_act } from './acts';
import { balcony } from './balcony';
import { neutral0 } from './calls';
import { cockpit } from './cockpit';
import { trivia } from './examine';
import { home } from './home';
import { lastNight } from './last-night';
import { monikers } from './monikers';
import { _0 } from './narration';
import { crystal } from './opponents/crystal';
import { dummy } from './opponents/dummy';
import { gyrolla } from './opponents/gyrolla';
import { madDummy } from './opponents/mad-dummy';
import { nobody } from './opponents/nobody';
import { squelbin } from './opponents/squelbin';
import { bimmInBattle } from './party';
import { c_call_common, c_name_common } from './phone';
import { review } from './review';
import { s_save_common, warnings } from './save-points';

/** The words that all areas share. They are read at each use, since a change of language rewrites them in place. */
export const commonText = liveText({
  _0,
  a_common: {
    ...warnings,
    ...home,
    ...balcony,
    ...cockpit,
    ...lastNight,
    ...review,
    neutral0,
    trivia,
    moniker: monikers,
  },
  b_act,
  b_group_common: { nobody },
  b_party_bimm: bimmInBattle,
  b_opponent_dummy: dummy,
  b_opponent_maddummy: madDummy,
  b_opponent_squelbin: squelbin,
  b_opponent_gyrolla: gyrolla,
  b_opponent_space: crystal,
  c_name_common,
  c_call_common,
  s_save_common,
});
