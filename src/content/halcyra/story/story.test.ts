import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { updateBadLizard } from '../scenes/verdict';
import { adultEvac, babyEvac, childEvac, corefriendly, teenEvac, tessopPhoneDisplay } from '.';
import '..';

vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue({} as KintarInstance);

beforeEach(() => {
  SAVE.ready = true;
  game.room = 'a_start';
});

test.for<[run: string, state: typeof SAVE.state, comeBack: boolean, gone: string]>([
  ['with everybody there', { n: { plot: 56 } }, false, ''],
  ['with five left', { n: { kills_halcyra: 5, plot: 56 } }, false, 'baby'],
  ['with one left', { n: { kills_halcyra: 9, plot: 56 } }, false, 'adult teen child baby'],
  ['with one left to pack', { n: { kills_halcyra: 9, plot: 72 } }, true, ''],
  [
    'with most chased away, and the scientist against the player',
    { b: { bad_lizard: true }, n: { bully_halcyra: 8, plot: 56 } },
    false,
    'teen child baby',
  ],
])('%s: who stays away', ([, state, comeBack, gone]) => {
  SAVE.state = state;
  const names = { adult: adultEvac, teen: teenEvac, child: childEvac, baby: babyEvac };
  const away = Object.entries(names).filter(([, isAway]) => isAway(comeBack));
  expect(away.map(([name]) => name).join(' ')).toBe(gone);
});

test.for<[state: typeof SAVE.state, works: boolean]>([
  [{ n: { plot: 48.1 } }, false],
  [{ n: { plot: 49 } }, true],
  [{ b: { ubershortcut: true }, n: { plot: 66 } }, false],
  // Whom she doesn't give one to has to take it.
  [{ n: { bad_lizard: 2, plot: 56 } }, false],
  [{ b: { a_state_gotphone: true }, n: { plot: 49, state_foundry_nereth: 1 } }, true],
])('in the run %o the phone can do what hers can: %s', ([state, works]) => {
  SAVE.state = state;
  expect(tessopPhoneDisplay()).toBe(works);
});

test('whoever came early is forgiven nobody in the core', () => {
  SAVE.state = { b: { killed_somnard: true }, n: { corekills: 1 } };
  expect(corefriendly()).toBe(true);
  SAVE.data.b.ubershortcut = true;
  expect(corefriendly()).toBe(false);
});

test.for<[what: string, n: Record<string, number>, turns: boolean, plot: number]>([
  ['four dead and three chased away', { bully_halcyra: 3, kills_halcyra: 4, plot: 56 }, false, 56],
  ['five dead and one chased away', { bully_halcyra: 1, kills_halcyra: 5, plot: 56 }, false, 56],
  ['five dead and two chased away', { bully_halcyra: 2, kills_halcyra: 5, plot: 56 }, true, 56],
  ['a dead guard, who counts for two', { kills_halcyra: 5, plot: 62, state_halcyra_royalguards: 1 }, true, 63],
  ['a player she knew enough about', { bad_lizard: 1, kills_halcyra: 7, plot: 61 }, true, 64],
  ['somebody against whom she was already', { bad_lizard: 2, kills_halcyra: 9, plot: 62 }, false, 62],
])('the scientist hears of %s', ([, n, turns, plot]) => {
  SAVE.state = { b: { a_state_wendimoop: true }, n: { ...n } };
  updateBadLizard();
  const { b } = SAVE.data;
  expect([b.bad_lizard, SAVE.data.n.plot, b.a_state_wendimoop]).toEqual([turns, plot, plot === n.plot]);
});
