import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '.';
import { stories } from './stories.fixture';
import '..';

const { a_outlands: text } = outlandsText;

beforeEach(() => {
  SAVE.ready = true;
  // Whoever is left is counted where the player is.
  game.room = 'w_alley1';
  pager.reset();
});

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = state;
  expect(slips(outlandsText)).toEqual([]);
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
