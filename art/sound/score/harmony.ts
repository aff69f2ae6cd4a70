// Keys and chords. Degrees count in the major scale of the key; b and # move them: b3 is the minor third anywhere.

const steps = [0, 2, 4, 5, 7, 9, 11];
const names = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 } as const;

export type KeyName = `${keyof typeof names}${'' | 'b' | '#'}`;

/** Semitones above C. */
export function keyOf(name: KeyName): number {
  return (names[name[0] as keyof typeof names] + accidental(name.slice(1)) + 12) % 12;
}

function accidental(signs: string): number {
  let sum = 0;
  for (const sign of signs) sum += sign === '#' ? 1 : sign === 'b' ? -1 : 0;
  return sum;
}

/** Semitones above the tonic of a degree such as 1, 5 or 9. */
export function degree(number: number, signs = ''): number {
  const index = number - 1;
  return steps[index % 7] + 12 * Math.floor(index / 7) + accidental(signs);
}

export interface Chord {
  /** Semitones of the root above the tonic, and of the lowest note where that is another one. */
  root: number;
  bass: number;
  /** Semitones of its notes above the root. */
  notes: readonly number[];
}

const colors: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  o: [0, 3, 6],
  '+': [0, 4, 8],
  5: [0, 7],
  sus: [0, 5, 7],
  sus2: [0, 2, 7],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  mmaj7: [0, 3, 7, 11],
  o7: [0, 3, 6, 9],
  ø: [0, 3, 6, 10],
  add9: [0, 4, 7, 14],
  madd9: [0, 3, 7, 14],
  9: [0, 4, 7, 10, 14],
  m9: [0, 3, 7, 10, 14],
  maj9: [0, 4, 7, 11, 14],
  '7b9': [0, 4, 7, 10, 13],
  '7sus': [0, 5, 7, 10],
};

const numerals = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII'];
const chordText = /^([b#]*)([iv]+|[IV]+)([^/]*)(?:\/([b#]*)(\d))?$/;

/**
 * A chord in Roman numerals: capitals are major, small letters minor, then its color, then the degree in the bass.
 * "bVIImaj7/5" is a major seventh on the lowered seventh degree over the fifth of the key.
 */
function parseChord(text: string): Chord {
  const [, signs, numeral, color, bassSigns = '', bass] = chordText.exec(text) ?? [];
  const number = numerals.indexOf(numeral?.toUpperCase()) + 1;
  if (!number) throw new Error(`"${text}" is no chord`);
  const minor = numeral === numeral.toLowerCase();
  const notes = colors[minor && !/^(o|ø)/.test(color) ? `m${color}` : color];
  if (!notes) throw new Error(`"${text}" has no color "${color}"`);
  const root = degree(number, signs);
  return { root, bass: bass ? degree(Number(bass), bassSigns) : root, notes };
}

/** One bar is a list of chords that share it evenly; "%" repeats the bar before. */
export function parseChords(text: string): Chord[][] {
  const bars: Chord[][] = [];
  for (const bar of text.split('|').map(part => part.trim()))
    bars.push(bar === '%' ? bars[bars.length - 1] : bar.split(/\s+/).map(parseChord));
  return bars;
}

/** The notes of a chord wherever they lie, 0 to 11 from C. */
export const classesOf = (chord: Chord, tonic: number) => chord.notes.map(note => (tonic + chord.root + note) % 12);

/** The chord's notes as close as possible to the ones before, the lowest within an octave above `floor`. */
export function voicing(chord: Chord, tonic: number, floor: number, before?: readonly number[]): number[] {
  const classes = [...new Set(chord.notes.map(note => (chord.root + note + tonic) % 12))];
  let best: number[] = [];
  let least = Infinity;
  for (const first of classes) {
    const lowest = floor + ((((first - floor) % 12) + 12) % 12);
    const notes = classes.map(pitch => lowest + ((((pitch - lowest) % 12) + 12) % 12)).sort((a, b) => a - b);
    const crowded = notes.some((note, i) => i > 0 && note - notes[i - 1] < 2) ? 9 : 0;
    const way = before
      ? notes.reduce((sum, note, i) => sum + Math.abs(note - before[Math.min(i, before.length - 1)]), 0)
      : Math.abs(lowest - floor - 4);
    if (way + crowded < least) {
      least = way + crowded;
      best = notes;
    }
  }
  return best;
}

/** A chord as it may lie deep down: below C3 close notes growl, so only root and fifth stay there. */
export function opened(hand: readonly number[], chord: Chord, tonic: number): number[] {
  const stays = (pitch: number) => [0, 7].includes((((pitch - tonic - chord.root) % 12) + 12) % 12);
  return hand.map(pitch => (pitch < 48 && !stays(pitch) ? pitch + 12 : pitch));
}

/** A degree counted from the root of a chord, the root lying in the octave above `floor`. See figure.ts for the signs. */
export function rooted(sign: string, chord: Chord, tonic: number, floor: number): number {
  const above = (pitch: number) => floor + ((((pitch + tonic - floor) % 12) + 12) % 12);
  if (sign === '1') return above(chord.bass);
  const root = above(chord.root);
  if (sign === 'v') return root - 5;
  const wanted = Number(sign);
  // Third, fifth and seventh are the chord's own, so that a figure fits major, minor and all others.
  const own = [3, 5, 7].includes(wanted) && chord.notes.find(note => Math.abs(note - degree(wanted)) <= 1);
  return root + (own || (wanted === 7 ? 10 : degree(wanted)));
}

/** The next note of the chord at least a third below. */
export function chordNoteBelow(pitch: number, chord: Chord, tonic: number): number {
  for (let down = 3; down < 12; down++) {
    const semitone = (((pitch - down - tonic - chord.root) % 12) + 12) % 12;
    if (chord.notes.some(note => note % 12 === semitone)) return pitch - down;
  }
  return pitch - 12;
}
