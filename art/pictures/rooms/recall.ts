import { alpha, archived, blue, type Canvas, type Color, green, lightness, mix, pixel, red, rgba } from '#art/kit';
import { chanceAt } from '../sky';
import type { Room } from './painter';

/** How far round it a place is compared with others. */
const REACH = 5;

/** How light it is round a place, and how much lighter the place itself is. */
type Relief = (x: number, y: number) => { round: number; step: number };

/** What is left of a picture when all of it is equally light: joints, edges and drawings. */
function reliefOf(canvas: Canvas): Relief {
  const { height, width } = canvas;
  const light = new Float32Array(width * height);
  const sums = new Float64Array((width + 1) * (height + 1));
  const counts = new Int32Array(sums.length);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const value = canvas.get(x, y);
      const place = (y + 1) * (width + 1) + x + 1;
      const isSolid = alpha(value) > 0;
      light[y * width + x] = isSolid ? lightness(value) : 0;
      for (const [table, own] of [
        [sums, light[y * width + x]],
        [counts, Number(isSolid)],
      ] as const)
        table[place] = own + table[place - 1] + table[place - width - 1] - table[place - width - 2];
    }
  return (x, y) => {
    const [left, right] = [Math.max(0, x - REACH), Math.min(width, x + REACH + 1)];
    const [top, bottom] = [Math.max(0, y - REACH), Math.min(height, y + REACH + 1)];
    const within = (table: ArrayLike<number>) =>
      table[bottom * (width + 1) + right] -
      table[top * (width + 1) + right] -
      table[bottom * (width + 1) + left] +
      table[top * (width + 1) + left];
    const round = within(sums) / within(counts);
    return { round, step: light[y * width + x] - round };
  };
}

/**
 * Something as the archive remembers it: darker than it was, with its lines clearer than its surfaces. In the archive's
 * four tones, joints and edges would be lost otherwise.
 */
export function recalled(canvas: Canvas): Canvas {
  const relief = reliefOf(canvas);
  const lines = canvas.copy();
  for (let y = 0; y < canvas.height; y++)
    for (let x = 0; x < canvas.width; x++) {
      const value = canvas.get(x, y);
      if (!alpha(value)) continue;
      const { round, step } = relief(x, y);
      const gray = Math.round(255 * Math.min(1, Math.max(0, round * 0.52 + step * 2.6)));
      lines.set(x, y, rgba(gray, gray, gray, alpha(value)));
    }
  return archived(lines);
}

/** What a surface is drawn in. */
type Tones = readonly [joint: Color, plain: Color, edge: Color, line: Color];

/** Whatever it was like, the floor is the widest thing that is light: one sees at once where one can walk. */
const GROUND: Tones = [mix('petrol', 'black', 0.42), 'petrol', mix('petrol', 'teal', 0.4), 'teal'];
/** Walls stand behind it in the dark, but have a face. */
const WALL: Tones = [
  mix('petrol', 'black', 0.72),
  mix('petrol', 'black', 0.46),
  mix('petrol', 'black', 0.22),
  'petrol',
];

/** What stands in the dark beside a room would have no body in black. */
const FAR = mix('petrol', 'black', 0.6);

/** A surface in its tones. However dimly it was lit, its joints are remembered as well as those of others. */
function draw(memory: Canvas, tones: Tones, isPart: (i: number, j: number) => boolean, relief: Relief): void {
  const places: (readonly [i: number, j: number, step: number])[] = [];
  for (let j = 0; j < memory.height; j++)
    for (let i = 0; i < memory.width; i++) if (isPart(i, j)) places.push([i, j, relief(i, j).step]);
  // The root keeps a few bright straps or lamps from counting for the whole wall.
  const usual = (places.reduce((sum, [, , step]) => sum + Math.sqrt(Math.abs(step)), 0) / places.length) ** 2;
  for (const [i, j, step] of places) {
    const strength = usual && step / usual;
    memory.set(i, j, tones[strength < -1.3 ? 0 : strength < 1.2 ? 1 : strength < 3.2 ? 2 : 3]);
  }
}

/** Only a floor. */
export function recalledGround(floor: Canvas): Canvas {
  const memory = floor.blank();
  draw(memory, GROUND, (i, j) => alpha(floor.get(i, j)) > 0, reliefOf(floor));
  return memory;
}

/** Light and shadow change a surface less than this, all channels together. */
const LIT = 90;
const isLike = (a: number, b: number): boolean =>
  alpha(b) > 0 && [red, green, blue].reduce((sum, channel) => sum + Math.abs(channel(a) - channel(b)), 0) <= LIT;

/** A whole room. What stands in it is drawn in full, on ground and before walls that keep quiet. */
export function recalledRoom(picture: Canvas, { faces, floor, frame }: Room, bare: Canvas): Canvas {
  // Without the light in the air, which would hide how dark it is there.
  const memory = recalled(picture.copy().each(value => (alpha(value) < 200 ? 0 : value)));
  const relief = reliefOf(bare);
  const isFree = (i: number, j: number) => memory.get(i, j) !== 0 && isLike(picture.get(i, j), bare.get(i, j));
  const isGround = (i: number, j: number) => floor.has(frame.x + i, frame.y + j);
  /** Flowers, and what else is small and light in the floor. */
  const isSpark = (i: number, j: number) => relief(i, j).step > 0.28;
  const isWall = (i: number, j: number) => {
    const [x, y] = [frame.x + i, frame.y + j];
    return faces.some(({ base, from, height, to }) => x >= from - 3 && x < to + 3 && y < base && y >= base - height);
  };
  draw(memory, GROUND, (i, j) => isGround(i, j) && isFree(i, j) && !isSpark(i, j), relief);
  draw(memory, WALL, (i, j) => !isGround(i, j) && isWall(i, j) && isFree(i, j), relief);
  const isBelow = (i: number, j: number) => [0, 6, 12, 18, 24].some(up => isGround(i, j - up));
  for (let j = 0; j < memory.height; j++)
    for (let i = 0; i < memory.width; i++)
      if (memory.get(i, j) === pixel('black') && !isWall(i, j) && !isBelow(i, j)) memory.set(i, j, FAR);
  return memory;
}

/** A place that somebody remembers best, in the picture's own pixels. */
export type Dear = readonly [x: number, y: number, radius: number];

/** Memories keep their colors in blocks of this size. */
const BLOCK = 4;

/** Gives a memory back the colors of what is dear to somebody, thinning out towards the rim. */
export function cherish(memory: Canvas, whole: Canvas, dear: readonly Dear[]): void {
  for (let top = 0; top < whole.height; top += BLOCK)
    for (let left = 0; left < whole.width; left += BLOCK) {
      const near = Math.max(0, ...dear.map(([x, y, radius]) => 1 - Math.hypot(left - x, top - y) / radius));
      if (near === 0 || chanceAt(left, top, BLOCK) > near * 2.2) continue;
      for (let y = top; y < top + BLOCK; y++)
        for (let x = left; x < left + BLOCK; x++) memory.set(x, y, whole.get(x, y));
    }
}
