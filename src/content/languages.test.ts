import { afterEach, beforeEach, expect, test } from 'vitest';
import { brumewickText } from '#content/brumewick';
import { citadelText } from '#content/citadel';
import { foundryText } from '#content/foundry';
import { halcyraText } from '#content/halcyra';
import { outlandsText } from '#content/outlands';
import { KintarTyper } from '#engine/text';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import '#languages';
import { stories as brumewick } from './brumewick/text/stories.fixture';
import { stories as citadel } from './citadel/text/stories.fixture';
import { linesOf, slips } from './common/text/slips.fixture';
import { stories as foundry } from './foundry/text/stories.fixture';
import { stories as halcyra } from './halcyra/text/stories.fixture';
import { stories as outlands } from './outlands/text/stories.fixture';

/** All areas, with a room of theirs and the runs in which they speak differently. */
const areas = {
  outlands: { room: 'w_alley1', stories: outlands, text: outlandsText },
  brumewick: { room: 's_town1', stories: brumewick, text: brumewickText },
  foundry: { room: 'f_start', stories: foundry, text: foundryText },
  halcyra: { room: 'a_start', stories: halcyra, text: halcyraText },
  citadel: { room: 'c_start', stories: citadel, text: citadelText },
};

beforeEach(() => {
  SAVE.ready = true;
});
afterEach(() => translator.updateLanguage('default'));

const spoken = Object.entries(translator.words).flatMap(([code, words]) =>
  (Object.keys(areas) as (keyof typeof areas)[]).filter(area => area in words).map(area => [code, area] as const),
);

test.for(spoken)('in %s, every line of %s fits its box', async ([code, area]) => {
  await translator.updateLanguage(code);
  const { room, stories, text } = areas[area];
  game.room = room;
  const found = new Set<string>();
  for (const [, state] of stories) {
    SAVE.state = { ...structuredClone(state), s: { room } };
    pager.reset();
    for (const slip of slips(text)) found.add(slip);
  }
  expect([...found]).toEqual([]);
});

// It dots every vowel that a table can reach.
test.for(Object.entries(areas))('no line of %s bypasses the translators', async ([, { room, stories, text }]) => {
  await translator.updateLanguage('marked');
  game.room = room;
  const english = new Set<string>();
  for (const [, state] of stories) {
    SAVE.state = { ...structuredClone(state), s: { room } };
    pager.reset();
    // Some only speak of something that they are given.
    for (const line of linesOf(text))
      if (/[aeiou]/i.test(KintarTyper.strip(line).replace(/\$\(\w+\)|undefined/g, ''))) english.add(line);
  }
  expect([...english]).toEqual([]);
});
