import { alpha, blue, box, Canvas, type Color, ellipse, green, mix, random, red, toneOf, where } from '#art/kit';
import { drawDust, drawFarLight, drawIsle, drawStars, type House } from '../sky';
import type { Room } from './painter';
import type { Area } from './region';
import type { Site } from './site';
import type { Face } from './walls';

// What hangs on walls and stands on them. Everything takes room coordinates.

/** Whether a pixel has only caught some light from a lamp near by. */
const isLit = (value: number, before: number): boolean =>
  alpha(before) === 255 &&
  [red, green, blue].every(channel => {
    const gain = channel(value) - channel(before);
    return gain >= 0 && gain < 90;
  });

/** A painter of what lies off the way: it stays a third darker, or it would outshine whoever walks there. */
export const afar =
  <Rest extends unknown[]>(paint: (site: Site, ...rest: Rest) => unknown) =>
  (site: Site, ...rest: Rest): void => {
    const { pixels } = site.canvas;
    const before = pixels.slice();
    paint(site, ...rest);
    pixels.forEach((value, index) => {
      const under = before[index];
      if (value !== under && alpha(value) === 255)
        pixels[index] = mix(value, isLit(value, under) ? under : 'ink', 1 / 3);
    });
  };

/** A piece of wall with nothing on it. */
interface Gap {
  from: number;
  to: number;
  face: Face;
}

/** What is free on a wall between doors and examined things. */
export function gapsOf({ exits, things }: Room, face: Face, space = 8): Gap[] {
  const top = face.base - face.height;
  const taken = [...exits, ...things]
    .map(({ area }) => area)
    .filter(area => area.y < face.base && area.y + area.height > top + 2 && area.width < 400)
    .sort((a, b) => a.x - b.x);
  const gaps: Gap[] = [];
  let from = face.from;
  for (const area of taken) {
    if (area.x + area.width < from || area.x > face.to) continue;
    if (area.x - space > from) gaps.push({ from, to: area.x - space, face });
    from = Math.max(from, area.x + area.width + space);
  }
  if (from < face.to) gaps.push({ from, to: face.to, face });
  return gaps;
}

/** Evenly spread places on the free parts of all high walls. */
export function placesOn(room: Room, every: number, least = 18): (Gap & { x: number })[] {
  return room.faces
    .filter(face => face.height >= 34)
    .flatMap(face => gapsOf(room, face, 10))
    .filter(({ from, to }) => to - from >= least)
    .flatMap(gap => {
      const width = gap.to - gap.from;
      const count = Math.max(1, Math.round(width / every));
      return Array.from({ length: count }, (_, index) => ({
        ...gap,
        from: Math.round(gap.from + (index * width) / count),
        to: Math.round(gap.from + ((index + 1) * width) / count),
        x: Math.round(gap.from + ((index + 0.5) * width) / count),
      }));
    });
}

/** Little flags on a slack line. */
export function pennants(site: Site, from: number, to: number, top: number, colors: readonly Color[]): void {
  for (let x = from; x <= to; x++) {
    const way = (x - from) / (to - from);
    const y = Math.round(top + 20 * way * (1 - way) * ((to - from) / 50));
    site.set(x, y, 'ink');
    if ((x - from) % 7 !== 3 || x >= to - 3) continue;
    const color = colors[Math.floor((x - from) / 7) % colors.length];
    for (const [row, [left, width]] of [
      [2, 5],
      [2, 5],
      [1, 3],
      [0, 1],
    ].entries())
      site.box(x - left, y + 1 + row, width, 1, mix(color, 'plum', row ? 0.12 : 0.4));
  }
}

/** A framed window on the stars; some show a planet. */
export function starWindow(site: Site, { x, y, width, height }: Area, frame: readonly Color[], planet = true): void {
  const [light, middle, dark] = frame as readonly [Color, Color, Color];
  site.box(x - 3, y - 3, width + 6, height + 7, 'ink');
  site.box(x - 2, y - 2, width + 4, height + 4, middle).box(x - 2, y - 2, width + 4, 1, light);
  site.box(x - 2, y + height + 1, width + 4, 1, dark);
  const sky = new Canvas(width, height);
  drawDust(sky, { axis: height * 0.8, spread: 30, seed: x });
  drawStars(sky, random(`${x},${y}`), Math.ceil(width / 3));
  if (planet) {
    const [px, py] = [width * 0.74, height + 2];
    const tones: readonly Color[] = ['ice', 'aqua', 'teal', 'petrol', 'abyss'];
    for (const [step, color] of tones.entries())
      sky.fill(
        where((i, j) => {
          const [u, v] = [(i - px) / 17, (j - py) / 15];
          const shade = u + v;
          return u * u + v * v <= 1 && shade >= [-9, -0.72, -0.3, 0.1, 0.55][step];
        }),
        color,
      );
  }
  site.put(sky, x, y);
  for (let bar = 20; bar < width - 8; bar += 20)
    site.box(x + bar - 1, y, 2, height, middle).box(x + bar + 1, y, 1, height, 'ink');
  for (const [i, length] of [
    [4, 9],
    [7, 9],
    [25, 10],
  ] as const)
    if (i + length < width) for (let k = 0; k < length; k++) site.glow(x + i + length - k, y + 4 + k, 'ice', 0.28);
  site.box(x - 4, y + height + 2, width + 8, 2, light).box(x - 4, y + height + 4, width + 8, 1, dark);
}

interface ArchwayStyle {
  /** Light, middle and dark tone of the posts. */
  frame: readonly Color[];
  /** From the far end to the threshold. */
  floor: readonly Color[];
  /** From the sides to the far end. */
  wall: readonly Color[];
  /** How far from its left side the lamp is, as a part of the width. */
  lamp?: number;
  /** Whether the lamp stands on the floor, where it is at nobody's nose who talks in the doorway. Else it hangs. */
  stands?: boolean;
}

/** A way through a wall: a short corridor with a lamp to one side, where nobody who comes through wears it as a hat. */
export function archway(
  site: Site,
  { x, y, width, height: deepness }: Area,
  { frame: [light, middle, dark], floor, wall, lamp = 0.18, stands = false }: ArchwayStyle,
): void {
  const height = 33;
  const base = y + deepness;
  const top = base - height;
  site.box(x - 4, top - 5, width + 8, height + 5, 'ink').box(x - 3, top - 4, width + 6, height + 4, middle);
  site
    .box(x - 3, top - 4, width + 6, 1, light)
    .box(x - 3, top, 1, height, light)
    .box(x + width + 2, top, 1, height, dark);
  site.box(x, top - 1, width, 1, dark);
  const deep = 13;
  const far = Math.round(width * 0.22);
  for (let row = 0; row < height; row++) {
    for (let i = 0; i < width; i++) {
      const up = height - 1 - row;
      const side = Math.min(i, width - 1 - i);
      // The floor narrows towards the end; what is left beside it are the corridor's walls.
      const near = Math.max(0, 1 - up / deep);
      const onFloor = up < deep && side >= Math.round(far * (1 - near));
      const tone = onFloor
        ? toneOf(floor, near * (floor.length - 1), 1)
        : side < far && (row < 4 ? side < far - 3 + row : true)
          ? toneOf(wall, (side / far) * (wall.length - 1) * 0.8, 2)
          : wall.at(-1)!;
      site.set(x + i, top + row, row < 2 ? 'ink' : tone);
    }
  }
  const lampX = x + Math.floor(width * lamp);
  const lampY = stands ? base - 9 : top + 6;
  if (stands)
    site
      .box(lampX - 1, lampY - 2, 3, 1, 'ink')
      .set(lampX - 2, lampY - 1, 'ink')
      .set(lampX + 2, lampY - 1, 'ink');
  else site.box(lampX, top + 2, 1, 4, 'ink');
  site.box(lampX - 2, lampY, 5, 6, 'ink').box(lampX - 1, lampY + 1, 3, 4, 'honey');
  site.box(lampX, lampY + 2, 1, 2, 'white');
  site.halo([lampX + 0.5, lampY + 3], 13, 'amber', { strength: 0.4, rings: 3 });
}

/** A terminal in the wall, its screen dark: the lit one is a picture of its own. */
export function terminal(site: Site, x: number, y: number, width = 38): void {
  site
    .box(x - 1, y - 1, width + 2, 31, 'ink')
    .box(x, y, width, 29, 'iron')
    .box(x, y, width, 1, 'mist');
  site.box(x, y, 1, 29, 'fog').box(x + width - 1, y + 1, 1, 28, 'slate');
  site.box(x + 3, y + 3, width - 6, 15, 'ink').box(x + 4, y + 4, width - 8, 13, 'abyss');
  for (let k = 0; k < 7; k++) site.set(x + 6 + k, y + 13 - k, 'petrol').set(x + 9 + k, y + 13 - k, 'petrol');
  site.box(x + 6, y + 6, 3, 1, 'teal');
  site
    .box(x - 1, y + 20, width + 2, 1, 'ink')
    .box(x - 1, y + 21, width + 2, 5, 'fog')
    .box(x - 1, y + 21, width + 2, 1, 'mist');
  site.box(x - 1, y + 26, width + 2, 1, 'ink').box(x, y + 27, width, 3, 'slate');
  for (let k = 0; k < 9; k++) site.box(x + 3 + k * 3, y + 23, 2, 1, k === 6 ? 'honey' : 'slate');
  site.box(x + width - 6, y + 23, 3, 1, 'coral');
}

/** A wooden board on two nails, with a drawing in place of words. */
export function board(
  site: Site,
  { x, y, width, height }: Area,
  picture: (site: Site, x: number, y: number) => void,
): void {
  site.box(x - 1, y - 1, width + 2, height + 2, 'ink').box(x, y, width, height, 'clay');
  site.box(x, y, width, 1, 'sand').box(x, y + height - 1, width, 1, 'bark');
  for (let row = 6; row < height - 2; row += 6) site.box(x, y + row, width, 1, mix('clay', 'bark', 0.5));
  for (const nail of [x + 2, x + width - 3]) site.set(nail, y + 2, 'honey');
  picture(site, x + (width >> 1), y + (height >> 1));
}

/** Places along the open rim of a floor, so far apart and away from walls, ways out, and what lies there. */
export function rimOf(
  { floor, frame, exits, faces }: Room,
  every: number,
  taken: readonly (readonly [x: number, y: number])[] = [],
): (readonly [x: number, y: number])[] {
  const places: (readonly [number, number])[] = [];
  const fits = (x: number, y: number) =>
    places.every(([i, j]) => Math.hypot(i - x, j - y) >= every) &&
    taken.every(([i, j]) => Math.abs(i - x) > 30 || y < j - 12 || y > j + 22) &&
    exits.every(
      // Neither by a way out nor beyond it, where the planks fade.
      ({ area, way }) =>
        (x < area.x - (way === 'right' ? 30 : 14) && way !== 'left') ||
        (x > area.x + area.width + (way === 'left' ? 30 : 14) && way !== 'right') ||
        (y < area.y - 14 && way !== 'up') ||
        (y > area.y + area.height + 14 && way !== 'down'),
    ) &&
    faces.every(face => x < face.from - 6 || x > face.to + 6 || y < face.base - face.height || y > face.base + 14);
  for (let y = frame.y + 12; y < frame.y + frame.height - 4; y += 2)
    for (let x = frame.x + 8; x < frame.x + frame.width - 8; x += 2) {
      if (!floor.has(x, y) || floor.has(x, y + 2)) continue;
      if (fits(x, y)) places.push([x, y]);
    }
  for (let y = frame.y + 12; y < frame.y + frame.height - 4; y += 2)
    for (let x = frame.x + 8; x < frame.x + frame.width - 8; x += 2) {
      if (!floor.has(x, y) || (floor.has(x - 2, y) && floor.has(x + 2, y))) continue;
      if (fits(x, y)) places.push([x, y]);
    }
  return places;
}

/** A knee-high lamp at the rim of the floor. */
export function bollard(
  { site }: Room,
  [x, y]: readonly [number, number],
  light: Color = 'aqua',
  metal: readonly [Color, Color] = ['copper', 'rust'],
): void {
  site
    .box(x - 3, y - 9, 6, 12, 'ink')
    .box(x - 2, y - 2, 4, 4, metal[1])
    .box(x - 2, y - 2, 1, 4, metal[0]);
  site
    .box(x - 2, y - 7, 4, 5, light)
    .box(x - 1, y - 6, 2, 3, 'white')
    .box(x - 3, y - 9, 6, 2, metal[0])
    .box(x - 1, y - 11, 2, 2, metal[1]);
  site.halo([x, y - 5], 10, light, { strength: 0.22, rings: 2 });
}

/** Lights of other rafts, wherever the room leaves space for them, and whatever else there is in its sky. */
export function farRafts({ site, floor, frame, key }: Room, taking?: Area): void {
  const chance = random(`rafts ${key}`);
  const clear = (x: number, y: number, width: number, up: number, down: number) => {
    if (taking) {
      const { x: left, y: top, width: across, height } = taking;
      if (x + width > left && x - width < left + across && y + 14 > top && y - 14 < top + height) return false;
    }
    for (let j = -up; j <= down; j += 6)
      for (let i = -width; i <= width; i += 6) if (floor.has(x + i, y + j)) return false;
    return true;
  };
  const area = frame.width * frame.height;
  const taken: [number, number][] = [];
  const apart = (x: number, y: number, distance: number) =>
    taken.every(([i, j]) => Math.hypot(i - x, (j - y) * 1.3) > distance);
  const houses: readonly (readonly House[])[] = [
    ['dome', 'tree'],
    ['gable'],
    ['tree', 'kettle'],
    ['tower'],
    ['dome'],
    ['gable', 'tree'],
  ];
  for (let attempt = 0; attempt < area / 2600; attempt++) {
    const x = chance.int(frame.x + 24, frame.x + frame.width - 40);
    const y = chance.int(frame.y + 24, frame.y + frame.height - 18);
    if (!apart(x, y, 90) || !clear(x + 12, y, 42, 30, 66)) continue;
    taken.push([x, y]);
    drawIsle(site.canvas, x - frame.x, y - frame.y, chance.pick(houses), 0.38 + chance() * 0.16);
  }
  for (let attempt = 0; attempt < area / 1500; attempt++) {
    const x = chance.int(frame.x + 5, frame.x + frame.width - 5);
    const y = chance.int(frame.y + 6, frame.y + frame.height - 6);
    if (!apart(x, y, 44) || !clear(x, y, 12, 30, 58)) continue;
    taken.push([x, y]);
    drawFarLight(site.canvas, x - frame.x, y - frame.y);
  }
}

/** Two cables along a wall, with clips, and a box in which they end. */
export function cables(site: Site, from: number, to: number, y: number): void {
  for (let x = from; x < to; x++) {
    const sag = Math.round(Math.sin(((x - from) / 22) * Math.PI) ** 2 * 2);
    site
      .set(x, y + sag, 'teal')
      .set(x, y + 1 + sag, 'abyss')
      .set(x, y + 4 + (sag >> 1), 'copper')
      .set(x, y + 5 + (sag >> 1), 'ink');
    if ((x - from) % 22 === 0) site.box(x - 1, y - 1, 3, 8, 'ink').box(x, y, 1, 6, 'fog');
  }
}

/** Roots that have found a way through the joints. */
export function roots(site: Site, from: number, to: number, top: number, seed: string): void {
  const chance = random(seed);
  for (let x = from + 3; x < to - 2; x += chance.int(5, 11)) {
    const length = chance.int(5, 17);
    let [at, side] = [x, chance.pick([-1, 1])];
    for (let down = 0; down < length; down++) {
      if (chance.chance(0.3)) at += side;
      if (chance.chance(0.15)) side = -side;
      site.set(at, top + down, down < 3 ? 'clay' : 'bark').set(at + 1, top + down, 'ink');
    }
  }
}

/** An arrow in chalk, for whoever is new here. */
export function chalkArrow(site: Site, x: number, y: number, way: -1 | 1, color: Color = 'mint'): void {
  const ink = mix(color, 'plum', 0.25);
  for (let i = -6; i < 5; i++)
    site.set(x + i * way, y + (i & 2 ? 0 : 0), ink).set(x + i * way, y + 1, mix(ink, 'plum', 0.3));
  for (let k = 0; k < 5; k++) site.set(x + (6 - k) * way, y - k, ink).set(x + (6 - k) * way, y + 1 + k, ink);
}

/** A round clock, a plate, a shield: something round on a wall. */
export const disc = (radius: number, rim: Color, face: Color): Canvas =>
  new Canvas(radius * 2 + 2, radius * 2 + 2)
    .fill(ellipse(radius + 1, radius + 1, radius + 1), 'ink')
    .fill(ellipse(radius + 1, radius + 1, radius), rim)
    .fill(ellipse(radius + 1, radius + 1, radius - 2), face)
    .fill(box(radius, radius - 3, 1, 4), 'ink')
    .fill(box(radius, radius, 3, 1), 'ink');
