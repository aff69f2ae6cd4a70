// Vexalon opens his armour. His heart throws knives, which a blast sends off their way.
import { content } from '#assets';
import { bulletSetup, trail } from '#content/common';
import { KintarMath, type KintarPoint, Vow } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, reached, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { armoredOf } from '../figure';
import { vxb } from '../kit';
import { accompany, type Company, fling, pour } from '../outpour';
import type { StormPiece } from './piece';

function knife(from: KintarPoint, way: number) {
  const picture = new KintarSprite({
    alpha: 0.8,
    anchor: 0,
    frames: [content.ibbHeartknife],
    scale: { x: 1 / 16 },
  });
  const flight = fling(from, way, 4, {
    metadata: { shootable: true },
    objects: [picture],
    priority: 1,
    rotation: way,
    size: { x: 30, y: 5 },
  });
  const { bullet } = flight;
  bullet.on('tick', () => {
    picture.scale.x = Math.min(2 * picture.scale.x, 1);
    trail(bullet, { opacity: 0.4, parent: 'menu' }).priority.value = 0;
  });
  bullet.on('shot', (angle, distance) => {
    const { x, y } = KintarMath.ray(angle, 1);
    const push = 75 / Math.max(distance, 1);
    bullet.velocity.x += push * x;
    bullet.velocity.y += push * y;
    bullet.spin.value += (2 + 10 * x) * (y < 0 ? -1 : 1);
  });
  return flight;
}

/** Shows a part of him in front of whatever flies out and has a lower priority, wherever it moves. */
function bringForward(part: KintarSprite, priority: number, { container }: BattleEntry): () => void {
  const copy = new KintarSprite({ anchor: part.anchor, crop: part.crop, priority });
  copy.frames = part.frames;
  copy.on('tick', () => {
    const [figure] = container.objects;
    copy.position.set(container.position.add(figure.position).add(part.position).add(part.offsets[0]));
    copy.rotation.value = part.rotation.value;
    Object.assign(copy.crop, part.crop);
  });
  return bulletSetup(copy, true, null).detach;
}

async function bare(ms: number, company: Company): Promise<void> {
  const [entry] = battler.volatile;
  const figure = armoredOf(entry);
  const { body, pose } = figure;
  pose.bodyActive = true;
  await renderer.when(() => reached(body, 5));
  const spot = entry.container.position.add(figure.position).add(body.position).add(-1, 56.5);
  const start = renderer.time;
  const heart = new KintarAnimation({
    anchor: 0,
    position: spot,
    priority: 20,
    resources: content.ibcVexalonNeoHeart,
  });
  const end = new Vow();
  heart.on('tick', () => {
    if (end.active) heart.position.set(spot.add(sineWaver(start, 3000, -6, 6), sineWaver(start, 1500, -3, 3)));
  });
  const { detach } = bulletSetup(heart, true, null);
  // Knives are first seen where they come out behind his armour, whole and sharp: before it they would be a tangle.
  const inFront = [
    bringForward(figure.leftArm, 1.2, entry),
    bringForward(figure.rightArm, 1.2, entry),
    bringForward(body, 1.4, entry),
    bringForward(figure.head, 1.6, entry),
  ];
  await renderer.pause(100);
  heart.index = 1;

  const attack = Promise.all([
    pour(heart, end, (from, way) => [knife(from, way), knife(from, way + 180)]),
    accompany(company, end),
  ]);
  await renderer.pause(ms);
  end.confirm();
  await heart.position.modulate(renderer, 300, spot);
  await renderer.pause(100);
  heart.index = 0;
  await renderer.pause(100);
  pose.bodyActive = false;
  // It is gone before the chest is shut.
  await renderer.when(() => body.index < 5);
  detach();
  for (const hide of inFront) hide();
  await attack;
}

/** By the time it is shown, first and second. */
export const hearts: readonly StormPiece[] = [
  { score: () => [bare(10_000, { pause: 1000, send: () => vxb.meteor() })], width: 80 },
  { score: () => [bare(13_000, { delay: 1000, pause: 1000, send: () => vxb.paratrooper() })], width: 80 },
];
