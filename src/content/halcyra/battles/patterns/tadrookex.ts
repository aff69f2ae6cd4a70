// Beside Sebblore, its knight, Tadrookex, the frog sage, has its flies brought to it, and reaches for them. Alone it
// lets the pond in.
import { content } from '#assets';
import { charmHeart, createPads, sendFrog, snatch, Turn } from '#content/common';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { box, sawWaver, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

/** Two flies of five are real. The others are only there to look like more. */
function hunt(turn: Turn): void {
  let count = 0;
  turn.repeat(async () => {
    const start = renderer.time;
    const fromAbove = rng.attack.next() >= 0.5;
    const x = box.x1 + rng.attack.next() * box.sx;
    // A fly keeps away from the tongue's side.
    const heights = [box.y1 + (rng.attack.next() * box.sy) / 2, box.y2 - (rng.attack.next() * box.sy) / 2];
    const height = heights[Number(fromAbove)];
    const phase = rng.attack.next();
    const isReal = count++ % 5 < 2;
    const fly = turn.launch({
      alpha: isReal ? 1 : 0.3,
      metadata: { bullet: isReal },
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogfly })],
      position: { x: box.x2 + 5, y: height },
      size: 6,
      velocity: { x: isReal ? -2 : -3 },
    });
    const { bullet, detach } = fly;
    bullet.on('tick', () => {
      if (!isReal || bullet.x > x) bullet.position.y = height + sineWaver(start, 2000, -3, 3, phase);
      if (bullet.x < box.x1 - 5) detach();
    });
    if (isReal) void snatch(turn, fly, { fromAbove, x });
    await turn.pause(200);
  });
}

/** The water rises and falls, and with it the lilies. Frogs cross them from the right to the left. */
function letInThePond(turn: Turn): void {
  const start = renderer.time;
  const phase = rng.attack.next();
  const level = () => Math.max(box.y2 - sawWaver(start, 2000, 0, 20), box.y1 + 16);
  const anchor = { x: 0, y: -1 };
  const water = turn.launch({
    anchor,
    lasting: true,
    objects: [new KintarAnimation({ active: true, anchor, position: { y: -6 }, resources: content.ibbWaterwall })],
    position: { x: box.x, y: box.y2 },
    priority: 10,
    size: { x: box.sx, y: box.sy },
  });
  water.bullet.on('tick', () => {
    water.bullet.position.y = level() + sineWaver(start, 2000, 2, 4);
  });
  const pads = createPads(turn);
  let rise = 15;
  const pond = new KintarObject({ objects: pads.map(({ leaf }) => leaf), position: { x: box.x, y: box.y2 + rise } });
  pond.on('tick', () => {
    rise /= 4;
    const floating = (box.y2 - level()) * (1 - rise / 15);
    pond.position.set(box.x + sineWaver(start, 3000, -30, 30, phase), box.y2 + rise - floating);
  });
  turn.show(pond);
  turn.repeat(async () => {
    sendFrog(turn, pond, pads);
    await turn.pause(40 * KintarMath.FRAME);
  });
}

/**
 * Begins its attack, with its knight beside it or alone. Rarely, when it is alone, it charms the heart instead: a turn
 * of its own, which ends with the returned promise.
 */
export function tadrookex(inCompany = false): Promise<void> | false {
  const turn = new Turn(DAMAGE);
  if (!inCompany && rng.pattern.next() < 1 / 100) return charmHeart(turn, { pace: 0.5, pull: 80, tremor: 4 });
  (inCompany ? hunt : letInThePond)(turn);
  return false;
}
