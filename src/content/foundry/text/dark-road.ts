import { repeated } from '#content/common/text/heard';
import { SAVE } from '#game/save';
import { bimm, dark, helmet, orvald } from './lines';

/** What is said once in a slot, and what is left of it later. */
const isNew = () => SAVE.flag.n.ga_tavrinMadfish < 1;

/** The captain and Bimm, as they meet somebody who comes to kill. From x1 to x5 people turn to each other. */
export const darkPursuit = {
  madfish1: () =>
    isNew()
      ? [
          ...dark(['plain', '{#x1}Captain. We were told that you sing.']),
          ...helmet('{#x2}Osbrick reports at noon.', 'I have stood here since noon.', '{#x3}Where is he?'),
        ]
      : [
          ...dark(['plainClosed', '{#x1}She has stood here since noon. She always has.']),
          ...helmet('{#x2}Since noon. {#x3}Where is he?'),
        ],
  madfish2: () =>
    isNew()
      ? helmet('{#x4}I have a ballad. It only lacks the last verse.', "{#x5}I won't be singing it.")
      : helmet('{#x4}Nobody has to say it.{#x5}'),
  madfish3: repeated(
    'ga_tavrinMadfish',
    dark(['focusSide', 'She was supposed to sing.'], ['furrow', 'I had looked forward to it.']),
    dark(['furrow', 'Not a note.']),
  ),

  nereth2ax: repeated(
    'ga_tavrin35',
    [
      ...bimm(
        ['starstruck', "There you are! The captain's looking for you, so I looked, too!"],
        ['huh', 'And I was first! Do I get something?'],
      ),
      ...dark(['ohReally', 'He gets to leave.']),
    ],
    [...bimm(['starstruck', 'There you are! I was first!']), ...dark(['furrow', 'He is always first.'])],
  ),
  nereth2bx: [
    ...bimm(
      ['determined', "I'm coming along! I fit behind anybody!"],
      ['neutral', 'At home everybody has gone out. I left them a note.'],
    ),
    ...dark(['plainClosed', 'Behind us, then. On tiptoe.']),
  ],
  nereth2cx: bimm(['huh', 'Do you always walk this fast? Are we late for something?']),
  nereth2dx: repeated(
    'ga_tavrin38',
    [
      ...bimm(['aww', 'How did you two meet? Was it on purpose?']),
      ...dark(['focusSide', 'They were looking for me.'], ['furrow', 'It took a while.']),
    ],
    [...bimm(['aww', 'How did you two meet?']), ...dark(['plainClosed', 'Slowly.'])],
  ),
  nereth2ex: [
    ...bimm(['serene', "I can look for people, too! I'm slow, but I don't stop!"]),
    ...dark(['huh', '...'], ['focusSide', 'Walk on, boy.']),
  ],
};

/** Tavrin, and the king who isn't there. */
export const shadows = {
  tavrin32: orvald(
    ['pensiveSmile', 'There you are. I heard you on the stairs.'],
    ['pensive', 'Have you eaten? If not, there is soup.'],
  ),
  tavrin33: dark(
    ['furrow', 'Soup.'],
    ['focusSide', '...Have you eaten, $(name)?'],
    ['plainClosed', 'I only ask because you are slow today.'],
  ),
  tavrinHug1: dark(['plain', 'Hold still. This raft was built for one captain.']),
  tavrinHug2: dark(['booped', 'This is f-for the balance.']),
  tavrinHug3: dark(['plainClosed', 'There were waves.'], ['focusSide', 'If anybody asks, there were waves.']),
  tavrin34x: dark(['focus', 'Wait.']),
  tavrin34: dark(
    ['focusSide', 'The boy talks, and nobody hears our steps. Keep him.'],
    ['plain', 'I go ahead. Somebody must see that the road is empty.'],
    ['furrow', 'He is not to hold your hand.'],
  ),
  bimm1: bimm(
    ['side', "He doesn't like me, does he?"],
    ['determined', "That's all right! My dad says to give it a week!"],
  ),
  orvaldMK1: orvald(
    ['side', 'You have a boy with you.'],
    ['pensive', 'If he is tired, let him sit. He will not ask you to.'],
  ),
  orvaldMK2: bimm(
    ['huh', 'Was that the KING? How did he know I was tired?'],
    ['determined', "I'm not, though! I could go on forever! Is there a bench?"],
  ),
};
