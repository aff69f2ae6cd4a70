// What frogs and moths have brought with them wherever they live: ponds to cross, tongues, starflies and a charm.
import { content } from '#assets';
import { KintarPoint, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, type KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, type SpecksOptions, sineWaver, throwSpecks } from '#framework';
import { renderer } from '#game/core';
import type { Bullet } from './bullets';
import { chips } from './impact';
import type { LaunchOptions, Turn } from './turn';

export interface Pad {
  leaf: KintarSprite;
  /** How many frogs sit on it. */
  load: number;
}

function createPad({ damage }: Turn, place: number): Pad {
  const part = (size: PlainPoint, position: Partial<PlainPoint>, y: number) =>
    new KintarHitbox({ anchor: { x: 0, y }, metadata: { bullet: true, damage }, position, size });
  const leaf = new KintarSprite({
    anchor: FEET,
    frames: [content.ibbLily],
    // Their places, unlike their sizes, aren't halved with the picture.
    objects: [part({ x: 5, y: 13 }, {}, 1), part({ x: 37, y: 15 }, { y: -7 }, -1)],
    offsets: [{ y: 4.5 }],
    position: { x: ((place - 1) * box.sx) / 2 },
    scale: 0.5,
  });
  const pad = { leaf, load: 0 };
  leaf.on('tick', () => {
    const { position } = leaf;
    // It gives way under a frog, and springs back.
    position.y = pad.load > 0 ? (position.y + 3) / 2 : -0.8 * position.y;
  });
  return pad;
}

/** A row of lily pads, for a pond that moves them. From the last one, outside the box, the frogs set out. */
export const createPads = (turn: Turn): Pad[] => [0, 1, 2, 3].map(place => createPad(turn, place));

interface FrogOptions {
  /** How many milliseconds it is in the air, and how high above the pads the leap aims. */
  leap?: number;
  height?: number;
}

/** Sends a frog from the right to the left, from one pad to the next. */
export function sendFrog(
  turn: Turn,
  pond: KintarObject,
  pads: readonly Pad[],
  { height = 60, leap = 500 }: FrogOptions = {},
): Bullet {
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibbFroglegs] });
  const frog = turn.launch({ anchor: FEET, objects: [body], scale: 0.5, size: { x: 30, y: 23 } });
  const { bullet } = frog;
  /** Where it is in the pond, and on which pad, or above which. */
  const place = new KintarPoint(box.sx, -10);
  let index = 3;
  let lift = 0;
  const stand = () => {
    bullet.position.set(pond.x + place.x, pond.y + place.y + lift + (pads[index]?.leaf.y ?? 0));
  };
  stand();
  bullet.on('tick', stand);

  const show = (sitting: boolean) => {
    body.frames = [sitting ? content.ibbFrogstop : content.ibbFroglegs];
    bullet.anchor.y = body.anchor.y = sitting ? 1 : 0;
    bullet.size.y = sitting ? 20 : 23;
    lift = sitting ? 0 : -11;
    body.scale.set(1);
    stand();
  };
  /** Before it leaps, it crouches. */
  const rest = () => {
    void turn.pause(250).then(() => body.scale.modulate(turn, 150, { x: 1.15, y: 0.65 }));
    return turn.race(turn.pause(500), frog.detached);
  };
  const cross = async () => {
    while (index >= 0) {
      const x = ((index - 2) * box.sx) / 2;
      const top = { x: (place.x + x) / 2, y: -height };
      await place.modulate(turn, leap, top, top, { x, y: -10 });
      if (frog.gone) return;
      index--;
      const pad: Pad | undefined = pads[index];
      if (pad) pad.load++;
      show(true);
      throwSpecks(bullet.position, { count: 8, life: 14, spread: 70, tints: chips.ice, weight: 0.15 });
      await rest();
      show(false);
      if (pad) pad.load--;
    }
    frog.detach();
  };
  void cross();
  return frog;
}

interface TongueOptions {
  /** Where it waits. */
  x: number;
  fromAbove?: boolean;
}

/** A tongue waits where a fly will pass to the left, and takes it. */
export async function snatch(turn: Turn, fly: Bullet, { fromAbove = false, x }: TongueOptions): Promise<void> {
  const { bullet } = fly;
  await turn.when(() => fly.gone || bullet.x <= x + 50);
  if (fly.gone) return;
  const [edge, out] = fromAbove ? [box.y1, -1] : [box.y2, 1];
  const tongue = new KintarSprite({
    anchor: { x: 0, y: -1 },
    frames: [content.ibbTongue],
    objects: [
      new KintarHitbox({
        anchor: { x: 0, y: -1 },
        metadata: { bullet: true, damage: turn.damage },
        position: { y: 1 },
        size: { x: 3, y: 99 },
      }),
    ],
    position: { x, y: edge },
    rotation: fromAbove ? 180 : 0,
  });
  const remove = turn.show(tongue);
  const ready = { y: edge - 10 * out };
  void tongue.position.modulate(turn, 200, ready, ready, ready);
  await turn.when(() => fly.gone || bullet.x <= x);
  if (fly.gone) {
    await tongue.position.modulate(turn, 20 * Math.abs(edge - tongue.y), { y: edge });
    remove();
    return;
  }

  bullet.position.x = x;
  bullet.velocity.set(0);
  (bullet.children[0] as KintarAnimation).disable();
  const both = (ms: number, ...way: { y: number }[]) =>
    Promise.all([bullet, tongue].map(({ position }) => position.modulate(turn, ms, ...way)));
  const top = { y: bullet.y - 10 * out };
  throwSpecks(bullet.position, { count: 6, spread: 180 });
  await both(333, top, top, top);
  await both(166, { y: edge + 5 * out });
  fly.detach();
  remove();
}

/** What a starfly loses on its way, one speck at a time. */
const glitter: SpecksOptions = { angle: 90, count: 1, life: 16, speed: 0.4, tints: chips.gold, weight: 0.02 };
const GLITTER = 8;

/** A star with wings. With its wings down it is half as high. */
export function sendStarfly(turn: Turn, { scale = 1, ...options }: LaunchOptions & { scale?: number }): Bullet {
  const wings = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbStarfly, scale: 0.5 / scale });
  const fly = turn.launch({ ...options, objects: [wings], scale, size: 8 });
  let age = Math.floor(Math.random() * GLITTER);
  fly.bullet.on('tick', () => {
    fly.bullet.size.y = wings.index === 0 ? 8 : 4;
    if (++age % GLITTER === 0) throwSpecks(fly.bullet.position, glitter);
  });
  return fly;
}

interface CharmOptions {
  /** How hard it draws the heart, how much the music slows down, and how hard the screen shakes in the end. */
  pull: number;
  pace: number;
  tremor: number;
}

/** Something rises and draws the heart towards it. It is over when they meet, or when it has risen. */
export async function charmHeart(turn: Turn, { pace, pull, tremor }: CharmOptions): Promise<void> {
  const start = renderer.time;
  const body = turn.launch({
    anchor: FEET,
    objects: [new KintarAnimation({ active: true, anchor: FEET, resources: content.ibbHypno })],
    position: { x: box.x, y: box.y2 + 40 },
    size: { x: 50, y: 20 },
  });
  const { bullet } = body;
  const head = new KintarHitbox({ metadata: { bullet: true, damage: turn.damage }, size: { x: 22, y: 19 } });
  const headFlight = turn.send(head, bullet);
  bullet.on('tick', () => {
    const { position, scale } = bullet;
    scale.set(sineWaver(start, 2000, 0.95, 1.05), sineWaver(start, 2000, 1.05, 0.95));
    head.position.set(-20 * scale.x, -39 * scale.y);
    const { SOUL } = battler;
    const distance = SOUL.position.extentOf(position);
    if (distance > 1) SOUL.position.set(SOUL.position.endpoint(SOUL.position.angleTo(position), pull / distance));
  });

  const rate = battler.music?.rate;
  const usual = rate?.value ?? 1;
  void rate?.modulate(renderer, 10_000, usual * pace);
  void renderer.shake.modulate(renderer, 10_000, tremor);
  await turn.race(body.detached, headFlight.detached, bullet.position.modulate(turn, 10_000, { y: box.y2 + 10 }));
  turn.end();
  void rate?.modulate(renderer, 300, usual);
  void renderer.shake.modulate(renderer, 300, 0);
}
