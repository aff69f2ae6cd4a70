import { keyOf } from './harmony';
import { Passage } from './passage';
import type { Performance, Played } from './performance';
import type { Score } from './score';

/** Works out every single note of a score. */
export function perform(score: Score): Performance {
  const performance: Performance = { notes: [], beats: 0, chords: [], passages: [] };
  const hands = new Map<string, number[]>();
  for (const section of score.sections) {
    // Tunes are written around the octave above middle C.
    const tonic = 60 + keyOf(score.tonic) + (section.shift ?? 0);
    const passage = new Passage(score, section, { start: performance.beats, tonic, hands });
    performance.passages.push(performance.beats);
    performance.notes.push(...passage.play());
    performance.chords.push(...passage.chords);
    performance.beats += passage.length;
  }
  performance.notes.sort((a, b) => a.at - b.at);
  if (score.swing) for (const note of performance.notes) swing(note, score.swing);
  return performance;
}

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
