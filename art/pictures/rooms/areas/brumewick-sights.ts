import { type Colour, mix } from '#art/kit';
import { chanceAt, clouds } from '../../sky';
import type { PaintThing } from '../painter';
import type { Site } from '../site';

// What there is to see on the road to the town.

const post = (site: Site, x: number, y: number, height: number): Site =>
  site
    .box(x - 1, y - height, 5, height, 'ink')
    .box(x, y - height + 1, 3, height - 1, 'clay')
    .box(x, y - height + 1, 1, height - 1, 'sand');

const frosted = (site: Site, x: number, y: number, width: number): Site =>
  site.box(x, y - 1, width, 2, 'white').box(x + 1, y + 1, width - 2, 1, 'ice');

/** A shelter with a bench and a timetable. */
const busStop: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  site.box(x + 4, foot - 34, width - 8, 30, 'ink').box(x + 5, foot - 33, width - 10, 28, mix('navy', 'slate', 0.5));
  for (let i = 0; i < 5; i++) site.box(x + 9 + i * 3, foot - 30 + i * 3, 2, 1, 'fog');
  site.box(x + width - 19, foot - 29, 11, 14, 'ink').box(x + width - 18, foot - 28, 9, 12, 'cream');
  for (const row of [0, 2, 4, 6])
    site.box(x + width - 17, foot - 27 + row, row === 4 ? 3 : 7, 1, row ? 'fog' : 'cherry');
  site.box(x + 9, foot - 12, width - 30, 4, 'ink').box(x + 10, foot - 11, width - 32, 2, 'sand');
  for (const leg of [11, width - 26]) site.box(x + leg, foot - 8, 3, 8, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  post(site, x + 2, foot, 36);
  post(site, x + width - 6, foot, 36);
  site.box(x - 2, foot - 41, width + 4, 7, 'ink').box(x - 1, foot - 40, width + 2, 5, 'cobalt');
  site.box(x - 1, foot - 36, width + 2, 1, 'navy');
  frosted(site, x - 1, foot - 41, width + 2);
};

/** The end of a pipe that breathes fog, with a note that has been left alone. */
const fogPipe: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const middle = x + (width >> 1);
  site.box(middle - 8, foot - 24, 16, 24, 'ink').box(middle - 7, foot - 23, 14, 22, 'iron');
  site.box(middle - 7, foot - 23, 3, 22, 'fog').box(middle + 4, foot - 23, 3, 22, 'slate');
  site.box(middle - 10, foot - 28, 20, 7, 'ink').box(middle - 9, foot - 27, 18, 5, 'copper');
  site.box(middle - 9, foot - 27, 18, 1, 'amber').box(middle - 6, foot - 25, 12, 3, 'ink');
  for (const [i, j, size] of [
    [26, 62, 9],
    [12, 51, 8],
    [3, 40, 6],
    [0, 33, 4],
  ] as const)
    for (let v = -size; v <= size; v++)
      for (let u = -2 * size; u <= 2 * size; u++)
        if ((u / 2) ** 2 + v ** 2 <= size ** 2)
          site.set(middle + i + u, foot - j + v, mix('navy', 'lilac', (v > size / 3 ? 0.5 : 0.62) - j / 160));
  site.box(middle - 4, foot - 15, 9, 8, 'ink').box(middle - 3, foot - 14, 7, 6, 'cream');
  site.box(middle - 2, foot - 12, 5, 1, 'cherry').box(middle - 2, foot - 10, 3, 1, 'fog');
};

/** Capes on a line between two posts, frozen as they hung. */
const washing: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x, foot, 44);
  post(site, x + width - 3, foot, 44);
  for (let i = 3; i < width - 3; i++) {
    const sag = Math.round(Math.sin((i / width) * Math.PI) * 4);
    site.set(x + i, foot - 41 + sag, 'mist');
  }
  const count = Math.floor((width - 12) / 18);
  for (let cape = 0; cape < count; cape++) {
    const left = x + 8 + cape * 18;
    const top = foot - 40 + Math.round(Math.sin(((left + 6 - x) / width) * Math.PI) * 4);
    for (let j = 0; j < 22; j++) {
      const half = 4 + Math.round(j / 7);
      const lean = Math.round((j / 22) * 5);
      site.box(left + 6 - half + lean, top + j, half * 2, 1, 'ink');
      site.box(left + 7 - half + lean, top + j, half * 2 - 2, 1, j > 18 ? 'sky' : 'cobalt');
      site.set(left + 8 - half + lean, top + j, 'sky').set(left + 6 + lean, top + j, 'navy');
    }
    site.box(left + 4, top - 1, 2, 3, 'honey').box(left + 8, top - 1, 2, 3, 'honey');
  }
};

/** A hole with a heap of what came out of it, and a flag. */
const dig: PaintThing = ({ site }, { x, y, width, height }) => {
  const [cx, cy] = [x + width / 2, y + height / 2];
  for (let j = -height; j <= height; j++)
    for (let i = -width; i <= width; i++) {
      const d = (i / (width / 2)) ** 2 + (j / (height / 2)) ** 2;
      const [px, py] = [Math.round(cx + i), Math.round(cy + j)];
      if (d < 0.72) site.set(px, py, j < -height / 6 ? 'navy' : 'pitch');
      else if (d < 1 + clouds(px / 5, py / 5, 8) * 0.5) site.set(px, py, j < 0 ? mix('fog', 'lilac', 0.4) : 'mist');
    }
  const [fx, fy] = [x + width - 3, y + 4];
  site.box(fx - 1, fy - 17, 3, 19, 'ink').box(fx, fy - 16, 1, 17, 'bone');
  site
    .box(fx + 1, fy - 17, 10, 8, 'ink')
    .box(fx + 1, fy - 16, 9, 6, 'cherry')
    .box(fx + 3, fy - 14, 5, 2, 'bone');
};

/** Small metal things, sorted into boxes. */
const parts: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const colours: readonly Colour[] = ['copper', 'mist', 'amber', 'aqua'];
  for (let box = 0; box * 15 + 13 <= width; box++) {
    const left = x + box * 15;
    for (let i = 0; i < 5; i++) {
      const high = 3 + Math.floor(chanceAt(i, box, 4) * 6);
      site
        .box(left + 1 + i * 2, foot - 10 - high, 3, high + 2, 'ink')
        .box(left + 2 + i * 2, foot - 9 - high, 1, high, colours[(i + box) % 4]!);
    }
    site
      .box(left, foot - 10, 13, 10, 'ink')
      .box(left + 1, foot - 9, 11, 8, 'clay')
      .box(left + 1, foot - 9, 11, 2, 'sand');
    site.box(left + 4, foot - 5, 5, 3, 'cream');
  }
};

/** A board on which somebody counts travelers. */
const tally: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x + 6, foot, 16);
  post(site, x + width - 9, foot, 16);
  site
    .box(x, foot - 38, width, 25, 'ink')
    .box(x + 1, foot - 37, width - 2, 23, 'clay')
    .box(x + 3, foot - 35, width - 6, 19, 'pine');
  frosted(site, x, foot - 38, width);
  for (const [row, long] of [
    [0, 0.8],
    [4, 0.55],
  ] as const)
    for (let i = 0; i < (width - 14) * long; i++) if (i % 5 < 4) site.set(x + 7 + i, foot - 32 + row, 'mint');
  const [zx, zy] = [x + (width >> 1) - 4, foot - 25];
  site.box(zx, zy, 8, 8, 'white').box(zx + 2, zy + 2, 4, 4, 'pine');
};

/** A bench, one half of it white, the other one wiped. */
const bench: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  for (const leg of [2, width - 5]) site.box(x + leg, foot - 9, 3, 9, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  site
    .box(x - 1, foot - 13, width + 2, 6, 'ink')
    .box(x, foot - 12, width, 4, 'clay')
    .box(x, foot - 12, width, 1, 'sand');
  site
    .box(x - 1, foot - 22, width + 2, 5, 'ink')
    .box(x, foot - 21, width, 3, 'clay')
    .box(x, foot - 21, width, 1, 'sand');
  frosted(site, x - 1, foot - 13, width >> 1);
  frosted(site, x - 1, foot - 22, width + 2);
};

/** A low rail at the end of the ground, with a cloth tied to it. */
const lookout: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  for (let at = 0; at <= width - 4; at += Math.floor((width - 4) / 3)) post(site, x + at, foot, 15);
  site.box(x - 2, foot - 13, width + 4, 4, 'ink').box(x - 1, foot - 12, width + 2, 2, 'sand');
  frosted(site, x - 2, foot - 14, width + 4);
  site
    .box(x + 12, foot - 12, 5, 12, 'ink')
    .box(x + 13, foot - 12, 3, 11, 'cherry')
    .box(x + 13, foot - 5, 3, 1, 'cream');
};

export const landmarks: Readonly<Record<string, PaintThing>> = {
  s_bros_tally: tally,
  s_dogs_dig: dig,
  s_human_washing: washing,
  s_pacing_bench: bench,
  s_robot_parts: parts,
  s_start_pipe: fogPipe,
  s_start_stop: busStop,
  s_vesto_view: lookout,
};
