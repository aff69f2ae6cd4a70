// How those attack whom the player meets in Brumewick.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { vesto } from './vesto';

export const brumewickPatterns = addPatterns({ vesto });

loadLine('BRUMEWICK PATTERNS');
