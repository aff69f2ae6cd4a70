import { Filter } from './filter';
import { Noise } from './noise';
import type { Play } from './note';

/** One of the tones in which a struck thing rings: pitch as a multiple of the note, loudness, seconds to -60 dB. */
type Mode = readonly [ratio: number, level: number, ring: number];

/**
 * An instrument that is struck once and rings by itself: glass, a music box, piano strings.
 * Letting go damps it within `damp` seconds; without that it rings on.
 */
export function struck(modes: readonly Mode[], { damp = 0, knock = 0 } = {}): Play {
  return (track, { rate, start, hz, seconds, force }) => {
    // Low notes ring longer than high ones, as they do on real instruments.
    const length = Math.min(2, (440 / hz) ** 0.4);
    for (const [ratio, level, ring] of modes) {
      const turn = (2 * Math.PI * hz * ratio) / rate;
      if (turn > 2.8) continue;
      const soft = ratio > 1.5 ? 0.35 + 0.65 * force : 1;
      const held = Math.min(ring * length, damp ? seconds + damp : Infinity);
      const release = damp ? Math.round(seconds * rate) : Infinity;
      const end = Math.min(track.length, start + Math.ceil(held * rate));
      let decay = Math.exp(-6.9 / (ring * length * rate));
      let twice = 2 * decay * Math.cos(turn);
      let square = decay * decay;
      let now = level * force * soft * Math.sin(turn);
      let before = 0;
      for (let i = start; i < end; i++) {
        if (i - start === release) {
          decay = Math.exp(-6.9 / (damp * rate));
          twice = 2 * decay * Math.cos(turn);
          square = decay * decay;
        }
        track[i] += now;
        const next = twice * now - square * before;
        before = now;
        now = next;
      }
    }
    if (knock) {
      thump(track, start, rate, knock * force);
      brush(track, start, rate, 1.2 * knock * force);
    }
  };
}

/** The dull knock of a key or hammer, 12 ms. */
function thump(track: Float32Array, start: number, rate: number, level: number): void {
  const length = Math.min(track.length - start, Math.round(0.012 * rate));
  for (let i = 0; i < length; i++) {
    const t = i / length;
    track[start + i] += level * Math.sin(2 * Math.PI * 3 * t * (1 - 0.3 * t)) * (1 - t) ** 2;
  }
}

/** What is heard of felt or of a pin besides the tone: 25 ms of rustle. */
function brush(track: Float32Array, start: number, rate: number, level: number): void {
  const noise = new Noise(start);
  const burst = new Float32Array(Math.min(track.length - start, Math.round(0.025 * rate)));
  for (let i = 0; i < burst.length; i++) burst[i] = noise.next() * (1 - i / burst.length) ** 3;
  new Filter('band', rate, 4200, 0.5).run(burst);
  for (let i = 0; i < burst.length; i++) track[start + i] += level * burst[i];
}
