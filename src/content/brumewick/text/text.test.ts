import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { brumewickText } from '.';
import '..';

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', { n: { plot: 16 } }],
  [
    'half way, after a first blow',
    { b: { flirt_osbrick: true, oops: true }, n: { plot: 24, state_osbrick_spaghet: 1 } },
  ],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 13, bully_brumewick: 13, plot: 28 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 13, kills_brumewick: 13, plot: 28 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 20 } }],
  ['with Osbrick dead', { b: { oops: true }, n: { kills: 1, plot: 33, state_brumewick_osbrick: 1 } }],
  ['on television', { n: { plot: 66, state_brumewick_vesto: 2 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
])('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  // Who is left is asked of the area in which the player is.
  SAVE.state = { ...state, s: { room: 's_town1' } };
  // Whoever asks again hears something else.
  for (let time = 0; time < 3; time++) expect(slips(brumewickText)).toEqual([]);
});
