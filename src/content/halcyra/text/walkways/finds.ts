// What there is to take on the way up, to drink, and to throw away.
import { isPacking, isRescue, isTavrinAlong } from '#content/common/story/run';
import { beside } from '#content/common/text/sights';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { ask, dark, look, notice, tell, think } from '../lines';

/** What the bins outside the laboratory are full of. */
const waste: Readonly<Record<string, string>> = {
  a_elevator5: "It's full of tickets for yesterday.",
  s_gribbcloset: "It's full of sick notes. All of them are for today.",
};

/**
 * Plain lines are stored as they are. Entries that ask something, or that depend on the run, are
 * functions, so that they are worked out when the player gets there.
 */
export const finds = {
  gear: {
    noequip: think('You put it away for later.'),
    // The question is built on each call. The line for a full bag, sonic2, is a separate entry,
    // and nothing here checks for room in the bag.
    sonic1: () => ask(think('You got the Sonic Scarf. It flutters without any wind.'), 'Put it on?'),
    sonic2: think('Your bag is full. The scarf stays, and waves.'),
    tablaphone1: () => ask(think("You got the Tablaphone. It's as big as a pan."), 'Hold it like a shield?'),
    tablaphone2: think('Your bag is full. The Tablaphone stays here.'),
  },

  overworld: {
    // Rescue comes before company, and company before packing, so the first that holds sets the
    // description. Every branch ends in the same question, so the two replies below have to fit
    // all of them.
    exofountain1: () => {
      if (isRescue()) return ask(think('The fountain. It still runs.'), 'Drink?');
      if (isTavrinAlong())
        return ask(beside('exofountain', ['plain', 'He smiles at everybody. Even at us.']), 'Drink?');
      return ask(
        isPacking()
          ? tell('A fountain with a golden Vexalon. Somebody packed his arms in newspaper.')
          : look('A fountain with a golden Vexalon on top.', 'A sign says: DRINK ME. TELL YOUR FRIENDS.'),
        'Drink?',
      );
    },
    exofountain2a: think('You leave the water to him.'),
    // The applause is left out after oops or during a rescue. The empty list adds nothing when
    // spread, so the player then reads only the line about HP.
    exofountain2b: () => [
      ...think('You drink. HP full.'),
      ...(SAVE.data.b.oops || isRescue() ? [] : tell('Far away, nine people clap.')),
    ],

    recycler: pager.create(
      0,
      () => {
        // The same order as at the fountain: rescue, then company, then packing.
        if (isRescue()) return think('A bin. You fold the paper next to it.');
        if (isTavrinAlong()) return dark(['plain', 'Everything they throw away here comes back.']);
        // Only in ordinary play does the room matter. In a_elevator5 the bin holds yesterday's
        // tickets; a room that is not listed in waste falls back to the plans for a better bin.
        return isPacking()
          ? tell("The bin is empty. They're taking the good mistakes with them.")
          : look('A recycling bin.', waste[game.room] ?? "It's full of plans for a better bin.");
      },
      () => {
        if (isRescue()) return think('A bin.');
        // On this page oops shortens the text as well, though the page before does not look at it.
        if (isTavrinAlong() || SAVE.data.b.oops) return tell('A bin.');
        return tell("You look for something to throw in. You're keeping all of it.");
      },
    ),
    recyclerX: think('You pour out the water and drop the cup in.', 'The bin says thank you. It gargles.'),

    // Packing has no line of its own here, so the fridge then reads as it does on an ordinary day.
    doublefridge1: () => {
      if (isRescue()) return think('A fridge with two doors. Both are cold.');
      if (isTavrinAlong()) return beside('doublefridge', ['plain', 'Two doors. She hoped for company.']);
      return look('A fridge with two doors.', 'One says FOOD. The other says NOT FOOD.');
    },
    doublefridge2: () => ask(notice("Behind the door that says NOT FOOD, there's an orange soda."), 'Take it?'),
    doublefridge3: think('Your bag is full. The soda goes back to NOT FOOD.'),
    doublefridge4: think('You got the Orange Soda.'),
    doublefridge5: think('You close both doors. Something inside says "phew."'),
  },
};
