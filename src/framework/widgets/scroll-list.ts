/*
 * Builds a scrolling list screen out of a navigator, a fixed set of text rows and a column of page
 * marks, and registers it as a menu. The cursor's position is the only scroll state: rows, colors
 * and marks derive from it and from `count` and `entry` on each tick, so a list that changes while
 * open needs no rebuilding.
 */
import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { renderer } from '#game/core';
import { languageControls, rowGap } from '#game/texts';
import { addMenu } from './add-menu';
import { menuBox } from './menu-box';
import { menuText } from './menu-text';
import { nudge } from './nudge';
import { pageMarks } from './page-marks';

/** A heading in small letters, and some lines below it. */
export interface ListEntry {
  heading: string;
  words: string;
  /** Whether heading and words are yellow. */
  isNew?: boolean;
}

export interface ScrollListOptions {
  title: () => string;
  footer: () => string;
  count: () => number;
  entry: (index: number) => ListEntry;
}

/** How many entries are seen at once. */
const ROWS = 3;

const NEW = 0xffff00;

/** Adds a screen that lists something. It scrolls by one entry at a time: the cursor's is the first that is seen. */
export function addScrollList(
  name: string,
  { count, entry, footer, title }: ScrollListOptions,
): KintarNavigator<number> {
  // One column of indices. An empty list still gets the entry 0, so the cursor has a place to
  // stand.
  const list = new KintarNavigator<number>({ grid: () => [[...Array(Math.max(count(), 1)).keys()]], prev: null });

  const rows = KintarUtils.populate(ROWS, row => {
    const shown = () => {
      // With 5 entries and the cursor on 4, the rows ask for 4, 5 and 6; the last two get
      // undefined and stay blank.
      const index = list.position.y + row;
      return index < count() ? entry(index) : undefined;
    };
    const heading = menuText(68, 96 + 100 * row, () => shown()?.heading ?? '', {
      fontFamily: content.fCryptOfTomorrow,
      fontSize: 8,
    });
    const words = menuText(68, 111 + 100 * row, () => languageControls.textFormat(shown()?.words ?? '', 36, true), {
      fontFamily: content.fKorrisoft,
      fontSize: 16,
    });
    words.on('tick', () => {
      const isNew = shown()?.isNew;
      heading.fill = isNew ? NEW : 0x808080;
      words.fill = isNew ? NEW : 0xffffff;
      // The 96 + 100 * row from above in logical pixels, since `position` counts those and
      // `menuText` takes pixels of the frame.
      heading.position.y = 48 + 50 * row - rowGap(heading.content + words.content);
      words.spacing.y = rowGap(words.content);
    });
    return [heading, words];
  });

  list.objects = [
    menuBox(16, 16, 598, 438, 6, {
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      objects: [
        menuText(300, 12, title, { anchor: { x: 0 } }),
        menuText(() => 183 + nudge('cellFinishX'), 388, footer),
      ],
    }),
    ...rows.flat(),
    pageMarks({
      position: { x: 287, y: 120 },
      axis: 'y',
      // 7 entries make 3 marks; with the cursor on entry 5 the second one is bright, as 5 / 3
      // rounds down to 1.
      pages: () => Math.ceil(count() / ROWS),
      page: () => Math.floor(list.position.y / ROWS),
    }),
  ];

  // `addMenu` gets no parent below, so it doesn't put the cursor back on the first entry; this
  // does.
  list.on('from', () => {
    list.setpos();
    sounds.dimbox.instance(renderer);
  });
  list.on('change', () => {
    sounds.menu.instance(renderer).rate.value = 1.5;
  });

  addMenu(name, list, { holding: true, shown: true });
  return list;
}
