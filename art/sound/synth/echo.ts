/*
 * Mixes fading repeats into a signal in place, using one circular delay line whose position and
 * smoothing state carry over from one `run` to the next.
 */
import type { Processor } from './processor';

/** Repeats that grow duller, added to the sound. */
export class Echo implements Processor {
  private readonly line: Float32Array;
  private place = 0;
  private dull = 0;

  constructor(
    rate: number,
    seconds: number,
    private readonly level: number,
    private readonly feedback = 0.35,
  ) {
    this.line = new Float32Array(Math.max(1, Math.round(seconds * rate)));
  }

  run(samples: Float32Array): void {
    const { line, level, feedback } = this;
    let { place, dull } = this;
    for (let i = 0; i < samples.length; i++) {
      // This cell was written one full line length ago, so it must be read before being
      // overwritten.
      dull += 0.45 * (line[place] - dull);
      const dry = samples[i];
      line[place] = dry + dull * feedback;
      samples[i] = dry + dull * level;
      if (++place === line.length) place = 0;
    }
    this.place = place;
    this.dull = dull;
  }
}
