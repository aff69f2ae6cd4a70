// How those attack whom the player meets in Brumewick.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { burlo } from './burlo';
import { glimwyrm } from './glimwyrm';
import { mouse } from './mouse';
import { vesto } from './vesto';

export const brumewickPatterns = addPatterns({ burlo, glimwyrm, mouse, vesto });

loadLine('BRUMEWICK PATTERNS');
