/*
 * Builds the table of remarks for the things of Brumewick: under the key of each thing lies a
 * function that is called when there is something to say, so the story is looked at in that moment
 * and not when the module loads. Most entries come out of sights, which gets one wording per state
 * of the story; the notes choose for themselves. The groups are then spread into trivia, where a
 * later key replaces an earlier one of the same name. The posts of the dogs are not spread: they
 * are reached only through kept, which puts one fixed line in their place once the guard is dead.
 */
import { isBrumewickWarned, isKilled, isRescue, isTavrinAlong } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { dark, sights, tell, think, without } from './lines';

/** The posts of the guard dogs, and what they come down to without them. */
const posts = sights({
  doginfo: {
    rescued: 'You stand still and read the board to the end.',
    remark: ['smirkHappy', 'I stood still here for an hour once. He never knew. It was lovely.'],
    beside: ['focusSide', 'It wants us to stand still. He did, in the end.'],
    usual: ['The board says: IF YOU CAN READ THIS, YOU ARE STANDING STILL.', 'THANK YOU.'],
    again: "You're still standing still.",
  },
  s_dogstandA: {
    rescued: 'You turn the board to OFF DUTY.',
    beside: ['plainClosed', 'It says seven to four. It is later than that.'],
    usual: ['The board says: TARRAK, SEVEN TO FOUR.', 'Scribbled below: COME HOME AT FOUR.'],
  },
  s_dogstandB: {
    rescued: 'You turn this board, too.',
    beside: ['plainClosed', 'The other one. They stood ten steps apart and wrote letters.'],
    usual: ['TARRELINA, SEVEN TO FOUR, says the board.', "Scribbled below: I'M RIGHT HERE."],
  },
  s_doghouse: {
    rescued: 'You shake out the blanket.',
    beside: ['focusSide', 'A very small house. We do not look in.'],
    moving: ['The doghouse is packed.', 'The label says: LARGER INSIDE.'],
    usual: ['GREATDOG, says the door of a doghouse.', 'You would just barely fit.'],
    again: 'You call into it. It has an echo.',
  },
});

/** What a post says once its guard is dead. */
const kept = (who: Parameters<typeof isKilled>[0], post: () => string[], empty: string) =>
  without(() => isKilled(who), post, empty);

/**
 * Unlike the posts above, these entries go into trivia as they are, except for the lamp post,
 * which gets a wrapper. Each has a wording for rescued, beside and usual; dead, empty, moving,
 * remark and again are there only where the thing has something special to say. In remark and
 * beside the first string is the name of a face and not a spoken line, so it has to stay in front.
 * In usual and moving a list holds lines that follow each other, not alternatives: "A lamp post in
 * a scarf." leads to "The scarf has been mended."
 */
const road = sights({
  lamppost: {
    rescued: "You tuck in the lamp post's scarf.",
    beside: ['plainClosed', 'It wears a scarf. Nobody asked it to.'],
    dead: 'A lamp post. Its scarf has come undone.',
    usual: ['A lamp post in a scarf.', 'The scarf has been mended.'],
    again: 'You tie the scarf properly.',
  },
  s_sentry_gribb: {
    rescued: 'The five minutes are up. You turn the card around.',
    remark: ['smirkHappy', 'The other side says: BACK IN TEN.'],
    beside: ['focusSide', 'The card says five minutes.\n* Come.'],
    dead: 'BACK IN FIVE MINUTES, says the card. It has begun to curl.',
    usual: ["Gribb's booth. BACK IN FIVE MINUTES, says the card.", 'The card is nine years old.'],
    again: 'You wait five minutes. Well, one.',
  },
  s_sentry_osbrick: {
    rescued: 'You beat the doormat. HALT, it says.',
    remark: ['kawaii', 'I always halted. It seemed rude not to.'],
    beside: ['ohReally', 'A doormat. He defends the road with a doormat.'],
    dead: "Osbrick's post. Leaves have halted on the doormat.",
    usual: "The doormat at Osbrick's post says HALT.",
    again: 'You wipe your feet.',
  },
  s_crossroads_sign: {
    rescued: 'LOST? WAIT HERE. You are not lost.',
    remark: ['sade1', 'He came by every day at six, just in case. He never found anybody.'],
    beside: ['plainClosed', 'We are not lost.'],
    dead: 'LOST? WAIT HERE, says the sign. I COME BY EVERY DAY AT SIX.',
    moving: ['The sign says: LOST? WAIT HERE.', 'Below: OR JUST COME ALONG!'],
    usual: ['The sign says: LOST? WAIT HERE.', 'Below: I COME BY EVERY DAY AT SIX.'],
    again: "It isn't six.",
  },
  s_phonecard: {
    rescued: 'One card is left. You square its corners.',
    beside: ['plain', 'We know where he lives.'],
    dead: 'OSBRICK, ROAD KEEPER, says the card. The ink has run.',
    usual: ['A stack of cards: OSBRICK, ROAD KEEPER. PLEASE TAKE ONE.', 'The stack is one card high.'],
    again: 'You take the stack. You put the stack back.',
  },
  s_helipad: {
    rescued: 'You switch the beacon off. It has done enough.',
    beside: ['focus', 'It calls for a ship. It should call louder.'],
    moving: ['A beacon for ships.', 'It thinks it called them all by itself.'],
    usual: ['A beacon for ships blinks at the dome.', 'The dome blinks back.'],
    again: 'You blink. Nobody minds.',
  },
  s_town_camera1: {
    rescued: 'You wave. There is nobody at the other end.',
    remark: ['nervous', 'I used to dig these up. I thought they were after me.'],
    beside: ['evil', 'It has an eye. Good. Let them watch.'],
    empty: 'The flower with the lens looks the other way.',
    usual: 'A flower with a lens is filming your boots.',
    again: 'You smile. The flower hums and zooms in.',
  },
  s_dogs_sign: {
    rescued: 'You smell your glove. Dog, mostly.',
    beside: ['ohReallyClosed', 'We smell of dust. They will notice.'],
    usual: ['The sign says: DOGS AHEAD.', 'PLEASE SMELL NORMAL.'],
    again: 'You smell your sleeve. Hard to say.',
  },
  s_dogstandC: {
    rescued: "You ring once, for old times' sake.",
    beside: ['plainClosed', 'Do not ring.'],
    empty: 'RING FOR A DOG, says the board. You could ring.',
    usual: ["There's a bell on this board: RING FOR A DOG.", 'The stick beside it is for emergencies.'],
  },
  s_pacing_sign: {
    rescued: 'HALFWAY. You are past that now.',
    beside: ['focus', 'Halfway. Good.'],
    dead: 'YOU ARE HALFWAY, says the sign. The paint is peeling.',
    usual: ['YOU ARE HALFWAY. The sign has been moved.', 'The old hole is one step to the left.'],
    again: 'You look back. That does look like half.',
  },
});

/** At the machines. Whatever is needed to use them stands in the first sentence. */
const machines = sights({
  s_puzzle1_sign: {
    rescued: 'You know the way. So does the light.',
    beside: ['ohReally', 'Follow the wire from tower to tower. He made it easy for us.'],
    usual: ['THE BOARD IS A MAP. FOLLOW THE WIRE, AND TOUCH EACH TOWER ON THE WAY.', 'ENJOY!'],
  },
  s_puzzle2_sign: {
    rescued: 'You wave at the tree.',
    remark: ['smirkHappy', 'That tree has kept one secret in its life. He told everybody.'],
    beside: ['focusSide', 'The wire leaves the board. Follow it.'],
    usual: ['THE WIRE IS LONGER THAN THE BOARD.', 'SORRY. I MEASURED THE WRONG ONE.'],
  },
  ntower: {
    rescued: 'You ask the machine who is on the road. It says: 2.',
    beside: ['plainClosed', 'It has nothing left to count.'],
    usual: 'The machine that can count everything is warm. It counts in its sleep.',
    again: 'You ask it the time. It says: 0.',
  },
  s_jenga_sign: {
    rescued: 'ONE QUESTION AT A TIME. You have none left.',
    beside: ['plain', 'We have no questions.'],
    usual: ['A sign: ONE QUESTION AT A TIME.', 'Under it, in pencil: how many is one?'],
    again: 'You think about it. One.',
  },
  s_math_sign: {
    rescued: 'You do the math once more, for fun.',
    beside: ['ohReallyClosed', 'More signs. Somebody here was never interrupted.'],
    usual: ['The sign forbids counting machines.', 'The counting machine had to sign it.'],
  },
  s_secret_sign: {
    rescued: 'DO NOT FEED. You look for crumbs in your pocket.',
    beside: ['huh', 'What is that?\n* No. Do not tell me.'],
    usual: ['DO NOT FEED, says the sign.', 'Under it is half a cookie, with a note: SORRY.'],
    again: 'You have half a mind to finish the cookie.',
  },
});

/** Sheets of paper that Osbrick has left for the child. */
const notes = {
  // The order of the checks decides. A rescue comes first, so the note is folded and kept even if
  // Tavrin's check would hold as well. Next comes Tavrin, and only when neither holds is the note
  // itself read out. Each branch returns, so exactly one of the three is heard, and a new case has
  // to be put above the ones it should beat.
  s_spagnote: () => {
    if (isRescue()) return think('You fold the note. You keep it.');
    // The remark quotes the note instead of showing it, so its quotation has to change along with
    // the wording in the last branch.
    if (isTavrinAlong()) return dark(['ohReally', '"This is not a trap." Then what is he waiting for?']);
    return tell('"TRAVELER! THIS IS NOT A TRAP. IT IS SUPPER."', '"PLEASE SIT HERE UNTIL I COME AND CATCH YOU."');
  },
  // Here nothing is asked about the story: these instructions read the same in every state, also
  // in a rescue or with Tavrin along. Whoever wants them to differ has to add the checks, as in
  // the note above.
  s_puzzlenote: () =>
    tell(
      '"HOW TO USE THE MACHINE. ONE: ASK IT. TWO: WAIT TEN SECONDS."',
      '"THREE: IF YOU DO NOT LIKE THE NUMBER, ASK SOMEBODY ELSE."',
    ),
  // The three lines build on each other: first the move, then what the numbers mean, then an
  // example. For "2 1" a row needs at least four tiles, since two are lit, one stays dark and one
  // is lit: 2 + 1 + 1 = 4. In a row of five, lit, lit, dark, lit, dark would fit, while three lit
  // tiles side by side would not, for they have no gap. This note, too, is the same in every state
  // of the story.
  s_puzzle3_note: () =>
    tell(
      '"TOUCH TWO TOWERS, AND THE TILE WHERE THEIR LINES CROSS TURNS OVER."',
      '"THE NUMBERS SAY HOW MANY TILES MUST LIGHT UP IN A ROW."',
      '"2 1 MEANS TWO, A GAP, AND ONE. IT IS NOT TWENTY-ONE. I ASKED."',
    ),
};

/** Every lamp of the road has the same short scarf. What is said of one is true of all, also for who looks twice. */
const scarves = pager.create(
  2,
  () => road.lamppost(),
  () => tell("Somebody knitted a scarf right onto this lamp. That's not coming off."),
  () => tell('A lamp in a short scarf. There are a lot of lamps on this road.'),
  () => tell("You put a hand under the lamp's scarf. Warm."),
  () => tell('A label on this scarf says: LAMP, MEDIUM.'),
);
/**
 * One of the four is enough to keep the lamps to their own entry in road, which has wordings for
 * several states. Four of the five scarf pages have a single wording each, whatever has happened,
 * so they must not turn up while the mood is a different one. A new state in which such small talk
 * would be out of place has to be added here as well.
 */
const isQuiet = () => isRescue() || SAVE.data.b.oops || isTavrinAlong() || isBrumewickWarned();

/** What there is to say about the things of Brumewick. */
export const trivia = {
  ...road,
  // This has to stay below the spread of road, or the plain entry would replace it and the scarf
  // pages would never be seen. The question is asked anew at every look, so a lamp can change its
  // manner in the middle of a visit. While it is quiet the pager isn't called at all. Otherwise
  // the pager chooses, and as its first page is road.lamppost too, the usual words about the lamp
  // are still among what can be heard.
  lamppost: () => (isQuiet() ? road.lamppost() : scarves()),
  ...machines,
  ...notes,
  doginfo: kept('brumewick_vesto', posts.doginfo, 'The board says: IF YOU CAN READ THIS, YOU ARE STANDING STILL.'),
  s_dogstandA: kept('brumewick_dogs', posts.s_dogstandA, 'The board says: TARRAK, SEVEN TO FOUR.'),
  s_dogstandB: kept('brumewick_dogs', posts.s_dogstandB, 'TARRELINA, SEVEN TO FOUR, says the board.'),
  s_doghouse: kept('brumewick_greatdog', posts.s_doghouse, 'GREATDOG, says the door. The blanket is cold.'),
};
