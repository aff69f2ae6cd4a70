import type { PlainPoint } from '#engine/core';
import { teleporter } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** The middle of the picture on the ceiling of Gribb's post. */
const MIDDLE = 120;

/** Keeps the camera on the ceiling, or lets it go up to what lies above, now or after the next change of room. */
export function aussieregion(afterDoor = false): void {
  const isOpen = SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free;
  const region: [PlainPoint, PlainPoint] = [
    { x: -Infinity, y: isOpen ? -Infinity : MIDDLE },
    { x: Infinity, y: MIDDLE },
  ];
  if (afterDoor) teleporter.region = region;
  else renderer.region = region;
}
