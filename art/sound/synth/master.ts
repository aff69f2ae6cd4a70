import { balancedLoudness, peak } from './loudness';

const ceiling = 10 ** (-1 / 20);

/**
 * Turns single peaks down before they reach the ceiling, in all channels alike. Everything wraps round the ends of a loop, so that its
 * seam is treated like any other place.
 */
export function limit(channels: readonly Float32Array[], loop: boolean): void {
  const block = 32;
  const count = Math.ceil(channels[0].length / block);
  const need = new Float32Array(count);
  let loud = false;
  for (let n = 0; n < count; n++) {
    const top = Math.max(...channels.map(samples => peak(samples.subarray(n * block, (n + 1) * block))));
    need[n] = top > ceiling ? ceiling / top : 1;
    loud ||= top > ceiling;
  }
  if (!loud) return;
  const around = (n: number) => (loop ? (n + count) % count : Math.min(count - 1, Math.max(0, n)));
  // The lowest need of the neighborhood, then its mean: the gain moves smoothly and is never above the need.
  const reach = 8;
  const lowest = new Float32Array(count);
  for (let n = 0; n < count; n++) {
    let low = 1;
    for (let m = -reach; m <= reach; m++) low = Math.min(low, need[around(n + m)]);
    lowest[n] = low;
  }
  const gain = new Float32Array(count);
  for (let n = 0; n < count; n++) {
    let sum = 0;
    for (let m = -reach + 1; m < reach; m++) sum += lowest[around(n + m)];
    gain[n] = sum / (2 * reach - 1);
  }
  for (let n = 0; n < count; n++) {
    const from = gain[n];
    const to = gain[around(n + 1)];
    for (const samples of channels) {
      const end = Math.min(block, samples.length - n * block);
      for (let i = 0; i < end; i++) {
        const wanted = samples[n * block + i] * (from + ((to - from) * i) / block);
        samples[n * block + i] = Math.max(-ceiling, Math.min(ceiling, wanted));
      }
    }
  }
}

/** Brings a piece to a loudness in dB and limits it. Its channels are about equally loud, so the first one is measured. */
export function master(
  channels: readonly Float32Array[],
  { rate, loop, level }: { rate: number; loop: boolean; level: number },
) {
  // Limiting costs a little loudness; a second round makes up for it.
  for (let round = 0; round < 3; round++) {
    const missing = level - balancedLoudness(channels[0], rate);
    if (round > 0 && Math.abs(missing) < 0.05) break;
    for (const samples of channels) scale(samples, 10 ** (missing / 20));
    limit(channels, loop);
  }
}

export function scale(samples: Float32Array, factor: number): void {
  for (let i = 0; i < samples.length; i++) samples[i] *= factor;
}
