import { cf2_state } from '../../story/archive';
import { resident, tell, think } from '../lines';
import { perseverance } from './guests';

/** When the house has gone. */
const LAST = 6;

/** What a thing has come to, each time the corridor has been walked round. In the end it's gone. */
const aging =
  (...ages: string[][]) =>
  (): string[] =>
    ages[cf2_state.time] ?? [];

/** It grows while everything else goes. */
const tree = aging(
  tell('A rain boot, full of dirt. Somebody wrote on it: NOT YET.'),
  tell('Something has come up. It is as long as a thumb, and very proud.'),
  tell('It has three leaves. Somebody gave each of them a name.'),
  tell('The plant is as high as your chin. The boot still fits.'),
  tell('It is taller than you. There is a bud on it, and the bud hums.'),
  tell('Its buds are lanterns. They came on when the lamps went out.'),
  tell('A tree, in a boot. It has grown one lantern for each year.', 'It is the last light in the corridor.'),
);

/** A corridor that ends where it begins, and what it does to a yard. */
export const loop = {
  overworld: {
    /** It stands on the floor. */
    cf2_year: (): string => ['TODAY', 'IN 1 YEAR'][cf2_state.time] ?? `IN ${cf2_state.time} YEARS`,
    cf2_bench0: tell('A bench. Something is under it.'),
    cf2_bench1: think('You take a Copy of Heal Pack.'),
    cf2_bench2: tell('A bench. There is a clean square in the dust.'),
    cf2_bench3: tell("You can see it, but you can't reach it. It isn't there yet, or anymore."),
    cf2_key1: think('You take a key. There is a little ghost on it.'),
    cf2_key2: tell('The box is empty. You have the key.'),
    cf2_moopdoor: tell('There is a note on the door: "Locked. The key is somewhere safe. Later."'),
  },
  trivia: {
    cf2_perseverance: () =>
      perseverance(
        cf2_state.key
          ? "...and you've got the key! His door was still there today. And then..."
          : cf2_state.time === LAST
            ? '...and there is the box. It was there the whole time, behind the house. Open it!'
            : '...and his key is behind this house. One day the house will be gone. I have time.',
      ),
    cf2_boot: () =>
      cf2_state.key && cf2_state.time === 0
        ? tell('A rain boot, full of dirt. You know what will become of it.')
        : tree(),
    cf2_marks: aging(
      tell('Two lines on the wall: ME, and PLANT.'),
      tell('The pink lines say ME. The green ones say PLANT.'),
      tell('The green lines climb. The pink ones are all at the same height.'),
      tell('Four pink lines, at the same height. Nobody grows while they sleep.'),
      tell('This year, the plant has caught up. Somebody drew a small cup for it.'),
      tell('The plant has won. The pink lines keep going anyway.'),
      tell('Seven pink lines, at the same height. Beside the last one, it says: AND THEN.'),
    ),
    cf2_tallies: tell(
      'Days, in bundles of five. They were behind the house the whole time.',
      'The last bundle was just started.',
    ),
    cf2_hopscotch: tell("Seven squares, in chalk. The last one is right at the ghost's door."),
    cf2_otherboot: tell('The other boot. Somebody kept it dry, in case the first one comes home.'),
    cf2_sign: tell('THIS CORRIDOR IS SIX YEARS LONG, says the sign.', 'Somebody keeps writing the year on the floor.'),
    cf2_moopextra: tell('A new half of a house. The door was in the old half.'),
    cf2_bb3: aging(
      resident('My neighbor is a ghost. He writes songs.', "He's home. He locked up and put the key away for later."),
      resident("He has pushed something against the door. He'd like to be missed first."),
      resident("You can see through his house now. It's good. It was dark in there."),
    ),
    cf2_web: aging(
      tell('Six cakes, wrapped in silk.'),
      tell('Five cakes, wrapped in silk.'),
      tell('Four cakes, wrapped in silk.'),
      tell('Three cakes, wrapped in silk. They are getting stale.'),
      tell('Two cakes. The silk is a different color now.'),
      tell('One cake. It has been kept for you.'),
    ),
    cf2_quiethouse: aging(
      tell('A quiet house. Six names on the doorbell.', 'Inside, everybody says "shh" at once.'),
      tell('A quiet house. Five names on the doorbell.', 'Somebody inside is packing. Quietly.'),
      tell('A quiet house. Four names on the doorbell.'),
      tell('A quiet house. Three names on the doorbell.', 'Something square is behind it. You never noticed.'),
      tell('A quiet house. You can see a box through the wall.'),
      tell('One name on the doorbell. By now there is more box than house.'),
    ),
    cf2_spidertable: aging(
      tell('A table, set for five spiders. They hang above it and wait for the sixth.'),
      tell('A table, set for five. The soup has a skin.'),
      tell('A table, set for five. Somebody moved the spoons.'),
      tell('A table. The spiders still wave when you come near.'),
      tell('Most of a table. They wave more slowly.'),
      tell('A tablecloth, keeping its shape.'),
    ),
    cf2_ficus: aging(
      tell('A potted plant. It has just been watered.'),
      tell('A potted plant. It was watered last year.'),
      tell('A potted plant. It remembers water.'),
      tell('Half a potted plant.'),
      tell('A pot. It misses its plant.'),
      tell('You water the place where a plant was.'),
    ),
    cf2_cooler: aging(
      [
        ...tell("A cooler. Somebody in it won't stop talking."),
        ...perseverance("...so I kept walking, and it got later and later. I wasn't tired at all."),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance("...and after one lap the ghost's door was blocked. It's only free at the very start."),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance('...and I went around again, and people had started to move out.'),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance("...and then his house was gone. I didn't stop. Nothing stays gone if you walk back."),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance('...and the fourth time I could reach under the bench. Eat something. Walk on.'),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance('...and in the yard, behind the quiet house, there was a box. Not yet, it said.'),
      ],
      [
        ...tell('The cooler keeps talking.'),
        ...perseverance('...and the sixth time it opened. So I took the key and walked all the way back.'),
      ],
    ),
  },
};
