import { box, Canvas, type Color, ellipse, mix, pixel, points, polygon, rope, where } from '#art/kit';
import { stuff } from '../../materials';
import { between, hang, heart, type Spot, silks, thread } from '../../props/webs';
import { chanceAt } from '../../sky';
import type { PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { steam } from './foundry-places';
import { greatPipe } from './foundry-works';

// What one remembers of a room, and finds it by in the dark.

/** A kettle as large as a house. Its tea is for the night shift. */
export function boiler(site: Site, x: number, base: number): void {
  const c = new Canvas(86, 40)
    .part(
      stuff.copper,
      rope([
        [62, 26, 4],
        [72, 20, 3],
        [78, 10, 2.5],
      ]),
      { depth: 2, line: 'ink' },
    )
    .part(stuff.copper, [ellipse(38, 24, 28, 15), box(12, 24, 52, 15)], { depth: 5, line: 'ink' })
    .part(stuff.rust, [ellipse(38, 11, 15, 4)], { depth: 2, line: 'ink' })
    .part(stuff.iron, ellipse(38, 6, 3), { depth: 1, line: 'ink' })
    .fill(box(12, 33, 52, 1), 'rust')
    .fill(ellipse(30, 25, 7), 'ink')
    .fill(ellipse(30, 25, 6), 'cream')
    .fill(
      rope([
        [30, 25, 0.6],
        [33, 21, 0.6],
      ]),
      'cherry',
    );
  for (let rivet = 14; rivet < 64; rivet += 6) c.set(rivet, 36, 'amber');
  c.fill(box(46, 23, 12, 8), 'ink')
    .fill(box(47, 24, 10, 6), 'amber')
    .fill(box(48, 26, 8, 4), 'honey');
  for (const bar of [50, 54]) c.fill(box(bar, 24, 1, 6), 'ink');
  site.put(c, x - 38, base - 39);
  site.halo([x + 14, base - 12], 18, 'amber', { strength: 0.24, rings: 2 });
  steam(site, x + 40, base - 31, 1.2);
}

/** Blades before a fire, which is how the air gets warm. */
export function ventilator(site: Site, x: number, y: number, radius: number, light: Color = 'amber', turn = 0.3): void {
  site.halo([x, y], radius * 1.9, light, { strength: 0.3, rings: 3 });
  for (let j = -radius - 2; j <= radius + 2; j++)
    for (let i = -radius - 2; i <= radius + 2; i++) {
      const away = Math.hypot(i, j);
      if (away > radius + 2.4) continue;
      const blade = Math.sin(Math.atan2(j, i) * 5 + turn + away / 7) > -0.15;
      const color =
        away > radius + 1.2
          ? 'ink'
          : away > radius - 1.4
            ? i + j < 0
              ? 'copper'
              : 'rust'
            : away < 3
              ? 'copper'
              : blade
                ? mix('ink', 'bark', 0.6)
                : mix(light, away < radius * 0.55 ? 'cream' : 'rust', 0.45);
      site.set(x + i, y + j, color);
    }
}

/** The hour of the shift. It has been five to six for years. */
export function shiftClock(site: Site, x: number, y: number, radius: number): void {
  site.halo([x, y], radius * 1.7, 'amber', { strength: 0.2, rings: 3 });
  for (let j = -radius - 4; j <= radius + 4; j++)
    for (let i = -radius - 4; i <= radius + 4; i++) {
      const away = Math.hypot(i, j);
      if (away > radius + 4) continue;
      const hour = Math.abs((((Math.atan2(j, i) * 6) / Math.PI + 12.5) % 1) - 0.5) < 0.09;
      site.set(
        x + i,
        y + j,
        away > radius + 3
          ? 'ink'
          : away > radius
            ? i + j < 0
              ? 'copper'
              : 'rust'
            : hour && away > radius * 0.76 && away < radius * 0.92
              ? 'bark'
              : mix(
                  'honey',
                  i + j < -radius * 0.5 ? 'cream' : 'rust',
                  i + j < -radius * 0.5 ? 0.6 : (away / radius) * 0.5,
                ),
      );
    }
  const hand = (angle: number, length: number, thick: number) => {
    for (let step = 0; step < length; step++)
      site.box(Math.round(x + Math.cos(angle) * step), Math.round(y + Math.sin(angle) * step), thick, thick, 'ink');
  };
  hand(Math.PI / 2 - 0.06, radius * 0.5, 3);
  hand(-Math.PI / 2 - Math.PI / 6, radius * 0.78, 2);
  site.box(x - 1, y - 1, 5, 5, 'cherry');
}

/** Pots on a chain that goes up, or down. They will be helmets. */
export function helmets(site: Site, x: number, from: number, to: number, every = 46): void {
  greatPipe(site, { at: x, thick: 4, upright: true, from, to, near: 0.9 });
  for (let y = from + 12, index = 0; y < to - 12; y += every, index++) {
    const side = index % 2 ? 1 : -1;
    const cx = x + side * 13;
    // An arm with a hook, on which it hangs by its crest.
    const arm = Math.min(x, cx) - 1;
    site
      .box(arm, y - 15, 16, 4, 'ink')
      .box(arm, y - 14, 15, 2, 'copper')
      .box(arm, y - 14, 15, 1, 'amber')
      .box(cx - 1, y - 12, 3, 7, 'ink')
      .box(cx, y - 12, 1, 7, 'mist');
    const ramp = index % 3 === 1 ? stuff.violet : index % 3 ? stuff.copper : stuff.steel;
    site.put(
      new Canvas(20, 18)
        .part(ramp, [ellipse(10, 9, 7, 7), box(3, 9, 14, 6)], { depth: 3, line: 'ink' })
        .part(ramp, polygon(side < 0 ? '3,7 2,1 8,4' : '17,7 18,1 12,4'), { depth: 1, line: 'ink' })
        .fill(box(5, 9, 10, 2), 'ink')
        .outline('ink'),
      cx - 10,
      y - 8,
    );
  }
}

/** Glass in which light is kept until somebody needs it. */
export function lightJars(site: Site, from: number, to: number, base: number, light: Color = 'aqua'): void {
  for (let x = from; x < to - 12; x += 19) {
    const high = 14 + Math.floor(chanceAt(x, 2, 6) * 8);
    site
      .box(x, base - high, 11, high, 'ink')
      .box(x + 1, base - high + 1, 9, high - 2, mix(light, 'ink', 0.55))
      .box(x + 2, base - Math.round(high * 0.7), 7, Math.round(high * 0.7) - 2, mix(light, 'ink', 0.2))
      .box(x + 4, base - Math.round(high * 0.6), 3, Math.round(high * 0.5), 'white')
      .box(x + 2, base - high + 2, 1, high - 4, 'white')
      .box(x - 1, base - high - 2, 13, 3, 'copper')
      .box(x - 1, base - 2, 13, 2, 'rust');
    site.halo([x + 5.5, base - high / 2], 15, light, { strength: 0.22, rings: 2 });
  }
}

/** Two rings on a post, with a spark that can't decide. */
export function coil(site: Site, x: number, base: number): void {
  for (let row = 0; row < 24; row++) {
    const wide = 5 + (row % 4 < 2 ? 2 : 0) + Math.round(row / 8);
    site.box(x - wide - 1, base - 24 + row, 2 * wide + 2, 1, 'ink');
    site.box(x - wide, base - 24 + row, 2 * wide, 1, row % 4 < 2 ? 'copper' : 'rust');
    site.box(x - wide, base - 24 + row, 2, 1, row % 4 < 2 ? 'amber' : 'copper');
  }
  site.put(
    new Canvas(20, 14).part(stuff.steel, ellipse(10, 7, 8, 5), { depth: 3, line: 'ink' }).outline('ink'),
    x - 10,
    base - 34,
  );
  site.halo([x, base - 28], 20, 'aqua', { strength: 0.28, rings: 3 });
}

// The beams of the puzzles.

/** Where a beam comes out of the wall. */
export function emitter(site: Site, x: number, y: number): void {
  site
    .box(x - 9, y - 12, 18, 13, 'ink')
    .box(x - 8, y - 11, 16, 11, 'iron')
    .box(x - 8, y - 11, 16, 1, 'mist')
    .box(x - 8, y - 10, 1, 10, 'fog')
    .box(x - 4, y - 6, 8, 7, 'ink')
    .box(x - 3, y - 5, 6, 5, 'aqua')
    .box(x - 2, y - 3, 4, 3, 'white')
    .halo([x, y - 2], 13, 'aqua', { strength: 0.34, rings: 2 });
  for (const screw of [-7, 6]) site.set(x + screw, y - 9, 'honey');
}

/** Where it has to end. */
export function goal(site: Site, { x, y, width, height }: Area): void {
  const across = width > height;
  const ring = (grow: number, color: Color) => site.box(x - grow, y - grow, width + 2 * grow, height + 2 * grow, color);
  ring(3, 'ink');
  ring(2, 'copper');
  ring(1, 'ink');
  ring(0, 'aqua');
  site
    .box(x + (across ? 3 : 0), y + (across ? 0 : 3), across ? width - 6 : width, across ? height : height - 6, 'white')
    .halo([x + width / 2, y + height / 2], 15, 'aqua', { strength: 0.3, rings: 2 });
}

/** A groove in which a pylon slides, along the middle of its foot. */
function groove(site: Site, from: readonly [number, number], to: readonly [number, number]): void {
  const [left, right] = [Math.min(from[0], to[0]), Math.max(from[0], to[0])];
  const [top, bottom] = [Math.min(from[1], to[1]) - 9, Math.max(from[1], to[1]) - 9];
  site.box(left - 3, top - 3, right - left + 6, bottom - top + 6, mix('copper', 'slate', 0.4));
  site.box(left - 2, top - 2, right - left + 4, bottom - top + 4, 'ink');
  site.box(left - 1, top - 1, right - left + 2, bottom - top + 2, 'abyss');
}

export type Groove = readonly [fromX: number, fromY: number, toX: number, toY: number];

export const grooves =
  (...lines: readonly Groove[]) =>
  ({ site }: Room): void => {
    for (const [x, y, toX, toY] of lines) groove(site, [x, y], [toX, toY]);
  };

// Things on walls.

/** A door that is exactly as high as a dog, and what belongs to it. */
export function dogDoor(site: Site, x: number, base: number): void {
  const c = new Canvas(44, 34)
    .part(stuff.cherry, polygon('22,0 44,15 0,15'), { depth: 4, line: 'ink' })
    .part(stuff.clay, box(5, 14, 34, 20), { depth: 3, line: 'ink' })
    .fill([ellipse(22, 22, 8), box(14, 22, 16, 12)], 'ink')
    .fill([ellipse(22, 23, 6), box(16, 23, 12, 11)], 'rust')
    .fill([ellipse(22, 26, 5), box(17, 27, 10, 7)], 'amber')
    .fill(box(17, 7, 10, 4), 'bone')
    .fill([ellipse(17, 7, 1.6), ellipse(17, 10.5, 1.6), ellipse(27, 7, 1.6), ellipse(27, 10.5, 1.6)], 'bone')
    .outline('ink');
  site.put(c, x - 22, base - 34).halo([x, base - 6], 22, 'amber', { strength: 0.26, rings: 2 });
}

/** Paws, going one way and coming back. */
export function paws({ site, floor }: Room, from: number, to: number, y: number): void {
  for (let x = from, step = 0; x < to; x += 13, step++) {
    const row = y + (step % 2 ? 5 : 0) + Math.round(Math.sin(x / 40) * 4);
    if (!floor.has(x, row) || !floor.has(x + 4, row + 4)) continue;
    for (const [i, j, wide, high] of [
      [0, 1, 3, 3],
      [4, -1, 1, 2],
      [4, 2, 2, 1],
      [4, 4, 1, 2],
    ] as const)
      for (let a = 0; a < wide; a++) for (let b = 0; b < high; b++) site.tint(x + i + a, row + j + b, 'ink', 0.42);
  }
}

/** What a left boot leaves, heel first, its toes turned out: where each row begins and how wide it is. */
const print = [
  [4, 3],
  [3, 5],
  [3, 5],
  [4, 3],
  [0, 0],
  [2, 4],
  [1, 6],
  [0, 7],
  [0, 7],
  [0, 6],
  [0, 6],
  [1, 3],
] as const;

/** Iron boots have gone down here, at a measured pace. */
export function boots({ site, floor }: Room, x: number, from: number, to: number): void {
  for (let y = from + 4, step = 0; y < to - 8; y += 20, step++) {
    if (!floor.has(x, y)) continue;
    const isRight = step % 2 === 0;
    for (const [row, [start, wide]] of print.entries())
      for (let i = start; i < start + wide; i++) site.tint(isRight ? x - 5 - i : x + 5 + i, y + row, 'ink', 0.3);
  }
}

const glove = ['..m.m.m', '.mmmmmm', '.mmmmmm', 'mmmmmmm', 'mmmmmmC', '.mmmmC.', '..kkkk.'];

/** Lost gloves, none of which has found its fellow. */
export function gloves(site: Site, places: readonly (readonly [x: number, y: number, color: Color])[]): void {
  for (const [index, [x, y, color]] of places.entries()) {
    const flat = new Canvas(9, 9)
      .rows(1, 1, glove)
      .swap({ cherry: mix(color, 'ink', 0.4), salmon: color })
      .each(value => mix(value, 'pitch', 0.4))
      .outline('ink');
    const turned = index % 3 === 1 ? flat.turned() : flat;
    site.shade([x + 1, y + 1], 6, 5, 'ink', 0.35).put(index % 2 ? turned.mirrored() : turned, x - 4, y - 4);
  }
}

type Glass = readonly [dark: Color, middle: Color, light: Color];

/** A lamp on an arm that reaches out from the edge of a way. */
export function wayLamp(
  site: Site,
  edge: number,
  y: number,
  side: -1 | 1,
  [dark, middle, light]: Glass = ['wine', 'cherry', 'coral'],
): void {
  const x = edge + side * 15;
  const left = Math.min(edge, x);
  site
    .box(left, y + 9, 16, 4, 'ink')
    .box(left, y + 10, 15, 2, dark)
    .box(left, y + 10, 15, 1, middle)
    .box(x - 6, y + 5, 13, 6, 'ink')
    .box(x - 5, y + 6, 11, 4, dark)
    .box(x - 5, y + 6, 11, 1, light);
  site.halo([x + 0.5, y], 20, light, { strength: 0.24, rings: 3 });
  const bulb = new Canvas(13, 14)
    .fill([ellipse(6.5, 6.5, 5.5), box(1, 6, 11, 8)], 'ink')
    .fill([ellipse(6.5, 6.5, 4.5), box(2, 6, 9, 7)], middle)
    .fill([ellipse(6.5, 7, 2.6, 3), box(4, 7, 5, 6)], light)
    .fill(box(6, 6, 1, 6), 'cream');
  site.put(bulb, x - 6, y - 8);
}

/** Cracks get thinner from corner to corner of their way. Light falls on their lower lip. */
export function cracks({ site, floor }: Room, ways: readonly string[]): void {
  for (const way of ways) {
    const corners = points(way);
    for (const [part, [x, y]] of corners.slice(0, -1).entries()) {
      const [toX, toY] = corners[part + 1];
      const steps = Math.max(Math.abs(toX - x), Math.abs(toY - y));
      const thick = Math.max(1, 3 - part);
      for (let step = 0; step <= steps; step++) {
        const [i, j] = [x + ((toX - x) * step) / steps, y + ((toY - y) * step) / steps].map(Math.round);
        if (!floor.has(i, j)) continue;
        site.box(i, j, thick, thick, 'ink');
        for (let k = 0; k < thick; k++)
          if (site.get(i + k, j + thick) !== pixel('ink')) site.tint(i + k, j + thick, 'mist', 0.22);
      }
    }
  }
}

/** A screen that fills the wall. It has found an error, and the error is you. */
export function errorScreen(site: Site, { x, y, width, height }: Area): void {
  site
    .box(x - 4, y - 4, width + 8, height + 8, 'ink')
    .box(x - 3, y - 3, width + 6, height + 6, 'iron')
    .box(x - 3, y - 3, width + 6, 1, 'mist')
    .box(x, y, width, height, 'ink');
  for (let row = 0; row < height; row++) {
    const slip = chanceAt(row >> 1, 4, 4) < 0.16 ? Math.round((chanceAt(row >> 1, 5, 4) - 0.5) * 14) : 0;
    for (let i = 0; i < width; i++) {
      const at = i - slip;
      const middle = at - width / 2;
      const inside = Math.abs(middle) < (row - 3) * 0.75 && row > 3 && row < height - 3;
      const edge = inside && (Math.abs(middle) > (row - 3) * 0.75 - 2.4 || row > height - 6);
      const mark = Math.abs(middle) < 1.6 && row > height * 0.34 && row < height - 7 && row !== height - 10;
      site.set(
        x + i,
        y + row,
        edge || mark ? 'coral' : inside ? mix('wine', 'ink', 0.4) : row % 2 ? 'pitch' : mix('wine', 'ink', 0.75),
      );
    }
  }
  site.halo([x + width / 2, y + height / 2], width * 0.75, 'coral', { strength: 0.16, rings: 3 });
}

/** A screen that has come off its wall and hangs on its last two cables. It wonders about that. */
export function lostScreen(site: Site, left: number, top: number, cables: number): void {
  const face = [
    '......................',
    '...#...#.......###....',
    '....#.#.......#...#...',
    '.....#........#...#...',
    '....#.#.......#...#...',
    '...#...#.......###....',
    '......................',
    '......##..##..##......',
    '.....#..##..##..#.....',
    '......................',
  ];
  const [width, height] = [62, 42];
  const lean = (i: number) => Math.round(i / 7);
  for (const [i, sway] of [
    [8, 5],
    [42, -4],
  ] as const) {
    for (let y = cables; y < top + lean(i); y++) {
      const x = left + i + Math.round(sway * Math.sin(((y - cables) / (top - cables)) * Math.PI));
      site.box(x - 1, y, 4, 1, 'ink').box(x, y, 2, 1, i > 9 ? 'copper' : 'teal');
    }
    site.box(left + i - 2, cables - 2, 6, 4, 'ink').box(left + i - 1, cables - 1, 4, 2, 'copper');
  }
  for (let i = 0; i < width; i++)
    for (let j = 0; j < height; j++) {
      const rim = Math.min(i, j, width - 1 - i, height - 1 - j);
      const sign = face[Math.floor((j - 6) / 3)]?.[Math.floor((i + 2) / 3)];
      const glass = j % 2 ? 'pitch' : mix('wine', 'ink', 0.6);
      const frame = j === 1 ? 'mist' : 'iron';
      site.set(
        left + i,
        top + j + lean(i),
        rim < 1 || rim === 4 ? 'ink' : rim < 4 ? frame : sign === '#' ? 'coral' : glass,
      );
    }
  site.halo([left + width / 2, top + height / 2 + 4], 46, 'coral', { strength: 0.16, rings: 3 });
}

/** An awning in two colors, with a scalloped hem. */
export function awning(site: Site, x: number, y: number, width: number, [one, other]: readonly [Color, Color]): void {
  for (let i = 0; i < width; i++) {
    const stripe = Math.floor(i / 8) % 2 ? other : one;
    const hem = [0, 1, 2, 3, 3, 2, 1, 0][i % 8];
    site.box(x + i, y, 1, 11 + hem, mix(stripe, 'ink', i % 8 === 7 ? 0.2 : 0));
    site.set(x + i, y, mix(stripe, 'white', 0.5)).set(x + i, y + 11 + hem, 'ink');
  }
  site.box(x, y - 1, width, 1, 'ink');
}

/** Pipes that somebody has tuned. */
export function organ(site: Site, x: number, base: number, heights: readonly number[]): void {
  for (const [index, high] of heights.entries()) {
    const left = x + index * 7;
    site
      .box(left, base - high, 7, high, 'ink')
      .box(left + 1, base - high + 1, 5, high - 1, 'copper')
      .box(left + 1, base - high + 1, 2, high - 1, 'honey')
      .box(left + 5, base - high + 1, 1, high - 1, 'rust')
      .box(left + 2, base - 9, 3, 4, 'ink');
  }
}

/** A shaft of light from somewhere above, with dust in it. */
export function lightShaft(
  { site }: Room,
  x: number,
  top: number,
  foot: number,
  wide: number,
  color: Color,
  /** Over so many rows it fades out above its foot. */
  fading = 1,
): void {
  for (let y = top; y < foot; y++) {
    const half = wide * (0.45 + (0.55 * (y - top)) / (foot - top));
    const strength = Math.min(1, (foot - y) / fading);
    for (let i = -Math.round(half); i <= half; i++) {
      const inner = Math.abs(i) < half * 0.55 ? 1 : 0.55;
      const mote = chanceAt(x + i, y, 31) > 0.994;
      site.glow(x + i, y, color, (mote ? 0.5 : 0.1) * inner * strength);
    }
  }
}

/** A round inlay with a star for those who have to choose a way. */
export function compass(
  { site, floor }: Room,
  cx: number,
  cy: number,
  radius: number,
  colors: readonly Color[],
  strength = 0.5,
): void {
  const [light, middle, dark] = colors as [Color, Color, Color];
  for (let j = -radius; j <= radius; j++)
    for (let i = -radius; i <= radius; i++) {
      const [x, y] = [cx + i, cy + Math.round(j * 0.72)];
      const away = Math.hypot(i, j);
      if (away > radius || !floor.has(x, y)) continue;
      const angle = Math.atan2(j, i);
      const ray = radius * (0.3 + 0.62 * Math.abs(Math.cos(angle * 2)) ** 9);
      const side = Math.sin(angle * 4) > 0;
      const color =
        away > radius - 2 ? middle : away > radius - 4 ? dark : away < ray ? (side ? light : middle) : undefined;
      if (color) site.tint(x, y, color, strength);
    }
}

/** A hole whose bars somebody has bent apart. One hears something hum down there. */
export const pit: PaintThing = ({ site }, { x, y, width, height }) => {
  // Whoever stands behind it has both feet on the floor.
  site
    .box(x, y + 2, width, height - 2, 'ink')
    .box(x + 1, y + 3, width - 2, height - 4, 'cherry')
    .box(x + 2, y + 4, width - 4, height - 6, 'ink');
  for (let row = 4; row < 14; row++)
    site.box(x + 2, y + row, width - 4, 1, row % 4 === 3 ? 'ink' : mix('abyss', 'ink', row / 14));
  for (let bar = 5; bar < width - 2; bar += 6) {
    const bend = Math.round(Math.sign(bar - width / 2) * 5 * (1 - Math.abs(bar - width / 2) / width));
    for (let row = 4; row < height - 2; row++) {
      const bulge = Math.round(bend * Math.sin((row / height) * Math.PI));
      site.set(x + bar + bulge, y + row, 'iron').set(x + bar + bulge + 1, y + row, 'ink');
    }
  }
  site.halo([x + width / 2, y + height / 2 + 4], 18, 'amber', { strength: 0.2, rings: 2 });
};

/** The back of a sign: whoever comes from the other side can read it. Two straps hold it under the floor. */
export const signBack: PaintThing = ({ site }, { x, y, width, height }) => {
  site
    .box(x - 1, y + 1, width + 2, height + 2, 'ink')
    .box(x, y + 2, width, height, 'bark')
    .box(x, y + 2, width, 1, 'clay');
  for (let board = 13; board < width; board += 13) site.box(x + board, y + 3, 1, height - 2, 'ink');
  for (const strap of [3, width - 10])
    site
      .box(x + strap - 1, y - 1, 9, 24, 'ink')
      .box(x + strap, y, 7, 22, 'iron')
      .box(x + strap, y, 7, 1, 'mist')
      .box(x + strap, y + 1, 1, 21, 'fog')
      .box(x + strap + 3, y + 5, 2, 2, 'ink')
      .box(x + strap + 3, y + 17, 2, 2, 'ink');
  // Its lamps shine the other way. One sees as much of them as the arrows let through that have been sawn out.
  for (const left of [16, 34, 52]) {
    for (let i = 0; i < 12; i++) {
      const half = i < 6 ? i : 1;
      site.box(x + left + i, y + 12 - half, 1, half * 2 + 1, i < 6 ? 'honey' : 'amber');
    }
    site.halo([x + left + 6, y + 12.5], 11, 'amber', { strength: 0.16, rings: 2 });
  }
};

/** How the Yibbies came here, in four pictures. The fifth one has been scratched out. */
export const history: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + height - 34;
  site
    .box(x, top - 1, width, 33, 'ink')
    .box(x + 1, top, width - 2, 31, 'iron')
    .box(x + 1, top, width - 2, 1, 'mist')
    .box(x + 1, top + 30, width - 2, 1, 'slate');
  const bean = (i: number, j: number, color: Color) =>
    site
      .box(x + i, top + j, 5, 3, color)
      .set(x + i + 5, top + j - 2, color)
      .set(x + i + 4, top + j - 1, color)
      .box(x + i, top + j + 3, 1, 1, color)
      .box(x + i + 4, top + j + 3, 1, 1, color);
  bean(5, 9, 'sky');
  bean(5, 20, 'honey');
  site.box(x + 17, top + 4, 1, 24, 'slate');
  for (let step = 0; step < 4; step++) site.box(x + 21 + step * 2, top + 22 - step * 3, 7, 1, 'ink');
  bean(23, 8, 'sky');
  site.box(x + 33, top + 4, 1, 24, 'slate');
  site
    .box(x + 37, top + 17, 10, 8, 'ink')
    .box(x + 38, top + 18, 8, 6, 'amber')
    .box(x + 40, top + 12, 4, 5, 'ink');
  bean(39, 7, 'honey');
  site.box(x + 50, top + 4, 1, 24, 'slate');
  for (let scratch = 0; scratch < 9; scratch++)
    site.box(x + 53 + (scratch % 4), top + 6 + scratch * 2, 10 - (scratch % 3) * 2, 1, scratch % 2 ? 'ink' : 'slate');
};

/** A bell on a post, for those who wait for a boat or a bird. */
export function bellPost(site: Site, x: number, foot: number, light: Color = 'honey'): void {
  site
    .box(x - 2, foot - 34, 4, 35, 'ink')
    .box(x - 1, foot - 33, 2, 33, 'clay')
    .box(x - 1, foot - 33, 12, 2, 'clay')
    .box(x - 1, foot - 34, 13, 1, 'ink')
    .box(x - 1, foot - 31, 12, 1, 'ink');
  site.put(
    new Canvas(11, 12)
      .part(stuff.honey, [ellipse(5.5, 5, 3.4, 4), polygon('2,9 9,9 10,11 1,11')], { depth: 1, line: 'ink' })
      .outline('ink'),
    x + 4,
    foot - 31,
  );
  site.halo([x + 9, foot - 24], 12, light, { strength: 0.22, rings: 2 });
}

/** Something round that hangs in the dark and looks down. */
export const moonLamp = (site: Site, x: number, y: number, radius: number, color: Color): void => {
  site.halo([x, y], radius * 2.4, color, { strength: 0.22, rings: 3 });
  const c = new Canvas(radius * 2 + 4, radius * 2 + 4)
    .fill(ellipse(radius + 2, radius + 2, radius + 1), 'ink')
    .fill(ellipse(radius + 2, radius + 2, radius), mix(color, 'ink', 0.25))
    .fill(ellipse(radius + 1, radius + 1, radius * 0.78), color)
    .fill(
      where((i, j) => Math.hypot(i - radius * 0.75, j - radius * 0.75) < radius * 0.34),
      'white',
    );
  site.put(c, x - radius - 2, y - radius - 2);
};

/** A single thread, with a drop of glue where it ends. */
export function silk(site: Site, [x, y]: readonly [number, number], [toX, toY]: readonly [number, number]): void {
  const steps = Math.max(Math.abs(toX - x), Math.abs(toY - y));
  for (let step = 0; step <= steps; step++)
    site.tint(Math.round(x + ((toX - x) * step) / steps), Math.round(y + ((toY - y) * step) / steps), 'bone', 0.75);
  site.box(toX - 1, toY - 1, 2, 2, 'white');
}

/** What goes on from the heart of a web: spokes of every length, and threads between them, of which some are torn. */
export function spinOn(site: Site, [x, y]: Spot, size: number): void {
  const { spoke, cross } = size > 2 ? silks.large : silks.small;
  const c = new Canvas(120, 80);
  const on = ([i, j]: Spot): Spot => [60 + i, 40 + j];
  const middle = on(heart.middle);
  const spokes = heart.ends.map((end, index) => {
    // As far as the floor goes.
    const room = (end[1] < 0 ? 141 - y : 198 - y) / (end[1] - heart.middle[1]);
    const [i, j] = between(middle, on(end), Math.min(room, size * (0.8 + 0.45 * chanceAt(x, y, index))));
    return { from: on(end), tied: [i + 8 * chanceAt(y, x, index) - 4, j] as const };
  });
  for (const [index, { from, tied }] of spokes.entries()) {
    const next = spokes[(index + 1) % spokes.length];
    for (const ring of size > 2 ? [0.3, 0.8] : [0.8])
      if (chanceAt(x + index, y, ring * 100) > 0.15)
        hang(c, middle, between(from, tied, ring), between(next.from, next.tied, ring), cross);
  }
  for (const { from, tied } of spokes) {
    thread(c, from, tied, spoke);
    if (size > 2) c.fill(box(Math.round(tied[0]) - 1, Math.round(tied[1]) - 1, 2, 2), 'white');
  }
  site.put(c, x - 60, y - 40);
  // The wall holds the large ones that are near it.
  const [i, j] = spokes[2].tied;
  if (size > 2 && y < 165) silk(site, [x + i - 60, y + j - 40], [x + i - 54, 124 + Math.round(9 * chanceAt(x, y))]);
}

/** A parcel that hangs from its own ribbon. It contains a doughnut, or somebody. */
export function parcel(site: Site, x: number, top: number, drop: number): void {
  site
    .box(x, top, 1, drop, 'mist')
    .box(x - 6, top + drop, 13, 15, 'ink')
    .box(x - 5, top + drop + 1, 11, 13, 'white');
  site
    .box(x - 5, top + drop + 1, 2, 13, 'mist')
    .box(x - 1, top + drop + 1, 3, 13, 'magenta')
    .box(x - 5, top + drop + 6, 11, 2, 'magenta')
    .box(x - 4, top + drop - 2, 4, 3, 'rose')
    .box(x + 1, top + drop - 2, 4, 3, 'rose');
}

/** The captain's colors on a rod: a cat's head over a spear. */
export function captainsBanner(site: Site, x: number, top: number): void {
  const cloth = new Canvas(34, 66)
    .part(stuff.copper, box(1, 1, 32, 4), { depth: 1, line: 'ink' })
    .part(stuff.cherry, polygon('4,5 30,5 30,62 17,53 4,62'), { depth: 2, line: 'ink' })
    .fill([box(6, 6, 1, 50), box(27, 6, 1, 50)], 'honey')
    .fill([ellipse(17, 24, 8, 6.4), polygon('9,22 10,12 16,18'), polygon('25,22 24,12 18,18')], 'honey')
    .fill([box(12, 23, 3, 2), box(19, 23, 3, 2)], 'ink')
    .fill([box(16, 33, 2, 18), polygon('17,30 20,36 14,36')], 'cream');
  site.put(cloth.outline('ink'), x - 17, top);
}

/** Two round eyes in the dark, and the tips of two ears. */
export function onlooker(site: Site, x: number, y: number): void {
  site
    .box(x - 5, y - 3, 11, 7, 'pitch')
    .box(x - 5, y - 6, 2, 3, 'pitch')
    .box(x + 4, y - 6, 2, 3, 'pitch');
  for (const eye of [x - 4, x + 2]) site.box(eye, y - 1, 3, 3, 'honey').box(eye + 1, y, 1, 2, 'ink');
}

/** They sleep on rails, and one of them always keeps an eye open. */
export function rooster(site: Site, x: number, base: number, awake = false): void {
  const bird = new Canvas(13, 12)
    .part(stuff.fur, [ellipse(6.5, 7, 5, 4.4), ellipse(8.5, 4, 3, 2.8), polygon('0,8 4,5 4,10')], { depth: 1 })
    .fill(box(11, 4, 2, 1), 'amber')
    .fill(awake ? box(9, 3, 1, 2) : box(8, 4, 2, 1), 'ink')
    .outline('ink');
  site.put(bird, x - 6, base - 12);
}

/** Somebody likes them in rows. */
export function spearRack(site: Site, x: number, base: number): void {
  for (let spear = 0; spear < 4; spear++) {
    const left = x + spear * 7;
    site
      .box(left - 1, base - 40, 3, 38, 'ink')
      .box(left, base - 32, 1, 30, 'fog')
      .box(left - 1, base - 40, 3, 8, 'cherry')
      .box(left, base - 42, 1, 8, 'coral');
  }
  for (const up of [10, 26]) site.box(x - 4, base - up, 30, 4, 'ink').box(x - 3, base - up + 1, 28, 2, 'copper');
}

export function ladder(site: Site, x: number, top: number, bottom: number): void {
  for (const side of [1, 16])
    site
      .box(x + side - 1, top - 6, 5, bottom - top + 6, 'ink')
      .box(x + side, top - 5, 3, bottom - top + 4, 'clay')
      .box(x + side, top - 5, 1, bottom - top + 4, 'sand');
  for (let y = top + 1; y < bottom - 2; y += 7)
    site
      .box(x + 4, y, 12, 4, 'ink')
      .box(x + 4, y + 1, 12, 2, 'clay')
      .box(x + 4, y + 1, 12, 1, 'sand');
}

/** On a hook, for whoever lands there. */
export const dryTowel = (site: Site, x: number, y: number) =>
  site
    .box(x + 5, y - 3, 2, 3, 'copper')
    .box(x - 1, y - 1, 14, 24, 'ink')
    .box(x, y, 12, 22, 'white')
    .box(x + 8, y, 4, 18, 'mist')
    .box(x, y + 15, 12, 2, 'sky')
    .box(x, y + 18, 12, 1, 'sky');

/** The wall of a landing, with a ring for the rope and a mark for the highest water. */
export function quay(site: Site, x: number, top: number, bottom: number): void {
  for (let y = top; y < bottom; y++)
    for (let i = 0; i < 11; i++) {
      const joint = (y - top) % 12 === 11 || (i === 5 && Math.floor((y - top) / 12) % 2 === 0);
      site.set(x + i, y, i === 0 || i === 10 || joint ? 'ink' : i < 3 ? 'iron' : 'slate');
    }
  site.box(x + 1, top + 8, 9, 2, 'aqua');
}
