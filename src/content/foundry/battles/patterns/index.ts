// How those attack whom the player meets in the Foundry.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { nereth } from './captain';
import { nerethfast } from './red-spear';

export const foundryPatterns = addPatterns({ nerethfast, nereth });

loadLine('FOUNDRY PATTERNS');
