/*
 * Paints the small gifts that stand by the lanterns. Most are drawn on a canvas of their own and
 * handed to one helper, which outlines them in ink, centers them on x and lets their last row fall
 * on the base: a canvas 16 high on base 100 fills rows 85 to 100. The gloves are the exception,
 * for they hang: they are drawn straight onto the site, downwards from the y they are given.
 */
import { box, Canvas, type Color, ellipse, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import type { Site } from '../site';

// By each lantern something has been left ready for a stranger.

const put = (site: Site, c: Canvas, x: number, base: number) =>
  site.put(c.outline('ink'), x - (c.width >> 1), base - c.height + 1);

/** A drink on a tray, with the height of whoever it's for. */
export const drinks = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(28, 20)
      .part(stuff.steel, ellipse(14, 16, 12, 2.4), { depth: 1 })
      .part(stuff.aqua, polygon('10,5 18,5 16,15 12,15'), { depth: 1, line: 'ink' })
      .fill(rope('15,6,.6 19,1,.6'), 'coral'),
    x,
    base,
  );

/**
 * The seat is painted after the legs and hides their upper ends. The legs stop one row above the
 * canvas's last, which leaves room for the outline.
 */
export const stool = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(20, 16)
      .fill([box(4, 6, 2, 9), box(14, 6, 2, 9), box(5, 10, 10, 1)], 'honey')
      .part(stuff.coral, [ellipse(10, 5, 8, 3)], { depth: 1, line: 'ink' }),
    x,
    base,
  );

/** Water, for whoever is nervous. */
export const water = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(20, 28)
      .fill([box(9, 13, 2, 13), box(5, 25, 10, 2)], 'honey')
      .part(stuff.lilac, ellipse(10, 13, 8, 2.6), { depth: 1, line: 'ink' })
      .fill(box(5, 3, 5, 9), 'ice')
      .fill(box(6, 6, 3, 5), 'sky')
      .fill(box(12, 9, 4, 3), 'white'),
    x,
    base,
  );

/** Soft, with drawn-out corners, and a button in the dent. */
const cushion = (site: Site, x: number, base: number, color: Color, light: Color) =>
  put(
    site,
    new Canvas(20, 13)
      .fill(polygon('1,1 6,3 14,3 19,1 17,6.5 19,12 14,11 6,11 1,12 3,6.5'), color)
      .fill([box(5, 4, 9, 1), box(4, 5, 2, 2)], light)
      .fill(box(9, 7, 2, 1), light),
    x,
    base,
  );

/** Two, a little apart. */
export function cushions(site: Site, x: number, base: number): void {
  // Both canvases are 20 wide, so with 12 to either side four columns stay free between them.
  cushion(site, x - 12, base, 'teal', 'aqua');
  cushion(site, x + 12, base, 'magenta', 'rose');
}

/** The good towel, on the only chair. */
export const towel = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(22, 32)
      .fill([box(3, 16, 2, 15), box(16, 16, 2, 15), box(3, 2, 2, 16), box(16, 2, 2, 16)], 'honey')
      .part(stuff.violet, box(2, 16, 17, 4), { depth: 1, line: 'ink' })
      .part(stuff.white, box(5, 1, 11, 14), { depth: 2, line: 'ink' })
      .fill(box(5, 10, 11, 2), 'sky'),
    x,
    base,
  );

/** All in pairs; the smallest is new. */
export function gloves(site: Site, x: number, y: number): void {
  // The line is drawn from two pixels left of x and is 50 long, enough for four pairs at steps of
  // 12: the last glove's ink ends two columns before it does.
  site.box(x - 2, y - 3, 50, 3, 'ink').box(x - 1, y - 2, 48, 1, 'honey');
  // The sizes are the lengths of the hands below the cuff. The two gloves of a pair are 5 apart
  // but 6 wide with their ink, so they share one dark column.
  for (const [index, size] of [8, 8, 7, 5].entries())
    for (const side of [0, 5]) {
      // The new pair is known by its place in the list, not by its size. Whoever adds or reorders
      // sizes has to move the 3 as well.
      const [left, color, cuff] = [
        x + index * 12 + side,
        index === 3 ? 'mint' : 'sand',
        index === 3 ? 'white' : 'coral',
      ] as const;
      // The ink goes down first as a whole block, and what the colors leave of it is the outline.
      // The last two strokes cut the lower two rows of the hand into fingers: for a size of 8
      // those are rows 8 and 9 under the line.
      site
        .box(left - 1, y, 6, size + 4, 'ink')
        .box(left, y, 4, 2, cuff)
        .box(left, y + 2, 4, size, color)
        .box(left + 1, y + size, 1, 2, 'ink')
        .box(left + 3, y + size, 1, 2, 'ink');
    }
}

/** It has two cups. */
export const thermos = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(30, 24)
      .part(stuff.cherry, box(10, 5, 9, 17), { depth: 2 })
      .part(stuff.steel, box(11, 1, 7, 4), { depth: 1, line: 'ink' })
      .fill([box(2, 16, 6, 6), box(22, 16, 6, 6)], 'white')
      .fill([box(3, 16, 4, 1), box(23, 16, 4, 1)], 'rust'),
    x,
    base,
  );

/** One is asked to hold on to one's hat. These weren't. */
export const hats = (site: Site, x: number, base: number) =>
  put(
    site,
    new Canvas(30, 24)
      .part(stuff.cherry, [box(5, 5, 9, 6), box(3, 9, 13, 2)], { depth: 1, line: 'ink' })
      .part(stuff.teal, [ellipse(20, 8, 5, 4), box(14, 9, 12, 2)], { depth: 1, line: 'ink' })
      .part(stuff.clay, box(2, 12, 26, 11), { depth: 2, line: 'ink' })
      .fill([box(2, 17, 26, 1)], 'bark'),
    x,
    base,
  );
