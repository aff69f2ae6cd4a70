import { afterAll, expect, test } from 'vitest';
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
  const store = await play({
    name: 'Abel',
    intent: 'kill',
    rests: true,
    tactics: { vexalon2: halcyra.breakArmor },
    areas: [
      [[...outlands.road, outlands.meetGribb], { kills_wastelands: 16 }],
      [brumewick.road, { state_brumewick_osbrick: 1 }],
      [[...foundry.road, foundry.leaveFoundry], { state_foundry_nereth: 2 }],
      [[...halcyra.road, halcyra.passFighters, halcyra.endShow], { state_halcyra_corepath_warrior: 3 }],
      [citadel.road, { plot: 71.1 }],
    ],
    ending: ending.board,
  });
  expect(store['DEDUZOREV:n:genocide_milestone']).toBe('7');
});
