// The shortcut out of the waiting room leads past the Foundry and Halcyra. Gribb has kept the ticket for what was missed.
import { SAVE } from '#game/save';
import type { Facts } from './facts';
import { type Caller, click, gribb, osbrick, ring } from './lines';

/** How the player has treated those whom they did meet. */
function met({ guards, kills }: Facts): string[] {
  // The guard is asked about first, so this answer wins over everything below. With 5 guards and
  // 12 kills the player hears about the guard, and the wider count isn't mentioned. The cutoff is
  // the same 6 as in parade, which keeps Gribb and Osbrick telling one story later in the call.
  if (guards < 6)
    return gribb(
      ['normal', "the guard could tell them you're real. what's left of it."],
      ['normal', 'you skipped half the tour. the lake. the shows. lunch.'],
      ['blink', 'but you stopped for that.'],
      ['normal', "i'd have bought you lunch."],
    );
  // Reached with 6 guards or more. Whether anybody died is read from the save at the time of the
  // call, while kills only picks the wording: 3 gives "some can't anymore", and anything not above
  // 1 gives "one can't anymore".
  if (SAVE.data.n.exp > 0)
    return gribb(
      [
        'normal',
        kills > 1
          ? "people you met could tell them you're real. some can't anymore."
          : "people you met could tell them you're real. one can't anymore.",
      ],
      ['normal', 'you were in such a hurry. and you still made time for that.'],
      ['blink', 'i looked for a note. sorry, in a rush. something like that.'],
      ['normal', 'there was no note.'],
    );
  // Stands below the exp check on purpose of order: a player with both counts above 0 hears about
  // the dead, not about those who ran home. With 8 guards, exp 0 and bully 2, this is the answer.
  if (SAVE.data.n.bully > 0)
    return gribb(
      ['normal', "people you met could tell them you're real. but some ran home."],
      ['blink', 'you were in a hurry. then so were they.'],
      ['normal', 'i held the doors.'],
      ['wink', "i've never seen anybody get home that fast."],
    );
  // What remains once the three checks have failed. "Everybody you met is still around" holds only
  // because of them, so this can't move up. It also means met never returns without a line, and
  // the talk about the ticket has something to follow.
  return gribb(
    ['normal', 'everybody you met is still around. i checked. both ends.'],
    ['normal', "you just didn't say goodbye."],
    ['blink', "that's fine. i never say goodbye."],
    ['wink', "but i'm at work."],
  );
}

/** Osbrick had lined up the guard for the human. */
function parade({ guards }: Facts): string[] {
  // From 0 to 5 guards. Here met has already spoken of what's left of the guard, so Osbrick can
  // say he heard without explaining it.
  if (guards < 6)
    return [
      ...osbrick(['nervousLaugh', 'I WANTED YOU TO MEET THE GUARD!'], ['nervousSweat', 'THEN I HEARD THAT YOU DID.']),
      ...gribb(['blink', 'their bunks are empty. he makes the beds.'], ['wink', "he says it's in case of visitors."]),
    ];
  // This means 6 or 7, because lower counts have already returned. Put above the check for 6, it
  // would catch 3 guards as well and claim that most of them are still lined up.
  if (guards < 8)
    return [
      ...osbrick(['nervousLaugh', 'THE GUARD WAS LINED UP FOR YOU!'], ['nervousSweat', 'MOST OF IT STILL IS.']),
      ...gribb(
        ['blink', "he's left a gap in the row. so nobody has to move up."],
        ['wink', 'i told him it looks neat. it does.'],
      ),
    ];
  // From 8 up the row counts as whole. Each of the three endings lets Osbrick speak first and
  // Gribb last, so the tour can open with Osbrick again.
  return [
    ...osbrick(
      ['cutscene1', 'THE GUARD WAS LINED UP FOR YOU!'],
      ['nervousLaugh', 'IT STILL IS. I FORGOT TO TELL THEM.'],
    ),
    ...gribb(['wink', 'i sold them corn dogs. good week.']),
  ];
}

/** Osbrick has gone on building for a traveler who slept through the rest. Three of the puzzles can be done by phone. */
const tour: string[] = [
  ...osbrick(['isThatSo', 'I MADE NINE NEW PUZZLES. I BROUGHT THEM!']),
  ...gribb(['normal', "he's got them on a cart."]),
  ...osbrick(['cutscene1', 'PUZZLE ONE! TWO DOORS!'], ['isThatSo', 'ONE IS OPEN. WHICH DO YOU TAKE?']),
  ...gribb(['blink', '...'], ['normal', "it's a machine, bro."]),
  ...osbrick(['nyeh', 'CORRECT! THE OPEN ONE!']),
  ...gribb(['normal', "you're doing great so far."]),
  ...osbrick(['nervousLaugh', 'PUZZLE TWO HAS A FOUNTAIN. LISTEN!']),
  ...gribb(
    ['normal', "that's me. with a glass of water."],
    ['blink', "i've been the fountain since noon."],
    ['normal', 'before that i was the fog.'],
  ),
  ...osbrick(['whatchaGonnaDo', 'PUZZLE THREE! SPAGHETTI!']),
  ...gribb(['normal', "that one isn't a puzzle."]),
  ...osbrick(['isThatSo', 'THERE IS A PLATE ON THE ROAD. WHY IS IT COLD?'], ['nervousSweat', '...']),
  ...gribb(['blink', 'because nobody came by.']),
  ...osbrick(['cutscene1', 'CORRECT.']),
  ...gribb(
    ['normal', "let's stop there. he needs a break."],
    ['normal', "he's putting a blanket over the cart."],
    ['blink', 'six left. he wants to save those.'],
    ['normal', 'i asked what for. he looked at me like i was the puzzle.'],
  ),
  ...osbrick(['nervousLaugh', 'GOOD NIGHT, MACHINE! YOU DID VERY WELL!']),
  ...gribb(['normal', 'he means that.']),
];

/**
 * Picks one piece of advice, the first that fits, going from the heaviest case to the lightest.
 * The order carries the meaning, since several of the conditions can be true at once.
 */
function advice({ isFeared, kills }: Facts): string[] {
  // The same test that met makes, so the two agree on whether somebody died. An exp of exactly 0
  // counts as no.
  const hasKilled = SAVE.data.n.exp > 0;
  // Ten or more, feared or not. It has to come first: with 12 kills the later checks could match
  // too, and their advice is much milder. A count of 9 goes on to the next check.
  if (kills > 9)
    return gribb(
      ['normal', 'next time take the whole road. with your hands in your pockets.'],
      ['blink', "i'd walk behind you. not next to you."],
    );
  // Both at once, so it must stand above the two single checks. Either of those would take this
  // player and leave out half of the advice.
  if (isFeared && hasKilled)
    return gribb(
      ['normal', 'next time take the whole road. people will run. let them.'],
      ['blink', 'then sit down somewhere and wait till they come back.'],
    );
  // Feared, but with no exp: the pair above has already returned, so the advice is about shouting
  // and not about anything worse.
  if (isFeared)
    return gribb(
      ['normal', 'next time take the whole road. say hello before you shout.'],
      ['blink', "you'll see. most of them say it back."],
    );
  // Somebody died, yet isFeared is false by now and kills is at most 9.
  if (hasKilled)
    return gribb(
      ['normal', 'next time take the whole road. just walk on it.'],
      ['blink', "it's not a long list of rules. that's all of them."],
    );
  // Neither feared nor a killer. No condition is left to fail, so the call always has advice
  // before Gribb returns to the ticket.
  return gribb(
    ['normal', "next time take the whole road. there's a corn dog at the end."],
    ['wink', "two, if i'm awake."],
  );
}

/**
 * facts.morvena is asked twice and the second answer needs the first: without her there's a stain
 * on the ticket, and later the brother asks about it. With her there's no stain, and he reads the
 * ticket to her instead. The finding of the ticket brings Osbrick to the phone, so it stays ahead
 * of parade and tour. tour is one shared array, but spreading it copies its lines into a new list
 * for each call.
 */
export const light_ultra: Caller = facts => ({
  a: [
    ...ring,
    ...gribb(
      ['normal', 'hey. lost and found.'],
      ['laugh1', 'you left something here. about half the trip.'],
      ['wink', 'in at the waiting room, out at the king. neat.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', "i've got your ticket here. all areas. good for one trip."],
      ['normal', 'both ends are worn out. the middle is like new.'],
      ['blink', "i've never had one come back like that."],
    ),
    ...(facts.morvena ? [] : gribb(['blink', "there's a stain on it. from the outlands."])),
    ...gribb(
      ['normal', "the king's gone, by the way. he's flying six guests home."],
      ['wink', "so the big chair's free. people sit in it for a photo."],
      ['normal', 'two gold. three with the crown.'],
    ),
    ...(facts.isFeared
      ? gribb(
          ['normal', 'nobody sits there long. they think you might want it.'],
          ['blink', 'half of them never met you. they duck anyway.'],
        )
      : gribb(['normal', 'somebody asked me if the human was nice. i said: quick.'])),
    ...gribb(['normal', 'half the outpost thinks i made you up.'], ['blink', "i do make things up. so that's fair."]),
    ...met(facts),
    ...gribb(
      ['normal', 'so i was going to throw it out. your ticket, i mean.'],
      ['normal', 'then my brother found it in my pocket.'],
      ['blink', "i'm sorry about what comes next."],
    ),
    ...(facts.morvena
      ? gribb(
          ['normal', 'he read it to a lady in the outlands, over the phone.'],
          ['normal', 'she said: then the best part is still ahead of them.'],
        )
      : gribb(['normal', 'he asked about the stain. i said: soup.'])),
    ...osbrick(['whatchaGonnaDo', 'IS THAT MY HUMAN? FROM MY WAITING ROOM?']),
    ...gribb(['normal', "it's their machine."]),
    ...osbrick(['cutscene1', 'GOOD! A MACHINE DOES NOT RUN AWAY!']),
    ...gribb(['wink', 'go easy on it, bro.']),
    ...parade(facts),
    ...tour,
    ...advice(facts),
    ...gribb(
      ['normal', "your ticket's still good. it's behind the telescope."],
      ['normal', 'it never runs out. i wrote that on it myself.'],
      ['blink', "i've got a feeling you'll be back before i know it."],
      ['wink', "and then i won't know it."],
      ['normal', 'if a door says staff only, leave it shut.'],
      ['blink', "there's a broom in there. and behind the broom it's all over."],
    ),
    ...click,
  ],
});
