/*
 * Gives the things a player can carry their names, notes and lines for using and dropping them, as
 * a table keyed by item. Each entry goes through a helper for its kind, such as food, weapon or
 * armor. A food brings two wordings for being eaten, of which `spare` is written for somebody who
 * didn't need it. Where the words depend on a battle, on the save or on what minds reports, `use`
 * is a function, so that the answer is worked out at the moment of use and not when the module
 * loads.
 */
import { armor, eat, edible, food, item, minds, type Words, weapon } from '#content/common/text/items';
import { battler, choicer } from '#framework';
import { SAVE } from '#game/save';
import { tell, think } from './lines';

/**
 * Builds one of the three comics. The number goes into the effect, so 'One' becomes "One of
 * three". In a battle, use returns the lines of `unread`; outside one it returns an empty array,
 * so no words come from here. `unread` is a function because the second comic passes its own,
 * which looks at the save and may end in a choice. Pick admits only the three texts that differ,
 * since effect and use are set here.
 */
const comic = (
  number: string,
  words: Pick<Words, 'name' | 'note' | 'drop'>,
  unread = () => think('No time to read.'),
) => item({ ...words, effect: `${number} of three`, use: () => (battler.active ? unread() : []) });

export const items = {
  i_candy: food({
    name: 'Lamp Drop',
    note: 'It glows a little, from habit.',
    use: 'You let the Lamp Drop melt.',
    spare: 'You let it melt. You felt fine before, too.',
    drop: 'You put it where it can be seen.',
  }),
  i_chocolate: edible({
    name: 'Chocolate Bar',
    short: 'Chocolate',
    note: 'FOR WHOEVER LOOKS, it says.',
    // eat returns a function. It is called on the spot here, because its lines have to be spread
    // into a longer array; the Spacesuit has nothing to add and hands the function over as it is.
    // The line about the wrapper comes after the eating, and when minds says no, the empty array
    // adds nothing.
    use: () => [
      ...eat({ use: 'You eat the bar, row by row.', spare: "You eat the bar. You weren't hungry. It was there." })(),
      ...(minds('reactChocolate') ? tell('Morvena knows the wrapper. She wrote on it. You looked.') : []),
    ],
    drop: 'You put it down, wrapper up.',
  }),
  i_delta: food({
    name: 'Delta Wafer',
    note: "It snaps in three. You can't eat one in secret.",
    use: 'You snap the wafer in three.',
    spare: 'You snap the wafer. You needed none of it.',
    drop: 'You let go of it. It takes its time.',
  }),
  i_halo: armor({
    name: 'Halo',
    note: 'Wire and gold paper. It has been applauded.',
    use: think('You put the hoop on. It tilts.'),
    drop: 'You hang it where the light is.',
  }),
  i_little_dipper: weapon({
    name: 'Little Dipper',
    short: 'Ladle',
    note: 'It would rather serve soup.',
    use: think('You take the ladle by the handle.'),
    drop: 'You lay it down, open side up.',
  }),
  i_nebblerA: comic('One', {
    name: 'Nebbler A',
    note: 'Nebbler misses the rocket.',
    drop: 'You leave it open, for the next reader.',
  }),
  i_nebblerB: comic(
    'Two',
    {
      name: 'Nebbler B',
      note: 'Nebbler gets a rocket. The wrong one.',
      drop: 'You put it down, out of the rain.',
    },
    // There is always time for a gum.
    () =>
      SAVE.data.b.stargum
        ? think('No time to read.')
        : [...tell("There's a piece of gum stuck to page one."), choicer.create('* (Chew it?)', 'Yes', 'No')],
  ),
  i_nebblerC: comic('Three', {
    name: 'Nebbler C',
    note: 'Nebbler is early. Nobody is there.',
    drop: 'You close it. He will wait.',
  }),
  i_pie: food({
    name: 'Pie',
    note: 'It was made before you were hungry.',
    use: 'You eat the pie, crust last.',
    spare: 'You eat the pie. You were full already. It was pie.',
    drop: 'You set it down. It is still warm.',
  }),
  i_pie2: food({
    name: 'Snail Pie',
    // Some languages have a longer name for it, and a shorter one for battles.
    short: 'Snail Pie',
    note: 'They were asked first.',
    use: 'You eat the pie. You take your time.',
    spare: "You eat the pie. You didn't need it. Neither did the snails.",
    drop: 'You set it down. It will not go far.',
  }),
  i_pie3: food({
    name: 'Smashed Pie',
    note: 'It tastes the same upside down.',
    use: 'You eat it with a spoon.',
    spare: 'You eat it with a spoon. It could have waited.',
    drop: 'You put the bowl down. Gently, this time.',
  }),
  i_pie4: food({
    name: 'Cold Pie',
    note: 'Somebody sat beside it for a while.',
    use: 'You eat it cold.',
    spare: "You eat it cold. You weren't even hungry.",
    drop: 'You sit beside it for a while. Then you go.',
  }),
  i_snails: food({
    name: 'Breakfast Snails',
    short: 'Snails',
    note: 'They were laid out in a smile.',
    use: 'You eat the smile from left to right.',
    spare: 'You eat the smile. You could have kept it.',
    drop: 'You put them down. They stay together.',
  }),
  i_soda: food({
    name: 'Soda',
    note: 'It was meant for a party.',
    use: 'You drink it before it calms down.',
    spare: "You drink it. You weren't thirsty. You hiccup.",
    drop: 'You stand the can upright.',
  }),
  i_spacesuit: edible({
    name: 'Spacesuit',
    note: 'You can eat the lining. It says so on the lining.',
    use: eat({ use: 'You eat the lining. Oats.', spare: 'You eat the lining. You were full. Oats.' }),
    drop: 'You fold the sleeves.',
  }),
  i_spanner: item({
    name: 'Spanner',
    effect: 'Size 10',
    note: 'The handle has worn to fit your hand.',
    // Three results: an empty array when minds says yes, and otherwise one thought for a battle or
    // another for any other time. The test of minds has to come first, or the child's own thought
    // would be returned along with her remark.
    use() {
      // Morvena has something to say to it herself.
      if (minds('reactSpanner')) return [];
      return think(
        battler.active ? 'You hold it up. It is not that kind of problem.' : 'You look for a loose bolt. There is one.',
      );
    },
    drop: 'You put it down. Your hand stays bent.',
  }),
  i_steak: food({
    name: 'Steak',
    note: 'The last one. It always is.',
    use: 'You eat the last steak.',
    spare: 'You eat the last steak. You were full already.',
    drop: 'You say goodbye to it. It is used to that.',
  }),
  i_water: food({
    name: 'Water',
    note: 'It tastes like nothing. It does that well.',
    use: 'You drink the water. All of it.',
    spare: "You drink the water. You weren't thirsty.",
    drop: 'You pour it out where something might grow.',
  }),
};
