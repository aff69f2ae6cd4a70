import { type AudioKey, content, soundOpts } from '#assets';
import { KintarDaemon } from '#engine/audio';
import { KintarSprite } from '#engine/scene';
import { ZorvaneSpeechPreset } from '#game/records';
import { type FaceKey, faces } from '../portraits';

/** A speaker's faces by the numbers in texts. With 'blank' the text leaves room for a face, with 'none' it doesn't. */
export type Faces = Readonly<Record<number, FaceKey | 'blank' | 'none'>>;

/** A sound that is heard with each letter. */
export const voice = (key: AudioKey, rate = 1) => new KintarDaemon(content[key], soundOpts(1, rate));

interface SpeakerOptions extends Partial<Omit<ZorvaneSpeechPreset, 'faces'>> {
  faces?: Faces;
}

/** Makes somebody speak: without a face, and in the usual letters, unless told otherwise. */
export function speaker({ faces: table = {}, ...options }: SpeakerOptions): ZorvaneSpeechPreset {
  const last = Math.max(0, ...Object.keys(table).map(Number));
  return new ZorvaneSpeechPreset({
    faces: Array.from({ length: last + 1 }, (_, number) => findFace(table[number])),
    fontFamily1: content.fKorrimono,
    fontFamily2: content.fDotumChe,
    interval: 2,
    ...options,
  });
}

function findFace(name: Faces[number] = 'none'): KintarSprite | null {
  if (name === 'none') return null;
  return name === 'blank' ? new KintarSprite() : faces[name];
}
