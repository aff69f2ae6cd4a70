// Somnard, the night guard of a town whose lights never go out. He has tied his pillow to his helmet, and fights in his
// sleep.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Puts the tags that sebblore writes out by hand before one line of speech, and wraps it in an
 * array, so that talk entries have the same shape as the longer texts: bubble('Dark... at last...
 * zzz.') gives a list of one string. It takes a single line, unlike says() of the royal guards, so
 * a longer speech needs several calls spread into one array. It runs while the object below is
 * built; a line that depends on the state of the game would need an arrow around the call, or it
 * would be settled at load.
 */
const bubble = (line: string): string[] => [`<11>{#p/basic}{~}${line}`];

/**
 * The numbered texts of an act are steps that count on their order. comfortText1 pulls up the
 * blanket, and comfortStatus1 asks for one more; comfortText2 takes over the watch; comfortText3
 * puts the light away, so it makes sense only after a flashText; comfortText4 finds nothing left
 * to smooth. Some statuses state rules of the fight: randStatus3 and humStatus that a green tree
 * heals, flashStatus that he calms down a bit each turn. If such a rule changes, its words must
 * too. The header "ATK 22 DEF 10" stands in five checks, act_checkAwake among them, and has to
 * stay the same in all.
 */
export const somnard = {
  name: '* Somnard',
  act_check: status({ alone: 'SOMNARD - ATK 22 DEF 10\n* Took a night job. Sleeps through it.' }),
  act_check2: ['<32>{#p/story}* SOMNARD - ATK 22 DEF 10\n* Dreams that he is losing.'],
  act_check3: ['<32>{#p/story}* SOMNARD - ATK 22 DEF 10\n* Off duty and sound asleep.'],
  act_check4: ['<32>{#p/story}* SOMNARD - ATK 22 DEF 10\n* You are in his dream. You have wings.'],
  act_checkAwake: ['<32>{#p/story}* SOMNARD - ATK 22 DEF 10\n* Took a night job. Is awake for it, for once.'],

  idleTalk1: bubble('Halt... who goes... zzz.'),
  idleTalk2: bubble('Lights off... please...'),
  idleTalk3: bubble("I'm on duty... zzz."),
  idleTalk4: bubble('Five more minutes... or years.'),

  status1: status({ alone: "A knight stands in your way, bed and all. He's asleep. His dreams aren't." }),
  randStatus1: status({ alone: "Somnard's blanket has slipped. You could tuck him in." }),
  randStatus2: status({ alone: "Halcyra's lights never go out. Somnard lets the pillow slip over his eyes." }),
  randStatus3: status({ alone: 'Somnard dreams of woods. The green trees heal you. Find one!' }),
  randStatus4: status({ alone: 'It smells like clean sheets and rust.' }),
  hurtStatus: status({ alone: 'Somnard groans in his sleep. The bed groans along.' }),

  comfortText1: [
    '<32>{#p/human}* (You pull the blanket up to the helmet.)',
    '<32>{#p/story}* Somnard stops giving orders in his sleep. Almost.',
  ],
  comfortText2: [
    "<32>{#p/human}* (You whisper that you'll keep watch now.)",
    '<32>{#p/story}* Somnard sighs. The whole bed sighs with him.',
  ],
  comfortText3: [
    '<32>{#p/human}* (You put the light away and sit down on the edge of the bed.)',
    '<32>{#p/story}* It was just a dream. You tell him where you are, and what time it is.',
  ],
  comfortText4: ['<32>{#p/human}* (You smooth the pillow. It was smooth.)'],
  comfortTalk1: bubble('Mmh... not the armor, Mom.'),
  comfortTalk2: bubble('YOU watch? ...Then I... zzz.'),
  comfortTalk3: bubble('You stayed? ...Night, then.'),
  comfortStatus1: status({ alone: 'Somnard would sleep, but who would keep watch? Comfort him once more.' }),
  comfortStatus2: status({ alone: "You are on guard now. Nothing happens. It's bliss." }),
  comfortStatus3: status({ alone: 'Somnard snores in tune with the core.' }),
  comfortIdleTalk1: bubble('Zzz... good watch... zzz.'),
  comfortIdleTalk2: bubble('Nine sheep... at ease...'),
  comfortIdleTalk3: bubble('So dark... so nice...'),

  humText1: [
    '<32>{#p/human}* (You hum a lullaby. You know most of it.)',
    "<32>{#p/story}* Somnard takes the low part. He doesn't wake up for it.",
  ],
  humText2: ['<32>{#p/human}* (You hum the part you know.)', '<32>{#p/story}* Somnard hums the part you forgot.'],
  humText3: [
    '<32>{#p/human}* (You hum something slow.)',
    '<32>{#p/story}* Somnard breathes with it. The rattling gets slower.',
  ],
  humTalk: bubble("Mmh... it's raining... songs..."),
  humStatus: status({ alone: 'All at once it smells like moss. A green tree would heal you.' }),

  flashText1: [
    "<32>{#p/human}* (You shine your phone's light under the pillow.)",
    '<32>{#p/story}* Two eyes fly open. Somnard is awake and shaking all over!',
  ],
  flashText2: ['<32>{#p/human}* (You turn the light on again.)', '<32>{#p/story}* It was just getting better.'],
  flashText3: ['<32>{#p/human}* (You take out your phone, look at Somnard, and put it back.)'],
  flashIdleTalk1: bubble("I'm AWAKE! Since WHEN?"),
  flashIdleTalk2: bubble('Who turned the DAY on?'),
  flashIdleTalk3: bubble('Is it LATE? Am I LATE?'),
  flashStatus: status({ alone: 'Somnard shakes with fright. Comfort him, or wait: he calms down a bit each turn.' }),
  calmTalk: bubble('Still here? No one stays.'),
  calmStatus: status({ alone: 'Somnard has stopped shaking. He looks at the world. There is a lot of it.' }),

  flirtText: ['<32>{#p/human}* (You whisper that he must be the knight of your dreams.)'],
  flirtTalk0: bubble('Wrong dream... zzz.'),
  flirtTalk1: bubble('Mmh? Whose dream is this?'),
  flirtTalk2: bubble('Then I will never wake up.'),
  flirtStatus1: status({ alone: 'Somnard smiles in his sleep. The visor squeaks.' }),
  flirtStatus2: status({ alone: 'Somnard mumbles that there is room for one more pillow.' }),
  flirtIdleTalk1: bubble('Thanks... zzz... you...'),
  flirtIdleTalk2: bubble('Hold my staff... thanks...'),
  flirtIdleTalk3: bubble('Zzz... your name... zzz.'),

  hint: status({ alone: 'Something cold whispers: "I can find the switch." Under MERCY, choose Assist.' }),
  assistTalk1: bubble('Who... goes...'),
  assistAction: [
    '<32>{#p/basic}* Far away, somebody turns off the lights of Halcyra: the signs, the stages, the spire.',
    '<32>{#p/basic}* It has never been this dark here. You can hear people say "oh."',
  ],
  assistTalk2: bubble('Dark... at last... zzz.'),

  epiphany: epiphany(
    'End of... shift...',
    { bully: 'Bad dream!', flirt: 'Sweet dreams...', befriend: 'You watch? I nap.', hug: 'So soft... so...' },
    'Not that dream.',
    'Gold... zzz...',
  ),
};
