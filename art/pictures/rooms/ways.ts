import { type Color, mix } from '#art/kit';
import { fading } from './edges';
import type { Exit, Plan } from './plan';
import { type Area, Region } from './region';
import type { Site } from './site';

/** A way over the picture's border: from its mouth, where the room begins, out into the dark. */
export interface Passage {
  exit: Exit;
  /** Runs from the mouth to where nothing shows any more, or to the picture's border. */
  area: Area;
  /** How far it would go without a border. */
  length: number;
}

/** What an area makes of its openings. */
export interface PassageStyle {
  /** Whether something else than the room's floor lies there. */
  own: boolean;
  paint: (site: Site, passage: Passage) => void;
}

interface GangwayColors {
  planks: readonly [dark: Color, light: Color];
  rail: readonly [light: Color, dark: Color];
  mat: MatColors;
  /** Small lamps along the rails. */
  lamp?: Color;
}

type MatColors = readonly [dark: Color, middle: Color, light: Color];

/** A passage longer than this is the room itself. */
const longest = 64;
const plank = 6;
/** How much of a plank shows: eight steps into the dark. */
const steps = [1, 0.86, 0.7, 0.55, 0.4, 0.27, 0.16, 0.08];

export const findPassages = ({ exits, floor, frame }: Plan): Passage[] =>
  exits
    .filter(exit => !exit.door && !exit.aslant)
    .map(exit => {
      const { area, way } = exit;
      const reach = reachOf(exit, floor);
      const across = way === 'left' || way === 'right';
      const border = way === 'left' || way === 'up' ? -1 : 1;
      // From the mouth outwards, but not beyond the frame.
      const inner =
        (across ? area.x : area.y) + (border < 0 ? (across ? area.width : area.height) : 0) - border * reach;
      const end = border < 0 ? (across ? frame.x : frame.y) : across ? frame.x + frame.width : frame.y + frame.height;
      // Where nobody can walk any more, the planks are gone after eight steps.
      const farthest = inner + border * (reach + steps.length * plank);
      const limit = border < 0 ? Math.max(end, farthest) : Math.min(end, farthest);
      const from = Math.min(inner, limit);
      const length = Math.abs(limit - inner);
      return {
        exit,
        length: reach + steps.length * plank,
        area: across
          ? { x: from, y: area.y, width: length, height: area.height }
          : { x: area.x, y: from, width: area.width, height: length },
      };
    });

/** How far the floor before an exit stays as narrow as the exit. */
function reachOf({ area: { x, y, width, height }, way }: Exit, floor: Region): number {
  for (let step = 0; step < longest; step++) {
    const at =
      way === 'left'
        ? x + width + step
        : way === 'right'
          ? x - 1 - step
          : way === 'up'
            ? y + height + step
            : y - 1 - step;
    const [before, after] =
      way === 'left' || way === 'right'
        ? [floor.has(at, y - 4), floor.has(at, y + height + 3)]
        : [floor.has(x - 4, at), floor.has(x + width + 3, at)];
    if (before || after) return step;
  }
  return 18;
}

export function regionOf(passages: readonly Passage[], area: Area): Region {
  const region = new Region(area);
  for (const { area: place, exit } of passages) {
    const beyond = 40;
    if (exit.way === 'left') region.mark({ ...place, x: place.x - beyond, width: place.width + beyond });
    else if (exit.way === 'right') region.mark({ ...place, width: place.width + beyond });
    else if (exit.way === 'up') region.mark({ ...place, y: place.y - beyond, height: place.height + beyond });
    else region.mark({ ...place, height: place.height + beyond });
  }
  return region;
}

/** A passage as a list of places: so far out from its mouth, and so far along the opening. */
function layOut({ area, exit: { way } }: Passage) {
  const across = way === 'left' || way === 'right';
  const length = across ? area.width : area.height;
  const outwards = way === 'right' || way === 'down';
  const at = (out: number, along: number): [x: number, y: number] => {
    const far = outwards ? out : length - 1 - out;
    return across ? [area.x + far, area.y + along] : [area.x + along, area.y + far];
  };
  return { across, length, wide: across ? area.height : area.width, at };
}

/** Planks that run on and fade, between rails with small lamps; a mat shows the opening. */
export const gangway = ({ planks: [dark, light], rail, mat, lamp }: GangwayColors): PassageStyle => ({
  own: true,
  paint(site, passage) {
    const { across, length, wide, at } = layOut(passage);
    const dimAt = (out: number) => {
      const left = Math.floor((passage.length - 1 - out) / plank);
      return fading(steps[Math.max(0, steps.length - 1 - left)] ?? 1);
    };
    const set = (out: number, along: number, color: Color) => site.set(...at(out, along), color);
    for (let out = 0; out < length; out++) {
      const dim = dimAt(out);
      const board =
        out % plank === plank - 1 ? mix(dark, 'ink', 0.3) : mix(dark, light, Math.floor(out / plank) % 2 ? 0.6 : 0.85);
      for (let along = 0; along < wide; along++) set(out, along, dim(board));
      if (out % plank === 2) for (const along of [4, wide - 5]) set(out, along, dim(dark));
      for (const side of [-2, wide]) set(out, side, dim(rail[0])).set(...at(out, side + 1), dim(rail[1]));
      if (across) for (let down = 2; down < 6; down++) set(out, wide + down, dim(mix('plum', 'ink', 0.5)));
    }
    if (lamp)
      for (let out = 14; out < length - 6; out += 18)
        for (const along of across ? [-2, wide + 2] : [-4, wide + 2]) paintPost(site, at(out, along), lamp, dimAt(out));
    paintMat(set, 0, wide, mat);
  },
});

/** The room's own floor goes on; only a mat lies where one leaves. */
export const threshold = (mat: MatColors): PassageStyle => ({
  own: false,
  paint(site, passage) {
    const { length, wide, at } = layOut(passage);
    const { area, exit } = passage;
    const inner = {
      left: area.x + area.width - exit.area.x - exit.area.width,
      right: exit.area.x - area.x,
      up: area.y + area.height - exit.area.y - exit.area.height,
      down: exit.area.y - area.y,
    };
    const start = Math.max(0, Math.min(length - 5, inner[exit.way] - 3));
    paintMat((out, along, color) => site.set(...at(out, along), color), start, wide, mat);
  },
});

function paintPost(site: Site, [x, y]: readonly [number, number], lamp: Color, dim: (color: Color) => number): void {
  site.box(x, y - 8, 2, 9, dim('iron'));
  site.box(x - 1, y - 11, 4, 4, dim(mix(lamp, 'ink', 0.35))).box(x, y - 10, 2, 2, dim(mix(lamp, 'white', 0.6)));
  site.halo([x + 1, y - 9], 6, lamp, { rings: 2, strength: 0.3 });
}

/** Five pixels deep across the opening, with small arrows that point out. */
function paintMat(
  set: (out: number, along: number, color: Color) => unknown,
  start: number,
  wide: number,
  [dark, middle, light]: MatColors,
): void {
  for (let along = 0; along < wide; along++) {
    for (let out = 0; out < 5; out++) set(start + out, along, out ? dark : middle);
    const arrow = along > 2 && along < wide - 4 ? [0, 1, 2, 1, 0][(along - 3) % 8] : undefined;
    if (arrow === undefined) continue;
    set(start + 1 + arrow, along, light);
    set(start + 2 + arrow, along, middle);
  }
}
