import { KintarValueRandom } from '#engine/core';

/** The random streams of the game's logic, saved with the game. What is only seen or heard leaves them alone. */
export const rng = {
  attack: new KintarValueRandom(),
  battle: new KintarValueRandom(),
  dialogue: new KintarValueRandom(),
  overworld: new KintarValueRandom(),
  pattern: new KintarValueRandom(),
};
