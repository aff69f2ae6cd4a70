import { haveAllDiedHere, isRescue, killCount } from '#content/common/story/run';
import { isEstranged } from '../story/morvena';
import { ask, hasSeenKilling, look, morvena, type Said, tell, think } from './lines';

const RING = '<32>{#p/event}* Ring...{^30}{%}';
/** No scene plays the ringing for these calls, so the text does it. */
const ring = '<32>{#s/phone}{#p/event}* Ring...{^30}{%}';

/** A small dog has found Morvena's phone warm. */
const dog = (...noises: string[]) => [ring, ...tell(...noises)];

const invite = (...lines: Said<'morvena'>[]) => ask(morvena(...lines), 'Cross the long room alone?');

/** Morvena wants to know what to put into a pie, without saying that there will be one. */
function offerPie(): string[] {
  if (isEstranged())
    return morvena(
      ['straightUp', '{#v/1}It is I. I am baking. That has nothing to do with you.'],
      ['straightUp', 'Plum or pear?'],
    );
  if (hasSeenKilling())
    return morvena(
      ['lowConcern', "{#v/1}It's me. I'm baking. It gives my hands something to do."],
      ['straightUp', '{#v/1}Plum or pear?'],
    );
  return morvena(
    ['smallXD', "It's only me. I'm holding this with my chin. There is flour."],
    ['straightUp', 'A simple question. Plum or pear? Neither is wrong.'],
  );
}

function offerSnails(): string[] {
  return hasSeenKilling()
    ? morvena(['lowConcern', '{#v/1}Me again. It could have snails in it. Would you mind?'])
    : morvena(
        ['dreamworks', 'Me again. Suppose somebody dropped a snail into something.'],
        ['straightUp', 'Something round, with a crust. Would you mind?'],
      );
}

/** Meant for whoever gets to the far end. */
const present = [
  ...morvena(['sincere', 'This is a phone. It knows one number. It is mine.']),
  ...think('You put it in your pocket.'),
];

/** The long way: first asked to go alone, then left alone, and called on the phone. */
export const alone = {
  indie1: () =>
    killCount() > 0
      ? invite(
          ['straightUp', "One day you'll walk without me. I want to see how you do."],
          ['lowConcern', 'Cross this room by yourself. If you meet somebody, let them by.'],
        )
      : invite(
          ['straightUp', "One day you'll walk without me, so this room is for practice."],
          ['compassionSmile', "Cross it by yourself. I'll be at the far end."],
        ),
  indie1a: () =>
    invite(
      ['lowConcern', 'No? It does look longer from this side.'],
      ['compassionSmile', 'I could hum, so you know where the end is.'],
    ),
  indie1b: () =>
    invite(
      ['concern', 'You look tired, traveler. I ought to have seen that.'],
      ['lowConcern', 'You landed before lunch. That would wear anybody out.'],
    ),
  // Crossing it. What is heard then is by no means the pipes.
  indie2a: morvena(['smallXD', "I'll go ahead. If you hear music, that's only the pipes."]),
  // Refused three times. Morvena puts away the lesson and takes the child home.
  indie2b: morvena(['tired', '...']),
  indie2b1: [
    ...morvena(
      ['sincere', "Then we won't.\n* There's no test today."],
      ['smallXD', 'There was a prize at the far end. You get it anyway.'],
    ),
    ...present,
    ...morvena(['compassionSmile', 'Give me your hand. The long room can practice without us.']),
  ],
  indie2f: morvena(
    ['compassionSmile', '{#v/1}Boots off. Mind the stove, it is proud.'],
    ['sincere', '{#v/1}...You are asleep already.'],
  ),

  // Met at the end of the room: at once, or after a way around.
  indie3a: morvena(['XD', 'There you are! That took all three spoonfuls.']),
  indie3b: morvena(
    ['shock', 'You left in the middle.'],
    ['dreamworks', 'And then you came back. I think that was the test.'],
  ),
  // When Morvena has seen the child kill.
  indie3x: morvena(['lowConcern', 'There you are.'], ['straightUp', 'I listened the whole time. I heard only boots.']),
  indie4: () => [
    ...present,
    ...morvena(['compassionSmile', "I'm needed at home. Wait here for one chapter, would you?"]),
  ],

  // A child who waits is called every five minutes. From the third call to the fifth Quenby has the phone.
  indie5: [
    [ring, ...morvena(['smallXD', "It's only me. I counted five minutes twice and got lost both times."])],
    [
      ring,
      ...morvena(
        ['compassionSmile', 'Are you still there?\n* You are. How nice.'],
        ['dreamworks', "I'm on page five. So far it's all people climbing hills."],
      ),
    ],
    dog('Hff... pff...', '(A page is turned. Then it is eaten.)'),
    dog('Hff. Hff. Hff.', '...Pff?'),
    dog('Pff...', '(Far away, somebody asks if anybody has seen a phone.)'),
    [
      ring,
      ...morvena(
        ['shock', 'There was a dog on my phone! Was it rude to you?'],
        ['lowConcern', "It ate the last page. How will I know when I've finished?"],
      ),
    ],
    [
      ring,
      ...morvena(
        ['lowConcern', '{#v/1}You are still waiting.'],
        ['sad', '{#v/1}I say that to everybody. Wait for me. One chapter.'],
        ['sincere', "{#v/1}Nobody ever has. Don't move. I'm getting my coat."],
      ),
    ],
  ],
  /** The child walks off, before the first call or after one. */
  indie6: (first: boolean): string[] => {
    if (hasSeenKilling())
      return [
        ring,
        ...morvena(
          ['lowConcern', '{#v/1}I hear boots.'],
          ['straightUp', '{#v/1}My house is straight ahead. If you meet somebody, let them by.'],
        ),
      ];
    return [
      ring,
      ...(first
        ? morvena(
            ['concern', 'Are those boots I hear? I had only read the title.'],
            ['compassionSmile', 'My house is straight ahead, then. Be home before the tea is cold.'],
          )
        : morvena(
            ['compassionSmile', 'I hear boots. You waited all that time?'],
            ['sincere', 'Then walk on. My house is straight ahead. Say hello to people.'],
          )),
    ];
  },
  // Morvena has come back for the one who waited, in the dark and then in the light.
  indie7: morvena(['shock', "{#v/1}Hello? Keep talking, I'm coming around the corner."]),
  indie8: morvena(
    ['cry', 'You are standing where I left you.'],
    ['cryLaugh', "I'm sorry. I have something in my eye. It's you."],
    ['sincere', 'Come home. I shall carry the phone. It has done enough.'],
  ),

  // On the way through the puzzles Morvena thinks of things that can't wait.
  plot_call: {
    a: () => [RING, ...ask(offerPie(), 'Plum or pear?', 'Plum', 'Pear')],
    b: () => [RING, ...ask(offerSnails(), 'Do you mind snails?')],
    b1: () => {
      if (isEstranged())
        return morvena(['straightUp', '{#v/1}Then the snails may go home. I shall tell them who said so.']);
      return hasSeenKilling()
        ? morvena(['lowConcern', '{#v/1}Then nothing will happen to the snails.'])
        : morvena(['smallXD', 'Then the snails have the evening off. They are delighted.']);
    },
    b2: () => {
      if (isEstranged())
        return morvena(['straightUp', '{#v/1}Hm. Snails are for polite people. I must think about that.']);
      return hasSeenKilling()
        ? morvena(['lowConcern', "{#v/1}No. I didn't think you would."])
        : morvena(
            ['XD', "You don't? I have waited years for somebody who doesn't."],
            ['blush', 'I mean, how nice. It was only a question.'],
          );
    },
    c: [
      RING,
      ...morvena(
        ['compassionSmile', "Don't worry. There's no question. I only wanted to hear you walk."],
        ['lowConcern', "Is it a long way in those boots? They sound like somebody else's."],
        ['dreamworks', "Something is burning! Forget I said so. It's a surprise."],
      ),
    ],
    d: [
      RING,
      ...morvena(
        ['concern', "I said one chapter, and it's been three. I'm coming to meet you."],
        ['lowConcern', 'Stay where there are people. They are loud, but they notice things.'],
      ),
    ],
  },

  /** The last two, when Morvena is cross, or sad. */
  plot_call_grave: {
    c: [RING, ...morvena(['lowConcern', '{#v/1}No question this time. I only wanted to know where you are.'])],
    d: [
      RING,
      ...morvena(
        ['straightUp', '{#v/1}I am coming to meet you.'],
        ['lowConcern', '{#v/1}If somebody says hello to you, say it back. That is all.'],
      ),
    ],
  },

  // The switches beside the boards, once they have been solved.
  puzzle1A: () => {
    if (isRescue()) return think('You leave it as it is.');
    if (haveAllDiedHere()) return tell('The switch clicks. That is all it does.');
    return look('The switch has nothing to add.', 'Beside it, in pencil: ASKING TWICE IS FINE.');
  },
  puzzle3A: () => {
    if (isRescue()) return think('You press it once, for luck.');
    if (haveAllDiedHere()) return tell('It clicks louder than the other one.');
    return look('The board is solved.', 'Six rows of pencil strokes count the tries. The longest ends in HA!');
  },
};
