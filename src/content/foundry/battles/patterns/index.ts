// How those attack whom the player meets in the Foundry.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { nerethfast } from './red-spear';

export const foundryPatterns = addPatterns({ nerethfast });

loadLine('FOUNDRY PATTERNS');
