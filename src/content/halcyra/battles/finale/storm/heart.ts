// Vexalon opens his armor. His heart throws knives, which a blast sends off their way.
import { content } from '#assets';
import { bulletSetup, trail } from '#content/common';
import { KintarMath, type KintarPoint, type PlainPoint, Vow } from '#engine/core';
import { KintarAnimation, type KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, reached, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { armoredOf } from '../figure';
import { vxb } from '../kit';
import { accompany, type Company, fling, pour } from '../outpour';
import type { StormPiece } from './piece';

/** The place of knives in the drawing order, and of what covers them. What falls from the sky is in front of both. */
const KNIVES = 0.8;
const COVERS = 0.9;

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
    priority: KNIVES,
    rotation: way,
    size: { x: 30, y: 5 },
  });
  const { bullet } = flight;
  bullet.on('tick', () => {
    picture.scale.x = Math.min(2 * picture.scale.x, 1);
    const wake = trail(bullet, { opacity: 0.4, parent: 'menu' });
    wake.frames = wake.frames.map(() => content.ibbHeartknifeWake);
    wake.priority.value = 0;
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

/** The opening between the doors of his chest, and its middle on his body. */
const OPENING = { x: 22, y: 22 };
const CHEST = { x: 0, y: 56 };
const DARK = 0x000a14;

/** Lays something over the knives, at a place on a part of him, wherever that moves. */
function cover(layer: KintarObject, part: KintarSprite, place: PlainPoint, entry: BattleEntry): () => void {
  layer.priority.value = COVERS;
  layer.on('tick', () => {
    const { container, figure } = entry;
    layer.position.set(container.position.add(figure.position).add(part.position).add(part.offsets[0]).add(place));
  });
  return bulletSetup(layer, true, null).detach;
}

/**
 * Knives fly in front of him, all but his face. Each is first seen where it leaves the dark of his open chest: in there
 * they would be a tangle.
 */
function bringForward(entry: BattleEntry): () => void {
  const { body, head } = armoredOf(entry);
  const dark = new KintarRectangle({ anchor: 0, border: 0, fill: DARK, size: OPENING });
  const face = new KintarSprite({ anchor: head.anchor, crop: head.crop });
  face.frames = head.frames;
  face.on('tick', () => void Object.assign(face.crop, head.crop));
  const covers = [cover(dark, body, CHEST, entry), cover(face, head, { x: 0, y: 0 }, entry)];
  return () => {
    for (const uncover of covers) uncover();
  };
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
  const withdraw = bringForward(entry);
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
  withdraw();
  await attack;
}

/** For the first and the second time that his heart is shown. */
export const hearts: readonly StormPiece[] = [
  { steps: [() => bare(10_000, { pause: 1000, send: () => vxb.meteor() })], width: 80 },
  { steps: [() => bare(13_000, { delay: 1000, pause: 1000, send: () => vxb.paratrooper() })], width: 80 },
];
