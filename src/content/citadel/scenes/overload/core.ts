// The core has been told to give all it has. How restless it is can be seen, heard and felt.
import { content, sounds } from '#assets';
import { pictureOf } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarValue } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { fader, instance } from '#framework';
import { renderer } from '#game/core';

/** Levels of the core's calm, at rest and after a blast: the lower, the more restless it is. */
export const calm = 3;
const BLAST = { whole: -10, partial: -5 };

/** What lies on the whole screen. */
export const sheet = (options: object = {}) =>
  fader({ anchor: 0, position: { x: 160, y: 120 }, size: 1000, ...options });

export class Core {
  level = 0;
  idealLevel = 0;
  /** How loud it hums, and how blue it is when Tibbra's threads hold it. */
  readonly gain = new KintarValue();
  readonly tint = new KintarValue();

  readonly #object: KintarObject;
  readonly #ring: KintarObject | undefined;
  readonly #hum = sounds.deeploop2.instance(renderer);
  readonly #tick = () => this.tick();

  constructor(object: KintarObject) {
    this.#object = object;
    this.#ring = instance('above', 'CORE_overlay')?.object;
    this.#hum.gain.value = 0;
    renderer.on('tick', this.#tick);
  }

  /** How much it trembles now, which those who hold on to it do as well. */
  get tremor() {
    return this.#object.offsets[0];
  }

  tick(): void {
    this.level += (this.idealLevel - this.level) / 16;
    const unrest = (calm - this.level) / calm;
    const raised = (peak: number) => (unrest < 1 ? unrest : KintarMath.bezier(unrest, 0, peak, 1));
    const color = KintarImageUtils.gradient(0xffffff, 0x0000ff, this.tint.value);
    this.#object.tint = color;
    if (this.#ring) this.#ring.tint = color;
    const force = 2 * raised(0.2);
    this.tremor.set(force * (Math.random() - 0.5), force * (Math.random() - 0.5));
    renderer.shake.value = raised(0.4);
    this.#hum.gain.value = 0.4 * Math.min(unrest, 1) * sounds.deeploop2.gain * this.gain.value;
    this.#burn();
  }

  /** The less calm it is, the faster its fire goes round. */
  #burn(): void {
    const { idealLevel } = this;
    const fire = pictureOf(this.#object);
    fire.extrapolate = false;
    fire.duration = idealLevel < calm ? 1 : 2;
    const look = idealLevel < 2 ? content.iooACORECritical : content.iooACORE;
    if (fire.resources !== look) fire.use(look);
    if (idealLevel < 2) fire.index += idealLevel < 1 ? 2 : 1;
    if (fire.index >= fire.frames.length) fire.index = 0;
  }

  /** A blast, behind which it is worse than before, or suddenly quiet. */
  boom(isPartial = false): void {
    this.level = isPartial ? BLAST.partial : BLAST.whole;
    sounds.lightningstrike.instance(renderer).rate.value = isPartial ? 1.4 : 1;
    const boom = sounds.boom.instance(renderer, 0.16);
    boom.rate.value = isPartial ? 1.2 : 0.8;
    void boom.gain.modulate(renderer, 1000, 0);
    this.gain.value = 0;
    void renderer.pause(500).then(() => this.gain.modulate(renderer, 500, 1));
    const white = sheet({ alpha: 1, fill: 0xffffff });
    void white.alpha.modulate(renderer, isPartial ? 300 : 600, 0).then(() => renderer.detach('menu', white));
    if (!isPartial) this.idealLevel = calm;
  }

  /** Nothing more is heard of it. */
  end(): void {
    this.#hum.stop();
    this.level = this.idealLevel = calm;
    this.tick();
    renderer.off('tick', this.#tick);
  }
}
