// How those attack whom the player meets in the Citadel.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { memoryPatterns } from '../archive';
import { tavrin } from '../last/turns';
import { tessop } from '../scientist/turns';

export const citadelPatterns = addPatterns({ tessop, ...memoryPatterns, tavrin });

loadLine('CITADEL PATTERNS');
