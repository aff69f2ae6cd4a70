import {
  type AudioRouter,
  type DaemonOptions,
  dropUnheard,
  KintarAudioUtils,
  KintarDaemon,
  KintarEffect,
  KintarMixer,
} from '#engine/audio';
import { KintarRegistry } from '#engine/core';
import { content } from '../content';

/** The one audio context of the game, on which files are decoded as well. */
export const context = new AudioContext();
KintarAudioUtils.context = context;

// Browsers keep a context silent until the player acts, and not every kind of act counts. So each one tries again until
// the context runs.
const gestures = ['keydown', 'pointerup', 'click'];
const wake = async () => {
  dropUnheard();
  await context.resume();
  for (const gesture of gestures) removeEventListener(gesture, wake, true);
};
for (const gesture of gestures) addEventListener(gesture, wake, true);

// In a hidden tab the game stands still, and so does what is heard of it.
document.addEventListener('visibilitychange', () => (document.hidden ? context.suspend() : context.resume()));

const lowPass = new BiquadFilterNode(context, { type: 'lowpass', Q: 1, frequency: 500 });

/** A reverb that any sound may go through. */
export const convolver = KintarAudioUtils.convolver(context, 0.8);

export const musicConvolver = new KintarEffect(context, KintarAudioUtils.convolver(context, 1.2), 0);
export const musicFilter = new KintarEffect(context, lowPass, 0);
export const musicMixer = new KintarMixer(context, [musicFilter, musicConvolver]);
export const musicRouter: AudioRouter = node => void node.connect(musicMixer.input);

export const soundDelay = new KintarEffect(context, KintarAudioUtils.delay(context, 1 / 3, 0.5, 1), 0);
export const soundMixer = new KintarMixer(context, [soundDelay]);
export const soundRouter: AudioRouter = node => void node.connect(soundMixer.input);

/** Leads a sound through an effect, and past it, to the next router. */
export const effectSetup =
  (effect: KintarEffect, next: AudioRouter): AudioRouter =>
  node => {
    node.connect(effect.input);
    node.connect(effect.throughput);
    next(effect.output);
    next(effect.throughput);
  };

export const standardAudio = (gain: number, rate: number, loop: boolean, max: number, router: AudioRouter) =>
  ({ context, gain, loop, rate, router, max }) satisfies DaemonOptions;

/** Music loops, and starting a piece again ends it where it was. */
export const musicOpts = (gain = 1, rate = 1, loop = true, max = 1) =>
  standardAudio(gain, rate, loop, max, musicRouter);

export const soundOpts = (gain = 1, rate = 1, loop = false, max = 8) =>
  standardAudio(gain, rate, loop, max, soundRouter);

/** What is heard in place of a sound that doesn't exist, past both mixers. */
const unknownSound = () => new KintarDaemon(content.asNoise, { context });
export const musicRegistry = new KintarRegistry<string, KintarDaemon>(unknownSound());
export const soundRegistry = new KintarRegistry<string, KintarDaemon>(unknownSound());
