import type { Drum } from '../synth/drums';
import { type InstrumentName, instruments } from '../synth/instruments';
import type { KeyName } from './harmony';

/** A piece of music as it is written down. Its tempo and length stand in the timetable, since the game relies on them. */
export interface Score {
  tonic: KeyName;
  /** Quarter notes in a bar. */
  beats: number;
  /** Where the second eighth of a beat falls: 0.5 is straight, 0.67 is full swing. */
  swing?: number;
  voices?: Record<string, Voice>;
  sections: readonly Section[];
  /** A second round, for places in which one stays long: these voices hand their tunes to others. */
  again?: Readonly<Record<string, string>>;
  /** dB above or below the usual loudness of all music: a deserted village is softer than the last fight. */
  level?: number;
  /** Seconds until the room is silent, and how much of it is heard (1 is usual). */
  room?: { seconds: number; level?: number };
  /** A worn recording: rounded to few steps, with wavering speed. */
  tape?: { bits?: number; cents?: number };
  /** Played once and stopped short, since another piece follows at once. Others die away. */
  cut?: boolean;
  /** Everything above this is taken out, in Hz. */
  lowPass?: number;
}

/** What a voice plays on and how it sits in the mix; without an entry a voice is called like its instrument. */
interface Voice {
  on?: InstrumentName;
  /** dB above or below the place that its part has in the mix. */
  level?: number;
  octaves?: number;
  /** How much of an echo of three eighths is heard, 0 to 1. */
  echo?: number;
  /** How much of it is sent into the room, in place of the instrument's own amount. */
  wet?: number;
  hold?: number;
  /** The lowest note for chords and figures. */
  floor?: number;
}

/**
 * Some bars that belong together. `chords` sets their number; whatever is shorter is repeated until they are full.
 * Tunes are written as in tune.ts, figures and drums as in figure.ts.
 */
export interface Section {
  chords: string;
  tunes?: Record<string, string>;
  /** Voices that sing below the tune of another one, on notes of the chord. */
  seconds?: Record<string, string>;
  figures?: Record<string, string>;
  drums?: Partial<Record<Drum, string>>;
  /** Quarter notes in these bars, where they differ from the rest of the piece. */
  beats?: number;
  /** Moves the section into another key, in semitones. */
  shift?: number;
  /** No bar differs from the next, as with machines and clocks; what is played softly stands still anyway. */
  still?: boolean;
  /** "few" leaves the first tune with the first figure and the bass, a little softer; with "all", everybody gives more. */
  players?: 'few' | 'all';
  /** How hard it is played, 1 by default; a pair grows or dies away. */
  force?: number | readonly [number, number];
}

/** How hard a section is played where it begins and where it ends. */
export function forceOf({ force = 1, players }: Section): [from: number, to: number] {
  const effort = { few: 0.85, all: 1.2, usual: 1 }[players ?? 'usual'];
  const [from, to] = typeof force === 'number' ? [force, force] : force;
  return [from * effort, to * effort];
}

/** A voice of the score with its instrument. */
export function voiceOf(score: Score, name: string): Voice & { on: InstrumentName } {
  const voice = score.voices?.[name];
  const on = voice?.on ?? name;
  if (!(on in instruments)) throw new Error(`"${name}" is neither an instrument nor a voice of the score`);
  return { ...voice, on: on as InstrumentName };
}
