/*
 * Gives `play` the longest of plans, with visits, the archive and the way home added to the roads,
 * and checks the flag that is left at the end. The order of the areas matters, because each begins
 * in the state in which the one before it left the save. The archive must leave 6, one for each
 * scene in `archive.memories`.
 */
import { afterAll, expect, test } from 'vitest';
import { at, evening, outcome } from '#game/story';
import { closeBrowser } from '../driver';
import * as archive from '../story/archive';
import * as brumewick from '../story/brumewick';
import * as citadel from '../story/citadel';
import * as ending from '../story/ending';
import * as foundry from '../story/foundry';
import * as halcyra from '../story/halcyra';
import * as outlands from '../story/outlands';
import { play } from '../story/run';

afterAll(closeBrowser);

test('whoever hurts nobody, and visits everybody, brings the other child home', async () => {
  // Sparing is the general rule, and the tactics cover opponents that need something else, such as
  // running away or performing.
  const store = await play({
    name: 'Ode',
    intent: 'spare',
    tactics: {
      morvena: outlands.callHome,
      nereth: foundry.runAway,
      vexalon1: halcyra.perform,
      vexalon2: halcyra.perform,
    },
    areas: [
      [
        [...outlands.road, outlands.readDiary, outlands.meetGribb],
        { kills: 0, state_wastelands_morvena: outcome.wastelands_morvena.unhurt },
      ],
      [brumewick.road, { plot_date: evening.osbrickEnd }],
      [
        [...foundry.road, foundry.followCaptain, foundry.visitCaptain, foundry.leaveFoundry],
        { plot_date: evening.captainEnd },
      ],
      [
        [...halcyra.road, halcyra.lightLamps, halcyra.endShow],
        { state_halcyra_corepath_puzzle: outcome.halcyra_corepath_puzzle.switched },
      ],
      [[...citadel.road, citadel.stay], { plot: at.offer }],
      [archive.memories, { state_citadel_archive: 6 }],
      [[ending.callFriends, ending.fetchTavrin, ending.walkHome, ending.flyHome], { plot: at.fieldOpen }],
    ],
    ending: ending.goOut,
  });
  // Flags are stored as text too, so this is the word "true" and not a boolean.
  expect(store['DEDUZOREV:b:true_reset']).toBe('true');
});
