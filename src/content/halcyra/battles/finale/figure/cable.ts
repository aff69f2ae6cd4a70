// A cable that holds Vexalon up, from the edge of the screen to his back. It can be cut.
import { content, sounds } from '#assets';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { showNotes } from '../vars';
import { flush } from './place';

/** Where Vexalon stands. */
const home = new KintarPoint(160, 125);

/** The length of the picture. */
const LENGTH = 180;
const CUT = 2;

export class Cable extends KintarAnimation {
  /** Lets it glow now and then, so many ticks after the others. */
  isActive = false;
  offset = 0;
  ticks = 0;
  lastPhase = -Infinity;
  isFalling = false;

  readonly #phase = new KintarValue();
  readonly #side: -1 | 1;
  /** Where it is fixed to the edge. */
  readonly #hook: KintarPoint;
  #isGlowing = false;
  #spin = 0.475;
  #acceleration = 0.38;

  /** The even ones hang on the left, the odd ones on the right; the last of them is the first to be cut. */
  constructor(number: number, entry: BattleEntry) {
    const side = number % 2 ? 1 : -1;
    const row = Math.floor(number / 2);
    super({
      anchor: { y: 0 },
      offsets: [{ x: 3 * side, y: 32 + 2 * row }, {}],
      priority: -1e6,
      resources: content.ibcVexalonBrachistochrone,
    });
    this.#side = side;
    this.#hook = new KintarPoint(side < 0 ? 5 : 315, 25 + 30 * row);
    this.on('tick', () => this.#heed(number, entry));
    this.on('pre-render', () => this.#hang());
  }

  /** Pulses from now on, when its turn has come. */
  pulse(offset: number): void {
    Object.assign(this, { isActive: true, lastPhase: -Infinity, offset, ticks: 0 });
  }

  #heed(number: number, entry: BattleEntry): void {
    if (this.alpha.value === 0) return;
    if (this.index === CUT) this.disable();
    const notes = showNotes(entry);
    if (notes.wireprogress === Infinity) this.#fall();
    else if (!this.isFalling && notes.wires === number + 1 && notes.wireprogress >= 1) {
      notes.wires--;
      notes.wireprogress = 0;
      sounds.switch.instance(renderer).rate.value *= 1.5;
      this.#fall();
    }
  }

  #fall(): void {
    if (this.isFalling) return;
    this.isFalling = true;
    this.enable();
  }

  #hang(): void {
    const [grip, slack] = this.offsets;
    const end = home.add(this.position).add(grip);
    this.rotation.value = end.angleTo(this.#hook) + (this.#side < 0 ? 180 : 0);
    this.scale.x = (end.extentOf(this.#hook) / LENGTH) * this.#side;
    if (this.isFalling) this.#swingDown(end, slack);
    else this.#glow();
  }

  /** The loose end swings down, and the cable is gone. */
  #swingDown(end: KintarPoint, slack: KintarPoint): void {
    this.#acceleration += 0.076;
    this.#spin += this.#acceleration;
    const before = end.add(slack);
    const after = before.shift(-this.#side * this.#spin, 0, this.#hook);
    slack.set(after.subtract(end));
    this.rotation.value += this.#hook.angleTo(after) - this.#hook.angleTo(end);
    this.alpha.value = Math.max(this.alpha.value - 1 / 17, 0);
  }

  #glow(): void {
    if (this.isActive && ++this.ticks > this.offset && renderer.time > this.lastPhase + 2000) {
      this.#isGlowing = true;
      this.lastPhase = renderer.time;
      void this.#phase.modulate(renderer, 2000, 2, 0).then(() => {
        this.#isGlowing = false;
      });
    }
    this.tint = this.#isGlowing ? flush(0xff3f3f, KintarMath.wave((this.#phase.value + 0.75) % 1)) : undefined;
  }
}
