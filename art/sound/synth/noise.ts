/** Even noise from -1 to 1 that is the same in every build. */
export class Noise {
  private state: number;

  constructor(seed = 1) {
    this.state = (Math.imul(seed, 0x9e3779b1) ^ 0x5bd1e995) | 1;
  }

  next(): number {
    let x = this.state;
    x ^= x << 13;
    x ^= x >>> 17;
    x ^= x << 5;
    this.state = x;
    return x / 0x80000000;
  }

  /** An even draw between two limits. */
  between(low: number, high: number): number {
    return low + (high - low) * (this.next() * 0.5 + 0.5);
  }
}
