// Sullimoop and Wendimoop have lived wall to wall with a locked door between them. Wendimoop has become Vexalon, the
// television star, and Sullimoop has turned the volume up.
import { isFriendToTessop } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { plain, sullimoop, tessop, vexalon } from '../lines';

/**
 * The string is the speaker's name in the text engine and differs from the constant, so renaming
 * one must not touch the other.
 */
const ghastrel = plain('finalghost');
/** The voice inside the machine. */
const wendimoop = plain('wendimoop');
/**
 * Speaks under the general name "basic", not under one of its own.
 */
const dummy = plain('basic');

/** Whether anybody has been killed here this evening. */
const isSpoilt = () => SAVE.data.b.killed_zeffa || SAVE.data.b.bad_lizard;

/**
 * One character has two voices here: vexalon on stage and wendimoop inside the machine. The change
 * is part of the plot. He answers Ghastrel as wendimoop in wendi44, Tessop calls that the wrong
 * voice in wendi45, and he hurries back to vexalon in wendi46. From wendi49a on he stays
 * wendimoop, except for wendi66b, where he hides behind the host once more. A line given to the
 * wrong voice would spoil this. Letters after a number split one step between lines or speakers.
 */
export const cousins = {
  // Nothing is asked here, but it is still a function like wendi37 and wendi75 and has to be
  // called, while the other entries are finished texts.
  wendi36: () => sullimoop("Hello. It's Sullimoop. I was in the last row. Please don't turn around."),
  // Either flag is enough to spoil the evening. The broom is named only in the version for a good
  // one, and wendi38 to wendi41 take it up without asking isSpoilt(), so they fit only after that
  // version.
  wendi37: () =>
    isSpoilt()
      ? sullimoop("I wanted to ask the singer something. It's not a good evening for it.", "I'll ask the wall.")
      : sullimoop('You sang about a room. As quiet as a leaning broom.'),
  wendi38: vexalon('A metaphor! I have people for that! Autographs are at the exit!'),
  wendi39: sullimoop('We had a broom like that.'),
  wendi40: vexalon('...Lots of people have brooms.'),
  wendi41: sullimoop("It's still leaning against your side of the wall."),
  wendi42: vexalon('Security! Who let these people backstage?'),
  wendi43: ghastrel('Sit.'),
  wendi44: wendimoop('...Yes, Ghastrel.'),
  wendi45: tessop(['WTF', 'That was the WRONG VOICE! That was the INSIDE one!']),
  wendi46: vexalon("Technical difficulties! Don't go away! Please go away!"),
  wendi47: dummy("WENDIMOOP? It's YOU in there? I bought your TOWELS!"),
  wendi48: sullimoop('Hello, Wendimoop.'),
  wendi49a: wendimoop('...'),
  wendi49b: wendimoop("Hello, Sullimoop. You weren't supposed to find out from a song."),
  wendi50: sullimoop("It wasn't this song. You hum ours at the end of the soap commercial."),
  wendi51a: wendimoop('You KNEW? All this time?'),
  wendi51b: sullimoop('You sounded happy. I turned the volume up.'),
  wendi52: wendimoop("Then why didn't you ever say anything?"),
  wendi53: sullimoop('You locked your door. I thought that was the message.'),
  wendi54: wendimoop("I locked it so I couldn't go back in."),
  wendi55a: ghastrel('Hm.'),
  wendi55b: ghastrel('Key.'),
  wendi56: wendimoop('...I sold it. To the gift shop.'),
  wendi57a: dummy('You SOLD the KEY? To our HOUSE?'),
  wendi57b: dummy('...What did you GET for it?'),
  wendi58: wendimoop('A cape.'),
  wendi59: sullimoop('It was very quiet after you left.'),
  wendi60: wendimoop('It was quiet BEFORE I left. No one minded but me.'),
  wendi61: sullimoop('I minded. I minded very quietly.'),
  wendi62: wendimoop('...We could have been loud about it. Together.'),
  wendi63: dummy('I was loud! For ALL of you! For FORTY YEARS!'),
  wendi64: ghastrel('Yes.'),
  wendi65a: sullimoop('I wanted to ask you something. I wrote it down at home.'),
  wendi65b: sullimoop("I'll look away and ask. Are you coming home for supper?"),
  wendi65c: sullimoop("You needn't answer. You're standing in front of me, but still."),
  wendi66a: dummy('ANSWER him!'),
  wendi66b: vexalon('The host is thinking. Here is some music.'),
  wendi67: wendimoop('I have one more show. The big one. I promised it to everyone.'),
  wendi68a: sullimoop('After that, then.'),
  wendi68b: dummy('AFTER?'),
  wendi68c: wendimoop("After that. Keep something warm. I've forgotten what you eat."),
  wendi69: sullimoop('He said yes.'),
  wendi70: ghastrel('Warm.'),
  wendi71: sullimoop("I don't have a stove."),
  wendi72: dummy("I'LL be the stove! I'm ALWAYS hot!"),
  wendi73: ghastrel('Home.'),
  wendi74: sullimoop("I don't go out, as a rule. But you came to hear my soap. So I came to your opera."),
  // The first line is for a player who has "oops" set or is no friend to Tessop; one of the two is
  // enough. For anybody else the empty list adds nothing, and only the request is heard. The
  // request has to stay last, because wendi76 already speaks of the message that was left.
  wendi75: () =>
    sullimoop(
      ...(SAVE.data.b.oops || !isFriendToTessop()
        ? ["I don't know how you are with others. With me you were all right."]
        : []),
      'If you have a message for me, please leave it now.',
    ),
  wendi76: sullimoop('...That was a nice one. It had breathing in it.'),
  wendi77: sullimoop("I'll go home now. We need a longer sofa."),
};
