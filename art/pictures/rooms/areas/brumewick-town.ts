import { mix } from '#art/kit';
import { chanceAt, clouds } from '../../sky';
import type { Room } from '../painter';
import type { Site } from '../site';

// What has been laid out on the ground of the town.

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
