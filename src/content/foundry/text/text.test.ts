/*
 * Puts the save into one story after another and checks that slips finds nothing to complain about
 * in the Foundry's text. Separate tests cover the captain's status lines, which need a verse as
 * argument, and old Drogmel's answers. Save, room and pager are shared between tests, so they are
 * set up afresh before each.
 */
import { beforeEach, expect, test } from 'vitest';
import { slips } from '#content/common/text/slips.fixture';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { foundryText } from '.';
import { stories } from './stories.fixture';

beforeEach(() => {
  SAVE.ready = true;
  // How many are left is asked for the area that the player is in.
  game.room = 'f_start';
  pager.reset();
});

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = state;
  // Some say something else to whoever looks twice.
  expect([...slips(foundryText), ...slips(foundryText)]).toEqual([]);
});

test.for(['second', 'third', 'red'] as const)('what there is to see of the captain fits, too (%s)', verse => {
  // Only functions are kept, since each has to be called with the verse.
  const sights = Object.entries(foundryText.b_opponent_nereth).flatMap(([key, sight]) =>
    key.startsWith('randStatus') && typeof sight === 'function' ? [(sight as (verse: string) => string[])(verse)] : [],
  );
  expect(sights).toHaveLength(10);
  expect(slips(sights)).toEqual([]);
});

test('old Drogmel has an answer for whatever has become of the captain, and knows his handshake from anybody', () => {
  const { talkText } = foundryText.n_shop_tortoise;
  // Joined into one string, because a Set compares arrays by identity and would count equal
  // answers as different.
  const ask = (topic: number, state: typeof SAVE.state) => {
    SAVE.state = state;
    return talkText[topic]().join();
  };
  for (const kills of [0, 30]) {
    const fates = Object.values(outcome.foundry_nereth).map(state_foundry_nereth => ({
      n: { kills, kills_brumewick: kills, plot: at.tessop, state_foundry_nereth },
    }));
    expect(new Set(fates.map(fate => ask(2, fate))).size).toBe(3);
    expect(new Set(fates.map(fate => ask(3, fate))).size).toBe(3);
  }
  // The state handed in lacks the used flag, so asking has to set it.
  ask(3, { b: { c_state_secret2: true, genocide: true } });
  expect(SAVE.data.b.c_state_secret2_used).toBe(true);
});
