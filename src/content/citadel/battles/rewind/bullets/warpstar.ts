import { content, sounds } from '#assets';
import { pastScreen } from '#content/common';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { hyper } from '../arena';
import { clock, play } from '../clock';
import { type Bullet, shock } from './kind';

/** How long it takes to reach the heart, wherever that is. */
const FLIGHT = 30;
/** Several come at once, but one sound is enough, in ms. */
const TOGETHER = 50;
/** The frame on which its petals come off. */
const LOOSE = 2;

const arm = (x: number, y: number) =>
  new KintarHitbox({ anchor: 0, metadata: { damage: 1 }, rotation: -45, size: { x, y } });

/** A star that will hit the heart, unless a blast hits it first. */
export class Warpstar extends KintarHitbox implements Bullet {
  readonly #start = new KintarPoint();
  readonly #arms = [arm(5, 33), arm(33, 5)];
  readonly #picture = new KintarAnimation({
    anchor: 0,
    metadata: { auto: false },
    resources: content.ibcZimbleWarpstar,
    rotation: -45,
  });
  #age = 0;
  #spent = FLIGHT;
  #spin = 1;

  constructor() {
    super({ anchor: 0, metadata: { shootable: true }, priority: 7, size: 24 });
    this.attach(this.#picture, ...this.#arms);
    this.on('shot', () => this.#burst());
  }

  begin(): void {
    const { random } = clock;
    const { x } = battler.SOUL;
    const fromRight = x < 150 || (x < 170 && random.next() < 0.5);
    this.#start.set(pastScreen(20, fromRight ? 1 : 3, 0.4 + 0.3 * random.next()).position);
    this.#spin = random.next() < 0.5 ? 1 : -1;
    this.#spent = FLIGHT;
    if (renderer.time - hyper.sounder.arrow <= TOGETHER) return;
    hyper.sounder.arrow = renderer.time;
    play({ daemon: sounds.arrow, rate: 0.75 });
  }

  place(age: number): void {
    this.#age = age;
    const flies = age < this.#spent;
    for (const { metadata } of this.#arms) metadata.bullet = flies;
    if (flies) {
      // When time is turned back to before the hit, the star is whole again.
      this.#spent = FLIGHT;
      const { x, y } = this.#start;
      const way = age / FLIGHT;
      this.position.set(x + (battler.SOUL.x - x) * way, y + (battler.SOUL.y - y) * way);
    }
    const gone = flies ? 0 : KintarMath.bezier(Math.min((age - this.#spent) / 10, 1), 0, 1, 1);
    this.#picture.index = flies ? Math.floor(age / 3) % 2 : LOOSE;
    this.alpha.value = 1 - gone;
    this.scale.set(1 + 2 * gone);
    this.rotation.value = 45 + 45 * gone * this.#spin;
  }

  quake(age: number): number {
    return shock(age - this.#spent);
  }

  #burst(): void {
    if (this.#age >= this.#spent) return;
    this.#spent = this.#age;
    if (renderer.time - hyper.sounder.bomb <= TOGETHER) return;
    hyper.sounder.bomb = renderer.time;
    play({ daemon: sounds.bomb });
  }
}
