import { KintarUtils, type Provider } from '#engine/core';
import { rng } from '#game/core';

/** Gives its pages one after the other, however often it is asked. */
export type Pager<Page, Args extends unknown[]> = (...args: Args) => Page;

/** Runs on to the last page and stays there, starts again after the last one, or opens at any page. */
type PagerKind = 0 | 1 | 2;

const LIMIT = 0;
const RANDOM = 2;

export const pager = {
  /** Those that the player has opened in this room, to be turned back to their first page when they leave it. */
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
