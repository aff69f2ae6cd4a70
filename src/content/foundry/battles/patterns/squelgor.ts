// Squelgor comes in slabs, which pile up under the heart, or slide in; or it bubbles, as small jellies do.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, type LaunchOptions, Turn, trail } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import type { KintarHitbox } from '#engine/scene';
import { KintarSprite } from '#engine/scene';
import { battler, box, flourish, sineWaver, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

/** Who attacks at Squelgor's side. */
export type Partner = 'lavvik' | 'squelbin';

const FALL = 0.5;

interface Slab extends Bullet {
  /** Whether something has thrown it off its way: from then on it leaves a trail. */
  knocked: boolean;
}

function slab(turn: Turn, options: LaunchOptions): Slab {
  const flight = turn.launch({
    lasting: true,
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbGelatslab] })],
    priority: -1,
    size: { x: 28, y: 7 },
    ...options,
  });
  const made = Object.assign(flight, { knocked: false });
  const { bullet, detach } = flight;
  bullet.on('tick', () => {
    if (boxCheck(bullet.position, 50)) detach();
    else if (made.knocked) trail(bullet);
  });
  return made;
}

const SLABS = 5;
/** How far the pile rises into the box, and from slab to slab. */
const RISE = 45;
const STEP = 10;

/** A pile of slabs rises under the heart. One more falls on it, and all of them fly off. */
function stack(turn: Turn): void {
  let isFirst = true;
  turn.repeat(async () => {
    const rise = new KintarValue();
    const shape = new KintarPoint(0.75, 1);
    const middle = Math.min(Math.max(battler.SOUL.x, box.x1 + 15), box.x2 - 15);
    const slabs = Array.from({ length: SLABS }, (_, index) => {
      const x = middle + 10 * rng.attack.next() - 5;
      return slab(turn, { position: { x, y: index === 0 ? box.y1 - 10 : box.y2 + STEP * index } });
    });

    // The first of all hops up before it falls.
    const [{ bullet: top }] = slabs;
    top.gravity.y = FALL;
    top.velocity.y = isFirst ? -4 : 1;
    isFirst = false;
    let landed = false;
    const land = async () => {
      landed = true;
      top.gravity.y = top.velocity.y = 0;
      await shape.modulate(turn, 500, { x: 1, y: 0.4 }, { x: 0.75, y: 1 });
      burst(slabs, middle);
    };
    const keepInPile = ({ bullet, knocked }: Slab, index: number) => {
      if (knocked) return;
      const height = (STEP * index + rise.value) * shape.y + box.y2;
      if (bullet === top && !landed) {
        if (top.y < height) return;
        void land();
      }
      bullet.scale.set(shape);
      bullet.position.y = height;
    };
    for (const [index, made] of slabs.entries()) made.bullet.on('tick', () => keepInPile(made, index));
    await rise.modulate(turn, 800, -RISE, -RISE);
    await turn.pause(2000);
  });
}

/** All slabs of a pile fly off to the sides, the upper ones higher. */
function burst(slabs: readonly Slab[], middle: number): void {
  sounds.stab.instance(renderer);
  flourish();
  throwSpecks({ x: middle, y: box.y2 - 10 }, { count: 16, life: 18, speed: 4, tints: chips.jelly, weight: 0.2 });
  for (const [index, made] of slabs.entries()) {
    const lean = 3 * (rng.attack.next() - 0.5);
    const { gravity, spin, velocity } = made.bullet;
    made.knocked = true;
    gravity.y = FALL;
    velocity.set(lean < 0 ? -1 - lean : 1 + lean, -2.5 - (SLABS - index));
    spin.value = 4 * velocity.x;
  }
}

const bulletsWith = (mark: 'rinsw' | 'fadeline'): KintarHitbox[] =>
  battler.bullets.children.filter(({ metadata }) => metadata[mark]) as KintarHitbox[];

/** Slabs slide in from the sides. A scrubber tosses them up, and its trail carries them away. */
function slide(turn: Turn): void {
  turn.repeat(async () => {
    await turn.pause(700);
    const side = rng.attack.next() < 0.5 ? 1 : -1;
    const y = box.y + 5 + rng.attack.next() * (box.sy / 2 - 10);
    const made = slab(turn, { position: { x: box.x + side * (box.sx / 2 + 20), y }, velocity: { x: -3 * side } });
    const { bullet } = made;
    let carried = false;
    bullet.on('tick', () => {
      if (carried) return;
      const { gravity, position, priority, spin, velocity } = bullet;
      bullet.calculate();
      const isNear = (other: KintarHitbox, reach: number) =>
        Math.abs(other.x - position.x) < reach && bullet.detect(other.calculate());
      if (velocity.y > -1 && bulletsWith('rinsw').some(brush => position.y < brush.y + 5 && isNear(brush, 20))) {
        made.knocked = true;
        spin.value = 4 * velocity.x;
        velocity.y = -4;
        gravity.y = 0.25;
        priority.value = 1;
        sounds.noise.instance(renderer);
        return;
      }
      if (velocity.y <= -2 || priority.value >= 0) return;
      const line = bulletsWith('fadeline').find(trail => isNear(trail, 2));
      if (!line) return;
      carried = made.knocked = true;
      position.x = line.x;
      spin.value = gravity.y = 0;
      velocity.set(0, -3);
      bullet.tint = KintarImageUtils.gradient(0xffffff, 0x00a2e8, 0.25);
      sounds.noise.instance(renderer);
    });
    await turn.pause(500);
  });
}

/** Bubbles rise. The small ones go on; the others stick to the ceiling, swell, and drop. */
function bubble(turn: Turn, interval: number): void {
  const start = renderer.time;
  turn.repeat(async () => {
    const weight = rng.attack.next();
    const x = box.x1 + rng.attack.next() * box.sy;
    const period = KintarMath.remap(weight, 1000, 2000);
    const phase = rng.attack.next();
    const size = KintarMath.remap(weight, 0.3, 0.6);
    const { bullet, detach } = turn.launch({
      gravity: { y: -0.15 },
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbOctagon] })],
      position: { x, y: box.y2 + 5 },
      scale: size,
      size: 10,
      velocity: { y: -weight },
    });
    const { gravity, position, scale, velocity } = bullet;
    let stage: 'rises' | 'swells' | 'drops' = 'rises';
    bullet.on('tick', () => {
      if (stage === 'rises') {
        position.x = x + sineWaver(start, period, -3, 3, phase);
        if (weight < 1 / 3) {
          if (boxCheck(position, 10)) detach();
        } else if (position.y <= box.y1) {
          stage = 'swells';
          gravity.y = velocity.y = 0;
          position.y = box.y1;
          scale.set(scale.multiply(1.2, 0.8));
        }
      } else if (stage === 'swells') {
        scale.set(scale.multiply(1.5 ** (1 / 20)));
        if (scale.x < 1.5 * size) return;
        stage = 'drops';
        gravity.y = FALL;
      } else if (boxCheck(position, 10)) {
        throwSpecks({ x: position.x, y: box.y2 - 1 }, { speed: 2.5, tints: chips.jelly, weight: 0.2 });
        detach();
      } else {
        scale.set(scale.multiply(0.98, 1.02));
        trail(bullet);
      }
    });
    await turn.pause(interval);
  });
}

/** Begins one of its attacks. While Lavvik's water fills the box, it does nothing. */
export function squelgor(partner?: Partner, waterWall = false): void {
  const turn = new Turn(DAMAGE);
  if (partner === 'squelbin') bubble(turn, 600);
  else if (partner === 'lavvik') {
    if (!waterWall) slide(turn);
  } else if (battler.pattern('squelgor', [true, false])) stack(turn);
  else bubble(turn, 400);
}
