/*
 * Gathers what can be read in two houses, on a diary and on a sofa into one table of functions by
 * key. The kitchen and the cousin's room are described as data that sights turns into functions.
 * The kitchen's functions are then wrapped, so that a fire can replace their text. That is decided
 * at each reading, so the same key can answer differently before and during the fire.
 */
import { instance } from '#framework';
import { look, notice, sights, tell } from '../lines';
import { visited } from '../visit/host';

/** Nereth's kitchen, in which everything is ready for a fight. */
const kitchen = sights({
  k_sink: {
    rescued: 'Two cups in the sink. You wash one. You leave the other. It looks happy.',
    usual: ['Two clean cups in the sink.', 'One has surrendered its handle.'],
  },
  k_bonedrawer: {
    rescued: 'One bone is left. You put it where a dog can reach it.',
    usual: ['A drawer full of bones, for the guards.', 'Osbrick asked her to label it.'],
    again: 'GUARDS, says the label. NOT OSBRICK.',
  },
  k_stove: {
    rescued: 'The stove is off. You check again. It is still off.',
    remark: ['smirkHappy', 'She can boil water from across the room. Not on purpose.'],
    usual: 'The stove has only one setting: MORE.',
  },
  k_otherdrawer: {
    rescued: 'Forks, knives, spoons. She took the spear.',
    usual: ['Forks, knives, spoons, and a spear.', 'The spear is in the fork section.'],
  },
  k_fridge: {
    rescued: 'The fridge hums a march. You close it.',
    usual: ['The fridge is held shut by a belt.', 'Something in it is doing push-ups.'],
    again: 'You count along. Forty. You are a little ashamed.',
  },
  k_window: {
    rescued: 'You look out, as she did. You would have seen you coming, too.',
    usual: ['From this window she can see anybody who comes up the path.', 'There is a nose print on it.'],
  },
  k_closet: visited.closet,
  k_glass: visited.glass,
  k_piano: {
    rescued: 'The last verse is there now. You play one note of it.',
    usual: ["There's a song on the piano, with forty verses.", 'Verse forty-one is a coffee stain.'],
    again: 'The song is called HOW IT ENDS.',
  },
});

/** The room that Wendimoop left because it was too quiet. He wrote down how quiet. */
const cousin = sights({
  wendibed: {
    rescued: 'You make the bed. Somebody may come home.',
    usual: 'The ghost from next door still makes this bed every day.',
  },
  wenditv: {
    rescued: 'You switch the television on. It is him, on every channel.',
    usual: ['A very clean television.', 'Except where he pressed his face against it.'],
  },
  wendiwindow: {
    rescued: 'You wave. There is nobody there to wave back. You wave longer.',
    usual: ['A card in the window says: SHOW AT FOUR.', 'It faces the yard.'],
  },
  wendiposter: {
    rescued: 'A poster. He has signed it, to himself.',
    usual: ['He drew this poster himself, star and audience.', 'The audience took him much longer.'],
    again: 'You find the ghost from next door. Front row.',
  },
  wendicouch: {
    rescued: 'You clap once. It gets out of hand.',
    usual: ['A red couch, for the audience.', 'Only one end has ever been sat on.'],
  },
});

/**
 * Keeps the lines and calls notice only when the page is read, not when the module loads.
 */
const page =
  (...lines: string[]) =>
  () =>
    notice(...lines);

/**
 * The diary's own words carry quotation marks inside the string. The second line of wendibook6 has
 * none, because there the narrator speaks again.
 */
const diary = {
  wendibook1: page('A diary. "Sang for the snails today. The snails left early. It took them an hour."'),
  wendibook2: page('"My cousin says he likes it quiet. I said: so do I. I said it very loudly."'),
  wendibook3: page('"Met a lizard who builds bodies. She asked what I would like. I made a list."'),
  wendibook4: page('"The list: legs. A voice. Lights. More lights. A way to turn off the lights."'),
  wendibook5: page("\"I can't tell him. He'd say it was fine, and then he'd write a song about it.\""),
  wendibook6: page(
    '"I locked my door so nobody sees it\'s empty."',
    'On the last page is the phone number of the ghost next door.',
  ),
};

/** What has become of it all since dinner. */
const burning = {
  k_sink: 'The sink is on fire. It takes it personally.',
  k_bonedrawer: 'The bones for the guards are well done. So there is a dinner after all.',
  k_stove: 'The stove still says MORE.',
  k_otherdrawer: 'Forks, knives, spoons, and a spear. They are all one piece now.',
  k_fridge: 'The belt around the fridge holds. Whatever trains in there is sweating at last.',
  k_window: 'She always watches the path from here. Tonight she forgot.',
  k_closet: 'Nine suits of armor. The one that breathes has gone for water.',
};

/**
 * Without a k_flamer in the main layer the chain ends in undefined, which counts as no fire. An
 * alpha of 0 counts as none, too, while 0.1 is already a fire, so the texts change as soon as the
 * flames begin to show.
 */
const isBurning = () => Boolean(instance('main', 'k_flamer')?.object.alpha.value);

/**
 * Fire comes before everything that sights would choose, and seen is not called then. A key
 * without an entry in burning keeps its text even in the fire: k_sink changes, k_glass and k_piano
 * do not. Object.fromEntries forgets the names of the keys, so the cast restores them, and it
 * holds because each key of kitchen is carried over unchanged.
 */
export const houses = {
  ...(Object.fromEntries(
    Object.entries(kitchen).map(([key, seen]) => [
      key,
      () => (isBurning() && key in burning ? tell(burning[key as keyof typeof burning]) : seen()),
    ]),
  ) as typeof kitchen),
  ...cousin,
  ...diary,
  sullicouch: () => look('The far end of the sofa is worn.', 'Tonight there are people at both ends.'),
};
