import { box, type Canvas, type Color, type ColorName, mix } from '#art/kit';
import { halo } from './light';
import { chanceAt, hills } from './noise';

// The rafts that people live on, as they are seen across the dark: the same few houses at any distance.

const houses = {
  kettle: `
.....rr........
....kffk.......
...rrrrrrr..rr.
..ffrrrrrll.rl.
.frrrrrrrrllrl.
.frrhhrrhhrll..
frrrhhrrhhrrll.
frrrrrrrrrrrll.
.rrrrrrrrrrll..
.lllllllllll...`,
  tower: `
..fr...
.ffrl..
fffrrll
.khhhk.
.khChk.
.khhhk.
.ffrrl.
..frl..
..frl..
..frl..
..fhl..
..fhl..
..frl..
.ffrrl.`,
  gable: `
......ff.....
.....ffrr....
.ff.ffrrrr...
.rrffrrrrrr..
.rffrrrrrrrr.
.ffrrrrrrrrrr
..lrrrrrrrrl.
..lrhhrrhhrl.
..lrhhrrhhrl.
..lrrrrrrrrl.
..lllllllllx.`,
  dome: `
....ffff...
..ffrrrrrl.
.frrrrrrrll
.frrrhhrrll
frrrhCChrll
frrrhhhhrll
frrrrhhrrll
llllllllllx`,
  tree: `
...a...
...a...
..ata..
..ata..
.at.ta.
..ata..
.at.ta.
at.t.ta
.at.ta.
at.t.ta
...l...`,
} as const;
export type House = keyof typeof houses;

const materials: Readonly<Record<string, ColorName>> = {
  f: 'fog',
  r: 'iron',
  l: 'slate',
  k: 'slate',
  x: 'pitch',
  h: 'honey',
  C: 'cream',
  a: 'aqua',
  t: 'teal',
};

const rowsOf = (house: House) => houses[house].trim().split('\n');

const night = mix('ink', 'navy', 0.25);

/**
 * A raft with houses; its deck lies at the given height. Distance is only a mix with the dark, in which lit windows stay
 * bright: from 0, lost in it, to 1, close by. Returns the width.
 */
export function drawIsle(canvas: Canvas, x: number, y: number, list: readonly House[], near: number): number {
  const far = 1 - near;
  const dim = (color: Color) => mix(color, night, far);
  const width = list.map(rowsOf).reduce((sum, [first]) => sum + first.length + 2, 4);
  const keel = Math.round(5 + width * 0.2 * near + 3 * near);
  for (let k = 0; k < keel; k++) {
    const depth = k / keel;
    const left = Math.round(width * 0.46 * depth ** 1.3 + hills(k / 2, x, 3) * 2 * depth);
    const right = width - Math.round(width * 0.44 * depth ** 0.8);
    const stone = k === 0 ? 'fog' : k === 1 ? 'iron' : mix('plum', 'slate', 0.35);
    if (right <= left) break;
    canvas.fill(box(x + left, y + k, right - left, 1), dim(stone));
    if (k > 1) canvas.set(x + left, y + k, dim(mix('plum', 'fog', 0.35)));
  }
  drawHouses(canvas, x + 2, y, list, near);
  return width;
}

/** Houses side by side on the same ground. Returns the width. */
export function drawHouses(canvas: Canvas, x: number, ground: number, list: readonly House[], near: number): number {
  let width = 0;
  for (const rows of list.map(rowsOf)) {
    drawHouse(canvas, x + width, ground, rows, near);
    width += rows[0].length + 2;
  }
  return width;
}

function drawHouse(canvas: Canvas, left: number, ground: number, rows: readonly string[], near: number): void {
  const far = 1 - near;
  const lit: (readonly [number, number])[] = [];
  for (const [j, row] of rows.entries()) {
    for (const [i, letter] of [...row].entries()) {
      const color = materials[letter];
      if (!color) continue;
      const [x, y] = [left + i, ground - rows.length + j];
      if (color === 'honey' || color === 'cream') {
        canvas.set(x, y, mix(color, 'ink', far * 0.25));
        lit.push([x, y]);
      } else if (color === 'aqua' || color === 'teal') canvas.set(x, y, mix('ink', color, 0.75 * near + 0.1));
      else canvas.set(x, y, mix(color, night, far));
    }
  }
  if (!lit.length) return;
  const middle = (axis: 0 | 1) => lit.reduce((sum, place) => sum + place[axis], 0) / lit.length + 0.5;
  halo(canvas, [middle(0), middle(1)], 6 + 6 * near, 'amber', { strength: 0.2, rings: 2 });
  for (let k = -4; k <= 4; k++)
    canvas.set(middle(0) + k, ground, mix(mix('fog', night, far), 'honey', 0.75 - 0.13 * Math.abs(k)));
}

/** A raft so far away that it is a roof, a keel and one light. */
export function drawFarLight(canvas: Canvas, x: number, y: number): void {
  const body = mix('slate', 'ink', 0.35);
  const edge = mix('iron', 'ink', 0.35);
  canvas.fill([box(x - 2, y - 2, 5, 3), box(x - 2, y + 2, 5, 1), box(x - 1, y + 3, 2, 1)], body);
  canvas.fill([box(x - 1, y - 3, 3, 1), box(x - 4, y + 1, 9, 1)], edge);
  canvas.set(x, y - 1, chanceAt(x, y) < 0.8 ? 'honey' : 'aqua');
  halo(canvas, [x + 0.5, y - 0.5], 4, 'amber', { strength: 0.28, rings: 2 });
}

export interface LineOptions {
  sag?: number;
  color?: Color;
  /** Pixels from one lamp to the next. */
  every?: number;
}

/** A slack line of small lamps from one place to another. */
export function drawLampLine(
  canvas: Canvas,
  [fromX, fromY]: readonly [number, number],
  [toX, toY]: readonly [number, number],
  { sag = 4, color = 'slate', every = 8 }: LineOptions = {},
): void {
  for (let x = fromX; x <= toX; x++) {
    const way = (x - fromX) / (toX - fromX);
    const y = Math.round(fromY + (toY - fromY) * way + 4 * sag * way * (1 - way));
    canvas.set(x, y, color);
    if ((x - fromX) % every !== every >> 1) continue;
    canvas.set(x, y + 1, 'honey');
    halo(canvas, [x + 0.5, y + 1.5], 3, 'amber', { strength: 0.25, rings: 1 });
  }
}
