import { box, Canvas, type Color, ellipse, mix, points, polygon, rope } from '#art/kit';
import { moving, type Pictures } from '../forms';
import {
  at,
  bell,
  bowl,
  cake,
  chair,
  crayon,
  crown,
  curtain,
  door,
  friend,
  friendHead,
  type Hand,
  HIS,
  halvedDay,
  hands,
  king,
  litLamp,
  moon,
  PAPER,
  pancakes,
  parcel,
  potatoes,
  prince,
  princeHead,
  ring,
  ruled,
  scribble,
  signature,
  stroke,
  THEIRS,
} from './diary-drawings';

// Two pages for each entry in a prince's diary.

const [WIDE, HIGH] = [110, 136];

const RULE = 11;
const rule = (row: number): number => 17 + row * RULE;

/** Lines of so many widths, from a rule on. */
function write(c: Canvas, from: number, widths: readonly number[], hand?: Hand): void {
  for (const [row, width] of widths.entries()) scribble(c, 9, rule(from + row) - 1, width, hand);
}

/** It is real, so it throws a shadow. */
function noodle(c: Canvas, x: number, y: number): void {
  const bent = (dx: number, dy: number) =>
    rope(at(x + dx, y + dy, '-22,4 -12,-5 0,3 12,-5 22,3').map(point => [...point, 3.4]));
  c.fill(ellipse(x, y + 2, 30, 11), mix(PAPER, 'sand', 0.35))
    .fill(bent(2, 3), mix('sand', 'clay', 0.5))
    .part(['copper', 'honey', 'cream'], bent(0, 0), { depth: 2, line: 'rust' });
}

const tune = [4, 2, 5, 1, 3, 0, 2, 4, 6, 3, 1, 5];

/** Five lines, and what is hummed on them. */
function staff(c: Canvas, y: number, part: number): void {
  c.fill(box(5, y - 4, 100, 28), PAPER);
  for (let line = 0; line < 5; line++) c.fill(box(6, y + line * 4, 98, 1), 'fog');
  stroke(c, at(12, y, '0,19 2,4 5,-2 3,6 -3,12 2,16 5,11 -1,10'), HIS, 0.8);
  for (let index = 0; index < 6; index++) {
    const [x, head] = [28 + index * 13, y + 2 + tune[(index + part * 5) % tune.length] * 2.2];
    c.fill(ellipse(x, head, 3.2, 2.4), HIS);
    ruled(c, at(x, head, '2.6,0 2.6,-12'));
    if ((index + part) % 3 === 0) stroke(c, at(x, head, '2.6,-12 7,-8 6,-5'), HIS, 0.8);
  }
}

/** The corner that came too close to a lamp. */
function singe(c: Canvas): void {
  for (let y = 0; y < 40; y++)
    for (let x = WIDE - 40; x < WIDE; x++) {
      const away = Math.hypot(WIDE - x, y) + 2.4 * Math.sin(Math.atan2(y, WIDE - x) * 9) + ((x * 7 + y * 3) % 3) * 0.5;
      if (away < 17) c.set(x, y, 0);
      else if (away < 23) c.set(x, y, away < 20 ? 'ink' : 'bark');
      else if (away < 33) c.blend(x, y, 'clay', away < 28 ? 0.6 : 0.25);
    }
}

/** One still sees where the lines were, and what the eraser did to the rules. */
function erasedShip(c: Canvas): void {
  for (const rubbed of ['16,30 60,24 96,40', '14,58 50,66 98,56', '12,88 56,82 92,96'])
    c.fill(rope(points(rubbed).map(point => [...point, 9])), mix(PAPER, 'white', 0.5));
  const faint = mix(PAPER, 'fog', 0.55);
  for (const line of [
    '26,46 76,46 100,62 76,78 26,78 26,46',
    '26,52 17,47 17,77 26,72',
    '76,46 76,78',
    '32,46 22,28 42,28 60,46',
    '32,78 22,96 42,96 60,78',
    '13,56 5,56',
    '13,68 5,68',
  ])
    ruled(c, line, faint, 0.7);
  for (const x of [36, 50, 64]) ring(c, x, 62, 5, 5, faint);
  for (const crumb of ['22,108 25,109', '37,112 40,113', '50,106 53,107', '58,113 61,114', '74,109 77,110'])
    stroke(c, crumb, 'rose', 0.8);
}

/** Strokes in bundles of five. */
function tally(c: Canvas, x: number, y: number, count: number, color: Color): void {
  for (let index = 0; index < count; index++) {
    const [top, place] = [y + Math.floor(index / 5) * RULE, index % 5];
    ruled(c, place === 4 ? at(x, top, '-3,7 21,2') : at(x + place * 6, top, '0,0 0,8'), color);
  }
}

/** The ring that a bowl leaves. */
function stain(c: Canvas, x: number, y: number, size: number): void {
  for (let row = 0; row < HIGH; row++)
    for (let column = 0; column < WIDE; column++) {
      const [angle, way] = [Math.atan2(row - y, column - x), Math.hypot(column - x, row - y)];
      const thick = 2.2 + 1.3 * Math.sin(angle * 2 + 1) + 0.5 * Math.sin(angle * 7);
      const inside = thick - Math.abs(way - size);
      if (inside > 0) c.blend(column, row, 'rust', inside < 1 ? 0.62 : 0.42);
      else if (way < size) c.blend(column, row, 'copper', 0.07);
    }
  c.fill([ellipse(x + 38, y + 20, 2.6), ellipse(x + 33, y + 30, 1.6)], mix(PAPER, 'rust', 0.5));
}

/** A rule of the game, with as many dots as its number, and a line under each line. */
function gameRule(c: Canvas, row: number, number: number, widths: readonly number[]): void {
  for (let dot = 0; dot < number; dot++)
    c.fill(box(7 + (dot % 2) * 4, rule(row) - 9 + Math.floor(dot / 2) * 3, 2, 2), 'cherry');
  for (const [index, width] of widths.entries()) {
    const y = rule(row + index);
    scribble(c, 20, y - 2, width, { size: 4, thick: 0.6 });
    ruled(c, at(20, y, '0,0 1,0', width));
  }
}

/** A word that nobody was to read. The pencil went through the paper, which stands up round the hole. */
function torn(c: Canvas, x: number, y: number): void {
  for (let dx = -35; dx < 32; dx += 5) ruled(c, at(x + dx, y, '0,6 12,-6 5,6'), 'ink', 0.9);
  ruled(c, at(x, y, '-36,2 36,-3 -34,-2 34,3'), 'ink', 1.1);
  c.fill(polygon(at(x, y, '-17,0 -9,-6 -2,-4 8,-7 19,-1 9,6 0,4 -8,7')), 'white');
  c.fill(polygon(at(x, y, '-13,0 -7,-3 0,-2 7,-4 15,0 7,3 0,2 -7,4')), 'bark');
}

type Spread = (left: Canvas, right: Canvas) => void;

const spreads: readonly Spread[] = [
  // Tall letters, and the fourth chair, with somebody on it.
  (left, right) => {
    const tall = { size: 6, thick: 0.9 };
    write(left, 1, [88, 74], tall);
    write(left, 4, [90, 84, 50], tall);
    write(left, 8, [82, 60], tall);
    crown(right, 15, 44, 13);
    chair(right, 8, 116, 60);
    chair(right, 34, 116, 50);
    chair(right, 58, 116, 30);
    chair(right, 79, 117, 46, THEIRS, 1.1);
    friend(right, 90, 75);
    bowl(right, 90, 87);
  },
  // A noodle, and two feet.
  (left, right) => {
    const tall = { size: 5, thick: 0.8 };
    write(left, 0, [86, 78, 90, 40], tall);
    write(left, 8, [84, 66], tall);
    noodle(left, 54, 78);
    curtain(right, 28, 22, 54, 78);
    for (const x of [47, 60]) {
      crayon(right, ellipse(x, 106, 6, 3), 'honey');
      ring(right, x, 106, 6, 3, 'copper', 0.8);
    }
  },
  // Two names, and a birthday that has been cut in half.
  (left, right) => {
    signature(left, 18, 44, 10, HIS);
    signature(left, 32, 80, 7, THEIRS);
    stroke(left, '14,94 40,97 70,93 96,96', 'rose', 0.8);
    halvedDay(right, 55, 46);
    parcel(right, 34, 92, 'teal', 'coral');
    parcel(right, 76, 92, 'amber', 'violet');
  },
  // A tune that makes lamps go down, and somebody who claps in the dark.
  (left, right) => {
    for (const [part, y] of [16, 52, 88].entries()) staff(left, y, part);
    const dark = box(12, 26, 84, 84);
    crayon(right.fill(dark, 'navy'), dark, 'abyss');
    hands(right, 54, 68);
    singe(right);
  },
  // What is left of a ship, and a light that was on all night.
  (left, right) => {
    erasedShip(left);
    write(right, 0, [84, 60], { size: 4, thick: 0.7 });
    crayon(right, ellipse(55, 82, 34, 32), mix(PAPER, 'honey', 0.7));
    litLamp(right, 55, 82);
  },
  // A king with too many feet.
  (left, right) => {
    write(left, 0, [88, 84, 90, 40]);
    write(left, 5, [70, 88, 52]);
    write(left, 9, [86, 30]);
    king(right, 55, 38);
  },
  // The score of a game, in strokes: forty-one to six.
  (left, right) => {
    write(left, 0, [80, 90, 86, 88, 50]);
    write(left, 6, [88, 82, 90, 34]);
    friendHead(right, 30, 17);
    princeHead(right, 80, 17);
    for (const line of ['6,28 104,28', '55,6 55,130']) ruled(right, line, HIS, 0.9);
    tally(right, 21, 33, 41, 'copper');
    tally(right, 71, 33, 6, HIS);
  },
  // Somebody hides behind a bell. Their soup has been everywhere, and so has its bowl.
  (left, right) => {
    write(left, 0, [88, 84, 90, 78, 86, 90, 40]);
    write(left, 8, [86, 70]);
    stain(left, 60, 74, 33);
    princeHead(right, 55, 22);
    right.fill(polygon('46,22 64,22 69,45 77,63 33,63 41,45'), PAPER);
    bell(right, 55, 22, 46);
    ruled(right, '55,2 55,22', 'bark', 0.9);
    friend(right, 42, 96);
    stroke(right, '47,108 54,112 60,110', 'copper', 0.9);
    bowl(right, 68, 107);
  },
  // Rules, and somebody who had something to add.
  (left, right) => {
    scribble(left, 16, rule(0) - 2, 78, { size: 6, thick: 1 });
    for (const y of [1, 4]) ruled(left, at(12, rule(0) + y, '0,0 86,0'), 'cherry', 0.8);
    gameRule(left, 2, 1, [78, 60]);
    gameRule(left, 5, 2, [74, 40]);
    scribble(left, 12, rule(8) - 1, 90, { color: 'copper', size: 7, thick: 1.2 });
    scribble(left, 24, rule(9) + 2, 70, { thick: 0.8 });
    gameRule(right, 0, 3, [76, 56]);
    gameRule(right, 3, 4, [78, 68]);
    gameRule(right, 6, 5, [60]);
    pancakes(right, 55, 118);
  },
  // The pen has been pressed down hard. They are eleven.
  (left, right) => {
    const hard = { color: 'abyss', size: 5, thick: 1.2 } as const;
    write(left, 0, [86, 60], hard);
    write(left, 3, [88, 90, 44], hard);
    write(left, 7, [84, 90, 66], hard);
    prince(right, 34, 26);
    friend(right, 76, 26);
    stroke(right, '39,38 48,44 55,42', HIS, 0.9);
    stroke(right, '71,38 62,44 55,42', 'copper', 0.9);
    cake(right, 55, 118);
  },
  // Where one can't hide anymore, where one still can, and the door from which one calls.
  (left, right) => {
    for (const [page, width] of [
      [left, 60],
      [right, 50],
    ] as const)
      scribble(page, 28, 12, width, { size: 4, thick: 0.7 });
    curtain(left, 16, 20, 26, 34);
    crown(left, 80, 38, 30);
    bell(left, 30, 78, 30);
    chair(left, 72, 114, 40, THEIRS, 1.1);
    for (const [x, y] of [
      [29, 36],
      [80, 38],
      [30, 94],
      [80, 96],
    ])
      stroke(left, at(x, y, '-20,12 0,1 20,-13'), 'cherry', 1.1);
    potatoes(right, 28, 42);
    moon(right, 80, 32);
    torn(right, 54, 66);
    door(right, 55, 128);
  },
];

function sheet(): Canvas {
  const c = new Canvas(WIDE, HIGH).fill(box(0, 0, WIDE, HIGH), PAPER);
  for (let row = 0; row < 11; row++) c.fill(box(4, rule(row), WIDE - 8, 1), mix(PAPER, 'sky', 0.4));
  return c;
}

function openDiary(c: Canvas, draw: Spread): void {
  const [left, right] = [sheet(), sheet()];
  draw(left, right);
  c.fill(box(1, 3, 234, 146), 'ink')
    .fill(box(2, 4, 232, 144), HIS)
    .fill([box(2, 4, 7, 7), box(227, 4, 7, 7), box(2, 141, 7, 7), box(227, 141, 7, 7)], 'amber')
    .fill(box(5, 4, 226, HIGH + 4), 'clay')
    .fill(box(6, 4, 224, HIGH + 3), 'sand')
    .put(left, 8, 4)
    .put(right, 118, 4);
  // The paper sinks towards the middle.
  for (const [away, shade] of [0.5, 0.3, 0.2, 0.12, 0.08, 0.05].entries())
    for (let y = 4; y < 4 + HIGH; y++) c.blend(117 - away, y, 'clay', shade).blend(118 + away, y, 'clay', shade * 0.8);
}

export const diary: Pictures = {
  iooOTavrinDiary: moving([236, 150], spreads.length, 1, (c, frame) => openDiary(c, spreads[frame]), false),
};
