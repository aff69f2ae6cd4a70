// Figures and drum beats as text: one word is one bar, and its signs share the bar evenly. Eight signs in four beats are
// eighths, sixteen are sixteenths, twelve are triplets. The words are played in turn.
//
//   1 to 9   a degree counted from the root of the chord (8 is the octave); 1 is the chord's bass note
//   v        the fifth below the root
//   a to h   the notes of the chord as it lies on the instrument, from below
//   x X o    the whole chord, or the drum: plain, stressed, soft
//   -        the note before is held
//   .        silence
//
// "=x" and "=1" play once for each chord and hold until the next one.

export interface Stroke {
  /** Beats after the start of the bar. */
  at: number;
  length: number;
  sign: string;
}

export function parseFigure(text: string, beats: number): Stroke[][] {
  return text
    .trim()
    .split(/\s+/)
    .map(word => {
      const step = beats / word.length;
      const strokes: Stroke[] = [];
      [...word].forEach((sign, i) => {
        const last = strokes[strokes.length - 1];
        if (sign === '-' && last) last.length += step;
        else if (sign !== '.' && sign !== '-') strokes.push({ at: i * step, length: step, sign });
      });
      return strokes;
    });
}
