import { KintarUtils, type Provider } from '#engine/core';
import { autoNav, choicer, instance, type Tag, use } from '#framework';
import { atlas } from '#game/core';
import type { LayerName } from '#game/records';
import { SAVE } from '#game/save';
import type { ItemKey } from '../items';
import { receive } from './items';
import { say } from './say';
import { held } from './scene';

interface Gear {
  /** The mark in the save that it has been taken. */
  flag: Extract<keyof typeof SAVE.data.b, `item_${string}`>;
  tag: Tag;
  layer: LayerName;
  /** The find with its question, what is said with full hands, and what when it is kept for later. */
  words: () => { found: Provider<string[]>; full: Provider<string[]>; later: string[] };
}

/** Puts on what has just been picked up. */
export async function putOn(item: string): Promise<void> {
  atlas.switch(autoNav());
  await use(item, SAVE.storage.inventory.contents.lastIndexOf(item));
  atlas.switch(null);
}

/** Picks up something that can be worn, and asks whether to put it on. */
export const takeGear = (item: ItemKey, { flag, layer, tag, words }: Gear) =>
  held(async () => {
    if (SAVE.data.b[flag]) return;
    const { found, full, later } = words();
    if (!receive(item)) return say(...KintarUtils.provide(full));
    SAVE.data.b[flag] = true;
    instance(layer, tag)?.destroy();
    await say(...KintarUtils.provide(found));
    return choicer.result === 0 ? putOn(item) : say(...later);
  });
