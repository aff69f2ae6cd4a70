// Melodies as text: "5:2 b7 6' - | 1:4" is a fifth of two eighths, a lowered seventh and a high sixth of one, a rest
// of one, a bar line and a tonic of four. ' and , move a note by an octave, _ holds the note before, ~ adds a quick turn
// over the note above. Bar lines are checked against the meter.
import { degree } from './harmony';

interface TuneNote {
  /** Eighths after the start of the tune. */
  at: number;
  length: number;
  /** Semitones above the tonic. */
  pitch: number;
  turned: boolean;
}

const noteText = /^(~?)([b#]*)([1-7])([',]*)(?::(\d*\.?\d+))?$/;
const restText = /^([-_])(?::(\d*\.?\d+))?$/;

/** Notes of a tune and its length in eighths; `bar` is the length of a bar. */
export function parseTune(text: string, bar: number): { notes: TuneNote[]; length: number } {
  const notes: TuneNote[] = [];
  let at = 0;
  for (const token of text.trim().split(/\s+/)) {
    if (token === '|') {
      if (Math.abs(at / bar - Math.round(at / bar)) > 1e-6)
        throw new Error(`A bar line stands at eighth ${at} of "${text}", the bar has ${bar}`);
      continue;
    }
    const rest = restText.exec(token);
    if (rest) {
      const length = Number(rest[2] ?? 1);
      if (rest[1] === '_' && notes.length) notes[notes.length - 1].length += length;
      at += length;
      continue;
    }
    const note = noteText.exec(token);
    if (!note) throw new Error(`"${token}" is no note`);
    const [, turn, signs, number, octaves, duration] = note;
    let pitch = degree(Number(number), signs);
    for (const octave of octaves) pitch += octave === "'" ? 12 : -12;
    const length = Number(duration ?? 1);
    notes.push({ at, length, pitch, turned: turn === '~' });
    at += length;
  }
  return { notes, length: at };
}

function eachNote(tune: string, change: (signs: string, number: string, octaves: string) => string): string {
  return tune
    .split(/\s+/)
    .map(token =>
      token.replace(/^(~?)([b#]*)([1-7])([',]*)/, (_, turn, signs, number, octaves) => {
        return turn + change(signs, number, octaves);
      }),
    )
    .join(' ');
}

/** The same tune with lowered third, sixth and seventh. */
export const inMinor = (tune: string) =>
  eachNote(tune, (signs, number, octaves) => `${signs || ('367'.includes(number) ? 'b' : '')}${number}${octaves}`);

/** The same tune with all lowered degrees raised again. */
export const inMajor = (tune: string) =>
  eachNote(tune, (signs, number, octaves) => `${signs.replace('b', '')}${number}${octaves}`);

/** Makes all notes longer or shorter. Bar lines stay only where they still fit. */
export function stretched(tune: string, factor: number): string {
  return tune
    .split(/\s+/)
    .filter(token => token !== '|' || Number.isInteger(factor))
    .map(token => {
      if (token === '|') return token;
      const [name, length = '1'] = token.split(':');
      return `${name}:${Number(length) * factor}`;
    })
    .join(' ');
}

/** Last note first. */
export const backwards = (tune: string) => tune.split(/\s+/).reverse().join(' ');

/** What is left of a tune when nobody sings it: every fourth note, and silence where the others were. */
export function remains(tune: string): string {
  let count = 0;
  return tune
    .split(/\s+/)
    .map(token => (/^[-_|]/.test(token) || count++ % 4 === 0 ? token : token.replace(/^[^:]+/, '-')))
    .join(' ');
}
