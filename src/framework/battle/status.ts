import { makeLatest, selectNew } from '../speech/select-element';
import { battle } from './state';

/** Gives the lines above the menu. */
export type StatusLines = () => string[];

/** Picks what the menu tells next: nothing again before all else has been told, and never the same twice in a row. */
export function tellNext(lists: readonly StatusLines[]): void {
  const { told } = battle;
  // The lines on the screen may have been set in another way. They count as told, too.
  makeLatest(told, `${battle.status()}`);
  battle.status = selectNew(lists, told, list => `${list()}`);
}
