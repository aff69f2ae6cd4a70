import { inventories } from '#assets';
import type { KintarAsset } from '#engine/assets';
import { fastAssets, menuLoader } from '#framework';
import { events, launch } from '#game/core';
import { updateMusic } from './dark-world';

/** What is needed everywhere begins to load behind the title, once that has what it needs. */
export const lazyLoader = menuLoader.then(() => (launch.overworld ? inventories.lazyAssets.load() : undefined));

/** What has to be loaded before the game goes on. */
export const queue = {
  /** The areas add to these until the save is open. */
  assets: [] as KintarAsset[],

  async load(): Promise<void> {
    await menuLoader;
    await Promise.all([lazyLoader, ...[...fastAssets(), ...queue.assets].map(asset => asset.load())]);
  },
};

export const queueLoader = events.on('loaded').then(() => {
  updateMusic();
  return launch.overworld ? queue.load() : undefined;
});
