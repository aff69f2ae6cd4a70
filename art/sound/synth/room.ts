import { Filter } from './filter';
import type { Processor } from './processor';

/** A room without direct sound: eight delays that feed one another. `seconds` is the time to -60 dB. */
export class Room implements Processor {
  private readonly lines: Float32Array[];
  private readonly gains: number[];
  private readonly places = new Int32Array(8);
  private readonly dull = new Float64Array(8);
  private readonly rumble: Filter;

  constructor(
    rate: number,
    readonly seconds: number,
    private readonly damping = 0.35,
  ) {
    const size = 0.55 + 0.2 * Math.min(seconds, 3);
    const milliseconds = [29.7, 34.1, 37.9, 42.3, 47.1, 53.9, 59.3, 67.7];
    this.lines = milliseconds.map(ms => new Float32Array(Math.round((ms * size * rate) / 1000)));
    this.gains = this.lines.map(line => 10 ** ((-3 * line.length) / (rate * seconds)));
    this.rumble = new Filter('high', rate, 180);
  }

  /** Replaces what is sent into the room by what comes back from its walls. */
  run(samples: Float32Array): void {
    this.rumble.run(samples);
    const { lines, gains, places, dull, damping } = this;
    const out = new Float64Array(8);
    for (let i = 0; i < samples.length; i++) {
      let all = 0;
      for (let n = 0; n < 8; n++) {
        const heard = lines[n][places[n]];
        const mellow = dull[n] + (1 - damping) * (heard - dull[n]);
        dull[n] = mellow;
        out[n] = mellow * gains[n];
        all += out[n];
      }
      const send = samples[i];
      const spread = all * 0.25;
      let heard = 0;
      for (let n = 0; n < 8; n++) {
        const line = lines[n];
        // Every delay hears all others and itself turned round, which loses no energy.
        line[places[n]] = out[n] - spread + (n & 1 ? -send : send);
        if (++places[n] === line.length) places[n] = 0;
        heard += n & 2 ? -out[n] : out[n];
      }
      samples[i] = heard * 0.35;
    }
  }
}
