// Beside its knight the frog sage has its flies brought to it, and reaches for them. Alone it lets in the pond.
import { content } from '#assets';
import { bulletSequence, type Launched } from '#content/common';
import { KintarPoint } from '#engine/core';
import { KintarAnimation, type KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, sawWaver, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { launch } from './launch';

const underneath = { x: 0, y: 1 };
const hanging = { x: 0, y: -1 };

/** A tongue looks in from above or below, so that one sees where it is going to strike. */
function stickOut(x: number, isBelow: boolean): Launched {
  const tongue = launch({
    anchor: hanging,
    lasting: true,
    objects: [new KintarSprite({ anchor: hanging, frames: [content.ibbTongue] })],
    position: { x, y: isBelow ? box.y2 : box.y1 },
    rotation: isBelow ? 0 : 180,
    size: { x: 3, y: 99 },
  });
  const y = isBelow ? box.y2 - 10 : box.y1 + 10;
  tongue.bullet.position.modulate(renderer, 200, { y }, { y });
  return tongue;
}

/** The fly has reached the tongue: both meet, and leave together. */
async function swallow(fly: Launched, tongue: Launched, isBelow: boolean): Promise<void> {
  const away = isBelow ? 1 : -1;
  const both = [fly.bullet.position, tongue.bullet.position];
  const go = (ms: number, ...ys: number[]) =>
    Promise.all(both.map(position => position.modulate(renderer, ms, ...ys.map(y => ({ y })))));
  const reach = fly.bullet.y - 10 * away;
  await go(333, reach, reach);
  await go(166, (isBelow ? box.y2 : box.y1) + 5 * away);
  fly.detach();
  tongue.detach();
}

/** Two flies of five are real. The others are only there to look like more, and a patient frog leaves them out. */
function hunt(isPatient: boolean): void {
  let count = 0;
  bulletSequence(async stoppers => {
    const isBelow = rng.attack.next() < 0.5;
    const goal = box.x1 + rng.attack.next() * box.sx;
    const above = box.y1 + rng.attack.next() * (box.sy / 2);
    const below = box.y2 - rng.attack.next() * (box.sy / 2);
    const phase = rng.attack.next();
    const isReal = count++ % 5 < 2;
    if (isReal || !isPatient) {
      const height = isBelow ? above : below;
      sendFly({ goal, height, isBelow, isReal, phase }, stoppers);
    }
    await renderer.pause(isPatient ? 300 : 200);
  });
}

interface Course {
  /** Where it is caught, and how high it flies. */
  goal: number;
  height: number;
  phase: number;
  isBelow: boolean;
  isReal: boolean;
}

function sendFly({ goal, height, isBelow, isReal, phase }: Course, stoppers: (() => void)[]): void {
  const start = renderer.time;
  const picture = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogfly });
  const fly = launch({
    alpha: isReal ? 1 : 0.3,
    metadata: { bullet: isReal },
    objects: [picture],
    position: { x: box.x2 + 5, y: height },
    size: 6,
    velocity: { x: isReal ? -2 : -3 },
  });
  const { bullet, detach, detached } = fly;
  stoppers.push(detach);
  let tongue: Launched | undefined;
  let caught = false;
  bullet.on('tick', () => {
    if (caught) return;
    bullet.position.y = height + sineWaver(start, 2000, -3, 3, phase);
    if (!isReal) {
      if (bullet.x < box.x1 - 5) detach();
      return;
    }
    if (!tongue && bullet.x <= goal + 50) {
      tongue = stickOut(goal, isBelow);
      stoppers.push(tongue.detach);
    }
    if (!tongue || bullet.x > goal) return;
    caught = true;
    bullet.position.x = goal;
    bullet.velocity.x = 0;
    picture.disable();
    swallow(fly, tongue, isBelow);
  });
  detached.then(async () => {
    if (caught || !tongue) return;
    const { bullet, detach } = tongue;
    await bullet.position.modulate(renderer, 200, { y: isBelow ? box.y2 : box.y1 });
    detach();
  });
}

/** Where the lilies float in their row, in halves of the box. The last one lies outside: frogs set off from it. */
const PLACES = [-1, 0, 1, 2];

/** How high frogs sit on a lily. */
const SEAT = -10;

interface Lily {
  /** What floats, and how far it is pressed down. */
  pad: KintarObject;
  guests: number;
}

function growLily(row: KintarObject, place: number): Lily {
  const part = (options: object) => launch({ lasting: true, place: pad, ...options });
  const pad = new KintarObject({
    objects: [new KintarSprite({ anchor: underneath, frames: [content.ibbLily], position: { y: 4.5 } })],
    position: { x: (place * box.sx) / 2 },
    scale: 0.5,
  });
  part({ size: { x: 5, y: 26 } });
  part({ anchor: hanging, position: { y: -14 }, size: { x: 37, y: 15 } });
  row.attach(pad);
  const lily = { pad, guests: 0 };
  pad.on('tick', () => {
    pad.position.y = lily.guests ? (pad.position.y + 3) / 2 : -0.8 * pad.position.y;
  });
  return lily;
}

/** A frog goes from lily to lily, and off at the other side. */
async function cross(row: KintarObject, lilies: readonly Lily[], stoppers: (() => void)[]): Promise<void> {
  const picture = new KintarSprite({ anchor: underneath, frames: [content.ibbFroglegs] });
  const frog = launch({
    anchor: underneath,
    metadata: { color: 'white' },
    objects: [picture],
    place: row,
    position: { x: box.sx, y: SEAT },
    scale: 0.5,
    size: { x: 30, y: 23 },
  });
  const { bullet, detach } = frog;
  stoppers.push(detach);
  for (const place of [1, 0, -1, -2]) {
    const x = (place * box.sx) / 2;
    const top = { x: (bullet.x + x) / 2, y: -60 };
    picture.frames = [content.ibbFroglegs];
    bullet.size.y = 23;
    await bullet.position.modulate(renderer, 750, top, top, { x, y: SEAT });
    const lily = lilies[PLACES.indexOf(place)];
    if (frog.gone || !lily) break;
    lily.guests++;
    picture.frames = [content.ibbFrogstop];
    bullet.size.y = 20;
    await Promise.race([renderer.pause(500), frog.detached]);
    lily.guests--;
  }
  detach();
}

function letInThePond(isPatient: boolean): void {
  const start = renderer.time;
  const phase = rng.attack.next();
  const level = () => Math.max(box.y2 - sawWaver(start, 2000, 0, 20), box.y1 + 16);
  const water = launch({
    anchor: hanging,
    lasting: true,
    objects: [
      new KintarAnimation({ active: true, anchor: hanging, position: { y: -6 }, resources: content.ibbWaterwall }),
    ],
    position: { x: box.x, y: box.y2 },
    priority: 10,
    size: { x: box.sx, y: box.sy },
  });
  water.bullet.on('tick', () => {
    water.bullet.position.y = level() + sineWaver(start, 2000, 2, 4);
  });
  const row = new KintarObject({ position: { x: box.x, y: box.y2 + 15 } });
  let rise = box.y2 + 15;
  row.on('tick', () => {
    rise = (rise + 3 * box.y2) / 4;
    row.position.set(
      box.x + sineWaver(start, 3000, -30, 30, phase),
      rise - (box.y2 - level()) * (1 - (rise - box.y2) / 15),
    );
  });
  battler.bullets.attach(row);
  const lilies = PLACES.map(place => growLily(row, place));
  events.on('turn-timer').then(() => {
    water.detach();
    battler.bullets.detach(row);
  });
  bulletSequence(async stoppers => {
    cross(row, lilies, stoppers);
    await renderer.pause(isPatient ? 3000 : 2000);
  });
}

/** Something large looks over the edge of the box, and everything is drawn to it. */
async function hypnotize(): Promise<void> {
  const start = renderer.time;
  const { music } = battler;
  const rate = music?.rate.value ?? 1;
  const frog = launch({
    anchor: underneath,
    objects: [new KintarAnimation({ active: true, anchor: underneath, resources: content.ibbHypno })],
    position: { x: box.x, y: box.y2 + 40 },
    size: { x: 50, y: 20 },
  });
  const head = launch({ place: frog.bullet, position: { x: -20, y: -39 }, size: { x: 22, y: 19 } });
  const { bullet } = frog;
  bullet.on('tick', () => {
    bullet.scale.set(sineWaver(start, 2000, 0.95, 1.05), sineWaver(start, 2000, 1.05, 0.95));
    pull(bullet);
  });
  music?.rate.modulate(renderer, 10_000, rate / 2);
  renderer.shake.modulate(renderer, 10_000, 4);
  await Promise.race([bullet.position.modulate(renderer, 10_000, { y: box.y2 + 10 }), frog.detached, head.detached]);
  frog.detach();
  head.detach();
  music?.rate.modulate(renderer, 300, rate);
  await renderer.shake.modulate(renderer, 300, 0);
}

function pull({ position }: KintarHitbox): void {
  const { SOUL } = battler;
  const way = new KintarPoint(SOUL.position);
  SOUL.position.set(way.endpoint(way.angleTo(position), 80 / Math.max(way.extentOf(position), 1)));
}

/**
 * Begins its attack, with its knight beside it or alone. Rarely, when it is alone, it has something else in mind: that
 * is a turn of its own, which is over when the answer is.
 */
export function tadrookex(inCompany = false, isPatient = false): Promise<void> | false {
  if (inCompany) hunt(isPatient);
  else if (rng.pattern.next() < 1 / 100) return hypnotize();
  else letInThePond(isPatient);
  return false;
}
