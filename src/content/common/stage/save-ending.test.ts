/*
 * Cuts storage off after zero to five changes while an ending is saved, lets `finishChanges`
 * complete what was begun, and compares the stored plot with the ending's flag.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SAVE } from '#game/save';
import { finishChanges } from '#game/save/item-store';
import { at, loneFlight } from '#game/story';
import { saveEnding } from './save-ending';

afterEach(() => localStorage.clear());

/** Lets the browser take so many changes, and then no more. */
function endAfter(count: number): void {
  for (const change of ['setItem', 'removeItem'] as const) {
    const make = Storage.prototype[change];
    vi.spyOn(Storage.prototype, change).mockImplementation(function (this: Storage, ...item: [string, string]) {
      // Both methods draw on one `count`; a change beyond it is dropped without an error, so
      // `saveEnding` notices nothing.
      if (count-- > 0) make.apply(this, item);
    });
  }
}

test('whenever the browser ends, an ending is stored with its run or not at all', () => {
  SAVE.ready = true;
  const seen = [0, 1, 2, 3, 4, 5].map(count => {
    SAVE.state = { n: { plot: at.archiveEnd } };
    localStorage.clear();
    localStorage.setItem(SAVE.namespace, JSON.stringify({ n: { plot: at.offer } }));
    endAfter(count);
    saveEnding('c_exit', () => {
      SAVE.flag.n.lv20 = loneFlight.kingDead;
    });
    // Real storage has to be back before `finishChanges`, whose own changes could otherwise be
    // dropped too.
    vi.restoreAllMocks();
    finishChanges(localStorage);
    return [JSON.parse(localStorage.getItem(SAVE.namespace)!).n.plot, SAVE.flag.n.lv20];
  });
  const [none, ...others] = seen;
  expect(none).toEqual([at.offer, loneFlight.none]);
  for (const state of others) expect(state).toEqual([at.archiveEnd, loneFlight.kingDead]);
});
