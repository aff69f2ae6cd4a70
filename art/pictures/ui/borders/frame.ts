import { box, Canvas, type Color, type Random, random } from '#art/kit';

// Frames round the game's window: 80 pixels stay visible at each side and 15 above and below. They are drawn at half
// their size, so that their pixels are as large as those of the game.

export const [width, height] = [480, 270];
export const view = { x: 80, y: 15, width: 320, height: 240 };
/** The middle of a side. */
export const middle = 40;

/** Paints the left side; the right one is its mirror image. */
export type Side = (side: Canvas, random: Random) => unknown;

export interface Border {
  /** What lies everywhere behind the rest. */
  ground: (canvas: Canvas) => unknown;
  side?: Side;
  /** The line round the game. */
  line: Color;
  glint: Color;
}

export function drawBorder({ ground, side, line, glint }: Border, seed: string): Canvas {
  const canvas = new Canvas(width, height);
  ground(canvas);
  if (side) {
    const left = canvas.crop(0, 0, view.x, height);
    side(left, random(seed));
    canvas.put(left).put(left.mirrored(), width - view.x);
  }
  const { x, y, width: wide, height: high } = view;
  canvas.fill(box(x - 5, y - 5, wide + 10, high + 10), 'ink').fill(box(x - 4, y - 4, wide + 8, high + 8), line);
  canvas.fill([box(x - 4, y - 4, wide + 8, 1), box(x - 4, y - 4, 1, high + 8)], glint);
  return canvas.fill(box(x - 2, y - 2, wide + 4, high + 4), 'black');
}
