import { beforeEach, expect, test } from 'vitest';
import { pms } from '#content/common';
import { slips } from '#content/common/text/slips.fixture';
// Some who speak here are first heard there.
import '#content/foundry';
import { KintarUtils, type Provider } from '#engine/core';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { languageControls } from '#game/texts';
import { halcyraText } from '.';
// Some of the guests come from there.
import '../../foundry';
import '..';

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

const killer = { b: { genocide: true, oops: true }, n: { bad_lizard: 3, kills_wastelands: 16, plot: 50 } };
const rival = {
  b: { nereth_respecc: true, oops: true },
  n: { bully: 24, plot: 59, plot_date: 2.1, state_halcyra_basebully: 24 },
};
const dead = {
  n: {
    ...{ bad_lizard: 2, kills: 30, kills_brumewick: 13, kills_foundry: 11, plot: 50, state_brumewick_dogs: 2 },
    ...{ state_brumewick_osbrick: 1, state_brumewick_vesto: 2, state_foundry_fexa: 1, state_foundry_nereth: 2 },
  },
};

const stories: [story: string, state: typeof SAVE.state][] = [
  ['at first', { n: { plot: 48 } }],
  ['after a first blow', { b: { oops: true }, n: { bad_lizard: 1, plot: 56 } }],
  ['to a villain', { b: { oops: true }, n: { bully: 24, plot: 50, state_halcyra_basebully: 24 } }],
  ['to a villain whom the captain is friends with', rival],
  ['without the spider, and with a graduate', { b: { colleg: true }, n: { plot: 59, state_foundry_tibbra: 1 } }],
  [
    'after Bimm has been let down',
    { b: { f_state_bimm_betray: true }, n: { plot: 59, state_wastelands_sullimoop: 2 } },
  ],
  ['with the captain left in the heat', { n: { plot: 50, state_foundry_nereth: 1 } }],
  ['with many dead', dead],
  ['with nobody left', { b: { oops: true }, n: { bad_lizard: 2, kills: 10, kills_halcyra: 10, plot: 61 } }],
  ['with Tavrin along', killer],
  [
    'in the core, after a trip by boat',
    { b: { killed_somnard: true, killed_sorvak: true, ubershortcut: true }, n: { bad_lizard: 1, plot: 67.1 } },
  ],
  ['after the last show', { n: { plot: 68.1 } }],
  [
    'after the last show of all',
    { b: { a_state_fishbetray: true, killed_vexalon: true, killed_zeffa: true }, n: { exp: 9, plot: 68.1 } },
  ],
  ['while everybody packs', { n: { plot: 72 } }],
  ['on the way home', { b: { svr: true }, n: { plot: 72 } }],
];

test.for(stories)('%s, every line fits its box, and whoever speaks has a face for it', ([, state]) => {
  SAVE.state = structuredClone(state);
  // Some say something else to whoever looks twice.
  expect([...slips(halcyraText), ...slips(halcyraText), ...longPosts()]).toEqual([]);
});

test.for(stories)('%s, the words that open a gate say so once', ([, state]) => {
  SAVE.state = structuredClone(state);
  const { barricade1b3, barricade2b4, barricade3b4, barricade3c, barricade4 } = halcyraText.a_halcyra.story;
  const openings: Provider<string[]>[] = [barricade1b3, barricade2b4, barricade3b4, barricade3c, barricade4];
  const cues = openings.map(words =>
    KintarUtils.provide(words)
      .join('')
      .match(/\{#x1\}/g),
  );
  expect(cues).toEqual(openings.map(() => ['{#x1}']));
});

test.for<[story: string, state: typeof SAVE.state, last: string]>([
  ['the posts that have come', { n: { plot: 50 }, s: { pms: 'tessop1,tessop2' } }, 'tessop2'],
  ['what stays for a killer', killer, 'tessopZ18'],
  ['the chat of a bad day', dead, 'tessopY8D9'],
  ['the chat of a day on which only the captain died', { n: { state_foundry_nereth: 2 } }, 'tessopY8D9'],
  ['the chat about the heat', { n: { bad_lizard: 2, state_foundry_nereth: 1 } }, 'tessopY8D9'],
])('the phone has %s, each once', ([, state, last]) => {
  SAVE.state = structuredClone(state);
  const keys = pms();
  expect(keys.at(-1)).toBe(last);
  expect(new Set(keys).size).toBe(keys.length);
});
