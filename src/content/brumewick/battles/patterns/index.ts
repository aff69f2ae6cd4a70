// How Osbrick, Vesto, Lesserdog, Greatdog, Glimwyrm and the others attack whom the player meets in Brumewick.
import { dogs } from './dogs';
import { glimwyrm } from './glimwyrm';
import { greatdog } from './greatdog';
import { lesserdog } from './lesserdog';
import { mouse } from './mouse';
import { osbrick } from './osbrick';
import { vesto } from './vesto';

export const brumewickPatterns = { glimwyrm, mouse, vesto, lesserdog, dogs, greatdog, osbrick };
