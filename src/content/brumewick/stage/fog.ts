// The fog that a machine makes, since nobody dares to mend it. Its banks drift along the road, behind it and before it.
import { content } from '#assets';
import { KintarObject, KintarSprite } from '#engine/scene';
import { player } from '#framework';
import { game, renderer } from '#game/core';
import { isUnderDome, wayAlong } from './dome';
import { glowAt } from './sky';

interface Bank {
  /** Where it begins, and how high it hangs, from the middle of the picture. */
  x: number;
  y: number;
  /** Pixels a second. */
  drift: number;
  /** How fast it passes by a player who walks: 1 is as fast as the road. */
  depth: number;
  alpha: number;
  scale: number;
}

/** Before the far side of the dome. */
const far: readonly Bank[] = [
  { x: 0, y: -96, drift: 5, depth: 0.12, alpha: 0.5, scale: 1.4 },
  { x: 300, y: -66, drift: 8, depth: 0.2, alpha: 0.7, scale: -1.2 },
  { x: 540, y: -54, drift: 6, depth: 0.25, alpha: 0.8, scale: 1 },
  { x: 120, y: 66, drift: 7, depth: 0.3, alpha: 0.6, scale: 1.2 },
  { x: 460, y: 92, drift: 11, depth: 0.4, alpha: 0.8, scale: -1.4 },
];

/** Before the player on the road, and thin enough to see them. */
const near: readonly Bank[] = [
  { x: 60, y: -40, drift: 14, depth: 1.1, alpha: 0.55, scale: -1 },
  { x: 300, y: 84, drift: 20, depth: 1.25, alpha: 0.8, scale: 1.3 },
  { x: 560, y: 20, drift: 17, depth: 1.15, alpha: 0.45, scale: 1 },
];

/** Where the ground has to be read, nothing passes over it. */
const clear: ReadonlySet<string> = new Set(['s_maze', 's_puzzle1', 's_puzzle2', 's_puzzle3']);

/** After so many pixels a bank comes round again: it is out of sight for a while. */
const ROUND = 760;

/** Fog takes on half of the sky's color. */
const lighten = (color: number) => ((color >> 1) & 0x7f7f7f) + 0x7f7f7f;

function banks(priority: number, list: readonly Bank[]): KintarObject {
  const sprites = list.map(
    ({ alpha, scale, y }) =>
      new KintarSprite({
        alpha,
        anchor: 0,
        frames: [content.iooSFog],
        position: { y },
        scale: { x: scale, y: Math.abs(scale) },
      }),
  );
  const fog = new KintarObject({ objects: sprites, parallax: 1, priority });
  return fog.on('tick', () => {
    if (!isUnderDome(game.room)) return;
    // It lies on the road, and not on the ceiling.
    fog.alpha.value = fog === before && player.metadata.reverse ? 0 : 1;
    fog.scale.set(1 / renderer.zoom.value);
    const way = wayAlong();
    const glow = lighten(glowAt(way));
    for (const [index, { depth, drift, x }] of list.entries()) {
      const place = x + (drift * renderer.time) / 1000 - depth * way;
      sprites[index].tint = glow;
      sprites[index].position.x = (((place % ROUND) + ROUND) % ROUND) - ROUND / 2;
    }
  });
}

const behind = banks(-99998, far);
const before = banks(-9000, near);

export function showFog(room: string): void {
  const isThere = room.startsWith('s') && isUnderDome(room);
  if (isThere && !content.iooSFog.loaded) void content.iooSFog.load();
  renderer[isThere ? 'attach' : 'detach']('below', behind);
  renderer[isThere && !clear.has(room) ? 'attach' : 'detach']('above', before);
}
