import type { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Runs in which the Foundry speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: at.evening } }],
  [
    'after a first blow',
    { b: { oops: true }, n: { plot: at.quavra, state_brumewick_vesto: outcome.brumewick_vesto.killed } },
  ],
  [
    'with everybody chased away',
    { b: { bullied_osbrick: true, oops: true }, n: { bully: 24, bully_foundry: 11, plot: at.bimmHanging } },
  ],
  ['with Bimm, who has seen somebody die', { n: { kills: 1, plot: at.tibbra, state_foundry_bimmdeath: 1 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 11, kills_foundry: 11, plot: at.bimmHanging } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: at.firstBeams } }],
  [
    'to whoever has killed Osbrick',
    {
      b: { oops: true },
      n: { kills: 9, plot: at.bimmSpeaks, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
    },
  ],
  ['to whoever has killed thirty', { b: { oops: true }, n: { kills: 30, plot: at.bimmSpeaks } }],
  ['after the captain', { n: { plot: at.tessop, state_foundry_nereth: outcome.foundry_nereth.killed } }],
  ['to whoever has won her respect', { b: { nereth_respecc: true }, n: { bully: 12, plot: at.tessop } }],
  ['while everybody packs', { n: { plot: at.fieldOpen } }],
  ['on the way home', { b: { svr: true }, n: { plot: at.fieldOpen } }],
];
