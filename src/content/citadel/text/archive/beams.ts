import { resident, think, unclear } from '../lines';
import { integrity } from './guests';

/** A flower that has kept what Integrity said to it. */
const echo = (...lines: string[]): string[] => [
  '<32>{#s/echostart}{#p/event}* Crackle...',
  ...integrity(...lines),
  '<32>{#s/echostop}{#p/event}* Click...',
];

/** What the colors of the light mean, told by Integrity, who wouldn't lie. */
export const colors = {
  dark: integrity('There is no light in here. It has to come from the previous room first.'),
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
    "I push these pylons every night. They're back by morning.",
    `Only a ${unclear('MACHINE')} would go on doing that. I thought about it all night.`,
    'While pushing.',
    'You have to stand behind them. Not in front.',
  ),
  cf1_bb2: resident(
    'The light was here first. Then they built the wall with the lamp in it.',
    `I carried the bricks. Did I want to? For that you need a ${unclear('WILL')}.`,
    'I looked for mine. There was only a lunch box.',
    "It's a nice lunch box. I'm sure I chose it.",
  ),
  // A small bird.
  cf1_bucket: resident(
    "One day I'll fly across that gap.",
    "It's 2147483647 feet wide. That's as far as I can count.",
    'So I packed a sandwich.',
  ),
  cf1_cheesetable: think('A table with cheese on it.', 'Whoever remembers this has only been told about cheese.'),
  cf1_compass: think("A compass. It points at whoever says they're fine.", 'Right now it points at you.'),
  cf1_echo1: echo(
    'The light comes out of the wall. It leaves by the door, like everybody.',
    'Like everybody but me. I came in here on my own, and I got lost.',
    "No. That isn't correct. Somebody brought me. I didn't ask where to.",
    "There. Now it's correct.",
  ),
  cf1_echo2: echo(
    'Did the light come past all seven pylons? No? Then it left too early.',
    "It isn't your fault. Well. You did push them.",
    "I'm sorry. People say I could put things more nicely.",
    'I could. It would be less correct.',
  ),
  cf1_echo3: echo(
    'Blue is good. Yellow is polite.',
    'I was yellow for a long time. I told everybody what they wanted to hear.',
    'Then I told this flower the truth, and it told everybody.',
    "I'm not angry with it. All right. A little.",
  ),
  cf1_echo4: echo(
    'If light gets out through the gap, a wall forgets to be there. One room back.',
    "I figured that out. No, I didn't. I leaned on the wall and fell through.",
    'Nobody saw it. Except now the flower knows.',
    'Hello. So do you.',
  ),
  cf1_wallsign: think('ONE LIGHT, SEVEN PYLONS, says the sign.', 'WHOEVER IS LEFT OUT WILL REMEMBER IT.'),
  cf1_window: think('A window. Through it you can see this room, a moment ago.'),
};
