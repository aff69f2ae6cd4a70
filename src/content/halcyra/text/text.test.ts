import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '.';
import '..';

beforeEach(() => {
  SAVE.ready = true;
  // How many are left is asked for the area that the player is in.
  game.room = 'a_start';
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', { n: { plot: 48 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 10, kills_halcyra: 10, plot: 60 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 60 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
])('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = state;
  // Some say something else to whoever looks twice.
  expect([...slips(halcyraText), ...slips(halcyraText)]).toEqual([]);
});
