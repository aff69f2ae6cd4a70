import type { Region } from './region';

/** An oval of light on the ground, brightest in its middle. */
export interface Spot {
  x: number;
  y: number;
  rx: number;
  ry: number;
  strength: number;
  /** Turns the ground towards honey, not only lighter. */
  warm?: boolean;
  /** Falls on the wall behind a lamp and not on the ground. */
  wall?: boolean;
}

/** What falls on a place from all lamps of a room. A floor asks once for each of its pieces. */
export class Light {
  /** How many places of the floor lie above and left of each. */
  readonly #sums: Int32Array;

  /**
   * @param open what the middle of a wide floor gets without any lamp
   * @param gloom how dark it is at a place, from 0 to 1
   */
  constructor(
    readonly spots: readonly Spot[],
    readonly ground: Region,
    readonly open: number,
    readonly gloom: (x: number, y: number) => number = () => 0,
  ) {
    const { width, height } = ground.area;
    this.#sums = new Int32Array((width + 1) * (height + 1));
    for (let y = 0; y < height; y++) {
      let row = 0;
      for (let x = 0; x < width; x++) {
        row += ground.bits[y * width + x];
        this.#sums[(y + 1) * (width + 1) + x + 1] = this.#sums[y * (width + 1) + x + 1] + row;
      }
    }
  }

  at(x: number, y: number): number {
    let light = this.open * this.#wideness(x, y);
    for (const spot of this.spots) if (!spot.wall) light += spot.strength * fall(spot, x, y);
    return Math.min(1.3, light) * (1 - this.gloom(x, y));
  }

  /** The same for a place on a wall, given by the floor before it. */
  onWall(x: number, base: number, up: number): number {
    let light = this.at(x, base) * 0.25;
    for (const spot of this.spots) if (spot.wall) light += spot.strength * fall(spot, x, base - up);
    return Math.min(1.3, light) * (1 - this.gloom(x, base) * 0.6);
  }

  /** The share of floor round a place: little at the rim of a room and in corridors. */
  #wideness(x: number, y: number): number {
    const { x: left, y: top, width, height } = this.ground.area;
    const [from, to] = [x - 64, x + 64].map(at => Math.max(0, Math.min(width, Math.round(at) - left))) as [
      number,
      number,
    ];
    const [above, below] = [y - 44, y + 44].map(at => Math.max(0, Math.min(height, Math.round(at) - top))) as [
      number,
      number,
    ];
    const sum = (i: number, j: number) => this.#sums[j * (width + 1) + i];
    return (sum(to, below) - sum(from, below) - sum(to, above) + sum(from, above)) / (128 * 88);
  }

  /** How honey-colored it is there, in thirds. */
  warmthAt(x: number, y: number): number {
    let warmth = 0;
    for (const spot of this.spots) if (spot.warm) warmth = Math.max(warmth, fall(spot, x, y) * spot.strength);
    return Math.min(1, Math.ceil(warmth * 3 - 0.4) / 3);
  }
}

function fall({ x, y, rx, ry }: Spot, px: number, py: number): number {
  const [u, v] = [(px - x) / rx, (py - y) / ry];
  return Math.max(0, 1 - u * u - v * v);
}
