// Two cousins have lived wall to wall with a locked door between them. One has become a television star, the other one has
// turned the volume up.
import { choicer, world } from '#framework';
import { SAVE } from '#game/save';
import { plain, tessop, think } from '../lines';

const sullimoop = plain('sullimoop');
const ghastrel = plain('finalghost');
const host = plain('vexalon');
/** The voice inside the machine. */
const wendimoop = plain('wendimoop');
const dummy = plain('basic');

/** Somebody has been killed here this evening. */
const isSpoilt = () => SAVE.data.b.killed_zeffa || SAVE.data.b.bad_lizard;

export const cousins = {
  wendi36: () => sullimoop("Hello. It's Sullimoop. I was in the last row. Please don't turn round."),
  wendi37: () =>
    isSpoilt()
      ? sullimoop("I wanted to ask the singer something. It's not a good evening for it.", "I'll ask the wall.")
      : sullimoop('You sang about a room. As quiet as a folded broom.'),
  wendi38: host('A metaphor! I have people for that! Autographs are at the exit!'),
  wendi39: sullimoop('We had a broom like that.'),
  wendi40: host('...Many people have brooms.'),
  wendi41: sullimoop("It's still leaning against your side of the wall."),
  wendi43: ghastrel('Sit.'),
  wendi44: wendimoop('...Yes, Ghastrel.'),
  wendi45: tessop(['WTF', 'That was the WRONG VOICE! You used the INSIDE one!']),
  wendi46: host("Technical trouble! Don't go away! Please go away!"),
  wendi47: dummy("WENDIMOOP? I've bought your TOWELS!"),
  wendi48: sullimoop('Hello, Wendimoop.'),
  wendi49b: wendimoop("Hello, Sullimoop. You weren't supposed to find out from a song."),
  wendi50: sullimoop('I found out from your second advertisement. For soap.'),
  wendi51a: wendimoop('You KNEW? All this time?'),
  wendi51b: sullimoop('You sounded happy. I turned the volume up.'),
  wendi52: wendimoop('Then why did you never say anything?'),
  wendi53: sullimoop('You had locked your door. I thought that was the message.'),
  wendi54: wendimoop("I locked it so that I couldn't go back in."),
  wendi55b: ghastrel('Key.'),
  wendi56: wendimoop('...I sold it. To the gift shop.'),
  wendi57a: dummy('You SOLD the KEY? To our HOUSE? ...What did you GET for it?'),
  wendi58: wendimoop('A cape.'),
  wendi59: sullimoop('It was very quiet after you left.'),
  wendi60: wendimoop('It was quiet before I left. Nobody minded it but me.'),
  wendi61: sullimoop('I minded. I minded it very quietly.'),
  wendi62: wendimoop('...We could have been loud about it. Both of us.'),
  wendi65a: [
    ...sullimoop('I wanted to ask something. I wrote it down at home. Could you read it out?'),
    choicer.create('* (Read it out?)', 'Yes', 'No'),
  ],
  wendi65b: [
    ...think('You read: "Are you coming home for supper?"'),
    ...sullimoop('Thank you. I always said it too quietly.'),
  ],
  wendi65c: sullimoop("That's all right. It says: are you coming home for supper?"),
  wendi66b: host('The host is thinking. Here is some music.'),
  wendi67: wendimoop('I have one more show. The big one. I promised it to everybody.'),
  wendi68c: wendimoop("After that. Keep something warm. I've forgotten what you eat."),
  wendi69: sullimoop("He said yes. ...I don't have a stove."),
  wendi72: dummy("I'LL be the stove! I'm ALWAYS hot!"),
  wendi73: ghastrel('Home.'),
  wendi75: () =>
    SAVE.data.b.oops || world.bad_lizard > 0
      ? sullimoop("I don't know what you are like with others. With me you were all right.")
      : sullimoop('If you have a message for me, please leave it now.'),
  wendi76: sullimoop('...That was a nice one. It had breathing in it.'),
  wendi77: sullimoop("I'll be on the sofa. In the middle, from today."),
};
