import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { battler } from '#framework';
import { clock } from '../clock';
import { anyTick, type Bullet } from './kind';

const RADIUS = 20;
/** Longer than any of them rolls. */
const ROLLING = 300;
/** The height of the lowest line. */
const LOWEST = 237;

/** Which line it takes, counted from the lowest, and how likely that is. Most come up from below. */
const lanes = [
  [-2, 4],
  [-1, 3],
  [0, 2],
  [6, 1],
  [7, 1],
  [8, 1],
  [9, 1],
] as const;

const satellite = () =>
  new KintarHitbox({
    anchor: 0,
    metadata: { damage: 1 },
    objects: [new KintarAnimation({ anchor: 0, metadata: anyTick(), resources: content.ibcZimbleOrbiterExtra })],
    size: 10,
  });

/** Four satellites round a middle, that roll along a line of the purple heart. */
export class Orbiter extends KintarHitbox implements Bullet {
  readonly #satellites = [satellite(), satellite(), satellite(), satellite()];
  #lane = 0;
  #fromRight = false;
  #speed = 0;
  /** The age at which its line was gone, and where it was then. */
  #stopped = ROLLING;
  #rest = { x: 0, y: 0 };

  constructor() {
    super({ anchor: 0, metadata: { damage: 1 }, priority: 3, size: 14 });
    this.attach(
      ...this.#satellites,
      new KintarAnimation({ anchor: 0, metadata: anyTick(), resources: content.ibcZimbleOrbiterMid }),
    );
  }

  begin(): void {
    const { random } = clock;
    const { x } = battler.SOUL;
    const below = KintarMath.weigh(lanes, random.next());
    this.#lane = battler.line.iterations - below;
    this.#fromRight = below < 6 && (x < 130 || x > 190) ? x < 130 : random.int(2) === 1;
    this.#speed = 3.5 + random.next();
    this.#stopped = ROLLING;
  }

  place(age: number): void {
    const { line } = battler;
    const way = age * this.#speed;
    const rolls = line.active && age < this.#stopped;
    if (rolls) {
      this.#stopped = ROLLING;
      this.#rest.x = this.#fromRight ? 360 - way : way - 40;
      this.#rest.y = LOWEST + line.offset - 20 * (line.iterations - this.#lane);
    } else this.#stopped = Math.min(this.#stopped, age);
    this.position.set(this.#rest);
    const turn = Math.round((way / RADIUS) * (180 / Math.PI));
    for (const [index, { metadata, position }] of this.#satellites.entries()) {
      position.set(KintarMath.ray((this.#fromRight ? -turn : turn) + 90 * index, RADIUS));
      metadata.bullet = rolls;
    }
    this.metadata.bullet = rolls;
    const gone = rolls ? 0 : Math.min((age - this.#stopped) / 15, 1);
    this.alpha.value = 1 - gone;
    this.scale.set(1 + gone / 2);
  }
}
