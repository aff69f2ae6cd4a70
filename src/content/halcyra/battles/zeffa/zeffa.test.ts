import { expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';
import { halcyraGroups, halcyraPatterns } from '..';

const { meet, take } = rehearse('a_auditorium');

test.each<[deeds: string, isSpared: boolean]>([
  ['check secret check', false],
  ['check check secret', true],
  ['item/spanner secret', true],
  ['item/spanner item/spanner', true],
  // She is interrupted before her last point, by something soft.
  ['flirt check check check check check', false],
])('"%s" ends her complaints, and she is spared: %s', async (deeds, isSpared) => {
  vi.spyOn(halcyraPatterns, 'zeffa').mockImplementation(() => {});
  const [zeffa] = meet(halcyraGroups.zeffa);
  await take(deeds);
  expect(SAVE.data.b.spared_zeffa).toBe(isSpared);
  expect(zeffa.alive).toBe(deeds === 'check secret check');
});

test('each look at her shows something else', async () => {
  vi.spyOn(halcyraPatterns, 'zeffa').mockImplementation(() => {});
  const [zeffa] = meet(halcyraGroups.zeffa);
  const [[, look]] = KintarUtils.provide(zeffa.opponent.acts);
  const seen = [KintarUtils.provide(look, zeffa)];
  for (const deed of ['check', 'flirt', 'item/spanner']) {
    await take(deed);
    seen.push(KintarUtils.provide(look, zeffa));
  }
  zeffa.hp--;
  seen.push(KintarUtils.provide(look, zeffa));
  expect(new Set(seen.map(([line]) => line)).size).toBe(5);
});
