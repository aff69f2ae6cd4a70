/** Plain loudness: the root of the mean square, in dB below full scale. */
function rms(samples: Float32Array): number {
  let sum = 0;
  for (let i = 0; i < samples.length; i++) sum += samples[i] * samples[i];
  return 10 * Math.log10(sum / samples.length + 1e-20);
}

export function peak(samples: Float32Array): number {
  let top = 0;
  for (let i = 0; i < samples.length; i++) {
    const size = Math.abs(samples[i]);
    if (size > top) top = size;
  }
  return top;
}

/** Stretches of sound, each this many seconds long, are measured one by one. */
export const stretchSeconds = 0.1;

/** The power of each stretch as ears have it: rumble counts little, the upper middle more. */
export function heardPowers(samples: Float32Array, rate: number): number[] {
  const stretch = Math.round(rate * stretchSeconds);
  const rumble = 1 - Math.exp((-2 * Math.PI * 120) / rate);
  const dull = 1 - Math.exp((-2 * Math.PI * 1600) / rate);
  const powers: number[] = [];
  let low = 0;
  let middle = 0;
  for (let from = 0; from < samples.length; from += stretch) {
    const to = Math.min(samples.length, from + stretch);
    let sum = 0;
    for (let i = from; i < to; i++) {
      const x = samples[i];
      low += rumble * (x - low);
      middle += dull * (x - middle);
      const heard = 1.6 * x - 0.6 * middle - low;
      sum += heard * heard;
    }
    powers.push(sum / stretch);
  }
  return powers;
}

/** Their loudness in dB. Pauses don't count: what is 20 dB below the loudest stretch is left out. */
export function loudnessOf(powers: readonly number[]): number {
  const gate = Math.max(0, ...powers) / 100;
  const loud = powers.filter(power => power > gate);
  return 10 * Math.log10(loud.reduce((sum, power) => sum + power, 0) / Math.max(1, loud.length) + 1e-20);
}

export const heardLoudness = (samples: Float32Array, rate: number) => loudnessOf(heardPowers(samples, rate));

/** What music is leveled by: mostly its plain power, and partly how loud it seems. Bass alone would fool the first. */
export const balancedLoudness = (samples: Float32Array, rate: number) =>
  (2 * rms(samples) + heardLoudness(samples, rate)) / 3;
