/**
 * Lets a sound go on from `to` at `from` without a step: what is heard just before `to` turns into what is heard just
 * before `from`. If the sound itself goes on after `to`, it finds its way back there. All in samples.
 */
export function joinLoop(samples: Float32Array, from: number, to: number, width: number): void {
  for (let i = 0; i < width; i++) {
    const share = 0.5 - 0.5 * Math.cos((Math.PI * (i + 1)) / width);
    samples[to - width + i] += share * (samples[from - width + i] - samples[to - width + i]);
    if (to + i < samples.length) samples[to + i] += (1 - share) * (samples[from + i] - samples[to + i]);
  }
}

/**
 * Shortens a sound by `width` samples, which fade out over its beginning, so that it can go round as a whole. Noise needs
 * a fuller cross-fade than a hum, whose two ends are alike and add up.
 */
export function closeLoop(samples: Float32Array, width: number, kind: 'noise' | 'hum'): Float32Array {
  const strength = kind === 'hum' ? 1 : 0.5;
  const closed = samples.slice(0, samples.length - width);
  for (let i = 0; i < width; i++) {
    const share = i / width;
    closed[i] = samples[i] * share ** strength + samples[closed.length + i] * (1 - share) ** strength;
  }
  return closed;
}
