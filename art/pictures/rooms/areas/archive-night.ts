import { box, Canvas, type Color, ellipse, mix, rope } from '#art/kit';
import { chanceAt, clouds, glow, halo } from '../../sky';
import type { Area } from '../region';

// The one memory in which nothing is broken: a meadow by a lake on another planet, and nobody awake but those who look
// up. Whoever stands on the shore is dark against the water, in which the moon lies.

const SHORE = { far: 100, near: 123 } as const;
const MOON = { x: 160, y: 46, radius: 13 } as const;

/** Flat bands, lighter towards the ground, as it is where there is air. */
const air: readonly Color[] = [
  'abyss',
  mix('abyss', 'navy', 0.6),
  'navy',
  mix('navy', 'cobalt', 0.35),
  mix('cobalt', 'violet', 0.5),
  mix('violet', 'orchid', 0.4),
];

function sky(c: Canvas): void {
  for (let y = 0; y < SHORE.far; y++)
    for (let x = 0; x < c.width; x++) {
      const height = (y / SHORE.far) ** 1.7 + (clouds(x / 70, y / 16, 3) - 0.5) * 0.3;
      c.set(x, y, air[Math.max(0, Math.min(air.length - 1, Math.floor(height * air.length)))]);
    }
  for (let y = 2; y < SHORE.far - 16; y += 5)
    for (let x = 2; x < c.width; x += 7) {
      const chance = chanceAt(x, y, 31);
      if (chance > 0.22 - y / 600) continue;
      const [i, j] = [x + Math.floor(chance * 30), y + Math.floor(chance * 20)];
      c.set(i, j, chance < 0.04 ? 'white' : chance < 0.1 ? 'ice' : 'sky');
      if (chance < 0.02)
        for (const [u, v] of [
          [1, 0],
          [-1, 0],
          [0, 1],
          [0, -1],
        ] as const)
          glow(c, i + u, j + v, 'ice', 0.5);
    }
  const { radius, x, y } = MOON;
  halo(c, [x, y], radius + 20, 'ice', { rings: 3, strength: 0.3 });
  c.part(['sand', 'cream', 'white'], ellipse(x, y, radius, radius), { depth: 3 }).fill(
    [ellipse(x - 4, y + 3, 3, 2.4), ellipse(x + 5, y - 3, 2.4, 2), ellipse(x + 3, y + 6, 1.6, 1.2)],
    mix('cream', 'sand', 0.6),
  );
}

/** Hills on the other side, along which a train may pass, and their trees. */
function farShore(c: Canvas): void {
  for (let x = 0; x < c.width; x++) {
    const rise = (x - MOON.x) / 160;
    const hill = 5 + rise * rise * 13 + Math.sin(x / 23) * 2 + Math.sin(x / 7) + (chanceAt(x >> 1, 2, 6) > 0.7 ? 2 : 0);
    for (let y = SHORE.far - Math.round(hill); y < SHORE.far; y++)
      c.set(x, y, y > SHORE.far - 3 ? 'ink' : mix('abyss', 'pine', 0.4));
  }
}

/** Still water: the sky upside down, and a road of light that ends at the feet of whoever looks at it. */
function lake(c: Canvas): void {
  const deep = SHORE.near + 6 - SHORE.far;
  for (let y = SHORE.far; y < SHORE.near + 6; y++)
    for (let x = 0; x < c.width; x++) {
      const near = (y - SHORE.far) / deep;
      const away = Math.abs(x - MOON.x) / (26 + near * 46);
      const ripple = chanceAt((x + y * 3) >> 3, y, 9);
      const still = mix(mix('cobalt', 'violet', 0.4), 'navy', Math.min(1, near * 0.7 + Math.abs(x - MOON.x) / 300));
      const bright: Color = away < 0.4 ? (ripple > 0.35 ? 'white' : 'ice') : ripple > 0.4 + away * 0.35 ? 'ice' : 'sky';
      c.set(x, y, away < 1 && ripple > away * 0.9 - 0.1 ? bright : ripple > 0.9 ? mix(still, 'sky', 0.4) : still);
    }
}

/** Where the grass begins. */
const bank = (x: number): number => SHORE.near + Math.round(Math.sin(x / 31) * 2 - ((x - MOON.x) / 130) ** 2 * 5);

/** A few blades that lean apart. Their tips catch the moon. */
function tuft(c: Canvas, x: number, y: number, near: number): void {
  const blades = 3 + Math.round(chanceAt(x, y, 5) * 3);
  const lit = Math.max(0, 1 - Math.abs(x - MOON.x) / 190) * (1 - near * 0.9);
  for (let blade = 0; blade < blades; blade++) {
    const side = blade - (blades - 1) / 2;
    const high = Math.round((4 + near * 9) * (1 - Math.abs(side) * 0.16) + chanceAt(x + blade, y, 6) * 3);
    for (let up = 0; up < high; up++) {
      const share = up / high;
      const tone = share > 0.7 ? mix('moss', 'mint', lit * 0.6) : mix('pine', 'moss', 0.25 + lit * 0.5);
      c.set(x + Math.round(side * (1 + near + share * share * 2)), y - up, mix(tone, 'ink', Math.min(0.7, near * 0.8)));
    }
  }
}

function meadow(c: Canvas): void {
  const { height, width } = c;
  const deep = height - SHORE.near;
  for (let x = 0; x < width; x++)
    for (let y = bank(x); y < height; y++) {
      const near = (y - SHORE.near) / deep;
      const swell = clouds(x / 46, y / 13, 8);
      c.set(x, y, mix(mix('pine', 'moss', swell > 0.56 ? 0.22 : swell > 0.44 ? 0.1 : 0), 'ink', 0.18 + near * 0.6));
    }
  for (let y = 0; y < deep + 12; y += 2)
    for (let x = -4; x < width + 4; x += 4) {
      const chance = chanceAt(x, y, 14);
      const near = y / deep;
      const place = [x + Math.round(chance * 70) - 2, bank(Math.max(0, x)) + 2 + y] as const;
      // Along the water it grows close together.
      if (chance < (y < 3 ? 0.5 : 0.1)) tuft(c, place[0] - Math.round(chance * 66), place[1], near);
      // Daisies, shut until the morning.
      else if (chance > 0.988 && near < 0.8)
        c.fill(box(x, place[1] - 3, 2, 2), mix('white', 'ink', near * 0.6)).fill(box(x, place[1] - 1, 1, 3), 'pine');
    }
}

/** Reeds on both sides, through which one looks. */
function reeds(c: Canvas): void {
  for (const [x, y, high, lean] of [
    [8, 150, 62, 5],
    [17, 156, 78, 2],
    [27, 152, 50, 7],
    [36, 158, 38, 4],
    [292, 157, 44, -6],
    [301, 152, 70, -3],
    [311, 158, 56, -6],
  ] as const)
    c.fill(
      rope([
        [x, y, 1],
        [x + lean * 0.3, y - high / 2, 0.8],
        [x + lean, y - high, 0.6],
      ]),
      'ink',
    ).fill(ellipse(x + lean * 0.9, y - high + 4, 1.8, 5), mix('bark', 'ink', 0.5));
}

export function night({ height, width }: Area): Canvas {
  const c = new Canvas(width, height);
  sky(c);
  farShore(c);
  lake(c);
  meadow(c);
  reeds(c);
  return c;
}
