// What the hotel does for its guests: rooms, a safe, and something to eat.
import { areMissingAlive, isKillingRoute, isOver, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { tavrininter } from '#content/common/story/tavrininter';
import { nth } from '#framework';
import { SAVE } from '#game/save';
import { isHotelAvoided } from '../../story';
import { popPrice } from '../../story/wares';
import { ask, look, resident, tavrin, tell, think } from '../lines';

/** Nobody stands where the player expects somebody. */
const absence = {
  // Whether the residents got away is asked before the desk matters. While areMissingAlive() is
  // true, gonezo(true) and gonezo() give the same words and the bell isn't mentioned. Only after
  // that does isAtDesk choose between the bell and the plain remark. It defaults to false, so a
  // caller at a desk has to say so.
  gonezo(isAtDesk = false) {
    if (areMissingAlive()) return tell('Nobody is here. They left in a hurry.');
    return tell(isAtDesk ? 'You could ring the bell. Nobody would come.' : 'Nobody is here. They were, this morning.');
  },
  shopclosed: think('The shop is closed. A card on the door says THANK YOU.'),
  endo: think('Nobody is here. They have all gone ahead.'),
};

/** An umbrella stand looks after the rooms. */
const rooms = {
  // Only the last of the three cases asks a question. The first two just return speeches, so a
  // caller can't count on a choice being offered. The order matters: once everything is over the
  // rooms are free, even if killed_vexalon is set. The 300G is plain text here and again in
  // bedreceptionist3, so a new price has to be written in each of them.
  bedreceptionist1() {
    if (isOver()) return resident('All the rooms are free! Just go in!', 'I always wanted to say that.');
    if (SAVE.data.b.killed_vexalon)
      return resident("We're closed tonight. He paid for the lights.", "I left them on. He'd have hated the dark.");
    // isHotelAvoided() changes the sales talk, not the offer. The price and the question stay the
    // same in both versions.
    return ask(
      resident(
        'Welcome! Are you an umbrella? Then you must be a guest!',
        isHotelAvoided()
          ? 'Most rooms are empty. Yours has a bed and a view of it. 300G for as long as you like.'
          : 'I have one room left. It has a bed, and a view of the bed. 300G for as long as you like.',
      ),
      'Take the room?',
    );
  },
  bedreceptionist2a: resident("Wonderful! It's the door on the left.", 'Sleep late. It gives the bed something to do.'),
  bedreceptionist2b: resident('Of course. Most people just like to be asked.'),
  bedreceptionist3: resident("That's not 300G. It's a very nice start, though."),
  bedreceptionist4: () =>
    isOver()
      ? resident("Did you sleep well? I've been waiting years to ask someone that.")
      : resident('The door on the left. Breakfast is when you get up.'),
  nosleep: tell("There's a card on the door. PLEASE ASK AT THE DESK."),
};

/** It says FIRE on it. That's so nobody looks for a safe. */
const safe = {
  // The rescue gets a short thought here, and the longer look belongs to the other routes. The
  // hint about a security key is only in the longer one, while the short one says no more than
  // that the box is locked.
  lockup0: () =>
    isRescue()
      ? think('A red box. It is locked.')
      : look('A red box that says FIRE.', 'It has a lock for a security key, and nothing to do with fire.'),
  // The line about the key is said on every route, and the rescue adds an empty list, so nothing
  // follows it. The three things are the gun, the bomb and the spray of the next three entries.
  // Put something else in the safe, and the count in this line has to follow.
  lockup1: () => [
    ...think("The guard's key fits. It is a safe."),
    ...(isRescue() ? [] : tell('There are three things in it. None of them puts out a fire.')),
  ],
  lockup2: think('You got the Old Gun.'),
  lockup3: think('You got the Old Bomb.'),
  lockup4: think('You got the Old Spray.'),
  // Judged at each look, like the other words of the box. The rescue leaves the door open, and the
  // others are told about the empty space.
  lockup5: () =>
    isRescue() ? think('The safe. You leave the door open.') : tell("The safe is empty. There's room for a fire now."),
  lockup6: think('Your bag is full. The rest stays in the safe.'),
};

/**
 * This only describes the machine while it is on, since candy1 has already dealt with the dark
 * one. The five licks match the items: the filament starts as "Filament (5)" and goes through (4),
 * (3) and (2) to a last one without a number.
 */
function lookAtMachine(): string[] {
  if (isRescue()) return think('The machine hums. It has kept one warm.');
  return isKillingRoute()
    ? tell('The vending machine is still on.')
    : tell('This vending machine sells light, in a bulb. It lasts for five licks.');
}

const machine = {
  // With Vexalon off the air the answer is a plain remark without a question, so no sale can start
  // from it. That check has to stay in front of ask.
  candy1() {
    if (isVexalonOffAir()) return tell('The vending machine is dark. It still has its hand out.');
    return ask(lookAtMachine(), 'Buy a Filament for 40G?');
  },
  candy2: think("You don't have enough gold."),
  candy3: think('Your bag is full. The machine keeps the Filament lit for you.'),
  candy4: think('You got the Filament. It lights up your pocket.'),
  candy5: think('You let it hum.'),
};

/** Spiders sell something here, too. Nobody has ever seen them do it. */
const parcels = {
  // popPrice() is called while the question is being put together, so the text shows the price of
  // that moment. Whoever takes the gold should ask popPrice() as well and not copy a number, or
  // the two could drift apart.
  spidershop1: () =>
    ask(
      tell('Spiders sell candy here, out of parcels. One holds a Super Pop, with a price on it.'),
      `Buy a Super Pop for ${popPrice()}G?`,
    ),
  spidershop2: [...tell('Small legs take the gold and count it.'), ...think('You got a Super Pop.')],
  spidershop3: think('Your bag is full. The Super Pop stays in its parcel.'),
  spidershop4: tell('Small legs count your gold. They give it back, with a napkin.'),
  spidershop5: tell('You keep your gold. Small legs polish the Super Pop.'),
  /** The spiders have heard about Tibbra, who held tea as a court of law. */
  spidershop6: tell('All the parcels have been tied shut.', 'They are addressed to Tibbra.'),
  // Outside the rescue this only returns words. In the rescue it also counts: spiderweb++ hands
  // the old value to nth and then raises the counter. A counter of 0 picks with 0 and leaves 1 for
  // the next look. So call it once per look, because fetching the words a second time skips a
  // remark. The remarks are declared further down, which works because they are only read when
  // this is called.
  spidershop7() {
    if (!isRescue()) return tell('The parcels have been tied shut. The price tag is still on one.');
    const said = nth(remarks, tavrininter.spiderweb++);
    return [...think('Parcels, and a price on one. Nobody is home.'), ...tavrin(...said)];
  },
};
/**
 * One entry per look, and the order tells a story: the leaf has to be left before it can be gone.
 * Each entry holds one or two lines for Tavrin, which spidershop7 spreads as separate arguments.
 * The type is taken from tavrin itself, so a line that tavrin wouldn't accept is already an error
 * here.
 */
const remarks: readonly (readonly Parameters<typeof tavrin>[0][])[] = [
  [
    ['plain', 'I had a shop like this, when I was small. I sold leaves.'],
    ['nice', 'My mother bought them all. She paid with other leaves.'],
  ],
  [
    ['huh', 'Are we to leave something for it?'],
    ['sussmile', 'I left a leaf. Do not tell the others. It was a good one.'],
  ],
  [
    ['ohReallyClosed', 'It has not sold anything since we came.'],
    ['nervous', 'I am not w-waiting for it. I am only standing here.'],
  ],
  [['grateful', 'The leaf is gone.']],
];

/**
 * Five groups become one flat table. If two groups had the same key, the later one would win
 * without a word. The hotel spreads this table after all its other groups, so a key here would
 * also replace one of theirs.
 */
export const services = { ...absence, ...rooms, ...safe, ...machine, ...parcels };
