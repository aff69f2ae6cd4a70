// Lavvik washes the box: from below with brushes, or from above until the water stands high. Green drops are the good
// soap.
import { content, sounds } from '#assets';
import { Turn, trail } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { DAMAGE } from './damage';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The washer's brushes, and the trails that they leave. */
    rinsw?: boolean;
    fadeline?: boolean;
  }
}

const top = { x: 0, y: -1 };
const lightBlue = KintarImageUtils.gradient(0xffffff, 0x00a2e8, 0.25);

/** Water that rises with each drop. It flashes when something falls in, and green when it is the good soap. */
class Water {
  /** How high each drop has raised it for the moment, and all of them for good. */
  readonly #waves = new Set<KintarValue>();
  #level = 0;
  #flash = 0;
  #glow = 0;

  constructor(readonly turn: Turn) {
    const start = renderer.time;
    const wall = new KintarHitbox({
      anchor: top,
      metadata: { bullet: true, damage: turn.damage },
      objects: [
        new KintarAnimation({ active: true, anchor: top, position: { y: -6 }, resources: content.ibbWaterwall }),
      ],
      position: { x: box.x, y: box.y2 },
      priority: 9999,
      size: { x: 100, y: 65 },
    });
    wall.on('tick', () => {
      wall.position.y = this.surface + sineWaver(start, 2000, -1, 1);
      this.#flash = Math.max(0, this.#flash - 0.1);
      this.#glow = Math.max(0, this.#glow - 0.1);
      const { gradient } = KintarImageUtils;
      wall.tint = gradient(gradient(0xcfcfcf, 0xffffff, this.#flash), 0x40ff40, this.#glow / 2);
    });
    turn.send(wall, false, null);
  }

  /** The y of the water's surface, which stays at least 16 pixels below the top of the box. */
  get surface(): number {
    let level = this.#level;
    for (const { value } of this.#waves) level += value;
    return Math.max(box.y2 - level, box.y1 + 16);
  }

  async take(size: number, isGreen: boolean): Promise<void> {
    this.#flash = 1;
    if (isGreen) this.#glow = 1;
    const wave = new KintarValue();
    this.#waves.add(wave);
    await wave.modulate(this.turn, 300, 4 * size, 4 * size);
    await wave.modulate(this.turn, 600, size, size);
    this.#waves.delete(wave);
    this.#level += 3;
  }
}

/** A player who catches the good soap has helped each washer to get clean. */
function watchSoap(turn: Turn): void {
  const forget = turn.listen(events, 'heal', () => {
    forget();
    for (const entry of battler.volatile) {
      if (entry.vars.clean !== false || entry.sparable) continue;
      entry.sparable = entry.vars.clean = true;
      SAVE.data.b.spared_lavvik = true;
    }
  });
}

/** What rains: water, and beside a Squelgor also slabs of jelly. */
const rain = {
  drop: {
    body: { anchor: { x: 1, y: 0 }, priority: 1, rotation: 90, size: { x: 10, y: 11 } },
    shape: { x: 0.4, y: 0.6 },
    /** How much it raises the water, and what it throws up. */
    volume: 1,
    splash: { count: 4, width: 0 },
    /** Milliseconds until something else falls. */
    pause: 450,
  },
  slab: {
    body: { anchor: FEET, priority: 2, rotation: 0, size: { x: 28, y: 7 } },
    shape: { x: 0.6, y: 0.4 },
    volume: 2,
    splash: { count: 6, width: 5 },
    pause: 850,
  },
} as const;

/** What falls in throws up a few harmless drops. */
function throwDrops({ x, y }: PlainPoint, { count, width }: { count: number; width: number }, index: number): void {
  for (let part = 0; part < count; part++) {
    const drop = new KintarAnimation({
      alpha: 0.7,
      anchor: { x: 1, y: 0 },
      gravity: { y: 0.5 },
      index,
      position: { x: x + KintarMath.spread(width, part, 6), y },
      resources: content.ibbWater,
      scale: 1 / 4,
      velocity: KintarMath.ray(
        KintarMath.spread(20, part, 4) - 90 + 10 * Math.random() - 5,
        KintarMath.remap(Math.random(), 3, 5),
      ),
    });
    drop.on('tick', () => {
      drop.rotation.value = drop.velocity.angle;
      if (drop.y > box.y2 + 10) battler.bullets.detach(drop);
    });
    battler.bullets.attach(drop);
  }
}

/** It rains for the whole turn, and the water rises. After the act "clean", every seventh drop is the good soap. */
function flood(turn: Turn, isCleaning: boolean, besideJelly: boolean): void {
  const water = new Water(turn);
  watchSoap(turn);
  let count = 0;
  turn.repeat(async () => {
    const weight = rng.attack.next();
    const isSlab = besideJelly && weight > 0.75;
    const isGreen = isCleaning && count++ % 7 === 0;
    const size = 1 + weight;
    const { SOUL } = battler;
    const x = isGreen
      ? Math.min(Math.max(SOUL.x, box.x1 + 15), box.x2 - 15) + 20 * rng.attack.next() - 10
      : box.x1 + 5 + rng.attack.next() * (box.sx - 10);
    const { body, pause, shape, splash, volume } = rain[isSlab ? 'slab' : 'drop'];
    const { anchor } = body;
    const picture = isSlab
      ? new KintarSprite({ anchor, frames: [content.ibbGelatslab] })
      : new KintarAnimation({ anchor, index: Number(isGreen), resources: content.ibbWater });
    if (isSlab && isGreen) picture.tint = 0x40ff40;
    const { bullet, detach } = turn.launch({
      ...body,
      metadata: isGreen ? { color: 'green', damage: 3 } : {},
      objects: [picture],
      position: { x, y: box.y1 - 10 },
      scale: { x: shape.x * size, y: shape.y * size },
    });
    const fall = async () => {
      await bullet.position.modulate(turn, 500, { y: box.y1 + 5 }, { y: box.y1 + 5 });
      bullet.velocity.y = 1;
      bullet.gravity.y = 0.5;
      await bullet.scale.modulate(turn, 500, { x: bullet.scale.y, y: bullet.scale.x });
    };
    let sunk = false;
    bullet.on('tick', () => {
      if (sunk || bullet.y < water.surface - 3) return;
      sunk = true;
      void water.take(KintarMath.remap(weight, 2, 4) * volume, isGreen);
      sounds.swallow.instance(renderer);
      if (isSlab) sounds.rustle.instance(renderer);
      throwDrops(bullet, splash, Number(isGreen));
      detach();
    });
    void fall();
    await turn.pause(pause);
  });
}

/** Pixels that two brushes keep apart. */
const ROOM = 8;

/** Brushes peep in from below, and then shoot up with a trail of glitter. */
function scrub(turn: Turn, besideJelly: boolean): void {
  const taken = new Set<number>();
  turn.repeat(async () => {
    const pick = () => box.x1 + 5 + rng.attack.next() * (box.sx - 10);
    let x = pick();
    while ([...taken].some(other => Math.abs(other - x) < ROOM)) x = pick();
    taken.add(x);
    const brush = turn.launch({
      anchor: top,
      lasting: true,
      metadata: { rinsw: true },
      objects: [new KintarSprite({ anchor: top, frames: [content.ibbRinswer] })],
      position: { x, y: box.y2 },
      size: { x: 18, y: 4 },
    });
    const { bullet, detach, detached } = brush;
    const removeLine = leaveLine(turn, bullet);
    void detached.then(() => {
      removeLine();
      taken.delete(x);
    });
    await bullet.position.modulate(turn, 500, { y: box.y2 - 5 });
    await turn.pause(500);
    bullet.velocity.y = -3;
    sounds.swipe.instance(renderer).rate.value *= 0.9;
    let ticks = 0;
    bullet.on('tick', () => {
      if (bullet.y < box.y1 - box.sy - 40) detach();
      else {
        trail(bullet, { opacity: 0.4 });
        if (++ticks % (besideJelly ? 8 : 4) === 0) glitter(turn, bullet);
      }
    });
  });
}

/** The line that a brush leaves behind harms nobody. Gives a function that removes it. */
function leaveLine(turn: Turn, brush: KintarHitbox): () => void {
  const line = new KintarHitbox({
    anchor: FEET,
    metadata: { fadeline: true },
    objects: [
      new KintarSprite({
        alpha: 0.8,
        anchor: FEET,
        frames: [content.ibbFadeline],
        tint: lightBlue,
        scale: { x: 7, y: (box.sy + 40) / 100 },
      }),
    ],
    position: brush.position.clone(),
    priority: -400,
    rotation: 180,
    size: { x: 14, y: 80 },
  });
  line.on('tick', () => {
    line.position.set(brush.position);
  });
  return turn.show(line);
}

function glitter(turn: Turn, brush: KintarHitbox): void {
  const { bullet, detach } = turn.launch({
    anchor: top,
    objects: [new KintarAnimation({ active: true, anchor: top, resources: content.ibbGlitter })],
    position: brush.position.add(14 * (Math.random() - 0.5), 0),
    priority: -10,
    scale: 0.5,
    size: 12,
    velocity: { x: 2 * rng.attack.next() - 1, y: 2 * rng.attack.next() - 1 },
  });
  void bullet.scale.modulate(turn, 850, 0.1).then(detach);
}

/** Begins one of its attacks; tells whether it is the flood, beside which there is no room for jelly. */
export function lavvik(isCleaning = false, partner?: 'squelgor'): boolean {
  const floods = isCleaning || battler.pattern('lavvik', [true, false]);
  const besideJelly = partner === 'squelgor';
  const turn = new Turn(DAMAGE);
  if (floods) flood(turn, isCleaning, besideJelly);
  else scrub(turn, besideJelly);
  return floods;
}
