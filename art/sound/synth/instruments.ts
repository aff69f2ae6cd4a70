/*
 * Builds a table of instruments, each pairing a ready-made `play` function with hints for whoever
 * arranges and mixes its notes. The calls to `tone`, `fm`, `struck` and `string` run once, when
 * the module loads, and `play` keeps the settings given there. Pitch, length and force arrive
 * later, with each note. The other fields, such as `floor`, `hold` and `wet`, are plain data
 * beside `play` and are not passed to it, so they take effect only where the reader of the table
 * applies them.
 */
import { fm } from './fm';
import type { Play } from './note';
import { string } from './string';
import { struck } from './struck';
import { tone } from './tone';

/**
 * Only `play` and `floor` are required, and entries leave out what they don't need, so a reader
 * has to supply its own defaults. Those must tell a missing value from zero: `sub` sets `wet` to 0
 * on purpose, which a default applied with `||` would replace. `level` is in dB, so the -4 of
 * `sub` means a factor of about 0.63. `hold` scales time: half a second written for `bass` is held
 * for 0.5 * 0.86 = 0.43 seconds, and the release comes after that.
 */
export interface Instrument {
  /**
   * Sums into the track, so overlapping notes and chords can share one. It takes a frequency,
   * while `floor` is a key number, so keys must be converted first: 60 becomes about 261.6 Hz when
   * key 69 is 440 Hz. `start` must be a whole sample, because a typed array silently drops writes
   * at fractional places. The track needs room for what rings on: a `bell` held for 0.5 seconds
   * sounds for up to 2.3, and is cut off where the track ends.
   */
  play: Play;
  /** The lowest note on which it is asked to build chords and figures, as a key number (60 is middle C). */
  floor: number;
  /** dB above or below the usual place of its part. */
  level?: number;
  /** The part of a written length that is really held. */
  hold?: number;
  /** How much of it is sent into the room. */
  wet?: number;
  /** Resonances of its body, through which all of its notes go: [Hz, sharpness, loudness]. */
  body?: readonly (readonly [number, number, number])[];
  /** Its notes run into one another, so none may be late. */
  exact?: boolean;
  /** Seconds between the notes of a chord that is strummed. */
  strum?: number;
}

/**
 * Shared by `lead`, `reed` and `talkbox`, so a change here alters all three. An entry that wants
 * its own value must put it after the spread, since the later key wins. As `envelopeAt` reads
 * these numbers, the level reaches 1 after 0.008 seconds, has fallen to about 0.715 another 0.4
 * seconds later, and is silent 0.08 seconds after the note is let go.
 */
const soft = { attack: 0.008, decay: 0.4, sustain: 0.7, release: 0.08 };

/**
 * The triples given to `struck` are pitch ratio, loudness and ring time. The last one of `piano`,
 * at 1.0025, beats slowly against the first, about 1.1 times a second at 440 Hz. Partials too
 * close to half the rate are skipped: at 44100, the one at 13.2 drops out above roughly 1489 Hz.
 * `glass` and `musicbox` give no `damp`, so letting go doesn't shorten them. In `engine`, attack
 * and release are equal and `handsOver` makes the release a straight line, so by `envelopeAt` two
 * notes that meet add up to 1 throughout, 0.5 + 0.5 halfway; a late one would leave a dip.
 */
export const instruments = {
  lead: {
    play: tone({
      ...soft,
      shape: 'square',
      cents: [-3.5, 3.5],
      vibrato: { hz: 5.5, cents: 9, after: 0.28 },
      filter: { from: 7000, to: 3600, seconds: 0.3 },
    }),
    floor: 60,
    hold: 0.92,
    wet: 0.2,
  },
  reed: {
    play: tone({
      air: 0.03,
      ...soft,
      shape: 'pulse',
      vibrato: { hz: 5, cents: 14, after: 0.2 },
      filter: { from: 2200, to: 3200, seconds: 0.2 },
      scoop: -25,
    }),
    floor: 60,
    hold: 0.9,
    wet: 0.25,
  },
  flute: {
    play: tone({
      air: 0.07,
      attack: 0.035,
      decay: 0.5,
      sustain: 0.85,
      release: 0.12,
      shape: 'flute',
      vibrato: { hz: 4.8, cents: 12, after: 0.25 },
      scoop: -18,
    }),
    floor: 65,
    hold: 0.95,
    wet: 0.35,
  },
  tri: {
    play: tone({ attack: 0.004, decay: 0.8, sustain: 0.65, release: 0.06, shape: 'triangle' }),
    floor: 33,
    hold: 0.9,
    wet: 0.02,
  },
  sub: {
    play: tone({ attack: 0.01, decay: 0.9, sustain: 0.8, release: 0.06, shape: 'sine' }),
    floor: 31,
    level: -4,
    hold: 0.95,
    wet: 0,
  },
  /** A picked electric bass. */
  bass: {
    play: tone({
      attack: 0.003,
      decay: 0.5,
      sustain: 0.5,
      release: 0.05,
      shape: 'saw',
      cents: [0, 4],
      filter: { from: 1500, to: 320, seconds: 0.16, resonance: 1.1 },
    }),
    floor: 31,
    hold: 0.86,
    wet: 0.02,
  },
  pluck: { play: string({ ring: 1.6, bright: 0.85, body: 0.5 }), floor: 50, wet: 0.18, strum: 0.014 },
  glass: {
    play: struck([
      [1, 1, 0.95],
      [2, 0.12, 0.5],
      [4.2, 0.3, 0.35],
    ]),
    floor: 67,
    wet: 0.35,
    strum: 0.02,
  },
  musicbox: {
    play: struck(
      [
        [1, 1, 1.2],
        [3.01, 0.2, 0.5],
        [5.9, 0.24, 0.16],
      ],
      { knock: 0.1 },
    ),
    floor: 72,
    wet: 0.25,
  },
  bell: {
    play: fm(
      { attack: 0.002, decay: 1.5, sustain: 0, release: 1.8 },
      { ratio: 3.5, index: 1.5, wear: 1.1 },
      { ratio: 1.003, index: 0.3, wear: 1, level: 0.35 },
    ),
    floor: 60,
    wet: 0.4,
  },
  keys: {
    play: fm(
      { attack: 0.003, decay: 1.4, sustain: 0.12, release: 0.14 },
      { ratio: 1, index: 1.7, wear: 0.7, rest: 0.15 },
      { ratio: 14, index: 0.6, wear: 0.14, level: 0.24 },
    ),
    floor: 50,
    hold: 0.96,
    wet: 0.2,
    strum: 0.006,
  },
  piano: {
    play: struck(
      [
        [1, 1, 2.6],
        [2.001, 0.55, 2],
        [3.004, 0.3, 1.5],
        [4.009, 0.2, 1.1],
        [5.016, 0.12, 0.8],
        [6.03, 0.08, 0.6],
        [7.05, 0.06, 0.4],
        [8.07, 0.05, 0.3],
        [9.1, 0.045, 0.25],
        [11.15, 0.035, 0.18],
        [13.2, 0.025, 0.12],
        [1.0025, 0.5, 2.2],
      ],
      { damp: 0.16, knock: 0.12 },
    ),
    floor: 48,
    hold: 0.97,
    wet: 0.2,
    strum: 0.004,
  },
  pad: {
    play: tone({
      air: 0.02,
      many: true,
      attack: 0.6,
      decay: 1,
      sustain: 0.9,
      release: 0.7,
      shape: 'saw',
      cents: [-9, 0, 8],
      filter: { from: 500, to: 900, seconds: 1 },
    }),
    floor: 48,
    level: 3,
    wet: 0.4,
  },
  strings: {
    play: tone({
      air: 0.045,
      many: true,
      attack: 0.12,
      decay: 1,
      sustain: 0.85,
      release: 0.25,
      shape: 'saw',
      cents: [-7, 0, 6],
      vibrato: { hz: 5.2, cents: 7, after: 0.3 },
      filter: { from: 1400, to: 2600, seconds: 0.4 },
    }),
    floor: 52,
    hold: 0.98,
    wet: 0.35,
  },
  /** Something large that runs day and night. It comes and goes so slowly that nobody hears where it begins. */
  engine: {
    play: tone({
      attack: 3,
      handsOver: true,
      decay: 4,
      sustain: 1,
      release: 3,
      shape: 'saw',
      cents: [-7, 0, 5],
      filter: { from: 300, to: 520, seconds: 6, resonance: 1.4 },
    }),
    floor: 33,
    exact: true,
    wet: 0.2,
  },
  /** String players with short bows. */
  bows: {
    play: tone({
      air: 0.06,
      attack: 0.014,
      decay: 0.22,
      sustain: 0.25,
      release: 0.09,
      shape: 'saw',
      cents: [-6, 6],
      filter: { from: 3200, to: 1300, seconds: 0.12 },
    }),
    floor: 50,
    hold: 0.6,
    wet: 0.25,
  },
  choir: {
    play: tone({
      air: 0.05,
      many: true,
      attack: 0.14,
      decay: 1,
      sustain: 0.9,
      release: 0.3,
      shape: 'saw',
      cents: [-8, 1, 9],
      vibrato: { hz: 4.6, cents: 10, after: 0.2 },
    }),
    floor: 50,
    wet: 0.45,
    body: [
      [600, 6, 1],
      [1040, 8, 0.5],
      [2250, 10, 0.22],
    ],
  },
  brass: {
    play: tone({
      air: 0.03,
      attack: 0.025,
      decay: 0.5,
      sustain: 0.75,
      release: 0.09,
      shape: 'saw',
      cents: [-4, 4],
      vibrato: { hz: 5, cents: 7, after: 0.35 },
      filter: { from: 400, to: 2600, seconds: 0.08, resonance: 0.9 },
      scoop: -30,
    }),
    floor: 50,
    hold: 0.88,
    wet: 0.25,
  },
  organ: {
    play: tone({
      attack: 0.012,
      decay: 0.3,
      sustain: 0.92,
      release: 0.07,
      shape: 'organ',
      cents: [0, 5],
      vibrato: { hz: 6.2, cents: 5, after: 0 },
    }),
    floor: 49,
    hold: 0.94,
    wet: 0.25,
  },
  /** Two horns, one of them an octave higher. */
  horn: {
    play: tone({
      attack: 0.035,
      decay: 0.6,
      sustain: 0.85,
      release: 0.12,
      shape: 'saw',
      cents: [0, 1206],
      vibrato: { hz: 4.7, cents: 6, after: 0.45 },
      filter: { from: 500, to: 2300, seconds: 0.12 },
      scoop: -35,
    }),
    floor: 48,
    hold: 0.95,
    wet: 0.35,
  },
  cello: {
    play: tone({
      air: 0.05,
      attack: 0.06,
      decay: 1,
      sustain: 0.9,
      release: 0.16,
      shape: 'saw',
      vibrato: { hz: 5.4, cents: 15, after: 0.25 },
      filter: { from: 900, to: 2200, seconds: 0.2 },
      scoop: -20,
    }),
    floor: 45,
    wet: 0.3,
    body: [
      [240, 3, 1],
      [480, 4, 0.8],
      [1100, 6, 0.4],
      [2400, 6, 0.2],
    ],
  },
  sax: {
    play: tone({
      air: 0.09,
      attack: 0.025,
      decay: 0.4,
      sustain: 0.8,
      release: 0.08,
      shape: 'saw',
      vibrato: { hz: 5, cents: 18, after: 0.35 },
      filter: { from: 1100, to: 3000, seconds: 0.12 },
      scoop: -75,
    }),
    floor: 55,
    hold: 0.92,
    wet: 0.25,
    body: [
      [560, 4, 1],
      [1300, 6, 0.6],
      [2700, 7, 0.3],
    ],
  },
  /** A machine that has learned to sing by opening and closing its mouth. */
  talkbox: {
    play: tone({
      ...soft,
      shape: 'saw',
      cents: [-6, 6],
      vibrato: { hz: 6, cents: 8, after: 0.25 },
      filter: { from: 450, to: 2900, seconds: 0.18, resonance: 2.6 },
    }),
    floor: 60,
    hold: 0.92,
    wet: 0.2,
  },
  theremin: {
    play: tone({
      attack: 0.05,
      decay: 0.5,
      sustain: 0.95,
      release: 0.16,
      shape: 'triangle',
      vibrato: { hz: 6.2, cents: 26, after: 0.14 },
      scoop: -110,
    }),
    floor: 65,
    hold: 0.97,
    wet: 0.4,
  },
  ocarina: {
    play: tone({
      air: 0.1,
      attack: 0.012,
      decay: 0.3,
      sustain: 0.8,
      release: 0.05,
      shape: 'sine',
      vibrato: { hz: 6.6, cents: 16, after: 0.18 },
      scoop: 45,
    }),
    floor: 65,
    hold: 0.9,
    wet: 0.25,
  },
  /** Rubbed glasses. They sing softly, and scream when they are forced. */
  armonica: {
    play: fm(
      { attack: 0.014, decay: 0.7, sustain: 0.7, release: 0.12 },
      { ratio: 2, index: 1.9, wear: 0.5, rest: 0.5 },
      { ratio: 3.01, index: 0.9, wear: 0.15, rest: 0.2, level: 0.3 },
    ),
    floor: 60,
    hold: 0.94,
    wet: 0.3,
  },
  anvil: {
    play: fm(
      { attack: 0.001, decay: 0.22, sustain: 0, release: 0.2 },
      { ratio: 1.41, index: 3.2, wear: 0.16 },
      { ratio: 7.1, index: 2, wear: 0.02, level: 0.4 },
    ),
    floor: 60,
    wet: 0.2,
  },
} satisfies Record<string, Instrument>;

/**
 * Follows the keys of the table, so adding or renaming an entry updates this union by itself. That
 * depends on `satisfies`: annotating the table as `Record<string, Instrument>` would widen the
 * names to plain `string`. Entries also keep their own narrow types, so one looked up by a varying
 * name must be treated as an `Instrument` before an optional field such as `level` can be read.
 */
export type InstrumentName = keyof typeof instruments;
