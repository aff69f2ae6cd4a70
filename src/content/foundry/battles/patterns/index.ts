// How those attack whom the player meets in the Foundry.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { nereth } from './captain';
import { fexa } from './fexa';
import { nerethfast } from './red-spear';

export const foundryPatterns = addPatterns({ fexa, nerethfast, nereth });

loadLine('FOUNDRY PATTERNS');
