// Sullimoop has heard a voice in a commercial, and would like to be told that he hasn't.
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { plain, sullimoop, tell, tessop } from '../lines';

/**
 * plain takes the speaker and hands back a function that takes the lines, so the speaker is named
 * once here and not in every entry below.
 */
const ghastrel = plain('finalghost');
const dummy = plain('basic');

/**
 * The entries follow the scene by number, and a letter marks a branch or a second line at the same
 * point: 1a answers a yes and 1b a no, while 12a and 12b come from two speakers. Most are built
 * when the module loads; wendi1, wendi12a, wendi32 and wendi34 are functions and must be called.
 * These keys are spread first into opera, so an equal key in any later part would win over the one
 * here.
 */
export const invitation = {
  // The three spoken lines are spread into the same list as the choice, which has to come last:
  // the player is told about the beep first and answers after it. As a function, the entry runs
  // choicer.create each time the message is asked for, and not once at load.
  wendi1: () => [
    ...sullimoop(
      "Hello. It's Sullimoop, from the next desk. Purrla has the good chair now.",
      "There's something I'd like somebody to hear. It's around the corner.",
      'You can say no. Please wait for the beep.',
    ),
    choicer.create('* (Go with him?)', 'Yes', 'No'),
  ],
  wendi1a: sullimoop("Thank you. I'll go ahead. I'm used to going alone, so don't hurry."),
  wendi1b: sullimoop("That's all right. Please delete this message."),
  wendi2: sullimoop('This is it. It plays old TV shows. Anybody can use it. So nobody does.'),
  wendi3a: sullimoop("I don't like it when people look at me."),
  wendi3b: sullimoop('Please look at the screen. It prefers that.'),
  wendi4: sullimoop("This is a commercial with that robot. It's for soap. I know it by heart."),
  wendi5: sullimoop('Come closer. Listen to what comes after the soap.'),
  wendi6: tell('(A jingle. A splash. And then, very quietly, somebody hums.)'),
  wendi7: sullimoop(
    'That was our song. My cousin and I made it up when we were small.',
    'Nobody else knows it. And I was at home that day.',
  ),
  wendi8: ghastrel('Sullimoop.'),
  wendi9: ghastrel('Out?'),
  wendi10: sullimoop("Yes, Ghastrel. I'm out. I'm showing somebody the soap."),
  wendi11: ghastrel('Hm.'),
  // Only the wording depends on the oops flag; either way one line is spoken, so wendi12b can
  // follow as the answer to both. The flag is read on the call. Built at load, the line would keep
  // whatever the flag was then.
  wendi12a: () =>
    sullimoop(
      SAVE.data.b.oops
        ? "They aren't nice to everybody. They came along, though."
        : 'They came along. I only had to ask once.',
    ),
  wendi12b: ghastrel('Good.'),
  wendi13: sullimoop('He thinks so, too: our cousin is inside that robot. It was a long speech, for him.'),
  wendi14: dummy('WHO said COUSIN?'),
  wendi15: sullimoop('Nobody. Hello.'),
  wendi16: dummy('He LEFT! Without his SLIPPERS! I KEPT them! To THROW!'),
  wendi17: ghastrel('Sit.'),
  wendi18: dummy("...I can't sit. I float."),
  wendi19: ghastrel('Float.'),
  wendi20: dummy('...Sorry.'),
  wendi21: sullimoop("That robot is singing in an opera tonight. I'd like to go."),
  wendi22: dummy('But you never go OUT!'),
  wendi23: sullimoop("I'd sit in the last row. Nobody turns around to look at the last row."),
  wendi24: dummy("I'm coming TOO!"),
  wendi25: tessop(['worried', 'H-hello? Someone played that soap thirty times today.']),
  wendi26: sullimoop("That was me. It's Sullimoop. You needn't answer."),
  wendi27: tessop(
    ['WTF', "D-don't listen to the end! I mean, there's nothing AT the end!"],
    ['yupEverythingsFine', 'I have to go! The lab is on f-fire! Probably!'],
  ),
  wendi28: sullimoop("...She knows who's in there, too."),
  wendi29: dummy("She's HIDING something!"),
  wendi30: dummy("I'll get the SLIPPERS!"),
  wendi31: ghastrel('Tickets.'),
  // This text doesn't depend on anything, yet it is a function. Whoever shows it has to call it,
  // while wendi31 just before it is used as it is.
  wendi32: () => sullimoop("He'll buy one for each of us. He likes a full row."),
  // A function again with fixed text, to be called like wendi32; wendi35 after it is not one.
  wendi34: () => sullimoop("I'm glad I told you. Now somebody would notice if I stayed home."),
  wendi35: tell("You're humming their song. Now three people know it."),
};
