// How those attack whom the player meets in the Foundry.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';

export const foundryPatterns = addPatterns({});

loadLine('FOUNDRY PATTERNS');
