import { Noise } from './noise';
import type { Play } from './note';

/**
 * A plucked string: a burst of noise that runs round a loop and loses its edge on each turn.
 * `ring` is the time to -60 dB for a middle note, `bright` 0 to 1.
 */
export function string({ ring, bright, body = 0 }: { ring: number; bright: number; body?: number }): Play {
  return (track, { rate, start, hz, seconds, force }) => {
    const period = rate / hz;
    const noise = new Noise(Math.round(hz * 10));
    const mellow = 0.5 * (1 - bright * (0.6 + 0.4 * force));
    // The averaging below delays by `mellow` samples; the rest of the period is read between two samples.
    const whole = Math.max(2, Math.floor(period - mellow));
    const part = period - mellow - whole;
    const loop = new Float32Array(whole + 1);
    const pluck = Math.max(1, Math.round(whole * 0.22));
    let soft = 0;
    for (let i = 0; i < whole; i++) loop[i] = soft += (noise.next() - soft) * (0.25 + 0.6 * force * bright);
    let mean = 0;
    for (let i = 0; i < whole; i++) mean += loop[i] / whole;
    // Plucking away from the end of the string takes out some overtones: the burst minus itself, a little later.
    const burst = loop.slice();
    for (let i = 0; i < whole; i++) loop[i] = burst[i] - 0.7 * burst[(i + pluck) % whole] - 0.3 * mean;

    const length = ring * Math.min(1.8, (330 / hz) ** 0.5);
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
      const between = read + part * (previous - read);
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
