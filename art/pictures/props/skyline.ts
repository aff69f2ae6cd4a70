/*
 * Paints one strip of a city, 240 pixels high, for one of five depths. Houses are set down from
 * left to right, each with its windows right after it, and a single bank of clouds goes over their
 * feet at the end. The layer steers tones, sizes, window shapes and cloud height. It has to be a
 * whole number from 1 to 5, because it picks rows from two tables of five.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, toneOf, where } from '#art/kit';
import { chanceAt, cloudBank } from '../sky';

interface Skyline {
  width: number;
  /** From 1, the farthest, to 5. */
  layer: number;
  lit: boolean;
}

// The old city: kettles, gables and towers, one tone a row. The game darkens them, so they are light.

const stone: readonly (readonly [dark: Color, middle: Color, light: Color])[] = [
  ['iron', 'fog', 'mist'],
  ['fog', 'mist', 'mist'],
  ['fog', 'mist', 'bone'],
  ['fog', 'mist', 'white'],
  ['fog', 'mist', 'white'],
];

/** All houses stand in clouds: so far down one sees them. */
const foot = [150, 160, 172, 186, 206];

/** One of the five layers of roofs that slide past each other. */
export function skyline({ width, layer, lit }: Skyline): Canvas {
  const c = new Canvas(width, 240);
  const [dark, middle, light] = stone[layer - 1];
  const ground = 240;
  const scale = 0.5 + layer * 0.24;
  for (let x = -10, index = 0; x < width; index++) {
    // The last argument keeps the draws apart: 1 for the kind, 2 for the width, 3 for the height,
    // 4 for the gap. The windows use 21 to 25.
    const kind = Math.floor(chanceAt(index, layer, 1) * 6);
    const wide = Math.round((20 + chanceAt(index, layer, 2) * 26) * scale);
    const high = Math.round((52 + chanceAt(index, layer, 3) * 62) * (1.6 - layer * 0.11));
    house(c, { x, wide, top: ground - high, kind, tones: [dark, middle, light] });
    windows(c, { x, wide, top: ground - high, lit, layer });
    // The gap can be as small as -2, so neighbors may overlap by two pixels. The narrowest house
    // of layer 1 is round(20 * 0.74) = 15 wide, which still moves x on by 13, so the loop ends.
    x += wide + Math.round(chanceAt(index, layer, 4) * 9 * scale) - 2;
  }
  cloudBank(c, {
    top: foot[layer - 1],
    seed: layer * 10,
    size: 22 + layer * 5,
    step: 8 + layer * 2,
    rim: dark,
    ridges: [mix(dark, 'iron', 0.4), mix(dark, 'iron', 0.7), mix('iron', 'slate', 0.2)],
  });
  return c;
}

interface Plot {
  x: number;
  wide: number;
  top: number;
}

function house(
  c: Canvas,
  { x, wide, top, kind, tones: [dark, middle, light] }: Plot & { kind: number; tones: readonly [Color, Color, Color] },
): void {
  c.fill(box(x, top, wide, 240 - top), middle)
    .fill(box(x, top, Math.max(2, wide >> 3), 240 - top), light)
    .fill(box(x + wide - (wide >> 2), top, wide >> 2, 240 - top), dark);
  const half = wide / 2;
  const roof = (points: readonly (readonly number[])[]) => c.fill(polygon(points), middle);
  // A dome ends at its cornice, lit and shaded like the walls below it.
  const dome = (high: number) => {
    // The half ellipse above the wall top, cut to a share of the width. One curve serves all three
    // tones, so light and shade follow the same edge.
    const cap = (from: number, to: number) =>
      where(
        (px, y) =>
          y < top &&
          px >= x + wide * from &&
          px < x + wide * to &&
          ((px - x - half) / half) ** 2 + ((y - top) / high) ** 2 < 1,
      );
    c.fill(cap(0, 1), middle).fill(cap(0, 0.26), light).fill(cap(0.76, 1), dark);
    c.fill(box(x - 2, top, wide + 4, 2), light).fill(box(x, top + 2, wide, 1), dark);
  };
  if (kind === 0) {
    // A kettle: a round lid with a knob, a spout for a chimney.
    dome(half * 0.72);
    c.fill(ellipse(x + half, top - half * 0.72 - 2, 3, 3), light);
    c.fill(
      polygon([
        [x + wide - 2, top + 12],
        [x + wide + 6, top - 2],
        [x + wide + 9, top],
        [x + wide - 2, top + 20],
      ]),
      dark,
    );
  } else if (kind === 1)
    roof([
      [x - 3, top + 1],
      [x + half, top - half * 1.2],
      [x + wide + 3, top + 1],
    ]);
  else if (kind === 2) {
    c.fill(box(x + half - 3, top - 26, 6, 26), dark).fill(box(x + half - 3, top - 26, 2, 26), light);
    roof([
      [x + half - 6, top - 25],
      [x + half, top - 40],
      [x + half + 6, top - 25],
    ]);
  } else if (kind === 3) {
    for (let tooth = 0; tooth < wide - 3; tooth += 7) c.fill(box(x + tooth, top - 4, 4, 5), middle);
  } else if (kind === 4) {
    roof([
      [x, top + 1],
      [x + wide * 0.3, top - half * 0.8],
      [x + wide, top + 1],
    ]);
    c.fill(box(x + wide - 10, top - 14, 5, 14), dark);
  } else {
    dome(half * 0.95);
    c.fill(box(x + half - 1, top - half - 9, 2, 11), light);
  }
}

function windows(c: Canvas, { x, wide, top, lit, layer }: Plot & { lit: boolean; layer: number }): void {
  // At layer 3 a window is 3 by 4; at 4 and 5 it is 3 by 5, since layer >> 2 turns 1 there.
  const [width, height] = layer < 3 ? [2, 3] : [3, 4 + (layer >> 2)];
  const [across, down] = [width + 4, height + 6];
  for (let y = top + 8; y < 236; y += down)
    for (let i = x + 4; i < x + wide - width - 2; i += across) {
      const chance = chanceAt(i, y, layer + 20);
      // Below 0.34 the wall stays bare. With the lights off the same windows are there, but in
      // slate; when lit, 0.5 is still slate, 0.7 is honey and 0.95 white.
      if (chance < 0.34) continue;
      const on = lit && chance > 0.58;
      c.fill(box(i, y, width, height), on ? (chance > 0.9 ? 'white' : 'honey') : 'slate');
      if (on && layer > 3) c.fill(box(i, y + height, width, 1), toneOf(['amber', 'honey'], 0, 1));
    }
}
