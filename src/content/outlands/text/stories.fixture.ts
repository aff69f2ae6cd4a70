import type { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Runs in which the Outlands speak differently. */
export const stories: readonly [story: string, state: typeof SAVE.state][] = [
  ['at first', {}],
  [
    'after a first blow',
    {
      b: { oops: true, w_state_riddleskip: true },
      n: { plot: at.bedroom, state_wastelands_dummy: outcome.wastelands_dummy.struck },
    },
  ],
  [
    'after three rude calls',
    {
      n: {
        cell_insult: 3,
        plot: at.breakfast,
        state_morvena_food: outcome.morvena_food.taken,
        state_wastelands_mash: outcome.wastelands_mash.early,
      },
    },
  ],
  [
    'after a death in the first lesson',
    { b: { oops: true }, n: { kills: 1, plot: at.ghost, state_wastelands_tadrook: outcome.wastelands_tadrook.killed } },
  ],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 16, bully_wastelands: 16, plot: at.secondAlley } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 16, plot: at.secondAlley } }],
  ['after a concert', { b: { sulli_performance: true, w_state_steak: true }, n: { plot: at.morning } }],
  [
    'after the caretaker',
    { b: { oops: true }, n: { plot: at.caretaker, state_wastelands_morvena: outcome.wastelands_morvena.killed } },
  ],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: at.maze } }],
  ['on a visit', { b: { w_state_catnap: true }, n: { plot: at.priceShowEnd } }],
  ['while everybody packs', { n: { plot: at.fieldOpen } }],
  ['on the way home', { b: { key_coffin: true, svr: true }, n: { plot: at.fieldOpen } }],
];
