// The bedrooms: one for Tavrin and the double, and one for Orvald and Morvena.
import { hasGoneOnKilling, isKillingRoute, isOver, isParty, isRescue, killCount } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { plain, sight, sights, tell, think } from '../lines';
import { diary } from './diary';

/**
 * Either condition is enough. It is worked out anew on each call, and decides both about the
 * button in the drawer and, in part, about the emptied bureau.
 */
const isPursued = () => isKillingRoute() || hasGoneOnKilling();

/** There is a switch under the underwear. */
const press = plain('human}{#c.switch1', '(', ')');

/**
 * Kept out of the sights table below because c_aa_underwear wraps it: it is used bare in a rescue,
 * and after an opening line when nobody is pursued. The button has its own wording there.
 */
const drawer = sight('c_aa_underwear', {
  rescued: 'A drawer full of underwear.',
  remarks: [
    ['cocky', 'We once ran these up the mast. The whole city saluted.'],
    ['smirkHappy', '$(name) laughed so hard that they fell off it.'],
    ['smirk', 'He wore them the next day. On purpose. Over his robe.'],
    ['plainClosed', 'Shut the drawer. He would want it that way.'],
  ],
  empty: 'Underwear.',
  usual: ['Underwear, with small crowns on it.', 'The king knits it himself.'],
});

/**
 * Wrapped by c_aa_bureau in the same way. The emptied bureau is worded in that function and not
 * here, so these texts are for full drawers.
 */
const bureau = sight('c_aa_bureau', {
  rescued: 'Three drawers. You have opened the bottom one before.',
  remarks: [
    ['plain', 'The bottom one was my first hiding place. I was very small.'],
    ['smirk', '$(name) looked in the other two first. Out of politeness.'],
    ['plainClosed', 'I can still fold myself up like that.'],
    ['smirkHappy', 'I do not have to anymore.'],
  ],
  usual: ['Robes, folded very neatly.', 'The bottom drawer has nothing in it but a small pillow.'],
});

/**
 * Things that need nothing but a set of wordings go through sights(). Those that depend on more of
 * the story follow as entries of their own, under keys the table doesn't use, so nothing in it is
 * overwritten.
 */
export const bedrooms = {
  ...sights({
    c_aa_paper: {
      rescued: 'A drawing of two children. You have seen them both.',
      empty: 'A drawing.',
      usual: ['A drawing of two children.', 'There was no room for the king. He is on the back.'],
    },
    c_aa_flower: {
      remarks: [
        ['huh', 'A lumivet. He has put out a fresh one.'],
        ['furrow', 'He did that every day. I w-watched, once. From a pot.'],
        ['plain', 'I could have said something. I had a mouth.'],
        ['smirkHappy', 'It suits the room. I never did.'],
      ],
      usual: ['A flower in a glass.', 'The king has picked a fresh one every day for a hundred years.'],
    },
    c_aa_cabinet: {
      rescued: 'A cabinet. Two of everything, in one size.',
      empty: 'A cabinet.',
      usual: ['You open the cabinet.', 'There are two of everything. They would fit you.'],
    },
    c_aa_box: {
      remarks: [
        ['smirkHappy', 'My drum! He said it had been stolen.'],
        ['cocky', 'It had been. By him. I played well into the night.'],
        ['smirk', 'I could play now. You would tell me if I should not.'],
        ['plainClosed', '...Boom. Very softly.'],
      ],
      empty: 'A box of toys.',
      usual: ['A box of toys.', 'A grown-up has put them away, by size.'],
    },
    c_aa_frame: {
      remarks: [
        ['smirk', 'A ship. We could not agree on a name, so it has two.'],
        ['plain', 'It never sank. It never sailed, but it never sank.'],
      ],
      usual: ['A picture of a ship.', 'It has two names. Each child has crossed one out.'],
    },
    c_aa_deathbed: {
      remarks: [
        ['sade1', 'That is w-where $(name) lay down.'],
        ['plain', 'They held something. Nobody could open their hands.'],
        ['plainClosed', 'Let us make the bed.'],
      ],
      empty: 'A bed.',
      usual: ['A bed, made very straight.', 'This one is taken.'],
    },
    c_aa_chair: {
      rescued: 'His chair. You push it in.',
      empty: 'A chair.',
      usual: ['A chair, pushed back from the desk.', 'He gets up a lot while he writes.'],
    },
    c_aa_bed: {
      rescued: 'A wide bed. Both sides have been slept in.',
      empty: 'A wide bed.',
      moving: ['A wide bed.', 'There was a pillow fight. Both sides won.'],
      usual: ['A wide bed.', 'One side has been slept in. The other is made every morning.'],
    },
    c_aa_macaroni: {
      remarks: [
        ['smirkHappy', 'A masterpiece. I was paid in macaroni.'],
        ['plain', '$(name) is the one at the end. I had to move the sun.'],
        ['smirk', 'Somebody has nibbled at it. He denies everything.'],
      ],
      usual: ['Four people and a sun, in macaroni.', 'The fourth came later. The sun has moved over.'],
    },
  }),

  c_aa_diary: diary,
  // The cases are tested in order, and the first that fits wins: with the party there is no text
  // at all, then comes the rescue, then the ordinary drawer, and last the button.
  c_aa_underwear() {
    // Read on each call, so a switch pressed earlier shows up the next time the drawer is opened.
    const { b } = SAVE.data;
    // Orvald is standing right beside it.
    if (isParty()) return [];
    // Comes after the party check, so the empty answer wins if both should hold. The rescue
    // wording stands alone, without the opening line.
    if (isRescue()) return drawer();
    // The opening shared by the three outcomes that are left.
    const seen = think('You look into the drawer.');
    // From here on isPursued() is true, so the button is never mentioned to anybody else.
    if (!isPursued()) return [...seen, ...drawer()];
    // The flag is read here and not set. While it is unset, the text goes on with the press line,
    // which carries the switch1 mark; once it is set, the button is only remembered.
    return b.c_state_switch1
      ? [...seen, ...tell('Underwear. You have already pressed the button under it.')]
      : [...seen, ...tell('Underwear. There is a button under it.'), ...press('You press it.')];
  },
  // Unlike the underwear, this has no case for the party.
  c_aa_bureau() {
    // Must come before the packing test, or a rescue could be told that the drawers have been
    // emptied.
    if (isRescue()) return bureau();
    const seen = think('You look into the chest of drawers.');
    // Any one of the three is enough. With the first two false, 29 kills still leave the robes in
    // place and 30 empty the drawers. Once isOver() holds, they are empty even at a count of 0.
    const isPacked = isOver() || isPursued() || killCount() > 29;
    // Past this line the drawers are empty, and only the wording is still open.
    if (!isPacked) return [...seen, ...bureau()];
    // The killing route is one of the ways to be packed, so it has to be picked out here to leave
    // off the line about the plant.
    if (isKillingRoute()) return [...seen, ...tell('It has been emptied.')];
    // Reached when the game is over, when hasGoneOnKilling() holds or when the count is above 29,
    // each without the killing route.
    return [...seen, ...tell('It has been emptied.', "Somebody put the plant on the floor, where it can't fall.")];
  },
  /** For somebody who has slept through three areas. */
  ultranote: [
    ...plain('basic}{#c.note')("Gribb's crossword. He filled in one word: DELIVERED."),
    ...tell('There is a recorder clipped to it.'),
    ...think('You press PLAY.'),
    ...plain('tessop')(
      "H-hello? I'm Tessop. I'm the royal scientist.",
      "We haven't met. That's sort of the problem.",
      'I have cameras on the road. They showed me that you fell asleep in a bathtub.',
      'Then someone small came in and carried you out in the towel.',
      "He took you through a door that isn't on my map. I drew that map.",
      'One minute later he was up here, putting you to bed. He winked at the camera.',
      'It was a hidden camera.',
      'So you missed the Foundry, and all of Halcyra. There were going to be three shows.',
      "And me. I'd w-written down what to say to you. It was eleven cards.",
      'The last card is the one that matters.',
      'The king will ask you something, very kindly.',
      'Come to my lab before you answer him.',
      "It's behind the throne. You'll find it. Ninety percent.",
      'That was it. Bye! ...How do I turn this off? It must be the...',
    ),
  ],
};
