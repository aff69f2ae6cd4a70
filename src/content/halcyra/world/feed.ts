// The phone's list of posts, or of what Tessop has written to Gribb.
import { pms } from '#content/common';
import { KintarUtils } from '#engine/core';
import { addScrollList } from '#framework';
import { SAVE } from '#game/save';
import { halcyraText } from '../text';

const text = halcyraText.m_halcyra;

export function addFeed(): void {
  const screen = addScrollList('sidebarCellPms', {
    title: () => text.sidebarCellPms1(),
    footer: () => text.sidebarCellPms2,
    count: () => pms().length,
    entry(row) {
      // The newest one comes first.
      const posts = pms();
      // Turns a row into an index from the end: of five posts, row 0 shows index 4 and row 4 shows
      // index 0.
      const index = posts.length - 1 - row;
      const { author, pm } = text.sidebarCellPms3[posts[index] as keyof typeof text.sidebarCellPms3];
      // `plot_pmcheck` holds how many posts there were at the last "to". If it is 3 and there are
      // five posts now, indices 3 and 4 are new.
      const isNew = index >= SAVE.data.n.plot_pmcheck;
      const name = KintarUtils.provide(author);
      return { heading: isNew ? `${name} ${text.sidebarCellPms4}` : name, words: KintarUtils.provide(pm), isNew };
    },
  });
  screen.on('to', () => {
    SAVE.data.n.plot_pmcheck = pms().length;
  });
}
