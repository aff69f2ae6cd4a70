import { keyOf, parseChords } from './harmony';
import { Passage } from './passage';
import type { Performance, Played } from './performance';
import type { Score, Section } from './score';

/** Works out every single note of a score. */
export function perform(score: Score): Performance {
  const performance: Performance = { notes: [], beats: 0, chords: [], passages: [] };
  const hands = new Map<string, number[]>();
  const phrase = { bars: 0, fills: keyOf(score.tonic) };
  // Tunes are written around the octave above middle C.
  const tonicOf = ({ shift = 0 }: Section) => 60 + keyOf(score.tonic) + shift;
  for (const [n, section] of score.sections.entries()) {
    const following = score.sections[(n + 1) % score.sections.length];
    const next = { chord: parseChords(following.chords)[0][0], tonic: tonicOf(following) };
    const surroundings = { start: performance.beats, tonic: tonicOf(section), hands, phrase, next };
    const passage = new Passage(score, section, surroundings);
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
