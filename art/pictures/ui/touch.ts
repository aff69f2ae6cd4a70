/*
 * Draws round on-screen keys, 128 pixels square, through a table with one function per key name.
 * Each entry ends in drawKey, which paints the disk and then lets a callback paint the sign on it.
 * Text goes through write, outlines through shape, and one key combines an outline with a letter.
 * Signs are painted twice, first dark and a few pixels lower, then bright, so they look raised.
 */
import { Canvas, type Color, ellipse, polygon, rope, type Shapes, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { lettering } from './lettering';

/** Round keys for thumbs. The page turns the arrows for the other directions. */
const size = 128;

/**
 * The disks are stacked: a dark one four pixels lower as shadow, then edge, left visible as a ring
 * by the smaller ink disk. The last petrol ellipse starts two pixels below the teal one and leaves
 * a thin teal crescent at the top. The sign must come last, or the disks would cover it.
 */
function drawKey(sign: (canvas: Canvas) => unknown, edge: Color = 'aqua'): Drawing {
  const canvas = new Canvas(size, size);
  canvas
    .fill(ellipse(64, 66, 60, 60), 'abyss')
    .fill(ellipse(64, 62, 60, 60), edge)
    .fill(ellipse(64, 62, 55, 55), 'ink');
  canvas
    .fill(ellipse(64, 62, 51, 51), 'petrol')
    .fill(ellipse(64, 65, 50, 48), 'teal')
    .fill(ellipse(64, 67, 50, 48), 'petrol');
  sign(canvas);
  return still(canvas);
}

const word = (text: string, edge?: Color): Drawing =>
  drawKey(canvas => write(canvas, text, text.length > 1 ? 5 : 7), edge);

function write(canvas: Canvas, text: string, scale: number): void {
  const letters = lettering(text, 'bone', { scale });
  // Centres the text on 64,63: letters 40 wide and 35 high start at 44,46. The shadow recolours a
  // copy, because each changes a canvas in place.
  const [left, top] = [Math.round(64 - letters.width / 2), Math.round(63 - letters.height / 2)];
  canvas
    .put(
      letters.copy().each(() => shadow),
      left,
      top + 5,
    )
    .put(letters, left, top);
}
/**
 * Reads back the stored value of a named colour. No key may be drawn before this line has run.
 */
const shadow = new Canvas(1, 1).set(0, 0, 'abyss').get(0, 0);

const shape = (shapes: (aside: number) => Shapes, edge?: Color): Drawing =>
  drawKey(canvas => canvas.fill(shapes(5), 'abyss').fill(shapes(0), 'bone'), edge);

/**
 * Shifts an outline down: '57,25' with aside 4 becomes 57,29. Separate points by exactly one
 * space, since an empty piece would make y NaN.
 */
const moved = (points: string, aside: number) =>
  polygon(
    points.split(' ').map(point => {
      const [x, y] = point.split(',').map(Number);
      return [x, y + aside];
    }),
  );

export const touchKeys: Readonly<Record<string, () => Drawing>> = {
  ieButton0: () => word('0', 'mist'),
  ieButton1: () => word('1', 'mist'),
  ieButton2: () => word('2', 'mist'),
  ieButton3: () => word('3', 'mist'),
  ieButton4: () => word('4', 'mist'),
  ieButton1N: () => word('-1', 'mist'),
  ieButton1P: () => word('+1', 'mist'),
  ieButton5N: () => word('-5', 'mist'),
  ieButton5P: () => word('+5', 'mist'),
  ieButtonC: () => word('C', 'honey'),
  ieButtonX: () => word('X', 'coral'),
  ieButtonZ: () => word('Z', 'lime'),
  ieButtonLK: () => word('L', 'lime'),
  // R for what it brings back, within an arrow that turns back.
  ieButtonRK: () =>
    drawKey(canvas => {
      const arrow = (aside: number) => [
        rope(
          Array.from({ length: 25 }, (_, step) => {
            // Runs from -68 to 208 degrees, clockwise on screen because y grows downwards. It
            // starts near 79,27, where the arrowhead sits.
            const turn = ((step * 11.5 - 68) * Math.PI) / 180;
            return [64 + 39 * Math.cos(turn), 63 + 39 * Math.sin(turn) + aside, 4] as const;
          }),
        ),
        moved('57,25 78,12 78,39', aside),
      ];
      canvas.fill(arrow(4), 'abyss').fill(arrow(0), 'bone');
      write(canvas, 'R', 4);
    }, 'coral'),
  ieButtonR: () => shape(aside => moved('40,50 62,50 62,32 96,62 62,92 62,74 40,74', aside)),
  ieButtonTR: () => shape(aside => moved('88,36 88,78 75,65 54,86 40,72 61,51 48,36', aside)),
  // Four corners that pull apart.
  ieButtonF: () =>
    shape(
      aside =>
        [
          '34,32 58,32 58,42 44,42 44,56 34,56',
          '94,32 94,56 84,56 84,42 70,42 70,32',
          '34,92 34,68 44,68 44,82 58,82 58,92',
          '94,92 70,92 70,82 84,82 84,68 94,68',
        ].map(corner => moved(corner, aside)),
      'mist',
    ),
  // A beetle, for those who hunt them.
  ieButtonDEBUG: () =>
    shape(
      aside => [
        ellipse(64, 68 + aside, 17, 23),
        ellipse(64, 42 + aside, 10, 9),
        ...[-1, 1].flatMap(side =>
          [56, 68, 80].map((y, leg) =>
            rope([
              [64 + side * 12, y + aside, 3],
              [64 + side * 28, y + (leg - 1) * 6 + aside, 3],
              [64 + side * 33, y + (leg - 1) * 14 + aside, 2.5],
            ]),
          ),
        ),
        ...[-1, 1].map(side =>
          rope([
            [64 + side * 5, 36 + aside, 2.5],
            [64 + side * 13, 25 + aside, 2],
          ]),
        ),
      ],
      'orchid',
    ),
};
