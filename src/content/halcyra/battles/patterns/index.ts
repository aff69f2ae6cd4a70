// How those attack whom the player meets in Halcyra.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { blushwing } from './blushwing';
import { fulgrin } from './fulgrin';
import { zenthra } from './zenthra';

export const halcyraPatterns = addPatterns({ blushwing, fulgrin, zenthra });

loadLine('HALCYRA PATTERNS');
