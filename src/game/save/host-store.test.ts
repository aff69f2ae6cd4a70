import { expect, test, vi } from 'vitest';
import { SAVE } from './save';
import { readSaveList } from './save-list';

// The host stands in the page before the game loads.
const { kept, written } = vi.hoisted(() => {
  const kept = '[["DEDUZOREV",{"s":{"name":"Ode"}}],["DEDU';
  const written: string[] = [];
  Reflect.set(globalThis, '___deduzorev___', { data: () => kept, writeSave: (text: string) => written.push(text) });
  Reflect.set(globalThis, 'reportError', () => {});
  return { kept, written };
});

test('a burst of changes is one write to the host, which keeps even what can not be read', async () => {
  SAVE.ready = true;
  SAVE.flag.n._hits = 1;
  SAVE.flag.n._hits = 2;
  SAVE.flag.b._died = true;
  SAVE.save({ n: { plot: 1 } });
  expect(written).toEqual([]);
  await null;
  expect(written.map(readSaveList)).toEqual([
    [
      ['DAMAGED:s:SAVE', JSON.stringify(kept)],
      ['DEDUZOREV:n:_hits', '2'],
      ['DEDUZOREV:b:_died', 'true'],
      ['DEDUZOREV', '{"n":{"plot":1}}'],
    ],
  ]);
  expect(SAVE.flag.b.$option_fancy).toBe(true);
});
