// How Nereth, Tibbra, Fexa and the others attack whom the player meets in the Foundry.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { bloxen } from './bloxen';
import { nereth } from './captain';
import { fexa } from './fexa';
import { lavvik } from './lavvik';
import { nerethfast } from './red-spear';
import { squelgor } from './squelgor';
import { tibbra } from './tibbra';

export const foundryPatterns = addPatterns({ bloxen, fexa, lavvik, nerethfast, nereth, squelgor, tibbra });

loadLine('FOUNDRY PATTERNS');
