import type { PlainPoint } from '#engine/core';
import { type CharacterOptions, KintarCharacter, type Metadata } from '#engine/scene';
import { player, tracker } from '#framework';
import type { Facing } from '#game/records';

interface FollowerMarks extends Metadata {
  /** Whether a scene moves them. */
  override: boolean;
  /** Whether they move without walking. */
  static: boolean;
  /** How many prints of the trail they have fallen back. */
  move: number;
}

/** Somebody who walks in the player's steps. They bar no way and don't answer, until a scene has them do so. */
export type Follower = KintarCharacter & { metadata: FollowerMarks };

export function createFollower<Marks extends object>(
  options: CharacterOptions,
  marks: Marks,
): KintarCharacter & { metadata: FollowerMarks & Marks } {
  return Object.assign(new KintarCharacter(options), {
    metadata: { override: false, static: false, move: 0, ...marks },
  });
}

/** Ticks of each picture while they walk. */
const PACE = 5;

/** Puts a follower on a place of the trail. Tells whether their feet move. */
export function step(follower: Follower, face: Facing, { x, y }: PlainPoint): boolean {
  const { metadata, position } = follower;
  const walks = x !== position.x || y !== position.y;
  if (walks) {
    position.set(x, y);
    follower.face = face;
  }
  if (follower.talk || metadata.static) return false;
  if (!walks) {
    follower.sprite.reset();
    return false;
  }
  for (const sprite of Object.values(follower.getSprites())) sprite.duration = PACE;
  follower.sprite.enable();
  return true;
}

/** One tick behind the player: `distance` prints of the trail, and up to `slack` more while the player walks. */
export function follow(follower: Follower, distance = 7, slack = 4): void {
  const { metadata } = follower;
  if (metadata.override) {
    metadata.move = 0;
    return;
  }
  metadata.move = player.metadata.moved ? Math.min(metadata.move + 1, slack) : Math.max(metadata.move - 1, 0);
  step(follower, ...tracker.interpolate(distance + metadata.move));
}
