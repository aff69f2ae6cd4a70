/*
 * Checks in which rooms, at which point of the plot and at which x somebody attacks the player on
 * the road. The battle itself is replaced by a spy, so that only the decision of `meetResidents`
 * counts.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { roam } from '#content/common';
import { battler, player, type RoomKey } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { encounters as wilds } from './encounters';

const meetResidents = roam({ letter: 's', ...wilds });
const encounter = vi.spyOn(battler, 'encounter').mockResolvedValue();

/**
 * A run that counts as warned: it opens `s_osbrick` before its plot value is reached, and closes
 * the whole road from `at.greatdog` on.
 */
const killer = { b: { genocide: true, oops: true }, n: { kills_wastelands: 16 } };

beforeEach(() => {
  encounter.mockClear();
  SAVE.ready = true;
  game.movement = true;
});

test.each<[room: RoomKey, plot: number, x: number, run: object, met: boolean]>([
  // Where a scene is still to come, nobody gets in its way.
  ['s_gribb', at.gribb, 300, {}, false],
  ['s_gribb', at.crossroads, 300, {}, true],
  ['s_gribb', at.crossroads, 200, {}, false],
  ['s_osbrick', at.brothers, 200, {}, false],
  ['s_osbrick', at.brothers, 200, killer, true],
  ['s_puzzle1', at.dogCouple, 100, {}, true],
  ['s_puzzle1', at.dogCouple, 300, {}, false],
  // The ice-cream cart keeps the peace.
  ['s_lesser', at.crossword, 200, {}, false],
  ['s_lesser', at.crossword, 200, killer, true],
  ['s_greater', at.greatdog, 200, {}, true],
  ['s_greater', at.greatdog, 200, killer, false],
  ['s_start', at.maze, 200, {}, false],
])('in %s at %d and x %d, in the run %o, somebody comes: %s', (room, plot, x, run, met) => {
  // Three rows share `killer`, so each works on a copy that the writes below can't carry over to
  // the next.
  SAVE.state = structuredClone(run);
  game.room = room;
  player.position.set({ x, y: 100 });
  Object.assign(SAVE.data.n, { encounters: 0, plot, steps: 1000 });
  expect(Boolean(meetResidents())).toBe(met);
});
