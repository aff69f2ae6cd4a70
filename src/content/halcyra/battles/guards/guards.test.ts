/*
 * Plays whole fights against the two guards from short strings of deeds and looks at what is left:
 * who is alive, who can be spared, what the menu tells and what is saved. The dodging between
 * turns is replaced by a fixed gain, so the outcome depends on the deeds. A number after a deed is
 * the target, and without one the first guard is meant.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { content } from '#assets';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraText } from '../../text';
import { halcyraGroups, halcyraPatterns } from '..';

const { meet, play } = rehearse('a_rg2');
const { b_opponent_rg01: left } = halcyraText;

beforeEach(() => {
  // Two turns of tugging are enough.
  vi.spyOn(halcyraPatterns, 'rg').mockImplementation(async ({ grab }) => (grab ? 0.5 : 0));
});

test.each<[deeds: string, alive: number, sparable: boolean, status?: () => string[]]>([
  // By then it isn't news that the glove is loose.
  ['tug:1 check', 2, false, left.slippedStatus],
  ['tug:1 whisper', 2, false],
  ['tug:1 tug:1', 2, false, halcyraText.b_opponent_rg02.tugSuccessStatus],
  ['tug:1 tug:1 whisper:1 whisper', 2, true, left.happyStatus],
  ['tug:1 tug:1 whisper spare', 0, true],
  // Whoever strikes now kills, and the other one stays alone.
  ['tug:1 tug:1 whisper fight', 1, false, left.horrorStatus],
])('after "%s" there are %d guards', async (deeds, alive, sparable, status) => {
  const guards = meet(halcyraGroups.rg);
  await play(deeds);
  // The second guard is the one to look at: when the first is struck down after the confession,
  // the survivor loses the sparable mark that both had received.
  expect([battler.alive.length, guards[1].sparable]).toEqual([alive, sparable]);
  if (status) expect(battler.status()).toEqual(status());
  const { killed, spared } = outcome.halcyra_royalguards;
  expect(SAVE.data.n.state_halcyra_royalguards).toBe(alive === 1 ? killed : spared);
});

test('of a guard who is killed only dust is left', async () => {
  const [guard] = meet(halcyraGroups.rg);
  await content.ibcRoyalguardHurt.load();
  // With a single point left, one plain blow is enough to kill.
  guard.hp = 1;
  await play('fight');
  const { subcrop } = guard.figureAs(KintarAnimation);
  expect([guard.alive, subcrop.top > 0]).toEqual([false, true]);
});
