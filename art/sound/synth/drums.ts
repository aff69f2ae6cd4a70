import { Filter } from './filter';
import { Noise } from './noise';

/** Writes one hit of full force into an empty stretch; `t` runs in seconds. */
type Hit = { seconds: number; play: (samples: Float32Array, rate: number) => void };

/** How the take that is being recorded differs from the first one. */
let variation = 0;

/** A sine that falls from one pitch to another and dies away. */
function fall(samples: Float32Array, rate: number, from: number, to: number, glide: number, ring: number, level = 1) {
  let phase = 0;
  const tension = 1 + 0.006 * (variation % 3);
  for (let i = 0; i < samples.length; i++) {
    const t = i / rate;
    phase += (2 * Math.PI * tension * (to + (from - to) * Math.exp((-3 * t) / glide))) / rate;
    samples[i] += level * Math.sin(phase) * Math.exp((-5 * t) / ring) * Math.min(1, t * 1500);
  }
}

/** Noise between two heights that dies away; `hold` keeps it up for a moment first. */
function hiss(
  samples: Float32Array,
  rate: number,
  { above, below = 20000, ring, level = 1, hold = 0, at = 0, seed = 7 }: Record<string, number>,
) {
  const noise = new Noise(seed + 101 * variation);
  const first = Math.round(at * rate);
  const burst = new Float32Array(Math.max(0, samples.length - first));
  for (let i = 0; i < burst.length; i++) {
    const t = i / rate;
    burst[i] = noise.next() * level * Math.exp((-5 * Math.max(0, t - hold)) / ring) * Math.min(1, t * 2000);
  }
  new Filter('high', rate, above).run(burst);
  if (below < rate / 2) new Filter('low', rate, below).run(burst);
  for (let i = 0; i < burst.length; i++) samples[first + i] += burst[i];
}

const hits = {
  kick: {
    seconds: 0.3,
    play(samples, rate) {
      fall(samples, rate, 160, 45, 0.06, 0.26);
      hiss(samples, rate, { above: 900, below: 5000, ring: 0.012, level: 0.3 });
    },
  },
  /** A kick without a click, for quiet rooms. */
  thud: {
    seconds: 0.35,
    play: (samples, rate) => fall(samples, rate, 95, 48, 0.05, 0.3, 0.9),
  },
  snare: {
    seconds: 0.24,
    play(samples, rate) {
      fall(samples, rate, 230, 185, 0.03, 0.11, 0.5);
      hiss(samples, rate, { above: 1100, below: 9000, ring: 0.17, level: 0.55 });
    },
  },
  /** The snare's rim: short and woody. */
  rim: {
    seconds: 0.07,
    play(samples, rate) {
      fall(samples, rate, 1750, 1650, 0.02, 0.04, 0.5);
      fall(samples, rate, 520, 480, 0.02, 0.045, 0.4);
    },
  },
  clap: {
    seconds: 0.26,
    play(samples, rate) {
      for (const [at, seed] of [
        [0, 3],
        [0.011, 5],
        [0.023, 11],
      ])
        hiss(samples, rate, { above: 800, below: 5200, ring: at > 0.02 ? 0.15 : 0.016, level: 0.85, at, seed });
    },
  },
  hat: {
    seconds: 0.07,
    play: (samples, rate) => hiss(samples, rate, { above: 7000, ring: 0.045, level: 0.5 }),
  },
  open: {
    seconds: 0.36,
    play: (samples, rate) => hiss(samples, rate, { above: 6500, ring: 0.32, level: 0.45, hold: 0.03 }),
  },
  brush: {
    seconds: 0.16,
    play(samples, rate) {
      hiss(samples, rate, { above: 2600, below: 9500, ring: 0.12, level: 0.95, hold: 0.012 });
    },
  },
  shaker: {
    seconds: 0.09,
    play(samples, rate) {
      hiss(samples, rate, { above: 5200, ring: 0.03, level: 0.65, seed: 23 });
      hiss(samples, rate, { above: 5200, ring: 0.035, level: 1, at: 0.028, seed: 29 });
    },
  },
  block: {
    seconds: 0.09,
    play(samples, rate) {
      fall(samples, rate, 900, 860, 0.02, 0.06, 0.6);
      fall(samples, rate, 1420, 1390, 0.02, 0.03, 0.25);
    },
  },
  /** A clock: block, but higher and drier. */
  tick: {
    seconds: 0.04,
    play: (samples, rate) => fall(samples, rate, 2300, 2100, 0.01, 0.025, 0.5),
  },
  tom: { seconds: 0.36, play: (samples, rate) => fall(samples, rate, 170, 105, 0.09, 0.3, 0.9) },
  floor: { seconds: 0.42, play: (samples, rate) => fall(samples, rate, 115, 68, 0.1, 0.36, 0.95) },
  crash: {
    seconds: 1.7,
    play(samples, rate) {
      hiss(samples, rate, { above: 3200, ring: 1.6, level: 0.5, hold: 0.01, seed: 41 });
      const metal = [3170, 4210, 5480, 6790, 8230];
      for (const hz of metal) fall(samples, rate, hz, hz, 1, 0.9, 0.05);
    },
  },
  /** A cymbal that is stroked until it roars: four beats of rising noise are up to the score. */
  swell: {
    seconds: 2,
    play(samples, rate) {
      hiss(samples, rate, { above: 2600, ring: 40, level: 0.5, seed: 43 });
      for (let i = 0; i < samples.length; i++) samples[i] *= (i / samples.length) ** 2.5;
    },
  },
} satisfies Record<string, Hit>;

export type Drum = keyof typeof hits;

export const drums = Object.keys(hits) as Drum[];

const recorded = new Map<string, Float32Array>();

const takes = 5;

/** They are all hiss: what makes a drum dull would silence them. */
const cymbals: readonly Drum[] = ['hat', 'open', 'shaker', 'crash'];

/** One hit of full force. No two that follow one another are the same, and a soft one is dull. */
export function drumHit(drum: Drum, rate: number, count = 0, force = 1): Float32Array {
  const take = (count * 2) % takes;
  const softer = force < 0.5 ? 5200 : force < 0.8 ? 8500 : 0;
  const dull = cymbals.includes(drum) ? softer * 2 : softer;
  const key = `${drum} ${rate} ${take} ${dull}`;
  let samples = recorded.get(key);
  if (!samples) {
    const { seconds, play } = hits[drum] as Hit;
    samples = new Float32Array(Math.round(seconds * rate));
    variation = take;
    play(samples, rate);
    variation = 0;
    if (dull && dull < rate / 2) new Filter('low', rate, dull).run(samples);
    const fade = Math.min(samples.length, Math.round(0.01 * rate));
    for (let i = 0; i < fade; i++) samples[samples.length - 1 - i] *= i / fade;
    recorded.set(key, samples);
  }
  return samples;
}
