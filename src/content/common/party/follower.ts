import type { PlainPoint } from '#engine/core';
import { type CharacterOptions, KintarCharacter, type Metadata } from '#engine/scene';
import { apart, player, teleporter, tracker } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';

interface FollowerMarks extends Metadata {
  /** Whether a scene moves them. */
  override: boolean;
  /** Whether they move without walking. */
  static: boolean;
  /** How many further positions of the trail they have fallen behind. */
  move: number;
  /** How far beside the trail they stand. */
  aside: number;
  /** How many further positions of the trail they keep away, where there is no room beside it. */
  back: number;
}

/** A character that follows the player's trail. It blocks no way and can't be talked to, unless a scene allows it. */
export type Follower = KintarCharacter & { metadata: FollowerMarks };

export function createFollower<Marks extends object>(
  options: CharacterOptions,
  marks: Marks,
): KintarCharacter & { metadata: FollowerMarks & Marks } {
  return Object.assign(new KintarCharacter(options), {
    metadata: { override: false, static: false, move: 0, aside: 0, back: 0, ...marks },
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

/** A follower who is this many pixels away on one axis neither hides the player nor is hidden. */
const CLEAR = { x: 18, y: 40 };
const STRIDE = 3;
/** So many positions further back, nobody's feet stand on the head before them. */
const BACK = 3;

/** Whether nothing is in the way between two places beside each other, and room for a follower at the second. */
export const hasRoom = (y: number, from: number, to: number): boolean =>
  (['below', 'main'] as const)
    .flatMap(layer => renderer.calculate(layer, ({ metadata }) => metadata.barrier === true))
    .every(
      ({ region: [min, max] }) =>
        min.x >= Math.max(from, to) + 10 || max.x <= Math.min(from, to) - 10 || min.y >= y || max.y <= y - 3,
    );

/** Whether a place is before or behind the player, and less than so far away. */
const isInLine = ({ x, y }: PlainPoint, reach: number): boolean =>
  Math.abs(y - player.y) < reach && Math.abs(x - player.x) < CLEAR.x;

/** On which side of the player there is room: the nearer one, if possible. */
function sideOf({ x, y }: PlainPoint): number {
  // While a room is being put up, nothing would be in the way.
  if (teleporter.active) return 0;
  const sides = x < player.x ? [-1, 1] : [1, -1];
  return sides.find(side => hasRoom(y, x, player.x + side * CLEAR.x)) ?? 0;
}

/** When somebody speaks, whoever stands before or behind the player steps beside them, and waits there until they walk on. */
function stepAside({ metadata }: Follower, place: PlainPoint): void {
  const { aside } = metadata;
  const waits = !player.metadata.moved && isInLine(place, CLEAR.y);
  const side = waits ? Math.sign(aside) || (game.movement ? 0 : sideOf(place)) : 0;
  const goal = side && player.x + side * CLEAR.x - place.x;
  metadata.aside += Math.min(Math.max(goal - aside, -STRIDE), STRIDE);
}

/** Where there is no room on either side, they stay a little further back, and so does whoever is behind them. */
function stepBack({ metadata }: Follower, place: PlainPoint): void {
  const { aside, back, move } = metadata;
  const isSettled = !game.movement && !teleporter.active && !move && !aside;
  if (player.metadata.moved || !isInLine(place, 2 * CLEAR.y)) metadata.back = Math.max(back - 1, 0);
  else if (isSettled && !sideOf(place)) metadata.back = Math.min(back + 1, BACK);
}

/** Moves a follower by a tick: `distance` trail positions behind the player, and up to `slack` more while they walk. */
export function follow(follower: Follower, distance = apart.prints, slack = 4): void {
  const { metadata } = follower;
  if (metadata.override) {
    metadata.move = metadata.aside = metadata.back = 0;
    return;
  }
  metadata.move = player.metadata.moved ? Math.min(metadata.move + 1, slack) : Math.max(metadata.move - 1, 0);
  const [face, place] = tracker.interpolate(distance + metadata.move + metadata.back);
  stepAside(follower, place);
  stepBack(follower, place);
  const { aside } = metadata;
  // Beside a player who stands, they look at them, and don't show their back while they speak.
  const towards = aside > 0 ? 'left' : 'right';
  step(follower, aside && !player.metadata.moved ? towards : face, { x: place.x + aside, y: place.y });
}
