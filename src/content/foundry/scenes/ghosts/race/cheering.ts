// The player's snail stops to listen. One cheer at a time makes her faster, and each more than two makes her slower.

import { sounds } from '#assets';
import { picture } from '#content/common';
import { FEET } from '#engine/scene';
import { rand_rad } from '#framework';
import { game, keys, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import type { Racer } from './racer';

/** What too many cheers do to the player's snail. */
export const mood = { calm: 0, flipped: 1, hidden: 2, gone: 3 } as const;

/** What one cheer is worth, in pixels a tick. */
const GAIN = 0.01;

/** More cheers at once than this put her into each mood; beyond `panic` the other snails speed up. */
const limits = { flipped: 30, hidden: 50, gone: 70, panic: 90 };

/** Lets the player cheer until the race is over. */
export class Cheering {
  mood: number = mood.calm;
  readonly #random = rand_rad(rng.overworld.next());
  /** Cheers that she hasn't answered yet, and for how many ticks she still listens. */
  #cheers = 0;
  #window = 0;
  #isOver = false;
  /** How often she has been pleased. */
  #joy = 0;

  constructor(
    readonly snail: Racer,
    readonly rivals: readonly Racer[],
  ) {
    snail.on('tick', this.#wait);
    keys.interactKey.on('down', this.#cheer);
  }

  end(): void {
    keys.interactKey.off('down', this.#cheer);
    this.snail.off('tick', this.#wait);
    this.#window = 0;
    this.#isOver = true;
  }

  readonly #wait = () => {
    this.#window = Math.max(this.#window - 1, 0);
  };

  readonly #cheer = () => {
    if (!game.movement) return;
    this.#cheers++;
    sounds.notify.instance(renderer);
    if (this.#window === 0) void this.#listen();
    // The snail listens longer to a player who has hurt somebody before.
    const length = SAVE.data.b.oops ? 22 : 11;
    this.#window = length + this.#random.int(SAVE.data.b.oops ? 16 : 8);
    this.#suffer();
  };

  async #listen(): Promise<void> {
    const { snail } = this;
    const speed = snail.velocity.x;
    snail.velocity.x = 0;
    const mark = picture('ibuNotify', {
      active: true,
      anchor: FEET,
      position: renderer.projection(snail.position.subtract(9, 14)),
    });
    renderer.attach('menu', mark);
    await renderer.when(() => this.#window === 0);
    renderer.detach('menu', mark);
    if (!game.movement || this.mood !== mood.calm || this.#isOver) return;
    const cheers = this.#cheers;
    this.#cheers = 0;
    const change = cheers < 2 ? 1 : cheers === 2 ? 0 : -cheers;
    snail.velocity.x = Math.max(speed + GAIN * change, 0);
    this.#answer(change);
  }

  /** The player's snail shows what it has done: a leap and a higher note, a shrug, or a flinch. */
  #answer(change: number): void {
    const { scale } = this.snail;
    const still = { x: 1, y: 1 };
    if (change > 0) {
      void scale.modulate(renderer, 250, { x: 0.8, y: 1.4 }, { x: 1.2, y: 0.9 }, still);
      sounds.menu.instance(renderer).rate.value = 1 + 0.06 * Math.min(++this.#joy, 20);
    } else if (change < 0) {
      void scale.modulate(renderer, 400, { x: 0.7, y: 0.5 }, { x: 0.8, y: 0.6 }, still);
      sounds.noise.instance(renderer).rate.value = 0.7;
    }
  }

  #suffer(): void {
    const { snail } = this;
    if (this.#cheers > limits.panic)
      for (const [index, rival] of this.rivals.entries()) rival.velocity.x = 0.4 + 0.04 * index;
    else if (this.#cheers > limits.gone) {
      this.mood = mood.gone;
      void snail.alpha.modulate(renderer, 300, 0);
    } else if (this.#cheers > limits.hidden) {
      this.mood = mood.hidden;
      void snail.scale.modulate(renderer, 300, { x: 1.1, y: -0.8 });
    } else if (this.#cheers > limits.flipped) {
      this.mood = mood.flipped;
      snail.anchor.y = -1;
      snail.scale.y = -1;
    }
  }
}
