/*
 * Plays out fights by strings of deeds and checks what they leave in the fighters and in the save.
 * `meet` opens a group and hands back its entries in the group's order, and `take` carries out the
 * deeds on them, where a number after a colon picks the one who is meant. The tests then read
 * `alive` and `sparable` from those same entries, and the flags and counters from `SAVE`. A few
 * tests skip the deeds and read a text or call a sprite directly.
 */
import { expect, test } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarUtils } from '#engine/core';
import { choicer } from '#framework';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../text';
import { halcyraGroups, halcyraOpponents } from '.';

const { meet, take } = rehearse('a_path1');

// Each row expects its fighter to be alive; "won" only means that it can be spared. The memory is
// matched in part, so a row names just the flags it cares about.
test.each<[who: 'blushwing' | 'fulgrin' | 'zenthra', deeds: string, end: 'won' | 'met', memory: object]>([
  // Fulgrin only burns if it knows what it's tied to, or if the player stays with it.
  ['fulgrin', 'burn', 'met', { spared_fulgrin: false }],
  ['fulgrin', 'inquire burn', 'won', { spared_fulgrin: true }],
  ['fulgrin', 'burn burn', 'won', { spared_fulgrin: true }],
  ['blushwing', 'activate flirt', 'met', { flirt_blushwing: true, spared_blushwing: false }],
  ['blushwing', 'flirt activate activate', 'won', { flirt_blushwing: false, spared_blushwing: true }],
  ['zenthra', 'rap dance', 'met', { spared_zenthra: false }],
  ['zenthra', 'rap rap', 'won', { spared_zenthra: true }],
])('%s after "%s" is %s', async (who, deeds, end, memory) => {
  // This is shared by the whole module, so each row sets it before its fight begins.
  choicer.result = 0;
  const [entry] = meet(halcyraGroups[who]);
  await take(deeds);
  expect([entry.alive, entry.sparable]).toEqual([true, end === 'won']);
  expect(SAVE.data.b).toMatchObject(memory);
});

test('whoever does something to them first reads of the first time', () => {
  const [plane, eye] = [meet(halcyraGroups.blushwing)[0], meet(halcyraGroups.blinkrelYurvoel)[0]];
  // Both the list of acts and the text of an act may be a value or a function, hence `provide`
  // twice. Nothing is played, so the counters still stand at their start.
  const read = (entry: BattleEntry, deed: string) =>
    KintarUtils.provide(KintarUtils.provide(entry.opponent.acts).find(([key]) => key === deed)![1], entry);
  expect([read(plane, 'activate'), read(eye, 'dance')]).toEqual([
    halcyraText.b_opponent_blushwing.activateText1,
    halcyraText.b_opponent_blinkrel.act_dance1,
  ]);
});

test('who runs from a thing out of the armory takes the fun out of it, and the thing is gone', async () => {
  const [entry] = meet(halcyraGroups.fulgrin);
  SAVE.storage.inventory.add('old_bomb');
  await take('item/old_bomb');
  // One who has fled isn't `alive` either, so the flag in the save is checked as well.
  expect([entry.alive, SAVE.storage.inventory.has('old_bomb'), SAVE.data.b.oops]).toEqual([false, false, true]);
});

/**
 * The ends follow the order of the group: in "met won" the second can be spared. `as const` keeps
 * the names literal, so that they can be used as keys of `halcyraGroups`.
 */
const couples = [
  // Sebblore sits down at the second offer, whether its master has been translated or not.
  ['tadrookexSebblore', 'perch:1', 'met met', { spared_sebblore: false }],
  ['tadrookexSebblore', 'perch:1 perch:1', 'met won', { spared_sebblore: true, spared_tadrookex: false }],
  ['tadrookexSebblore', 'translate perch:1', 'won met', { spared_sebblore: false, spared_tadrookex: true }],
  // Yurvoel dances when the player hums, but only while Blinkrel's eye is shut.
  ['blinkrelYurvoel', 'hum:1 dance', 'met met', { spared_blinkrel: false, spared_yurvoel: false }],
  ['blinkrelYurvoel', 'dance dance hum:1', 'won won', { spared_blinkrel: true, spared_yurvoel: true }],
  ['blinkrelYurvoel', 'stare hum:1', 'met won', { spared_blinkrel: false, spared_yurvoel: true }],
] as const;

test.each(couples)('%s after "%s" are %s', async (who, deeds, ends, memory) => {
  const entries = meet(halcyraGroups[who]);
  await take(deeds);
  expect(entries.map(({ sparable }) => (sparable ? 'won' : 'met')).join(' ')).toBe(ends);
  expect(SAVE.data.b).toMatchObject(memory);
});

test.each([
  ['gyrollaBlushwing', 1],
  ['fulgrinBlushwing', 0],
  ['fulgrinBlushwing', 1],
] as const)('nobody waves goodbye to the dead: %s, without number %i', async (who, gone) => {
  // Fights a new battle with the same group for each ending and returns the line for who is left.
  // The line is asked for after the deed, since it depends on how the other one went.
  const tell = async (deed: 'fight' | 'spare') => {
    const entry = meet(halcyraGroups[who])[gone];
    // With 1 hp the first blow kills, and a fighter made sparable can be let go at once, so one
    // deed is enough for either ending.
    Object.assign(entry, deed === 'fight' ? { hp: 1 } : { sparable: true });
    await take(`${deed}:${gone}`);
    expect(entry.alive).toBe(false);
    return halcyraText.b_group_halcyra[`${who}X`](gone === 1);
  };
  expect(await tell('fight')).not.toEqual(await tell('spare'));
});

test.each(['blinkrel', 'blushwing', 'fulgrin', 'sebblore', 'tadrookex', 'zenthra'] as const)(
  '%s can be shown without a battle',
  who => {
    // The entry is empty, so a sprite that needs a container or notes while it is built, or on its
    // first tick, fails here.
    expect(() => halcyraOpponents[who].sprite({} as BattleEntry).tick()).not.toThrow();
  },
);

test('the dead of the core are counted apart from those of the area', async () => {
  for (const entry of meet(halcyraGroups.blinkrelYurvoel)) entry.hp = 1;
  await take('fight:0 fight:1');
  // The zeros matter as much as the 2: a death counted in both places would fail.
  expect(SAVE.data.n).toMatchObject({ corekills: 2, kills: 0, kills_halcyra: 0 });
});
