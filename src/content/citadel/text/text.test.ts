import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
// Some who speak here are first heard there.
import { ca_state, cf2_state } from '../story';
import { citadelText } from '.';
import '../../foundry';
import '../../halcyra';
import '..';

beforeEach(() => {
  SAVE.ready = true;
  game.room = 'c_start';
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', { n: { plot: 69 } }],
  ['after a first blow', { b: { oops: true }, n: { plot: 70 } }],
  ['with both brothers gone', { b: { oops: true }, n: { exp: 500, kills: 30, plot: 71, state_brumewick_osbrick: 1 } }],
  ['with a city that is afraid', { b: { oops: true }, n: { bad_lizard: 2, exp: 3000, kills: 20, plot: 70 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { bad_lizard: 3, kills_wastelands: 16, plot: 70 } }],
  ['by the shortcut', { b: { skeleton_key: true, ultrashortcut: true }, n: { plot: 70 } }],
  [
    'at the field, with friends who remember all of it',
    { b: { cell_mom: true, nereth_respecc: true }, n: { bully: 1, nereth_drink: 1, plot: 71.2 } },
  ],
  ['while everybody packs', { n: { plot: 72 } }],
  [
    'with every secret told',
    {
      b: {
        c_state_secret1_used: true,
        c_state_secret2_used: true,
        c_state_secret3_used: true,
        c_state_secret5_used: true,
        f_state_bimm_betray: true,
      },
      n: { plot: 72 },
    },
  ],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
])('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = structuredClone(state);
  // Some say something else to whoever looks twice.
  expect([...slips(citadelText), ...slips(citadelText)]).toEqual([]);
});

test('so does what he says to somebody who has beaten him', () => {
  SAVE.state = { b: { oops: true }, n: { plot: 72 } };
  SAVE.flag.n.pacifist_marker_bully = 5;
  expect(slips(citadelText)).toEqual([]);
  delete (SAVE.flag.n as Partial<typeof SAVE.flag.n>).pacifist_marker_bully;
});

test('so does what changes as the years in the archive go by and its lift goes up', () => {
  SAVE.state = { n: { plot: 71.1 } };
  for (let step = 0; step < 10; step++) {
    cf2_state.time = Math.min(step, 6);
    ca_state.floor = step;
    expect(slips(citadelText.a_citadel)).toEqual([]);
  }
});
