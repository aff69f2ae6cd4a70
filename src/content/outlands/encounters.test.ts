import { beforeEach, expect, test, vi } from 'vitest';
import { roam } from '#content/common';
import { battler, player, type RoomKey } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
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
  ['w_annex', at.onTheirOwn, { x: 0, y: 0 }, 3, true],
  ['w_annex', at.firstNight, { x: 0, y: 0 }, 0, false],
  ['w_courtyard', at.puzzle4, { x: 0, y: 0 }, 0, false],
  // Before a riddle is solved, one comes at most, and only near the way in.
  ['w_puzzle1', at.onTheirOwn, { x: 80, y: 160 }, 0, true],
  ['w_puzzle1', at.onTheirOwn, { x: 80, y: 160 }, 1, false],
  ['w_puzzle1', at.onTheirOwn, { x: 100, y: 160 }, 0, false],
  ['w_puzzle1', at.puzzle1, { x: 100, y: 160 }, 1, true],
  ['w_moopy', at.ghost, { x: 0, y: 0 }, 0, false],
])('in %s at %d, at %o after %d others, somebody comes: %s', (room, plot, place, encounters, met) => {
  game.room = room;
  player.position.set(place);
  Object.assign(SAVE.data.n, { encounters, plot, steps: 1000 });
  // A step handler that returns true keeps the step from setting off anything else.
  expect(Boolean(meetResidents())).toBe(met);
  expect(encounter).toHaveBeenCalledTimes(Number(met));
});
