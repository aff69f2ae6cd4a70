/*
 * Supplies the lines for the way home, the bedroom, the next morning and the concert, each entry
 * being one step of a scene. Entries that depend on the run are functions, so they look at the
 * story when they are called; the others are arrays built once, when the module loads. Where
 * estrangement and a witnessed killing are both tested, estrangement goes first and returns, and
 * the mildest wording is left for when no test holds. goodMorning is the text of front2, to which
 * ask adds the question.
 */
import { areFew } from '#content/common/story/population';
import { haveManyDiedHere, haveMoreFledThanDied, isAfterRewind, isSullimoopHurt } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { isEstranged } from '../story/morvena';
import { ask, hasSeenKilling, morvena, tell, think } from './lines';

/** What a ghost says from the stage. */
const onStage = (...lines: string[]) => lines.map((line, index) => `<32>${index ? '' : '{#p/sullimoop}'}* ${line}`);

/** What Morvena says to a child who has slept, and of the music next door. */
function goodMorning(): string[] {
  // The first test that holds returns. An estranged player who has also seen a killing gets only
  // these two lines, without the remark about having slept.
  if (isEstranged())
    return morvena(
      ['straightUp', '{#v/1}You are up. Good.'],
      ['straightUp', "{#v/1}There's a concert next door. The ghost knows nothing of your calls."],
    );
  if (hasSeenKilling())
    return morvena(
      ['lowConcern', 'You slept. I listened to make sure. I am not certain of what.'],
      ['straightUp', "There's a concert next door. There will be a seat to spare."],
    );
  return morvena(
    ['XD', 'Good morning! You slept through three kettles.'],
    ['compassionSmile', "There's a concert next door. A ghost is playing."],
    ['dreamworks', "He says you needn't come. He's said it four times."],
  );
}

/** Morvena finds the child and takes them home; and the morning after, with the music next door. */
export const homecoming = {
  // Five greetings, and the first test that holds picks one: estranged, after a rewind, many dead,
  // a killing seen, none of these. A player who has rewound and has also seen a killing hears only
  // that she went for flour. A new case belongs above every case that it should override.
  return1: () => {
    if (isEstranged()) return morvena(['straightUp', '{#v/1}There you are.']);
    if (isAfterRewind()) return morvena(['shock', 'There you are. Why am I so relieved? I only went for flour.']);
    // This has to stay above hasSeenKilling. If both hold, she speaks of the quiet hall; in the
    // other order the frog would answer first, and these lines would come up only where no killing
    // had been seen.
    if (haveManyDiedHere())
      return morvena(
        ['shock', 'There you are! I came by way of the hall.'],
        ['lowConcern', 'It was so quiet that I could hear my coat.'],
      );
    if (hasSeenKilling())
      return morvena(
        ['lowConcern', 'There you are.'],
        ['straightUp', "A frog showed me the way. It wouldn't come any closer."],
      );
    return morvena(['shock', "You're here already! And I'm late."], ['lowConcern', 'I said one chapter. It was four.']);
  },
  // Not a scratch.
  return2a: () => {
    // return2a and return2b split the same way, so that her tone doesn't depend on whether the
    // child is hurt. return2c has one text for every run, which is why it is a plain array and not
    // a function.
    if (isEstranged()) return morvena(['straightUp', "{#v/1}You aren't hurt. Good."]);
    return hasSeenKilling()
      ? morvena(['lowConcern', 'Not a scratch on you.'])
      : morvena(['smallXD', 'Not a scratch. And I brought nine bandages.']);
  },
  // The child is hurt; Morvena heals.
  return2b: () => {
    if (isEstranged()) return morvena(['straightUp', "{#v/1}You're hurt. Hold still."]);
    return hasSeenKilling()
      ? morvena(['lowConcern', "You're hurt. Somebody was afraid of you. Hold still."])
      : morvena(['compassionSmile', "You've scraped a knee. That's what knees are for. Hold still."]);
  },
  return2c: morvena(['shock', '{#v/1}You can hardly stand. My child. Take hold of my sleeve.']),
  return3: () => {
    if (isEstranged()) return morvena(['straightUp', '{#v/1}Your hand, please.\n* I can be cross\n  and hold it.']);
    return hasSeenKilling()
      ? morvena(['lowConcern', "Give me your hand.\n* I'd like to know\n  where it is."])
      : morvena(['sincere', "Give me your hand.\n* The path is safe.\n* I'd just like one."]);
  },
  // Inside.
  return4: () => {
    if (isEstranged())
      return morvena(['straightUp', "{#v/1}There's a bed down the hall. I made it before you called."]);
    if (hasSeenKilling())
      return morvena(['lowConcern', "This way. There's a bed for you. There is one for everybody."]);
    // `as const` keeps this a pair of a face and a line. Without it TypeScript would widen it to
    // string[], which forgets both the length and which face it names.
    const welcome = ['compassionSmile', "This way. I'd like you to meet a room."] as const;
    // Only the line about the kettle depends on this flag; welcome closes both. A player who is
    // estranged or has seen a killing has returned above, so the flag makes no difference to them.
    return SAVE.data.b.morvena_zimble
      ? morvena(['smallXD', "That's the kettle. I said tea would be late."], welcome)
      : morvena(['smallXD', "That's the kettle.\n* It's early today.\n* So was I."], welcome);
  },
  // At the bedroom door, and after Morvena has ruffled the child's hair.
  return5: morvena(
    ['compassionSmile', 'This one is yours. I aired it this morning.'],
    ['lowConcern', 'I air it every morning.'],
  ),
  return6: morvena(['sincere', 'Sleep well. And then do wake up. I have plans for breakfast.']),

  // In the morning Morvena is on the phone: with Sullimoop, or with nobody.
  front1: morvena(
    ['compassionSmile', "No, dear. You needn't be good. You need only be audible."],
    ['dreamworks', "Yes, I'll ask. No, I won't say you asked."],
  ),
  front1x: morvena(['lowConcern', 'It rings and rings. Am I holding it wrong? I am not.']),
  // goodMorning runs inside the arrow, at each call. Written as a plain value it would be worked
  // out while the module loads, and would keep the tone of that moment.
  front2: () => ask(goodMorning(), 'Go to the concert?'),
  front2a: morvena(['smallXD', "I'll get my good apron.\n* This is my good apron."]),
  front2b: morvena(
    ['lowConcern', "Then I'll tell him you couldn't find your boots."],
    ['compassionSmile', 'He will understand boots.'],
  ),
  // No concert: Sullimoop was struck, or is shy of a child whom he has never met.
  front3: () => {
    // A struck Sullimoop outranks an empty neighborhood: if areFew holds too, her choice of seats
    // is not mentioned.
    if (isSullimoopHurt())
      return morvena(
        ['straightUp', 'The concert is off. The ghost says something went right through him.'],
        ['lowConcern', "Was that you? Don't tell me before breakfast."],
      );
    const start = ['compassionSmile', 'Good morning. There was supposed to be music next door.'] as const;
    return areFew()
      ? morvena(start, ['lowConcern', 'I went over with my cushion. I had my choice of seats.'])
      : morvena(start, ['dreamworks', "The musician can't come to the stage right now. He is lying on it."]);
  },
  // Nobody is left next door. Morvena doesn't see it, or she sees more than she says.
  front4: () =>
    haveMoreFledThanDied()
      ? morvena(
          ['straightUp', 'I went next door for an egg. All the doors stood open.'],
          ['concern', 'There was a note. "Gone out. Please don\'t tell them where."'],
          ['compassionFrown', "I didn't ask who they meant. I have only the one guest."],
        )
      : morvena(
          ['compassionSmile', "Good morning. I've been next door to borrow an egg."],
          ['everythingisfine', 'They were out. So were their neighbors. I tried every door.'],
          ['everythingisfine', 'It must be a surprise party. They do love those.'],
        ),
  evac: think('Nobody coughs behind the wall. They left last night.'),

  // The concert. In the dark at first; then a listener gets up for each new part of it, and at last everybody stands
  // still.
  supervisor: {
    a: morvena(['smallXD', 'Quiet, everybody! He can hear us looking forward to it!']),
    b: onStage('Hello. This is a concert.', "You needn't turn around. You're facing the right way, but still."),
    c1: tell('Pellaya: "In the middle it gets faster! Oh! Sorry!"'),
    c2: tell('Plugbelly: "Is this for ME? I had no idea!"'),
    c3: tell('The steak salesman: "Louder! My steak has never heard music!"'),
    c4: tell('Mutelo: "And here you simply..."\n* "...and let go."'),
    c5: tell("Nobody claps. They don't want to frighten him."),
    d: onStage("That was all of it. There isn't usually anybody here by now.", 'I looked up once. It was all right.'),
    e: morvena(
      ['sincere', "He went home. That's how he bows."],
      ['cry', 'That was the onions. Remind me to buy onions.'],
      ['compassionSmile', "I'll go on ahead. Come home when you are hungry."],
    ),
  },
};
