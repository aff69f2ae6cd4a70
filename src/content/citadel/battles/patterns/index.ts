// How those attack whom the player meets in the Citadel.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { memoryPatterns } from '../archive';

export const citadelPatterns = addPatterns(memoryPatterns);

loadLine('CITADEL PATTERNS');
