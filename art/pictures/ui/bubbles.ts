import { Canvas, type Color, mix, pixel, polygon, still } from '#art/kit';
import type { Drawing } from '#art/types';

/** Left, top, right and bottom of the part that holds the text; all bubbles are shown at half their size. */
type Body = readonly [left: number, top: number, right: number, bottom: number];

interface Bubble {
  width: number;
  height: number;
  body: Body;
  /** The tail's corners, from inside the body to the speaker. */
  tail?: string;
  ground?: Color;
  /** The lower and the right edge, which lie in shadow. */
  shade?: Color;
  /** The line along all other edges. On black, a white bubble needs none. */
  rim?: Color;
}

/** How thick edges are: one pixel of the screen. */
const EDGE = 2;

const cut = 12;

function bubble({ width, height, body, tail, ground = 'white', shade = 'mist', rim }: Bubble): Drawing {
  const [left, top, right, bottom] = body;
  const canvas = new Canvas(width, height);
  const lay = (inset: number, color: Color) => {
    const corners = [
      [left + cut, top],
      [right - cut, top],
      [right - inset, top + cut],
      [right - inset, bottom - cut],
      [right - cut, bottom - inset],
      [left + cut, bottom - inset],
      [left, bottom - cut],
      [left, top + cut],
    ];
    canvas.fill(polygon(corners), color);
  };
  lay(0, shade);
  lay(EDGE, ground);
  if (tail) canvas.fill(polygon(tail), ground);
  return still(rim === undefined ? canvas : line(canvas, ground, rim));
}

/** Draws the line just inside the edge, so that the picture stays as large as it is. */
function line(canvas: Canvas, ground: Color, rim: Color): Canvas {
  const whole = canvas.copy();
  const isEdge = (x: number, y: number) =>
    !(whole.get(x - EDGE, y) && whole.get(x + EDGE, y) && whole.get(x, y - EDGE) && whole.get(x, y + EDGE));
  return canvas.each((value, x, y) => (value === pixel(ground) && isEdge(x, y) ? pixel(rim) : value));
}

/** A voice on the phone crackles: its bubble is dark, and its edge a charge. */
function crackling(): Drawing {
  const canvas = new Canvas(204, 148);
  const edge = (inset: number) => {
    const points: number[][] = [];
    const side = (fromX: number, fromY: number, toX: number, toY: number, steps: number) => {
      const [nx, ny] = [Math.sign(toY - fromY), -Math.sign(toX - fromX)];
      for (let step = 0; step < steps; step++) {
        const out = step % 2 ? 2 : 0;
        const way = step / steps;
        points.push([fromX + (toX - fromX) * way + nx * out, fromY + (toY - fromY) * way + ny * out]);
      }
    };
    // The words begin ten pixels from the upper left corner of the picture.
    const [left, top, right, bottom] = [2 + inset, 2 + inset, 201 - inset, 118 - inset];
    side(left, top, right, top, 14);
    side(right, top, right, bottom, 8);
    side(right, bottom, 116, bottom, 6);
    points.push([112 - inset, bottom], [118 - inset, bottom + 14], [106, bottom + 12], [102, 146 - inset * 2]);
    points.push([96 + inset / 2, bottom + 6], [88 + inset, bottom + 8], [90 + inset, bottom]);
    side(86, bottom, left, bottom, 6);
    side(left, bottom, left, top, 8);
    return polygon(points);
  };
  return still(canvas.fill(edge(0), 'aqua').fill(edge(2), 'ink'));
}

export const bubbles: Readonly<Record<string, () => Drawing>> = {
  // As wide as their speakers' rows are long. The game shows no more of their height than the words need.
  ibuBubbleDummy: () => bubble({ width: 200, height: 112, body: [12, 0, 162, 112], tail: '14,30 0,42 14,50' }),
  // The next two stay clear of the screen's edge, up to which some of their speakers' places reach.
  // A ghost's tail is a wisp. The pale line is all that is seen of the bubble where its white has turned black.
  ibuBubbleMoopy: () =>
    bubble({
      width: 200,
      height: 112,
      body: [12, 0, 196, 112],
      tail: '14,28 8,36 0,36 4,44 14,48',
      shade: 'lilac',
      rim: mix('white', 'lilac', 0.3),
    }),
  ibuBubbleZimble: () => bubble({ width: 248, height: 112, body: [14, 0, 244, 112], tail: '16,20 0,34 16,42' }),
  ibuBubbleVXO: () => bubble({ width: 178, height: 120, body: [0, 10, 178, 120], tail: '80,12 89,0 98,12' }),
  ibuBubbleShock: crackling,
  ibuBubbleDGU1: () => bubble({ width: 102, height: 56, body: [0, 0, 90, 56], tail: '88,16 102,26 88,34' }),
  ibuBubbleDGU2: () => bubble({ width: 90, height: 68, body: [0, 0, 90, 56], tail: '37,54 45,68 53,54' }),
  // Lavvik's duck sits to its left.
  ibuBubbleTiny: () => bubble({ width: 100, height: 40, body: [9, 2, 95, 36], tail: '11,16 0,27 11,28' }),
};
