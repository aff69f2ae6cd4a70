import { content, type ImageKey } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { type Face, KintarAnimation, type KintarEntity, KintarObject, KintarSprite } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { reflections } from '../party';

interface MirrorOptions {
  /** What is seen in it besides those who stand before it, and where that lies in the room. */
  backdrop: ImageKey;
  position: PlainPoint;
  /** How far down in the room the glass stands. */
  glass: number;
}

/** A hole in the room's picture, behind which people are seen the other way round. It lies still on the screen. */
export class Mirror extends KintarObject {
  readonly #back: KintarSprite;

  constructor(readonly options: MirrorOptions) {
    super({ priority: 10 });
    this.#back = new KintarSprite({ frames: [content[options.backdrop]] });
    this.#back.on('pre-render', () => {
      this.#back.position.set(renderer.projection(options.position));
    });
    this.attach(this.#back);
  }

  /** Shows somebody in it, with the sheet that the function gives and the frame that they have. */
  reflect(somebody: KintarEntity, sheet: () => KintarAnimationResources, frame = () => somebody.sprite.index): void {
    const image = new KintarAnimation();
    image.on('pre-render', () => {
      image.resources = sheet();
      image.index = frame();
      image.alpha.value = somebody.alpha.value;
      this.#place(image, somebody.x, 2 * this.options.glass - somebody.y);
    });
    this.attach(image);
  }

  /** Puts an image on its feet, and cuts off what would stick out of the mirror. */
  #place(image: KintarAnimation, x: number, y: number): void {
    const { subcrop } = image;
    Object.assign(subcrop, { bottom: 0, left: 0, right: 0, top: 0 });
    const size = image.fix().compute();
    const hole = this.#back.compute();
    const { position } = this.options;
    const [left, top] = [x - size.x / 2, y - size.y];
    subcrop.left = Math.max(position.x - left, 0);
    subcrop.top = Math.max(position.y - top, 0);
    subcrop.right = Math.max(left + size.x - position.x - hole.x, 0);
    subcrop.bottom = Math.max(y - position.y - hole.y, 0);
    const seen = subcrop.left + subcrop.right < size.x && subcrop.top + subcrop.bottom < size.y;
    if (seen) image.fix();
    else image.alpha.value = 0;
    image.position.set(renderer.projection({ x: left + subcrop.left, y: top + subcrop.top }));
    image.priority.value = y;
  }
}

/** Hangs up a mirror in which the player sees themselves, until they leave the room. */
export function hangMirror(options: MirrorOptions): Mirror {
  const mirror = temporary(new Mirror(options), 'base');
  mirror.reflect(player, () => reflections()[player.face]);
  return mirror;
}

const opposite: Readonly<Record<Face, Face>> = { down: 'up', left: 'left', right: 'right', up: 'down' };

/** Shows a friend in it, who is seen from the other side than in the room. */
export const reflectFriend = (mirror: Mirror, friend: KintarEntity): void =>
  mirror.reflect(
    friend,
    () => (friend.sprites[opposite[friend.face]] as KintarAnimation).resources!,
    () => (friend.sprite.index + 2) % 4,
  );
