// Somebody has heard a voice in an advertisement, and would like to be told that he hasn't.
import { choicer } from '#framework';
import { plain, tell, tessop } from '../lines';

const sullimoop = plain('sullimoop');
const ghastrel = plain('finalghost');
const dummy = plain('basic');

export const invitation = {
  wendi1: () => [
    ...sullimoop(
      "Hello. It's Sullimoop. There's something I'd like somebody to hear.",
      'You can say no. The message is the same.',
    ),
    choicer.create('* (Go with him?)', 'Yes', 'No'),
  ],
  wendi1a: sullimoop("Thank you. I'll go ahead. I'm used to going alone."),
  wendi1b: sullimoop("That's all right. Please delete this message."),
  wendi5: sullimoop('This is an advertisement with that robot. Listen to what comes after the soap.'),
  wendi6: tell('(A jingle. A splash. And then, very quietly, somebody hums.)'),
  wendi7: sullimoop("That's our song. Only my cousin and I know it. I was at home that day."),
  wendi9: ghastrel('Out?'),
  wendi10: sullimoop("Yes, Ghastrel. I'm showing somebody the soap."),
  wendi11: ghastrel('Hm.'),
  wendi13: sullimoop('He thinks so, too: our cousin is inside that robot. It was a long speech, for him.'),
  wendi14: dummy('WHO said COUSIN? He LEFT! Without his SLIPPERS! I have KEPT them! To THROW!'),
  wendi17: ghastrel('Sit.'),
  wendi18: dummy("...I can't sit. I float."),
  wendi19: ghastrel('Float.'),
  wendi21: sullimoop("He's singing in an opera tonight. I have a ticket for the last row."),
  wendi27: tessop(['yupEverythingsFine', "D-don't listen to the END! I have to go! The lab is on f-fire!"]),
  wendi28: sullimoop('...She knows him, too.'),
  wendi31: ghastrel('Tickets.'),
  wendi35: sullimoop('Thank you for listening. Most people hang up after the soap.'),
};
