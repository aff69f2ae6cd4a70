// How those attack whom the player meets in Halcyra.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';

export const halcyraPatterns = addPatterns({});

loadLine('HALCYRA PATTERNS');
