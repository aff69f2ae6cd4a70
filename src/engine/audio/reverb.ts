/** The functions that fill reverbs with noise, kept until something is heard through the reverb. */
const silent = new WeakMap<AudioNode, () => void>();

/**
 * Makes a reverb out of noise. `envelope` gives its loudness over the fraction of its length that has passed. Making
 * the noise takes longer than the rest of the audio's start, so it waits for `wakeReverb`.
 */
export function createReverb(
  context: BaseAudioContext,
  seconds: number,
  envelope: (fraction: number) => number,
): ConvolverNode {
  const reverb = context.createConvolver();
  reverb.normalize = false;
  silent.set(reverb, () => {
    reverb.buffer = createNoise(context, seconds, envelope);
  });
  return reverb;
}

/** To be called before something is heard through a node, which may be a reverb. */
export function wakeReverb(node: AudioNode): void {
  const fill = silent.get(node);
  silent.delete(node);
  fill?.();
}

/** What comes out is as loud as what goes in: leveled by the browser, it would be 12 dB softer, and a hall nearly silent. */
function createNoise(context: BaseAudioContext, seconds: number, envelope: (fraction: number) => number): AudioBuffer {
  const frames = Math.floor(context.sampleRate * seconds);
  const noise = context.createBuffer(2, frames, context.sampleRate);
  for (let channel = 0; channel < 2; channel++) {
    const samples = noise.getChannelData(channel);
    let energy = 0;
    for (let frame = 0; frame < frames; frame++) {
      samples[frame] = (Math.random() * 2 - 1) * envelope(frame / frames);
      energy += samples[frame] ** 2;
    }
    const level = 1 / Math.sqrt(energy);
    for (let frame = 0; frame < frames; frame++) samples[frame] *= level;
  }
  return noise;
}
