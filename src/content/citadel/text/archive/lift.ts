/*
 * Picks what is said and seen on a ride upward by the current floor, ca_state.floor, which is read
 * on every call. Three lists are indexed by that number from 0, so their entries have to stay
 * lined up: at 1, Kindness mentions a coat and the keepsake is a coat. Inserting or removing an
 * entry in one list shifts everything after it against the other two.
 */
import { ca_state } from '../../story/archive';
import { resident, think } from '../lines';
import { kindness } from './guests';

/** Kindness has slept for a long time, and wakes as the lift goes up. */
const floors: readonly string[][] = [
  kindness(
    'Mm? Is somebody there? ...Have you eaten?',
    'King Orvald is at the very top, all by himself. Somebody should ride up and see him.',
  ),
  kindness("I was dreaming of a lift. You were in it. You didn't have a coat."),
  kindness("There was a man. He asked if I'd like to stay. He had made tea."),
  kindness('I said yes. It seemed to mean so much to him.'),
  kindness("It's windy up here. I'd lend you my umbrella. It's somewhere real."),
  kindness("He comes and sits with us, you know. He thinks we can't hear him."),
  kindness('Nobody has ever made HIM tea.'),
  kindness("Almost there. He'll be on the square. Go gently. He isn't expecting anybody."),
  kindness('Good morning! I woke up. I went ahead.'),
];

/** What Kindness has just spoken of stands beside the lift. */
const keepsakes: readonly string[][] = [
  [],
  think('A coat, in your size. The pockets are warm.'),
  think('A teapot, still hot. He made that tea years ago.'),
  think('A flower with a card: "Thank you for staying."'),
  think('A lamp. Somebody tied a scarf around it, because of the wind.'),
  think('His chair. From here he can see all six of them.'),
  think('A cup of tea, with a note: "For you, this time."'),
  think('A table for four. Three of the plates have dust on them.'),
  think('Nobody has turned off the lamp, and it is morning.'),
  think('The same table. Somebody washed all the plates.'),
];

/** What Kindness says to a player who asks her again. */
const company: readonly string[][] = [
  kindness("You go first. I'm just sitting here so nobody has to sit alone."),
  kindness('Take the coat. I have one. Well. I had one.'),
  kindness('Two sugars. He never asked. He just knew.'),
  kindness("I thought: I'll stay until he smiles. That was some time ago."),
  kindness("Hold on to your hat. If you don't have a hat, hold on to me."),
  kindness("Shh. When he thinks we're asleep, he tells us about his day."),
  kindness("It's for him. You carry it. I'm shaking, I'd just spill it."),
  kindness("He used to have people at this table. I'll wash the plates."),
  kindness("One more floor. I'd come with you, but somebody has to do the dishes."),
  kindness("Go on. He's right around the corner. Say hello. That's all he needs."),
];

/** Two landings high above the ground, and a lift that only knows up. */
export const lift = {
  overworld: {
    ca_lift: think('The panel says you have arrived. It wants you to look around first.'),
    // This list has nine entries, for floors 0 to 8. At floor 9 the lookup finds nothing and the
    // fallback gives an empty list, so the caller has to cope with having no text.
    ca_floartex: (): string[] => floors[ca_state.floor] ?? [],
  },
  trivia: {
    // Ten entries, one more than the list for the ride, so she still has an answer at floor 9,
    // where ca_floartex has gone quiet.
    ca_kindness: (): string[] => company[ca_state.floor] ?? [],
    // The first entry is empty on purpose of position: it holds the place of floor 0. Without it
    // the coat would turn up a floor early, before she has spoken of it.
    ca_keepsake: (): string[] => keepsakes[ca_state.floor] ?? [],
    ca_picnic: think(
      'Seven lunches. Six are in lunch boxes. One is on a plate, for whoever comes by.',
      'There are no crusts on it. Somebody remembered.',
    ),
    ca_chairs: think('Two chairs, for the view. Only one of them is worn.'),
    // The change comes at exactly 5: floor 4 still gives the waiting wind, floor 5 gives the king.
    ca_square: () =>
      ca_state.floor < 5
        ? think('Nobody is here yet. The wind is waiting, too.')
        : think("He looks right through you. He isn't all here yet."),
    ca_drawing: think('"THE TOP FLOOR," in crayon. Six small people, and a big one with a crown.', 'He smiles in it.'),
    ca_laundry: think('Six small coats, and one enormous robe.', 'All of the buttons have been sewn back on.'),
    ca_dinner: think('Dinner for the king, gone cold.', 'The card says: "Sorry. I got off too early."'),
    // Floor 9 is the last index that the keepsakes and the company have, so the dinner arrives
    // where those lists end. Up to floor 8 it is merely warm.
    ca_dinner_warm: () =>
      ca_state.floor < 9
        ? think('Dinner for the king. It is still warm.', 'The card says: "One floor closer!"')
        : think('Dinner for the king. It has arrived, and it is hot.'),
    // Floor 0 is falsy and gets the second text, which speaks of no earlier visit. From floor 1
    // on, one more has opened.
    ca_lumivet: () =>
      ca_state.floor
        ? think('Lumivets. One more has opened since you were last here.')
        : think('Lumivets. They glow for whoever lives one floor up.'),
    ca_neuteral: resident(
      "Hello. I'm a piece of a memory. I have no opinion on that.",
      'King Orvald is at the very top. Each floor is a little more of him.',
      'The lift only goes up. I have no opinion on that, either.',
      "Walk around a bit between rides, or it thinks you've arrived.",
      'When it leaves, this floor gets forgotten. First the small pieces.',
      "I'm a small piece.",
      'Watch the doors. There. That was an opinion.',
    ),
  },
};
