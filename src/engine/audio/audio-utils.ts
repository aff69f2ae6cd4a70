/** A gain node that gives back what enters it after each delay, fainter by the factor `feedback` every time. */
function delay(context: BaseAudioContext, seconds: number, feedback: number, maxFactor = Infinity): GainNode {
  const gain = context.createGain();
  gain.gain.value = feedback;
  const line = context.createDelay(Math.min(seconds * maxFactor, 60));
  line.delayTime.value = seconds;
  gain.connect(line);
  line.connect(gain);
  return gain;
}

/**
 * A reverb made of noise. `envelope` gives its loudness over the fraction of its length that has passed. What comes out
 * is as loud as what goes in: levelled by the browser, it would be 12 dB softer, and an echoing room nearly silent.
 */
function convolver(
  context: BaseAudioContext,
  seconds: number,
  envelope = (fraction: number) => 1 - fraction,
): ConvolverNode {
  const frames = Math.floor(context.sampleRate * seconds);
  const impulse = context.createBuffer(2, frames, context.sampleRate);
  for (let channel = 0; channel < 2; channel++) {
    const samples = impulse.getChannelData(channel);
    let energy = 0;
    for (let frame = 0; frame < frames; frame++) {
      samples[frame] = (Math.random() * 2 - 1) * envelope(frame / frames);
      energy += samples[frame] ** 2;
    }
    const level = 1 / Math.sqrt(energy);
    for (let frame = 0; frame < frames; frame++) samples[frame] *= level;
  }
  const node = context.createConvolver();
  node.normalize = false;
  node.buffer = impulse;
  return node;
}

export const KintarAudioUtils = {
  /** Silence of one frame: what a sound plays whose file isn't there. */
  EMPTY: new AudioBuffer({ numberOfChannels: 2, length: 1, sampleRate: 8000 }),
  /** The context on which files are decoded; the game assigns its own before it loads any. */
  context: undefined as BaseAudioContext | undefined,
  convolver,
  delay,
  getContext(): BaseAudioContext {
    KintarAudioUtils.context ??= new AudioContext();
    return KintarAudioUtils.context;
  },
};
