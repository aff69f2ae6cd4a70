import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import '../..';
import { halcyraGroups, halcyraPatterns } from '..';
import { graphMetadata } from './ratings';
import { showNotes } from './vars';

const { meet, take } = rehearse('a_core_battle');

const doomed = { bad_lizard: 2, kills: 12, state_halcyra_basekill: 3 };

/** What happens to the player while the host performs. */
let happening = () => {};

beforeEach(() => {
  happening = () => {};
  vi.spyOn(halcyraPatterns, 'vexalon2').mockImplementation(async () => happening());
  SAVE.state = { n: { hp: 20, plot: 68 } };
  Object.assign(graphMetadata, { eventQueue: [], ratingsbase: 4000, ratingsboost: 0, ratingsgain: -0.1 });
});

const isHit = () => void events.fire('hurt', undefined as never, 1, false);

test.each<[what: string, deeds: string, scores: number[], happening?: () => void]>([
  ['a pose that they have just seen', 'pose pose scream pose', [100, -40, 400, -40]],
  ['the same thing all evening', 'scream scream scream scream', [400, -40, -100, -100]],
  ['a new thing to wear, and the same again', 'item/visor item/visor item/corndog', [400, -40]],
  ['a spanner, twice', 'item/spanner item/spanner', [400, -40]],
  ['a villain who is hit twice', 'heel', [240, 120], () => [isHit(), isHit()]],
  ['a villain who gets away', 'heel', [-120]],
  ['somebody who is hit without a word', 'check', [40], isHit],
])('the audience sees %s', async (_, deeds, scores, during = () => {}) => {
  happening = during;
  meet(halcyraGroups.vexalon3);
  const noted = vi.spyOn(graphMetadata.eventQueue, 'push');
  await take(deeds.replace(/\S+/g, '$&:1'));
  expect(noted.mock.calls.map(([{ score }]) => score)).toEqual(scores);
});

test.each([
  [1, 13_900, true],
  [1, 14_100, false],
  [12, 12_100, false],
  [18, 9900, true],
  [18, 10_100, false],
])('after turn %i a rating of %i lets the host stay: %s', async (turn, rating, stays) => {
  SAVE.flag.b.legs = true;
  const [, host] = meet(halcyraGroups.vexalon3);
  showNotes(host).turns = turn - 1;
  graphMetadata.ratingsbase = rating;
  await take('check:1');
  expect([host.alive, SAVE.flag.b.legs, SAVE.data.n.state_vexalon_ratings > 9000]).toEqual([stays, stays, !stays]);
});

test.each([
  [8, 400],
  [4, 325],
  [2, 231.25],
  [0, 100],
])('%i cables bring him back to %i HP', async (wires, hp) => {
  SAVE.state = { n: { ...doomed, hp: 20, plot: 68 } };
  const [, host] = meet(halcyraGroups.vexalon5);
  Object.assign(showNotes(host), { finalthreat: true, wires });
  // The weakest blow there is.
  vi.spyOn(battler.stat.monsterdef, 'compute').mockReturnValue(1e6);
  host.hp = 101;
  await take('fight:1');
  expect(host.hp).toBe(hp);
});
