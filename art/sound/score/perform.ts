import { type Drum, drums } from '../synth/drums';
import { instruments } from '../synth/instruments';
import { parseFigure } from './figure';
import { type Chord, degree, keyOf, parseChords, voicing } from './harmony';
import type { Score, Section, Voice } from './score';
import { parseTune } from './tune';

/** What a voice does in the piece; the mix gives each part its place. */
export type Part = 'tune' | 'second' | 'figure' | 'chords' | 'bass' | 'drums';

export interface Played {
  voice: string;
  part: Part;
  /** In beats. */
  at: number;
  length: number;
  /** Key number: 60 is middle C. Drums have 0. */
  pitch: number;
  force: number;
}

export interface Performance {
  notes: Played[];
  beats: number;
  /** Every chord with the beat on which it begins, and the lowest note of its key. */
  chords: { at: number; length: number; chord: Chord; tonic: number }[];
}

/** Tunes are written around the octave above middle C. */
const tonicPitch = (score: Score, shift = 0) => 60 + keyOf(score.tonic) + shift;

export function voiceOf(score: Score, name: string): Voice & { on: keyof typeof instruments } {
  const voice = score.voices?.[name];
  const on = voice?.on ?? name;
  if (!(on in instruments)) throw new Error(`"${name}" is neither an instrument nor a voice of the score`);
  return { ...voice, on: on as keyof typeof instruments };
}

/** Works out every single note of a score. */
export function perform(score: Score): Performance {
  const performance: Performance = { notes: [], beats: 0, chords: [] };
  const lying = new Map<string, number[]>();
  for (const section of score.sections) performSection(score, section, performance, lying);
  performance.notes.sort((a, b) => a.at - b.at);
  if (score.swing) for (const note of performance.notes) swing(note, score.swing);
  return performance;
}

function performSection(score: Score, section: Section, performance: Performance, lying: Map<string, number[]>) {
  const beats = section.beats ?? score.beats;
  const start = performance.beats;
  const bars = parseChords(section.chords);
  const length = bars.length * beats;
  const tonic = tonicPitch(score, section.shift);
  const [from, to] = typeof section.force === 'object' ? section.force : [section.force ?? 1, section.force ?? 1];

  const add = (voice: string, part: Part, at: number, held: number, pitch: number, stress = 1) => {
    const force = (from + ((to - from) * at) / length) * stress * metre(at % beats) * unevenness(start + at, pitch);
    performance.notes.push({ voice, part, at: start + at, length: held, pitch, force: Math.min(1, 0.82 * force) });
  };

  const chordAt = (at: number) => {
    const bar = bars[Math.min(bars.length - 1, Math.floor(at / beats + 1e-6))];
    return bar[Math.min(bar.length - 1, Math.floor(((at % beats) / beats) * bar.length + 1e-6))];
  };
  bars.forEach((bar, n) => {
    bar.forEach((chord, i) => {
      const share = beats / bar.length;
      performance.chords.push({ at: start + n * beats + i * share, length: share, chord, tonic });
    });
  });

  const tunes = new Map<string, { at: number; length: number; pitch: number }[]>();
  for (const [name, text] of Object.entries(section.tunes ?? {})) {
    const { octaves = 0 } = voiceOf(score, name);
    const tune = parseTune(text, beats * 2);
    const times = (length * 2) / tune.length;
    if (Math.abs(times - Math.round(times)) > 1e-6)
      throw new Error(`${tune.length} eighths don't fill ${length} beats evenly: "${text}"`);
    const sung: { at: number; length: number; pitch: number }[] = [];
    tunes.set(name, sung);
    for (let round = 0; round < Math.round(times); round++)
      for (const note of tune.notes) {
        const at = (round * tune.length + note.at) / 2;
        const pitch = tonic + note.pitch + 12 * octaves;
        const held = note.length / 2;
        const stress = note.stressed ? 1.2 : 1;
        sung.push({ at, length: held, pitch });
        if (note.turned) {
          add(name, 'tune', at, 0.125, pitch, 0.9);
          add(name, 'tune', at + 0.125, 0.125, pitch + 2, 0.8);
          add(name, 'tune', at + 0.25, held - 0.25, pitch, stress);
        } else add(name, 'tune', at, held, pitch, stress);
      }
  }

  for (const [name, leader] of Object.entries(section.seconds ?? {})) {
    const { octaves = 0 } = voiceOf(score, name);
    for (const note of tunes.get(leader) ?? [])
      add(name, 'second', note.at, note.length, below(note.pitch, chordAt(note.at), tonic) + 12 * octaves, 0.9);
  }

  for (const [name, text] of Object.entries(section.figures ?? {})) {
    const voice = voiceOf(score, name);
    const floor = (voice.floor ?? instruments[voice.on].floor) + 12 * (voice.octaves ?? 0);
    const { strum = 0 } = instruments[voice.on] as { strum?: number };
    const part: Part = /x/i.test(text) ? 'chords' : floor < 45 ? 'bass' : 'figure';
    const play = (sign: string, at: number, held: number) => {
      const chord = chordAt(at);
      if (/[1-9v]/.test(sign)) {
        add(name, part, at, held, rooted(sign, chord, tonic, floor));
        return;
      }
      const notes = voicing(chord, tonic, floor, lying.get(name));
      lying.set(name, notes);
      if (/[a-h]/.test(sign)) {
        const step = sign.charCodeAt(0) - 97;
        add(name, part, at, held, notes[step % notes.length] + 12 * Math.floor(step / notes.length));
      } else
        notes.forEach((pitch, i) => {
          // A strummed chord is spread by a few hundredths of a beat.
          add(name, part, at + i * strum * 1.5, held, pitch, sign === 'X' ? 1.2 : sign === 'o' ? 0.6 : 0.95);
        });
    };
    if (text.startsWith('='))
      bars.forEach((bar, n) => {
        bar.forEach((_, i) => {
          play(text[1], n * beats + (i * beats) / bar.length, beats / bar.length);
        });
      });
    else {
      const words = parseFigure(text, beats);
      for (let bar = 0; bar < bars.length; bar++)
        for (const { at, length: held, sign } of words[bar % words.length]) play(sign, bar * beats + at, held);
    }
  }

  for (const [drum, text] of Object.entries(section.drums ?? {})) {
    if (!drums.includes(drum as Drum)) throw new Error(`"${drum}" is no drum`);
    const words = parseFigure(text, beats);
    for (let bar = 0; bar < bars.length; bar++)
      for (const { at, length: held, sign } of words[bar % words.length])
        add(drum, 'drums', bar * beats + at, held, 0, sign === 'X' ? 1.25 : sign === 'o' ? 0.45 : 0.95);
  }
  performance.beats += length;
}

/** The first beat is the heaviest, then the other beats, then what lies between. */
function metre(place: number): number {
  const near = Math.abs(place - Math.round(place)) < 1e-3;
  return near ? (place < 1e-3 ? 1.08 : 1) : 0.9;
}

/** No player hits every note alike: up to 4 percent more or less, the same in every build. */
function unevenness(at: number, pitch: number): number {
  const draw = Math.sin(at * 127.1 + pitch * 311.7) * 43758.5453;
  return 0.96 + 0.08 * (draw - Math.floor(draw));
}

/** A degree above the chord's root, the root lying in the octave above `floor`. */
function rooted(sign: string, chord: Chord, tonic: number, floor: number): number {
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
function below(pitch: number, chord: Chord, tonic: number): number {
  for (let down = 3; down < 12; down++) {
    const semitone = (((pitch - down - tonic - chord.root) % 12) + 12) % 12;
    if (chord.notes.some(note => note % 12 === semitone)) return pitch - down;
  }
  return pitch - 12;
}

function swing(note: Played, place: number) {
  const late = (beat: number) => {
    const whole = Math.floor(beat + 1e-6);
    const part = beat - whole;
    return whole + (part < 0.5 ? part * 2 * place : place + (part - 0.5) * 2 * (1 - place));
  };
  const end = late(note.at + note.length);
  note.at = late(note.at);
  note.length = end - note.at;
}
