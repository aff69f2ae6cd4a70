// A royal guard in full armor. Its parts move after each other, as if a shy person were inside.
import { content } from '#assets';
import type { KintarImage } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import { isWarned } from '../../story';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** A guard's part, by its name, and the height at which it rests. */
    part?: string;
    iY?: number;
    /** How fast a guard moves, and whether it trembles and sweats. */
    timefactor?: number;
    spew?: boolean;
  }
}

interface Options {
  /** Lets it sweat from outside. */
  spew?: boolean;
}

/** Drops fly up from the helmet and come down again. */
function sweat(holder: KintarObject, y: number): void {
  const drop = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibcRoyalguardSweat],
    position: { x: 0, y: y + 17.5 },
    scale: 0.5,
    velocity: KintarMath.ray(-180 * Math.random(), 1.85),
  });
  let age = 0;
  drop.on('tick', () => {
    drop.rotation.value = drop.velocity.angle;
    if (age === 0 && drop.alpha.value < 1) {
      drop.alpha.value = Math.min(drop.alpha.value + 0.1, 1);
      return;
    }
    drop.gravity.y = 0.1;
    if (++age <= 15) return;
    drop.alpha.value -= 0.04;
    if (drop.alpha.value < 0.1) holder.detach(drop);
  });
  holder.attach(drop);
}

/** Builds one who has been struck. It is a single picture, which can turn to dust. */
export const struck = (index: 0 | 1): KintarAnimation =>
  new KintarAnimation({
    anchor: FEET,
    index: isWarned() ? 2 + index : index,
    metadata: { size: { x: 0, y: 80 } },
    // The soles are below the place where it stands.
    position: { y: 8 },
    resources: content.ibcRoyalguardHurt,
  });

/** How far a hand is from the one who holds it out to the other one, and how high. */
export const REACH = 38;
export const HAND = -24;

const part = (name: string, image: KintarImage, x: number, y: number, anchor: object | number = 0, more = {}) =>
  new KintarSprite({ anchor, frames: [image], metadata: { iY: y, part: name }, position: { x, y }, ...more });

const ball = (name: string, x: number, y: number) => part(name, content.ibcRoyalguardBall, x, y);

/** Where a falchion is held. */
const GRIP = { x: (2 * 12.5) / 22 - 1, y: (2 * 54.5) / 65 - 1 };

/** Puts parts so much lower than where they rest. */
function lift(parts: readonly KintarObject[], offset: number): void {
  for (const { metadata, position } of parts) position.y = (metadata.iY ?? 0) + offset;
}

/** The left guard (0) or the right one (1). */
export class Guard extends KintarSprite {
  readonly falchion: KintarSprite;
  /** What he holds nothing in: a glove, and later on a hand. */
  readonly fist: KintarSprite;
  readonly #index: 0 | 1;

  constructor(index: 0 | 1, options: Options = {}) {
    const heads = isWarned()
      ? [content.ibcRoyalguardRabbitHead, content.ibcRoyalguardDragonHead]
      : [content.ibcRoyalguardCatHead, content.ibcRoyalguardBugHead];
    const shoes = part('shoes', content.ibcRoyalguardShoes, 0, 0, { x: 0, y: -1 });
    const legs = part('legs', content.ibcRoyalguardLegs, 0, 0, FEET);
    const flag = part('flag', content.ibcRoyalguardFlag, 0, -21, FEET, { priority: 1 });
    const arms = [ball('left1', -30, -45), ball('right1', 30, -45)];
    const elbows = [ball('left2', -36, -34), ball('right2', 36, -34)];
    const plate = new KintarAnimation({
      active: true,
      anchor: FEET,
      metadata: { iY: -21, part: 'chestplate' },
      position: { y: -21 },
      resources: content.ibcRoyalguardChestplate,
    });
    const drops = new KintarObject();
    const head = new KintarObject({
      metadata: { iY: -45, part: 'head' },
      objects: [drops, new KintarSprite({ anchor: FEET, frames: [heads[index]] })],
      position: { y: -45 },
    });
    const fist = part('fist', content.ibcRoyalguardFist, -38, -22, 0, { priority: 2 });
    const falchion = part('falchion', content.ibcRoyalguardFalchion, 38, -22, GRIP, { priority: 2, rotation: 22.5 });
    super({
      metadata: { size: { y: 80 }, spew: false, timefactor: 1 },
      objects: [shoes, legs, flag, ...arms, ...elbows, plate, head, fist, falchion],
    });
    this.#index = index;
    this.falchion = falchion;
    this.fist = fist;

    let phase = 10 * index;
    let shivering = Number.NaN;
    this.on('tick', () => {
      phase += this.metadata.timefactor ?? 1;
      const wave = (delay: number) => Math.sin(phase / 4 - delay) + 1;
      const breath = wave(0) / 2;
      for (const { scale } of [shoes, legs]) scale.set(0.97 + 0.06 * breath, 1.03 - 0.06 * breath);
      lift([plate, flag], 2 * breath);
      lift([head], 3 * breath);
      lift(arms, wave(0.7));
      lift(elbows, wave(1.4));
      lift([fist, falchion], wave(2.1));
      fist.rotation.value = -5 * wave(2.8);
      falchion.rotation.value = 22.5 + 5 * wave(2.8);
      if (!this.metadata.spew && !options.spew) {
        shivering = Number.NaN;
        return;
      }
      if (Number.isNaN(shivering)) shivering = renderer.time;
      this.position.x = 0.5 * sineWaver(shivering, 200, -1, 1);
      if (Math.random() < 0.1) sweat(drops, -45);
    });
  }

  /** The glove comes off, and there is a hand. */
  bare(): void {
    this.fist.frames = [this.#index ? content.ibcRoyalguardBugFist : content.ibcRoyalguardCatFist];
  }
}

export const rg = (index: 0 | 1, options?: Options): Guard => new Guard(index, options);

/** Builds one of the two when they have found each other: a bare hand held out, and no sword. */
export function handInHand(index: 0 | 1): Guard {
  const guard = new Guard(index);
  guard.bare();
  guard.falchion.alpha.value = 0;
  guard.fist.position.x = index ? -REACH : REACH;
  guard.fist.metadata.iY = HAND;
  return guard;
}
