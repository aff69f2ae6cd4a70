import { beforeEach, expect, test, vi } from 'vitest';
import { roam } from '#content/common';
import { battler, player, type RoomKey } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { encounters as wilds } from './encounters';

const meetResidents = roam({ letter: 'w', ...wilds });

const encounter = vi.spyOn(battler, 'encounter').mockResolvedValue();

beforeEach(() => {
  encounter.mockClear();
  SAVE.ready = true;
  SAVE.state = {};
  game.movement = true;
});

test.each<[room: RoomKey, plot: number, place: { x: number; y: number }, encounters: number, met: boolean]>([
  ['w_annex', 5, { x: 0, y: 0 }, 3, true],
  ['w_annex', 8.1, { x: 0, y: 0 }, 0, false],
  ['w_courtyard', 5.4, { x: 0, y: 0 }, 0, false],
  // Before a riddle is solved, one comes at most, and only near the way in.
  ['w_puzzle1', 5, { x: 80, y: 160 }, 0, true],
  ['w_puzzle1', 5, { x: 80, y: 160 }, 1, false],
  ['w_puzzle1', 5, { x: 100, y: 160 }, 0, false],
  ['w_puzzle1', 5.1, { x: 100, y: 160 }, 1, true],
  ['w_moopy', 6, { x: 0, y: 0 }, 0, false],
])('in %s at %d, at %o after %d others, somebody comes: %s', (room, plot, place, encounters, met) => {
  game.room = room;
  player.position.set(place);
  Object.assign(SAVE.data.n, { encounters, plot, steps: 1000 });
  // An answer keeps what the step would have set off from happening as well.
  expect(Boolean(meetResidents())).toBe(met);
  expect(encounter).toHaveBeenCalledTimes(Number(met));
});
