// How those attack whom the player meets in the Citadel.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { memoryPatterns } from '../archive';
import { tavrin } from '../last/turns';
import { tessop } from '../scientist/turns';

export const citadelPatterns = addPatterns({ tavrin, tessop, ...memoryPatterns });

loadLine('CITADEL PATTERNS');
