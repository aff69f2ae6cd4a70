// Zenthra, a bird with loudspeakers in her cheeks. Each of her lines leaves room for somebody who rhymes.

import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';
import { choicer } from '#framework';

/**
 * Three shapes live side by side here. Plain arrays are finished lines that spell out their own
 * prefix, <32> for narration and <11> for her speech. Strings handed to status() leave that prefix
 * out, so a line moved from one form to the other has to gain or lose it. Functions have to be
 * called to give their lines. ATK 13 and DEF 4 are typed as words into four check texts, so a new
 * value has to go into each of them.
 */
export const zenthra = {
  name: '* Zenthra',
  act_check: status({
    tavrin: 'It is loud. It is everything we have against birds.',
    alone: 'ZENTHRA - ATK 13 DEF 4\n* Number one on the charts. She writes the charts.',
  }),
  act_check2: ['<32>{#p/story}* ZENTHRA - ATK 13 DEF 4\n* Out of tune. She can hear it.'],
  act_check3: ['<32>{#p/story}* ZENTHRA - ATK 13 DEF 4\n* Half of a duet.'],
  act_check4: ["<32>{#p/story}* ZENTHRA - ATK 13 DEF 4\n* Has written you a love song. It's all drums."],

  /** The first answer rhymes, then the second one, and then nobody counts. */
  rapText1: () => [
    '<32>{#p/story}* "I drop on the one and I drop on the three,"\n* raps Zenthra, and waits.',
    choicer.create('* (What comes next?)', 'Not me!', 'Soup!'),
  ],
  // Both verses with a question are functions, so choicer.create runs when the verse is fetched
  // and not when the module loads. The place of the rhyme matters: "three" goes with "Not me!" in
  // position 0, "fire" with "Fly higher!" in position 1. Swapping two answers therefore moves the
  // rhyme. The third verse asks nothing and can stay a plain array.
  rapText2: () => [
    '<32>{#p/story}* "My beak is a mic and my tail is a fire,"\n* raps Zenthra, and waits.',
    choicer.create('* (What comes next?)', 'Is it wet?', 'Fly higher!'),
  ],
  rapText3: [
    '<32>{#p/human}* (You take one half of the verse, and she takes the other.)',
    '<32>{#p/story}* Far below, somebody shuts a window. Then they open it again.',
  ],
  rhymeTalk1: ['<11>{#p/basic}{~}OH! It has legs and it RHYMES!'],
  rhymeTalk2: ['<11>{#p/basic}{~}Cut! Print! We are a DUET!'],
  soupTalk1: ['<11>{#p/basic}{~}No rhyme. ...Which soup?'],
  soupTalk2: ['<11>{#p/basic}{~}No rhyme. No shame. I LOVE it!'],
  rapTalk3: ['<11>{#p/basic}{~}You again! I mean: YOU! AGAIN!'],
  rapStatus1: status({ alone: "Zenthra's beak snips along. One more verse, and she will forget to be angry." }),
  rapStatus2: status({ alone: "Zenthra hums your line. By tomorrow she'll say she wrote it." }),

  danceText: [
    '<32>{#p/human}* (You dance to her beat.)',
    "<32>{#p/story}* You're late. She plays one bar again until you catch up.",
  ],
  danceTextAgain: [
    '<32>{#p/human}* (You dance to her beat again.)',
    "<32>{#p/story}* This time you're early. She plays on as if that had been the plan.",
  ],
  danceTalk: ['<11>{#p/basic}{~}Left! The OTHER left!'],
  danceTalkAgain: ['<11>{#p/basic}{~}Early! I call that STYLE!'],
  danceStatus: status({ alone: "The floor has started to dance as well. It's better than you." }),
  flirtText: ['<32>{#p/human}* (You say your heart has the same beat.)'],
  flirtTalk: ['<11>{#p/basic}{~}Boom. Boom. ...Boom?'],

  idleTalk1: ['<11>{#p/basic}{~}One, two, ONE, two!'],
  idleTalk2: ['<11>{#p/basic}{~}Drop it! Not THAT!'],
  idleTalk3: ['<11>{#p/basic}{~}Who here rhymes with ME?'],
  idleTalk4: ['<11>{#p/basic}{~}Louder, in the back!'],

  // Goes round status() and names its speaker in the line itself, so there is no separate wording
  // for a player who is alone. It has to be called, unlike the statuses below it, and it builds a
  // new array each time.
  genoStatus: () => ['<32>{#p/tavrin2}* A song is coming. It has one verse left.'],
  status1: status({ alone: 'A bird lands in front of you, and the floor starts to shake to the beat.' }),
  randStatus1: status({ alone: 'Zenthra ends each line with a gap. There is room in it for a rhyme.' }),
  randStatus2: status({ alone: "Three throws, and she takes a breath. That's when to move!" }),
  randStatus3: status({ alone: 'Zenthra waves to her only fan. It has three blades. It blows back.' }),
  randStatus4: status({ alone: 'It smells like a hot speaker.' }),
  hurtStatus: status({ alone: 'The beat limps.' }),
  epiphany: epiphany(
    'Zenthra OUT!',
    { bully: 'Muted.', flirt: 'Slow dance!', befriend: 'Verse two! YOU!', hug: 'Feel the bass!' },
    'Fade out.',
    'A fee! Whee!',
  ),
};
