// Two cousins have lived wall to wall with a locked door between them. One has become a television star, the other one has
// turned the volume up.
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { plain, tessop, think } from '../lines';

const sullimoop = plain('sullimoop');
const ghastrel = plain('finalghost');
/** The voice inside the machine. */
const wendimoop = plain('wendimoop');
const dummy = plain('basic');

/** Somebody has been killed here this evening. */
const isSpoilt = () => SAVE.data.b.killed_zeffa || SAVE.data.b.bad_lizard;

export const cousins = {
  wendi37: () =>
    isSpoilt()
      ? sullimoop("I wanted to ask the singer something. It's not a good evening for it.", "I'll ask the wall.")
      : sullimoop("Hello. It's Sullimoop. You sang about a folded broom."),
  wendi41: sullimoop("It's still leaning against your side of the wall."),
  wendi43: ghastrel('Sit.'),
  wendi44: wendimoop('...Yes, Ghastrel.'),
  wendi45: tessop(['WTF', 'That was the INSIDE voice!']),
  wendi49b: wendimoop("You weren't supposed to find out from a song."),
  wendi50: sullimoop('I found out from your second advertisement. You sounded happy. I turned the volume up.'),
  wendi53: sullimoop('You had locked your door. I thought that was the message.'),
  wendi54: wendimoop("I locked it so that I couldn't go back in. It was so quiet. Nobody minded but me."),
  wendi61: sullimoop('I minded. I minded it very quietly.'),
  wendi65a: [
    ...sullimoop('I wrote a question down at home. Could you read it out?'),
    choicer.create('* (Read it out?)', 'Yes', 'No'),
  ],
  wendi65b: think('You read: "Are you coming home for supper?"'),
  wendi65c: sullimoop("That's all right. It says: are you coming home for supper?"),
  wendi67: wendimoop('After my last show. I promised it to everybody. Keep something warm.'),
  wendi69: sullimoop("He said yes. ...I don't have a stove."),
  wendi72: dummy("I'LL be the stove! I'm ALWAYS hot!"),
  wendi75: sullimoop('If you have a message for me, please leave it now.'),
  wendi76: sullimoop('...That was a nice one. It had breathing in it.'),
};
