// How Osbrick, Vesto, Lesserdog, Greatdog, Glimwyrm and the others attack whom the player meets in Brumewick.
import { addPatterns } from '#content/common';
import { loadLine } from '#engine/core';
import { dogs } from './dogs';
import { glimwyrm } from './glimwyrm';
import { greatdog } from './greatdog';
import { lesserdog } from './lesserdog';
import { mouse } from './mouse';
import { osbrick } from './osbrick';
import { vesto } from './vesto';

export const brumewickPatterns = addPatterns({ glimwyrm, mouse, vesto, lesserdog, dogs, greatdog, osbrick });

loadLine('BRUMEWICK PATTERNS');
