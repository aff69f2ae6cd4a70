import { battler, choicer } from '#framework';
import { SAVE } from '#game/save';
import { tell, think } from './lines';

interface Words {
  name: string;
  /** What the narrow list in a battle has room for. */
  short?: string;
  /** What it does, as a number. */
  effect: string;
  /** Why one would keep it. */
  note: string;
  use: string[] | (() => string[]);
  drop: string;
}

/** When everybody has gone ahead, or been left behind, only the number counts. */
const isBleak = () => SAVE.data.b.svr || SAVE.data.b.ufokinwotm8;

const item = ({ drop, effect, name, note, short = name, use }: Words) => ({
  name,
  battle: { name: short, description: `${effect}. ${note}` },
  info: () => (isBleak() ? think(`${effect}.`) : tell(`"${name}" (${effect})\n* ${note}`)),
  use,
  drop: think(drop),
});

const food = (hp: number, { use, ...words }: Omit<Words, 'effect' | 'use'> & { use: string }) =>
  item({ ...words, effect: `${hp} HP`, use: think(use) });

const comic = (
  number: string,
  words: Pick<Words, 'name' | 'note' | 'drop'>,
  unread = () => think('No time to read.'),
) => item({ ...words, effect: `${number} of three`, use: () => (battler.active ? unread() : []) });

/** Whether somebody in the battle has an opinion on what is used. */
const minds = (mark: string) => battler.active && battler.opponents.some(({ metadata }) => metadata[mark]);

export const items = {
  i_candy: food(10, {
    name: 'Lamp Drop',
    note: 'It glows a little, from habit.',
    use: 'You let the Lamp Drop melt.',
    drop: 'You put it where it can be seen.',
  }),
  i_chocolate: item({
    name: 'Chocolate Bar',
    short: 'Chocolate',
    effect: '19 HP',
    note: 'FOR WHOEVER LOOKS, it says.',
    use: () => [
      ...think('You eat the bar, row by row.'),
      ...(minds('reactChocolate') ? tell('Morvena knows the wrapper. That is her handwriting. You looked.') : []),
    ],
    drop: 'You put it down, wrapper up.',
  }),
  i_delta: food(5, {
    name: 'Delta Wafer',
    note: 'It snaps. The next moments do, too.',
    use: 'You snap the wafer in three.',
    drop: 'You let go of it. It takes its time.',
  }),
  i_halo: item({
    name: 'Halo',
    effect: 'DF 3',
    note: 'Wire and gold paper. It has been clapped at.',
    use: think('You put the hoop on. It tilts.'),
    drop: 'You hang it where the light is.',
  }),
  i_little_dipper: item({
    name: 'Little Dipper',
    short: 'Ladle',
    effect: 'AT 3',
    note: 'It would rather serve soup.',
    use: think('You take the ladle by the handle.'),
    drop: 'You lay it down, open side up.',
  }),
  i_nebblerA: comic('One', {
    name: 'Nebbler A',
    note: 'Nebbler misses the rocket.',
    drop: 'You leave it open, for the next one.',
  }),
  i_nebblerB: comic(
    'Two',
    {
      name: 'Nebbler B',
      note: 'Nebbler gets the rocket. It is another one.',
      drop: 'You put it down. It has been through rain.',
    },
    // There is always time for a gum.
    () =>
      SAVE.data.b.stargum
        ? think('No time to read.')
        : [...tell('A piece of gum sticks to page one.'), choicer.create('* (Chew it?)', 'Yes', 'No')],
  ),
  i_nebblerC: comic('Three', {
    name: 'Nebbler C',
    note: 'Nebbler is early. Nobody is there.',
    drop: 'You close it. He will wait.',
  }),
  i_pie: food(99, {
    name: 'Pie',
    note: 'It was made before you were hungry.',
    use: 'You eat the pie, crust last.',
    drop: 'You set it down. It is still warm.',
  }),
  i_pie2: food(99, {
    name: 'Snail Pie',
    note: 'They were asked first.',
    use: 'You eat the pie. You take your time.',
    drop: 'You set it down. It will not go far.',
  }),
  i_pie3: food(69, {
    name: 'Smashed Pie',
    note: 'It tastes the same from above.',
    use: 'You eat it with a spoon.',
    drop: 'You put the bowl down. Gently, this time.',
  }),
  i_pie4: food(39, {
    name: 'Cold Pie',
    note: 'Somebody sat beside it for a while.',
    use: 'You eat it cold.',
    drop: 'You sit beside it for a while. Then you go.',
  }),
  i_snails: food(19, {
    name: 'Breakfast Snails',
    short: 'Snails',
    note: 'They were laid out in a smile.',
    use: 'You eat the smile from left to right.',
    drop: 'You put them down. They stay together.',
  }),
  i_soda: food(8, {
    name: 'Soda',
    note: 'It was meant for a party.',
    use: 'You drink it before it calms down.',
    drop: 'You stand the can upright.',
  }),
  i_spacesuit: item({
    name: 'Spacesuit',
    effect: '20 HP',
    note: 'The lining is a ration. It says so on the lining.',
    use: think('You eat the lining. Oats.'),
    drop: 'You fold the sleeves.',
  }),
  i_spanner: item({
    name: 'Spanner',
    effect: 'Size 10',
    note: 'The handle has worn to your hand.',
    use() {
      // She has something to say to it herself.
      if (minds('reactSpanner')) return [];
      return think(
        battler.active ? 'You hold it up. It is not that kind of problem.' : 'You look for a loose bolt. There is one.',
      );
    },
    drop: 'You put it down. Your hand stays bent.',
  }),
  i_steak: food(14, {
    name: 'Steak',
    note: 'The last one. It always is.',
    use: 'You eat the last steak.',
    drop: 'You say goodbye to it. It is used to that.',
  }),
  i_water: food(12, {
    name: 'Water',
    note: 'It tastes of nothing, very well.',
    use: 'You drink the water. All of it.',
    drop: 'You pour it out where something might grow.',
  }),
};
