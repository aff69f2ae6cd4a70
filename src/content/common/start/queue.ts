import { inventories } from '#assets';
import type { KintarAsset } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { fastAssets, menuLoader } from '#framework';
import { launch } from '#game/core';
import { updateMusic } from './dark-world';

/** Loads what every room needs, once the title has all that it needs. */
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

const loading = KintarUtils.hyperpromise<unknown>();
/** Completes when all of it is there. */
export const queueLoader = loading.promise;

/** Loads the queue. The save has to be read by then, since the rooms' music depends on it. */
export function loadQueue(): void {
  updateMusic();
  loading.resolve(launch.overworld ? queue.load() : undefined);
}
