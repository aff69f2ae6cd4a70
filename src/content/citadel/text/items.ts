/*
 * Describes the things a player can carry here, each through the shared builder for its kind:
 * `item`, `food`, `weapon` or `armor`. The foods found in a memory go through `copy`, which
 * derives most of their words from three strings, while the rest are written out. The finished
 * table is spread into the top level of `citadelText`, beside `a_citadel`, so its keys must not
 * meet those of `keys` or `opponents`.
 */
import { armor, food, item, weapon } from '#content/common/text/items';
import { think } from './lines';

/** What a memory hands out tastes of the word for it. */
const copy = (name: string, note: string, use: string) =>
  food({
    name: `Copy of ${name}`,
    short: name,
    note,
    use,
    spare: `${use} You were not hungry. It doesn't mind.`,
    drop: 'You put it down. It is still in your hand. Then it is not.',
  });

/**
 * From 'Rations' `copy` makes the name 'Copy of Rations' and the short name 'Rations'. Its `spare`
 * text repeats the `use` text and adds to it, so `use` has to be whole sentences that can be
 * followed by more. Foods give `use` as a bare string; the other kinds pass lines from `think`.
 */
export const items = {
  /** What one wears and holds in a memory. */
  i_archive: item({
    name: 'Copy',
    effect: 'AT 0, DF 0',
    note: 'It looks like yours. It weighs nothing.',
    use: think('You put on the same thing again.'),
    drop: 'You let go of it. It does not fall.',
  }),
  i_archive_berry: copy('Brumeberry', 'The cold arrives late.', 'You eat it. It tastes like blue.'),
  i_archive_candy: copy('Lamp Drop', 'It glows at the wrong end.', 'You eat it. It tastes like warm.'),
  i_archive_rations: copy('Rations', 'The ingredients are a poem.', 'You eat them. They rhyme.'),
  i_archive_tzn: copy('TZN Chew', 'It chews first.', 'You chew. It got there first.'),
  i_archive_frostello: copy('Frostello', 'It remembers being a person.', 'You eat it. A while later, it thanks you.'),
  i_archive_healpak: copy('Heal Pack', 'Somebody remembers it in great detail.', 'You open it. It was already open.'),
  i_big_dipper: weapon({
    name: 'Big Dipper',
    short: 'Big Ladle',
    note: 'It hits again if you press again.',
    use: think('You take the large ladle in both hands.'),
    drop: 'You lay it down, open side up.',
  }),
  i_heart_locket: armor({
    name: 'Heart Locket',
    short: 'Locket',
    note: 'It has room for two pictures. Both are missing.',
    use: think('You put the chain around your neck.'),
    drop: 'You shut it before you lay it down.',
  }),
  i_lumivet_tea: food({
    name: 'Lumivet Tea',
    short: 'Tea',
    note: 'Whoever made it stirred it for a long time.',
    use: 'You drink it in small sips. It is exactly right.',
    spare: 'You drink it slowly. There was no need. It was good.',
    drop: 'You pour it out for the flowers.',
  }),
};
