/*
 * Runs the Citadel's texts through slips under many saved states and expects an empty list each
 * time, since a line may break only in the one run that shows it.
 */
import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, beating } from '#game/story';
// Some who speak here are first heard there.
import { ca_state, cf2_state } from '../story';
import { citadelText } from '.';
import { stories } from './stories.fixture';

beforeEach(() => {
  // These three lines undo what an earlier test left behind, above all the pages already turned.
  SAVE.ready = true;
  game.room = 'c_start';
  pager.reset();
});

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  // The clone keeps the shared story as it was, whatever gets written to the state.
  SAVE.state = structuredClone(state);
  // Some say something else to whoever looks twice.
  expect([...slips(citadelText), ...slips(citadelText)]).toEqual([]);
});

test('so does what he says to somebody who has beaten him', () => {
  SAVE.state = { b: { oops: true }, n: { plot: at.fieldOpen } };
  SAVE.flag.n.pacifist_marker_bully = beating.tavrin + 1;
  expect(slips(citadelText)).toEqual([]);
  // A new state doesn't clear SAVE.flag, so the marker is taken out by hand.
  delete (SAVE.flag.n as Partial<typeof SAVE.flag.n>).pacifist_marker_bully;
});

test('so does what changes as the years in the archive go by and its lift goes up', () => {
  SAVE.state = { n: { plot: at.offer } };
  for (let step = 0; step < 10; step++) {
    // The years stop at 6 while the floor goes on to 9.
    cf2_state.time = Math.min(step, 6);
    ca_state.floor = step;
    expect(slips(citadelText.a_citadel)).toEqual([]);
  }
});

test('so does what Tessop says to somebody whose doll she has taken', () => {
  expect(slips(citadelText.a_citadel.story.smasher1(true))).toEqual([]);
});
