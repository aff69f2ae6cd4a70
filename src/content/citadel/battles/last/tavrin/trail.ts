// What Tavrin leaves behind where he sways: himself a moment ago, in all colors one after the other.
import { type KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';

const rainbow = [0xff0000, 0xffff00, 0x00ff00, 0x00ffff, 0x007fff, 0x0000ff, 0x7f00ff];
/** How many ticks an echo is seen. */
const LIFE = 15;

interface Echo {
  picture: KintarObject;
  copies: KintarSprite[];
  /** Where Tavrin was, and how long ago. */
  x: number;
  y: number;
  age: number;
}

/** The echoes of a figure made of parts. They are made once and take turns. */
export class Trail extends KintarObject {
  readonly #echoes: Echo[];
  #next = 0;

  constructor(readonly parts: readonly KintarAnimation[]) {
    super({ blend: 'add', priority: -5 });
    this.#echoes = Array.from({ length: LIFE }, () => {
      const copies = parts.map(({ anchor }) => new KintarSprite({ anchor }));
      return { age: LIFE, copies, picture: new KintarObject({ alpha: 0, objects: copies }), x: 0, y: 0 };
    });
    this.objects = this.#echoes.map(({ picture }) => picture);
  }

  /**
   * Tavrin is at this place now, and leaves an echo there if he sways. The echoes go with him, so they are moved back.
   */
  follow({ x, y }: { x: number; y: number }, isSwaying: boolean): void {
    if (isSwaying) this.#leave(x, y);
    for (const echo of this.#echoes) {
      const { picture } = echo;
      const step = Math.max(Math.floor((echo.age - 1) / 2), 0);
      picture.alpha.value = echo.age < LIFE ? 0.4 * (1 - step / 13) ** 4 : 0;
      picture.tint = rainbow[Math.min(step, rainbow.length - 1)];
      picture.position.set(echo.x - x, echo.y - y);
      echo.age++;
    }
  }

  #leave(x: number, y: number): void {
    const echo = this.#echoes[this.#next];
    this.#next = (this.#next + 1) % LIFE;
    Object.assign(echo, { age: 0, x, y });
    for (const [index, copy] of echo.copies.entries()) {
      const part = this.parts[index];
      copy.frames = part.frames;
      copy.position.set(part.position);
      Object.assign(copy.crop, part.crop);
    }
  }
}
