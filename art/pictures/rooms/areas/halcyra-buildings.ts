/*
 * Paints the buildings and fixtures beside the walkways, either composed on a canvas of their own
 * or boxed straight onto the site in room coordinates. The order of calls is the depth: what is
 * added later covers what came before, and a canvas gets its ink outline last so that the line
 * runs round the finished shape. The two side views of the laboratory share one helper for the
 * tower and then lay their doors over it, each the mirror of the other. Glows follow the shapes
 * they belong to.
 */
import { box, Canvas, ellipse, mix, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import type { PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';

// What is built beside the walkways.

/** The front of the laboratory: everything that didn't fit inside hums on its roof. */
export function labFront(site: Site, { x, y, width, height }: Area): void {
  // Heights are taken from base, 24 rows above the canvas bottom: the wall ends there, and the
  // footing below it tapers from 10 to 34 pixels inside each edge.
  const c = new Canvas(width, height);
  const base = height - 24;
  c.part(
    stuff.petrol,
    polygon([
      [10, base],
      [width - 10, base],
      [width - 34, height - 2],
      [34, height - 2],
    ]),
    { depth: 4, line: 'ink' },
  );
  c.part(['petrol', 'teal', mix('teal', 'aqua', 0.5)], [box(2, 12, width - 4, base - 12)], { depth: 8, line: 'ink' });
  for (let i = 22; i < width - 12; i += 40)
    c.fill(box(i, 14, 1, base - 16), 'petrol').fill(box(i + 1, 14, 1, base - 16), 'aqua');
  c.part(stuff.white, [box(0, 8, width, 7), box(0, base - 7, width, 7)], { depth: 2, line: 'ink' });
  // Both portholes sit 25 pixels from their edge: 14 + 11 on the left, width - 36 + 11 on the
  // right. Each disc is smaller than the one before it, which leaves the rims visible.
  for (const i of [14, width - 36])
    c.fill(ellipse(i + 11, 66, 13), 'ink')
      .fill(ellipse(i + 11, 66, 12), 'mist')
      .fill(ellipse(i + 11, 66, 9), 'ink')
      .fill(ellipse(i + 11, 66, 8), 'lime')
      .fill(ellipse(i + 9, 64, 4), 'white');
  c.fill(
    [
      rope([
        [width - 26, 8, 1],
        [width - 26, -2, 1],
      ]),
      box(width - 32, 3, 13, 2),
    ],
    'mist',
  );
  site.put(c.outline('ink'), x, y);
  for (const i of [40, width - 40]) site.halo([x + i, y + height + 2], 16, 'mint', { strength: 0.3, rings: 3 });
}

/** It stands at the way out of the works and has never been turned off. It is taller than those who save beside it. */
export function fan(site: Site, x: number, base: number): void {
  site.stand(
    new Canvas(26, 54)
      .fill(box(12, 18, 2, 32), 'mist')
      .part(stuff.steel, ellipse(13, 51, 6, 2.4), { depth: 1, line: 'ink' })
      .part(stuff.white, ellipse(13, 11, 11), { depth: 1, line: 'ink' })
      .fill(ellipse(13, 11, 9), 'petrol')
      .fill([ellipse(13, 6, 2.4, 4), ellipse(17.4, 13.4, 4, 2.6), ellipse(8.6, 13.4, 4, 2.6)], 'aqua')
      .fill(ellipse(13, 11, 2), 'white')
      .outline('ink'),
    x,
    base,
  );
}

export const basin: PaintThing = ({ site }, { x, y, width, height }) => {
  const [middle, base] = [x + width / 2, y + height];
  // The canvas is 8 wider than the area and is put at middle - cx, which is x - 4, so the rim
  // overhangs by 4 on both sides. The outer splashes reach cx + 36, so they only fit the canvas
  // when width is at least 64.
  const c = new Canvas(width + 8, 62);
  const cx = c.width / 2;
  c.part(stuff.lilac, [ellipse(cx, 48, cx - 2, 12), box(2, 38, c.width - 4, 10)], { depth: 5, line: 'ink' })
    .part(stuff.gold, ellipse(cx, 38, cx - 2, 10), { depth: 1, line: 'ink' })
    .fill(ellipse(cx, 38, cx - 7, 7.4), 'teal')
    .fill(ellipse(cx - 6, 37, cx - 22, 4.4), 'aqua');
  for (const side of [-1, 1])
    for (const reach of [16, 32]) {
      // Four jets start from one point and come down 16 and 32 pixels to each side. The bend lies
      // at 10 + reach / 4, so the near ones rise to about 14 and the far ones only to about 18.
      c.fill(
        rope([
          [cx, 26, 1],
          [cx + side * reach * 0.5, 10 + reach / 4, 1.2],
          [cx + side * reach, 36, 1.4],
        ]),
        'ice',
      );
      c.fill(ellipse(cx + side * reach, 38, 4, 1.6), 'white');
    }
  for (let i = 12; i < c.width - 10; i += 12) c.fill(box(i, 50, 3, 3), 'honey');
  site.put(c.outline('ink'), middle - cx, base - 60);
  site.halo([middle, base - 24], 60, 'aqua', { strength: 0.18, rings: 3 });
};

/** The laboratory from outside, with the door in its side. */
export function labSide(site: Site): void {
  // The tower ends at x = -20 + 58 = 38, and the door boxes end at 38 too; move one and the other
  // has to follow.
  outpost(site, -20, 20, 58, 216);
  site
    .box(22, 152, 16, 52, 'ink')
    .box(24, 154, 14, 49, 'mint')
    .box(24, 154, 4, 49, 'teal')
    .box(28, 192, 10, 11, 'white');
  site.halo([36, 180], 26, 'mint', { strength: 0.3, rings: 3 });
}

/** The other end of it, with the same door. */
export const labFarSide = ({ site }: Room): void => {
  outpost(site, 846, 60, 54, 176);
  site
    .box(846, 156, 16, 52, 'ink')
    .box(846, 158, 14, 49, 'mint')
    .box(856, 158, 4, 49, 'teal')
    .box(846, 196, 10, 11, 'white');
  site.halo([848, 184], 26, 'mint', { strength: 0.3, rings: 3 });
};

/**
 * Draws one tower of the laboratory with as many floors as its height allows; the callers paint
 * the door over it afterwards, so it has to come first.
 */
function outpost(site: Site, x: number, y: number, width: number, height: number): void {
  const c = new Canvas(width, height);
  c.part(['petrol', 'teal', mix('teal', 'aqua', 0.5)], [box(1, 8, width - 2, height - 9)], { depth: 6, line: 'ink' })
    .part(stuff.white, [box(0, 4, width, 7), box(0, height - 8, width, 7)], { depth: 2, line: 'ink' })
    .fill(box(4, 24, width - 8, 3), 'lime');
  // A round window on each floor. Behind the second one somebody has left something boiling.
  const middle = width >> 1;
  // A window reaches 33 rows below its top, and the limit of height - 44 keeps it clear of the
  // white band at the foot. A height of 216 gives four floors, 176 drops the last. The list
  // ascends, so dropping leaves the floor numbers of the rest unchanged.
  for (const [floor, top] of [34, 76, 118, 160].filter(top => top < height - 44).entries()) {
    c.fill(box(3, top, width - 8, 1), 'petrol').fill(box(3, top + 1, width - 8, 1), mix('teal', 'aqua', 0.4));
    const [cx, cy] = [middle, top + 21];
    c.fill(ellipse(cx, cy, 12), 'ink')
      .fill(ellipse(cx, cy, 11), 'mist')
      .fill(ellipse(cx, cy, 8.5), 'petrol')
      .fill(ellipse(cx, cy, 7.5), floor === 1 ? 'lime' : mix('honey', 'cream', 0.4));
    if (floor === 1)
      c.fill([box(cx - 3, cy + 1, 6, 6), box(cx - 1, cy - 3, 2, 4)], 'moss').set(cx + 2, cy - 5, 'white');
    else c.fill([box(cx, cy - 8, 1, 16), box(cx - 8, cy, 16, 1)], 'mist');
  }
  site.put(c.outline('ink'), x, y);
}
