import { rng } from '#game/core';

/** One of the elements. With less than two there is nothing to choose, and the random stream stays where it is. */
export const selectElement = <Element>(list: readonly Element[]): Element =>
  list[list.length < 2 ? 0 : rng.dialogue.int(list.length)];

/** The element at that place, and past the end the last one: what is said the next time, and at last always. */
export const nth = <Element>(list: readonly Element[], index: number): Element =>
  list[Math.min(index, list.length - 1)];

/**
 * Picks an element whose words aren't in `old`, and adds them. When all are in there, every one but the latest can be
 * picked again. So nothing comes again before all else has come, and never twice in a row.
 */
export function selectNew<Element>(
  list: readonly Element[],
  old: Set<string>,
  wordsOf: (element: Element) => string = String,
): Element {
  const latest = [...old].at(-1);
  const words = new Map(list.map(element => [element, wordsOf(element)]));
  const findNews = () => list.filter(element => !old.has(words.get(element)!));
  let news = findNews();
  if (!news.length) {
    for (const known of words.values()) if (known !== latest) old.delete(known);
    news = findNews();
  }
  const next = selectElement(news.length ? news : list);
  makeLatest(old, words.get(next)!);
  return next;
}

/** Notes words that were chosen without `selectNew`. */
export function makeLatest(old: Set<string>, words: string): void {
  old.delete(words);
  old.add(words);
}
