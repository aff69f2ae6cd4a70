/**
 * Splits a signal into low, band and high parts sample by sample, carrying two state values across
 * calls and retunings, and keeps the chosen part.
 */
export type FilterKind = 'low' | 'band' | 'high';

/** A two-pole filter that may be retuned while it runs without a click. */
export class Filter {
  private a = 0;
  private b = 0;
  private g = 0;
  private k = 1;

  constructor(
    private readonly kind: FilterKind,
    private readonly rate: number,
    hz: number,
    resonance = 0.7,
  ) {
    this.tune(hz, resonance);
  }

  tune(hz: number, resonance = 1 / this.k): void {
    // The cap keeps the tangent finite, since it blows up at half the rate: 30000 Hz at a rate of
    // 44100 is tuned as 21609 Hz.
    this.g = Math.tan(Math.PI * Math.min(hz / this.rate, 0.49));
    this.k = 1 / resonance;
  }

  /** Filters a stretch in place. */
  run(samples: Float32Array, from = 0, to = samples.length): void {
    const { g, k, kind } = this;
    const a1 = 1 / (1 + g * (g + k));
    const a2 = g * a1;
    const a3 = g * a2;
    let { a, b } = this;
    for (let i = from; i < to; i++) {
      const x = samples[i];
      const c = x - b;
      const band = a1 * a + a2 * c;
      const low = b + a2 * a + a3 * c;
      a = 2 * band - a;
      b = 2 * low - b;
      samples[i] = kind === 'low' ? low : kind === 'band' ? band * k : x - k * band - low;
    }
    this.a = a;
    this.b = b;
  }
}
