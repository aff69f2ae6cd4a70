import { plain } from '#content/common/text/lines';
import { resident, tell } from '../lines';

const whisper = plain('basic}{#s/echostart', '"', '"');

/** Four rooms of the Foundry, with one light for all of them. */
export const beams = {
  cf1_bb1: resident(
    "I push them, too. At night. They're back by morning.",
    'You have to stand behind them. Not in front.',
  ),
  cf1_bb2: resident('The light was here first. Then they built the wall with the lamp in it.'),
  cf1_bucket: resident('I collect what drips off the light. Mind the bucket. It used to be noon.'),
  cf1_cheesetable: tell('A table with cheese on it.', 'Whoever remembers this has only been told about cheese.'),
  cf1_echo1: whisper('It comes out of the wall. It leaves by the door, like everybody.'),
  cf1_echo2: whisper('Did it come past all of you? No? Then it came too early.'),
  cf1_echo3: whisper('Blue is good. Yellow is polite.'),
  cf1_echo4: whisper('If it gets out through the gap, a wall will forget itself. One door back.'),
  cf1_wallsign: tell('ONE LIGHT, SEVEN PYLONS, says the sign.', 'WHOEVER IS LEFT OUT WILL REMEMBER IT.'),
  cf1_window: tell('A window. Through it you can see this room, a moment ago.'),
};
