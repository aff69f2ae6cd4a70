import type { PlainPoint } from '#engine/core';
import { FEET, KintarPlayer } from '#engine/scene';
import type { Facing } from '#game/records';

/** What the rest of the game notes on the player. */
interface PlayerMetadata {
  /** What the trail has recorded last. */
  x: number;
  y: number;
  face: Facing | '';
  /** Whether the last tick has added to the trail. */
  moved: boolean;
  /** Keeps the trail as it is. */
  notracker: boolean;
  /** Ticks that the trail records although nothing changes. */
  trackerbooster: number;
  /** Walks backwards. */
  reverse: boolean;
  /** A factor on the moves of a tick; at 0 the player can only turn. */
  speed: number;
  archive: boolean;
  leap: boolean;
  /** The way back from the void. */
  voidkey: { room: string; face: Facing; position: PlainPoint } | null;
  /** What the player's clothes were last chosen by. */
  cache: { room: string; water: boolean; archive: boolean; init: boolean; home: boolean; mspeed: number };
}

const metadata: PlayerMetadata = {
  x: Number.NaN,
  y: Number.NaN,
  face: '',
  moved: false,
  notracker: false,
  trackerbooster: 0,
  reverse: false,
  speed: 1,
  archive: false,
  leap: false,
  voidkey: null,
  cache: { room: '', water: false, archive: false, init: false, home: false, mspeed: 1 },
};

/** The child that the player leads. The position is between the feet. */
export const player = Object.assign(
  new KintarPlayer({ anchor: FEET, extent: { x: 5, y: 20 }, size: { x: 20, y: 3 } }),
  { metadata },
);
