// How those attack whom the player meets in the Citadel.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';

export const citadelPatterns = addPatterns({});

loadLine('CITADEL PATTERNS');
