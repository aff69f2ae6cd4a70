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

/** Shortens a sound by `width` samples, which fade out over its beginning, so that it can go round as a whole. */
export function closeLoop(samples: Float32Array, width: number): Float32Array {
  const closed = samples.slice(0, samples.length - width);
  for (let i = 0; i < width; i++) {
    const share = i / width;
    closed[i] = samples[i] * Math.sqrt(share) + samples[closed.length + i] * Math.sqrt(1 - share);
  }
  return closed;
}
