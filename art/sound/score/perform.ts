import { keyOf, parseChords } from './harmony';
import { Passage } from './passage';
import type { Performance, Played } from './performance';
import { forceOf, type Score, type Section } from './score';

/** Works out every single note of a score. */
export function perform(score: Score): Performance {
  const sections = [...score.sections, ...(score.again ? score.sections.map(repeated(score.again)) : [])];
  const performance: Performance = { notes: [], beats: 0, chords: [], passages: [] };
  const hands = new Map<string, number[]>();
  const phrase = { bars: 0, fills: keyOf(score.tonic) };
  // Tunes are written around the octave above middle C.
  const tonicOf = ({ shift = 0 }: Section) => 60 + keyOf(score.tonic) + shift;
  for (const [n, section] of sections.entries()) {
    const following = sections[(n + 1) % sections.length];
    const all = score.sections[(n + 1) % score.sections.length].players === 'all';
    const next = { chord: parseChords(following.chords)[0][0], tonic: tonicOf(following), all };
    const surroundings = { start: performance.beats, tonic: tonicOf(section), hands, phrase, next };
    const passage = new Passage(score, section, surroundings);
    const [from, to] = forceOf(section);
    const leader = Object.keys(section.tunes ?? {})[0];
    performance.passages.push({ at: performance.beats, leader, force: (from + to) / 2 });
    performance.notes.push(...passage.play());
    performance.chords.push(...passage.chords);
    performance.beats += passage.length;
  }
  performance.notes.sort((a, b) => a.at - b.at);
  if (score.swing) for (const note of performance.notes) swing(note, score.swing);
  return performance;
}

/**
 * A section of the second round: its tunes are handed to other voices, and the first section begins with few players.
 */
const repeated =
  (again: NonNullable<Score['again']>) =>
  ({ players, tunes = {}, seconds = {}, ...section }: Section, n: number): Section => {
    const handed = (voice: string) => again[voice] ?? voice;
    const renamed = (parts: Record<string, string>, change = (text: string) => text) =>
      Object.fromEntries(Object.entries(parts).map(([voice, text]) => [handed(voice), change(text)]));
    const others = { tunes: renamed(tunes), seconds: renamed(seconds, handed) };
    return { ...section, ...others, players: n === 0 ? 'few' : undefined };
  };

/** Moves what lies between two beats to the place where the second half of a beat falls. */
function swing(note: Played, half: number) {
  const late = (beat: number) => {
    const whole = Math.floor(beat + 1e-6);
    const part = beat - whole;
    return whole + (part < 0.5 ? part * 2 * half : half + (part - 0.5) * 2 * (1 - half));
  };
  const end = late(note.at + note.length);
  note.at = late(note.at);
  note.length = end - note.at;
}
