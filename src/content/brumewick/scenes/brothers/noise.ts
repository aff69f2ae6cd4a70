import { content } from '#assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';

/** The fog behind the town is so thick that it crackles. It closes with every step, until only outlines are left. */
export function raiseFog(): KintarAnimation {
  const shape = new KintarAnimation({ anchor: FEET, scale: 0.5, tint: 0 });
  const fog = new KintarAnimation({
    active: true,
    alpha: 0,
    objects: [shape],
    priority: -1000,
    resources: content.iooSNoise,
    scale: 2,
  });
  fog.on('tick', () => {
    fog.alpha.value = Math.min(1, Math.max(0, (player.x - 160) / 140));
  });
  shape.on('pre-render', () => {
    const { index, resources } = player.sprite as KintarAnimation;
    Object.assign(shape, { index, resources });
    // The fog and its contents are drawn at twice their size, so positions are halved.
    shape.position.set(renderer.projection(player.position).divide(2));
    shape.fix();
  });
  return temporary(fog, 'menu');
}
