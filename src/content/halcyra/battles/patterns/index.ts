// How those attack whom the player meets in Halcyra.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { rg } from './royal-guards';
import { vexalon1, vexalonA } from './talent';
import { zeffa } from './zeffa';
import { zenthra } from './zenthra';

export const halcyraPatterns = addPatterns({ blushwing, fulgrin, rg, vexalon1, vexalonA, zeffa, zenthra });

loadLine('HALCYRA PATTERNS');
