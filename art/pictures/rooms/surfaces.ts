import { type Color, mix } from '#art/kit';
import { chanceAt } from '../sky';
import { tonesOf } from './tones';

// What walls are made of.

/**
 * The color of a wall at a place: so far along it, so far up from the floor, and in so much light. `heads` is where people
 * stand and talk before it.
 */
export type Surface = (x: number, up: number, height: number, light: number, heads?: readonly number[]) => number;

interface StoneOptions {
  ramp: readonly Color[];
  /** Heights of the courses, from the floor up. */
  courses: readonly number[];
  /** The tone without light, and what lamps add. */
  dark: number;
  range: number;
}

/** Stones in courses, each with a tone of its own. */
export function stones({ ramp, courses, dark, range }: StoneOptions): Surface {
  const tones = tonesOf(ramp);
  return (x, up, _height, light) => {
    let course = 0;
    let foot = 0;
    while (up > foot + courses[course % courses.length]) foot += courses[course++ % courses.length];
    const high = courses[course % courses.length];
    const j = high - (up - foot);
    const { index, i, width } = stoneAt(x, course);
    const tone = dark + light * range + (chanceAt(index, course, 5) - 0.5) * 0.2;
    const corner = (i === 0 || i === width - 2) && (j === 0 || j === high - 2);
    if (i === width - 1 || j === high - 1 || corner) return tones(tone - 0.7);
    return tones(tone + (j === 0 ? 0.3 : i === 0 ? 0.12 : j === high - 2 ? -0.25 : 0));
  };
}

interface PaperOptions {
  paper: readonly Color[];
  /** The small plant printed on it: leaf and stem. */
  print: readonly [leaf: Color, stem: Color];
  /** The wooden panel below, and how high it reaches. */
  panel: readonly Color[];
  panelHeight?: number;
}

const sprig = ['..s..', 'l.s.l', '.lsl.', '..s..'];

/** Wallpaper over a wooden panel. */
export function wallpaper({ paper, print: [leaf, stem], panel, panelHeight = 16 }: PaperOptions): Surface {
  const tones = tonesOf(paper);
  const boards = tonesOf(panel);
  return (x, up, height, light) => {
    const place = light * (paper.length - 1);
    if (up <= 4) return tones(place + (up === 4 ? 0.4 : -0.5));
    if (up <= panelHeight) {
      const joint = ((x % 14) + 14) % 14;
      const ledge = up === panelHeight ? 1.4 : up === panelHeight - 1 ? -0.9 : 0;
      return boards(light * (panel.length - 2) + ledge + (joint === 0 ? -0.7 : joint === 1 ? 0.35 : 0));
    }
    const ground = tones(place - (height - up < 6 ? 0.6 : 0));
    const down = height - up;
    const row = Math.floor(down / 12);
    const i = (((x + (row % 2) * 6) % 12) + 12) % 12;
    const mark = sprig[(down % 12) - 4]?.[i - 3];
    return mark === 's' ? mix(ground, stem, 0.5) : mark === 'l' ? mix(ground, leaf, 0.5) : ground;
  };
}

/** Stones are 13 to 23 pixels long: each begins up to five pixels beside an even grid. */
function stoneAt(x: number, course: number): { index: number; i: number; width: number } {
  const starts = (index: number) => index * 18 + Math.floor(chanceAt(index, course, 6) * 6) + (course % 2) * 9;
  let index = Math.floor((x - (course % 2) * 9) / 18);
  if (x < starts(index)) index--;
  return { index, i: x - starts(index), width: starts(index + 1) - starts(index) };
}

interface PipeOptions {
  /** From the gap between two pipes to the light on them. */
  ramp: readonly Color[];
  /** Rings that hold them. */
  ring: readonly [dark: Color, light: Color];
  dark?: number;
  range?: number;
}

const round = [0, 0.5, 1, 1.5, 2.1, 1.7, 1.2, 0.6];

/** The nearest place on a wall that is so many pixels away from each head, for what would seem to grow out of it. */
export function besideHeads(x: number, heads: readonly number[], distance = 14): number {
  const isFree = (place: number) => heads.every(head => Math.abs(head - place) >= distance);
  let aside = 0;
  while (!isFree(x + aside) && !isFree(x - aside)) aside++;
  return isFree(x + aside) ? x + aside : x - aside;
}

/** Pipes in rows, each as thick as an arm, held by upright straps. */
export function pipes({ ramp, ring: [dark, light], dark: base = 0.2, range = 1.1 }: PipeOptions): Surface {
  const tones = tonesOf(ramp);
  const metal = tonesOf(['ink', dark, light, 'honey']);
  return (x, up, _height, lit, heads = []) => {
    const v = (up - 1) % 8;
    const shape = round[v];
    // Where people stand too close to each other, a ring is left out.
    const along = x - besideHeads(Math.floor((x + 26) / 52) * 52, heads);
    if (along >= 0 && along < 4 && up > 2)
      return v === 0 ? tones(0) : metal(0.5 + shape * 0.55 + lit * 0.4 - (along === 3 ? 0.8 : 0));
    if (along === 4) return tones(0.4);
    // One pipe in four is lagged, and lighter.
    const row = Math.floor((up - 1) / 8);
    const lagged = chanceAt(Math.floor(x / 104), row, 14) > 0.74;
    const seam = lagged && ((x % 13) + 13) % 13 === 0;
    return tones(base + lit * range + shape + (lagged ? 0.45 : 0) - (seam ? 0.7 : 0));
  };
}

/** Upright panels between posts. Every fourth may be a window. */
export function panels({
  ramp,
  width,
  dark = 1,
  range = 1.2,
  window,
}: {
  ramp: readonly Color[];
  width: number;
  dark?: number;
  range?: number;
  window?: (u: number, v: number) => number | undefined;
}): Surface {
  const tones = tonesOf(ramp);
  return (x, up, height, light) => {
    const index = Math.floor(x / width);
    const u = ((x % width) + width) % width;
    const down = height - up;
    if (window && ((index % 4) + 4) % 4 === 2) {
      const pane = window(u, down);
      if (pane !== undefined) return pane;
    }
    const post = u < 3;
    const inner = u === 6 || u === width - 4 || down === 7 || up === 8;
    const tone =
      dark +
      light * range +
      (post ? (u === 0 ? 0.6 : u === 1 ? 0.25 : -0.7) : inner && up > 7 && down > 6 ? -0.45 : 0) +
      (up < 5 ? -0.5 : up === 5 ? 0.5 : 0);
    return tones(tone);
  };
}

/** Cloth in folds. */
export function drapes({ ramp, hem }: { ramp: readonly Color[]; hem: Color }): Surface {
  const tones = tonesOf(ramp);
  return (x, up, height, light) => {
    if (up <= 2) return mix(hem, 'ink', up === 1 ? 0.4 : 0);
    const fold = Math.sin(x / 3.1) * 0.7 + Math.sin(x / 1.7 + 2) * 0.25;
    return tones(1.2 + light * 1.4 + fold - (height - up < 4 ? 0.8 : 0));
  };
}
