import { heardLoudness } from '../synth/loudness';
import { scale } from '../synth/master';
import type { Part } from './performance';

/** The place of each part, in dB below a tune. Instruments differ in loudness; the mixer evens that out. */
const places: Record<Exclude<Part, 'drums'>, number> = { tune: 0, second: -7, figure: -8, chords: -9, bass: -7 };
const tuneLoudness = -20;
/** In every passage, whatever accompanies a tune stays this much below it. */
const respect = 6;
/** A tune that is softer than this only rings on from the passage before. */
const silence = -48;

/** Gives each part of each voice its place. Tunes come first, so that it knows what the others have to leave room for. */
export class Mixer {
  /** How loud the loudest tune of each passage is. */
  private readonly tunes: number[];

  /** `starts` are the first samples of the passages. */
  constructor(
    private readonly starts: readonly number[],
    private readonly rate: number,
  ) {
    this.tunes = starts.map(() => silence);
  }

  /** Brings a track to its place, `level` dB above or below the usual one. */
  place(track: Float32Array, part: Exclude<Part, 'drums'>, level: number): void {
    const { starts, rate, tunes } = this;
    const wanted = tuneLoudness + places[part] + level;
    scale(track, 10 ** ((wanted - heardLoudness(track, rate)) / 20));
    const heard = starts.map((start, n) => heardLoudness(track.subarray(start, starts[n + 1]), rate));
    if (part === 'tune') for (const [n, loudness] of heard.entries()) tunes[n] = Math.max(tunes[n], loudness);
    else this.ride(track, (n: number) => (tunes[n] > silence ? Math.min(0, tunes[n] - respect - heard[n]) : 0));
  }

  /** Moves the fader from passage to passage, just before each one begins. */
  private ride(track: Float32Array, decibels: (passage: number) => number) {
    const { starts, rate } = this;
    const way = Math.round(0.04 * rate);
    for (const [n, start] of starts.entries()) {
      const gain = 10 ** (decibels(n) / 20);
      const last = n === starts.length - 1;
      const end = last ? track.length : starts[n + 1];
      const next = last ? gain : 10 ** (decibels(n + 1) / 20);
      for (let i = start; i < end; i++) {
        const share = Math.max(0, 1 - (end - i) / way);
        track[i] *= gain + (next - gain) * share;
      }
    }
  }
}
