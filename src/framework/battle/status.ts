import { selectElement } from '../overworld/dialogue/select-element';
import { battle } from './state';

/** Gives the lines above the menu. */
export type StatusLines = () => string[];

/** Picks what the menu tells next: one of several things, but never the same twice in a row. */
export function tellNext(lists: readonly StatusLines[]): void {
  const last = `${battle.status()}`;
  const fresh = lists.filter(list => `${list()}` !== last);
  battle.status = selectElement(fresh.length ? fresh : lists);
}
