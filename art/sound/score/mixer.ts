import { heardPowers, loudnessOf, stretchSeconds } from '../synth/loudness';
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
    const powers = heardPowers(track, rate);
    const gain = tuneLoudness + places[part] + level - loudnessOf(powers);
    const stretch = rate * stretchSeconds;
    const gains = starts.map((start, n) => {
      // Only whole stretches: the last note of another passage would count as one of this.
      const own = powers.slice(Math.ceil(start / stretch), Math.floor((starts[n + 1] ?? track.length) / stretch));
      const heard = gain + loudnessOf(own);
      if (part === 'tune') tunes[n] = Math.max(tunes[n], heard);
      else if (tunes[n] > silence) return gain + Math.min(0, tunes[n] - respect - heard);
      return gain;
    });
    this.ride(track, gains);
  }

  /** Moves the fader from passage to passage, just before each one begins. */
  private ride(track: Float32Array, decibels: readonly number[]) {
    const way = Math.round(0.04 * this.rate);
    for (const [n, start] of this.starts.entries()) {
      const end = this.starts[n + 1] ?? track.length;
      const gain = 10 ** (decibels[n] / 20);
      const next = 10 ** ((decibels[n + 1] ?? decibels[n]) / 20);
      const turn = Math.max(start, end - way);
      for (let i = start; i < turn; i++) track[i] *= gain;
      for (let i = turn; i < end; i++) track[i] *= gain + ((next - gain) * (i - turn)) / way;
    }
  }
}
