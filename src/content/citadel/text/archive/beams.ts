import { plain } from '#content/common/text/lines';
import { resident, tell } from '../lines';
import { integrity } from './guests';

const echo = plain('basic}{#s/echostart');
const whisper = (...lines: string[]) => echo(...lines.map(line => `"${line}"`));

/** What the colors of the light mean, told by Integrity, who wouldn't lie. */
export const colors = {
  dark: integrity("There is no light in here. It has to come from the room before, and it doesn't yet."),
  wrong: integrity(
    'Red means the light is lost. It hits a wall in this room.',
    'Push the pylons. Each one bends the light.',
  ),
  hit: integrity(
    'White means the light gets out of this room.',
    "So we're done in here. Well. For now. Follow it to the next room.",
  ),
  nearly: integrity('Yellow means the light gets to the end, but it missed a pylon.'),
  solved: integrity(
    'Blue! All seven! The way to the professor is open, in the third room.',
    "It's my favorite color. That's a coincidence. No. It isn't.",
  ),
};

/** Four rooms of the Foundry, with one light for all of them. */
export const beams = {
  cf1_bb1: resident(
    "I push them, too. At night. They're back by morning.",
    'You have to stand behind them. Not in front.',
  ),
  cf1_bb2: resident('The light was here first. Then they built the wall with the lamp in it.'),
  cf1_bucket: resident("I collect what drips off the light. Careful with that bucket. It's all of last noon."),
  cf1_cheesetable: tell('A table with cheese on it.', 'Whoever remembers this has only been told about cheese.'),
  cf1_compass: tell("A compass. It points at whoever says they're fine.", 'Just now it points at you.'),
  cf1_echo1: whisper('It comes out of the wall. It leaves by the door, like everybody.'),
  cf1_echo2: whisper('Did it come past all of you? No? Then it came too early.'),
  cf1_echo3: whisper('Blue is good. Yellow is polite.'),
  cf1_echo4: whisper('If light gets out through the gap, a wall forgets to be there. One room back.'),
  cf1_wallsign: tell('ONE LIGHT, SEVEN PYLONS, says the sign.', 'WHOEVER IS LEFT OUT WILL REMEMBER IT.'),
  cf1_window: tell('A window. Through it you can see this room, a moment ago.'),
};
