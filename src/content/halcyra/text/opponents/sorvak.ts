// Sorvak, a conjurer whose tricks are so big that nobody has ever looked at who does them.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Puts the shared prefix before one spoken line and wraps the result in an array, so that a single
 * bubble has the same shape as the longer texts below, which are lists of pages. For example,
 * bubble('Pick a star! Any star!') gives one page, "<11>{#p/basic}{~}Pick a star! Any star!". It
 * takes exactly one line, so a speech of two pages can't be made with it. The line goes in as it
 * stands, so it must come without the prefix, and curly braces in it would end up among the tags.
 */
const bubble = (line: string): string[] => [`<11>{#p/basic}{~}${line}`];

/**
 * Holds the texts for one opponent, built once when the module loads. No entry is written as a
 * function, so nothing here looks at the state of the fight: the numbered variants, such as the
 * four dance texts, are picked by whoever reads them. Lists differ in length. Most act texts have
 * two pages, the player's and then the story's, but playdeadText3, deadText and flirtText have
 * one, so a reader mustn't count on a second page. The stats ATK 24 DEF 8 are typed out in all
 * four check texts and have to be changed together. Texts for status and epiphany are passed
 * without the leading tags.
 */
export const sorvak = {
  name: '* Sorvak',
  act_check: status({ alone: 'SORVAK - ATK 24 DEF 8\n* Magician. Works alone. Answers ads for partners.' }),
  act_check2: ['<32>{#p/story}* SORVAK - ATK 24 DEF 8\n* Looks for a trick that gets him out of this.'],
  act_check3: ['<32>{#p/story}* SORVAK - ATK 24 DEF 8\n* Has a partner. Checks every few seconds.'],
  act_check4: ['<32>{#p/story}* SORVAK - ATK 24 DEF 8\n* Keeps a heart under his lid. It is his own.'],

  idleTalk1: bubble('Behold! ...Hold on. BEHOLD!'),
  idleTalk2: bubble('Nothing in my lid! ...Soup.'),
  idleTalk3: bubble('Look! No hands! ...Ever.'),
  idleTalk4: bubble('Pick a star! Any star!'),

  status1: status({ alone: 'A magician steps out of the dark. There is music, and nobody is dancing.' }),
  randStatus1: status({ alone: "Sorvak's boots tap to the music. If only somebody would dance with him!" }),
  randStatus2: status({ alone: 'Sorvak leaves a pause for the applause. You could cheer.' }),
  randStatus3: status({ alone: 'Wherever the rim of the hole glows, lightning comes out. Keep away from there!' }),
  randStatus4: status({ alone: 'Sorvak hopes the hole is safe. He would be so sorry if you fell in.' }),
  hurtStatus: status({ alone: "Sorvak says that was part of the show. His voice says it wasn't." }),

  /** The first dance, the second one, the one that brings the dead back, and all that follow. */
  danceText1: [
    '<32>{#p/human}* (You dance to the music.)',
    "<32>{#p/story}* Sorvak's boots join in. Sorvak had no idea they could.",
  ],
  danceText2: [
    '<32>{#p/human}* (You hold out your hand. Sorvak has none. You take a corner of the cape.)',
    "<32>{#p/story}* It's a waltz, more or less. The orbs keep time.",
  ],
  danceText3: [
    '<32>{#p/human}* (You jump up and dance.)',
    '<32>{#p/story}* The dead are dancing! Sorvak asks the orbs how he did that.',
  ],
  danceText4: ['<32>{#p/human}* (You ask for another dance.)', '<32>{#p/story}* Sorvak saved one for you.'],
  danceTalk1: bubble('You know this one?'),
  danceTalk2: bubble('A partner! I only had orbs!'),
  danceTalk3: bubble('You live! TA-DAAA! ...How?'),
  danceStatus1: status({ alone: "Sorvak shows you his favorite trick. It's only for partners. One more dance!" }),
  danceStatus2: status({ alone: 'Sorvak has taken his bow. He waits until you bow, too.' }),
  danceStatus3: status({ alone: 'Sorvak practices saying "we."' }),
  danceIdleTalk1: bubble('Left boot! ...Is that mine?'),
  danceIdleTalk2: bubble('We thank you! We! Hear that?'),
  danceIdleTalk3: bubble('I will need a bigger poster.'),

  cheerText1: [
    '<32>{#p/human}* (You cheer and stomp your feet.)',
    '<32>{#p/story}* Sorvak has waited years for this. He gives you everything at once!',
  ],
  cheerText2: ['<32>{#p/human}* (You cheer again.)', '<32>{#p/story}* Sorvak always has one more trick.'],
  cheerText3: ['<32>{#p/human}* (You cheer.)', '<32>{#p/story}* Sorvak cheers back. He has seen you dance.'],
  cheerTalk: bubble('More? You want more?'),
  cheerStatus: status({ alone: 'Sorvak is out of breath and happy. He would dance with you now.' }),

  /** Sorvak has to have shown something first. */
  playdeadText1: [
    '<32>{#p/human}* (You clutch your heart and fall over.)',
    "<32>{#p/story}* Sorvak hasn't shown anything yet. He's a little offended.",
  ],
  playdeadText2: [
    '<32>{#p/human}* (You clutch your heart and fall over.)',
    '<32>{#p/story}* The show stops, somewhere between "ta" and "da."',
  ],
  playdeadText3: ['<32>{#p/human}* (You stay dead. Your nose itches.)'],
  playdeadText4: [
    '<32>{#p/human}* (You fall over.)',
    '<32>{#p/story}* "And my PARTNER has fainted!" says Sorvak to the dark.',
  ],
  /** Whatever else a player would like to do who has just fallen over. */
  deadText: ["<32>{#p/human}* (You would, but you're dead.)"],
  playdeadTalk1: bubble('I have not begun!'),
  playdeadIdleTalk1: bubble('Are you... You can get up.'),
  playdeadIdleTalk2: bubble('It was just a small hole.'),
  playdeadIdleTalk3: bubble('I have no trick for this.'),
  playdeadStatus: status({ alone: 'Sorvak thinks he killed you. If you got up now, and danced...' }),
  playdeadStatus2: status({
    alone: 'Sorvak is telling the dark how nice you were. You could still get up and dance.',
  }),
  wakeTalk: bubble('You live! And you hit me!'),

  flirtText: ['<32>{#p/human}* (You say Sorvak can saw you in half anytime.)'],
  flirtTalk0: bubble('I will tell the orbs.'),
  flirtTalk1: bubble('For me? Not for the orbs?'),
  flirtTalk2: bubble('Is this your heart? It is mine!'),
  flirtStatus1: status({ alone: 'Sorvak has lost count of his orbs. There are two.' }),
  flirtStatus2: status({ alone: 'Sorvak finds a flower behind your ear, and another, and another.' }),
  flirtIdleTalk1: bubble('Watch closely. ...At me.'),
  flirtIdleTalk2: bubble('I vanish! ...No. I stay.'),
  flirtIdleTalk3: bubble('Pick a day. Any day.'),

  hint: status({ alone: 'Something cold whispers: "I know what he needs." Under MERCY, choose Assist.' }),
  assistTalk1: bubble('My light! It flickers!'),
  assistAction: [
    '<32>{#p/basic}* In the dark, somebody claps. Slowly at first, like somebody who knows about shows.',
    '<32>{#p/basic}* Then the whole dark is full of it.',
  ],
  assistTalk2: bubble('Applause? From the star?'),

  epiphany: epiphany(
    'And now: I vanish!',
    { bully: 'The show is off!', flirt: 'Abra... ca... you.', befriend: 'A partner! Me!', hug: 'No trick! Real!' },
    'Is this the trick?',
    'Gold! From MY ear!',
  ),
};
