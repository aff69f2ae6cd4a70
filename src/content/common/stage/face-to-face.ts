import type { KintarEntity } from '#engine/scene';
import { player, ultimaFacer } from '#framework';

/** Turns the player to somebody who speaks to them. */
export function lookAt(somebody: KintarEntity): void {
  player.face = ultimaFacer(somebody, true);
}

/** Turns somebody and the player to each other. */
export function faceToFace(somebody: KintarEntity): void {
  somebody.face = ultimaFacer(somebody);
  lookAt(somebody);
}
