/*
 * Gives the text for the dump, the dock and its neighbors, the Yibb village and the end of a path
 * over the abyss. Entries that differ by the kind of run are tables for sights. The taxi sign, the
 * dummy, the egg, the hole and the plank choose for themselves, by the plot, by a saved outcome or
 * by whether the Yibbies are gone. They look that up at each reading, so the text follows the save
 * without being built again.
 */
import { isRescue } from '#content/common/story/run';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { yibbgone } from '../../story';
import { look, sight, sights, tell, think } from '../lines';

/** Where everything lands that is dropped from the bridges. */
const dump = sights({
  f_trash: {
    rescued: 'You find a left glove. You leave a right one.',
    remark: ['nervous', 'That is my ball! I dropped it. I said that it was stolen.'],
    beside: ['plainClosed', 'What nobody wants ends up here. We did not stay.'],
    moving: ['The heap is smaller today.', 'People have come back for things.'],
    usual: ['Whatever falls off the bridges lands here.', 'Mostly gloves. Today, you.'],
    again: 'You look for a second glove. There never is one.',
  },
  f_shinycab: {
    rescued: 'You try the doors one last time. Locked. Good.',
    remark: ['smirkHappy', 'I know what is in it. No, it is funnier if you do not.'],
    beside: ['ohReally', 'Gold, in a dump. Somebody is hiding it badly.'],
    usual: ['A golden cabinet.', "It's the only thing in this dump that's locked."],
    again: 'You knock. Something inside knocks back, more politely.',
  },
  f_trash1: {
    rescued: 'A crossword. You fill in 3 DOWN: HELP.',
    beside: ['plain', 'Words in boxes. There is a prison for everything.'],
    usual: ['A crossword. Somebody gave up at 3 DOWN.', 'The clue is: WHAT YOU SHOUT WHEN YOU FALL.'],
  },
  f_trash2: {
    rescued: 'Another crossword. You fill in 2 DOWN: SORRY.',
    beside: ['plainClosed', 'Another one.'],
    usual: ['Another crossword. Somebody gave up at 2 DOWN.', 'The pen had run dry.'],
  },
  f_trash3: {
    rescued: 'The last crossword. You take it with you, for the trip.',
    remark: ['kawaii', 'We could do one together! I shall take the vowels.'],
    beside: ['focusSide', 'Nobody has written on this one. Leave it.'],
    usual: ['A crossword. Nobody has started it.', '1 DOWN: A GOOD START, FIVE LETTERS.'],
    again: 'You try HELLO. It fits.',
  },
});

/**
 * This and the two signs below share one key, as they are the same sign in different situations.
 * It has nothing but usual, so there are no special words for a rescue or a companion while the
 * boat is there.
 */
const besideBoat = sight('f_taxi_sign', {
  usual: ['The sign says: RIVER TAXI.', 'IN THE BOAT, TURN LEFT TO TALK TO THE FERRYMAN.'],
});
/** Whoever finds no boat gets to know when it comes, whatever they have done, as long as it still does. */
const aloneAtDock = (usual: string) =>
  sight('f_taxi_sign', {
    rescued: 'RIVER TAXI. You listen. Only water.',
    remark: ['grateful', 'I asked the ferryman where the river goes. He said: damp.'],
    beside: ['plain', 'No boat. We have legs.'],
    usual,
  });
/**
 * Built once at loading, like afterOpera. The two differ in usual alone and share the other
 * variants.
 */
const beforeOpera = aloneAtDock('The sign says: RIVER TAXI. BACK AFTER THE OPERA.');
const afterOpera = aloneAtDock('The sign says: RIVER TAXI. NOT TODAY.');

const hub = sights({
  f_snail_sign: {
    rescued: 'You add a line: TODAY, NOBODY. A TIE.',
    remark: ['smirkHappy', 'I raced one once. I came in second. I had a good start, too.'],
    beside: ['ohReally', "They race snails here. We are in nobody's way."],
    empty: 'RECORD: TWO DAYS, says the board. Nobody is timing it now.',
    usual: ['TRACK RECORD: TWO DAYS, says the board.', 'THE JUDGE WAS ASLEEP FOR THE FINISH.'],
    again: 'You look down the track. Something may be moving.',
  },
  // Already a function, unlike its neighbors, because it has to choose between three finished
  // signs.
  f_taxi_sign() {
    // The boat is looked for in the room itself and comes before the plot: while it lies there, no
    // sign may say that it is away.
    if (instance('below', 'riverboi_x')) return besideBoat();
    // The plot value operaEnd itself already counts as after the opera, so from that point on the
    // sign promises nothing more.
    return SAVE.data.n.plot < at.operaEnd ? beforeOpera() : afterOpera();
  },
  f_drogmelshop: {
    rescued: 'THINGS. You straighten the sign. It was straight.',
    remark: ['grateful', 'He bought back my drum for me, twice. I never asked from whom.'],
    beside: ['focusSide', 'He has seen worse than us. He says so himself.'],
    empty: 'THINGS, says the sign. Nobody has turned it to OPEN.',
    moving: ['The sign says: THINGS.', 'FREE TO WHOEVER CAN CARRY THEM.'],
    usual: ['The sign says: THINGS.', 'ALSO: OTHER THINGS.'],
    again: 'You wonder where things end and other things begin.',
  },
  f_bbox: () => look("A glass bed from the Citadel. It's free.", 'So far nobody wants to lie in it.'),
});

/** Every dummy has heard how the first one was treated. */
function dummy(): string[] {
  // Comes before the outcome, so in a rescue it does not matter how the first dummy was treated.
  if (isRescue()) return think('You salute. It salutes, a little late.');
  const { hugged, slapped, struck } = outcome.wastelands_dummy;
  // The outcome was saved in another area, the wastelands. Struck and slapped share one answer,
  // and any value besides these and hugged ends in default, including that of a dummy nobody has
  // touched.
  switch (SAVE.data.n.state_wastelands_dummy) {
    case hugged:
      return look("The captain's practice dummy.", 'It has heard about your hugs, and keeps its arms open.');
    case struck:
    case slapped:
      return look("The captain's practice dummy.", 'It has heard about you, and would like to go home now.');
    default:
      return look("The captain's practice dummy.", 'It stands at attention. It has a pole for that.');
  }
}

/** The Yibbies write as they talk. */
const village = sights({
  f_village_sign1: {
    rescued: 'WELCOME WELCOME WELCOME. You say thank you three times.',
    beside: ['huh', 'It welcomes us. Three times.'],
    moving: 'Below: GOODBYE HELLO.',
    usual: ['The sign says: YIBB VILLAGE WELCOME WELCOME WELCOME.', 'There was no room for a fourth.'],
  },
  f_village_sign2: {
    rescued: 'SHOP ON THE RIGHT. You check. It is.',
    beside: ['plainClosed', 'A shop.'],
    usual: ['The next sign says: SHOP ON THE RIGHT.', "You hadn't asked."],
  },
  f_village_sign3: {
    rescued: 'SHOP ON THE LEFT. Both signs are right.',
    beside: ['ohReallyClosed', 'The same shop. They are proud of it.'],
    usual: ['SHOP ON THE LEFT, says the sign.', 'Between the two signs is the shop. It looks flattered.'],
  },
  f_yibbhistory: {
    rescued: 'You write at the end: AND THEN THEY WENT.',
    remark: ['smirkHappy', 'I am in it! I am the one who came by and was asked to hold a ladder.'],
    beside: ['focusSide', 'A history without one war in it. It is short.'],
    moving: ['FIRST WE WERE HERE THEN WE STAYED, says the wall.', 'THEN WE WENT IT WAS EASY.'],
    usual: ['OUR HISTORY: FIRST WE WERE HERE THEN WE STAYED.', 'There is room for more.'],
  },
  f_village_egg: {
    rescued: 'An egg. Somebody left it a blanket and a ticket.',
    remark: ['kawaii', 'It looked at me. Does it have a... Did you see it look?'],
    usual: ['An egg.', 'It agrees with you.'],
    again: 'You have changed your mind. So has the egg.',
  },
});

/**
 * The spreads have to stay above the single entries. Village brings an f_village_egg of its own,
 * and the later one with the same key wins; with the order reversed, the egg would still lie there
 * after everybody has left.
 */
export const yards = {
  ...dump,
  ...hub,
  ...village,
  f_nerethdummy: dummy,
  // Once the Yibbies are gone only a mark is left, except in a rescue, where village has the egg
  // with its blanket and ticket.
  f_village_egg: () => (yibbgone() && !isRescue() ? tell('A round mark in the dust.') : village.f_village_egg()),
  f_yibbhole() {
    // Asked before yibbgone, so that a rescue gets its own line even if the Yibbies are gone.
    if (isRescue()) return think('You look through the hole. They have swept the other side.');
    if (yibbgone()) return tell('A hole in the wall. All of them went through it, one after another.');
    // What is left is the time before they go, when the wall still passes for a wall.
    return look('This part of the wall sounds hollow.', "You knock. Six voices say it's a wall.");
  },
  /** Where the way over the abyss ends. */
  plankstop: () =>
    SAVE.data.n.plot < at.plank
      ? look('The path picks up again over there.', 'In between, it takes a break.')
      : look('The plank has not come back up.', 'You did.'),
};
