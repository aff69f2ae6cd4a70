// What several scenes of Brumewick play with.
export { aussieregion } from './ceiling';
export { biodome, biorooms } from './dome';
export { gribby, sas, shadowyboi } from './gribb';
export { interlude, reaches } from './interlude';
export { barmusic, stopEpilogue, turnOffJukebox, updateJukebox } from './jukebox';
export { kittytext } from './kittytext';
export { leap, nextFace } from './leap';
export { navscript } from './navscript';
export { osbrickEmotes, osbrickOverride } from './osbrick';
export { treeFN } from './trees';
