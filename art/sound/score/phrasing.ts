// What makes a line of notes a sentence: it grows to its highest note, lets go at the end, and is never quite on the beat.
import type { Played } from './performance';

interface Way {
  /** Whether a phrase begins here. */
  first: boolean;
  /** Factors on the force and on the part of the length that is held. */
  force: number;
  hold: number;
}

/** The way in which a singing voice plays each of its notes. Phrases go from rest to rest, or to a long note. */
export function phrased(notes: readonly Played[]): Way[] {
  const ways: Way[] = [];
  let phrase: Played[] = [];
  for (const [i, note] of notes.entries()) {
    phrase.push(note);
    const next = notes[i + 1];
    const rest = next ? next.at - note.at - note.length : 1;
    if (rest < 0.4 && (note.length < 2 || next.at - phrase[0].at < 6)) continue;
    ways.push(...shaped(phrase));
    phrase = [];
  }
  return ways;
}

function shaped(phrase: readonly Played[]): Way[] {
  const pitches = phrase.map(({ pitch }) => pitch);
  const low = Math.min(...pitches);
  const range = Math.max(1, Math.max(...pitches) - low);
  const last = phrase.length - 1;
  return phrase.map(({ pitch, length }, n) => {
    const bow = Math.sin((Math.PI * n) / Math.max(1, last));
    const step = n < last ? Math.abs(phrase[n + 1].pitch - pitch) : undefined;
    return {
      first: n === 0,
      force: 0.68 + (0.3 * (pitch - low)) / range + 0.25 * bow - (n && n === last ? 0.14 : 0),
      // Steps are slurred, repeated notes parted, and a short note lets go before a leap.
      hold: step === undefined ? 1 : step === 0 ? 0.8 : step < 3 ? 1.06 : length < 0.75 ? 0.82 : 0.97,
    };
  });
}

/** Seconds after the beat, the same in every build: singers lean back, and take a breath first. */
export function lateness({ at, pitch }: Played, way?: Way): number {
  const chance = (Math.imul(Math.round(at * 24) * 197 + pitch * 31, 0x85ebca6b) >>> 16) / 0xffff;
  return 0.002 + 0.007 * chance + (way ? 0.004 : 0) + (way?.first ? 0.006 : 0);
}
