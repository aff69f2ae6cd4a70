import type { KintarCharacter, KintarEntity } from '#engine/scene';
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

/** From now on, somebody looks at the player whenever they speak, and straight ahead otherwise. */
export function turnInTalks(somebody: KintarCharacter): void {
  somebody.on('tick', () => {
    somebody.face = somebody.talk ? ultimaFacer(somebody) : 'down';
  });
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
