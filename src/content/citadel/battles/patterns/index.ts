// How those attack whom the player meets in the Citadel.
import { memoryPatterns } from '../archive';
import { tavrin } from '../last/turns';
import { tessop } from '../scientist/turns';

export const citadelPatterns = { tessop, ...memoryPatterns, tavrin };
