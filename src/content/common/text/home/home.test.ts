/*
 * Puts the save into several states and reads the home's words in each, both fixed lines and those
 * that come from functions. Pages behind a counter are fetched by calling their function again and
 * again, so the pagers are reset before each test. What misfits() returns must be empty. Two
 * further tests look at speaker cues and at the ghost's offers.
 */
import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { home } from '.';

/** All pages of what the other child says in a room, up to their silence. */
function pagesOf(turn: () => string[]): string[][] {
  // Calls the same function until it gives an empty page, which isn't kept. A turn that never
  // falls silent would recurse without end.
  const page = turn();
  return page.length > 0 ? [page, ...pagesOf(turn)] : [];
}

/**
 * For example, all('svr', 'ufokinwotm8') gives { svr: true, ufokinwotm8: true }.
 */
const all = (...marks: string[]) => Object.fromEntries(marks.map(mark => [mark, true]));

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = {};
  SAVE.flag.n.killed_gribb = 0;
  pager.reset();
});

test.for<[story: string, marks: Record<string, boolean>, gribbsDeaths: number]>([
  ['at first', {}, 0],
  ['with a secret to tell, and without Bimm', all('c_state_secret4', 'f_state_bimm_betray'), 1],
  ['with all at home', all('svr', 'a_state_wendimoop', 'c_state_secret1_used', 'c_state_secret5_used'), 0],
  ['with the secret told and the pie bought', all('c_state_secret4_used', 'item_mooppie'), 0],
  ['in the bleak home', all('ufokinwotm8'), 0],
])('%s, every page fits its box', ([, marks, gribbsDeaths]) => {
  // The marks have to be in place before the door and the double are called, because those
  // functions read the save when they run.
  SAVE.state = { b: marks };
  SAVE.flag.n.killed_gribb = gribbsDeaths;
  const { frontstop, veyratrigger, ...others } = home;
  const door = [frontstop(), frontstop(), frontstop()];
  expect(misfits([door, Object.values(veyratrigger).map(pagesOf), others])).toEqual([]);
});

// A line without a cue would go on in the voice of the last speaker, so the first line of each
// talk needs its own.
test('every talk says who speaks, whoever spoke before', () => {
  const talks = [...Object.values(home.veyratrigger).flatMap(pagesOf), ...home.lastmoop1.map(talk => talk())];
  expect(talks.filter(([first]) => !first.includes('{#p/'))).toEqual([]);
});

// Turns count from 0, so 24 and 25 are the 25th and 26th talk.
test('of his 26 talks, the ghost offers the floor in the last two', () => {
  const offers = home.lastmoop1.flatMap((talk, turn) => (talk().at(-1)?.includes('{#c/') ? [turn] : []));
  expect([home.lastmoop1.length, offers]).toEqual([26, [24, 25]]);
});
