// What was left of the dough comes down from above, whistling.
import { content, sounds } from '#assets';
import type { Pacemaker } from '#engine/audio';
import { KintarPoint, KintarValue, type KintarValueRandom } from '#engine/core';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { game, renderer } from '#game/core';
import type { Flier } from './flier';

/** One falls every so many ticks. */
const GAP = 12;
const FLOOR = 360;
/** How near it comes before it bursts, and how hard it pushes then. */
const REACH = 15;
const BLOW = 20;

/** Where they begin to fall, before the player flies and at the end. */
const START = 600;
const END = 12_000;

class Bomb extends KintarAnimation {
  #hasBurst = false;

  constructor(
    readonly flier: Flier,
    position: KintarPoint,
    rotation: number,
    spin: number,
  ) {
    super({ anchor: 0, gravity: { x: 0, y: 0.07 }, position, rotation, spin, velocity: { x: 0, y: 4 } });
    this.frames = [content.iooABom];
  }

  override tick(): void {
    super.tick();
    if (this.#hasBurst) return;
    if (this.y > FLOOR) this.parent?.detach(this);
    else if (!this.flier.isOver && this.position.extentOf(this.#target()) < REACH) void this.burst();
  }

  async burst(): Promise<void> {
    if (this.#hasBurst) return;
    this.#hasBurst = true;
    const { flier, position } = this;
    this.gravity.set(0);
    this.velocity.set(0);
    this.rotation.value = this.spin.value = 0;
    this.use(content.iooABomburst).enable();
    sounds.bomb.instance(renderer);
    if (!flier.isOver) {
      const away = position.add(4, 0).angleTo(this.#target());
      flier.velocity = flier.velocity.endpoint(away, BLOW);
    }
    void this.scale.modulate(renderer, 500, 2);
    await this.alpha.modulate(renderer, 500, 0);
    this.parent?.detach(this);
  }

  /** The player's middle. */
  #target = () => this.flier.position.subtract(0, 16.5);
}

export class BombRain extends KintarObject {
  /** What their whistles keep to: they stay low for a while when the game has its speed back. */
  readonly pace: Pacemaker & { speed: KintarValue } = { speed: new KintarValue(1), speeders: [], ticks: 0 };
  /** How loud the whistles are at most. */
  readonly loudness = new KintarValue(0.12);
  #ticks = 0;

  constructor(
    readonly flier: Flier,
    readonly random: KintarValueRandom,
  ) {
    super();
  }

  override tick(): void {
    super.tick();
    for (const follow of this.pace.speeders) follow();
    if (this.flier.isOver || ++this.#ticks < GAP) return;
    this.#ticks = 0;
    this.#drop();
  }

  /** They all burst, one after the other. */
  async clear(): Promise<void> {
    for (const bomb of [...this.children]) {
      void (bomb as Bomb).burst();
      await renderer.pause(1000 / 30);
    }
  }

  #drop(): void {
    const { flier, random } = this;
    const spin = random.next() < 0.5 ? -2.5 : 2.5;
    const x = Math.min(Math.max(flier.x - 160, START), END) + flier.velocity.x * flier.f.lt + 320 * random.next();
    this.attach(new Bomb(flier, new KintarPoint(x, 70), 360 * random.next(), spin));
    const nearness = Math.min(Math.max((game.camera.position.clamp(...renderer.region).x - 390) / 160, 0), 1);
    if (nearness === 0) return;
    const whistle = sounds.arrow.instance(this.pace);
    whistle.rate.value = 0.7;
    whistle.gain.value = nearness * this.loudness.value;
  }
}
