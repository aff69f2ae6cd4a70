import { Canvas, type Color, mix, toneOf } from '#art/kit';
import { chanceAt, type HaloOptions, halo } from '../sky';

// A shop is a wall behind a keeper. Only its upper half shows: the text boxes are the counter.

export const [width, height] = [320, 240];

/** A lamp on the wall: where it hangs and how far it reaches. */
export interface Lamp {
  x: number;
  y: number;
  reach: number;
  strength?: number;
}

const lightOf =
  (lamps: readonly Lamp[]) =>
  (x: number, y: number): number =>
    lamps.reduce(
      (sum, lamp) =>
        sum +
        (lamp.strength ?? 1) * Math.max(0, 1 - ((x - lamp.x) / lamp.reach) ** 2 - ((y - lamp.y) / lamp.reach) ** 2),
      0,
    );

interface WallOptions {
  /** From the dark corners to the light of a lamp. */
  ramp: readonly Color[];
  lamps: readonly Lamp[];
  /** Size of a piece; every second column or row of pieces is set off by half. */
  piece: readonly [width: number, height: number];
  /** Boards stand, bricks and tiles lie. */
  upright?: boolean;
  least?: number;
}

/** A wall in pieces, each in the one tone that falls on its middle. */
export function wall({ ramp, lamps, piece: [wide, high], upright = false, least = 0.3 }: WallOptions): Canvas {
  const c = new Canvas(width, height);
  const light = lightOf(lamps);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const [column, row] = upright
        ? [Math.floor(x / wide), Math.floor((y + chanceAt(Math.floor(x / wide), 3) * high) / high)]
        : [Math.floor((x + (Math.floor(y / high) % 2) * (wide / 2)) / wide), Math.floor(y / high)];
      const left = upright ? column * wide : column * wide - (row % 2) * (wide / 2);
      const top = upright ? row * high - Math.floor(chanceAt(column, 3) * high) : row * high;
      const tone =
        least +
        Math.min(1.1, light(left + wide / 2, top + high / 2)) * (ramp.length - 1 - least) +
        (chanceAt(column, row, 9) - 0.5) * 0.3;
      const [i, j] = [x - left, y - top];
      const edge = i >= wide - 1 || j >= high - 1 ? -0.6 : i < 1 || j < 1 ? 0.2 : 0;
      c.set(x, y, toneOf(ramp, tone + edge));
    }
  }
  return c;
}

/** A lamp with its cord and its light. */
export function hang(c: Canvas, lamp: Canvas, { x, y }: Lamp, color: Color = 'amber', options: HaloOptions = {}): void {
  for (let j = 0; j < y - lamp.height / 2; j++) c.set(x, j, 'ink').set(x - 1, j, mix('copper', 'ink', 0.5));
  c.put(lamp, Math.round(x - lamp.width / 2), Math.round(y - lamp.height / 2));
  halo(c, [x, y], 24, color, { strength: 0.25, ...options });
}
