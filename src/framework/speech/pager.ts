import { KintarUtils, type Provider } from '#engine/core';
import { rng } from '#game/core';

/** Gives its pages one after the other, however often it is asked. */
export type Pager<Page, Args extends unknown[]> = (...args: Args) => Page;

/** What comes after the last page: 0 stays there, 1 starts again. 2 opens a random page each time. */
type PagerKind = 0 | 1 | 2;

const LIMIT = 0;
const RANDOM = 2;

export const pager = {
  /** The pages that the player has turned in this room. They are turned back when the player leaves it. */
  storage: [] as { page: number }[],

  create<Page, Args extends unknown[]>(kind: PagerKind, ...pages: Provider<Page, Args>[]): Pager<Page, Args> {
    const bookmark = { page: 0 };
    const turn = (): number => {
      if (kind === RANDOM) return rng.dialogue.int(pages.length);
      const { page } = bookmark;
      if (!pager.storage.includes(bookmark)) pager.storage.push(bookmark);
      bookmark.page = kind === LIMIT ? Math.min(page + 1, pages.length - 1) : (page + 1) % pages.length;
      return page;
    };
    return (...args) => KintarUtils.provide(pages[turn()], ...args);
  },

  /** Turns all pages back. */
  reset(): void {
    for (const bookmark of pager.storage.splice(0)) bookmark.page = 0;
  },
};
