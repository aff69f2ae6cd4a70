// How the long hall looks: light that changes its color as it goes, and pillars between the player and Gribb, who
// watches.
import { AdvancedBloomFilter, HslAdjustmentFilter } from 'pixi-filters';
import { content } from '#assets';
import { isOver } from '#content/common/story/run';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { dialogueSession, player, saver, temporary } from '#framework';
import { events, game, renderer } from '#game/core';

/** The pillars in front, one gap apart, and one more where Gribb needs it to hide. */
const pillars = [...Array.from({ length: 9 }, (_, index) => 230 * index), 230 * 5 + 115];

/**
 * A pillar that stands before the player becomes so clear while somebody talks. `middle` is how far right of its place its
 * shaft is, and `reach` how far from there, to both sides, it hides them.
 */
const SHAFT = { clear: 0.3, middle: 31, reach: 36 };

export function dressHall(): void {
  const light = new HslAdjustmentFilter();
  light.saturation = isOver() ? 0.92 : 0.94;
  const { base, below } = renderer.layers;
  base.container.filters = [light];
  below.container.filters = [new AdvancedBloomFilter({ bloomScale: 0.6, brightness: 1, quality: 10, threshold: 0.7 })];
  void events.on('teleport-update').then(() => {
    base.container.filters = below.container.filters = [];
  });
  const row = temporary(
    new KintarObject({
      objects: pillars.map(x => new KintarSprite({ frames: [content.iooCPillar], position: { x } })),
      metadata: { tags: ['pillars'] },
      parallax: { x: -1 },
      position: { x: 360.5 },
    }),
    'above',
  );
  row.on('tick', () => {
    light.hue = ((saver.time / 5 + 180) % 360) - 180;
    const shift = row.position.x + SHAFT.middle - game.camera.position.clamp(...renderer.region).x;
    for (const { alpha, x } of row.children) {
      const hides = dialogueSession.active && Math.abs(x + shift - player.x) < SHAFT.reach;
      alpha.value += ((hides ? SHAFT.clear : 1) - alpha.value) / 5;
    }
  });
  temporary(new KintarRectangle({ fill: 0, position: { y: 200 }, size: { x: 1400, y: 40 } }), 'above');
}
