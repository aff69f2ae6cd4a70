/*
 * Checks the shared texts as the game would read them, by putting a story state into `SAVE.state`
 * and then calling the text functions, which choose their words at that moment. Some tests want
 * every line to fit its box, others compare who speaks, how many entries a group has, or what a
 * text says when it is asked again. Since asking can turn a page, each test begins with the pager
 * reset.
 */
import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at, cup, outcome } from '#game/story';
import { misfits } from '#game/texts/misfits.fixture';
import { commonText } from '.';
import { slips } from './slips.fixture';

const { trivia } = commonText.a_common;

/** All lines of a text for the present state of the story. */
function linesOf(text: unknown): string[] {
  // Gathers strings depth first, in the order of the entries. Functions are called once without
  // arguments, and whatever is neither text, function nor object gives no lines.
  if (typeof text === 'string') return [text];
  if (typeof text === 'function') return linesOf(text());
  return text && typeof text === 'object' ? Object.values(text).flatMap(linesOf) : [];
}
/**
 * Gives one name per line, from the first speaker mark in it. A line without a mark still adds an
 * empty name, so the expected strings depend on the number of lines as well as on the speakers.
 */
const speakersOf = (text: unknown) =>
  linesOf(text)
    .map(line => /#p\/(\w+)/.exec(line)?.[1])
    .join(' ');

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', {}],
  ['with a cup and cocoa', { b: { water: true }, n: { nereth_drink: cup.cocoa } }],
  ['with all at home', { b: { svr: true, c_state_secret1_used: true, c_state_secret5_used: true } }],
  ['in the bleak home', { b: { ufokinwotm8: true } }],
  ['with Bimm along', { n: { plot: at.bimmCarried } }],
  ['with Bimm, who has seen somebody die', { n: { plot: at.bimmCarried, state_foundry_bimmdeath: 1 } }],
  [
    'with Tavrin along, and the Outlands emptied',
    { b: { genocide: true }, n: { plot: at.maze, kills_wastelands: 16 } },
  ],
])('%s, every line fits its box', ([, state]) => {
  // The state has to be in place before `slips` runs, because that is where the functions are
  // called. Comparing with an empty list makes a failure show the offending lines.
  SAVE.state = state;
  expect(slips(commonText)).toEqual([]);
});

const [alone, rescued, bleak] = [{}, { svr: true }, { ufokinwotm8: true }];
test.for<[key: keyof typeof trivia, marks: Record<string, boolean>, speakers: string]>([
  ['x_window', alone, 'basic'],
  ['x_window', rescued, 'human basic'],
  ['x_window', { ...rescued, ...bleak }, 'human'],
  ['x_chair2', { ...rescued, ...bleak }, 'human basic'],
  ['x_chair3', { ...rescued, ...bleak }, 'human'],
  ['x_endtable', { ...rescued, water: true }, 'human basic basic'],
  ['x_wash', alone, 'human basic'],
  ['x_bed_right', alone, ''],
  ['x_bed_right', rescued, 'human basic'],
  ['bed', rescued, 'tavrin1'],
  ['bed', bleak, 'human bimm'],
])('who speaks of %s with %o', ([key, marks, speakers]) => {
  SAVE.state = { b: marks };
  expect(speakersOf(trivia[key](true))).toBe(speakers);
});

test('there are words for everything that asks for them', () => {
  const { _0, a_common, b_opponent_maddummy, b_party_bimm } = commonText;
  const groups = { _0, b_opponent_maddummy, b_party_bimm, trivia: a_common.trivia };
  // These are counts of top-level entries, so adding or removing one means changing the number
  // here as well.
  expect(Object.fromEntries(Object.entries(groups).map(([name, group]) => [name, Object.keys(group).length]))).toEqual({
    _0: 10,
    b_opponent_maddummy: 74,
    b_party_bimm: 53,
    trivia: 42,
  });
});

const { b_opponent_gyrolla: gyrolla, b_opponent_space: crystal, b_opponent_squelbin: squelbin } = commonText;
const murder = { b: { genocide: true }, n: { plot: at.thirdBeams } };
const withBimm = { n: { plot: at.tibbra } };
const grief = { n: { plot: at.tibbra, state_foundry_tibbra: outcome.foundry_tibbra.killed } };
test.for<[text: unknown, alone: string, tavrin: string, bimm: string, mourning: string]>([
  [squelbin.status1, 'story', 'tavrin2', 'story', 'story'],
  [squelbin.status2, 'story', 'tavrin2', 'bimming', 'story'],
  [squelbin.perilStatus, 'story', 'bimming', 'bimming', 'story'],
  [gyrolla.act_check, 'story', 'tavrin2', 'story', 'story'],
  [gyrolla.hurtStatus, 'story', 'tavrin2', 'story', 'story'],
  [crystal.act_check, 'story', 'tavrin2', 'story', 'story'],
])('whoever walks along speaks of the opponents (%#)', ([text, ...speakers]) => {
  // The order of these states must match the columns of the table: alone, tavrin, bimm, mourning.
  // The last two share the same plot and differ only in what became of Tibbra, which turns
  // `status2` from "bimming" back to "story".
  const heard = [{}, murder, withBimm, grief].map(state => {
    SAVE.state = state;
    return speakersOf(text);
  });
  expect(heard).toEqual(speakers);
});

test.for(['tibbra', 'quavra', 'lavvik', 'bloxen'])('what Bimm does to %s fits, too', opponent => {
  const turns: ((key: string, others: boolean, canFlee: boolean) => unknown)[] = Object.values(
    commonText.b_party_bimm,
  ).filter(text => typeof text === 'function');
  // Each turn is asked with both flags set and with both cleared.
  expect(misfits(turns.map(turn => [turn(opponent, true, true), turn(opponent, false, false)]))).toEqual([]);
});

test('the dummy turns its head with every angry line', () => {
  SAVE.state = {};
  const { final1, ...dummy } = commonText.b_opponent_maddummy;
  const angry = linesOf(dummy).filter(line => line.startsWith('<11>'));
  // A line passes with exactly one mark from x1 to x6. Without any, `match` gives null and the
  // length is undefined, which is reported just like two marks.
  expect(angry.filter(line => line.match(/{#x[1-6]}/g)?.length !== 1)).toEqual([]);
});

test('the shelf gives its six books in turn, and none to somebody who has left', () => {
  const read = (marks = {}) => {
    SAVE.state = { b: marks };
    return trivia.x_bookshelf()[2];
  };
  const first = read();
  // This reading must not use up a book. If it did, the next five would run from the third book
  // round to the first, and the set would hold five instead of six.
  expect(read(bleak)).toBeUndefined();
  const others = Array.from({ length: 5 }, () => read());
  expect(new Set([first, ...others]).size).toBe(6);
  expect(read()).toBe(first);
});
