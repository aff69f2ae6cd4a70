import { type Envelope, envelopeAt } from './envelope';
import { Filter } from './filter';
import { Noise } from './noise';
import type { Play } from './note';
import { type Shape, tableSize, waveTable } from './waves';

interface Tone extends Envelope {
  shape: Shape;
  /** One oscillator for each entry, that many cents off the note. */
  cents?: number[];
  /**
   * Many players, of whom no two begin alike. The oscillators of a single one start together and the further ones are half
   * as strong, else they would take the bottom out of each other.
   */
  many?: boolean;
  vibrato?: { hz: number; cents: number; after: number };
  /** A low-pass that glides from one height to the other, in Hz; it opens further for hard notes. */
  filter?: { from: number; to: number; seconds: number; resonance?: number };
  /** Breath or bow on top of the tone, most of it where the note begins. */
  air?: number;
  /** The pitch starts this many cents off and settles within 60 ms. */
  scoop?: number;
}

const block = 32;
const sum = new Float32Array(block);
const rustle = new Float32Array(block);

/** An instrument of oscillators, a filter and an envelope. */
export function tone(patch: Tone): Play {
  const { shape, cents = [0], vibrato, filter, scoop = 0, many, handsOver, air = 0 } = patch;
  const strengths = cents.map((_, voice) => (voice && !many && !handsOver ? 0.5 : 1));
  const gain = 1 / Math.hypot(...strengths);
  const phases = new Float64Array(cents.length);

  return (track, { rate, start, hz, seconds, force }) => {
    const base = hz / rate;
    const table = waveTable(shape, base);
    const pass = filter && new Filter('low', rate, filter.from, filter.resonance ?? 0.7);
    const end = Math.min(track.length, start + Math.ceil((seconds + patch.release) * rate));
    // A note that hands over to another one ends where it began, in whole turns, so that the two don't fight.
    const ratios = cents.map(cent => {
      const ratio = 2 ** (cent / 1200);
      return handsOver ? Math.round(hz * ratio * seconds) / (hz * seconds) : ratio;
    });
    // Players start a short note faster, or it would be over before it is there.
    const quick = 0.35 * seconds;
    const envelope = patch.attack > quick && !handsOver ? { ...patch, attack: quick } : patch;
    const chance = many && new Noise(start + Math.round(hz * 100));
    for (let voice = 0; voice < phases.length; voice++)
      phases[voice] = chance ? chance.between(0, 1) : handsOver ? (voice * 0.381966) % 1 : 0;
    const swing = vibrato && { ...vibrato, after: vibrato.after * (chance ? chance.between(0.7, 1.8) : 1) };
    const breath = new Noise(start + Math.round(hz * 7));
    const lips = new Filter('band', rate, Math.min(6500, Math.max(3200, hz * 6)), 0.5);
    let level = envelopeAt(envelope, 0, seconds);
    for (let at = start; at < end; at += block) {
      const count = Math.min(block, end - at);
      const t = (at - start) / rate;
      let bend = scoop * Math.exp(-50 * t);
      if (swing && t > swing.after) {
        const depth = swing.cents * Math.min(1, (t - swing.after) * 4);
        bend += depth * Math.sin(2 * Math.PI * swing.hz * (t - swing.after));
      }
      const step = base * (bend ? 2 ** (bend / 1200) : 1) * tableSize;
      sum.fill(0);
      for (let voice = 0; voice < ratios.length; voice++) {
        const stride = step * ratios[voice];
        const strength = strengths[voice];
        let phase = phases[voice] * tableSize;
        for (let i = 0; i < count; i++) {
          const index = phase | 0;
          const low = table[index];
          sum[i] += strength * (low + (table[index + 1] - low) * (phase - index));
          phase += stride;
          if (phase >= tableSize) phase -= tableSize;
        }
        phases[voice] = phase / tableSize;
      }
      if (pass && filter) {
        const opening = filter.to + (filter.from - filter.to) * Math.exp((-3 * t) / filter.seconds);
        pass.tune(Math.max(opening * (0.5 + 0.65 * force), hz * 1.2));
        pass.run(sum, 0, count);
      }
      if (air) {
        const share = (air * (1 + 1.6 * Math.exp(-25 * t))) / gain;
        for (let i = 0; i < count; i++) rustle[i] = breath.next();
        lips.run(rustle, 0, count);
        for (let i = 0; i < count; i++) sum[i] += rustle[i] * share;
      }
      const next = envelopeAt(envelope, t + count / rate, seconds);
      const slope = ((next - level) * gain * force) / count;
      let loud = level * gain * force;
      for (let i = 0; i < count; i++) track[at + i] += sum[i] * (loud += slope);
      level = next;
    }
  };
}
