import { selectElement } from '../speech/select-element';
import { battle } from './state';

/** Gives the lines above the menu. */
export type StatusLines = () => string[];

/** Picks what the menu tells next: nothing again before all else has been told, and never the same twice in a row. */
export function tellNext(lists: readonly StatusLines[]): void {
  const { told } = battle;
  const last = `${battle.status()}`;
  const findNews = () => lists.filter(list => `${list()}` !== last && !told.has(`${list()}`));
  let news = findNews();
  if (!news.length) {
    for (const list of lists) told.delete(`${list()}`);
    news = findNews();
  }
  battle.status = selectElement(news.length ? news : lists);
  told.add(`${battle.status()}`);
}
