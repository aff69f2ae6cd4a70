/*
 * Each row puts a few numbers into the save and compares the whole order of remarks, written
 * without their common prefix.
 */
import { expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { rollCall } from './roll';

// The first row has 3 kills and still expects l and r, so Morvena must count on top of them:
// killCount() has to be 3 + 1.
test.for<[whom: string, n: object, remarks: string]>([
  [
    'only in the Outlands',
    { kills: 3, kills_wastelands: 3, state_wastelands_morvena: outcome.wastelands_morvena.killed },
    'b1 b1b b2 b2l b2r b3',
  ],
  ['evenly', { kills: 6, kills_wastelands: 2, kills_brumewick: 2, kills_foundry: 2 }, 'b1 b1a b2 b2o b2q2 b2t b3'],
  ['a single dog', { state_brumewick_vesto: outcome.brumewick_vesto.killed }, 'b1 b1a b2 b2k b2s b3'],
  [
    'all dogs but the Lesserdog',
    {
      state_brumewick_vesto: outcome.brumewick_vesto.killed,
      state_brumewick_dogs: outcome.brumewick_dogs.killed,
      state_brumewick_greatdog: outcome.brumewick_greatdog.killed,
    },
    'b1 b1a b2 b2u3 b2t b3',
  ],
])('the captain names whom she misses, after somebody has killed %s', ([, n, remarks]) => {
  SAVE.ready = true;
  // The state is replaced as a whole, so no row inherits deaths from the one before.
  SAVE.state = { n: { plot: at.bimmHanging, ...n } };
  expect(
    rollCall()
      .map(key => key.replace('nerethfinal2', ''))
      .join(' '),
  ).toBe(remarks);
});
