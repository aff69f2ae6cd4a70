// Morvena was left standing on a bridge, and came up after all. Now they want her to decide what becomes of the human.

import type { Facts } from './facts';
import { type Caller, click, gribb, guest, morvena, ring, tessop } from './lines';

/** What Gribb has told Morvena, and tells the machine. */
function losses({ nerethLies, osbrick, vexalon }: Facts): string[] {
  // Works out what the brother does with his days now, from two flags it takes from the
  // surrounding function. Being a function, it runs only when the osbrick branch below asks for
  // it; without him the other branch tells of an empty room and this choice is never made. It
  // returns bare text, and the face is added where it is called.
  const brother = () => {
    // The narrowest case goes first, since the choice below looks at nerethLies alone and would
    // swallow it. It has to fit the line about the tv: with vexalon false the set is off, so
    // somebody must act the shows out by the bed.
    if (nerethLies && !vexalon) return "my brother sits by the captain's bed. he acts out the old shows.";
    // Two situations are left here. If nerethLies is true, vexalon must be true as well, and the
    // captain gets her reports in bed. If it is false, vexalon no longer matters: both values lead
    // to the chair, which matches the one Gribb says they left for her.
    return nerethLies
      ? "my brother reads the captain his reports. she can't run away yet."
      : "my brother reads his reports to the captain's chair.";
  };
  // Goes from the captain to the tv to the brother, each chosen by its own flag. The first two
  // switches change the words and keep the face; the third swaps a whole run of lines. With
  // nerethLies true, vexalon false and osbrick true, Gribb tells of the collapse, the dark tv, and
  // the brother acting out shows. With all three false he tells of the chair, the dark tv and the
  // brother's room. The brother stays last because his lines end on soup or on the place set for
  // the human, which leads into the hearing.
  return [
    ...gribb([
      'blink',
      nerethLies
        ? 'the captain collapsed in the heat. the water was ten steps away.'
        : "the captain won't be at dinner. we left her chair.",
    ]),
    ...gribb([
      'normal',
      vexalon
        ? "vexalon reads the news. he's stopped doing the voices."
        : 'the tv is off. people still sit down in front of it.',
    ]),
    ...(osbrick
      ? gribb(
          ['blink', brother()],
          ['normal', "he doesn't shout anymore. he announces things quietly."],
          ['blink', "i never thought i'd miss the noise."],
          ['normal', "and he sets a place for you. he says there's a regulation."],
          ['blink', "i looked it up. the ink's still wet."],
        )
      : gribb(
          ['normal', 'and i had a brother.'],
          ['blink', 'i sleep in his room now. mine is full of his things.'],
          ['normal', 'she asked me what i want.'],
          ['normal', 'i said: any tuesday. one of the old ones.'],
          ['blink', "she didn't have one. she had soup."],
        )),
  ];
}

/** Patience has stayed with Morvena, or Bravery has. */
const hearing = ({ guards }: Facts): string[] =>
  guards < 2
    ? [
        ...gribb(
          ['normal', "there's hardly a guard left. so nobody would stop you."],
          ['blink', "that's not an invitation. it's just how it is."],
        ),
        ...morvena(
          ['compassion', 'Thank you, Gribb. Eat.'],
          ['straightUp', 'Some of them want a lock on the door.'],
          ['compassion', "I understand a lock. I've turned a few."],
          ['straightUp', 'Some want you to say sorry. Out in the square, to everybody.'],
          ['cutscene1', 'Has a child ever said sorry in a square? It comes out like a poem.'],
        ),
        ...guest(1)("Let her finish. She's been working up to this."),
        ...morvena(['cutscene2', "That's the guest who stayed. They never interrupt."]),
        ...guest(1)('I can wait.'),
        ...gribb(
          ['normal', 'they once waited for me to tell a joke.'],
          ['normal', "i didn't have one. it was a long evening."],
        ),
        ...morvena(
          ['compassion', 'I asked myself: should I have held on to you more tightly?'],
          ['cutscene1', "I held on to all the others. I don't think it was that."],
          ['compassion', 'I taught you how to go. I never taught you how to come back.'],
        ),
        ...guest(1)('There. That was worth waiting for.'),
        ...morvena(['straightUp', "So this is what I've decided."]),
      ]
    : [
        ...gribb(
          ['normal', "the guard's outside. without its captain. they won't come in."],
          ['blink', "they say: if we sit down now, we won't get up."],
        ),
        ...morvena(
          ['compassion', 'I take soup out to them. They eat it standing.'],
          ['straightUp', 'Some of them want a lock on the door.'],
        ),
        ...guest(2)("I'd go and FETCH the human! I'd tell them to their FACE!"),
        ...morvena(['cutscene2', "That's the guest who stayed. I've asked them to be brave indoors."]),
        ...guest(2)("Sorry! I'm... NO! I'm NOT sorry!"),
        ...gribb(['wink', "i like this one. it's loud in here again."]),
        ...morvena(
          ['straightUp', 'Some want you to say sorry. Out in the square, to everybody.'],
          ['cutscene1', 'Has a child ever said sorry in a square? It comes out like a poem.'],
          ['concern', 'I asked myself: should I have held on to you more tightly?'],
        ),
        ...guest(2)('No! Say the OTHER thing! The one from the kitchen!'),
        ...morvena(
          ['sad', 'I was just getting to it, dear.'],
          ['compassion', "I held on to all the others. I don't think it was that."],
          ['compassion', 'I taught you how to walk off by yourself.'],
          ['sincere', 'I never taught you how to come back.'],
        ),
        ...gribb(['normal', "that part's easy. you turn around."]),
        ...morvena(
          ['everythingisfine', 'Is it easy? It took me a hundred years.'],
          ['cutscene1', 'You have to look at everybody you walked away from.'],
          ['compassion', "It's best done with a bowl of soup in your hands."],
        ),
        ...gribb(['blink', '...'], ['normal', "that one's going to keep me up."]),
        ...guest(2)("THAT was it! That's what you said to the pot!"),
        ...morvena(['straightUp', "So this is what I've decided."]),
      ];

/**
 * Has to follow the hearing, where both versions end with Morvena saying she has decided. The two
 * facts do separate jobs. osbrick changes the words: who sits across the table, and whether the
 * brother lends his spoon or would have lent it. guards changes nothing but Morvena's face on
 * three lines. With 1 guard she goes from compassionFrown to straightUp to isMad, with 2 from
 * cutscene2 to smallXD to straightUp. Both openings put Gribb across from the human, because his
 * startled answer is shared.
 */
const sentence = ({ guards, osbrick }: Facts): string[] => [
  ...(osbrick
    ? morvena(['straightUp', 'You will eat at this table. Across from the two brothers.'])
    : morvena(
        ['straightUp', 'You will eat at this table. Not beside me.'],
        ['compassion', 'Across from Gribb.'],
        ['compassionSmile', "You will pass him the bread. He'll take it, or he won't."],
      )),
  ...gribb(['normal', 'across from me?'], ['normal', "i'd have to look at them."]),
  ...morvena([guards < 2 ? 'compassionFrown' : 'cutscene2', "They'd have to look at you."]),
  ...gribb(['blink', 'huh.'], ['normal', "and if they don't come?"]),
  ...morvena([guards < 2 ? 'straightUp' : 'smallXD', 'Then the place stays set. I have enough plates.']),
  ...gribb(['normal', 'and if they come, and do it again?']),
  ...morvena([guards < 2 ? 'isMad' : 'straightUp', "Then I'll be the one in the doorway. With my sleeves rolled up."]),
  ...gribb(
    ['normal', 'ok.'],
    ['blink', "i've sold a lot of things. never a second chance."],
    ['normal', "i wouldn't know what to charge."],
    ['normal', "so here's my part. come on time."],
    ['normal', 'and bring your own spoon.'],
    ['blink', "you don't get mine."],
  ),
  ...gribb([
    'normal',
    osbrick ? "my brother will lend you his. he's already boiled it." : 'my brother would have lent you his.',
  ]),
];

/**
 * Ends the call, so click is the last entry in both versions. Below 2 guards the reactor lid from
 * earlier in the call starts to hum, and osbrick is not looked at. Morvena's last line there is
 * written out whole, with its own codes, instead of going through her helper, and it breaks off
 * inside a word so that click cuts her short. From 2 guards up she finishes her thought, and
 * osbrick decides who gets drawn at the table. Either way she names the second of the two things
 * she promised near the start.
 */
const farewell = ({ guards, osbrick }: Facts): string[] =>
  guards < 2
    ? [
        ...tessop(
          ['cutscene3', 'Decided! I never had that on a chart before.'],
          ['nervousLaugh', "There's just a l-little problem with the pot."],
        ),
        ...morvena(['WTF', 'Is it supposed to hum?']),
        ...tessop(['WTF2', 'It was a reactor lid. It r-remembers.']),
        ...morvena(['everythingisfine', 'Everybody take your plate, please, and go into the garden.']),
        ...gribb(['normal', "i've never seen her hurry. she's very fast."]),
        ...tessop(['WTF2', 'N-ninety percent! Ninety-ONE!']),
        '<25>{|}{#p/morvena}{#f/2}* First I feed you, dear. And then I knit you a sc{%}',
        ...click,
      ]
    : [
        ...tessop(
          ['neutralSweat', 'Decided! I never had that on a chart before.'],
          ['inquisitive', 'What do I do with the rest of the p-paper?'],
        ),
        ...morvena(['concern', 'Draw a table on it. A long one.']),
        ...gribb(['normal', 'with chairs.']),
        ...tessop(['cutscene3', 'How many?']),
        ...morvena(['compassion', "Just start. I'll tell you when to stop."]),
        ...gribb(['blink', "she won't."]),
        ...morvena(['cutscene2', "I'll feed you, and I'll wait up. Those are the two things, dear."]),
        ...(osbrick
          ? gribb(['normal', 'draw my brother tall. he checks.'], ['blink', 'and me lying down.'])
          : gribb(['normal', 'leave a gap next to me.'], ['blink', 'no. wait. draw him in.'])),
        ...click,
      ];

/**
 * Strings the call together from a fixed opening and four parts that depend on the facts. All four
 * get the same facts, which keeps the story straight: if losses says the brother is gone, sentence
 * cannot seat two brothers. The limit of 2 guards appears in hearing, sentence and farewell, so it
 * has to be moved in all of them at once. The order matters too. Morvena asks Gribb to speak just
 * before losses, and farewell must stay last, since the click is in there and not here. Each part
 * is spread, so b stays one flat list of lines.
 */
export const light_runaway: Caller = facts => ({
  a: [
    ...ring,
    ...morvena(
      ['concern', "It's only me."],
      ['cutscene2', "This is Orvald's telephone. My fingers still knew your number."],
      ['concern', 'You left so quickly. I still had my apron on.'],
      ['cutscene2', "I still do. It's another apron."],
    ),
  ],
  b: [
    ...morvena(
      ['compassion', 'I stood on that bridge until it was dark.'],
      ['compassion', 'Then I thought: this is silly. A bridge can stand by itself.'],
      ['straightUp', 'Now then. I went up to the city.'],
      ['cutscene1', "I hadn't been there in a hundred years."],
      ['concern', "Was the kettle where I left it? It wasn't."],
      ['straightUp', 'Orvald keeps it on the top shelf. What child can reach that?'],
      ['compassionSmile', "He's taking the children home. All but one."],
      ['compassionSmile', "There was a list on the table. He can't write lists, so I looked."],
      ['cutscene2', "It was mine. He's kept it since the day I left."],
      ['concern', 'It says: milk.'],
      ['compassion', 'I never did bring any home.'],
    ),
    ...tessop(['theFactIs', "Excuse me, Your M-Majesty. They're all here now."]),
    ...morvena(['sad', "I've told her my name. She writes it down and bows to it."]),
    ...tessop(['garbo', 'She asked me for a bigger pot.'], ['WTF', "There wasn't one. So now it's a reactor l-lid."]),
    ...morvena(
      ['compassion', "So many of them don't want to eat alone just now."],
      ['compassion', 'And every evening, by the second spoonful, they talk about you.'],
      ['straightUp', 'I listened for a week. Then I said: one at a time, please.'],
    ),
    ...tessop(
      ['nervousLaugh', "So now it's official. It's called the H-Human Question."],
      ['cutscene3', "There's a chart."],
    ),
    ...morvena(
      ['concern', 'They want me to decide what happens to you, if you come back.'],
      ['cutscene1', 'I only know two things to do with a child who comes home.'],
    ),
    ...gribb(['normal', 'feed them.']),
    ...morvena(['cutscene2', 'That was the first. Good evening, Gribb.']),
    ...gribb(['normal', "evening. you're taller than your door sounded."]),
    ...morvena(['compassionSmile', 'We told each other jokes through it for years.']),
    ...gribb(['normal', "she still won't ask who's there. she says: come in."]),
    ...tessop(['garbo', "That's not how the j-joke works."], ['theFactIs', 'But it saves a lot of time.']),
    ...morvena(
      ['compassion', 'Sit down, both of you. Scoot over a little.'],
      ['straightUp', 'Gribb, tell the machine what you told me.'],
      ['cutscene1', 'It ought to hear it from you.'],
    ),
    ...losses(facts),
    ...hearing(facts),
    ...sentence(facts),
    ...farewell(facts),
  ],
});
