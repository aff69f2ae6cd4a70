import type { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Runs in which Brumewick speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: at.outlandsEnd } }],
  [
    'half way, after a first blow',
    {
      b: { flirt_osbrick: true, oops: true },
      n: { plot: at.chips, state_osbrick_spaghet: outcome.osbrick_spaghet.shared },
    },
  ],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 13, bully_brumewick: 13, plot: at.greatdog } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 13, kills_brumewick: 13, plot: at.greatdog } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: at.maze } }],
  [
    'with Osbrick dead',
    { b: { oops: true }, n: { kills: 1, plot: at.evening, state_brumewick_osbrick: outcome.brumewick_osbrick.killed } },
  ],
  [
    'with the captain dead',
    { b: { oops: true }, n: { kills: 1, plot: at.tessop, state_foundry_nereth: outcome.foundry_nereth.killed } },
  ],
  ['on television', { n: { plot: at.hotel, state_brumewick_vesto: outcome.brumewick_vesto.killed } }],
  ['while everybody packs', { n: { plot: at.fieldOpen } }],
  ['on the way home', { b: { svr: true }, n: { plot: at.fieldOpen } }],
];
