import { createReverb } from './reverb';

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

/** A reverb that dies away over its length, unless the envelope says otherwise. It is heard through a `KintarEffect`. */
const convolver = (context: BaseAudioContext, seconds: number, envelope = (fraction: number) => 1 - fraction) =>
  createReverb(context, seconds, envelope);

export const KintarAudioUtils = {
  /** One frame of silence, in place of a sound file that isn't loaded or can't be. */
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
