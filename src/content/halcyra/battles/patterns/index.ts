// How Vexalon, Zeffa, the royal guards and the others attack whom the player meets in Halcyra.
import { vexalon3 } from '../finale/storm';
import { vexalon2 } from '../finale/turns';
import { blinkrel } from './blinkrel';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { gallomere } from './gallomere';
import { rg } from './royal-guards';
import { sebblore } from './sebblore';
import { somnard } from './somnard';
import { sorvak } from './sorvak';
import { tadrookex } from './tadrookex';
import { vexalon1, vexalonA } from './talent';
import { yurvoel } from './yurvoel';
import { zeffa } from './zeffa';
import { zenthra } from './zenthra';

/**
 * Shorthand properties make each key the same as its import, so renaming an import renames the key
 * too. Without a shared type, the entries keep their own signatures: `gallomere` takes a number
 * and returns at once, while `rg` takes a `GuardAttack` and resolves after the turn with the
 * glove's gain.
 */
export const halcyraPatterns = {
  blinkrel,
  blushwing,
  fulgrin,
  gallomere,
  rg,
  sebblore,
  somnard,
  sorvak,
  tadrookex,
  vexalon1,
  vexalon2,
  vexalon3,
  vexalonA,
  yurvoel,
  zeffa,
  zenthra,
};
