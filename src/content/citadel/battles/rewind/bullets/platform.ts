// A strip along the floor that hurts, and platforms over it that sink.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { clock } from '../clock';
import { type BulletBuilder, hyper_bullet_storage } from './kind';

/** How long a platform sinks, and how long it takes to appear. */
const LIFE = 75;
const APPEAR = 5;
/** The strip has come up when its first platform is so old, and goes when the last one is. */
const RISE = 20;
const GO = 55;

const DEPTH = 60;
/** Where the heart is when it stands on the strip. */
const FLOOR = 237;
/** How far from the middle of the strip the heart may go. */
const BAND = 50;

const { SOUL } = battler;

class Platform extends KintarHitbox {
  age = 0;
  /** The time of its birth. */
  start = 0;

  /** `fixed`: begins under the heart. */
  constructor(readonly fixed: boolean) {
    super({
      objects: [new KintarSprite({ anchor: { x: 0, y: -1 }, frames: [content.ibcZimblePlatform] })],
      size: 1,
    });
  }

  /** Brings it to where it is now; `middle` is that of the strip. */
  sink(middle: number): void {
    const { age, metadata, position } = this;
    if (age === 0) position.x = this.fixed ? SOUL.x - middle : 70 * clock.random.next() - 35;
    position.y = (age / LIFE - 1) * DEPTH;
    this.alpha.value = Math.min(age / APPEAR, 1);
    const height = FLOOR + position.y;
    const carries = SOUL.y <= height && Math.abs(SOUL.x - middle - position.x) <= 15;
    metadata.platform = carries ? height : undefined;
  }
}

class Strip extends KintarHitbox {
  /** The platforms that are there now, and those that were when time was turned back, and will come again. */
  readonly platforms = new Set<Platform>();

  constructor() {
    super({
      anchor: { x: 0, y: -1 },
      metadata: { damage: 1 },
      objects: [new KintarAnimation({ anchor: FEET, resources: content.ibcZimbleWormhole })],
      position: { x: 160, y: 240 },
      priority: 2,
      size: { x: 640, y: 10 },
    });
  }

  override tick(): void {
    let [oldest, youngest] = [0, LIFE];
    for (const { age, start } of this.platforms) {
      if (start >= clock.time) continue;
      oldest = Math.max(oldest, age);
      youngest = Math.min(youngest, age);
    }
    if (oldest === 0) this.position.x = Math.min(Math.max(SOUL.x, 80), 240);
    this.alpha.value = oldest < RISE ? oldest / RISE : Math.min((LIFE - youngest) / (LIFE - GO), 1);
    this.metadata.bullet = youngest < GO;
    if (SOUL.metadata.color === 'blue') this.#draw();
    for (const platform of this.platforms) {
      if (platform.start < clock.time) {
        platform.sink(this.x);
        if (platform.parent !== this) this.attach(platform);
      } else this.detach(platform);
    }
    super.tick();
  }

  /** Keeps the blue heart where platforms are. */
  #draw(): void {
    const off = SOUL.x - this.x;
    const excess = Math.abs(off) - BAND;
    if (excess > 0) SOUL.position.x -= (Math.sign(off) * excess) / 10;
  }
}

const newStrip = () => new Strip();

export const platform =
  (fixed: boolean): BulletBuilder =>
  (index, age) => {
    const strip = hyper_bullet_storage.of('wormhole/0', newStrip);
    const platform = hyper_bullet_storage.of(`platform/${index}`, () => new Platform(fixed));
    if (age < LIFE) {
      platform.age = age;
      platform.start = clock.time - age;
      strip.platforms.add(platform);
    } else {
      strip.platforms.delete(platform);
      strip.detach(platform);
    }
    return { active: strip.platforms.size > 0, object: strip, shake: 0 };
  };
