/*
 * Gives `play` the plan of a run that kills throughout and rests on the way, then checks the
 * milestone in the store. The areas are played in the order listed, each with the values that must
 * be saved by its end, and `ending.board` closes the run.
 */
import { afterAll, expect, test } from 'vitest';
import { at, milestone, outcome } from '#game/story';
import { closeBrowser } from '../driver';
import * as brumewick from '../story/brumewick';
import * as citadel from '../story/citadel';
import * as ending from '../story/ending';
import * as foundry from '../story/foundry';
import * as halcyra from '../story/halcyra';
import * as outlands from '../story/outlands';
import { play } from '../story/run';

afterAll(closeBrowser);

test('whoever kills everybody, and takes a break at every save point, gets to the ship', async () => {
  // Only one opponent needs a tactic of its own here; all others follow the intent.
  const store = await play({
    name: 'Abel',
    intent: 'kill',
    rests: true,
    tactics: { vexalon2: halcyra.breakArmor },
    areas: [
      [[...outlands.road, outlands.meetGribb], { kills_wastelands: 16 }],
      [brumewick.road, { state_brumewick_osbrick: outcome.brumewick_osbrick.killed }],
      [[...foundry.road, foundry.leaveFoundry], { state_foundry_nereth: outcome.foundry_nereth.killed }],
      [
        [...halcyra.road, halcyra.passFighters, halcyra.endShow],
        { state_halcyra_corepath_warrior: outcome.halcyra_corepath_warrior.switched },
      ],
      [citadel.road, { plot: at.offer }],
    ],
    ending: ending.board,
  });
  // The store holds text, so the number has to be turned into a string before it is compared.
  expect(store['DEDUZOREV:n:genocide_milestone']).toBe(String(milestone.shipReached));
});
