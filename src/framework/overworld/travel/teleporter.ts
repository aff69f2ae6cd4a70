import type { PlainPoint } from '#engine/core';
import { Hold } from '#game/core';

/** The change of room that is under way, and what scenes ask of the next one; each wish is granted once. */
export const teleporter = Object.assign(new Hold(), {
  /** Whether the new room's objects are shown. */
  attach: true,
  /** Ends with the player free to move, whatever they were before. */
  forcemove: false,
  /** Leaves the music as it is. */
  nomusic: false,
  /** The corners that the camera stays between, in place of the room's. */
  region: null as [min: PlainPoint, max: PlainPoint] | null,
});
