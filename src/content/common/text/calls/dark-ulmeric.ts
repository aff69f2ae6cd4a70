// Ulmeric, a very small owl, is king, and holds meetings. They have never got past the first item: who is absent?
import { type Caller, click, gribb, osbrick, ring } from './lines';

/**
 * Builds the call in which Gribb tells of Ulmeric's reign and then plays back his own answering
 * machine. The caller takes no facts, so its lines are the same in each run that gets it. List `a`
 * holds the ring and the greeting, list `b` the rest, and the order of the spreads is the order of
 * the talk. The chooser in index.ts picks this key on the dark path once Nereth isn't alive, no
 * guard is left and Osbrick is dead. That is why Osbrick's lines here must stay a recording that
 * Gribb listens to, and why he can't reply to anything said around them.
 */
export const dark_ulmeric: Caller = () => ({
  a: [
    ...ring,
    ...gribb(
      ['normal', 'minutes of the call to the human.'],
      ['wink', 'present: me. absent: you.'],
      ['laugh1', 'sorry. everything has minutes now.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', 'the king is flying his guests home. now ulmeric is king.'],
      ['normal', "he's a small owl with a thimble on. he has seven committees."],
      ['laugh1', "there's one for soup, and one for the other committees."],
      ['wink', "i'm on the one for chairs. we have more than we can sit on."],
      ['normal', "last week we all met. item one: who's absent?"],
      ['normal', 'you ask that before you start. it takes a second.'],
      ['blink', "we're still on item one."],
      ['normal', 'somebody says a name. then somebody has a story about them.'],
      ['normal', 'ulmeric takes it all down. he has beautiful handwriting.'],
      ['wink', 'nobody wants to get to item two. item two is the budget.'],
      ['normal', 'yesterday he crossed out the word: absent.'],
      ['blink', 'now it says: late.'],
      ['normal', "when it's my brother's turn, i go out to the phone in the hall."],
      ['normal', 'i call home.'],
      ['normal', "nobody's home. so the machine picks up."],
      ['normal', 'listen.'],
    ),
    ...osbrick(
      ['whatchaGonnaDo', 'THIS IS THE HOUSE OF OSBRICK!'],
      ['nyeh', 'AND OF GRIBB! HE IS ASLEEP!'],
      ['isThatSo', 'I AM OUT ON MY ROAD RIGHT NOW.'],
      ['cutscene1', 'LEAVE A MESSAGE. I SHALL ANSWER IT IN FULL.'],
      ['nervousSweat', 'I NEVER HAD ONE. BUT I AM READY!'],
      ['isThatSo', 'ARE YOU A TRAVELER? THEN STAY THERE!'],
      ['nyeh', 'I AM RUNNING!'],
      ['cutscene1', 'BEEP. THAT WAS ME. IT HAS NO BEEP.'],
    ),
    ...gribb(
      ['blink', '...'],
      ['normal', 'i always leave a message.'],
      ['normal', "the first time i said: it's me."],
      ['blink', 'the second time i said: no need to run.'],
      ['normal', 'last night ulmeric came out to get me. he heard.'],
      ['normal', 'he sat down next to me, on the floor. he took off his thimble.'],
      ['normal', 'then he called, too. he said: motion to keep this tape.'],
      ['blink', 'all in favor? he held up my hand, too.'],
      ['normal', "it's in the minutes now. so it counts."],
      ['wink', "you're not marked absent, by the way. you're just late."],
    ),
    ...click,
  ],
});
