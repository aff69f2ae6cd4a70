// Fulgrin, a fuse in a town that lives on television. It burns, and doesn't know what it's tied to.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * The burn texts and burn replies match by number: in 1 Fulgrin still asks what it is tied to, in
 * 2 it has gone off, in 3 it thanks the player for staying, and 4 asks for more. burnText2
 * mentions the label, so it needs inquireText1 before it; burnText3 does without, and is the other
 * way to the glitter. inquireText2 and waterText2 are likewise for a second try. In relics the
 * keys name the item held up, and whichever it is, Fulgrin runs. ATK 12 and DEF 3 are repeated in
 * each check text.
 */
export const fulgrin = {
  name: '* Fulgrin',
  act_check: status({
    tavrin: 'A fuse that is afraid to arrive. We are not.',
    alone: "FULGRIN - ATK 12 DEF 3\n* A fuse. It would love to know what it's tied to.",
  }),
  act_check2: ['<32>{#p/story}* FULGRIN - ATK 12 DEF 3\n* Burning low.'],
  act_check3: ['<32>{#p/story}* FULGRIN - ATK 12 DEF 3\n* Went off once. Would do it again.'],
  act_check4: ['<32>{#p/story}* FULGRIN - ATK 12 DEF 3\n* Warm, and getting warmer.'],

  inquireText1: [
    "<32>{#p/human}* (You ask what's at the other end of its rope.)",
    '<32>{#p/story}* You follow the rope to its end and blow the dust off a label.',
    '<32>{#p/story}* "STAGE PROP. DOES NOT EXPLODE."',
  ],
  inquireText2: [
    '<32>{#p/human}* (You read the label to it again.)',
    '<32>{#p/story}* It says the word "NOT" along with you.',
  ],
  /** Fulgrin doesn't know yet; it knows; or it dares because the player stays. */
  burnText1: [
    '<32>{#p/human}* (You tell it to burn.)',
    "<32>{#p/story}* Fulgrin would love to. But what if there's something at the end of its rope?",
  ],
  burnText2: [
    '<32>{#p/human}* (You tell it to burn.)',
    '<32>{#p/story}* Down by the label something goes "pff!" It\'s a bit of glitter.',
  ],
  burnText3: [
    "<32>{#p/human}* (You tell it to burn. You'll stay right here.)",
    "<32>{#p/story}* For once, Fulgrin counts all the way to zero. Pff! It's a bit of glitter.",
  ],
  burnText4: ['<32>{#p/human}* (You ask for more.)', '<32>{#p/story}* Pff! It has saved some glitter for you.'],
  waterText1: [
    '<32>{#p/human}* (You pour some water on it.)',
    '<32>{#p/story}* Hiss! Then Fulgrin gets so nervous that it lights itself again.',
  ],
  waterText2: ['<32>{#p/human}* (You look for some water.)', '<32>{#p/story}* Fulgrin is standing in front of it.'],
  relics: {
    old_bomb: [
      '<32>{#p/human}* (You hold up the bomb.)',
      '<32>{#p/story}* Fulgrin sees where its rope could end. It runs, burning all the way.',
    ],
    old_gun: [
      '<32>{#p/human}* (You hold up the gun.)',
      '<32>{#p/story}* Fulgrin had an uncle in one of those. It runs.',
    ],
    old_spray: [
      '<32>{#p/human}* (You shake the can.)',
      '<32>{#p/story}* It says FLAMMABLE. Fulgrin can read. It runs.',
    ],
  },
  flirtText: ['<32>{#p/human}* (You say it lights up the whole place.)'],

  idleTalk1: ['<11>{#p/basic}{~}Five! Four! ...Four! Four!'],
  idleTalk2: ['<11>{#p/basic}{~}How much rope is left? LIE!'],
  idleTalk3: ['<11>{#p/basic}{~}Is this live? Am I?'],
  idleTalk4: ["<11>{#p/basic}{~}Don't blow! Don't even sigh!"],
  inquireTalk: ['<11>{#p/basic}{~}It says NOT? Read it again!'],
  burnTalk1: ['<11>{#p/basic}{~}And THEN? What am I tied to?'],
  burnTalk2: ['<11>{#p/basic}{~}I went OFF! Did you see?'],
  burnTalk3: ['<11>{#p/basic}{~}You stayed! On PURPOSE!'],
  burnTalk4: ['<11>{#p/basic}{~}Same time tomorrow?'],
  waterTalk: ['<11>{#p/basic}{~}Brr! Do I look thirsty?'],
  flirtTalk: ["<11>{#p/basic}{~}I do? I'm on FIRE!"],

  // The one entry here written as a function, so it has to be called even though its text never
  // changes. The code tavrin2 is set in the string itself; status1 below leaves the choice of
  // wording to status.
  genoStatus: () => ['<32>{#p/tavrin2}* A fuse. Let us help it to the end.'],
  status1: status({ alone: "A fuse comes hopping along. It's on fire and wishes it knew how this ends." }),
  randStatus1: status({ alone: "Fulgrin keeps asking what it's tied to. You could go and look." }),
  randStatus2: status({ alone: 'The fire only burns you if you stand still. Keep moving!' }),
  randStatus3: status({ alone: 'It smells like the end of a birthday.' }),
  randStatus4: status({ alone: 'Fulgrin tries to blow itself out. That makes it brighter.' }),
  burnStatus: status({
    alone: "Fulgrin fears the end of its rope. Go see what's there, or let it burn again.",
  }),
  inquireStatus: status({ alone: "It doesn't explode! Fulgrin could burn now, if you told it to." }),
  glitterStatus: status({ alone: "There's glitter on your sleeve. Fulgrin is as surprised as you are." }),
  darkStatus: status({ alone: 'Fulgrin is burning again, and smells like wet rope.' }),
  hurtStatus: status({ alone: 'Fulgrin flickers.' }),
  epiphany: epiphany(
    'Off like a rocket!',
    { bully: "I'm out! See? Out!", flirt: 'My old flame!', befriend: 'Sparks?', hug: 'Careful! Hot!' },
    'So this is the end.',
    'Golden rain!',
  ),
};
