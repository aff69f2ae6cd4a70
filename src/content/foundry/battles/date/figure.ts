// Nereth in what she wears at home: parts that bounce, all in one measure.
import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer, speech } from '#game/core';

const still = (frame: KintarSprite['frames'][number]) =>
  new KintarSprite({ anchor: FEET, frames: frame ? [frame] : [] });
const moving = (resources: KintarAnimation['resources'], mirrored = false) =>
  new KintarAnimation({ anchor: FEET, resources, scale: { x: mirrored ? -1 : 1, y: 1 } });

/** From here on the text codes move this head. */
const speakWith = (head: KintarAnimation, face: number): void => {
  head.index = face;
  speech.emoters.nereth = head;
};

const CALM = 11;

/** How far her hair hangs aside, which would hide the tail of her bubble otherwise. */
const HAIR = -11;

/** Nereth's head in her hair, which is always in the wind. */
function wearHair(y: number): { hair: KintarAnimation; head: KintarAnimation } {
  const head = moving(content.ibcNerethHead);
  head.position.x = -HAIR;
  const hair = new KintarAnimation({
    active: true,
    anchor: FEET,
    objects: [head],
    position: { x: HAIR, y },
    resources: content.ibcNerethHair,
  });
  return { hair, head };
}

export class Duelist extends KintarSprite {
  readonly #legs = still(content.ibcNerethDateLegs);
  readonly #torso = still(content.ibcNerethDateTorso);
  readonly #arms = [moving(content.ibcNerethDateArm), moving(content.ibcNerethDateArm, true)];
  readonly #spear = moving(content.ibcNerethDateSpear);
  readonly #top = wearHair(27);
  readonly #base = renderer.time;
  /** When Nereth stopped bouncing. */
  #stop: number | undefined;

  constructor() {
    super({ anchor: FEET, metadata: { size: { y: 100 } } });
    this.attach(this.#legs, this.#torso, ...this.#arms, this.#spear, this.#top.hair);
    // Her free fist keeps clear of her bubble.
    this.#arms[1].position.x = -2;
    const { y } = this.#top.hair.position;
    this.on('tick', () => {
      const swing = KintarMath.wave((((this.#stop ?? renderer.time) - this.#base) % 1000) / 1000);
      this.#top.hair.position.y = y + 6.48 * swing;
      for (const part of [this.#legs, this.#torso]) part.scale.y = 1 - 0.1 * swing;
      for (const arm of this.#arms) if (arm.index === 0) arm.position.y = 3 + 5.1 * swing;
      if (this.#stop !== undefined) return;
      this.#spear.position.y = 5.4 * swing;
      this.#spear.rotation.value = sineWaver(this.#base, 1200, -2, 2);
    });
  }

  /** Lets Nereth speak. */
  begin(): void {
    speakWith(this.#top.head, CALM);
  }

  look(face: number): void {
    this.#top.head.index = face;
  }

  freeze(): void {
    this.#stop ??= renderer.time;
  }

  /** Nereth lets go of what she holds. */
  lower(): void {
    this.freeze();
    this.look(CALM);
    for (const arm of this.#arms) arm.index = 1;
    const { position, rotation } = this.#spear;
    this.#spear.index = 1;
    void this.#spear.alpha.modulate(renderer, 1000, 0);
    void position.modulate(renderer, 1000, { x: position.x, y: position.y + 20 });
    void rotation.modulate(renderer, 1000, rotation.value + 15);
  }
}

/** Nereth as she only stands there. */
export function atEase(): KintarSprite {
  const { hair, head } = wearHair(8);
  speakWith(head, CALM);
  const figure = still(content.ibcNerethDate);
  figure.position.y = 1;
  return figure.attach(hair);
}
