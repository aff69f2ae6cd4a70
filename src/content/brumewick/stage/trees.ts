import { KintarImageUtils } from '#engine/assets';
import type { KintarObject } from '#engine/scene';
import { instances, player } from '#framework';
import { renderer } from '#game/core';

// Trees of light. They pale towards the middle of the picture, and glow and rise when the player comes close.

const [near, far] = [0x8ea0f1, 0x172667];
const [dim, bright, step] = [0.4, 0.8, 0.08];
const reach = 50;

const stands = new WeakSet<KintarObject>();

export function wakeTrees(): void {
  for (const layer of ['below', 'above'] as const)
    for (const { object: tree } of instances(layer, 'holotree')) {
      if (!stands.has(tree)) {
        stands.add(tree);
        const { x, y } = tree.position;
        if (layer === 'above') tree.offsets[1].y = 20;
        // Behind everything else of their layer, and among themselves by their feet.
        tree.priority.value = -10000 + y + 1 / (1000 + x);
        tree.on('tick', treeFN);
      }
      glow(tree, 1);
    }
}

/** What a tree does on every tick. */
export function treeFN(this: KintarObject): void {
  glow(this);
}

function glow(tree: KintarObject, most = step): void {
  const { x, y } = tree.position;
  tree.tint = KintarImageUtils.gradient(near, far, Math.min(1, Math.abs(renderer.projection({ x, y }).x - 160) / 160));
  const lit = Math.hypot(player.position.x - x, player.position.y - y - 20) < reach;
  const { alpha } = tree;
  alpha.value = lit ? Math.min(bright, alpha.value + most) : Math.max(dim, alpha.value - most);
  tree.offsets[0].y = (-2 * (alpha.value - dim)) / (bright - dim);
}
