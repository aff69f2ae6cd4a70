import type { SAVE } from '#game/save';

export const killer = { b: { genocide: true, oops: true }, n: { bad_lizard: 3, kills_wastelands: 16, plot: 50 } };
const rival = {
  b: { nereth_respecc: true, oops: true },
  n: { bully: 24, plot: 59, plot_date: 2.1, state_halcyra_basebully: 24 },
};
export const dead = {
  n: {
    ...{ bad_lizard: 2, kills: 30, kills_brumewick: 13, kills_foundry: 11, plot: 50, state_brumewick_dogs: 2 },
    ...{ state_brumewick_osbrick: 1, state_brumewick_vesto: 2, state_foundry_fexa: 1, state_foundry_nereth: 2 },
  },
};

/** Runs in which Halcyra speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: 48 } }],
  ['after a first blow', { b: { oops: true }, n: { bad_lizard: 1, plot: 56 } }],
  ['to a villain', { b: { oops: true }, n: { bully: 24, plot: 50, state_halcyra_basebully: 24 } }],
  ['to a villain whom the captain is friends with', rival],
  ['without the spider, and with a graduate', { b: { colleg: true }, n: { plot: 59, state_foundry_tibbra: 1 } }],
  [
    'after Bimm has been let down',
    { b: { f_state_bimm_betray: true }, n: { plot: 59, state_wastelands_sullimoop: 2 } },
  ],
  ['with the captain left in the heat', { n: { plot: 50, state_foundry_nereth: 1 } }],
  ['with many dead', dead],
  ['with nobody left', { b: { oops: true }, n: { bad_lizard: 2, kills: 10, kills_halcyra: 10, plot: 61 } }],
  ['with Tavrin along', killer],
  [
    'in the core, after a trip by boat',
    { b: { killed_somnard: true, killed_sorvak: true, ubershortcut: true }, n: { bad_lizard: 1, plot: 67.1 } },
  ],
  ['after the last show', { n: { plot: 68.1 } }],
  [
    'after the last show of all',
    { b: { a_state_fishbetray: true, killed_vexalon: true, killed_zeffa: true }, n: { exp: 9, plot: 68.1 } },
  ],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
];
