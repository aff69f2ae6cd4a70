// A toy: where it is follows from the time, so that it goes back with it.
import type { PictureKey } from '#assets';
import { picture } from '#content/common';
import { KintarHitbox, KintarLine, type KintarSprite } from '#engine/scene';
import { battler } from '#framework';

export interface Place {
  x: number;
  y: number;
  /** In degrees. */
  turn?: number;
}

export interface ToyOptions {
  picture: PictureKey;
  /** Where it is at a time. */
  at: (ticks: number) => Place;
  /** What of it can be touched. Its middle is the toy's, unless it hangs: then it hangs from its place. */
  size: { x: number; y: number };
  /**
   * What happens to a heart that touches it: "hurts" sends it back; "blocks" does so until a blast has hit it;
   * "carries" is something to stand on. What only "shows" can't be touched.
   */
  deed: 'blocks' | 'carries' | 'hurts' | 'shows';
  /** The rope that it hangs from. */
  rope?: number;
  /** How often its picture stands there, one above the other. */
  stack?: number;
}

const GONE = 10;
const { SOUL } = battler;

export class Toy extends KintarHitbox {
  readonly #options: ToyOptions;
  readonly #pictures: readonly KintarSprite[];
  #time = 0;
  /** When a blast has hit it. */
  #broken = Infinity;

  constructor(options: ToyOptions) {
    const { deed, picture: key, rope = 0, size, stack = 1 } = options;
    const hangs = rope > 0;
    const anchor = hangs ? { x: 0, y: -1 } : 0;
    super({ anchor: { x: 0, y: hangs ? -1 - (2 * rope) / size.y : 0 }, priority: deed === 'shows' ? -0.5 : 1, size });
    this.#options = options;
    const height = size.y / stack;
    this.#pictures = Array.from({ length: stack }, (_, index) =>
      picture(key, { anchor, position: { y: rope + (index - (stack - 1) / 2) * height } }),
    );
    if (hangs) this.attach(new KintarLine({ border: 1.5, end_y: rope, stroke: 0xb59a72 }));
    this.attach(...this.#pictures);
    if (deed !== 'blocks') return;
    // A blast has to come near any part of it.
    for (let y = -size.y / 2 + 20; y < size.y / 2; y += 40) {
      const part = new KintarHitbox({ anchor: 0, metadata: { shootable: true }, position: { y }, size: 10 });
      part.on('shot', () => {
        this.#broken = Math.min(this.#broken, this.#time);
      });
      this.attach(part);
    }
  }

  place(ticks: number): void {
    const { at, deed, size } = this.#options;
    const { x, y, turn = 0 } = at(ticks);
    this.#time = ticks;
    this.position.set(x, y);
    this.rotation.value = turn;
    // When time is turned back to before the blast, the toy is whole again.
    if (ticks < this.#broken) this.#broken = Infinity;
    const broken = Math.min(Math.max(ticks - this.#broken, 0) / GONE, 1);
    for (const [index, picture] of this.#pictures.entries()) {
      picture.alpha.value = 1 - broken;
      picture.rotation.value = (index % 2 ? 60 : -60) * broken;
    }
    if (deed !== 'carries') return;
    const height = y - size.y / 2 - 3;
    this.metadata.platform = SOUL.y <= height + 0.5 && Math.abs(SOUL.x - x) <= size.x / 2 + 2 ? height : undefined;
  }

  /** Whether the heart runs into it. */
  hits(): boolean {
    const { deed } = this.#options;
    const harms = deed === 'hurts' || (deed === 'blocks' && this.#broken === Infinity);
    return harms && SOUL.detect(this.calculate());
  }
}
