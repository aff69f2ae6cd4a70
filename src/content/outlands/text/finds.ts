/*
 * Builds the lines shown when the player looks at or takes things in this area: a vending machine,
 * a terminal, a few items and their hiding places. Entries whose words depend on the run are
 * functions, so the state is read at the moment of asking; plain entries are built once, when the
 * module loads. The backpack and rocket helpers put a shared opening in front of lines the entry
 * passes in. Those lines are made before the helper runs, so an entry that shortens its own part
 * for a rescue has to test isRescue() itself.
 */
import { haveAllFled, haveManyDiedHere, isRescue, isTavrinAlong } from '#content/common/story/run';
import { outlandsKills, world } from '#framework';
import { SAVE } from '#game/save';
import { ask, bagFull, dark, isMoving, look, notice, seatsKept, tell, think } from './lines';

/** The words come with the sound of a find. */
const pocket = (item: string) => `<32>{#p/human}{#s/equip}* (You take ${item}.)`;

/** A child's backpack, left hanging. They were as tall as the one who finds it. */
const backpack = (...rest: string[]) =>
  isRescue()
    ? [...think('The straps fit you.'), ...rest]
    : [
        ...look('A backpack on a coat rack.', 'The straps are set for somebody your size.'),
        ...think('You look inside.'),
        ...rest,
      ];

/** Two children have parked it there. */
const rocket = (...rest: string[]) =>
  isRescue()
    ? [...think('You fold the wings in.'), ...rest]
    : [
        ...look("There's a cardboard rocket in the closet.", 'It has two seats, and a steering wheel for each.'),
        ...rest,
      ];

/** What lies about to be taken. */
export const finds = {
  // A machine that gives, four times.
  candy1: () =>
    ask(
      notice('The machine hums.\n* It has no slot for money.'),
      'Take what you need?',
      'Lamp Drop',
      'Water',
      'Delta Wafer',
      'Nothing',
    ),
  candy2: think('You take the $(x).', 'The hum goes up a little, as if you had said thank you.'),
  candy3: think('You take the $(x).', 'Same hum as before. Nobody here is keeping count.'),
  // $(x) stands in an ordinary quoted string, so TypeScript leaves it as it is; it has to be
  // filled in after these lines are handed over.
  candy4: () => [...think('You take the $(x).'), ...look('The hum goes down.', "It won't say why.")],
  candy5: () => [
    ...think('You take the $(x).'),
    ...look('Something clatters, and then nothing does.', 'It had been saving that one.'),
  ],
  // The order of the tests decides: a rescue gets its own line even if many have died here, and
  // the remark about having given everything is left for a run where neither holds.
  candy6: () => {
    if (isRescue()) return think('You wipe the dust off the buttons.');
    if (haveManyDiedHere()) return tell('The machine is off.');
    return look('The machine is off.', 'It gave you all it had.');
  },
  candy7: think("You don't need anything."),
  candy8: bagFull('The machine hums on.'),

  // It counts who is here, and the frog's warm seats with them.
  terminal: {
    // The first match wins, so the special boards hide the head count. With a population of 13,
    // gone is 3 and the board reads RESIDENTS: 13. With 0, gone is 16 and the short board without
    // the seats line appears. haveAllFled() leads to that same board whatever the population is.
    a: () => {
      const gone = 16 - world.population_area('w');
      if (isRescue()) return think('GUESTS: 2, it says. It beeps.');
      if (isTavrinAlong()) return dark(['focusSide', 'RESIDENTS: 0. It still asks whether we would like a map.']);
      if (isMoving()) return tell('ARRIVALS: 0\n* DEPARTURES: ALL\n* THANK YOU FOR WAITING WITH US.');
      if (gone === 16 || haveAllFled()) return tell('GUESTS: 1\n* RESIDENTS: 0\n* ENJOY YOUR STAY.');
      const board = tell(`GUESTS: 1\n* RESIDENTS: ${16 - gone}\n* SEATS KEPT WARM: ${seatsKept()}`);
      // One kill, or the oops flag alone, is enough to lose the party hat; the numbers on the
      // board stay the same.
      if (outlandsKills() > 0 || SAVE.data.b.oops) return board;
      return [...board, ...tell('Somebody drew a party hat on the first number.')];
    },
  },

  noequip: think('You put it away for later.'),
  dipper: {
    a: () =>
      ask(
        [
          ...think('You take the Little Dipper.'),
          ...look('A ladle.', 'Whoever hung it up among the stars had been stirring something.'),
        ],
        'Carry it in your hand?',
      ),
    b: bagFull('The ladle stays.'),
  },
  halo: {
    a: () =>
      ask(
        [
          ...think('You take the Halo.'),
          ...look('A hoop of wire and gold paper.', 'It was in a play. No lines, all the applause.'),
        ],
        'Wear it?',
      ),
    b: bagFull('The hoop stays.'),
  },
  backdesk: {
    a: () =>
      backpack(
        ...(isRescue() ? think('Empty. You close the buckle.') : look('Empty.', 'Still hanging there, just in case.')),
      ),
    // pocket() gives a single string and goes in as it is, while tell() and bagFull() give lists
    // and must be spread. In a rescue the comic's description drops out, leaving the strap line
    // and the taking.
    b: () => backpack(...(isRescue() ? [] : tell('A comic. Somebody read it in the rain.')), pocket('Nebbler B')),
    b2: () =>
      backpack(...(isRescue() ? [] : tell('A comic. Somebody read it in the rain.')), ...bagFull('The comic stays.')),
  },
  closetrocket: {
    a: () =>
      rocket(
        ...(isRescue()
          ? think('It can fly as it is.')
          : look('The glove box is open.', 'Inside: no gloves, one crumb.')),
      ),
    b: () =>
      rocket(...(isRescue() ? [] : tell('There is a comic in the glove box, for long flights.')), pocket('Nebbler C')),
    // Same lead-in as b, but it ends in the full-bag lines instead of the taking, so keep the two
    // descriptions alike.
    b2: () =>
      rocket(
        ...(isRescue() ? [] : tell('There is a comic in the glove box, for long flights.')),
        ...bagFull('The comic stays.'),
      ),
  },

  // In the second comic.
  stargum1: () =>
    ask(
      isRescue()
        ? think('The gum is still there.')
        : look("There's a piece of gum stuck to page one.", 'It has held the story together.'),
      'Chew it?',
    ),
  stargum2: think('You leave it. It holds the page.'),
  stargum3: think('It tastes like paper, then like strawberry. $(x) HP.'),
  stargum4: think('It tastes like paper, then like strawberry. HP full.'),
};
