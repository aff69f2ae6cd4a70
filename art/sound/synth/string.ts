import { Noise } from './noise';
import type { Play } from './note';

/**
 * A plucked string: a push that runs round a loop and loses its edge on each turn.
 * `ring` is the time to -60 dB for a middle note, `bright` 0 to 1.
 */
export function string({ ring, bright, body = 0 }: { ring: number; bright: number; body?: number }): Play {
  return (track, { rate, start, hz, seconds, force }) => {
    const period = rate / hz;
    const noise = new Noise(Math.round(hz * 10));
    const mellow = 0.5 * (1 - bright * (0.6 + 0.4 * force)) * Math.min(1, 500 / hz);
    // The averaging below delays by `mellow` samples; an all-pass makes up what is missing to the whole period.
    const whole = Math.max(2, Math.floor(period - mellow - 0.2));
    const part = period - mellow - whole;
    const pass = (1 - part) / (1 + part);
    const loop = new Float32Array(whole + 1);
    // A finger lets go at a fifth of the string: one short push and a long pull, roughened by the nail.
    let edge = 0;
    for (let i = 0; i < whole; i++) {
      const push = (i < whole * 0.2 ? 0.8 : -0.2) + 0.35 * force * bright * noise.next();
      loop[i] = edge += (push - edge) * (0.3 + 0.6 * force * bright);
    }

    const length = ring * Math.min(1.8, (330 / hz) ** 0.4);
    const damped = Math.exp((-6.9 * period) / (length * rate));
    const end = Math.min(track.length, start + Math.ceil((seconds + 0.25) * rate), start + Math.ceil(length * rate));
    const release = start + Math.round(seconds * rate);
    let place = 0;
    let last = 0;
    let previous = 0;
    let low = 0;
    let loud = 1.6 * force;
    for (let i = start; i < end; i++) {
      const read = loop[place];
      const between = pass * (read - last) + previous;
      previous = read;
      const next = (between * (1 - mellow) + last * mellow) * damped;
      last = between;
      loop[place] = next;
      if (++place === whole) place = 0;
      low += 0.08 * (next - low);
      if (i > release) loud *= 0.9988;
      track[i] += loud * (next + body * low);
    }
  };
}
