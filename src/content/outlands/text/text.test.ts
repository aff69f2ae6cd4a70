/*
 * Checks the Outlands text against saved stories: each test puts a state into SAVE, then asks
 * slips for lines that break the rules or compares the cue marks of certain scenes. Some of the
 * text is worked out from SAVE when it is called, so the state has to be set before slips or a
 * scene function runs.
 */
import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { outlandsText } from '.';
import { halcyraNews } from './calls/news';
import { stories } from './stories.fixture';

const { a_outlands: text } = outlandsText;

beforeEach(() => {
  SAVE.ready = true;
  // Whoever is left is counted where the player is.
  game.room = 'w_alley1';
  pager.reset();
});

// Vitest's test.for hands over each story whole instead of spreading it, so the callback takes the
// pair apart itself and skips the title.
test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = state;
  expect(slips(outlandsText)).toEqual([]);
});

test('whatever has happened in Halcyra, Morvena has news that fits its box', () => {
  const points = Object.values(at).filter(plot => plot >= at.verdict && plot <= at.judgement);
  const runs: (typeof SAVE.state)[] = [
    {},
    {
      b: { a_state_wendimoop: true, killed_vexalon: true },
      n: { state_foundry_nereth: outcome.foundry_nereth.killed, state_halcyra_talentfails: 1 },
    },
  ];
  for (const plot of points)
    for (const { b, n } of runs) {
      // The plot comes last, so it wins over a plot in n. The first run has no n, and spreading
      // undefined adds nothing, which leaves just { plot }.
      SAVE.state = { b, n: { ...n, plot } };
      expect(slips({ halcyraNews })).toEqual([]);
    }
});

test('scenes get the cues that they wait for', () => {
  SAVE.state = {};
  // The lines are joined first, so the cues form one list in reading order, repeats included:
  // 'a{#x2}' and 'b{#x1}' give x2, x1. The pattern takes a single digit, so x10 would not be
  // found.
  const cues = (lines: string[]) => [...lines.join('').matchAll(/\{#(x\d)\}/g)].map(([, cue]) => cue);
  for (const volley of [text.zimble11, text.zimble12, text.zimble13]) expect(cues(volley)).toEqual(['x2', 'x1']);
  expect(cues(text.danger_puzzle6())).toEqual(['x1']);
  SAVE.state = { b: { w_state_riddleskip: true } };
  expect(cues(text.danger_puzzle6())).toEqual(['x1']);
  expect(cues(outlandsText.b_opponent_sullimoop.cheerTalk3)).toEqual(['x1', 'x2', 'x3']);
});
