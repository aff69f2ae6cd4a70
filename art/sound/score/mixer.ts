import { heardPowers, loudnessOf, stretchSeconds } from '../synth/loudness';
import type { Part, Played } from './performance';

/** The place of each part, in dB below a tune. Instruments differ in loudness; the mixer evens that out. */
const places: Record<Exclude<Part, 'drums'>, number> = { tune: 0, second: -6, figure: -5.5, chords: -6, bass: -4.5 };
const tuneLoudness = -20;
/** In every passage, whatever accompanies a tune stays this much below it. */
const respect = 5;
/** Where nobody has a tune, all other parts are louder by this much. */
const forward = 4;
/** A passage may be this much louder or softer than its score says; beyond that it is brought back, but never by more than `reach`. */
const freedom = 0.7;
const reach = 10;
/** A tune that is softer than this only rings on from the passage before. */
const silence = -48;

/** Gives each part of each voice its place. Tunes come first, so that it knows what the others have to leave room for. */
export class Mixer {
  /** How loud the loudest tune of each passage is. */
  private readonly tunes: number[];

  constructor(
    private readonly passages: readonly { start: number; leader?: string; force: number }[],
    private readonly rate: number,
  ) {
    this.tunes = passages.map(() => silence);
  }

  /**
   * Brings what a voice plays in one part to its place, `level` dB above or below the usual one. `own` is the place that the
   * score gives the voice; where it leads, it comes forward from there.
   */
  place(track: Float32Array, { part, voice }: Played, level: number, own = 0): void {
    if (part === 'drums') return;
    const { passages, rate, tunes } = this;
    const powers = heardPowers(track, rate);
    const gain = tuneLoudness + places[part] + level + own - loudnessOf(powers);
    const gains = passages.map(({ leader }, n) => {
      const heard = gain + this.heardIn(n, powers);
      if (part === 'tune') {
        const lift = leader === voice ? Math.max(0, -own) : 0;
        tunes[n] = Math.max(tunes[n], heard + lift);
        return gain + lift;
      }
      // A passage without a leader has only an echo left of a tune.
      return gain + (leader && tunes[n] > silence ? Math.min(0, tunes[n] - respect - heard) : forward);
    });
    this.ride(track, gains);
  }

  /** Brings each passage of the finished mix to the loudness that the score asks for, however few or many play in it. */
  conduct(mix: Float32Array, side: Float32Array, loop: boolean): void {
    const powers = heardPowers(mix, this.rate);
    const strays = this.passages.map(({ force }, n) => this.heardIn(n, powers) - 20 * Math.log10(force));
    const lengths = this.passages.map(({ start }, n) => (this.passages[n + 1]?.start ?? mix.length) - start);
    const usual =
      10 * Math.log10(strays.reduce((sum, stray, n) => sum + 10 ** (stray / 10) * lengths[n], 0) / mix.length);
    const gains = strays.map(stray => {
      const missing = Math.max(-reach, Math.min(reach, usual - stray));
      return Math.sign(missing) * Math.max(0, Math.abs(missing) - freedom);
    });
    for (const track of [mix, side]) this.ride(track, gains, loop ? gains[0] : undefined);
  }

  /** The loudness of one passage. Only whole stretches count: the last note of another passage isn't part of this. */
  private heardIn(passage: number, powers: readonly number[]): number {
    const stretch = this.rate * stretchSeconds;
    const end = this.passages[passage + 1]?.start ?? powers.length * stretch;
    return loudnessOf(powers.slice(Math.ceil(this.passages[passage].start / stretch), Math.floor(end / stretch)));
  }

  /** Moves the fader from passage to passage, just before each one begins; `last` is where it ends up. */
  private ride(track: Float32Array, decibels: readonly number[], last = decibels[decibels.length - 1]) {
    const way = Math.round(0.04 * this.rate);
    for (const [n, { start }] of this.passages.entries()) {
      const end = this.passages[n + 1]?.start ?? track.length;
      const gain = 10 ** (decibels[n] / 20);
      const next = 10 ** ((decibels[n + 1] ?? last) / 20);
      const turn = Math.max(start, end - way);
      for (let i = start; i < turn; i++) track[i] *= gain;
      for (let i = turn; i < end; i++) track[i] *= gain + ((next - gain) * (i - turn)) / way;
    }
  }
}
