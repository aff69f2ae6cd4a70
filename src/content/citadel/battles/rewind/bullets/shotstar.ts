import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { clock, play } from '../clock';
import { anyTick, type Bullet, shock } from './kind';

/** Longer than any of them falls. */
const FALLING = 150;
const TOUGH = 3;
/**
 * The ticks for which a star shrinks after its last hit, for which it then bursts, and after which, in that burst, the
 * two halves of its line fly through each other and off the screen.
 */
const SHRINK = 6;
const BLAST = 18;
const PART = 3;

const half = (side: 1 | -1) => {
  const beam = new KintarAnimation({
    anchor: { x: -1, y: 0 },
    metadata: anyTick(),
    resources: content.ibcZimbleRotaterBeam,
    scale: { x: side },
  });
  return new KintarHitbox({
    anchor: { x: -side, y: 0 },
    metadata: { bullet: true, damage: 1 },
    objects: [beam],
    size: { x: 320, y: 6 },
  });
};

/** A star that falls with a line from edge to edge, until it has been shot three times. */
export class Shotstar extends KintarObject implements Bullet {
  readonly #left = half(-1);
  readonly #right = half(1);
  readonly #picture = new KintarAnimation({ anchor: 0, metadata: anyTick(), resources: content.ibcZimbleShotstar });
  readonly #star = new KintarHitbox({ anchor: 0, metadata: { damage: 1 }, objects: [this.#picture], size: 26 });
  #age = 0;
  #spin = 1;
  /** The ages at which it was hit, and at which it had enough. */
  #shots: number[] = [];
  #end = FALLING;

  constructor() {
    super({ priority: 9 });
    this.attach(this.#left, this.#right, this.#star);
    this.#star.on('shot', () => this.#take());
  }

  begin(): void {
    const { random } = clock;
    const { x } = battler.SOUL;
    this.#spin = random.next() < 0.5 ? -1 : 1;
    const isLeft = x < 155 || (x <= 165 && random.next() < 0.5);
    this.position.x = (isLeft ? 30 : 210) + 80 * random.next();
  }

  place(age: number): void {
    this.#age = age;
    this.position.y = 2 * age - 20;
    if (this.#shots.some(shot => shot > age)) this.#shots = this.#shots.filter(shot => shot <= age);
    const falls = this.#shots.length < TOUGH;
    this.#end = falls ? FALLING : Math.min(this.#end, age);
    const star = this.#star;
    star.metadata.shootable = falls;
    const since = this.#shots.length ? age - this.#shots[this.#shots.length - 1] : 15;
    const hurt = 2 * (1 - Math.min(since / 15, 1));
    this.#picture.position.set((2 * Math.random() - 1) * hurt, (2 * Math.random() - 1) * hurt);
    star.rotation.value = 4 * Math.min(age, this.#end) * this.#spin;
    this.#over(age - this.#end);
  }

  quake(age: number): number {
    return shock(age - this.#end);
  }

  /** What becomes of it when it has had enough; negative while it falls. */
  #over(age: number): void {
    const star = this.#star;
    const blast = age - SHRINK;
    if (age > 0) star.rotation.value += 8 * age * this.#spin;
    if (blast === 0) play({ daemon: sounds.boom });
    if (blast === PART) play({ daemon: sounds.node, rate: 2 });
    const bursts = blast >= 0 && blast < BLAST;
    star.metadata.bullet = age < 0 || bursts;
    star.alpha.value = blast < 0 ? 1 : bursts ? 1 - KintarMath.bezier(blast / BLAST, 0, 0, 1) : 0;
    star.scale.set(
      age < 0 ? 1 : blast < 0 ? 1 - age / SHRINK : bursts ? KintarMath.bezier(blast / BLAST, 0, 2, 2, 0) : 0,
    );
    const parted = Math.min(Math.max(blast - PART, 0) / 15, 1) * 640;
    this.#left.position.x = parted;
    this.#right.position.x = -parted;
  }

  #take(): void {
    if (this.#shots.length >= TOUGH) return;
    this.#shots.push(this.#age);
    play({ daemon: sounds.hit });
  }
}
