import { morvena } from './morvena';
import { pobbet } from './pobbet';
import { sebbly } from './sebbly';
import { tadrook } from './tadrook';
import { yorv } from './yorv';
import { yurvo, yurvoDance } from './yurvo';

/** What Morvena, Tadrook, Sebbly and the other opponents of the Outlands attack with. */
export const outlandsPatterns = { morvena, pobbet, sebbly, tadrook, yorv, yurvo, yurvoDance };
