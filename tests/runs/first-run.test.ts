/*
 * Hands `play` one complete run as a plan and then looks at what is left in the store. The plan
 * sets a general intent, tactics for single opponents, the areas in order with the saved values
 * expected after each, and the ending.
 */
import { afterAll, expect, test } from 'vitest';
import { at, evening, outcome } from '#game/story';
import { closeBrowser } from '../driver';
import * as brumewick from '../story/brumewick';
import * as citadel from '../story/citadel';
import * as ending from '../story/ending';
import * as foundry from '../story/foundry';
import * as halcyra from '../story/halcyra';
import * as outlands from '../story/outlands';
import { play } from '../story/run';

afterAll(closeBrowser);

test('whoever plays for the first time kills a dog and a singer, misses an evening, and is called on the way home', async () => {
  const store = await play({
    name: 'Joel',
    intent: 'spare',
    tactics: {
      // The tactic for a single opponent goes before the general intent, so these two are killed
      // in a run that otherwise spares.
      lesserdog: you => you.fight('kill'),
      quavra: you => you.fight('kill'),
      nereth: foundry.runAway,
      vexalon1: halcyra.perform,
      vexalon2: halcyra.perform,
    },
    areas: [
      [[...outlands.road, outlands.meetGribb], { kills: 0 }],
      [brumewick.road, { state_brumewick_lesserdog: outcome.brumewick_lesserdog.killed }],
      [[...foundry.road, foundry.leaveFoundry], { plot_date: evening.osbrickEnd }],
      [
        [...halcyra.road, halcyra.passFighters, halcyra.endShow],
        { state_halcyra_corepath_warrior: outcome.halcyra_corepath_warrior.switched },
      ],
      [citadel.road, { plot: at.judgement }],
    ],
    ending: ending.flyAlone,
  });
  // The keys of the store are made of the namespace, a letter for the kind of value, and the name.
  expect(store['DEDUZOREV:s:neutral_unique']).toContain('light_');
});
