import type { SAVE } from '#game/save';

/** Runs in which the Foundry speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: 33 } }],
  ['after a first blow', { b: { oops: true }, n: { plot: 41, state_brumewick_vesto: 2 } }],
  [
    'with everybody chased away',
    { b: { bullied_osbrick: true, oops: true }, n: { bully: 24, bully_foundry: 11, plot: 46 } },
  ],
  ['with nobody left', { b: { oops: true }, n: { kills: 11, kills_foundry: 11, plot: 46 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 36 } }],
  ['to whoever has killed Osbrick', { b: { oops: true }, n: { kills: 9, plot: 47, state_brumewick_osbrick: 1 } }],
  ['to whoever has killed thirty', { b: { oops: true }, n: { kills: 30, plot: 47 } }],
  ['after the captain', { n: { plot: 50, state_foundry_nereth: 2 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
];
