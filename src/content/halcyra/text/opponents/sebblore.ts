// Sebblore, a knight who is too polite to sit down. It has been on its feet for eleven years, on orders that it
// misheard.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Apart from the two genoStatus functions, the entries are made once, at load. A plain array is
 * the same object for every reader, so code that shows it must not push to it or change it in
 * place. The header "ATK 15 DEF 5" is written four times, in act_check to act_check4, and new
 * stats have to reach all four. The steps of the perch count on their order: act_perch1 only
 * tempts Sebblore, preperchStatus says that one more "please" is needed, act_perch2 makes it sit,
 * and act_perch3 carries it off already sitting.
 */
export const sebblore = {
  name: '* Sebblore',
  act_check: status({
    tavrin: 'It has stood here for eleven years. It can lie down now.',
    alone: 'SEBBLORE - ATK 15 DEF 5\n* Has stood guard for eleven years. Too polite to sit down.',
  }),
  act_check2: ['<32>{#p/story}* SEBBLORE - ATK 15 DEF 5\n* Still standing. Barely.'],
  act_check3: ['<32>{#p/story}* SEBBLORE - ATK 15 DEF 5\n* Sitting. At last.'],
  act_check4: ["<32>{#p/story}* SEBBLORE - ATK 15 DEF 5\n* Would bow, but then it couldn't see you."],

  act_perch1: [
    '<32>{#p/human}* (You hold out your arm for it to sit on.)',
    '<32>{#p/story}* Sebblore tries very hard not to think of your arm.',
  ],
  act_perch2: [
    '<32>{#p/human}* (You hold out your arm again.)',
    '<32>{#p/story}* Sebblore sits down. Eleven years of standing go "creak."',
  ],
  act_perchTold: [
    '<32>{#p/human}* (You hold out your arm. You remind it what its master said.)',
    '<32>{#p/story}* An order is an order! Sebblore sits down. It goes "creak."',
  ],
  act_perchGrief: [
    '<32>{#p/human}* (You hold out your arm.)',
    "<32>{#p/story}* Sebblore says its master's name. Then its legs give way.",
  ],
  act_perch3: ['<32>{#p/human}* (You carry it to the door.)', '<32>{#p/story}* It stays on duty all the way, sitting.'],
  /** It is tempted, and then it gives in. */
  preperchText1: ["<11>{#p/basic}{~}I couldn't. Could I?"],
  preperchText2: ['<11>{#p/basic}{~}A knight stands! Is it soft?'],
  preperchText3: ['<11>{#p/basic}{~}Not on duty. Ask me again!'],
  perchGrief: ['<11>{#p/basic}{~}It would have liked this.'],
  perchText1: ['<11>{#p/basic}{~}Ohhh. Ohhhhhh.'],
  perchText2: ['<11>{#p/basic}{~}So these are knees!'],
  perchText3: ["<11>{#p/basic}{~}I'll guard this arm!"],
  perchText4: ['<11>{#p/basic}{~}Pardon the creak.'],
  perchText5: ['<11>{#p/basic}{~}Is it always like this?'],

  act_duel1: [
    '<32>{#p/human}* (You challenge Sebblore to a duel.)',
    '<32>{#p/story}* It asks its master to stay out of it. Its master croaks and joins in.',
  ],
  act_duel2: [
    '<32>{#p/human}* (You challenge Sebblore to a duel.)',
    "<32>{#p/story}* It insists on ten steps. There's only room for six.",
  ],
  act_duel3: [
    '<32>{#p/human}* (You challenge it again.)',
    '<32>{#p/story}* It has learned. It counts to ten on the spot.',
  ],
  act_duelGrief: [
    '<32>{#p/human}* (You challenge Sebblore to a duel.)',
    '<32>{#p/story}* It counts to ten. It takes its time.',
  ],
  duelTalk: ['<11>{#p/basic}{~}An honor! By your leave!'],
  act_flirt: [
    '<32>{#p/human}* (You say you feel safe behind wings like that.)',
    '<32>{#p/story}* A knight has an answer for that. It forgets which one.',
  ],
  act_flirtGrief: [
    '<32>{#p/human}* (You say you feel safe behind wings like that.)',
    '<32>{#p/story}* Its master felt safe, too.',
  ],
  flirtTalk: ['<11>{#p/basic}{~}Your humble... um.'],

  /** Sebblore explains what its master says, until the player has translated it. */
  idleTalk1: ['<11>{#p/basic}{~}That means ATTACK!'],
  idleTalk2: ['<11>{#p/basic}{~}It says: STAND UP STRAIGHT!'],
  idleTalk3: ['<11>{#p/basic}{~}Shh! That was wisdom!'],
  idleTalk4: ['<11>{#p/basic}{~}Three times! It means it!'],
  heardTalk1: ['<11>{#p/basic}{~}Is this a test?'],
  heardTalk2: ['<11>{#p/basic}{~}I wrote it all down! Wrong!'],
  heardTalk3: ['<11>{#p/basic}{~}It never said attack?'],
  /** Its master has gone home, or is dead. */
  loneTalk1: ['<11>{#p/basic}{~}My master has gone ahead!'],
  loneTalk2: ['<11>{#p/basic}{~}Halt! Or go on! Which is it?'],
  loneTalk3: ["<11>{#p/basic}{~}Who'll tell me what to think?"],
  griefTalk1: ['<11>{#p/basic}{~}Master? ...Master?'],
  griefTalk2: ['<11>{#p/basic}{~}I stood right here.'],
  griefTalk3: ['<11>{#p/basic}{~}What did it say? The last thing?'],

  randStatus1: status({ alone: "Sebblore shifts from foot to foot. It needs a perch, but won't ask for one." }),
  randStatus2: status({ alone: 'Sebblore asks the stars to form a ring. They are glad to be asked.' }),
  randStatus3: status({ alone: 'Sebblore says "halt" to everything that moves. Even to the steam.' }),
  loneStatus1: status({ alone: "Sebblore's knees creak. If only it had something to sit on." }),
  loneStatus2: status({ alone: 'Each star carries an arrow. It aims at you and shoots. Keep moving!' }),
  heardStatus: status({ alone: 'Sebblore has heard it, too. It looks for something to sit on.' }),
  preperchStatus: status({ alone: 'Sebblore looks at your arm. It would take one more "please."' }),
  // Nothing here asks whether Tavrin is along, and unlike act_check there is no wording for a
  // player who walks alone. Whoever uses this has to have settled that first, or the remark comes
  // from somebody who isn't there. The tag and the star are written by hand and match what
  // tavrin() in royal-guards/lines.ts puts before a line, so a change to that voice has to be made
  // here as well.
  genoStatus1: () => ['<32>{#p/tavrin2}* A shield with knees. The knees are the weak part.'],
  // Each call makes a new array of one string, so changing the result can't spoil the next
  // reading, as it would with the plain arrays above. It has to be called, like genoStatus1, while
  // hurtStatus below is whatever status() returned at load. The two remarks don't build on each
  // other, so either can be shown first.
  genoStatus2: () => ['<32>{#p/tavrin2}* It will not sit, and it will not run. How convenient.'],
  spareStatus: status({ alone: 'Sebblore sits. From time to time it says "oh."' }),
  griefStatus: status({ alone: "Sebblore sits. It doesn't guard anything." }),
  hurtStatus: status({ alone: 'Sebblore keeps its back straight. It takes everything it has.' }),
  epiphany: epiphany(
    'At ease? Bless you!',
    { bully: 'I yield!', flirt: 'My colors? Yours!', befriend: 'At ease! Both!', hug: 'Mind the wings!' },
    'I stood.',
    'Eleven years of pay?',
  ),
};
