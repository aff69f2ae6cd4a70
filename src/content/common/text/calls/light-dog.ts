// Of the guard only the dogs are left, and Quenby, a small white one, is king. Somebody has to translate.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { type Caller, click, guest, plain, ring } from './lines';

/**
 * Builds the call from the court of a dog king, where a translator speaks between barks and a
 * guest corrects the translation. `light_dog` lays out both lists and drops in two variable
 * passages: `noses`, which reads from the save how the dogs were treated, and `neighbors`, which
 * goes by whether Tibbra and Osbrick live. The chooser in index.ts picks this call when the five
 * dog guards are the whole guard left and Nereth and Morvena are gone, and the fixed text relies
 * on that. A bark is one string with `count` woofs in it, so `bark(1)` repeats nothing, and a
 * count below 1 would make `repeat` throw.
 */
const bark = (count: number): string => `<32>{#s/bark}{#p/event}* Woof!${'\n{#s/bark}* Woof!'.repeat(count - 1)}`;
/**
 * The translator's voice, shared by all the passages here. It gives back a list and has to be
 * spread, whereas `bark` gives a single string that goes in as it is.
 */
const court = plain('basic');
/** The guest who stayed to check the translation. */
const integrity = guest(3);

/** What the guard remembers of the player. */
function noses(): string[] {
  // The facts record just who is dead. How each dog was treated is known to the save alone, so
  // this reads it directly when the call is built.
  const { n } = SAVE.data;
  // Vesto's outcome values are used for all four dogs below, so the comparisons hold only as long
  // as these three outcomes have the same values for each of them.
  const { bullied, fetched, spared } = outcome.brumewick_vesto;
  // The order matters: Vesto must be first and the Greatdog last, since they are picked out by
  // position and the first three are checked as a group. Fexa stays out because she has outcomes
  // of her own.
  const states = [
    n.state_brumewick_vesto,
    n.state_brumewick_lesserdog,
    n.state_brumewick_dogs,
    n.state_brumewick_greatdog,
  ];
  // The gaps skip the Lesserdog and the dogs, who count only as part of the group checks.
  const [vesto, , , greatdog] = states;
  // The checks for a uniform past come before those on Vesto alone. Otherwise his `spared` would
  // catch this case too, and the dogs would be described as divided. Fexa changes just the last
  // two lines here: anything but `wonOver` gives the version in which she bites the cord.
  if (states.every(state => state === spared))
    return court(
      'Each of the dogs has a spot behind the ears that misses you.',
      "They try to show us where. We're always a little too far left.",
      ...(n.state_foundry_fexa === outcome.foundry_fexa.wonOver
        ? ['Fexa would like to charge at you again. As a friend.', 'Bring a shield, and cookies.']
        : ["Fexa is sniffing at the phone. She isn't sure yet.", "Now she has bitten the cord. She's sure."]),
    );
  // All four must have been won with the thrown spanner. If one of them wasn't, the run goes to
  // the mixed cases below, where Vesto decides.
  if (states.every(state => state === fetched))
    return court(
      'You threw a spanner for the dogs once. It changed their lives.',
      'They bring us things now. A shoe. A lamp. A door.',
      'We throw them out. They bring them back.',
      'Yesterday we threw one stick, from breakfast until dark.',
      'It was the happiest day of his reign.',
      'They say you throw better.',
    );
  // Only the first three have to be bullied, and the Greatdog then picks the version. With
  // bullied, bullied, bullied, spared he is the one who stays by the phone; if he was bullied as
  // well, he hides with the rest.
  if (states.slice(0, 3).every(state => state === bullied))
    return greatdog === bullied
      ? court(
          "The dogs can smell who it is. They're all behind the throne.",
          'The biggest one is hiding, too. You can see all of him.',
          'His Majesty has sat down in front of them.',
          "He's as tall as a loaf of bread.",
        )
      : court(
          "The dogs can smell who it is. They're behind the throne, all but one.",
          'The biggest one stayed. You were kind to him.',
          'He looks at the phone, then at his friends, then at the phone.',
          "He'd like you to explain that.",
        );
  // From here on the dogs were treated differently, and Vesto's state stands for them all. With
  // spared, bullied, spared, spared the check on all four has failed, so the text speaks of some
  // tails wagging and some not.
  if (vesto === spared)
    return court(
      'Some of the dogs are wagging their tails. Some just look at the phone.',
      'It depends on what you did. They remember all of it.',
      'Vesto says you move very nicely.',
      "From Vesto, that's a whole speech.",
    );
  // Vesto chased the spanner, but at least one of the others has a different state, so the text
  // keeps to him.
  if (vesto === fetched)
    return court(
      'Vesto still looks up when something flies past.',
      "He doesn't run after it. He just checks if it's yours.",
      "It's never yours.",
    );
  // The remainder, for a Vesto who was neither spared nor fetched, such as one who was bullied
  // while the Lesserdog was spared. As nothing is checked here, the function gives lines for any
  // combination of states.
  return court(
    'Vesto can smell who it is. He has stopped moving.',
    "He thinks you can't see him now. Please don't tell him.",
    'The others sit halfway between the phone and the door.',
    'The carpet is getting thin there.',
  );
}

/** Who else sits on the doorstep. */
function neighbors(hasTibbra: boolean, hasOsbrick: boolean): string[] {
  // Tibbra comes first, so while she lives Osbrick's fate makes no difference to this passage.
  // Both can still be alive here, because the chooser settles on this call before it asks about
  // either of them.
  if (hasTibbra)
    return [
      ...court(
        'The spider from the Foundry comes with her little ones. They sit in rows.',
        "The King is afraid of them. He's a king, so he doesn't show it.",
      ),
      bark(1),
      ...court("Now he's showing it.", 'She baked him a cake in the shape of a dog. He guarded it for a week.'),
      bark(1),
      ...court('Then it was gone.', "He won't answer any questions without his guard."),
    ];
  // Neither Tibbra nor Osbrick is left. The cape and the man in slippers stand in for a name, and
  // the text doesn't say outright who is gone.
  if (!hasOsbrick)
    return [
      ...court("There's a red cape in the hall. At six the King drags it to the door.", "It's longer than he is."),
      bark(1),
      ...court(
        'Then a man in slippers comes and hangs it up again.',
        'They do that every evening. Neither of them has missed one yet.',
      ),
      bark(1),
      ...court("The man says it's a nuisance.", "He's always early."),
    ];
  // Osbrick lives and Tibbra doesn't. The translator calls him the royal cook, so he is talked
  // about here but has no lines of his own.
  return [
    ...court(
      'The royal cook is a skeleton. You see the problem.',
      'They have an agreement. The King may look. The King may sigh.',
    ),
    bark(1),
    ...court(
      'Once he ran off with a glove. There was a hand in it.',
      "He brought it back and apologized. In writing. It's a paw print.",
    ),
    bark(1),
    ...court('The cook framed it.', 'He had never gotten a letter from a king.'),
  ];
}

/**
 * The order in `b` carries meaning. The guest's corrections refer to the line of the translator
 * just before them, so nothing may be put in between. `noses` has to follow the three barks after
 * the King is told that it's the human, as it is his answer to that. `neighbors` comes after the
 * passage about the doorstep at six, since it tells who else turns up there. `isFeared`, which is
 * true from 30 on the bully counter, swaps one pair of lines and touches nothing else.
 */
export const light_dog: Caller = ({ isFeared, osbrick: hasOsbrick, tibbra }) => ({
  a: [
    ...ring,
    bark(2),
    ...court('His Majesty the King says good evening.'),
    bark(1),
    ...court('His Majesty the King has sat down on the phone.'),
  ],
  b: [
    ...court(
      'The old king is flying five guests home. So the throne was empty.',
      'One morning there was a small white dog asleep on it.',
      "We didn't want to wake him. So we stood around and whispered.",
      'After an hour somebody brought him water and walked out backward.',
      "And we thought: oh. That's a king.",
    ),
    bark(1),
    ...court(
      'He says it was a fair election. The whole guard voted for him.',
      'The guard is all dogs now. There used to be others in it.',
    ),
    bark(3),
    ...court('These are his laws.'),
    bark(1),
    ...court(
      'The first law: whoever comes home gets a welcome.',
      'Every time. Even if they only took out the trash.',
      "It's hard on the knees. But now everybody wants to take out the trash.",
    ),
    bark(1),
    ...court(
      'The second law: nobody is a stranger after the first sniff.',
      'The third law is a sock.',
      'We hung it up in the hall of judgment.',
    ),
    bark(2),
    ...court("He wants to know who's on the phone.", "We told him it's the human."),
    bark(3),
    ...noses(),
    ...court(
      'The rest of us live here, too. When he gets up, we get up.',
      "When he lies down, we lie down. There hasn't been a meeting in weeks.",
      "He can't read. So we hold every request under his nose.",
      "If it smells like ham, it's granted.",
      "We looked into it. It's exactly as fair as it was before.",
      "There's just more ham.",
      'And nobody wears their good pants anymore.',
    ),
    ...court('Some of the helmets in the guardroom are empty.', 'He sleeps in a different one every night.'),
    bark(1),
    ...court('He asks if you have a ball.'),
    ...integrity("He didn't ask. He said: ball."),
    ...court(
      "That's the sixth guest, who stayed behind to check my translation.",
      'The King also has a message for your conscience.',
    ),
    bark(1),
    ...court("He says: it's never too late to sit down and start over."),
    ...integrity('He said: sit.', "He did say it very kindly. I'll let yours stand."),
    ...court(
      "The captain's chair is next to the throne. It smells like metal and rain.",
      "He won't let anybody move it.",
      'And he takes his naps on an apron from the Outlands.',
      'We washed it once. He howled until it was dirty again.',
      "So now we don't.",
      "You'd know whose it was.",
    ),
    ...(isFeared
      ? court(
          'You scared a lot of people. He has a rule for that.',
          'Hold out your hand. Then wait until they come to you.',
        )
      : court(
          "You were kind to some people, too. There's a report on it.",
          "He rolled in the report. That's his highest honor.",
        )),
    ...court('Now for the serious part.'),
    bark(1),
    ...court(
      'Every evening at six he goes to the front door and sits down.',
      'The first time, we thought he had to go out.',
      "We opened the door. He didn't go out.",
      'He looked down the road until it was dark.',
      'The next evening the whole guard sat there with him.',
      "So we explained it. The captain isn't coming. The lady isn't coming.",
      'We did it slowly, with drawings.',
    ),
    bark(1),
    ...court('They heard us out. Then it was six, and they went to the door.'),
    ...integrity('A correction. I told them there was no point.', "I was wrong. It's very nice out there at six."),
    ...court(
      'So now we all go. People bring cushions. Somebody brings cards.',
      "We've talked more on that doorstep than in a hundred years of meetings.",
      'And when somebody comes around the corner, the dogs jump up.',
      "All of them. Every time. It's only ever the neighbor.",
      "But you should see the neighbor's face.",
    ),
    bark(2),
    ...court("He asks when you're coming home.", "In dog that's one word.", 'It also means: door.'),
    ...neighbors(tibbra, hasOsbrick),
    ...court(
      "It's five to six. I have to hang up.",
      'I want to get a good spot.',
      "Yours is on the left. It's the cold corner. Somebody has to take it.",
    ),
    bark(1),
    ...court(
      "He says it's the warm corner now. He's lying in it.",
      'You could come around that corner, you know. Any evening.',
      "There'd be a lot of noise.",
    ),
    ...click,
  ],
});
