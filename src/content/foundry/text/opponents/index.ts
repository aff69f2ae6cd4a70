import { bloxen } from './bloxen';
import { fexa } from './fexa';
import { residents } from './groups';
import { lavvik } from './lavvik';
import { nereth } from './nereth';
import { friendly } from './nereth/friendly';
import { quavra } from './quavra';
import { squelgor, squelmock } from './squelgor';
import { tibbra } from './tibbra';

/** What is said and done in fights. */
export const opponents = {
  b_group_foundry: residents,
  b_opponent_bloxen: bloxen,
  b_opponent_datenereth: friendly,
  b_opponent_fexa: fexa,
  b_opponent_lavvik: lavvik,
  b_opponent_nereth: nereth,
  b_opponent_quavra: quavra,
  b_opponent_squelgor: squelgor,
  b_opponent_squelmock: squelmock,
  b_opponent_tibbra: tibbra,
};
