import type { Performance, Played } from './performance';

/**
 * Places where a tune rubs against its chord: a long note on a strong beat, a semitone above a note of the chord, that
 * doesn't move on into the chord by a step. A quick rub is what makes a melody; a lasting one is a wrong note.
 */
export function clashes({ notes, chords }: Performance): string[] {
  const tunes = new Map<string, Played[]>();
  for (const note of notes) if (note.part === 'tune') tunes.set(note.voice, [...(tunes.get(note.voice) ?? []), note]);

  const found: string[] = [];
  for (const [voice, tune] of tunes)
    for (const [i, note] of tune.entries()) {
      const place = chords.find(({ at, length }) => note.at > at - 0.01 && note.at < at + length - 0.01);
      // Strong is what falls together with its chord.
      if (!place || note.at - place.at > 0.01 || note.length < 0.6) continue;
      const { chord, tonic, length } = place;
      const own = chord.notes.map(semitones => (tonic + chord.root + semitones) % 12);
      const rubs = (pitch: number) => !own.includes(pitch % 12) && own.includes((pitch + 11) % 12);
      const next = tune[i + 1];
      const resolved =
        next && note.length <= length && Math.abs(next.pitch - note.pitch) <= 2 && own.includes(next.pitch % 12);
      if (rubs(note.pitch) && !resolved) found.push(`${voice} at beat ${note.at}`);
    }
  return found;
}
