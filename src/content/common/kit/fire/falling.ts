/*
 * Drops a flame from above the box every 133 ms and steers it tick by tick until it is 20 pixels
 * below the floor. Far from the heart's height it drifts sideways; within 50 pixels of it, it is
 * pushed away instead.
 */
import { content } from '#assets';
import { KintarValue } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { bulletSetup } from '../bullets';
import type { Turn } from '../turn';

/** Flames fall and mean no harm: they keep away from the heart. With `keepFalling` they outlast the turn. */
export function fallingFlames(turn: Turn, keepFalling: boolean): void {
  turn.repeat(async () => {
    fall(turn, keepFalling);
    await turn.pause(133);
  });
}

function fall(turn: Turn, keepFalling: boolean): void {
  const speed = new KintarValue(1.5);
  const drift = (Math.random() - 0.5) * 50;
  const flame = new KintarAnimation({
    active: true,
    anchor: 0,
    position: { x: box.x1 + box.sx * Math.random(), y: box.y1 - 15 },
    resources: content.ibbFirebol,
    scale: 0.5,
  });
  const { detach } = keepFalling ? bulletSetup(flame) : turn.send(flame);
  // Runs on the renderer, not on the turn, so flames that outlast the turn go on speeding up from
  // 1.5 to 3.
  void speed.modulate(renderer, 1550, 3);
  const { SOUL } = battler;
  flame.on('tick', () => {
    if (flame.y > box.y2 + 20) {
      detach();
      return;
    }
    flame.position.y += speed.value;
    const way = flame.x - SOUL.x;
    if (Math.abs(flame.y - SOUL.y) >= 50) flame.position.x += drift / speed.value / 12;
    else flame.position.x += ((180 / (Math.abs(way) + 10) - 1) / 4) * (way < 0 ? -1 : 1);
  });
}
