import { tell } from '../lines';

/** Corridors that somebody has remembered without their colors. */
export const outlands = {
  cw_barrier: tell('A security field. It is for your own good, it says.', 'It would like three switches to be on.'),
  cw_dummy: tell('A training dummy. Its name tag says "YOU".', 'It has been hugged flat.'),
  cw_f1: tell("There are three switches. I've counted them twice. That makes six."),
  cw_f2: tell("She's behind the field. She thinks that she has left it open for you.", "Don't tell her."),
  cw_paintblaster: tell('A paint blaster. It has taken the color out of everything, and is sorry.'),
  cw_terminal: tell('THREE SWITCHES. ONE DOOR. NO HURRY.', 'THE LAST VISITOR IS STILL EXPECTED BACK.'),
};
