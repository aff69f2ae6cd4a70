import { pictureOf } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarObject } from '#engine/scene';
import { keyState, player } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { nextNotch, type Rail, steps } from './rails';

/** What a lamp shows. */
export const lamp = { dark: 0, lit: 1, hit: 2, wrong: 3, nearly: 4 };

/** How the beams and their lamps look: `hit` while the light is on its way, then by the result. */
export const looks = {
  hit: { color: 0xffffff, frame: lamp.hit },
  solved: { color: 0x6ca4fc, frame: lamp.lit },
  nearly: { color: 0xfcea72, frame: lamp.nearly },
  wrong: { color: 0xff0000, frame: lamp.wrong },
};

/** A post with a lamp on top, which can be pushed along its groove. */
export class Pylon {
  #isMoving = false;

  constructor(
    readonly thing: KintarObject,
    readonly rails: readonly Rail[],
  ) {}

  get position(): PlainPoint {
    return this.thing.position;
  }

  get lamp(): KintarAnimation {
    return pictureOf(this.thing);
  }

  /** The way in which the player leans on it. */
  #push(): Facing | undefined {
    const { x, y } = this.position;
    if (Math.abs(player.x - x) <= 10) {
      if (player.y < y) return keyState.down && player.y > y - 20 ? 'down' : undefined;
      return keyState.up && player.y < y + 5 ? 'up' : undefined;
    }
    // A player who walks along behind it doesn't touch it.
    if (player.y <= y - 16 || player.y >= y || Math.abs(player.x - x) >= 20) return undefined;
    if (player.x < x) return keyState.right ? 'right' : undefined;
    return keyState.left ? 'left' : undefined;
  }

  /** Where it goes when it is pushed that way. */
  protected turn(way: Facing): Facing {
    return way;
  }

  /** It has been pushed, and will be there in a moment. */
  protected leave(_notch: PlainPoint): void {}

  /** It has come to rest. */
  protected arrive(_others: readonly Pylon[]): void {}

  /** Gives way to a player who pushes. */
  yield(others: readonly Pylon[]): void {
    const way = this.#isMoving ? undefined : this.#push();
    if (!way || !this.slide(this.turn(way), others)) return;
    player.position.x -= 1.5 * steps[way].x;
    player.position.y -= 1.5 * steps[way].y;
  }

  /** Moves on by a notch, if there is one. */
  slide(way: Facing, others: readonly Pylon[]): boolean {
    const places = others.map(({ position }) => position);
    const notch = nextNotch(this.rails, this.position, way, places);
    if (!notch) return false;
    this.#isMoving = true;
    this.leave(notch);
    void this.thing.position.modulate(renderer, 66, notch, notch).then(() => {
      this.#isMoving = false;
      this.arrive(others);
    });
    return true;
  }
}
