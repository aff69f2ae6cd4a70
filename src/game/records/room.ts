import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import type { Face, KintarObject } from '#engine/scene';
import { applyOptions } from './options';

/** The layers of the game's picture, from the lowest to the highest. */
export type LayerName = 'base' | 'below' | 'main' | 'above' | 'menu';

export type Facing = Face;

/** The music of a room. */
export interface RoomScore {
  /** The wet shares of the music's filter and reverb. */
  filter: number;
  reverb: number;
  gain: number;
  /** The name of a piece, or null for silence. */
  music: string | null;
  rate: number;
}

/**
 * Free notes on a room. Marks that several files use are declared where they belong:
 * `declare module '#game/records/room' { interface RoomMetadata { dark01?: boolean } }`.
 */
export interface RoomMetadata {
  [mark: string]: unknown;
}

export interface RoomOptions extends Partial<Omit<ZorvaneRoom, 'score'>> {
  score?: Partial<RoomScore>;
}

export class ZorvaneRoom {
  /** Where the player looks on entering, unless told otherwise. */
  face: Facing = 'down';
  layers: { [Layer in LayerName]?: KintarObject[] } = {};
  metadata: RoomMetadata = {};
  /** The rooms whose assets are loaded ahead, while the player is in this one. */
  neighbors: string[] = [];
  preload: KintarInventory = new KintarInventory();
  /** The corners that the camera stays between; a missing coordinate keeps what the last room said. */
  region: [] | [min: Partial<PlainPoint>, max: Partial<PlainPoint>] = [];
  score: RoomScore = { filter: 0, gain: 1, music: null, rate: 1, reverb: 0 };
  /** Where the player stands on entering, unless told otherwise. */
  spawn: Partial<PlainPoint> = {};

  constructor({ score = {}, ...options }: RoomOptions = {}) {
    applyOptions<ZorvaneRoom>(this, options);
    applyOptions(this.score, score);
  }
}
