/*
 * Tells how a corridor and the things in it change with cf2_state.time, a count that starts at 0
 * for today. Most things here that age are built by one helper, which keeps their texts in order
 * and hands back a function that looks up the current time when called. The lists differ in
 * length: those of the plant, the marks and the cooler reach 6, others stop at 5, and the neighbor
 * in cf2_bb3 stops at 2. Past its last entry a thing gives an empty list, which is how it
 * vanishes, so a shorter list is meant and needs no padding.
 */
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
  think('A rain boot, full of dirt. Somebody wrote on it: NOT YET.'),
  think('Something has come up. It is as long as a thumb, and very proud.'),
  think('It has three leaves. Somebody gave each of them a name.'),
  think('The plant is as high as your chin. The boot still fits.'),
  think('It is taller than you. There is a bud on it, and the bud hums.'),
  think('Its buds are lanterns. They came on when the lamps went out.'),
  think('A tree, in a boot. It has grown one lantern for each year.', 'It is the last light in the corridor.'),
);

/** A corridor that ends where it begins, and what it does to a yard. */
export const loop = {
  overworld: {
    /** The year, which is written on the floor. */
    cf2_year: (): string => ['TODAY', 'IN 1 YEAR'][cf2_state.time] ?? `IN ${cf2_state.time} YEARS`,
    cf2_bench0: think('A bench. Something is under it.'),
    cf2_bench1: think('You take a Copy of Heal Pack.'),
    cf2_bench2: think('A bench. There is a clean square in the dust.'),
    cf2_bench3: think("You can see it, but you can't reach it. It isn't there yet, or anymore."),
    cf2_key1: think('You take a key. There is a little ghost on it.'),
    cf2_key2: think('The box is empty. You have the key.'),
    cf2_moopdoor: think('There is a note on the door: "Locked. The key is somewhere safe. Later."'),
  },
  trivia: {
    // The key is tested first, so once it is held the time no longer matters, and she says the
    // same at 0 as at 6. Without it, only a time of exactly 6 points to the box; at 5 she still
    // talks of waiting for the house to go. That number has to stay one past the last entry of
    // cf2_quiethouse, whose six texts cover 0 to 5, or she would announce the box while the house
    // still has something to say. Each branch yields one sentence, and the call around them gives
    // it her voice.
    cf2_perseverance: () =>
      perseverance(
        cf2_state.key
          ? "...and you've got the key! His door was still there today. And then..."
          : cf2_state.time === LAST
            ? '...and there is the box. It was there the whole time, behind the house. Open it!'
            : '...and his key is behind this house. One day the house will be gone. I have time.',
      ),
    // Wraps the plant's own function to make one exception: back at time 0 with the key in hand,
    // the boot gets a text that knows the future. Both conditions are needed. At 0 without the
    // key, the lookup gives the first entry, the boot marked NOT YET; at 3 with the key, it gives
    // the fourth, where the plant is chin-high. The lookup has to be called here, since handing it
    // back uncalled would give the reader a function where a list is expected. It reads the time
    // again by itself, so nothing is passed on.
    cf2_boot: () =>
      cf2_state.key && cf2_state.time === 0
        ? think('A rain boot, full of dirt. You know what will become of it.')
        : tree(),
    cf2_marks: aging(
      think('Two lines on the wall: ME, and PLANT.'),
      think('The pink lines say ME. The green ones say PLANT.'),
      think('The green lines climb. The pink ones are all at the same height.'),
      think('Four pink lines, at the same height. Nobody grows while they sleep.'),
      think('This year, the plant has caught up. Somebody drew a small cup for it.'),
      think('The plant has won. The pink lines keep going anyway.'),
      think('Seven pink lines, at the same height. Beside the last one, it says: AND THEN.'),
    ),
    cf2_tallies: think(
      'Days, in bundles of five. They were behind the house the whole time.',
      'The last bundle was just started.',
    ),
    cf2_hopscotch: think("Seven squares, in chalk. The last one is right at the ghost's door."),
    cf2_otherboot: think('The other boot. Somebody kept it dry, in case the first one comes home.'),
    cf2_sign: think('THIS CORRIDOR IS SIX YEARS LONG, says the sign.', 'Somebody keeps writing the year on the floor.'),
    cf2_moopextra: think('A new half of a house. The door was in the old half.'),
    cf2_bb3: aging(
      resident('My neighbor is a ghost. He writes songs.', "He's home. He locked up and put the key away for later."),
      resident("He has pushed something against the door. He'd like to be missed first."),
      resident("You can see through his house now. It's good. It was dark in there."),
    ),
    cf2_web: aging(
      think('Six cakes, wrapped in silk.'),
      think('Five cakes, wrapped in silk.'),
      think('Four cakes, wrapped in silk.'),
      think('Three cakes, wrapped in silk. They are getting stale.'),
      think('Two cakes. The silk is a different color now.'),
      think('One cake. It has been kept for you.'),
    ),
    // It speaks for itself.
    cf2_quiethouse: aging(
      tell("I'm a quiet house. Six names on the doorbell.", 'Inside, everybody says "shh" at once.'),
      tell("I'm a quiet house. Five names on the doorbell.", 'Somebody inside is packing. Quietly.'),
      tell("I'm a quiet house. Four names on the doorbell."),
      tell("I'm a quiet house. Three names on the doorbell.", 'Something square is behind me. You never noticed.'),
      tell("I'm a quiet house. You can see a box through my wall."),
      tell("One name on the doorbell. By now I'm more box than house."),
    ),
    cf2_spidertable: aging(
      think('A table, set for five spiders. They hang above it and wait for the sixth.'),
      think('A table, set for five. The soup has a skin.'),
      think('A table, set for five. Somebody moved the spoons.'),
      think('A table. The spiders still wave when you come near.'),
      think('Most of a table. They wave more slowly.'),
      think('A tablecloth, keeping its shape.'),
    ),
    cf2_ficus: aging(
      think('A potted plant. It has just been watered.'),
      think('A potted plant. It was watered last year.'),
      think('A potted plant. It remembers water.'),
      think('Half a potted plant.'),
      think('A pot. It misses its plant.'),
      think('You water the place where a plant was.'),
    ),
    cf2_cooler: aging(
      [
        ...think("A cooler. Somebody in it won't stop talking."),
        ...perseverance("...so I kept walking, and it got later and later. I wasn't tired at all."),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance("...and after one lap the ghost's door was blocked. It's only free at the very start."),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance('...and I went around again, and people had started to move out.'),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance("...and then his house was gone. I didn't stop. Nothing stays gone if you walk back."),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance('...and the fourth time I could reach under the bench. Eat something. Walk on.'),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance('...and in the yard, behind the quiet house, there was a box. Not yet, it said.'),
      ],
      [
        ...think('The cooler keeps talking.'),
        ...perseverance('...and the sixth time it opened. So I took the key and walked all the way back.'),
      ],
    ),
  },
};
