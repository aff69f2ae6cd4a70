/** An upright box in a room's coordinates. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Places of a room that have something in common, one byte each. */
export class Region {
  readonly bits: Uint8Array;

  constructor(readonly area: Area) {
    this.bits = new Uint8Array(area.width * area.height);
  }

  has(x: number, y: number): boolean {
    const { x: left, y: top, width, height } = this.area;
    return (
      x >= left && y >= top && x < left + width && y < top + height && this.bits[(y - top) * width + x - left] === 1
    );
  }

  /** Adds or takes away a box. */
  mark({ x, y, width, height }: Area, value = 1): this {
    const { area } = this;
    const from = Math.max(0, x - area.x);
    const to = Math.min(area.width, x + width - area.x);
    const bottom = Math.min(area.height, y + height - area.y);
    if (from < to)
      for (let row = Math.max(0, y - area.y); row < bottom; row++)
        this.bits.fill(value, row * area.width + from, row * area.width + to);
    return this;
  }

  /** What is in this or in another region of the same area. */
  with(other: Region): Region {
    const both = new Region(this.area);
    this.bits.forEach((set, index) => {
      both.bits[index] = set || other.bits[index] ? 1 : 0;
    });
    return both;
  }

  /** What isn't in another region of the same area. */
  without(other: Region): Region {
    const rest = new Region(this.area);
    this.bits.forEach((set, index) => {
      rest.bits[index] = set && !other.bits[index] ? 1 : 0;
    });
    return rest;
  }

  /** The region with everything that a box around its places covers: so far left, up, right and down. */
  grown(left: number, up: number, right: number, down: number): Region {
    const across = new Region(this.area);
    const { width, height } = this.area;
    for (let y = 0; y < height; y++) spread(this.bits, across.bits, y * width, 1, width, left, right);
    const grown = new Region(this.area);
    for (let x = 0; x < width; x++) spread(across.bits, grown.bits, x, width, height, up, down);
    return grown;
  }
}

/** One row or column of the growing: each set place also sets so many before and after it. */
function spread(
  source: Uint8Array,
  target: Uint8Array,
  start: number,
  step: number,
  count: number,
  before: number,
  after: number,
): void {
  let reach = -1;
  for (let at = 0, ahead = 0; at < count; at++) {
    for (; ahead < count && ahead <= at + before; ahead++)
      if (source[start + ahead * step]) reach = Math.max(reach, ahead + after);
    if (at <= reach) target[start + at * step] = 1;
  }
}
