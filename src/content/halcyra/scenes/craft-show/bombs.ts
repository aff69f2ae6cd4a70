// What was left of the dough comes down from above, whistling.
import { Graphics } from 'pixi.js';
import { content, sounds } from '#assets';
import type { Pacemaker } from '#engine/audio';
import { KintarMath, KintarValue, type KintarValueRandom } from '#engine/core';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { shake, sineWaver } from '#framework';
import { game, renderer } from '#game/core';
import type { Flier } from './flier';

/** One falls far behind the player every so many ticks. It only looks bad. */
const GAP = 12;
/** One falls in the player's way every so many ticks, at first and at the end, and so long its line hangs there before. */
const AIM_GAPS = [54, 36] as const;
const NOTICE = 12;

/** Whoever is this many seconds ahead gets twice as many, and whoever is late gets fewer: it stays a race. */
const AHEAD = 20;
const LATE = 12;

const CLOUDS = 70;
const FLOOR = 360;
const SPEED = 4;
const GRAVITY = 0.07;
/** How high above their feet the player's middle is, how near to it a bomb bursts, and how hard it pushes then. */
const MIDDLE = 16.5;
const REACH = 15;
const BLOW = 20;

/** Where they begin to fall, before the player flies and at the end. */
const START = 600;
const END = 12_000;

/** How many ticks a bomb falls until it meets somebody whose feet are at this height. */
const fallTo = (y: number): number =>
  (Math.sqrt(SPEED ** 2 + 2 * GRAVITY * Math.max(y - MIDDLE - CLOUDS, 0)) - SPEED) / GRAVITY;

interface BombOptions {
  x: number;
  rotation: number;
  spin: number;
  /** Ticks until it falls. */
  delay?: number;
  isFar?: boolean;
}

class Bomb extends KintarAnimation {
  /** Whether there's nothing left to look out for. */
  isSpent = false;
  readonly isFar: boolean;
  #delay: number;

  constructor(
    readonly flier: Flier,
    { delay = 0, isFar = false, rotation, spin, x }: BombOptions,
  ) {
    super({
      ...{ anchor: 0, gravity: { x: 0, y: GRAVITY }, position: { x, y: CLOUDS }, rotation, spin },
      velocity: { x: 0, y: SPEED },
      ...(isFar && { alpha: 0.6, priority: -1, scale: 0.5, tint: 0x7f6f9f }),
    });
    this.frames = [content.iooABom];
    this.isFar = isFar;
    this.#delay = delay;
  }

  override tick(): void {
    if (this.#delay-- > 0) return;
    super.tick();
    if (this.isSpent) return;
    if (this.y > FLOOR) {
      this.isSpent = true;
      this.parent?.detach(this);
    } else if (!this.isFar && !this.flier.isOver && this.position.extentOf(this.#target()) < REACH) this.burst();
  }

  async burst(): Promise<void> {
    if (this.isSpent) return;
    this.isSpent = true;
    const { flier, position, scale } = this;
    this.gravity.set(0);
    this.velocity.set(0);
    this.rotation.value = this.spin.value = 0;
    this.use(content.iooABomburst).enable();
    sounds.bomb.instance(renderer);
    if (!flier.isOver) {
      const away = position.add(4, 0).angleTo(this.#target());
      flier.velocity = flier.velocity.endpoint(away, BLOW);
      flier.stall();
      shake(2, 300);
    }
    scale.modulate(renderer, 500, scale.multiply(2));
    await this.alpha.modulate(renderer, 500, 0);
    this.parent?.detach(this);
  }

  /** The player's middle. */
  #target = () => this.flier.position.subtract(0, MIDDLE);
}

/** A red line shows where a bomb is about to fall. */
class Warning extends KintarObject {
  readonly #start = renderer.time;

  constructor(readonly bomb: Bomb) {
    super({ alpha: 0, position: { x: bomb.x, y: CLOUDS }, priority: -1 });
    const graphics = new Graphics();
    for (let y = 36; y < FLOOR - CLOUDS; y += 10) graphics.rect(-1, y, 2, 6);
    this.show(graphics.poly([-7, 34, 7, 34, 0, 44]).fill(0xff3b4e));
  }

  override tick(): void {
    super.tick();
    this.alpha.value = sineWaver(this.#start, 300, 0.5, 1);
    if (this.bomb.isSpent) this.parent?.detach(this);
  }
}

export class BombRain extends KintarObject {
  /** What their whistles keep to: they stay low for a while when the game has its speed back. */
  readonly pace: Pacemaker & { speed: KintarValue } = { speed: new KintarValue(1), speeders: [], ticks: 0 };
  /** How loud the whistles are at most. */
  readonly loudness = new KintarValue(0.12);
  #ticks = 0;
  #untilAimed: number = AIM_GAPS[0];
  /** How fast the player was on the tick before. */
  #speed = 0;
  #isKnown = false;

  constructor(
    readonly flier: Flier,
    readonly random: KintarValueRandom,
    /** How many seconds the player is ahead of the clock, or late if it is below 0. */
    readonly lead: () => number,
  ) {
    super();
  }

  override tick(): void {
    super.tick();
    for (const follow of this.pace.speeders) follow();
    const { flier } = this;
    if (flier.isOver) return;
    if (++this.#ticks >= GAP) {
      this.#ticks = 0;
      this.#drop();
    }
    if (!flier.isSteered) return;
    // Nobody can tell where somebody will be who is only getting up speed.
    const isSteady = Math.abs(flier.velocity.x - this.#speed) < 0.5;
    this.#speed = flier.velocity.x;
    if (--this.#untilAimed > 0 || !isSteady) return;
    const lead = this.lead();
    const ease = lead > 0 ? Math.max(1 - lead / (2 * AHEAD), 0.5) : Math.min(1 - lead / LATE, 1.5);
    this.#untilAimed = ease * KintarMath.remap(flier.x / END, ...AIM_GAPS);
    this.#aim();
  }

  /** They all burst, one after the other. */
  async clear(): Promise<void> {
    for (const bomb of this.children.filter(part => part instanceof Bomb)) {
      bomb.burst();
      await renderer.pause(1000 / 30);
    }
  }

  #drop(): void {
    const { flier, random } = this;
    const spin = random.next() < 0.5 ? -2.5 : 2.5;
    const x = Math.min(Math.max(flier.x - 160, START), END) + flier.velocity.x * flier.f.lt + 320 * random.next();
    // Once the player is in the air, only those with a line come near.
    const isFar = flier.group !== undefined;
    this.attach(new Bomb(flier, { isFar, rotation: 360 * random.next(), spin, x }));
    this.#whistle(isFar ? 0.4 : 1);
  }

  /** Drops one to where the player will be when it gets there. Whoever changes anything meanwhile is somewhere else. */
  #aim(): void {
    const { flier } = this;
    let ticks = NOTICE;
    while (fallTo(flier.foresee(ticks).y) + NOTICE > ticks) ticks++;
    const { x, y } = flier.foresee(ticks);
    if (x > END - 100) return;
    const bomb = new Bomb(flier, { delay: Math.round(ticks - fallTo(y)), rotation: 0, spin: 2.5, x });
    this.attach(bomb, new Warning(bomb));
    this.#whistle(1);
    if (this.#isKnown) return;
    this.#isKnown = true;
    this.#showSlowly(bomb);
  }

  /** The first one takes its time, so that everybody sees what a red line means. */
  async #showSlowly(bomb: Bomb): Promise<void> {
    renderer.speed.modulate(renderer, 200, 0.4);
    await renderer.when(() => bomb.isSpent || this.flier.isOver);
    renderer.speed.modulate(renderer, 200, 1);
  }

  #whistle(share: number): void {
    const nearness = Math.min(Math.max((game.camera.position.clamp(...renderer.region).x - 390) / 160, 0), 1);
    if (nearness === 0) return;
    const whistle = sounds.arrow.instance(this.pace);
    whistle.rate.value = 0.7;
    whistle.gain.value = nearness * share * this.loudness.value;
  }
}
