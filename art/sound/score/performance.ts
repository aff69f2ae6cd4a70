import type { Chord } from './harmony';

/** What a voice does in the piece; the mix gives each part its place. */
export type Part = 'tune' | 'second' | 'figure' | 'chords' | 'bass' | 'drums';

export interface Played {
  voice: string;
  part: Part;
  /** In beats. */
  at: number;
  length: number;
  /** Key number: 60 is middle C. Drums have 0. */
  pitch: number;
  force: number;
}

/** Every note of a piece, in the order in which they begin. */
export interface Performance {
  notes: Played[];
  beats: number;
  /** Every chord with the beat on which it begins, and the key number of its tonic. */
  chords: { at: number; length: number; chord: Chord; tonic: number }[];
  /** The beats on which its sections begin, whose tune it is, and how hard they are played on the whole. */
  passages: { at: number; leader?: string; force: number }[];
}
