import { sounds } from '#assets';
import { Pylon } from '#content/common/beams';
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { instances } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { showLines } from './lines';
import { rails } from './rails';

type Saved = Extract<keyof typeof SAVE.data.n, `state_foundry_puzzlepylon${string}`>;

/** A pylon that stays where it was left, and shows between which others light could pass now. */
export class HallPylon extends Pylon {
  /** Such as "1A". */
  readonly name: string;

  constructor(thing: KintarObject) {
    const name = thing.metadata.tags!.find(tag => tag !== 'pylon')!.replace('f_puzzlepylon', '');
    super(thing, rails[name]);
    this.name = name;
    for (const axis of ['x', 'y'] as const) thing.position[axis] = SAVE.data.n[this.#key(axis)] || thing.position[axis];
  }

  #key = (axis: 'x' | 'y') => `state_foundry_puzzlepylon${this.name}${axis}` as Saved;

  protected override leave({ x, y }: PlainPoint): void {
    SAVE.data.n[this.#key('x')] = x;
    SAVE.data.n[this.#key('y')] = y;
    const click = sounds.noise.instance(renderer);
    click.gain.value /= 3;
    click.rate.value = 0.7;
  }

  protected override arrive(others: readonly Pylon[]): void {
    showLines(
      others.map(({ thing }) => thing),
      this.thing,
    );
  }
}

/** All pylons of the room, where the player has left them. */
export const pylonsHere = (): HallPylon[] => [...instances('main', 'pylon')].map(({ object }) => new HallPylon(object));
