/*
 * Draws a diary's pictures and unreadable handwriting onto a canvas that the caller passes in.
 * Shapes are written as short texts of points around a place, which can be moved, stretched or
 * mirrored before they become crayon areas or pencil lines. A picture goes down in layers: color
 * first, then outlines and small details, so the order of the calls decides what covers what.
 * Crayon leaves gaps, so a picture that must hide what lies behind it fills the same shape with
 * paper first. Nothing is kept between calls, and larger pictures are put together from smaller
 * ones.
 */
import {
  box,
  type Canvas,
  type Color,
  ellipse,
  type Points,
  points,
  polygon,
  random,
  rope,
  type Shapes,
} from '#art/kit';

// How a child draws and writes, and what they have drawn.

export const PAPER = 'cream';
/** The prince writes in petrol, and his friend has a color of their own. */
export const HIS = 'petrol';
export const THEIRS = 'amber';

/** Points that are counted from a place, and stretched; with a width below 0 they are seen in a mirror. */
export const at = (x: number, y: number, line: string, wide = 1, high = 1): number[][] =>
  points(line).map(([dx, dy]) => [x + dx * wide, y + dy * high]);

/** A pencil along a few points; `thick` is half its width. */
export const stroke = (c: Canvas, line: Points, color: Color = HIS, thick = 0.6): Canvas =>
  c.fill(rope(points(line).map(([x, y]) => [x, y, thick])), color);

/** The same with a ruler, from corner to corner. */
export function ruled(c: Canvas, line: Points, color: Color = HIS, thick = 0.6): void {
  const corners = points(line);
  // Since the first corner is sliced off, `index` runs one behind: `corners[index]` is the corner
  // before `corner`. A single point draws nothing, and an outline closes only if its text repeats
  // the first point at the end.
  for (const [index, corner] of corners.slice(1).entries()) stroke(c, [corners[index], corner], color, thick);
}

/** Fills something in with a crayon: slanted, and not everywhere. */
export const crayon = (c: Canvas, shapes: Shapes, color: Color): Canvas =>
  c.put(
    c
      .blank()
      .fill(shapes, color)
      .each((value, x, y) => ((x + y) % 5 || (x * 3 + y) % 11 < 3 ? value : 0)),
  );

/** A round line whose end doesn't quite meet its beginning. */
export function ring(c: Canvas, x: number, y: number, rx: number, ry: number, color: Color = HIS, thick = 0.6): void {
  // Fourteen steps of 0.46 make 6.44 radians, a little more than a full turn of 6.28, so the end
  // runs slightly past the beginning.
  const way = Array.from({ length: 15 }, (_, index) => {
    const angle = index * 0.46 - 1.7;
    // The height grows by up to 0.7 on the way round, so near the top the end passes above the
    // start instead of running into it.
    return [x + Math.cos(angle) * rx, y + Math.sin(angle) * (ry + index / 20)];
  });
  stroke(c, way, color, thick);
}

/**
 * How a line is written. What is left out falls back to the defaults in `scribble`.
 */
export interface Hand {
  color?: Color;
  /** How tall a small letter is. */
  size?: number;
  /**
   * Half the width of the pencil, as in `stroke`.
   */
  thick?: number;
}

/** A line of words that nobody can read. */
export function scribble(
  c: Canvas,
  x: number,
  y: number,
  width: number,
  { color = HIS, size = 3, thick = 0.5 }: Hand = {},
): void {
  // The seed is taken before `x` starts to move, so a line at the same place and of the same width
  // keeps its letters when the page is drawn again.
  const next = random(`${x} ${y} ${width}`);
  // `x` is the pen and moves on through the words, with a gap of 1.4 sizes after each. A letter is
  // 0.9 sizes wide and starts only while more than one size is left, so the letters stay within
  // `width`. A width no larger than `size` writes nothing.
  for (let end = x + width; x < end - size; x += size * 1.4) {
    const word = [[x, y]];
    for (let letter = next.int(2, 6); letter > 0 && x < end - size; letter--) {
      // About one letter in five is tall: with size 3 it rises 5.7, the others 2.4 to 3.3. The
      // draws come from one sequence, so an added or dropped one changes the letters after it.
      const rise = next.chance(0.2) ? size * 1.9 : size * (0.8 + next() * 0.3);
      // Each letter is a peak and a foot. About one foot in ten goes below the line, like the tail
      // of a g.
      word.push([x + size * 0.45, y - rise], [x + size * 0.9, y + (next.chance(0.1) ? size * 0.7 : 0)]);
      x += size * 0.9;
    }
    ruled(c, word, color, thick);
  }
}

/** A name as somebody writes it who has practiced that: one large loop, and many small ones. */
export function signature(c: Canvas, x: number, y: number, loops: number, color: Color): void {
  // Eighth turns make eight points to a loop. Each point moves 0.85 to the right, so a loop takes
  // 6.8, and ten loops reach about 67.
  const way = Array.from({ length: loops * 8 }, (_, index) => {
    // The first ten points make the large loop. After them the size shrinks slowly: with ten loops
    // from 5.7 to 3.4, and for no number of loops below 3.3.
    const [turn, size] = [(index * Math.PI) / 4, index < 10 ? 13 : 6 - index / (loops * 3)];
    return [x + index * 0.85 + Math.cos(turn) * size * 0.6, y - size * 0.8 + Math.sin(turn) * size];
  });
  stroke(c, way, color, 0.9);
}

/** A face with ears like two flags, and buds where horns will be. */
export function princeHead(c: Canvas, x: number, y: number): void {
  crayon(c, ellipse(x, y, 7, 6.4), 'salmon');
  crayon(c, ellipse(x, y - 5, 6, 2.6), 'teal');
  // A side of -1 mirrors the points at `x`, so one text serves for both ears and both buds.
  for (const side of [-1, 1]) {
    stroke(c, at(x, y, '7,-2 13,-3 15,1 7,2', side));
    stroke(c, at(x, y, '3,-6 4,-11', side), 'coral', 1);
    c.fill(box(x + side * 3 - 1, y - 2, 2, 2), HIS);
  }
  ring(c, x, y, 7, 6.4);
  stroke(c, at(x, y, '-3,2 0,4 3,2'));
}

/**
 * The place is the middle of the head, and the feet are 29 below it. `friend` is measured the same
 * way, so both stand on one floor when they get the same `y`.
 */
export function prince(c: Canvas, x: number, y: number): void {
  crayon(c, polygon(at(x, y, '-2,7 2,7 9,22 -9,22')), 'white');
  stroke(c, at(x, y, '-4,12 7,20'), 'teal', 1.2);
  ruled(c, at(x, y, '-2,7 -9,22 9,22 2,7'));
  for (const side of [-1, 1]) ruled(c, at(x, y, '3,22 3,29 6,29', side));
  // Comes last because the head has to lie over the collar.
  princeHead(c, x, y);
}

/** A face under much hair, with one tuft that stands up. */
export function friendHead(c: Canvas, x: number, y: number): void {
  // Without this paper, things behind the face would show between the strokes of hair.
  c.fill(ellipse(x, y, 7, 6.4), PAPER);
  crayon(c, [ellipse(x, y - 4, 8, 4), box(x - 8, y - 4, 3, 9), box(x + 5, y - 4, 3, 9)], 'rust');
  ring(c, x, y, 8, 7, 'copper');
  stroke(c, at(x, y, '0,-7 1,-11 4,-12'), 'rust', 0.9);
  c.fill([box(x - 3, y - 1, 2, 2), box(x + 2, y - 1, 2, 2)], 'rust');
  stroke(c, at(x, y, '-3,2 0,4 3,2'), 'rust');
}

export function friend(c: Canvas, x: number, y: number): void {
  crayon(c, box(x - 5, y + 8, 10, 13), THEIRS);
  ruled(c, at(x, y, '-5,8 -6,21 6,21 5,8 -5,8'), 'copper');
  for (const side of [-1, 1]) ruled(c, at(x, y, '3,21 3,29 6,29', side), 'copper');
  friendHead(c, x, y);
}

/** Both of them, in the dark: somebody claps. */
export function hands(c: Canvas, x: number, y: number): void {
  for (const side of [-1, 1]) {
    // An ellipse doesn't pass through `at`, so here `side` has to move it by hand.
    c.fill(ellipse(x + side * 9, y + 4, 6, 8), THEIRS);
    for (const finger of ['7,0 3,-12', '9,0 7,-15', '10,0 11,-14', '11,0 15,-10'])
      stroke(c, at(x, y, finger, side), THEIRS, 1.5);
    stroke(c, at(x, y, '10,10 20,26', side), THEIRS, 2.4);
    for (const sound of ['6,-24 10,-32', '19,-20 26,-27', '25,-8 34,-11'])
      stroke(c, at(x, y, sound, side), 'honey', 0.9);
  }
}

export function crown(c: Canvas, x: number, y: number, size: number): void {
  // The points are counted in halves of `size`, so the crown is `size` wide and high, with the
  // place in its middle. For the king, 16 at `y - 16` reaches from 24 to 8 above the middle of his
  // head, whose top is at 13.
  const line = at(x, y, '-1,1 -1,-.6 -.5,.2 0,-1 .5,.2 1,-.6 1,1 -1,1', size / 2, size / 2);
  crayon(c, polygon(line), 'amber');
  ruled(c, line, 'rust');
}

/** Under his cloak there are more feet than his own, and the cloak laughs. */
export function king(c: Canvas, x: number, y: number): void {
  // The feet are 4 high to each side of 80, so they begin at 76, just where the cloak ends. They
  // come before it, so the hem is drawn over them.
  for (const [dx, size, color, line] of [
    [-24, 9, 'teal', HIS],
    [24, 9, 'teal', HIS],
    [-5, 5, 'honey', 'copper'],
    [7, 5, 'honey', 'copper'],
  ] as const) {
    crayon(c, ellipse(x + dx, y + 80, size, 4), color);
    ring(c, x + dx, y + 80, size, 4, line);
  }
  const cloak = at(x, y, '-14,10 14,10 40,76 -40,76 -14,10');
  c.fill(polygon(cloak), PAPER);
  crayon(c, polygon(cloak), 'cherry');
  ruled(c, cloak, 'wine', 0.9);
  c.fill(ellipse(x + 1, y + 50, 13, 9), 'wine');
  c.fill([box(x - 6, y + 45, 3, 3), box(x + 4, y + 45, 3, 3)], 'honey');
  stroke(c, at(x, y, '-7,51 0,56 8,51'), 'honey', 1);
  crayon(c, ellipse(x, y, 16, 13), 'teal');
  // Solid, unlike the crayon around it: what remains visible of the teal becomes a rim round the
  // face.
  c.fill(ellipse(x, y + 2, 10, 9), 'blush');
  ring(c, x, y, 16, 13, HIS, 0.8);
  for (const side of [-1, 1]) {
    stroke(c, at(x, y, '13,-7 24,-6 25,-17', side), 'coral', 1.8);
    c.fill(box(x + side * 4 - 1, y - 1, 2, 3), HIS);
  }
  ruled(c, at(x, y, '-4,6 4,6'));
  crown(c, x, y - 16, 16);
}

/**
 * Stands on `foot` and grows upwards, with its back at `x`. Seat and depth follow from the height:
 * 60 gives a seat at 27 and a depth of 19.
 */
export function chair(c: Canvas, x: number, foot: number, high: number, color: Color = HIS, thick = 0.7): void {
  const seat = Math.round(high * 0.45);
  const wide = Math.round(10 + high * 0.15);
  ruled(c, at(x, foot, `3,${2 - high} 0,${3 - high}`), color, thick);
  ruled(c, at(x, foot, `0,${-high} 1,0`), color, thick);
  ruled(c, at(x, foot, `0,${-seat} ${wide},${1 - seat} ${wide},0`), color, thick);
}

export function bowl(c: Canvas, x: number, y: number): void {
  crayon(c, polygon(at(x, y, '-9,0 9,0 5,7 -5,7')), 'sky');
  stroke(c, at(x, y, '-9,0 -6,6 0,8 6,6 9,0'));
  ruled(c, at(x, y, '-10,0 10,0'));
}

export function curtain(c: Canvas, x: number, y: number, wide: number, high: number): void {
  crayon(c, box(x, y, wide, high), 'rose');
  ruled(
    c,
    [
      [x - 5, y],
      [x + wide + 5, y],
    ],
    'bark',
    1,
  );
  // Five folds divide the width into quarters. Their heights are fractions that `high` stretches,
  // while the sideways sway stays in pixels.
  for (let fold = 0; fold <= 4; fold++)
    stroke(c, at(x + (fold * wide) / 4, y, '0,0 2,.33 -1,.67 1,1', 1, high), 'cherry');
  // Here it is the other way round: the width is stretched, and the waves of the hem stay in
  // pixels.
  stroke(c, at(x, y + high, '0,0 .25,2 .5,0 1,1', wide), 'cherry');
}

export function bell(c: Canvas, x: number, y: number, size: number): void {
  // Across, 1 is half of `size`; down, it is all of it. A bell of 46 has its lip about 41 below
  // the place, and its clapper hangs round 46.
  const part = (line: string) => at(x, y, line, size / 2, size);
  crayon(c, polygon(part('-.4,0 .4,0 .6,.5 .95,.9 -.95,.9 -.6,.5')), 'honey');
  for (const line of ['-.4,0 -.6,.5 -1,.9', '.4,0 .6,.5 1,.9', '-.4,0 .4,0', '-1.05,.9 1.05,.9'])
    stroke(c, part(line), 'rust', 0.8);
  c.fill(ellipse(x, y + size, size / 10 + 0.6), 'rust');
}

export function parcel(c: Canvas, x: number, y: number, color: Color, ribbon: Color): void {
  crayon(c, box(x - 14, y, 28, 22), color);
  ruled(c, at(x, y, '-14,0 14,1 13,22 -14,22 -14,0'), HIS, 0.7);
  for (const band of ['0,0 0,22', '-14,11 14,11']) ruled(c, at(x, y, band), ribbon, 1.2);
  for (const side of [-1, 1]) stroke(c, at(x, y, '0,0 8,-7 9,-1 0,0', side), ribbon, 0.9);
}

export function moon(c: Canvas, x: number, y: number): void {
  const sickle = at(x, y, '4,-16 -8,-10 -12,2 -6,13 8,16 -1,7 -2,-6 4,-16');
  crayon(c, polygon(sickle), 'honey');
  stroke(c, sickle, 'copper', 0.8);
}

/** Day on one side, night on the other. */
export function halvedDay(c: Canvas, x: number, y: number): void {
  crayon(c, polygon(at(x, y, '-1,-26 -19,-18 -27,0 -19,18 -1,26')), 'honey');
  crayon(c, polygon(at(x, y, '1,-26 19,-18 27,0 19,18 1,26')), 'cobalt');
  ring(c, x, y, 27, 26);
  ruled(c, at(x, y, '0,-32 0,32'), 'cherry', 0.9);
  for (const ray of ['-33,0 -41,0', '-29,-15 -36,-19', '-29,15 -36,19', '-18,-26 -22,-33', '-18,26 -22,33'])
    stroke(c, at(x, y, ray), 'amber', 1);
  // The sickle reaches from 12 left to 8 right of its place, so 14 to the right keeps it in the
  // night half. It must follow the cobalt, which would cover it.
  moon(c, x + 14, y);
  for (const [dx, dy] of [
    [7, -18],
    [19, 20],
    [6, 18],
  ])
    c.fill([box(x + dx - 1, y + dy, 3, 1), box(x + dx, y + dy - 1, 1, 3)], 'white');
}

export function litLamp(c: Canvas, x: number, y: number): void {
  for (const ray of ['22,0 36,0', '19,-11 31,-18', '11,-19 18,-31', '0,-22 0,-36', '19,11 31,18'])
    for (const side of [-1, 1]) stroke(c, at(x, y, ray, side), 'amber', 1);
  c.fill(ellipse(x, y, 13), 'honey').fill(ellipse(x - 2, y - 2, 7), 'white');
  ring(c, x, y, 13, 13, 'rust', 0.9);
  crayon(c, box(x - 8, y + 13, 16, 8), 'copper');
  ruled(c, at(x, y, '-8,13 8,13 10,22 -10,22 -8,13'), 'rust', 0.8);
}

export function pancakes(c: Canvas, x: number, y: number): void {
  // From the bottom up, since each pancake covers part of the one below. They get narrower by one
  // on each side and shift by 2 in turn.
  for (let layer = 0; layer < 4; layer++) {
    const [middle, half] = [x + (layer % 2) * 2, 22 - layer];
    const round = ellipse(middle, y - layer * 5, half, 5);
    // `fill` hands the canvas back, so the paper is down before the crayon starts.
    crayon(c.fill(round, PAPER), round, 'amber');
    ring(c, middle, y - layer * 5, half, 5, 'rust', 0.7);
  }
  c.fill(box(x - 3, y - 20, 8, 5), 'honey');
  ruled(c, at(x, y, '-3,-20 5,-20 5,-15 -3,-15 -3,-20'), 'rust');
}

/** With eleven candles. */
export function cake(c: Canvas, x: number, y: number): void {
  crayon(c, box(x - 38, y - 26, 76, 26), 'blush');
  ruled(c, at(x, y, '-38,-26 38,-26 38,0 -38,0 -38,-26'), HIS, 1);
  stroke(c, at(x, y, '-38,-16 -26,-11 -13,-17 0,-11 13,-17 26,-11 38,-16'), 'rose', 1.2);
  for (let candle = 0; candle < 11; candle++) {
    // Eleven candles at steps of 7 run from 35 left to 35 right of the middle, within a cake that
    // reaches 38 to each side. Another number of candles needs another step.
    const middle = x - 35 + candle * 7;
    ruled(c, at(middle, y, '0,-27 0,-35'), candle % 2 ? 'copper' : 'teal', 1);
    c.fill(ellipse(middle + 0.5, y - 39, 1.6, 2.6), 'amber').set(middle, y - 38, 'cream');
  }
}

export function potatoes(c: Canvas, x: number, y: number): void {
  for (const [dx, dy] of [
    [-9, -11],
    [1, -14],
    [10, -10],
  ]) {
    c.fill(ellipse(x + dx, y + dy, 7, 5), 'sand');
    ring(c, x + dx, y + dy, 7, 5, 'bark');
  }
  const bin = at(x, y, '-18,-9 18,-9 14,12 -14,12 -18,-9');
  // The paper hides the lower parts of the potatoes, so they seem to lie in the bin.
  c.fill(polygon(bin), PAPER);
  crayon(c, polygon(bin), 'clay');
  ruled(c, bin, 'bark', 0.9);
}

/** Somebody stands in it, and the light is on. */
export function door(c: Canvas, x: number, y: number): void {
  crayon(c, [box(x - 18, y - 47, 36, 43), polygon(at(x, y, '-18,-5 18,-5 40,2 -40,2'))], 'honey');
  ruled(c, at(x, y, '-18,-4 -18,-47 18,-47 18,-4'), 'bark', 1.1);
  // His feet come 29 below his head, at `y - 3`, where the light falls out over the floor.
  prince(c, x, y - 32);
}
