import { expect, test } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { halcyraGroups } from '.';

const { meet, take } = rehearse('a_path1');

test.each<[who: 'blushwing' | 'fulgrin' | 'zenthra', deeds: string, end: 'won' | 'met', memory: object]>([
  // A fuse wants to know where it ends, or somebody who stays when it burns.
  ['fulgrin', 'burn', 'met', { spared_fulgrin: false }],
  ['fulgrin', 'inquire burn', 'won', { spared_fulgrin: true }],
  ['fulgrin', 'burn burn', 'won', { spared_fulgrin: true }],
  ['blushwing', 'activate flirt', 'met', { flirt_blushwing: true, spared_blushwing: false }],
  ['blushwing', 'flirt activate activate', 'won', { flirt_blushwing: false, spared_blushwing: true }],
  ['zenthra', 'rap dance', 'met', { spared_zenthra: false }],
  ['zenthra', 'rap rap', 'won', { spared_zenthra: true }],
])('%s after "%s" is %s', async (who, deeds, end, memory) => {
  choicer.result = 0;
  const [entry] = meet(halcyraGroups[who]);
  await take(deeds);
  expect([entry.alive, entry.sparable]).toEqual([true, end === 'won']);
  expect(SAVE.data.b).toMatchObject(memory);
});

test('who runs from a thing out of the armory takes the fun out of it, and the thing is gone', async () => {
  const [entry] = meet(halcyraGroups.fulgrin);
  SAVE.storage.inventory.add('old_bomb');
  await take('item/old_bomb');
  expect([entry.alive, SAVE.storage.inventory.has('old_bomb'), SAVE.data.b.oops]).toEqual([false, false, true]);
});

test.each<[deeds: string, won: [boolean, boolean], memory: object]>([
  ['perch:1', [false, false], { spared_sebblore: false }],
  ['perch:1 perch:1', [false, true], { spared_sebblore: true, spared_tadrookex: false }],
  // What the sage really says is an order to sit down.
  ['translate perch:1', [true, true], { spared_sebblore: true, spared_tadrookex: true }],
])('of sage and knight, "%s" wins over %j', async (deeds, won, memory) => {
  const entries = meet(halcyraGroups.tadrookexSebblore);
  await take(deeds);
  expect(entries.map(({ sparable }) => sparable)).toEqual(won);
  expect(SAVE.data.b).toMatchObject(memory);
});

test.each<[deeds: string, won: [boolean, boolean], memory: object]>([
  ['hum:1 dance', [false, false], { spared_yurvoel: false }],
  ['dance dance', [true, false], { spared_blinkrel: true }],
  // The beetle dances as soon as nobody looks.
  ['dance dance hum:1', [true, true], { spared_blinkrel: true, spared_yurvoel: true }],
  ['stare hum:1', [false, true], { spared_blinkrel: false, spared_yurvoel: true }],
])('of dancer and beetle, "%s" wins over %j', async (deeds, won, memory) => {
  const entries = meet(halcyraGroups.blinkrelYurvoel);
  await take(deeds);
  expect(entries.map(({ sparable }) => sparable)).toEqual(won);
  expect(SAVE.data.b).toMatchObject(memory);
});
