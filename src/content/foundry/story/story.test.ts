/*
 * Runs the price, shop and report functions of the Foundry against tables of save states. Each row
 * is written into SAVE before the call, because the functions get no state as an argument and read
 * the save themselves.
 */
import { beforeEach, expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { armorprice } from '.';
import { osbricksReport } from './report';
import { tortoiseWares } from './wares';

beforeEach(() => {
  SAVE.ready = true;
});

test.each([
  [0, 9999],
  [1, 9000],
  [5, 5000],
  [6, 4500],
  [9, 3000],
  [10, 2800],
  [17, 1400],
  [19, 1100],
  [20, 1000],
  [25, 750],
  [40, 500],
])('after %d falls the armor costs %dG', (deaths, price) => {
  SAVE.flag.n._deaths = deaths;
  expect(armorprice()).toBe(price);
});

test.each([
  ['the better datapad is sold once', {}, ['padd', 55]],
  ['its copy afterwards', { b: { item_padd: true } }, ['padd_x', 45]],
  ['both for less while everybody packs', { n: { plot: at.fieldOpen } }, ['padd', 35]],
  [
    'a killer only gets the copy, at the full price',
    { b: { genocide: true }, n: { plot: at.fieldOpen } },
    ['padd_x', 45],
  ],
])('%s', (_, state, offer) => {
  // A row lists only what matters to it. The datapad comes first in tortoiseWares, so taking the
  // first ware relies on that order. In the third row the pair [55, 35] has to come out as 35.
  SAVE.state = state;
  const [{ item, price }] = tortoiseWares();
  expect([item, price]).toEqual(offer);
});

test.each([
  ['polite', {}],
  ['young', { b: { bullied_osbrick: true } }],
  ['alone', { n: { kills: 1, state_brumewick_vesto: outcome.brumewick_vesto.killed } }],
  ['stopped', { n: { kills: 13, kills_brumewick: 13 } }],
  // Deaths in the Foundry come after the report.
  ['polite', { n: { kills: 11, kills_foundry: 11 } }],
])('Osbrick has reported "%s" on a run with %o', (report, state) => {
  SAVE.state = { ...state, s: { room: 'f_battle' } };
  expect(osbricksReport()).toBe(report);
});
