/*
 * Builds the lines for a stereo and for the songs it plays. The fixed ones are made once, when the
 * module loads, while moopmusic1 and moopmusic2 are functions, since their wording depends on the
 * run at the moment of reading. The song number in the save decides which line tells what is
 * playing.
 */
import { isRescue } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { ask, plain, sullimoop, tell, think, vexalon } from './lines';

/** By the number of the song, from 1 on. */
const playing = [
  'The stereo plays ON TIPTOE. You catch yourself doing it.',
  'The stereo plays RAIN AT TWO. You check the window. Dry.',
  'The stereo plays WALTZ FOR ONE. It leaves room for another.',
];

/** Sullimoop has written three songs that he can listen to. */
export const stereo = {
  moopmusic0: tell('The stereo is out of service.'),
  // The titles stand in the same order as the lines in playing, so a song moved here has to move
  // there, too.
  moopmusic1: () =>
    ask(
      isRescue() ? think('You reach for the stereo.') : tell('The stereo plays nothing, very softly.'),
      'Which song?',
      'On Tiptoe',
      'Rain at Two',
      'Waltz for One',
      'None',
    ),
  // The song begins by itself, and not sooner for a player in a hurry.
  moopmusic1y: think('You turn the knob.').map(line => `${line.replace('>', '>{*}')}{^40}{%}`),
  // Songs count from 1 and the array from 0: song 2 reads playing[1], RAIN AT TWO. A 0 reads
  // playing[-1], which is undefined, and falls back to the first line, as does any number above 3.
  moopmusic2: () =>
    ask(
      isRescue()
        ? think('It sounds like music. It sounds like him.')
        : tell(playing[SAVE.data.n.state_foundry_moopmusic - 1] ?? playing[0]),
      'Stop it?',
      'Stop',
      'Listen',
    ),
  moopmusic3a: sullimoop("That's the first song I finished.", 'I played it to a wall. The wall stayed until the end.'),
  moopmusic3b: sullimoop('That one has no tune.', 'I left room for one, in case somebody hums.'),
  moopmusic3c: sullimoop("That's a waltz. It takes two.", "I dance both parts. It's all right. I go through myself."),
  moopmusic3d: sullimoop(
    'That was the whole record.',
    'You listened to all of it. You even turned it over.',
    'I should say something now.',
    '...It was nice with you in front of it.',
  ),
  ghostpartymusic1: plain('finalghost')('Ours.', 'Hush.'),
  ghostpartymusic2: vexalon(
    "Rain, a bass, and a break in the middle! I'd have put fireworks in the break.",
    "...No. Leave it. It's a good break.",
  ),
  ghostpartymusic3: tell("{#n1}This one's SLOW! I've been angry for TWO WHOLE verses, and it's still the FIRST!"),
};
