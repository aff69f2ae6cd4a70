import { Canvas, mix } from '#art/kit';
import { chanceAt, clouds, glow } from '../../sky';
import type { Area } from '../region';

// The one memory in which nothing is broken: a meadow on another planet, and nobody awake but those who look up.

const HORIZON = 104;

/** A sky that gets lighter towards the ground, as it does where there is air. */
function sky(c: Canvas): void {
  for (let y = 0; y < HORIZON; y++)
    for (let x = 0; x < c.width; x++) {
      const height = y / HORIZON + (clouds(x / 60, y / 14, 3) - 0.5) * 0.22;
      c.set(x, y, height > 0.86 ? mix('navy', 'petrol', 0.5) : height > 0.6 ? mix('abyss', 'navy', 0.7) : 'abyss');
    }
  for (let y = 2; y < HORIZON - 14; y += 5)
    for (let x = 2; x < c.width; x += 7) {
      const chance = chanceAt(x, y, 31);
      if (chance > 0.16 + y / 500) continue;
      const [i, j] = [x + Math.floor(chance * 30), y + Math.floor(chance * 20)];
      c.set(i, j, chance < 0.03 ? 'white' : chance < 0.08 ? 'ice' : 'fog');
      if (chance < 0.015)
        for (const [u, v] of [
          [1, 0],
          [-1, 0],
          [0, 1],
          [0, -1],
        ] as const)
          glow(c, i + u, j + v, 'ice', 0.5);
    }
}

/** Hills, and before them grass, its blades longer the nearer they are. */
function meadow(c: Canvas): void {
  for (let x = 0; x < c.width; x++) {
    const hill = HORIZON - 8 - Math.round(Math.sin(x / 47 + 1) * 6 + Math.sin(x / 19) * 2);
    for (let y = hill; y < HORIZON + 8; y++) c.set(x, y, mix('ink', 'pine', 0.4));
  }
  for (let y = HORIZON; y < c.height; y++)
    for (let x = 0; x < c.width; x++) {
      const tuft = chanceAt(x >> 1, y >> 2, 12);
      const near = (y - HORIZON) / (c.height - HORIZON);
      c.set(x, y, tuft > 0.82 ? mix('pine', 'moss', 0.6 - near * 0.5) : tuft < 0.25 ? mix('ink', 'pine', 0.6) : 'pine');
    }
  for (let y = HORIZON + 2; y < c.height; y += 6)
    for (let x = (y * 5) % 7; x < c.width; x += 9) {
      const chance = chanceAt(x, y, 14);
      const tall = 2 + Math.round(chance * (2 + (y - HORIZON) / 16));
      for (let up = 0; up < tall; up++)
        c.set(x + (up > tall / 2 ? 1 : 0), y - up, mix('moss', 'ink', 0.25 + (y - HORIZON) / 260));
    }
}

export function night({ height, width }: Area): Canvas {
  const c = new Canvas(width, height);
  sky(c);
  meadow(c);
  return c;
}
