/*
 * Checks that SAVE sends the desktop host one list for a whole burst. The fixture's import has to
 * stay ahead of the one of save, so that the host exists when that module is evaluated.
 */
import { expect, test } from 'vitest';
import { kept, written } from '#game/save/damaged-host.fixture';
import { SAVE } from './save';
import { readSaveList } from './save-list';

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
