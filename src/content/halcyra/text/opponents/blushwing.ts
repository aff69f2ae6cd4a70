// Blushwing, a pilot who flies better than she says hello. She has never dared to press most of her buttons.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Three buttons do something, and each has a text, a reply and a status with the same number:
 * activateText2 turns on the radio, and in upgradeTalk2 she has said hello to people.
 * activateText4 is for a player who goes on pressing and has no reply of its own, so the numbers
 * can't simply be carried on to four. guideText1 is the one place where the green coats are fully
 * explained: they heal, but the ship beneath still hurts. guideText2 leaves that out and so
 * belongs after it. ATK 11 and DEF 2 stand in all four check texts.
 */
export const blushwing = {
  name: '* Blushwing',
  act_check: status({
    tavrin: 'She is afraid of strangers. Wise.',
    alone: 'BLUSHWING - ATK 11 DEF 2\n* Forty buttons. She has only ever dared to press one.',
  }),
  act_check2: ['<32>{#p/story}* BLUSHWING - ATK 11 DEF 2\n* Looking for somewhere to land.'],
  act_check3: ['<32>{#p/story}* BLUSHWING - ATK 11 DEF 2\n* Says hello to every cloud.'],
  act_check4: ['<32>{#p/story}* BLUSHWING - ATK 11 DEF 2\n* The autopilot is flying. She is busy blushing.'],

  /** One button after the other. */
  activateText1: [
    '<32>{#p/human}* (You lean in and press a button.)',
    '<32>{#p/story}* The seat heats up! She never knew it could.',
  ],
  activateText2: [
    '<32>{#p/human}* (You press the one with the dust on it.)',
    '<32>{#p/story}* The radio! Somebody says hello. Blushwing says it back.',
  ],
  activateText3: [
    '<32>{#p/human}* (You press the big red one.)',
    '<32>{#p/story}* HONK! She laughs until the engine coughs.',
  ],
  activateText4: [
    '<32>{#p/human}* (You look for another button.)',
    "<32>{#p/story}* They're all on. She shows you her favorite. HONK!",
  ],
  upgradeTalk1: ["<11>{#p/basic}{~}Oh! I'm warm!"],
  upgradeTalk2: ['<11>{#p/basic}{~}I said hello! To people!'],
  upgradeTalk3: ['<11>{#p/basic}{~}Sorry! HONK! Not sorry!'],
  upgradeStatus1: status({ alone: 'Blushwing likes that button. She looks at the others, and then at you.' }),
  upgradeStatus2: status({ alone: 'Blushwing has forgotten to be afraid. She has so many buttons!' }),
  upgradeStatus3: status({ alone: 'Something goes "ping." Blushwing goes "ping" back.' }),

  guideText1: [
    '<32>{#p/human}* (You wave her ships in, with both arms.)',
    "<32>{#p/story}* They've been waiting for that all day! They put on green coats, just for you.",
    '<32>{#p/story}* Green heals you. The ship under it still hurts: touch the coat, and get away!',
  ],
  guideText2: ['<32>{#p/human}* (You wave.)', '<32>{#p/story}* You hear all her ships honk back. Two of them crash.'],
  guideTalk: ['<11>{#p/basic}{~}For us? You mean us?'],
  flirtText: ["<32>{#p/human}* (You say you'd know those wings anywhere.)"],
  flirtTalk1: ["<11>{#p/basic}{~}Wrong plane! I'm no one!"],
  flirtTalk2: ['<11>{#p/basic}{~}Mayday! A nice mayday!'],

  idleTalk1: ['<11>{#p/basic}{~}Sorry! Coming through!'],
  idleTalk2: ['<11>{#p/basic}{~}Was my mic on? Oh no.'],
  idleTalk3: ["<11>{#p/basic}{~}Don't look! I'm parking!"],
  idleTalk4: ['<11>{#p/basic}{~}Hel... Hel... Helicopter!'],

  status1: status({
    tavrin: 'Something up there hopes we have not seen it.',
    alone: 'A small plane hovers in the air. The pilot is afraid of the button that says hello.',
  }),
  randStatus1: status({ alone: 'Blushwing has more buttons than courage. Press one for her!' }),
  randStatus2: status({ alone: 'Her ships hold their breath and tremble before they burst into stars.' }),
  randStatus3: status({ alone: 'Blushwing practices saying hello. The microphone is off.' }),
  randStatus4: status({ alone: "Her ships don't know where to land. You could wave them in." }),
  guideStatus: status({ alone: 'The ships have green coats on. They feel very dressed up.' }),
  hurtStatus: status({ alone: 'Something is smoking under the hood. Blushwing apologizes to it.' }),
  epiphany: epiphany(
    'Off I fly!',
    { bully: 'Sorry! Sorry!', flirt: 'Two seats. Hm!', befriend: 'Hello! Hello!', hug: 'Seat belts on!' },
    'I never pressed it.',
    'For fuel? Thanks!',
  ),
};
