// What the rounds are played before: a sun that pulls, and Zimble behind it, as large as the sky.
import { Graphics } from 'pixi.js';
import { content } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle, KintarRenderer, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { rewound } from '#game/story';
import { clock } from './clock';
import { strike } from './heart';

/** Where the sun is, and all that it throws comes from. */
export const hyper_center = new KintarPoint(160, 40);

/** The distances from the sun within which the heart is pulled, and within which it burns. */
const PULL = 85;
const BURN = 35;

const { SOUL } = battler;

export const sun = new KintarObject({
  metadata: { x: 0, y: -160, z: 0, s: 1.5, p: 999 },
  objects: [
    new KintarAnimation({ anchor: 0, resources: content.ibcZimbleSun1 }),
    new KintarAnimation({
      alpha: 0.2,
      anchor: 0,
      blend: 'add',
      resources: content.ibcZimbleSun1,
      scale: { x: -1.2, y: 1.2 },
    }),
  ],
  position: hyper_center,
  priority: 1002,
  tint: 0xffffff,
});

sun.on('tick', () => {
  if (!battler.active || !battler.dodging || SOUL.alpha.value === 0) return;
  const distance = sun.position.extentOf(SOUL);
  if (distance >= PULL) return;
  if (distance < BURN) {
    strike(20);
    return;
  }
  const way = Math.round(SOUL.position.angleTo(sun.position));
  SOUL.position.set(SOUL.position.add(KintarMath.ray(way, (PULL - distance) / 15)));
});

/** What the sun looks like by now. */
export function sun_resources() {
  const { neutral_zimble_stage: stage } = SAVE.flag.n;
  const { rounds } = rewound;
  if (stage === rounds[6]) return content.ibcZimbleSun3;
  return stage >= rounds[3] && stage < rounds[6] ? content.ibcZimbleSun2 : content.ibcZimbleSun1;
}

/** How far from the sun a streak of light is lost to sight, and how far it goes in a tick. */
const SIGHT = 260;
const SPEED = 45;
const LENGTH = 60;

/** Streaks of light that fly out of the sun. */
class Streaks extends KintarObject {
  readonly #graphics = new Graphics();
  #particles: { x: number; y: number; dx: number; dy: number }[] = [];

  constructor() {
    super({ position: hyper_center, priority: -1 });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const { x: dx, y: dy } = KintarMath.ray(Math.floor(Math.random() * 360), 1);
    this.#particles.push({ x: 0, y: 0, dx, dy });
    for (const particle of this.#particles) {
      particle.x += SPEED * particle.dx;
      particle.y += SPEED * particle.dy;
    }
    this.#particles = this.#particles.filter(({ x, y }) => Math.abs(x) < SIGHT && Math.abs(y) < SIGHT);
    this.#graphics.clear();
    for (const [way, alpha] of [
      [-LENGTH, 0.08],
      [LENGTH, 0.16],
    ]) {
      for (const { x, y, dx, dy } of this.#particles) this.#graphics.moveTo(x, y).lineTo(x + way * dx, y + way * dy);
      this.#graphics.stroke({ alpha, color: 0xff0000, width: 1.5 });
    }
  }
}

export const sun_fx = new Streaks();

export const rect_bg = new KintarRectangle({ fill: 0x1f0000, priority: -1, size: { x: 320, y: 240 } });

/** Zimble. He breathes. */
export const uv = new KintarSprite({
  anchor: 0,
  blend: 'normal',
  frames: [content.ibcZimbleUnderlay],
  position: { x: 160, y: 120 },
  priority: -1,
});

/** How much nearer Zimble is in each round. */
const NEARER = 0.06;

uv.on('tick', () => {
  uv.scale.set(1 + NEARER * clock.phase);
  const breath = KintarMath.wave(clock.time / 30);
  uv.alpha.value = KintarRenderer.fancy ? 0.9 - 0.15 * breath : 0.7 - 0.13 * breath;
});
