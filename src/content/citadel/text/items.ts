import { food, item } from '#content/common/text/items';
import { think } from './lines';

/** What a memory hands out tastes of the word for it. */
const copy = (hp: number, name: string, note: string, use: string) =>
  food(hp, {
    name: `Copy of ${name}`,
    short: name,
    note,
    use,
    spare: `${use} You were not hungry. It doesn't mind.`,
    drop: 'You put it down. It is still in your hand. Then it is not.',
  });

export const items = {
  /** What one wears and holds in a memory. */
  i_archive: item({
    name: 'Copy',
    effect: 'AT 0, DF 0',
    note: 'It looks like yours. It weighs nothing.',
    use: think('You put on the same thing again.'),
    drop: 'You let go of it. It does not fall.',
  }),
  i_archive_berry: copy(3, 'Brumeberry', 'It is cold a moment later.', 'You eat it. It tastes of blue.'),
  i_archive_candy: copy(4, 'Lamp Drop', 'It glows at the wrong end.', 'You eat it. It tastes of warm.'),
  i_archive_rations: copy(5, 'Rations', 'The list of contents is a poem.', 'You eat them. They rhyme.'),
  i_archive_tzn: copy(6, 'TZN Chew', 'It chews first.', 'You chew. It was there before you.'),
  i_archive_frostello: copy(7, 'Frostello', 'It remembers being a person.', 'You eat it. It says thank you, late.'),
  i_archive_healpak: copy(8, 'Heal Pack', 'Somebody has thought hard about it.', 'You open it. It was open already.'),
  i_big_dipper: item({
    name: 'Big Dipper',
    short: 'Big Ladle',
    effect: 'AT 15',
    note: 'It hits again if you press again.',
    use: think('You take the large ladle in both hands.'),
    drop: 'You lay it down, open side up.',
  }),
  i_heart_locket: item({
    name: 'Heart Locket',
    short: 'Locket',
    effect: 'DF 15',
    note: 'There is room for two pictures in it. It has none.',
    use: think('You put the chain around your neck.'),
    drop: 'You shut it before you lay it down.',
  }),
  i_lumivet_tea: food(99, {
    name: 'Lumivet Tea',
    short: 'Tea',
    note: 'Whoever made it has stirred it for a long time.',
    use: 'You drink it in small sips. It is exactly right.',
    spare: 'You drink it slowly. There was no need. It was good.',
    drop: 'You pour it out for the flowers.',
  }),
};
