import { blinkrel } from './blinkrel';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { gallomere } from './gallomere';
import { pairs } from './groups';
import { vexalon2 } from './last-show';
import { rg01, rg02 } from './royal-guards';
import { sebblore } from './sebblore';
import { somnard } from './somnard';
import { sorvak } from './sorvak';
import { tadrookex } from './tadrookex';
import { vexalon1 } from './talent-show';
import { yurvoel } from './yurvoel';
import { diva } from './zeffa';
import { zenthra } from './zenthra';

/** What is said and done in fights. */
export const opponents = {
  b_group_halcyra: pairs,
  b_opponent_blinkrel: blinkrel,
  b_opponent_blushwing: blushwing,
  b_opponent_fulgrin: fulgrin,
  b_opponent_gallomere: gallomere,
  b_opponent_rg01: rg01,
  b_opponent_rg02: rg02,
  b_opponent_sebblore: sebblore,
  b_opponent_somnard: somnard,
  b_opponent_sorvak: sorvak,
  b_opponent_tadrookex: tadrookex,
  b_opponent_vexalon1: vexalon1,
  b_opponent_vexalon2: vexalon2,
  b_opponent_yurvoel: yurvoel,
  b_opponent_zeffa: diva,
  b_opponent_zenthra: zenthra,
};
