import { SAVE } from '#game/save';

/** Counts a death among the core's crew, which isn't one of the area's. */
export function countLoss(): void {
  SAVE.data.n.corekills++;
}
