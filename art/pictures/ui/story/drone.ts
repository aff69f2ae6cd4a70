/*
 * Paints the drone back to front on one canvas: engines, drum, trim, hatch, then the edge. Later
 * fills cover earlier ones, so the order of the steps is what puts the drum before its engines.
 * The two options work apart: burning changes the color of the engines' slits, open picks one of
 * two hatches.
 */
import { box, Canvas, ellipse, lathe, polygon } from '#art/kit';
import { stuff } from '../../materials';

/** A supply drone: a copper drum between two engines, with a hatch that never quite shut. Seen from the side, 62 by 44. */
export function drawDrone({ open = false, burning = false } = {}): Canvas {
  const canvas = new Canvas(62, 44);
  for (const x of [9, 53]) {
    canvas.part(stuff.iron, [box(x - 6, 14, 12, 14), ellipse(x, 14, 6, 3)], { depth: 3 });
    canvas.fill(box(x - 4, 28, 8, 3), 'ink').fill(box(x - 5, 19, 10, 2), burning ? 'coral' : 'aqua');
  }
  canvas.part(
    stuff.copper,
    lathe(31, [
      [3, 8],
      [7, 15],
      [20, 17],
      [34, 16],
      [39, 10],
    ]),
    { depth: 5 },
  );
  canvas.fill([box(15, 12, 32, 2), box(15, 33, 31, 2)], 'rust').fill(box(16, 12, 12, 1), 'honey');
  canvas.fill([box(27, 0, 8, 3), box(30, 0, 2, 5)], 'iron').fill(polygon('20,38 25,38 21,43 17,43'), 'slate');
  canvas.fill(polygon('37,38 42,38 45,43 41,43'), 'slate');
  // Slanted stripes, 8 apart. With the 1 added at the end, the first runs from 18 to 22 at its top
  // and from 15 to 19 at its foot.
  for (let stripe = 0; stripe < 4; stripe++)
    canvas.fill(
      polygon(
        [
          [17 + stripe * 8, 30],
          [21 + stripe * 8, 30],
          [18 + stripe * 8, 33],
          [14 + stripe * 8, 33],
        ].map(([x, y]) => [x + 1, y]),
      ),
      'ink',
    );
  if (open)
    canvas
      .fill(box(23, 15, 17, 14), 'ink')
      .fill(box(24, 16, 15, 13), 'honey')
      .fill(box(24, 16, 15, 4), 'cream');
  else
    canvas
      .fill(box(23, 15, 17, 14), 'rust')
      .fill(box(24, 16, 15, 12), 'copper')
      .fill(ellipse(31.5, 21, 4.5), 'ink')
      .fill(ellipse(31.5, 21, 3.5), 'honey');
  return canvas.outline('ink');
}
