import { Filter } from './filter';
import type { Processor } from './processor';

/** A delay that repeats a sound without changing its color, so that a click turns into a small cloud. */
class Smear implements Processor {
  private readonly line: Float32Array;
  private place = 0;

  constructor(
    length: number,
    private readonly feedback: number,
  ) {
    this.line = new Float32Array(length);
  }

  run(samples: Float32Array): void {
    const { line, feedback } = this;
    let { place } = this;
    for (let i = 0; i < samples.length; i++) {
      const old = line[place];
      const now = samples[i] - feedback * old;
      line[place] = now;
      samples[i] = old + feedback * now;
      if (++place === line.length) place = 0;
    }
    this.place = place;
  }
}

/** A room without direct sound: eight delays that feed one another. `seconds` is the time to -60 dB. */
export class Room implements Processor {
  private readonly before: readonly Processor[];
  private readonly lines: readonly Float32Array[];
  private readonly gains: readonly number[];
  private readonly places = new Int32Array(8);
  private readonly dull = new Float64Array(8);

  constructor(
    rate: number,
    seconds: number,
    private readonly damping = 0.35,
  ) {
    const size = 0.45 + 0.2 * Math.min(seconds, 3);
    const long = (milliseconds: number) => Math.round((milliseconds * rate) / 1000);
    this.before = [
      new Filter('high', rate, 180),
      new Smear(long(4.77), 0.72),
      new Smear(long(3.6), 0.72),
      new Smear(long(12.7), 0.6),
      new Smear(long(9.3), 0.6),
    ];
    this.lines = [29.7, 34.1, 37.9, 42.3, 47.1, 53.9, 59.3, 67.7].map(ms => new Float32Array(long(ms * size)));
    this.gains = this.lines.map(line => 10 ** ((-3 * line.length) / (rate * seconds * 1.15)));
  }

  /**
   * Replaces what is sent into the room by what comes back from its walls. `side` gets what the left ear hears more of it
   * than the right one.
   */
  run(samples: Float32Array, side = new Float32Array(samples.length)): void {
    for (const step of this.before) step.run(samples);
    const { lines, gains, places, dull, damping } = this;
    const out = new Float64Array(8);
    for (let i = 0; i < samples.length; i++) {
      for (let n = 0; n < 8; n++) {
        const heard = lines[n][places[n]];
        const mellow = dull[n] + (1 - damping) * (heard - dull[n]);
        dull[n] = mellow;
        out[n] = mellow * gains[n];
      }
      const a = out[0] + out[1];
      const b = out[2] + out[3];
      const c = out[4] + out[5];
      const d = out[6] + out[7];
      const send = samples[i];
      const spread = (a + b + c + d) * 0.25;
      for (let n = 0; n < 8; n++) {
        const line = lines[n];
        // Every delay hears all others and itself turned round, which loses no energy.
        line[places[n]] = out[n] - spread + (n & 1 ? -send : send);
        if (++places[n] === line.length) places[n] = 0;
      }
      samples[i] = (a - b + c - d) * 0.35;
      side[i] = (a + b - c - d) * 0.35;
    }
  }
}
