import { sounds } from '#assets';
import { pictureOf } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarObject } from '#engine/scene';
import { instances, keyState, player } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { showLines } from './lines';
import { nextNotch, steps } from './rails';

/** What a lamp shows. */
export const lamp = { dark: 0, lit: 1, hit: 2, wrong: 3, nearly: 4 };

type Saved = Extract<keyof typeof SAVE.data.n, `state_foundry_puzzlepylon${string}`>;

/** A post with a lamp on top, which can be pushed along its groove and stays where it was left. */
export class Pylon {
  /** Such as "1A". */
  readonly name: string;
  #isMoving = false;

  constructor(readonly thing: KintarObject) {
    this.name = thing.metadata.tags!.find(tag => tag !== 'pylon')!.replace('f_puzzlepylon', '');
    for (const axis of ['x', 'y'] as const) thing.position[axis] = SAVE.data.n[this.#key(axis)] || thing.position[axis];
  }

  get position(): PlainPoint {
    return this.thing.position;
  }

  get lamp(): KintarAnimation {
    return pictureOf(this.thing);
  }

  #key = (axis: 'x' | 'y') => `state_foundry_puzzlepylon${this.name}${axis}` as Saved;

  /** The way in which the player leans on it. */
  #push(): Facing | undefined {
    const { x, y } = this.position;
    if (Math.abs(player.x - x) < 10) {
      if (player.y < y) return keyState.down && player.y > y - 20 ? 'down' : undefined;
      return keyState.up && player.y < y + 5 ? 'up' : undefined;
    }
    // Whoever walks along behind it doesn't touch it.
    if (player.y <= y - 16 || player.y >= y || Math.abs(player.x - x) >= 20) return undefined;
    if (player.x < x) return keyState.right ? 'right' : undefined;
    return keyState.left ? 'left' : undefined;
  }

  /** Gives way to a player who pushes. */
  yield(others: readonly Pylon[]): void {
    const way = this.#isMoving ? undefined : this.#push();
    if (!way || !this.slide(way, others)) return;
    player.position.x -= 1.5 * steps[way].x;
    player.position.y -= 1.5 * steps[way].y;
  }

  /** Moves on by a notch, if there is one, and shows between which pylons light could pass now. */
  slide(way: Facing, others: readonly Pylon[]): boolean {
    const notch = nextNotch(
      this.name,
      this.position,
      way,
      others.map(({ position }) => position),
    );
    if (!notch) return false;
    this.#isMoving = true;
    SAVE.data.n[this.#key('x')] = notch.x;
    SAVE.data.n[this.#key('y')] = notch.y;
    const click = sounds.noise.instance(renderer);
    click.gain.value /= 3;
    click.rate.value = 0.7;
    this.thing.position.modulate(renderer, 66, notch, notch).then(() => {
      this.#isMoving = false;
      showLines(
        this.thing,
        others.map(({ thing }) => thing),
      );
    });
    return true;
  }
}

/** All pylons of the room, where the player has left them. */
export const pylonsHere = (): Pylon[] => [...instances('main', 'pylon')].map(({ object }) => new Pylon(object));
