import { type KintarImage, KintarInventory } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import type { PointLike } from '#engine/core';
import type { BattleHandler } from './battle';
import type { ZorvaneOpponent } from './opponent';
import { applyOptions } from './options';

/** Opponents that are met together. */
export class ZorvaneGroup {
  /** Loaded with the battle, besides the opponents' own. */
  assets: KintarInventory = new KintarInventory();
  /** Whether the player may flee. */
  flee = true;
  /** The picture behind the battle. */
  grid: KintarImage | null = null;
  /** Runs the enemy's turn, once the opponent has answered the choice. */
  handler: BattleHandler<ZorvaneGroup> | null = null;
  /** Random encounters avoid the numbers of the groups met last. A group without one may come at any time. */
  id = Number.NaN;
  /** Called when the battle begins; false leaves it to the group to open the menu. */
  init: () => boolean = () => true;
  music: KintarDaemon | null = null;
  /** Whether the music tells its position from the start. */
  music_tracked = false;
  opponents: readonly (readonly [opponent: ZorvaneOpponent, position: PointLike])[] = [];
  /** The lines above the battle menu. */
  status: () => string[] = () => [];

  constructor(options: Partial<ZorvaneGroup> = {}) {
    applyOptions(this, options);
  }
}
