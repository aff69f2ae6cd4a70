/*
 * Describes runs of the game as partial saves, with flags under `b` and numbers under `n`, and
 * lists them with a label each. The points of the plot and the outcomes are taken by name from the
 * game's story, so mainly plain counts are written out here. States with a name of their own are
 * used again in the list, so a change to one also changes its row. `SAVE` is imported only as a
 * type, and loading this doesn't load the save.
 */
import type { SAVE } from '#game/save';
import { at, evening, judged, outcome } from '#game/story';

/**
 * Mind the two fields called `bad_lizard`: here it is a number under `n`, while the row about
 * Tessop's warning sets a flag of that name under `b`.
 */
export const killer = {
  b: { genocide: true, oops: true },
  n: { bad_lizard: judged.killer, kills_wastelands: 16, plot: at.tessop },
};
/**
 * Has the same two counts of 24 as the plain villain in the list, but adds the friendship flag and
 * a `plot_date`.
 */
const rival = {
  b: { nereth_respecc: true, oops: true },
  n: { bully: 24, plot: at.secondCorridorEnd, plot_date: evening.captainEnd, state_halcyra_basebully: 24 },
};
/**
 * The total of 30 covers the 13 and 11 listed by area, which make 24, and leaves 6 without a
 * place. The two inner objects share no key, so neither overwrites anything of the other.
 */
export const dead = {
  n: {
    ...{
      bad_lizard: judged.threat,
      kills: 30,
      kills_brumewick: 13,
      kills_foundry: 11,
      plot: at.tessop,
      state_brumewick_dogs: outcome.brumewick_dogs.killed,
    },
    ...{
      state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
      state_brumewick_vesto: outcome.brumewick_vesto.killed,
      state_foundry_fexa: outcome.foundry_fexa.killed,
      state_foundry_nereth: outcome.foundry_nereth.killed,
    },
  },
};

/** Tessop has turned away, and nobody has been warned. */
export const captainDead = {
  n: {
    bad_lizard: judged.suspect,
    plot: at.lastShow,
    state_foundry_nereth: outcome.foundry_nereth.killed,
  },
};

/** Runs in which Halcyra speaks differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: at.captain } }],
  ['after a first blow', { b: { oops: true }, n: { bad_lizard: judged.suspect, plot: at.craftShowEnd } }],
  [
    'to a villain',
    { b: { bullied_rg03: true, oops: true }, n: { bully: 24, plot: at.tessop, state_halcyra_basebully: 24 } },
  ],
  ['to a villain whom the captain is friends with', rival],
  [
    'without the spider, and with a graduate',
    { b: { colleg: true }, n: { plot: at.secondCorridorEnd, state_foundry_tibbra: outcome.foundry_tibbra.killed } },
  ],
  [
    'after Bimm has been let down',
    {
      b: { f_state_bimm_betray: true },
      n: { plot: at.secondCorridorEnd, state_wastelands_sullimoop: outcome.wastelands_sullimoop.struckSulking },
    },
  ],
  [
    'with the captain left in the heat',
    { n: { plot: at.tessop, state_foundry_nereth: outcome.foundry_nereth.leftLying } },
  ],
  ['with nobody but the captain dead', captainDead],
  ['with many dead', dead],
  [
    'with nobody left',
    { b: { oops: true }, n: { bad_lizard: judged.threat, kills: 10, kills_halcyra: 10, plot: at.secondGuards } },
  ],
  [
    'once Tessop has warned everybody',
    { b: { bad_lizard: true, oops: true }, n: { kills: 8, kills_halcyra: 8, plot: at.secondGuards } },
  ],
  ['with Tavrin along', killer],
  [
    'in the core, after a trip by boat',
    {
      b: { killed_somnard: true, killed_sorvak: true, ubershortcut: true },
      n: { bad_lizard: judged.suspect, plot: at.gunner },
    },
  ],
  ['after the last show', { n: { plot: at.coreEnd } }],
  [
    'after the last show of all',
    { b: { a_state_fishbetray: true, killed_vexalon: true, killed_zeffa: true }, n: { exp: 9, plot: at.coreEnd } },
  ],
  ['while everybody packs', { n: { plot: at.fieldOpen } }],
  ['on the way home', { b: { svr: true }, n: { plot: at.fieldOpen } }],
];
