import type { PlainPoint } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';

export interface PageMarksOptions {
  /** The middle of the row, in logical pixels. */
  position: PlainPoint;
  /** Whether the marks stand side by side or one below the other. */
  axis: keyof PlainPoint;
  pages: () => number;
  /** The open page, from 0. */
  page: () => number;
}

/** The marks move together where they would take up more than the longest row. */
const GAP = 10;
const LONGEST = 200;

/** A small square for each page of a list, the open one bright. A single page needs none. */
export function pageMarks({ axis, page, pages, position }: PageMarksOptions): KintarObject {
  const marks = new KintarObject({ position });
  return marks.on('tick', () => {
    const count = pages() < 2 ? 0 : pages();
    while (marks.children.length > count) marks.detach(marks.children[count]);
    while (marks.children.length < count)
      marks.attach(new KintarRectangle({ anchor: 0, fill: 0xffffff, size: { x: 4, y: 4 } }));
    const gap = Math.min(GAP, LONGEST / (count - 1));
    for (const [index, mark] of marks.children.entries()) {
      mark.position[axis] = (index - (count - 1) / 2) * gap;
      mark.alpha.value = index === page() ? 1 : 0.5;
    }
  });
}
