// A sage who speaks Old Croak, and a knight who has quoted it wrongly for eleven years. It says "sit down".
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';
import { battler } from '#framework';

/** Whether its knight is still there to hear it. */
const isPair = (): boolean => battler.alive.length > 1;

const says = (beside: string, alone: string) => (): string[] => [`<11>{#p/basic}{~}${isPair() ? beside : alone}`];

export const tadrookex = {
  name: '* Tadrookex',
  act_check: status({
    tavrin: 'It has all the answers. We have no questions.',
    alone: 'TADROOKEX - ATK 14 DEF 4\n* Has all the answers. They are in Old Croak.',
  }),
  act_check2: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Is down to the last answer.'],
  act_check3: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Has been quoted correctly.'],
  act_check4: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Looks for a second word for your poem.'],

  act_translate: () =>
    isPair()
      ? [
          '<32>{#p/human}* (You listen closely, and say out loud what the sage has said.)',
          '<32>{#p/story}* It isn\'t "attack". It is: "Sebblore, dear, do sit down."',
        ]
      : [
          '<32>{#p/human}* (You listen closely, and say out loud what the sage has said.)',
          '<32>{#p/story}* "Mind the wet floor." It has said so the whole time.',
        ],
  act_translate2: [
    '<32>{#p/human}* (You translate some more.)',
    '<32>{#p/story}* "And close the door, it pulls." That\'s how deep it gets.',
  ],
  translateText1: says('Sit DOWN! Eleven years!', 'At last! Somebody with ears!'),
  translateText2: says('Correct! With the vowels!', 'Correct! With the vowels!'),
  translateText3: says("Tell the knight. It won't hear it from me.", 'Where were you all my life?'),
  translateText4: says('Thank you. Now once more, for the knight.', 'I thought it was my accent.'),
  translateText5: says('ATTACK? Who said attack?', 'So THAT is what I sound like!'),
  againTalk: ['<11>{#p/basic}{~}You may keep that one.'],

  act_lesson1: [
    '<32>{#p/human}* (You ask for a lesson in Old Croak.)',
    '<32>{#p/story}* The first word is "fly". The second one is "made-up fly". Now you can tell them apart!',
  ],
  act_lesson2: ['<32>{#p/human}* (You ask for the third word.)', '<32>{#p/story}* It takes an hour. It was "and".'],
  lessonTalk: ['<11>{#p/basic}{~}Krrolp. KrrOLP. Good!'],
  act_flirt1: [
    '<32>{#p/human}* (You say that its steam smells of old books.)',
    '<32>{#p/story}* Tadrookex begins a poem for you, and forgets to attack.',
  ],
  act_flirt2: ['<32>{#p/human}* (You ask how the poem goes.)', '<32>{#p/story}* "Krolp." It is still the first word.'],
  flirtTalk: ['<11>{#p/basic}{~}Krolp... no. KROLP.'],

  idleTalk1: ['<11>{#p/basic}{~}Krrolp. Krolp, krolp.'],
  idleTalk2: ['<11>{#p/basic}{~}Gwarrk! Krolp!'],
  idleTalk3: ['<11>{#p/basic}{~}Brrolk. Brrolk? BRROLK.'],
  idleTalk4: ['<11>{#p/basic}{~}Krolp... oh, krolp.'],
  /** Once it has been understood, it speaks like anybody. */
  plainTalk1: ['<11>{#p/basic}{~}Is that kettle me?'],
  plainTalk2: ['<11>{#p/basic}{~}Wise? I was thirsty.'],
  plainTalk3: ['<11>{#p/basic}{~}Mind the floor. It is wet.'],

  randStatus1: status({ alone: 'The sage says the same thing again, slower. Somebody could translate it.' }),
  randStatus2: status({ alone: 'A tongue looks in before it strikes. The pale flies only pretend.' }),
  randStatus3: status({ alone: 'It smells of tea that nobody has poured.' }),
  loneStatus1: status({ alone: 'Nobody quotes the sage any more. It would love to be translated.' }),
  loneStatus2: status({ alone: 'The pond rises and falls. The lilies are as sharp as plates.' }),
  genoStatus1: () => ['<32>{#p/tavrin2}* It is saying something wise. Go on.'],
  genoStatus2: () => ['<32>{#p/tavrin2}* You asked what it means, once. We lost an hour.'],
  mercyStatus: status({ alone: 'Tadrookex has said what it had to say. It feels lighter by eleven years.' }),
  hurtStatus: status({ alone: 'The steam comes in short puffs.' }),
  epiphany: epiphany(
    'Krolp. Bye.',
    { bully: 'No more words.', flirt: 'The poem! It rhymes!', befriend: 'You speak it?', hug: 'Mind the steam.' },
    'The last word.',
    'Silence is gold.',
  ),
};
