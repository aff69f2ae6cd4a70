// What an error leaves behind in the browser's store, for whoever looks into it later. It holds the player's save, so it
// stays there.
import { KintarAsset } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { player } from '#framework';
import { game, rng } from '#game/core';
import { SAVE } from '#game/save';

const KEY = 'ERRORCODE';
const LIMIT = 10;

/** The lines of the error, and after them where the player was, what was loaded and what the run had saved. */
type Record = unknown[];

function readRecords(): Record[] {
  try {
    const records = KintarUtils.parse<unknown>(SAVE.manager.getItem(KEY), []);
    return Array.isArray(records) ? records.filter(Array.isArray) : [];
  } catch {
    return [];
  }
}

/** Keeps the last errors with the state of the game at each. Where there is no room left, it does without. */
export function recordCrash(text: string): void {
  const records = readRecords();
  const { attack, battle, dialogue, overworld, pattern } = rng;
  records.unshift([
    ...text.split('\n'),
    game.room,
    player.position.x,
    player.position.y,
    ...KintarAsset.collect().map(({ name }) => name),
    ...[attack, battle, dialogue, overworld, pattern].map(({ value }) => value),
    SAVE.namespace,
    SAVE.manager.getItem(SAVE.namespace),
  ]);
  try {
    SAVE.manager.setItem(KEY, KintarUtils.serialize(records.slice(0, LIMIT)));
  } catch (failure) {
    console.warn(KEY, failure);
  }
}
