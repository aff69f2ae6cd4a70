/*
 * Checks the Halcyra texts by running them against saved states. Each case puts a state into
 * SAVE.state, asks for the texts it is about and compares what comes back. The same table of
 * stories drives the check on layout and the check on gate cues, while smaller tables name the
 * place or the last post that is expected. The state has to be in place before a text is asked
 * for, because many texts read SAVE at that moment.
 */
import { beforeEach, expect, test } from 'vitest';
import { pms } from '#content/common';
import { slips } from '#content/common/text/slips.fixture';
import { KintarUtils, type Provider } from '#engine/core';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, judged, outcome } from '#game/story';
import { languageControls } from '#game/texts';
import { halcyraText } from '.';
import { captainDead, dead, killer, stories } from './stories.fixture';

// Pagers live as long as their modules, so without the reset a text could start on a page that an
// earlier test had reached. The room is fixed because some texts look it up.
beforeEach(() => {
  SAVE.ready = true;
  game.room = 'a_start';
  pager.reset();
});

/** The posts for which the phone's list has no room. */
const longPosts = () =>
  Object.values(halcyraText.m_halcyra.sidebarCellPms3)
    .map(({ pm }) => languageControls.textFormat(KintarUtils.provide(pm), 36, true))
    .filter(post => post.split('\n').length > 2);

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  // The states are shared between tests. A copy keeps whatever a text writes into SAVE out of the
  // next case.
  SAVE.state = structuredClone(state);
  // Some say something else to whoever looks twice.
  expect([...slips(halcyraText), ...slips(halcyraText), ...longPosts()]).toEqual([]);
});

test.for(stories)('%s, the words that open a gate say so once', ([, state]) => {
  SAVE.state = structuredClone(state);
  const { barricade1b3, barricade2b4, barricade3b4, barricade3c, barricade4 } = halcyraText.a_halcyra.story;
  const openings: Provider<string[]>[] = [barricade1b3, barricade2b4, barricade3b4, barricade3c, barricade4];
  // A global match gives every hit in an array, or null when there is none. A missing cue (null)
  // therefore fails the comparison just as a doubled one does (two entries).
  const cues = openings.map(words =>
    KintarUtils.provide(words)
      .join('')
      .match(/\{#x1\}/g),
  );
  expect(cues).toEqual(openings.map(() => ['{#x1}']));
});

test.for([
  ['hotel', captainDead],
  ['boat', dead],
] as const)(
  'whoever stays away from the last show listens to it at the %s, where the player finds them',
  ([place, state]) => {
    SAVE.state = structuredClone(state);
    expect(halcyraText.a_halcyra.story.end1(false).join()).toContain(place);
  },
);

test.for<[story: string, state: typeof SAVE.state, last: string]>([
  ['the posts that have come', { n: { plot: at.tessop }, s: { pms: 'tessop1,tessop2' } }, 'tessop2'],
  ['what stays for a killer', killer, 'tessopZ18'],
  ['the chat of a bad day', dead, 'tessopY8D9'],
  [
    'the chat of a day on which only the captain died',
    { n: { state_foundry_nereth: outcome.foundry_nereth.killed } },
    'tessopY8D9',
  ],
  [
    'the chat about the heat',
    { n: { bad_lizard: judged.threat, state_foundry_nereth: outcome.foundry_nereth.leftLying } },
    'tessopY8D9',
  ],
])('the phone has %s, each once', ([, state, last]) => {
  SAVE.state = structuredClone(state);
  const keys = pms();
  expect(keys.at(-1)).toBe(last);
  // A set drops repeats: three keys with one of them twice would give a size of 2 against a length
  // of 3.
  expect(new Set(keys).size).toBe(keys.length);
});
