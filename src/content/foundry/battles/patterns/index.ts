// How Nereth, Tibbra, Fexa and the others attack whom the player meets in the Foundry.
import { bloxen } from './bloxen';
import { nereth } from './captain';
import { fexa } from './fexa';
import { lavvik } from './lavvik';
import { nerethfast } from './red-spear';
import { squelgor } from './squelgor';
import { tibbra } from './tibbra';

export const foundryPatterns = { bloxen, fexa, lavvik, nerethfast, nereth, squelgor, tibbra };
