/*
 * Paints the surfaces and ornaments that the borders share. Some functions cover a whole canvas;
 * others draw on the left strip and count on its width of 80. Between them stands sideLamps: it
 * turns a position into a brightness from 0.12 to 1, the same on both halves of the window, which
 * pieces and wallpaper turn into tones.
 */
import { box, type Canvas, type Color, mix, type Random, random, rope, toneOf } from '#art/kit';
import { lantern } from '../../props/household';
import { chanceAt, drawDust, drawFarLight, drawIsle, drawStars, halo } from '../../sky';
import { height, middle, view, width } from './frame';

/** Stones, boards or tiles, each in one tone. */
export function pieces(
  canvas: Canvas,
  ramp: readonly Color[],
  { wide, high, light = () => 0.5 }: { wide: number; high: number; light?: (x: number, y: number) => number },
): void {
  for (let y = 0; y < canvas.height; y++) {
    const row = Math.floor(y / high);
    for (let x = 0; x < canvas.width; x++) {
      // Odd rows shift by half a piece. Light is taken at the piece's centre, so that one value
      // serves all its pixels: with pieces of 22 × 10, x = 30 in row 1 falls in column 1, whose
      // centre is 22, 15.
      const aside = row % 2 ? wide / 2 : 0;
      const column = Math.floor((x + aside) / wide);
      const [u, v] = [Math.floor(x + aside) % wide, y % high];
      const at = light(column * wide + wide / 2 - aside, row * high + high / 2);
      // Joints on the left and at the bottom are darker, the top edge a little lighter. In dim
      // light a joint can start below the ramp: 0.12 × 4 − 0.7 = −0.22, before chance adds to it.
      const tone =
        at * (ramp.length - 1) +
        chanceAt(column, row, wide) * 0.4 -
        (u === 0 || v === high - 1 ? 0.7 : v === 0 ? -0.25 : 0);
      canvas.set(x, y, toneOf(ramp, tone));
    }
  }
}

/** A lamp on each side lights what is near it. */
export const sideLamps =
  (y: number, reach = 120) =>
  (x: number, py: number): number =>
    Math.max(0.12, 1 - Math.hypot(Math.min(x - middle, width - middle - x) * 1.3, py - y) / reach);

/**
 * The cord ends at y, where the lantern begins. The halo goes before the lantern, which would
 * otherwise be tinted.
 */
export const hang = (side: Canvas, y: number) => {
  side.fill(box(middle, 0, 1, y), 'ink');
  halo(side, [middle + 0.5, y + 12], 34, 'amber', { strength: 0.35 });
  return side.put(lantern(), middle - 8, y);
};

export function leaves(
  side: Canvas,
  random: Random,
  colors: readonly Color[],
  top: number,
  long: number,
  count = 26,
): void {
  // Needs at least two colours: the first lies beneath, the others are picked for the highlights.
  // The vine's number shifts the phase, so that vines do not sway in step.
  for (let vine = 0; vine < count; vine++) {
    const x = random.int(0, view.x - 8);
    const length = random.int(long / 3, long);
    for (let y = top; y < top + length; y += 3) {
      const sway = Math.round(Math.sin(y / 11 + vine) * 2);
      side.fill(box(x + sway - 1, y, 3, 2), colors[0]).fill(box(x + sway - 1, y, 2, 1), random.pick(colors.slice(1)));
    }
  }
}

export const nightSky = (seed: number) => (canvas: Canvas) => {
  drawDust(canvas, { axis: 150, spread: 210, seed });
  drawStars(canvas, random(`sky ${seed}`), 330, height);
};

export function rafts(side: Canvas): void {
  for (const [x, y] of [
    [14, 40],
    [58, 62],
    [30, 108],
    [64, 152],
    [12, 178],
    [48, 250],
  ])
    drawFarLight(side, x, y);
  drawIsle(side, 10, 88, ['gable', 'tree'], 0.7);
  drawIsle(side, 26, 212, ['tower', 'dome'], 0.85);
}

/** A picture frame or a shelf on a wall at home. */
export const shelf = (side: Canvas, y: number, jars: readonly Color[]) => {
  side.fill(box(10, y, 58, 4), 'bark').fill(box(10, y, 58, 1), 'sand');
  for (const [index, color] of jars.entries()) {
    // Four jars fit: the fourth starts at 53 and is 9 wide, while a fifth would start at 66 and
    // stick out past the board's end at 68.
    const x = 14 + index * 13;
    side
      .fill(box(x, y - 11, 9, 11), 'ink')
      .fill(box(x + 1, y - 9, 7, 8), color)
      .fill(box(x + 1, y - 9, 2, 5), 'white')
      .fill(box(x, y - 12, 9, 2), 'copper');
  }
};

export function wallpaper(paper: readonly Color[], leaf: Color, board: readonly Color[]): (canvas: Canvas) => void {
  return canvas => {
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const light = sideLamps(70, 190)(x, y);
        // A sprig is a stem of four pixels with one more on either side. The second set is the
        // same, moved by 8 columns and 7 rows.
        const sprig = (x % 16 === 5 && y % 14 < 4) || ((x % 16 === 4 || x % 16 === 6) && y % 14 === 1);
        const moved = (x % 16 === 13 && (y + 7) % 14 < 4) || ((x % 16 === 12 || x % 16 === 14) && (y + 7) % 14 === 1);
        const tone = toneOf(paper, light * (paper.length - 1), 2);
        canvas.set(x, y, sprig || moved ? mix(tone, leaf, 0.5) : tone);
      }
    }
    // The floor replaces the wallpaper from 196 on. Its top rows use board[2], so board needs
    // three tones.
    for (let y = 196; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const plank = x % 12;
        canvas.set(
          x,
          y,
          y < 199 ? board[2] : toneOf(board, 1 + (plank === 0 ? -1 : plank === 1 ? 0.5 : 0) - (y - 196) / 130, 4),
        );
      }
    }
  };
}

export const curtain = (side: Canvas, dark: Color, bright: Color, trim: Color) => {
  for (let x = 0; x < view.x - 6; x++) {
    // 74 is the loop's width, which gives four and a half waves. The tone stays between 0.05 and
    // 1.95, inside the ramp of three.
    const fold = Math.sin((x / 74) * Math.PI * 9);
    const end = 236 + Math.round(Math.sin(x / 6) * 4);
    side
      .fill(box(x, 0, 1, end), toneOf([mix(dark, 'ink', 0.35), dark, bright], 1 + fold * 0.95, 2))
      .fill(box(x, end - 5, 1, 3), trim);
  }
  side.fill(rope('0,150,3 30,166,4 73,146,3'), 'ink').fill(rope('0,149,2 30,165,3 73,145,2'), trim);
};
