// What lies before a cook, seen from near.
import type { PictureKey } from '#assets';
import { picture } from '#content/common';
import { FEET, KintarObject, KintarRectangle, type KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

const TOP = 120;
/** The middle of the board, and where the feet of things stand. */
export const BOARD = { x: 150, y: 206 };

const stripe = (y: number, height: number, fill: number) =>
  new KintarRectangle({ fill, position: { y }, size: { x: 320, y: height }, stroke: -1 });

/** Whatever flies off food and stays bright. */
function crumb(fill: number): KintarRectangle {
  const side = 2 + Math.floor(Math.random() * 3);
  return new KintarRectangle({
    fill,
    gravity: { y: 0.5 },
    position: { x: (Math.random() - 0.5) * 30, y: (Math.random() - 0.5) * 12 },
    size: side,
    stroke: -1,
    velocity: { x: (Math.random() - 0.5) * 9, y: -3 - Math.random() * 5 },
  });
}

/** Covers the lower half of the screen, while the cooks are seen in the upper one. */
export class Worktop extends KintarObject {
  constructor() {
    super({
      objects: [
        stripe(TOP, 2, 0xffffff),
        stripe(TOP + 2, 66, 0x143c46),
        stripe(188, 28, 0x9c6b3f),
        stripe(188, 2, 0xd8a66a),
      ],
    });
    renderer.attach('menu', this);
  }

  /** Puts something on it, twice as large as in the room. */
  put(look: PictureKey, position = BOARD): KintarSprite {
    const thing = picture(look, { active: true, anchor: FEET, position, scale: 2 });
    this.attach(thing);
    return thing;
  }

  /** Lets so many crumbs fly from a place, and fall out of sight. */
  splash(x: number, y: number, count: number, fill: number): void {
    const mess = new KintarObject({ objects: Array.from({ length: count }, () => crumb(fill)), position: { x, y } });
    this.attach(mess);
    void renderer.pause(1500).then(() => this.detach(mess));
  }

  remove(): void {
    renderer.detach('menu', this);
  }
}
