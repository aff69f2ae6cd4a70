/*
 * Plays a slow line against the two refreshes running at once.
 */
import { expect, test, vi } from 'vitest';
import { KintarAsset } from '#engine/assets';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { refreshAssets, refreshText } from './refresh';

test('who leaves the settings before the words of a new language have come gets its pictures, too', async () => {
  const reload = vi.spyOn(KintarAsset, 'reload').mockImplementation(async () => {
    expect(translator.language).toBe('slow');
  });
  // Arrives after 20 ms, so refreshAssets starts first and has to wait for it.
  const line = new Promise<object>(resolve => setTimeout(() => resolve({}), 20));
  translator.words.slow = { values: () => line };
  SAVE.flag.s.$option_language = 'slow';
  await Promise.all([refreshText(), refreshAssets()]);
  // Once, as refreshText finds rendering suspended and leaves the loading to refreshAssets.
  expect(reload).toHaveBeenCalledOnce();
});
