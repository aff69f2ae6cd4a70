import type { KintarEntity } from '#engine/scene';
import { player, ultimaFacer } from '#framework';
import type { Facing } from '#game/records';

/** Turns the player to somebody who speaks to them. */
export function lookAt(somebody: KintarEntity): void {
  player.face = ultimaFacer(somebody, true);
}

/** Turns somebody and the player to each other. */
export function faceToFace(somebody: KintarEntity): void {
  somebody.face = ultimaFacer(somebody);
  lookAt(somebody);
}

/**
 * Turns a player who stands still to whoever speaks, until the talk is over. Those who follow keep their places: the
 * trail, on which each turn counts as a step, waits until then.
 */
export async function lookRound(face: Facing, talk: () => Promise<unknown>): Promise<void> {
  const { face: before, metadata } = player;
  metadata.notracker = true;
  metadata.moved = false;
  player.face = face;
  try {
    await talk();
  } finally {
    player.face = before;
    metadata.notracker = false;
  }
}
