import type { SAVE } from '#game/save';

/** Runs in which the Outlands speak differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', {}],
  ['after a first blow', { b: { oops: true, w_state_riddleskip: true }, n: { plot: 8, state_wastelands_dummy: 1 } }],
  ['after three rude calls', { n: { cell_insult: 3, plot: 9.1, state_morvena_food: 4, state_wastelands_mash: 1 } }],
  ['after a death in the first lesson', { b: { oops: true }, n: { kills: 1, plot: 6, state_wastelands_tadrook: 5 } }],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 16, bully_wastelands: 16, plot: 12 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 16, plot: 12 } }],
  ['after a concert', { b: { sulli_performance: true, w_state_steak: true }, n: { plot: 8.2 } }],
  ['after the caretaker', { b: { oops: true }, n: { plot: 14, state_wastelands_morvena: 2 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 20 } }],
  ['on a visit', { b: { w_state_catnap: true }, n: { plot: 60 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { key_coffin: true, svr: true }, n: { plot: 72 } }],
];
