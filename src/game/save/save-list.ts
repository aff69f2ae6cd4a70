// The whole store as one text: the save file, and what the desktop host keeps. A JSON list of [key, value] pairs.
import { KintarUtils } from '#engine/core';
import { damagedKey } from './damaged';
import { type ItemStore, keysOf } from './item-store';

// The text of a text flag is always its value. Any other item may stand in the list as the text that is stored for it.
const isTextFlag = (key: string) => /^[^:]*:s:/.test(key);

/** An item as it is stored. */
export type Item = [key: string, text: string];

export function writeSaveList(store: ItemStore, pretty = false): string {
  const pairs = keysOf(store).flatMap(key => {
    const text = store.getItem(key);
    if (!text) return [];
    try {
      const value = KintarUtils.parse(text);
      return [[key, typeof value === 'string' && !isTextFlag(key) ? text : value]];
    } catch {
      return [[damagedKey(key), text]];
    }
  });
  return KintarUtils.serialize(pairs, pretty);
}

/** The items of a save list; an empty text holds none. Throws when the text is no save list. */
export function readSaveList(text: string | null): Item[] {
  const pairs = KintarUtils.parse<unknown>(text, []);
  if (!Array.isArray(pairs)) throw new TypeError('A save list is a list');
  return pairs.map((pair): Item => {
    if (!Array.isArray(pair) || pair.length !== 2 || typeof pair[0] !== 'string') {
      throw new TypeError('A save list holds pairs of key and value');
    }
    const [key, value] = pair;
    return [key, typeof value === 'string' && !isTextFlag(key) ? value : KintarUtils.serialize(value)];
  });
}
