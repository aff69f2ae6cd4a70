import { KintarUtils } from '#engine/core';
import { commit, type ItemStore } from './item-store';

/** Under this key an item that can't be read is kept: as a text, which can always be read. */
export const damagedKey = (key: string) => `DAMAGED:s:${key}`;

/** Moves an item that can't be read to a key where nothing saves over it, and reports it. The game goes on without. */
export function setAside(store: ItemStore, key: string): void {
  let place = damagedKey(key);
  for (let copy = 2; store.getItem(place) !== null; copy++) place = damagedKey(`${key}~${copy}`);
  const text = store.getItem(key) ?? '';
  try {
    commit(store, [
      [key, null],
      [place, KintarUtils.serialize(text)],
    ]);
    reportError(new Error(`SAVE DAMAGED "${key}", kept as "${place}"`));
  } catch (cause) {
    reportError(new Error(`SAVE DAMAGED "${key}"`, { cause }));
  }
}
