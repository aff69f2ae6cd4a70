/*
 * Checks the story predicates, and the update that turns the scientist against the player, on
 * small hand-made runs. A case assigns a sparse object to SAVE.state, naming just the flags and
 * numbers that matter to it, and the functions then read SAVE.data. The save and the game are
 * shared by the tests, so the state has to be assigned before anything is asked. The last table
 * also reads the save back, since there the result is what the update has written.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, judged, outcome } from '#game/story';
import { updateBadLizard } from '../scenes/verdict';
import { adultEvac, babyEvac, childEvac, corefriendly, isTessopGlad, teenEvac, tessopPhoneDisplay } from '.';

// Stays in force for the whole run, so that a daemon asked for an instance from here on hands out
// an empty object.
vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue({} as KintarInstance);

beforeEach(() => {
  SAVE.ready = true;
  game.room = 'a_start';
});

test.for<[run: string, state: typeof SAVE.state, comeBack: boolean, gone: string]>([
  ['with everybody there', { n: { plot: at.craftShowEnd } }, false, ''],
  ['with five left', { n: { kills_halcyra: 5, plot: at.craftShowEnd } }, false, 'baby'],
  ['with one left', { n: { kills_halcyra: 9, plot: at.craftShowEnd } }, false, 'adult teen child baby'],
  ['with one left to pack', { n: { kills_halcyra: 9, plot: at.fieldOpen } }, true, ''],
  [
    'with most chased away, and the scientist against the player',
    { b: { bad_lizard: true }, n: { bully_halcyra: 8, plot: at.craftShowEnd } },
    false,
    'teen child baby',
  ],
])('%s: who stays away', ([, state, comeBack, gone]) => {
  SAVE.state = state;
  const names = { adult: adultEvac, teen: teenEvac, child: childEvac, baby: babyEvac };
  // Entries keep the order in which the names are written above, so the last column must list them
  // as adult, teen, child, baby.
  const away = Object.entries(names).filter(([, isAway]) => isAway(comeBack));
  expect(away.map(([name]) => name).join(' ')).toBe(gone);
});

// The second row names no fate for Nereth and still works, so an unset fate counts as alive. With
// a threat, or with Nereth left lying, the answer is the flag a_state_gotphone instead. The
// comparison is strict: an unset flag must read as false, not undefined.
test.for<[state: typeof SAVE.state, works: boolean]>([
  [{ n: { plot: at.verdict } }, false],
  [{ n: { plot: at.tessop } }, true],
  [{ b: { ubershortcut: true }, n: { plot: at.hotel } }, false],
  // A player to whom Tessop gives no phone has to take it.
  [{ n: { bad_lizard: judged.threat, plot: at.craftShowEnd } }, false],
  [
    { b: { a_state_gotphone: true }, n: { plot: at.tessop, state_foundry_nereth: outcome.foundry_nereth.leftLying } },
    true,
  ],
])('in the run %o the phone can do what hers can: %s', ([state, works]) => {
  SAVE.state = state;
  expect(tessopPhoneDisplay()).toBe(works);
});

test.for<[whoDied: string, state: typeof SAVE.state, isGlad: boolean]>([
  ['nobody', { b: { nk_gallomere: true }, n: { plot: at.coreEnd } }, true],
  ['the gunner', { n: { plot: at.coreEnd } }, false],
  ['Sorvak', { b: { killed_sorvak: true, nk_gallomere: true }, n: { plot: at.coreEnd } }, false],
  ['ten on the way to her', { n: { kills: 10, plot: at.tessop } }, false],
  ['two guards', { n: { plot: at.opera, state_halcyra_royalguards: outcome.halcyra_royalguards.killed } }, false],
  ['somebody before the laboratory', { n: { bad_lizard: judged.suspect, plot: at.tessop } }, false],
])('the scientist is in good spirits unless somebody has died: %s', ([, state, isGlad]) => {
  SAVE.state = state;
  expect(isTessopGlad()).toBe(isGlad);
});

test('whoever came early is forgiven nobody in the core', () => {
  // One core kill and Somnard make two dead: below the limit of three, but not below the limit of
  // one that ubershortcut sets.
  SAVE.state = { b: { killed_somnard: true }, n: { corekills: 1 } };
  expect(corefriendly()).toBe(true);
  SAVE.data.b.ubershortcut = true;
  expect(corefriendly()).toBe(false);
});

// Five dead and two chased away make seven and turn her; four and three make seven too, but do
// not.
test.for<[what: string, n: Record<string, number>, turns: boolean, plot: number]>([
  [
    'four dead and three chased away',
    { bully_halcyra: 3, kills_halcyra: 4, plot: at.craftShowEnd },
    false,
    at.craftShowEnd,
  ],
  [
    'five dead and one chased away',
    { bully_halcyra: 1, kills_halcyra: 5, plot: at.craftShowEnd },
    false,
    at.craftShowEnd,
  ],
  [
    'five dead and two chased away',
    { bully_halcyra: 2, kills_halcyra: 5, plot: at.craftShowEnd },
    true,
    at.craftShowEnd,
  ],
  [
    'a dead guard, who counts for two',
    { kills_halcyra: 5, plot: at.lastBarricade, state_halcyra_royalguards: outcome.halcyra_royalguards.killed },
    true,
    at.cousins,
  ],
  [
    'a player she knew enough about',
    { bad_lizard: judged.suspect, kills_halcyra: 7, plot: at.secondGuards },
    true,
    at.opera,
  ],
  [
    'somebody against whom she was already',
    { bad_lizard: judged.threat, kills_halcyra: 9, plot: at.lastBarricade },
    false,
    at.lastBarricade,
  ],
])('the scientist hears of %s', ([, n, turns, plot]) => {
  // The numbers are copied because the row's own plot is compared again after the update may have
  // moved it.
  SAVE.state = { b: { a_state_wendimoop: true }, n: { ...n } };
  updateBadLizard();
  const { b } = SAVE.data;
  // The third flag starts as true and must be cleared exactly where the plot moves, as from
  // lastBarricade to cousins.
  expect([b.bad_lizard, SAVE.data.n.plot, b.a_state_wendimoop]).toEqual([turns, plot, plot === n.plot]);
});
