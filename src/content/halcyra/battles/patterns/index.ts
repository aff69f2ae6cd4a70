// How those attack whom the player meets in Halcyra.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { blinkrel } from './blinkrel';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { rg } from './royal-guards';
import { sebblore } from './sebblore';
import { tadrookex } from './tadrookex';
import { vexalon1, vexalonA } from './talent';
import { yurvoel } from './yurvoel';
import { zeffa } from './zeffa';
import { zenthra } from './zenthra';

export const halcyraPatterns = addPatterns({
  blinkrel,
  blushwing,
  fulgrin,
  rg,
  sebblore,
  tadrookex,
  vexalon1,
  vexalonA,
  yurvoel,
  zeffa,
  zenthra,
});

loadLine('HALCYRA PATTERNS');
