import { somnard, sorvak } from '../ambush';
import { vexalon2 } from '../finale';
import { bothGuards, rg01, rg02 } from '../guards';
import { vexalon1 } from '../host';
import { zeffa } from '../zeffa';
import { blinkrel } from './blinkrel';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { gallomere } from './gallomere';
import { sebblore } from './sebblore';
import { snelliwick } from './snelliwick';
import { tadrookex } from './tadrookex';
import { yurvoel } from './yurvoel';
import { zenthra } from './zenthra';

/** Vexalon, Zeffa, the royal guards and the others whom Halcyra can bring to a battle. */
export const halcyraOpponents = {
  blinkrel,
  blushwing,
  fulgrin,
  gallomere,
  rg: bothGuards,
  rg01,
  rg02,
  sebblore,
  snelly: snelliwick,
  somnard,
  sorvak,
  tadrookex,
  vexalon1,
  vexalon2,
  yurvoel,
  zeffa,
  zenthra,
};
