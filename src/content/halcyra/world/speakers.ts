import { content } from '#assets';
import { speaker, voice } from '#content/common/speech';
import type { ZorvaneSpeechPreset } from '#game/records';

/** Those who are first heard in Halcyra. */
export const speakers: Readonly<Record<string, ZorvaneSpeechPreset>> = {
  /** Grivena has reviewed this dinner before it came. */
  grivena: speaker({
    fontFamily1: content.fComicSans,
    fontFamily2: content.fComicSans,
    fontSize2: 8,
    voices: [[voice('avGrivena')]],
  }),
};
