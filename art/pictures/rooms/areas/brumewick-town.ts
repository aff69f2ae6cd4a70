import { mix } from '#art/kit';
import { drawHouse } from '../../props/houses';
import { chanceAt, clouds, drawLampLine } from '../../sky';
import type { Room } from '../painter';
import type { Site } from '../site';
import type { Sight } from './brumewick-forest';

// What has been laid out on the ground of the town, and what lies below it.

/** Streets further down: roofs in the fog, somebody at home under each, and lamps from one chimney to the next. */
export const lowerTown: Sight = (site, left, foot) => {
  const { canvas, frame } = site;
  const air = mix('navy', 'lilac', 0.2);
  const depth = mix('navy', 'ink', 0.45);
  // The fog grows thicker towards their street, in banks.
  for (let x = left - 44; x < left + 224; x++)
    for (let y = foot - 150; y < foot + 20; y++) {
      const thick = (y - foot + 150) / 30 + clouds(x / 46, y / 9, 6) * 1.8 - 1.2;
      if (thick > 0) site.set(x, y, mix(depth, air, Math.min(1, Math.ceil(thick) / 4)));
    }
  for (const [x, up, size, near, house] of [
    [104, 52, [68, 66], 0.6, { wall: 30, roof: 24, ridge: 26, chimney: 16, panes: [{ x: 14 }, { x: 38 }] }],
    [2, 34, [84, 84], 0.78, { wall: 34, roof: 30, ridge: 30, chimney: 58, panes: [{ x: 18 }, { x: 48 }] }],
    [78, 0, [96, 88], 0.92, { wall: 38, roof: 32, ridge: 40, chimney: 20, panes: [{ x: 20 }, { x: 58 }] }],
  ] as const) {
    const picture = drawHouse({ size, ...house });
    const top = foot - up - picture.height;
    for (let j = 0; j < picture.height; j++)
      for (let i = 0; i < picture.width; i++) {
        const color = picture.get(i, j);
        // Its foot is lost in the fog.
        const clear = near * Math.min(1, Math.ceil((1.25 - j / picture.height) * 6) / 5);
        if (color) site.set(left + x + i, top + j, mix(air, color, clear));
      }
  }
  const at = (x: number, up: number) => [left + x - frame.x, foot - up - frame.y] as const;
  drawLampLine(canvas, at(62, 112), at(98, 82), { sag: 5, every: 9 });
  drawLampLine(canvas, at(-16, 108), at(58, 112), { sag: 6, every: 9 });
  drawLampLine(canvas, at(102, 82), at(202, 104), { sag: 6, every: 9 });
};

type Oval = readonly [x: number, y: number, rx: number, ry: number];

/** Calls for every place in an oval, with how far it is from the middle, from 0 to 1, and the way there. */
function within([cx, cy, rx, ry]: Oval, paint: (x: number, y: number, far: number, angle: number) => void): void {
  for (let y = Math.ceil(cy - ry); y <= cy + ry; y++)
    for (let x = Math.ceil(cx - rx); x <= cx + rx; x++) {
      const [i, j] = [(x - cx) / rx, (y - cy) / ry];
      const far = Math.hypot(i, j);
      if (far <= 1) paint(x, y, far, Math.atan2(j, i) / (2 * Math.PI) + 0.5);
    }
}

/** Stones in rings, swept, so that people stand there. */
export function paving({ site }: Room, area: Oval): void {
  const rings = Math.round(area[3] / 7);
  within(area, (x, y, far, angle) => {
    const ring = Math.min(rings - 1, Math.floor(far * rings));
    const stones = 5 + ring * 7;
    const around = angle * stones + (ring % 2) / 2;
    const isJoint = far * rings - ring > 0.84 || around - Math.floor(around) < 0.05 + 0.1 / (ring + 1);
    if (isJoint) site.tint(x, y, 'navy', 0.34);
    else {
      const tone = chanceAt(ring, Math.floor(around) % stones, 8);
      site.tint(x, y, tone > 0.5 ? 'mist' : 'navy', Math.abs(tone - 0.5) * 0.34);
    }
  });
}

/** A frozen pond with the marks of skates, and a hole where somebody saws blocks out of it. */
export function pond({ site }: Room, area: Oval): void {
  const [cx, cy, rx, ry] = area;
  within(area, (x, y, far) => {
    if (far > 0.93) site.set(x, y, y > cy ? 'white' : mix('navy', 'cobalt', 0.4));
    else {
      const gleam = clouds((x + y * 2) / 26, y / 30, 17);
      site.set(x, y, mix(mix('cobalt', 'sky', 0.5), gleam > 0.56 ? 'ice' : 'lilac', gleam > 0.56 ? 0.45 : 0.3));
    }
  });
  for (const [left, top, width, bend] of [
    [-0.6, -0.2, 0.8, 0.3],
    [-0.5, 0.2, 0.9, -0.3],
    [-0.2, -0.45, 0.7, 0.2],
  ] as const)
    for (let step = 0; step < width * rx; step++) {
      const way = step / (width * rx);
      site.tint(
        Math.round(cx + left * rx + step),
        Math.round(cy + (top + bend * Math.sin(way * Math.PI)) * ry),
        'white',
        0.6,
      );
    }
  hole(site, Math.round(cx + rx * 0.42), Math.round(cy + ry * 0.1));
}

function hole(site: Site, x: number, y: number): void {
  site
    .box(x - 1, y - 1, 18, 9, 'white')
    .box(x, y, 16, 7, 'abyss')
    .box(x, y, 16, 2, 'ink');
  for (const [i, j] of [
    [20, 3],
    [27, 6],
  ] as const)
    site
      .box(x + i - 1, y + j - 6, 9, 8, 'ink')
      .box(x + i, y + j - 5, 7, 6, 'sky')
      .box(x + i, y + j - 5, 7, 2, 'white');
}
