import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { battler, box, throwSpecks } from '#framework';
import { renderer } from '#game/core';
import { chips } from '../impact';
import { screenCheck } from '../places';
import type { Turn } from '../turn';
import { flame } from './flame';

/** A paw waves along the floor and the ceiling in turns, and leaves flames that go for the heart. */
export function wavingPaw(turn: Turn, hard: boolean, onPaw?: (paw: KintarSprite) => void): void {
  let below = false;
  turn.repeat(async () => {
    below = !below;
    await wave(turn, below, hard, onPaw);
    await turn.pause(500);
  });
}

async function wave(turn: Turn, below: boolean, hard: boolean, onPaw?: (paw: KintarSprite) => void): Promise<void> {
  const paw = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [below ? content.ibbPawInverted : content.ibbPaw],
    scale: 0.5,
  });
  const hide = turn.show(paw, true);
  onPaw?.(paw);
  let active = false;
  let ticks = 0;
  paw.on('tick', () => {
    // One loop takes 40 ticks.
    const angle = ticks * 9;
    paw.position.x = box.x - (box.sx / 2) * KintarMath.sin(angle);
    paw.position.y = (below ? box.y2 : box.y1) + 10 * KintarMath.cos(angle);
    if (!active) return;
    if (ticks++ % 5 === 0) void drop(turn, paw);
  });

  await paw.alpha.modulate(turn, 300, 0.8);
  active = true;
  await turn.pause((hard ? 2000 : 1500) - 300);
  active = false;
  await paw.alpha.modulate(turn, 300, 0);
  hide();
}

/** The flame stays for a second, then it flies to where the heart is by then. */
async function drop(turn: Turn, { position }: KintarSprite): Promise<void> {
  sounds.noise.instance(renderer);
  throwSpecks(position, { count: 4, tints: chips.ember, weight: -0.05 });
  const { bullet, detach } = flame(turn, { position, priority: 1 });
  bullet.on('tick', () => {
    if (screenCheck(bullet.position, 100)) detach();
  });
  await turn.pause(1000);
  bullet.velocity.set(KintarMath.ray(bullet.position.angleTo(battler.SOUL.position), 4));
}
