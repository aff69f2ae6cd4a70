// Lavvik washes what is clean. It has never had the time to look at itself, and only the duck has noticed.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Nothing in here looks at the fight; whoever picks the key decides what fits. The texts do depend
 * on each other: cleanText1 and cleanText2 ask for a green drop, and the cleanStatus lines take it
 * as caught. The spot in randStatus2 and the unwashed Lavvik of randStatus4 would contradict them
 * after that. Lines given to status go in bare, while the written-out arrays carry their own voice
 * and width marks. ATK 7 DEF 1 is plain text that stands in four places, the alone line of
 * act_check and act_check2 to act_check4, so a change has to reach all of them.
 */
export const lavvik = {
  name: '* Lavvik',
  act_check: status({
    tavrin: 'It washes. We have stains that it would not care to know.',
    alone: "LAVVIK - ATK 7 DEF 1\n* Washes what's already clean. Has missed one spot: itself.",
  }),
  act_check2: ['<32>{#p/story}* LAVVIK - ATK 7 DEF 1\n* That will never come out.'],
  act_check3: ['<32>{#p/story}* LAVVIK - ATK 7 DEF 1\n* Clean behind the ears. Ask the duck.'],
  act_check4: ['<32>{#p/story}* LAVVIK - ATK 7 DEF 1\n* Its cheeks are pink. It has tried soap.'],

  cleanText1: [
    '<32>{#p/human}* (You point at a spot on its chin.)',
    '<32>{#p/story}* Lavvik saved the good soap for this, the green one. Catch a green drop to help it!',
  ],
  cleanText2: [
    '<32>{#p/human}* (You point at the same spot.)',
    '<32>{#p/story}* More green soap! It only works if you catch a drop.',
  ],
  cleanText3: [
    '<32>{#p/human}* (You look for another spot.)',
    "<32>{#p/story}* There isn't one. Lavvik asks if you have any.",
  ],
  cleanTalk: ['<11>{#p/basic}{~}A spot? On ME? Catch the green!'],
  jokeText1: ['<32>{#p/human}* (You tell a dirty joke. There is mud in it.)'],
  jokeText2: ['<32>{#p/human}* (You say the duck looks a bit dusty.)'],
  jokeText3: ['<32>{#p/human}* (You ask what gets wetter the more it dries.)'],
  jokeTalk1: ['<11>{#p/basic}{~}Say it again, with soap.'],
  jokeTalk2: ['<11>{#p/basic}{~}Ha! Rinse, please.'],
  /** A hand that has touched jelly, one that it doesn't trust yet, and one that may stay. */
  touchText0: [
    '<32>{#p/human}* (You hold out your hand. There is jelly on it.)',
    "<32>{#p/story}* Lavvik thinks of the nearest river. It's wearing it.",
  ],
  touchText1: ['<32>{#p/human}* (You hold out your hand.)', '<32>{#p/story}* Lavvik washes it, and gives it back.'],
  touchText2: ['<32>{#p/human}* (You hold out your hand.)', '<32>{#p/story}* Lavvik forgets to wash it.'],
  flirtTalk1: ["<11>{#p/basic}{~}Not until I'm clean!"],
  flirtTalk2: ["<11>{#p/basic}{~}It's so soft! Is this yours?"],

  /** What the duck thinks of it. */
  tweet: 'squeak',
  idleTalk1a: ['<11>{#p/basic}{~}Lift your feet, please!'],
  idleTalk1b: ['<11>{#p/basic}{~}This floor is clean. Again!'],
  idleTalk1c: ['<11>{#p/basic}{~}I washed the soap, too.'],
  idleTalk1d: ['<11>{#p/basic}{~}Who let the dust in?'],
  idleTalk1e: ['<11>{#p/basic}{~}The steam is dirty. See?'],
  idleTalk2a: ['<11>{#p/basic}{~}What does the duck want?'],
  idleTalk2b: ['<11>{#p/basic}{~}It keeps looking at my chin.'],
  idleTalk2c: ["<11>{#p/basic}{~}DON'T say it, duck."],
  // Unlike idleTalk1a to idleTalk2c, which are arrays, this one has to be called to get its line.
  // It takes no arguments and looks at nothing, so the words are the same each time, but each call
  // makes a new array. Code that goes through the idle lines can't treat them all alike: an index
  // into this one finds no text.
  idleTalk3: () => ["<11>{#p/basic}{~}Arms up! You're next!"],

  status1: status({
    tavrin: 'A bath is coming toward us. We decline.',
    bimm: 'I already had a bath! This week! Almost!',
    hushed: "It likes clean floors. There's dust on our shoes.",
    alone: 'Lavvik comes along with a river around its hips and a duck in its hand.',
  }),
  randStatus1: status({
    alone: 'Lavvik washes the water.',
  }),
  randStatus2: status({
    bimm: "It's got a spot on its chin. You tell it!",
    hushed: "It's got a spot on its chin. You could tell it, and that's all.",
    alone: 'The duck looks at a spot on Lavvik, and then at you.',
  }),
  randStatus3: status({
    alone: "It smells like soap. There's no other smell left.",
  }),
  randStatus4: status({
    alone: 'Everything here has been cleaned but Lavvik.',
  }),
  randStatus5: status({
    bimm: 'The duck likes you best. I can tell.',
    hushed: 'The duck keeps looking at you.',
    alone: "Lavvik's tail has touched the floor. Now both of them have to be washed.",
  }),
  // Once the good soap has been caught for it.
  cleanStatus1: status({
    bimm: "It's clean! Look how proud the duck is!",
    hushed: "It's clean now. The duck looks happy.",
    alone: 'Lavvik is clean, chin and all. It could go home now.',
  }),
  cleanStatus2: status({ alone: "The duck inspects Lavvik's chin, and finds nothing." }),
  hurtStatus: status({
    tavrin: 'Look at the floor. It will have to do all that again.',
    bimm: "It says the bruise will wash off. It won't, will it?",
    alone: 'Lavvik keeps smiling. Bruises come off with soap, it says.',
  }),
  epiphany: epiphany(
    'All clean. Go!',
    { bully: 'I missed a spot. Sorry.', flirt: 'Wash my back?', befriend: 'You dry, I wash!', hug: 'Watch the foam!' },
    'Down the drain...',
    'I washed it for you.',
  ),
};
