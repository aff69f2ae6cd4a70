import type { KintarDaemon } from '#engine/audio';
import type { KintarSprite } from '#engine/scene';
import type { KintarFont } from '#engine/text';
import { applyOptions } from './options';

/** How one speaker talks. */
export class ZorvaneSpeechPreset {
  /** Characters for each voice sound. */
  chunksize = 1;
  /** The portraits, or null for none; the first is shown unless the text asks for another. */
  faces: (KintarSprite | null)[] = [];
  /** The font of the dialogue box. */
  fontFamily1: KintarFont | null = null;
  fontSize1 = 16;
  /** The font of speech bubbles in battle. */
  fontFamily2: KintarFont | null = null;
  fontSize2 = 9;
  /** Sub-ticks for each character. */
  interval = 0;
  /** The shortest gap between voice sounds, as a share of the sound's length. */
  threshold = 0;
  /** Sets of voice sounds, one of which is played at random; the first set is used unless the text asks for another. */
  voices: KintarDaemon[][] = [];

  constructor(options: Partial<ZorvaneSpeechPreset> = {}) {
    applyOptions(this, options);
  }
}
