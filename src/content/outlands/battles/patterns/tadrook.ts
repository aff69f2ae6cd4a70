// The frog's attacks: others of its kind hop across the lilies, or flies get caught. Alone it may try its charm.
import { content, sounds } from '#assets';
import { bulletSequence, bulletSetup, type Launched, type SequenceState } from '#content/common';
import { KintarPoint, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { touched } from './fliers';
import { DAMAGE, launch } from './launch';

const CHARM_CHANCE = 1 / 100;

/**
 * Begins one of the frog's attacks. With the moth there are starflies in the box, which frogs eat. Answers a promise if
 * the attack ends the turn by itself.
 */
export function tadrook(variant?: 0 | 1, withMoth = false): Promise<void> | false {
  let roll = rng.pattern.next();
  if (battler.alive.length === 1) {
    if (roll < CHARM_CHANCE) return charm();
    roll = (roll - CHARM_CHANCE) / (1 - CHARM_CHANCE);
  }
  if ((variant ?? battler.pattern('tadrook', [0, 1], roll)) === 0) crossPond(withMoth);
  else catchFlies(withMoth);
  return false;
}

/** Something rises and draws the heart towards it. The turn is over when they meet, or when it has risen. */
async function charm(): Promise<void> {
  const start = renderer.time;
  const anchor = { x: 0, y: 1 };
  const body = launch({
    anchor,
    objects: [new KintarAnimation({ active: true, anchor, resources: content.ibbHypno })],
    position: { x: box.x, y: box.y2 + 40 },
    size: { x: 50, y: 20 },
  });
  const { bullet } = body;
  const head = new KintarHitbox({ metadata: { bullet: true, damage: DAMAGE }, size: { x: 22, y: 19 } });
  const headFlight = bulletSetup(head, bullet);
  bullet.on('tick', () => {
    const { position, scale } = bullet;
    scale.set(sineWaver(start, 2000, 0.95, 1.05), sineWaver(start, 2000, 1.05, 0.95));
    head.position.set(-20 * scale.x, -39 * scale.y);
    const { SOUL } = battler;
    const distance = SOUL.position.extentOf(position);
    if (distance > 1) SOUL.position.set(SOUL.position.endpoint(SOUL.position.angleTo(position), 40 / distance));
  });

  const rate = battler.music?.rate;
  const pace = rate?.value ?? 1;
  rate?.modulate(renderer, 10_000, pace * 0.75);
  renderer.shake.modulate(renderer, 10_000, 2);
  await Promise.race([
    body.detached,
    headFlight.detached,
    bullet.position.modulate(renderer, 10_000, { y: box.y2 + 10 }),
  ]);
  headFlight.detach();
  body.detach();
  rate?.modulate(renderer, 300, pace);
  renderer.shake.modulate(renderer, 300, 0);
}

/** Frogs hop from the right to the left, from one pad to the next. */
async function crossPond(withMoth: boolean): Promise<void> {
  const start = renderer.time;
  const phase = rng.attack.next();
  const pads = [0, 1, 2, 3].map(createPad);
  const pond = new KintarObject({ objects: pads.map(({ leaf }) => leaf), position: { x: 160, y: box.y2 + 15 } });
  const frogs: Launched[] = [];
  let countdown = 0;
  pond.on('tick', () => {
    pond.position.set(box.x + sineWaver(start, 5000, -30, 30, phase), pond.y + (box.y2 - pond.y) / 4);
    if (countdown-- > 0) return;
    countdown = 40;
    frogs.push(createFrog(pond, pads, withMoth));
  });
  battler.bullets.attach(pond);
  await events.on('turn-timer');
  battler.bullets.detach(pond);
  for (const { detach } of frogs) detach();
}

interface Pad {
  leaf: KintarSprite;
  /** How many frogs sit on it. */
  load: number;
}

function createPad(_: unknown, place: number): Pad {
  const part = (size: PlainPoint, position: Partial<PlainPoint>, y: number) =>
    new KintarHitbox({ anchor: { x: 0, y }, metadata: { bullet: true, damage: DAMAGE }, position, size });
  const leaf = new KintarSprite({
    anchor: { x: 0, y: 1 },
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

function createFrog(pond: KintarObject, pads: readonly Pad[], withMoth: boolean): Launched {
  const body = new KintarSprite({ anchor: { x: 0, y: 1 }, frames: [content.ibbFroglegs] });
  const frog = launch({ anchor: { x: 0, y: 1 }, objects: [body], scale: 0.5, size: { x: 30, y: 23 } });
  const { bullet } = frog;
  /** Where it is in the pond, and on which pad, or above which. */
  const place = new KintarPoint(box.sx, -10);
  let index = 3;
  let lift = 0;
  const stand = () => {
    bullet.position.set(pond.x + place.x, pond.y + place.y + lift + (pads[index]?.leaf.y ?? 0));
  };
  stand();
  bullet.on('tick', () => {
    stand();
    if (withMoth && bullet.x > box.x1 && bullet.x < box.x2) swallow(bullet);
  });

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
    renderer.pause(250).then(() => body.scale.modulate(renderer, 150, { x: 1.15, y: 0.65 }));
    return Promise.race([renderer.pause(500), frog.detached]);
  };
  const cross = async () => {
    while (index >= 0) {
      const x = ((index - 2) * box.sx) / 2;
      const top = { x: (place.x + x) / 2, y: withMoth ? -30 : -60 };
      await place.modulate(renderer, 500, top, top, { x, y: -10 });
      if (frog.gone) return;
      index--;
      const pad: Pad | undefined = pads[index];
      if (pad) pad.load++;
      show(true);
      await rest();
      show(false);
      if (pad) pad.load--;
    }
    frog.detach();
  };
  cross();
  return frog;
}

/** A frog that has eaten a starfly turns green, and does whoever touches it good. */
function swallow(frog: KintarHitbox): void {
  const starfly = touched(frog, ({ metadata, x }) => metadata.flier === 'starfly' && x < box.x2 - 10);
  if (!starfly?.metadata.detach) return;
  starfly.metadata.detach();
  starfly.metadata.flier = undefined;
  sounds.swallow.instance(renderer);
  frog.tint = 0x00ff5e;
  frog.metadata.color = 'green';
}

/** Flies come in from the right, and each is snatched from below. */
function catchFlies(withMoth: boolean): Promise<void> {
  const start = renderer.time;
  const swing = withMoth ? 3 : 6;
  return bulletSequence(async (stoppers, state) => {
    const strike = box.x1 + rng.attack.next() * box.sx;
    const height = box.y1 + (rng.attack.next() * box.sy) / 2;
    const phase = rng.attack.next();
    const fly = launch({
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogfly })],
      position: { x: box.x2 + 5, y: height },
      size: 6,
      velocity: { x: -2 },
    });
    stoppers.push(fly.detach);
    fly.bullet.on('tick', () => {
      if (fly.bullet.x > strike) fly.bullet.position.y = height + sineWaver(start, 2000, -swing, swing, phase);
    });
    snatch(fly, strike, state, stoppers);
    await renderer.pause(1000);
  });
}

/** A tongue waits where a fly will pass, and takes it down. */
async function snatch(fly: Launched, x: number, state: SequenceState, stoppers: (() => void)[]): Promise<void> {
  const { bullet } = fly;
  await renderer.when(() => fly.gone || bullet.x <= x + 50);
  if (fly.gone) return;
  const tongue = new KintarSprite({
    anchor: { x: 0, y: -1 },
    frames: [content.ibbTongue],
    objects: [
      new KintarHitbox({
        anchor: { x: 0, y: -1 },
        metadata: { bullet: true, damage: DAMAGE },
        position: { y: 1 },
        size: { x: 3, y: 99 },
      }),
    ],
    position: { x, y: box.y2 },
  });
  const remove = () => void battler.bullets.detach(tongue);
  stoppers.push(remove);
  battler.bullets.attach(tongue);
  const ready = { y: box.y2 - 10 };
  tongue.position.modulate(renderer, 200, ready, ready, ready);
  await renderer.when(() => fly.gone || bullet.x <= x);
  if (!state.b) return;
  if (fly.gone) {
    await tongue.position.modulate(renderer, 20 * (box.y2 - tongue.y), { y: box.y2 });
    remove();
    return;
  }

  bullet.position.x = x;
  bullet.velocity.set(0);
  (bullet.children[0] as KintarAnimation).disable();
  const both = (ms: number, ...way: { y: number }[]) =>
    Promise.all([bullet, tongue].map(({ position }) => position.modulate(renderer, ms, ...way)));
  const top = { y: bullet.y - 10 };
  await both(333, top, top, top);
  await both(166, { y: box.y2 + 5 });
  fly.detach();
  remove();
}
