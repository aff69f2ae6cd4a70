import type { SAVE } from '#game/save';

/** Runs in which Brumewick speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: 16 } }],
  [
    'half way, after a first blow',
    { b: { flirt_osbrick: true, oops: true }, n: { plot: 24, state_osbrick_spaghet: 1 } },
  ],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 13, bully_brumewick: 13, plot: 28 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 13, kills_brumewick: 13, plot: 28 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 20 } }],
  ['with Osbrick dead', { b: { oops: true }, n: { kills: 1, plot: 33, state_brumewick_osbrick: 1 } }],
  ['with the captain dead', { b: { oops: true }, n: { kills: 1, plot: 50, state_foundry_nereth: 2 } }],
  ['on television', { n: { plot: 66, state_brumewick_vesto: 2 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
];
