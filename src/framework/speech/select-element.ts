import { rng } from '#game/core';

/** One of the elements. With less than two there is nothing to choose, and the random stream stays where it is. */
export const selectElement = <Element>(list: readonly Element[]): Element =>
  list[list.length < 2 ? 0 : rng.dialogue.int(list.length)];

/** The element at that place, and past the end the last one: what is said the next time, and at last always. */
export const nth = <Element>(list: readonly Element[], index: number): Element =>
  list[Math.min(index, list.length - 1)];
