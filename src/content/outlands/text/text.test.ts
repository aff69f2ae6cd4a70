import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { speech } from '#game/core';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { outlandsText } from '.';
import '..';

const { a_outlands: text } = outlandsText;

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

/** The lines of a text tree, list by list. Functions answer for the present story. */
function lists(texts: unknown): string[][] {
  if (typeof texts === 'function') return lists(texts());
  if (!texts || typeof texts !== 'object') return [];
  const list = Array.isArray(texts) ? texts.filter(line => typeof line === 'string') : [];
  return list.length > 0 ? [list] : Object.values(texts).flatMap(lists);
}

/** The faces that a list asks for and nobody has, as "speaker/number". */
function strangers(list: string[]): string[] {
  let speaker = '';
  return list
    .flatMap(line => [...line.matchAll(/\{#([pf])\/(\w+)\}/g)])
    .map(([, code, name]) => (code === 'p' ? `${(speaker = name)}/0` : `${speaker}/${name}`))
    .filter(cue => {
      const [name, face] = cue.split('/');
      return speech.presets.get(name)?.faces[Number(face)] === undefined;
    });
}

/** A question and its answers share three rows. */
const isTall = (line: string): boolean => {
  const [, question, answers] = /^\{#p\/human\}([^{]*)\{#c\/\d+([^}]*)\}$/.exec(line) ?? [];
  if (question === undefined) return false;
  return question.split('\n').length + Math.ceil(answers.split('/').slice(1).length / 2) > 3;
};

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', {}],
  ['after a first blow', { b: { oops: true, w_state_riddleskip: true }, n: { plot: 8, state_wastelands_dummy: 1 } }],
  ['after three rude calls', { n: { cell_insult: 3, plot: 9.1, state_morvena_food: 4, state_wastelands_mash: 1 } }],
  ['with everybody chased away', { b: { oops: true }, n: { bully: 16, bully_wastelands: 16, plot: 12 } }],
  ['with nobody left', { b: { oops: true }, n: { kills: 16, plot: 12 } }],
  ['after a concert', { b: { sulli_performance: true, w_state_steak: true }, n: { plot: 8.2 } }],
  ['after the caretaker', { b: { oops: true }, n: { plot: 14, state_wastelands_morvena: 2 } }],
  ['with Tavrin along', { b: { genocide: true, oops: true }, n: { kills_wastelands: 16, plot: 20 } }],
  ['on a visit', { b: { w_state_catnap: true }, n: { plot: 60 } }],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { key_coffin: true, svr: true }, n: { plot: 72 } }],
])('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = state;
  expect(misfits(outlandsText)).toEqual([]);
  const spoken = lists(outlandsText);
  expect(spoken.flatMap(strangers)).toEqual([]);
  expect(spoken.flat().filter(isTall)).toEqual([]);
});

test('scenes get the cues that they wait for', () => {
  SAVE.state = {};
  const cues = (lines: string[]) => [...lines.join('').matchAll(/\{#(x\d)\}/g)].map(([, cue]) => cue);
  for (const volley of [text.zimble11, text.zimble12, text.zimble13]) expect(cues(volley)).toEqual(['x2', 'x1']);
  expect(cues(text.danger_puzzle6())).toEqual(['x1']);
  SAVE.state = { b: { w_state_riddleskip: true } };
  expect(cues(text.danger_puzzle6())).toEqual(['x1']);
  expect(cues(outlandsText.b_opponent_sullimoop.cheerTalk3)).toEqual(['x1', 'x2', 'x3']);
});
