/*
 * Checks in which rooms, and from which point of the story on, a walk through the area leads to a
 * battle. Each row loads a run into the save, puts the player in a room and calls the roaming
 * check, while a spy stands in for the battle itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { roam } from '#content/common';
import { battler, type RoomKey } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { encounters as wilds } from './encounters';

const meetResidents = roam({ letter: 'f', ...wilds });
const encounter = vi.spyOn(battler, 'encounter').mockResolvedValue();

const killer = { b: { genocide: true, oops: true }, n: { kills_wastelands: 16 } };

beforeEach(() => {
  encounter.mockClear();
  SAVE.ready = true;
  game.movement = true;
});

// The last row is about the whole area: f_pacing is open by itself, but encounters end once the
// plot reaches bimmHanging.
test.each<[room: RoomKey, plot: number, run: object, met: boolean]>([
  // Where a scene is still to come, nobody gets in its way.
  ['f_fexa', at.evening, {}, false],
  ['f_fexa', at.fexa, {}, true],
  ['f_story1', at.secondBeams, {}, true],
  ['f_story1', at.secondBeams, killer, false],
  // The ice-cream cart keeps the peace.
  ['f_stand', at.telescope, {}, false],
  ['f_stand', at.telescope, killer, true],
  ['f_spear', at.thirdBeams, {}, false],
  ['f_pacing', at.thirdBeams, {}, true],
  ['f_pacing', at.bimmHanging, {}, false],
])('in %s at %d, in the run %o, somebody comes: %s', (room, plot, run, met) => {
  // Two rows share the killer object, so each test gets a copy that it can change.
  SAVE.state = structuredClone(run);
  game.room = room;
  Object.assign(SAVE.data.n, { encounters: 0, plot, steps: 1000 });
  expect(Boolean(meetResidents())).toBe(met);
});
