import type { SAVE } from '#game/save';
import { at, cup, judged, outcome } from '#game/story';

/** Runs in which the Citadel speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: at.longRide } }],
  ['after a first blow', { b: { oops: true }, n: { plot: at.kingWalks } }],
  [
    'with both brothers gone',
    {
      b: { oops: true },
      n: { exp: 500, kills: 30, plot: at.judgement, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
    },
  ],
  [
    'with a city that is afraid',
    { b: { oops: true }, n: { bad_lizard: judged.threat, exp: 3000, kills: 20, plot: at.kingWalks } },
  ],
  [
    'with Tavrin along',
    { b: { genocide: true, oops: true }, n: { bad_lizard: judged.killer, kills_wastelands: 16, plot: at.kingWalks } },
  ],
  ['by the shortcut', { b: { skeleton_key: true, ultrashortcut: true }, n: { plot: at.kingWalks } }],
  [
    'at the field, with friends who remember all of it',
    { b: { cell_mom: true, nereth_respecc: true }, n: { bully: 1, nereth_drink: cup.punch, plot: at.archiveEnd } },
  ],
  ['while everybody packs', { n: { plot: at.fieldOpen } }],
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
      n: { plot: at.fieldOpen },
    },
  ],
  ['on the way home', { b: { svr: true }, n: { plot: at.fieldOpen } }],
];
