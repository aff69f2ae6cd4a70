// The stage of the last show, which can fly.
import { content, sounds } from '#assets';
import { picture } from '#content/common';
import { ground } from '#content/common/stage';
import { type KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler, distanceGravity, instance, instances, player, shake } from '#framework';
import { renderer } from '#game/core';

const PLACE = { x: 160, y: 80 };
/** How fast it is thrown up at first, how far that takes it, and how fast it bounces each time it is back. */
const THROW = 7;
const HEIGHT = 120;
const BOUNCE = 3.5;
/** Where its foreground ends up. */
const BELOW = 520;

/** By how near they are: how far from the edge they begin and end, how high, how fast, how long and how bright. */
const lanes = [
  { edge: 2, width: 18, y: -100, speed: 26, length: 6, alpha: 0.9 },
  { edge: 18, width: 18, y: -70, speed: 22, length: 4, alpha: 0.7 },
  { edge: 30, width: 40, y: -40, speed: 15, length: 3, alpha: 0.3 },
] as const;

/** Light that shoots past on both sides. */
class SpeedLines extends KintarObject {
  constructor() {
    super({ priority: -69420 });
    // They are seen from above the clouds, wherever the stage is.
    this.on('pre-render', () => {
      this.position.set(renderer.resolve(0));
    });
    this.on('tick', () => {
      this.detach(...this.children.filter(({ y }) => y > 240));
      this.attach(this.#line());
    });
  }

  #line(): KintarSprite {
    const { alpha, edge, length, speed, width, y } = lanes[Math.floor(Math.random() * lanes.length)];
    const inset = (edge + Math.random() * width) / 2;
    const pale = Math.random() / 2;
    const green = Math.random() * (1 - pale) + pale;
    return picture('iooASpeedline', {
      alpha,
      anchor: { x: 0, y: -1 },
      position: { x: Math.random() < 0.5 ? inset : 320 - inset, y },
      scale: { x: 1, y: length },
      tint: (Math.round(255 * pale) << 16) | (Math.round(255 * green) << 8) | 255,
      velocity: { x: 0, y: speed },
    });
  }
}

/** Carries the player and Vexalon, wherever it goes. */
export class Stage extends KintarSprite {
  constructor(host: KintarAnimation) {
    super({ alpha: 0, anchor: { x: 0, y: -1 }, frames: [content.iooAStage], position: PLACE });
    const riders = [player, host].map(rider => [rider, rider.y - PLACE.y] as const);
    this.on('tick', () => {
      if (this.y > PLACE.y) this.velocity.y = -BOUNCE;
      for (const [rider, distance] of riders) rider.position.y = this.y + distance;
    });
  }

  async arrive(): Promise<void> {
    renderer.attach('below', this);
    sounds.appear.instance(renderer);
    await this.alpha.modulate(renderer, 1000, 1);
  }

  /** A first start, which only lifts the stage a little. */
  async jolt(): Promise<void> {
    sounds.appear.instance(renderer);
    await this.position.modulate(renderer, 600, { y: PLACE.y - 20 });
    sounds.landing.instance(renderer);
    void shake(1, 500);
  }

  remove(): void {
    renderer.detach('below', this);
  }

  /** The stage takes off. */
  async launch(): Promise<void> {
    sounds.stab.instance(renderer);
    this.velocity.y = -THROW;
    this.gravity.y = distanceGravity(THROW, HEIGHT);
    void instance('below', 'stageoverlay')?.object.position.modulate(renderer, 500, { y: BELOW });
    await renderer.when(() => this.y < 0);
    for (const { alpha } of footing()) void alpha.modulate(renderer, 600, 0);
    await renderer.when(() => this.velocity.y > 0);
    const lines = new SpeedLines();
    renderer.attach('main', lines);
    battler.garbage.push(['main', lines]);
  }
}

/** What the stage leaves behind when it takes off: the painted room, and the seats in it. */
export const footing = (): KintarObject[] => [
  ground()!,
  ...[...instances('below', 'audience')].map(({ object }) => object),
];
