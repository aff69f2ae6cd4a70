// What the rounds are played before: a sun that pulls, and Zimble behind it, as large as the sky.
import { Graphics } from 'pixi.js';
import { content, sounds } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle, KintarRenderer, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { clock } from './clock';
import { type RoundColor, strike } from './heart';

/** Where the sun is, and all that it throws comes from. */
export const hyper_center = new KintarPoint(160, 40);

/** How near the sun one is pulled, and how near one burns. */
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
  if (!battler.active || !game.movement || SOUL.alpha.value === 0) return;
  const distance = sun.position.extentOf(SOUL);
  if (distance >= PULL) return;
  if (distance < BURN) {
    strike(20);
    return;
  }
  const way = Math.round(SOUL.position.angleTo(sun.position));
  SOUL.position.set(SOUL.position.add(KintarMath.ray(way, (PULL - distance) / 15)));
});

/** From so far outside the sun's pull on, it gives warning, every so many ticks. */
const WARNED = 25;
const BEAT = 6;

/** The rim that burns. It shows the more, the nearer the heart comes. */
class Rim extends KintarObject {
  constructor() {
    super({ alpha: 0, position: hyper_center, priority: 1002.1 });
    const rim = new Graphics();
    rim.circle(0, 0, BURN + 1).stroke({ color: 0xff1030, width: 2 });
    rim.circle(0, 0, BURN + 5).stroke({ alpha: 0.6, color: 0xff1030, width: 2 });
    this.show(rim);
  }

  override tick(): void {
    super.tick();
    const distance = this.position.extentOf(SOUL);
    const near = Math.min(Math.max((PULL + WARNED - distance) / (PULL + WARNED - BURN), 0), 1);
    const beat = clock.time % (2 * BEAT);
    this.alpha.value = near === 0 ? 0.5 : beat < BEAT ? 1 : 0.5;
    this.scale.set(1 + 0.15 * near);
    if (distance < PULL && beat === 0 && game.movement) sounds.indicator.instance(renderer).rate.value = 1 + near;
  }
}

export const rim = new Rim();

/** What the sun looks like by now. */
export function sun_resources() {
  const { neutral_zimble_stage: stage } = SAVE.flag.n;
  if (stage === 3.6) return content.ibcZimbleSun3;
  return stage >= 3.3 && stage <= 3.5 ? content.ibcZimbleSun2 : content.ibcZimbleSun1;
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
      this.#graphics.stroke({ alpha, color: 0xffffff, width: 1.5 });
    }
  }
}

export const sun_fx = new Streaks();

/** The color of the sky above each heart. They differ more than the hearts do. */
const skies: Readonly<Record<RoundColor, number>> = {
  red: 0xff2038,
  orange: 0xff9418,
  yellow: 0xd8e030,
  green: 0x20d838,
  cyan: 0x10ccf0,
  blue: 0x2c3cff,
  purple: 0xe040ff,
};

export const rect_bg = new KintarRectangle({ fill: 0x1c1c1c, priority: -1, size: { x: 320, y: 240 }, tint: skies.red });

/** Zimble. He breathes. */
export const uv = new KintarSprite({
  anchor: 0,
  blend: 'normal',
  frames: [content.ibcZimbleUnderlay],
  position: { x: 160, y: 120 },
  priority: -1,
});

/** Light over it all, so that one sees at once when the heart has another color. */
export const light = new KintarRectangle({
  alpha: 0.1,
  blend: 'add',
  fill: 0xffffff,
  priority: -1,
  size: { x: 320, y: 240 },
  tint: skies.red,
});

light.on('tick', () => {
  const tint = KintarImageUtils.gradient(light.tint ?? 0, skies[SOUL.metadata.color as RoundColor], 0.2);
  for (const part of [light, uv, rect_bg, sun_fx]) part.tint = tint;
});

/** How much nearer Zimble is in each round. */
const NEARER = 0.06;

uv.on('tick', () => {
  uv.scale.set(1 + NEARER * clock.phase);
  const breath = KintarMath.wave(clock.time / 30);
  uv.alpha.value = KintarRenderer.fancy ? 0.9 - 0.15 * breath : 0.7 - 0.13 * breath;
});
