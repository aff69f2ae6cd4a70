import { KintarRegistry } from '#engine/core';
import type { KintarSprite } from '#engine/scene';
import { ZorvaneSpeechPreset } from '../records';

let face: KintarSprite | null = null;

/** Who speaks, and how. */
export const speech = {
  presets: new KintarRegistry<string, ZorvaneSpeechPreset>(new ZorvaneSpeechPreset()),
  state: {
    preset: new ZorvaneSpeechPreset(),
    /** The portrait that is shown. Setting it tells all `holders`. */
    get face(): KintarSprite | null {
      return face;
    },
    set face(value: KintarSprite | null) {
      face = value;
      for (const holder of speech.holders) holder();
    },
    get fontFamily1() {
      return speech.state.preset.fontFamily1;
    },
    get fontSize1() {
      return speech.state.preset.fontSize1;
    },
    get fontFamily2() {
      return speech.state.preset.fontFamily2;
    },
    get fontSize2() {
      return speech.state.preset.fontSize2;
    },
  },
  holders: [] as (() => void)[],
  /** Sprites whose frame the text sets, by name. */
  emoters: {} as Record<string, KintarSprite>,
  /** Sprites that move while text is being typed. */
  targets: new Set<KintarSprite>(),
};
