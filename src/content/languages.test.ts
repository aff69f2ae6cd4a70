/*
 * Checks the texts of all areas in the languages that the translator knows: that lines fit their
 * boxes, that names leave room for their neighbors, and that no word gets past translation. Many
 * lines depend on the save, so `runs` puts the game into one state after another and the tests
 * read the texts anew in each. Findings are collected and compared with an empty list, so a
 * failure shows every offender at once.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { brumewickText } from '#content/brumewick';
import { citadelText } from '#content/citadel';
import { commonText } from '#content/common';
import { foundryText } from '#content/foundry';
import { halcyraText } from '#content/halcyra';
import { outlandsText } from '#content/outlands';
import { KintarTyper } from '#engine/text';
import { pager, type RoomKey } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, beating } from '#game/story';
import { languageControls } from '#game/texts';
import { translator } from '#game/translator';
import '#languages';
import { stories as brumewick } from './brumewick/text/stories.fixture';
import { stories as citadel } from './citadel/text/stories.fixture';
import { slips, wordsOf } from './common/text/slips.fixture';
import { stories as foundry } from './foundry/text/stories.fixture';
import { stories as halcyra } from './halcyra/text/stories.fixture';
import { stories as outlands } from './outlands/text/stories.fixture';

/** All areas and what they share, with a room and the runs in which they speak differently. */
const areas = {
  outlands: { room: 'w_alley1', stories: outlands, text: outlandsText },
  brumewick: { room: 's_town1', stories: brumewick, text: brumewickText },
  foundry: { room: 'f_start', stories: foundry, text: foundryText },
  halcyra: { room: 'a_start', stories: halcyra, text: halcyraText },
  citadel: { room: 'c_start', stories: citadel, text: citadelText },
  common: { room: 'c_start', stories: citadel, text: commonText },
};

type Area = (typeof areas)[keyof typeof areas];

/** Leads through the runs of an area. With the field open, whoever beat Tavrin is spoken to in another way. */
function* runs({ room, stories }: Area) {
  // The room, flags and save are global, and each `yield` hands over while they are set for one
  // run. Callers must read the texts inside their loop; gathering the runs first would leave only
  // the last state.
  game.room = room as RoomKey;
  for (const [, state] of stories)
    for (const blows of state.n?.plot === at.fieldOpen ? [beating.tavrin + 1, 0] : [0]) {
      SAVE.flag.n.pacifist_marker_bully = blows;
      // The clone keeps a run from changing the fixture for later ones. Whatever `s` the story had
      // is replaced by the room alone.
      SAVE.state = { ...structuredClone(state), s: { room } };
      pager.reset();
      yield;
    }
}

beforeEach(() => {
  SAVE.ready = true;
});
// The translator is shared by the tests, so each one has to give the language back.
afterEach(() => translator.updateLanguage('default'));

/**
 * Pairs a language with an area only if it has words for it, so a partial translation isn't tested
 * on the rest.
 */
const spoken = Object.entries(translator.words).flatMap(([code, words]) =>
  (Object.keys(areas) as (keyof typeof areas)[]).filter(area => area in words).map(area => [code, area] as const),
);

test.for(spoken)('in %s, every line of %s fits its box', async ([code, area]) => {
  await translator.updateLanguage(code);
  const found = new Set<string>();
  for (const _ of runs(areas[area])) for (const slip of slips(areas[area].text)) found.add(slip);
  expect([...found]).toEqual([]);
});

type Item = (typeof outlandsText)['i_pie'];
const languages = [...new Set(spoken.map(([code]) => code))];

test.for(languages)('in %s, names in two columns leave room for their neighbors', async code => {
  await translator.updateLanguage(code);
  const items = Object.values(areas).flatMap(({ text }) =>
    Object.entries(text).flatMap(([key, item]) => (key.startsWith('i_') ? (item as Item) : [])),
  );
  // Nobody stands beside this one.
  const { tavrinvandrell: _, ...acts } = commonText.b_act;
  // Only names above the limit are reported; one of exactly 15 passes. In fights the leading "* "
  // counts toward it.
  const tooLong = (most: number) => (name: string) => languageControls.textLengthPrecise(name) > most;
  const inFights = [...items.map(({ battle }) => `* ${battle.name}`), ...Object.values(acts)].filter(tooLong(15));
  const inStorage = items.map(({ name }) => name).filter(tooLong(18));
  expect([inFights, inStorage]).toEqual([[], []]);
});

// It dots every vowel that a table can reach.
test.for(Object.entries(areas))('no word of %s bypasses the translators', async ([, area]) => {
  await translator.updateLanguage('marked');
  // Some only speak of something that they are given. Who isn't remembered yet has numbers for a name, and calls have keys.
  const given = /\$\(\w+\)|undefined|§[^§]*§|\b[\da-f]{12,}$|^\w+_\w+$/g;
  const english = new Set<string>();
  // A plain vowel that is left after the markup and the given parts are removed means that the
  // text wasn't translated. "Hello" would be reported, while a bare key such as "some_key" is
  // removed whole.
  for (const _ of runs(area))
    for (const words of wordsOf(area.text))
      if (/[aeiou]/i.test(KintarTyper.strip(words).replace(given, ''))) english.add(words);
  expect([...english]).toEqual([]);
});
