/*
 * Holds the narration and bubbles for a fight with the crystal. Most lines are fixed; the check
 * and the hurt status ask at each call whether Tavrin walks along, and let him speak instead of
 * the narrator. The last entry is a list of four answers, of which the second is a function that
 * judges the player's past.
 */
import { isTavrinAlong } from '../../story/run';
import { status } from './company';
import { epiphany } from './epiphany';

/** What is left of a Gyrolla whose antenna was taken. The crystal would like to know what is fair. */
export const crystal = {
  name: '* Crystal',
  // With Tavrin there, his remark replaces the whole box, so the numbers for attack and defense
  // aren't shown.
  act_check: () =>
    isTavrinAlong()
      ? ['<32>{#p/tavrin2}* Only the echo is left.\n* We know how that is.']
      : ['<32>{#p/story}* CRYSTAL - ATK 1 DEF 0\n* Wonders what it did wrong.'],
  act_reassure: ['<32>{#p/human}* (You say it did nothing wrong.)'],
  genoStatus: ['<32>{#p/tavrin2}* It is asking you. Do not answer.'],
  randStatus1: ['<32>{#p/story}* Something is left. It listens for its song.'],
  randStatus2: ['<32>{#p/story}* It turns all the light it gets into questions.'],
  happyStatus: ['<32>{#p/story}* The crystal hums. It remembers how it went.'],
  // The status gets no words for a companion, so it falls through to the narrator's line. It
  // returns a function, hence the second pair of brackets: this method has to return the lines
  // themselves.
  hurtStatus: () =>
    isTavrinAlong()
      ? ['<32>{#p/tavrin2}* A crack.\n* It will not hold a note.']
      : status({ alone: 'There is one more crack in it. The light goes through there, too.' })(),
  happyTalk1: ['<11>{#p/basic}{~}La. La la.'],
  happyTalk2: ["<11>{#p/basic}{~}It wasn't me!"],
  happyTalk3: ['<11>{#p/basic}{~}It was a good song.'],
  happyTalk4: ['<11>{#p/basic}{~}Fair enough.'],
  idleTalk1: ['<11>{#p/basic}{~}Was I\ntoo loud?'],
  idleTalk2: ['<11>{#p/basic}{~}What is fair?'],
  idleTalk3: ['<11>{#p/basic}{~}Who has it now?'],
  idleTalk4: ['<11>{#p/basic}{~}I only had one.'],
  epiphany: epiphany(
    'Oh. Thank you.',
    { bully: 'I see. I was here.', flirt: 'It suits you.', befriend: 'You came back?', hug: "That's warm." },
    'So that is fair.',
    'Take it. You took one.',
  ),
};
