import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { speech } from '#game/core';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { outlandsText } from '.';
import { stories } from './stories.fixture';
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

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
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
