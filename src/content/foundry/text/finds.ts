// What there is to take in the Foundry, and what answers when it is touched.
import { isBrumewickWarned, isOsbrickDoomed, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { hasFled } from '../story';
import { ask, gribb, look, notice, tell, think } from './lines';

/**
 * Picks between the usual lines and one quiet sentence for the rescue. The two arguments differ in
 * kind: the usual lines arrive finished, while the quiet text is a bare string that is wrapped in
 * think here. Call it from inside a function, as quiche4 does; called while a table is being
 * built, it would fix the answer at load time.
 */
const wake = (lines: string[], quiet: string) => (isRescue() ? think(quiet) : lines);

const gear = {
  noequip: think('You put it away for later.'),
  // The item is already in the bag when this is shown, so the question is only about wearing it. A
  // no leads to noequip, which says that it was put away, not that it was left behind.
  boots1: () => ask(think('You got the Work Boots. They are still warm.'), 'Put them on?'),
  boots2: think('Your bag is full. The boots stay here. They are good at standing.'),
  jumpsuit1: () => ask(think('You got the Flight Suit. It has nowhere to fly.'), 'Put it on?'),
  jumpsuit2: think('Your bag is full. The Flight Suit stays on the ground.'),
};

const quiche = {
  // Here the question comes before the taking, unlike with the boots. A yes can therefore still
  // end in quiche2, when the bag is full.
  quiche1: () => ask(notice('Somebody left a quiche under this bench, all alone.'), 'Take it with you?'),
  /** The same for a punch card. */
  quiche2: think('Your bag is full. You leave it where it is.'),
  quiche3: think('You got the Quiche. It seems relieved.'),
  // The usual version has a second line about the smell; during the rescue only the bare fact
  // remains.
  quiche4: () =>
    wake(look('There is nothing under the bench.', 'But it smells lovely.'), 'There is nothing under the bench.'),
  quiche5: think('You leave it there. You tell it you will be back.'),
};

/** Frostello, the ice-cream vendor, puts one into his box for a player who takes an ice cream in the Foundry. */
const cards = {
  punchcard0: () => wake(look('The box is empty.', 'It smells like strawberries.'), 'The box is empty.'),
  punchcard1: tell('There is one punch card in the box.'),
  punchcard2: tell('There are several punch cards in the box.'),
  punchcard3: () => ask(notice('BUY TEN AND GET A FRIEND, it says on the front.'), 'Take one?'),
  punchcard4: think('You got the Punch Card.'),
  punchcardX: () => think('Punch cards. All of them have one hole.'),
};

const relics = {
  artifact1: think('You got the Legendary Artifact.'),
  artifact2: think('Your bag is full. The artifact stays here, and stays legendary.'),
  // The riddle is written out in full only outside the rescue. Its last line tells where the
  // artifact has to be held up, so shortening it would take a clue from the player.
  artifact3: () =>
    isRescue()
      ? think('You read the riddle again. Keys, and tunes.')
      : tell(
          'There is something written on the pedestal.',
          '"One tune lets you in to what was lost. It was sung for one friend by another."',
          '"There is a second. It was sung for the first, much later."',
          '"HOLD ME UP WHERE THE SECOND TUNE LEADS."',
        ),
  tome0: () => tell("A book in a case. You can't get it out.", "It's waiting for you to understand something."),
  tome1: () => think('You got Epiphany.'),
  tome2: think('Your bag is full. The book stays in its case.'),
  // Built like artifact3: the whole inscription usually, one remembered sentence during the
  // rescue.
  tome3: () =>
    isRescue()
      ? think('You read the verse again. It is still kind.')
      : tell(
          'There is something written on the pedestal.',
          '"Whoever hits can be heard a long way off."',
          '"Whoever understands has to be quiet for a moment."',
          '"NOW YOU HAVE IT. PLEASE RETURN IT BY FRIDAY."',
        ),
};

const machine = {
  // The order of the checks matters. With Vexalon off air the machine is dead, even during the
  // rescue, and the result is a plain line without a question, so there is no answer to wait for.
  // Otherwise the rescue changes only the opening line, and the same four answers follow, with
  // Nothing as the last.
  candy1: () =>
    isVexalonOffAir()
      ? tell('The machine is out of service.')
      : ask(
          isRescue()
            ? think('You walk up to the machine. It is still on.')
            : tell('The machine hums. It can make three things and means well.'),
          'What should it make?',
          'Dinner',
          'Chips',
          'Rations',
          'Nothing',
        ),
  candy2: think('You got the $(x).'),
  // Uses the choicer directly because no line comes before the question. The array around it keeps
  // the result a list of lines, like the other entries. $(x) stands for the item and $(y) for its
  // price in G; both have to be filled in before the text is shown.
  candy3: () => [choicer.create('* ($(x) for $(y)G?)', 'Buy', "Don't buy")],
  candy4: think('You do not have enough G.'),
  candy5: think('You keep your G.'),
  candy6: think('Your bag is full. The machine keeps the $(x). You keep your G.'),
  candy7: think('You make nothing. It comes out perfectly.'),
};

/** By how many are left. */
const portions = [
  'There are three chews in the box. FOR THE LONG SHIFT, says the lid.',
  'Two chews are left in the box.',
  'One chew is left in the box. It looks brave.',
];
const box = {
  astrofood0: () => ask(think('You cannot see what is in the box.'), 'Reach in?', 'Reach in', 'Leave it'),
  // The saved number counts the chews taken, not those left: 0 shows three chews, 1 shows two, 2
  // shows one. Any number outside the table, such as 3, falls back to the text for the last chew,
  // so an empty box has to be caught earlier and sent to astrofood5.
  astrofood1: () => ask(tell(portions[SAVE.data.n.state_foundry_astrofood] ?? portions[2]), 'Take one?'),
  astrofood2: think('You got the TZN Chew.'),
  astrofood3: think('Your bag is full. The chew stays in the box.'),
  astrofood4: () => think('You take nothing.'),
  astrofood5: () => wake(tell('The box is empty.'), 'There is nothing in the box.'),
};

const crystals = {
  shard1: think('The crystals hang in the air. They ring a little when somebody breathes.'),
  shard2: () => ask(think('You could make them stop.'), 'Smash them?'),
  shard3: think('You breathe more quietly.'),
  shard4: think('You hit them as hard as you can.'),
  // The second line needs neighbors who could have heard the noise. Once they have fled, only the
  // silence of the crystals is mentioned.
  shard5: () =>
    hasFled() ? tell('They no longer ring.') : tell('They no longer ring.', 'Everybody next door has stopped talking.'),
};

const posts = {
  // The rescue is checked first and so wins over Osbrick's fate. Only when neither applies does
  // the joking note hang there.
  gribbSentry: () =>
    isRescue()
      ? think('The post is empty. You straighten the price list.')
      : isOsbrickDoomed()
        ? tell("Gribb's third post is empty. There isn't even a note.")
        : look("A note on Gribb's third post: BACK IN FIVE MINUTES.", 'OR TRY OUR OTHER LOCATIONS.'),
  // Looks only at the rescue. Osbrick's fate, which changes the front of the post, makes no
  // difference here.
  gribbSentryBack: () =>
    isRescue()
      ? think('Behind the counter is a pillow. It has his shape.')
      : look('Behind the counter: a pillow, mustard, a clock.', 'He thought of everything.'),

  /** The ferry bird is smaller than the bag that one would take along. */
  bird1: () => [
    ...(isRescue() ? [] : tell('This small bird wants to carry you over the gap.')),
    choicer.create('* (Hold on to it?)', 'Yes', 'No'),
  ],

  // The warning changes Gribb's pitch but not the offer: both versions say that the first look is
  // free, and both end in the same question.
  telescopeX: () =>
    ask(
      isBrumewickWarned()
        ? gribb(
            ['normal', "telescope's for rent. first look is free."],
            ['blink', "you look at the sky. i'll look at you."],
          )
        : gribb(
            ['normal', "telescope's for rent. i'd keep it, but i can't see it happening."],
            ['wink', 'first look is free. most people only need one.'],
          ),
      'Look through it?',
    ),
  // Starts with the lens cap in each case, then adds to it. A voucher adds two lines, three in
  // all, and hides the check for the warning; without one a single line is added, two in all. The
  // const assertions keep each entry a pair of face and text, where TypeScript would otherwise
  // widen it to a list of strings that no longer fits.
  telescopeY: () =>
    gribb(
      ['blink', "white, wasn't it? that was the lens cap."],
      ...(SAVE.data.b.voucher
        ? ([
            ['normal', 'hey, a premium voucher. let me stamp that.'],
            ['wink', "there. you're premium now. the cap stays on."],
          ] as const)
        : [
            isBrumewickWarned()
              ? (['normal', "it stays on. you don't need to see who's home."] as const)
              : (['wink', 'taking it off is premium.'] as const),
          ]),
    ),
  telescopeZ: gribb(['normal', "it's closed. the sky's doing inventory."]),
};

/**
 * Merges the groups into one flat table. A later group would silently replace an equal key from an
 * earlier one, so the prefixes have to stay distinct.
 */
export const finds = { ...gear, ...quiche, ...cards, ...relics, ...machine, ...box, ...crystals, ...posts };
