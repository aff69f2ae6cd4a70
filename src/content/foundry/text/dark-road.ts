/*
 * Holds what is said on the killing route, in two tables of dialogue. Plain entries are built
 * once, when the module loads. Entries that are functions look at the save on each call, so they
 * can follow what has happened since. Entries made with repeated() get the name of a flag, a full
 * version and a short one for players who know the scene. Two of those flags are also read
 * directly, by isNew and isUnmasked, so that neighboring entries agree on how much the player has
 * heard. Renaming such a flag means changing both places.
 */
import { isKilled } from '#content/common/story/run';
import { repeated } from '#content/common/text/heard';
import { SAVE } from '#game/save';
import { bimm, dark, helmet, orvald, tessop } from './lines';

/** Whether this is the slot's first run that comes here. Later ones hear less. */
const isNew = () => SAVE.flag.n.ga_tavrinMadfish < 1;

/** What Nereth, Bimm and Tavrin say on the killing route. The cues x1 to x5 turn them to each other. */
export const darkPursuit = {
  // Both versions carry the cues x1, x2 and x3 once each and in this order, so the figures turn in
  // the same way whether the scene is long or short. The short one puts x2 and x3 into a single
  // line, but drops neither. Whoever trims the text further has to keep the cues. The flag is
  // compared with 1, so a count of 0 gives the long version, and 1 or more the short one.
  madfish1: () =>
    isNew()
      ? [
          ...dark(['plain', '{#x1}Captain. We were told that you sing.']),
          ...helmet('{#x2}Osbrick reports at noon.', 'I have been standing here since noon.', '{#x3}Where is he?'),
        ]
      : [
          ...dark(['plainClosed', '{#x1}She has been standing here since noon. As always.']),
          ...helmet('{#x2}Since noon. {#x3}Where is he?'),
        ],
  // This asks isNew again, as madfish1 does, and madfish3 hands the same flag to repeated(), so
  // the three belong together and shouldn't be given different flags. In the short version x5
  // stands at the end with no words after it: the line that it used to open is gone, but the turn
  // is still needed.
  madfish2: () =>
    isNew()
      ? helmet("{#x4}I have a ballad. It's only missing the last verse.", "{#x5}I won't be singing it.")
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
      ['determined', "I'm coming, too! I fit behind anyone!"],
      ['neutral', "There's no one home at our house. I left them a note."],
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

/** Whether the third picture has been seen through before, in this run or another. */
const isUnmasked = () => SAVE.flag.n.ga_tavrin43 > 0;

/** What Tavrin, Bimm and the false Orvald say on the killing route. */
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
    ['plain', 'I shall go ahead. Somebody must make sure that the road is empty.'],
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

  // At x1 the false Orvald stammers, as Tessop does, who speaks for him.
  orvaldFinal1: () =>
    SAVE.flag.n.ga_tavrinStutter < 1
      ? [
          ...orvald(['hopeful', '{#x1}C-come home, Tavrin.'], ['hopefulSide', 'I have kept your door open.']),
          ...dark(['focus', 'Say that again.']),
          ...orvald(['wat', 'C-come...']),
          ...dark(['ohReally', 'The king has never stammered in his life.'], ['plain', 'Who is speaking?']),
        ]
      : dark(['plainClosed', 'Do not say it, doctor. You will only stammer.'], ['plain', 'Take him off.']),
  // The confession and the last line are the same for everybody, and only the middle depends on
  // isUnmasked. That reads ga_tavrin43, the flag that orvaldFinal3 uses, while orvaldFinal1 goes
  // by ga_tavrinStutter. The two can differ: with ga_tavrinStutter at 1 and ga_tavrin43 at 0, the
  // stammer is cut short, and yet the whole explanation follows here. With ga_tavrin43 at 1,
  // Tavrin's "We know." takes the place of the explanation.
  orvaldFinal2: () => [
    ...tessop(['sideSad', 'It was me. On the stairs, and in the dark, too.']),
    ...(isUnmasked()
      ? dark(['plainClosed', 'We know.'])
      : [
          ...tessop(
            ['theFactIs', 'He talks into a radio every evening. I borrowed his voice.'],
            ['sideSad', 'I thought you would stop for him. You did slow down.'],
          ),
          ...dark(['focusSide', 'There were stairs.']),
          ...tessop(['theFactIs', 'And you, in the helmet. You never slowed down.']),
        ]),
    ...tessop(['thatSucks', 'This was my kind idea. I have others.']),
  ],
  orvaldFinal3: repeated(
    'ga_tavrin43',
    [
      ...dark(['furrow', 'Then nobody has made any soup.']),
      ...bimm(['huhSlave', 'He asked if I was tired.']),
      ...dark(['focusSide', 'That was her.']),
      ...bimm(['neutralSlave', 'Then she asked.']),
      ...dark(['furrow', '...'], ['plainClosed', 'Walk on.']),
    ],
    dark(['furrow', 'Still no soup.']),
  ),

  /** After the fall Tavrin and Bimm find the player again. */
  reunion: [
    ...dark(['plainClosed', 'There you are. You fell. We took the stairs.']),
    ...bimm(['neutralSlave', 'There were nine hundred. I counted them.']),
    ...dark(['furrow', 'Aloud.']),
  ],
  // Bimm does now what he is told, and does it well.
  tavrin39: [
    ...dark(['ohReally', 'Six pylons. We have no time for this.'], ['plain', 'Boy. Push.']),
    ...bimm(['neutralSlave', 'Yes. Which ones?']),
    ...dark(['focusSide', 'The right ones.']),
  ],
  tavrin40: repeated(
    'ga_tavrin40',
    [
      ...bimm(
        ['neutralSlave', 'They are in their places.'],
        ['huhSlave', 'I came here every Sunday, to look. I was too small to push.'],
      ),
      ...dark(['focusSide', 'And today?']),
      ...bimm(['neutralSlave', 'Today it was easy.']),
    ],
    [...bimm(['neutralSlave', 'They are in their places.']), ...dark(['plainClosed', 'On a Sunday. We know.'])],
  ),
  tavrin41: [
    ...dark(['cocky', 'Solved. That is your first, is it not?'], ['focusSide', 'You used to shout about those.']),
    ...bimm(['neutralSlave', 'I can shout, if you like.']),
  ],
  tavrin42: dark(['furrow', 'No.'], ['plainClosed', 'I asked for quiet. This is quiet.']),
  bimmFinal1: bimm(
    ['neutralSlave', 'That was the captain. She is looking for me.'],
    ['huhSlave', 'We will walk behind her. So she will not find me.'],
  ),
  // It has to be a function, because the table is built when the module loads, and Tibbra may die
  // after that. Both versions have two lines with the same two faces in the same order, so they
  // can stand in for each other in the scene. Only what Bimm has told the flowers differs.
  bimmFinal2: () =>
    isKilled('foundry_tibbra')
      ? bimm(
          ['neutralSlave', 'These flowers repeat what they hear.'],
          ['huhSlave', 'I told one what the spider said. Now someone knows it.'],
        )
      : bimm(
          ['neutralSlave', 'I used to tell these flowers all my firsts.'],
          ['huhSlave', 'They only keep the last thing they hear.'],
        ),
};
