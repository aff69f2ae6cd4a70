import type { PlainPoint } from '#engine/core';

/** What scenes ask of the next change of room; each wish is granted once. */
export const teleporter = {
  /** Whether the room changes at the moment. */
  active: false,
  /** Whether the new room's objects are shown. */
  attach: true,
  /** Ends with the player free to move, whatever they were before. */
  forcemove: false,
  /** Whether the player can move when they have arrived. Who dresses the new room sets it to false to hold them still. */
  movement: false,
  /** Leaves the music as it is. */
  nomusic: false,
  /** The corners that the camera stays between, in place of the room's. */
  region: null as [min: PlainPoint, max: PlainPoint] | null,
};
