/*
 * Plays turns of Vexalon's last show and checks what they leave behind: scores for the audience,
 * wishes in the menu, his HP, the saved flags and the end of the fight. A test first settles
 * SAVE.state, then calls meet to bring on a group, then bends the host or his notes, and last
 * calls take with deeds written as name and target. That order matters because the group's init
 * and createHost lay down the opening values, which would overwrite earlier ones. The vexalon2
 * pattern is replaced by happening, so a test decides what befalls the player during it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { events, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, judged } from '#game/story';
import { halcyraGroups, halcyraPatterns } from '..';
import { dancerOf } from './figure';
import { graphMetadata } from './ratings';
import { showNotes } from './vars';

const { meet, take } = rehearse('a_core_battle');

const doomed = { bad_lizard: judged.threat, kills: 12, state_halcyra_basekill: 3 };

/** What happens to the player while the host performs. */
let happening = () => {};

beforeEach(() => {
  happening = () => {};
  // The arrow looks up happening when the pattern runs, not now, so a test may still exchange it
  // after this setup.
  vi.spyOn(halcyraPatterns, 'vexalon2').mockImplementation(async () => happening());
  SAVE.state = { n: { hp: 20, plot: at.lastShow } };
  // A fresh queue keeps the scores of one test out of the next.
  Object.assign(graphMetadata, { eventQueue: [], ratingsbase: 4000, ratingsboost: 0, ratingsgain: -0.1 });
});

const isHit = () => void events.fire('hurt', undefined as never, 1, false);

// Scores stand in the order they are queued. In the first row a new pose brings 100, its
// repetition costs 40, the scream brings 400, and the pose still counts as seen afterwards. A row
// may list fewer scores than deeds: the third item adds none.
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
  // The spy sits on this one array. The graph empties it with splice, which keeps the array, so
  // pushes after a drain are still noted.
  const noted = vi.spyOn(graphMetadata.eventQueue, 'push');
  // Adds the target to every deed: "pose scream" becomes "pose:1 scream:1". Place 0 holds the
  // empty opponent, so the host is 1.
  await take(deeds.replace(/\S+/g, '$&:1'));
  expect(noted.mock.calls.map(([{ score }]) => score)).toEqual(scores);
});

test('the host shows with his arms what he means', () => {
  const [, host] = meet(halcyraGroups.vexalon3);
  typer.fire('header', 'a.la/5');
  // The pose is the figure's metadata object itself, so whatever is written to one can be read
  // from the other.
  expect(dancerOf(host).pose.leftArmIndex).toBe(5);
});

/** All that the menu could tell after a deed. */
async function wishesAfter(deed: string): Promise<string> {
  const tellNext = vi.spyOn(battler, 'tellNext');
  // Spying again on a method already spied on gives back the same mock, with its old calls.
  // Without this, a second call in one test would also return the wishes of the first.
  tellNext.mockClear();
  await take(deed);
  return tellNext.mock.calls.flatMap(([lists]) => lists.flatMap(list => list())).join();
}

test('nobody asks a villain to limp, or to become one', async () => {
  SAVE.state = { n: { hp: 1, plot: at.lastShow, state_halcyra_basebully: 24 } };
  meet(halcyraGroups.vexalon3);
  const wishes = await wishesAfter('check:1');
  expect(wishes).toMatch('boo you');
  expect(wishes).not.toMatch(/pose|no villain/);
});

test('whoever has struck the host is villain enough', async () => {
  const [, host] = meet(halcyraGroups.vexalon3);
  host.hp--;
  const wishes = await wishesAfter('check:1');
  expect(wishes).toMatch('You hit the host');
  expect(wishes).not.toMatch('no villain');
});

test('nobody misses a villain whom they have just seen', async () => {
  meet(halcyraGroups.vexalon3);
  expect(await wishesAfter('heel:1')).not.toMatch('no villain');
  // Comes second on purpose: the wish returns once a turn without heel has followed.
  expect(await wishesAfter('check:1')).toMatch('no villain');
});

// The rating that ends the show sinks with the turns: between 13,900 and 14,100 after the first,
// between 9,900 and 10,100 after the eighteenth.
test.each([
  [1, 13_900, true],
  [1, 14_100, false],
  [12, 12_100, false],
  [18, 9900, true],
  [18, 10_100, false],
])('after turn %i a rating of %i lets the host stay: %s', async (turn, rating, stays) => {
  SAVE.flag.b.legs = true;
  const [, host] = meet(halcyraGroups.vexalon3);
  // One short, since the deed below completes the turn.
  showNotes(host).turns = turn - 1;
  graphMetadata.ratingsbase = rating;
  await take('check:1');
  expect([host.alive, SAVE.flag.b.legs, SAVE.data.n.state_vexalon_ratings > 9000]).toEqual([stays, stays, !stays]);
});

// The values fit 100 + 300 × (1 − (1 − wires / 8)²). Two cables give 1 − 0.75² = 0.4375, hence
// 231.25, so the first cables cut cost him least.
test.each([
  [8, 400],
  [4, 325],
  [2, 231.25],
  [0, 100],
])('%i cables bring him back to %i HP', async (wires, hp) => {
  SAVE.state = { n: { ...doomed, hp: 20, plot: at.lastShow } };
  const [, host] = meet(halcyraGroups.vexalon5);
  Object.assign(showNotes(host), { finalthreat: true, wires });
  // The weakest blow there is.
  vi.spyOn(battler.stat.monsterdef, 'compute').mockReturnValue(1e6);
  host.hp = 101;
  await take('fight:1');
  expect(host.hp).toBe(hp);
});

test.each([
  [7, 'Seven'],
  [5, 'Five'],
  [1, 'One'],
  [0, 'Nothing repairs'],
])('after a cut that leaves %i cables the menu counts as many', async (wires, words) => {
  SAVE.state = { n: { ...doomed, hp: 20, plot: at.lastShow } };
  const [, host] = meet(halcyraGroups.vexalon5);
  Object.assign(showNotes(host), { wires });
  await take('check:1');
  expect(battler.status().join()).toMatch(words);
});

const killer = {
  b: { genocide: true },
  n: { bad_lizard: judged.killer, hp: 20, kills_wastelands: 16, plot: at.lastShow },
};

test.each<[where: string, group: 'vexalon2' | 'vexalon3' | 'vexalon5', state: typeof SAVE.state, killed: boolean]>([
  ['before an audience', 'vexalon3', { b: { a_state_wendimoop: true }, n: { hp: 20, plot: at.lastShow } }, true],
  ['on his cables', 'vexalon5', { n: { ...doomed, hp: 20, plot: at.lastShow } }, false],
  ['in his armor', 'vexalon2', killer, false],
])('the last blow %s ends the show', async (_, group, state, killed) => {
  SAVE.state = state;
  // In his armor he is the only opponent and has index 0; the other groups put the empty one
  // before him.
  const target = group === 'vexalon2' ? 0 : 1;
  const over = vi.fn();
  // Must listen before the blow falls, or the exit would go by unheard.
  void events.on('exit').then(over);
  const host = meet(halcyraGroups[group])[target];
  showNotes(host).ap = 1;
  host.hp = 1;
  await take(`fight:${target}`);
  expect(over).toHaveBeenCalled();
  // His cousins no longer wait for him with supper, which the flag in the middle tells.
  expect([SAVE.data.b.killed_vexalon, SAVE.data.b.a_state_wendimoop, SAVE.data.n.exp]).toEqual([killed, false, 3000]);
});

test.each(['vexalon2', 'vexalon3'] as const)('a deep thought leaves %s as it was', async group => {
  SAVE.state = group === 'vexalon2' ? killer : SAVE.state;
  const target = group === 'vexalon2' ? 0 : 1;
  const host = meet(halcyraGroups[group])[target];
  const { figure } = host;
  // Copied before the item is used, to compare the figure's later tint with it.
  const { tint } = figure;
  await take(`item/epiphany:${target}`);
  expect([host.alive, host.sparable, figure.tint, host.container.x]).toEqual([true, false, tint, 160]);
});
