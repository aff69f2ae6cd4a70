import { beforeEach, expect, test } from 'vitest';
import { music } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { game, rooms } from '#game/core';
import type { RoomKey } from '#game/core/room-keys';
import { ZorvaneRoom } from '#game/records';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { antiAteThreshold, ateThreshold } from './population';
import { roomKills } from './room-kills';
import { world } from './world';

/** A story: the room that the player is in, and what the save says. */
function tell(room: string, n: Record<string, number> = {}, b: Record<string, boolean> = {}) {
  // The first letter of the room decides which area the counts are about.
  game.room = room as RoomKey;
  SAVE.state = { b, n, s: {} };
}

beforeEach(() => {
  SAVE.ready = true;
  game.music = null;
});

// An area is nearly empty with fewer than 6 left. In Brumewick 4 killed and 4 bullied leave 5, but
// 4 isn't more than 13 / 3, while 5 is. Nine bullied reach 26 / 3, but with one of them evacuated
// only 8 count. In the row for 'a_start', the Outlands are emptied by 16 kills, Brumewick then has
// 11 and the foundry 7, both emptied too, so 10 - 6 = 4 are left. A room outside the areas counts
// as having one.
test.for<[room: string, n: Record<string, number>, genocide: boolean, left: number, ate: boolean, antiAte: boolean]>([
  // The Outlands count all kills until they are left, and then those that were noted.
  ['w_start', { kills: 10 }, false, 6, false, false],
  ['w_start', { kills: 11 }, false, 5, true, false],
  ['w_start', { kills: 40 }, false, 0, true, false],
  ['w_start', { kills: 40, kills_wastelands: 3, plot: at.outlandsEnd }, false, 13, false, false],
  // Thirteen in Brumewick: killing counts from more than a third of them on, bullying from two thirds.
  ['s_start', { kills_brumewick: 4, bully_brumewick: 4, plot: at.gribb }, false, 5, false, false],
  ['s_start', { kills_brumewick: 5, bully_brumewick: 3, plot: at.gribb }, false, 5, true, false],
  ['s_start', { bully_brumewick: 9, plot: at.gribb }, false, 4, false, true],
  ['s_start', { bully_brumewick: 9, evac_brumewick: 1, plot: at.gribb }, false, 4, false, false],
  ['s_start', { bully_brumewick: 9, plot: at.gribb }, true, 4, true, false],
  // Each emptied area keeps two away from those that follow, bullied or killed.
  ['s_start', { bully_wastelands: 16, plot: at.gribb }, false, 11, false, false],
  ['a_start', { kills_wastelands: 16, kills_brumewick: 11, kills_foundry: 7, plot: at.tessop }, false, 4, false, false],
  ['c_start', { plot: at.kingWalks }, true, 1, true, false],
])('%s with %o, genocide %s: %d are left', ([room, n, genocide, left, ate, antiAte]) => {
  tell(room, n, { genocide });
  expect([world.population, ateThreshold(), antiAteThreshold()]).toEqual([left, ate, antiAte]);
});

test('the last kill of an area counts, and those after it only among all kills', () => {
  // One of the thirteen is left, so the first kill below empties the area. The second kill and the
  // bullying then raise only the totals, and no `bully_brumewick` appears.
  tell('s_start', { kills_brumewick: 12, plot: at.gribb });
  world.kill();
  world.kill();
  world.bully();
  expect(SAVE.state.n).toEqual({ kills: 2, kills_brumewick: 13, bully: 1, plot: at.gribb });
});

test('the music slows down with the kill that empties the area, unless it is a steady piece', () => {
  rooms.register('s_start', new ZorvaneRoom({ score: { music: 'brumewick', rate: 0.9 } }));
  // The eighth kill leaves 5 of 13, which is when `ateThreshold` turns true; the area needn't be
  // quite empty.
  tell('s_start', { kills_brumewick: 7, plot: at.gribb });
  const rate = new KintarValue(1);
  game.music = { rate } as unknown as KintarInstance;
  world.kill();
  // The room's own rate of 0.9 is kept as a factor, so the music goes from 1 to 0.72.
  expect(rate.value).toBeCloseTo(0.9 * 0.8);
  expect([world.rate(music.rain), world.rate(music.brumewick)]).toEqual([0.8, 0.8]);
});

test('a scene keeps the music at some points of the story, in some rooms only', () => {
  // Taken out of `world` and called alone, so it mustn't depend on `this`.
  const { cutscene } = world;
  const answers = [
    ['w_danger', at.longRoomLeft],
    ['w_exit', at.outlandsEnd],
    ['w_bridge', at.outlandsEnd],
    ['s_start', at.outlandsEnd],
    ['a_start', at.opera],
    ['a_start', at.operaAlone],
  ].map(([room, plot]) => {
    tell(room as string, { plot: plot as number });
    return cutscene();
  });
  // The same point of the story gives true in 'w_exit' and 's_start' but false in 'w_bridge', so
  // the room matters as well as the plot.
  expect(answers).toEqual([true, true, false, true, true, false]);
});

test('deaths outside of battles count, some for two, and darken the story', () => {
  tell(
    's_start',
    {
      kills: 3,
      plot: at.bridge,
      state_brumewick_dogs: outcome.brumewick_dogs.killed,
      state_foundry_nereth: outcome.foundry_nereth.leftLying,
    },
    { killed_quavra: true },
  );
  // The deaths noted outside of `kills` add 3 to the 3 counted there.
  expect([world.trueKills, world.darker]).toEqual([6, true]);
  // Without the counted kills those 3 remain, which isn't enough for `darker`.
  SAVE.data.n.kills = 0;
  expect([world.trueKills, world.darker]).toEqual([3, false]);
});

test('the kills in each room are kept with the run', () => {
  tell('s_start');
  expect(roomKills().s_start).toBe(0);
  // Each call reads the save anew, so the second increment finds the first only because it was
  // written at once.
  roomKills().s_start++;
  roomKills().s_start++;
  // A name that every object inherits, such as `toString`, must read as 0 kills and not as a
  // function.
  expect([roomKills().s_start, roomKills().toString]).toEqual([2, 0]);
});
