/*
 * Turns one written section into timed notes. The constructor lays the chords on the beats and
 * settles how each bar ends; `play` then takes tunes, seconds, figures and drums in that order,
 * because seconds are built from the tunes already sung. Positions count from the start of the
 * section until `add` moves them to the beats of the whole piece. The hands and the phrase counter
 * belong to the caller and are changed here, so each section must be played before the next one is
 * constructed.
 */
import { type Drum, drums } from '../synth/drums';
import { instruments } from '../synth/instruments';
import { walk } from './bass';
import { type Ending, ended, endingsOf } from './endings';
import { parseFigure, type Stroke } from './figure';
import { type Chord, chordNoteBelow, classesOf, opened, parseChords, rooted, voicing } from './harmony';
import type { Part, Performance, Played } from './performance';
import { forceOf, type Score, type Section, voiceOf } from './score';
import { parseTune } from './tune';

interface Surroundings {
  /** The beat on which the section begins. */
  start: number;
  /**
   * A key number with its octave, such as 60 for C, since the pitches of a tune are added straight
   * onto it.
   */
  tonic: number;
  /** The chord that each voice has played last, over all sections, so that the next one can lie close to it. */
  hands: Map<string, number[]>;
  /** Bars since the last fill, and the number of fills so far. */
  phrase: { bars: number; fills: number };
  /** The first chord of the next section with its tonic, and whether everybody comes in there. */
  next: { chord: Chord; tonic: number; all: boolean };
}

/**
 * Signs without an entry, such as degrees, get stress 1. `accompany` also uses the keys to tell a
 * whole chord from a single note.
 */
const stresses: Record<string, number> = { X: 1.25, x: 0.95, o: 0.5 };

/** One section while it is played. */
export class Passage {
  readonly length: number;
  readonly chords: Performance['chords'] = [];
  private readonly bars: Chord[][];
  private readonly beats: number;
  /**
   * Empty in a still section unless everybody comes in after it. While it is empty the bass
   * doesn't walk either, because `walk` goes through this list.
   */
  private readonly endings: Ending[];
  private readonly notes: Played[] = [];
  private readonly tunes = new Map<string, Played[]>();

  constructor(
    private readonly score: Score,
    private readonly section: Section,
    private readonly around: Surroundings,
  ) {
    this.beats = section.beats ?? score.beats;
    this.bars = parseChords(section.chords);
    this.length = this.bars.length * this.beats;
    const { start, tonic } = around;
    for (const [n, bar] of this.bars.entries())
      for (const [i, chord] of bar.entries()) {
        const length = this.beats / bar.length;
        this.chords.push({ at: start + n * this.beats + i * length, length, chord, tonic });
      }
    // The louder end of a swell decides: 0.5 to 0.6 is still, 0.5 to 0.8 is not.
    const { force = 1, still = Math.max(...[force].flat()) < 0.7 } = section;
    this.endings = still ? [] : endingsOf(this.bars.length, around.phrase.bars);
    // Counts the whole section ahead; `drum` sets it back if a fill falls inside.
    around.phrase.bars += this.bars.length;
    if (around.next.all) this.endings[this.bars.length - 1] = 'alone';
  }

  play(): Played[] {
    const { tunes = {}, seconds = {}, figures = {}, drums: hits = {}, players } = this.section;
    const few = players === 'few';
    const low = (voice: string) => ['bass', 'sub', 'tri'].includes(voiceOf(this.score, voice).on);
    // With few players only the first voice of each kind stays, plus the low instruments among the
    // figures. The comparison is by identity, so a copy of `figures` would lose them.
    const some = <T>(parts: Record<string, T>) =>
      Object.entries(parts).filter(([voice], n) => !few || n === 0 || (parts === figures && low(voice)));
    for (const [voice, text] of some(tunes)) this.sing(voice, text);
    for (const [voice, leader] of some(few ? {} : seconds)) this.follow(voice, leader);
    for (const [voice, text] of some(figures)) this.accompany(voice, text);
    // Needed even without drums, because it keeps the count of bars and fills for the sections
    // that follow.
    this.drum(few ? {} : hits);
    return this.around.next.all ? this.notes.flatMap(note => this.beforeAll(note)) : this.notes;
  }

  /** The last bar before everybody comes in belongs to the tune: the others let go after its first beat. */
  private beforeAll(note: Played): Played[] {
    const bar = this.around.start + this.length - this.beats;
    if (note.part === 'tune' || note.part === 'drums') return [note];
    if (note.at > bar + 1e-6 || (note.part === 'second' && note.at > bar - 1e-6)) return [];
    // With the last bar at beat 12, a chord held from 11 for 4 beats is cut to 2 and ends at 13.
    return [{ ...note, length: Math.min(note.length, bar + 1 - note.at) }];
  }

  private sing(name: string, text: string) {
    const { tonic } = this.around;
    const { octaves = 0 } = voiceOf(this.score, name);
    const tune = parseTune(text, this.beats * 2);
    // Tunes count in eighths: 8 bars of 4 beats are 64, so a tune of 32 is sung twice. One longer
    // than the section is refused.
    const times = (this.length * 2) / tune.length;
    if (Math.abs(times - Math.round(times)) > 1e-6)
      throw new Error(`${tune.length} eighths don't fill ${this.length} beats evenly: "${text}"`);
    const sung: Played[] = [];
    for (let round = 0; round < Math.round(times); round++)
      for (const note of tune.notes) {
        const at = (round * tune.length + note.at) / 2;
        const pitch = tonic + note.pitch + 12 * octaves;
        sung.push(this.add(name, 'tune', { at, length: note.length / 2, pitch }));
        if (note.turned) this.turn(sung[sung.length - 1]);
      }
    this.tunes.set(name, sung);
  }

  /** A quick touch of the note above, taken from the time of the note itself. */
  private turn(note: Played) {
    // A note at beat 2 lasting 1 becomes touches at 2 and 2.125 and the note itself at 2.25
    // lasting 0.75. It is changed in place, so the list of notes and the voices that follow both
    // see the later start.
    const step = 0.125;
    this.notes.push({ ...note, length: step }, { ...note, at: note.at + step, length: step, pitch: note.pitch + 2 });
    note.at += 2 * step;
    note.length -= 2 * step;
  }

  private follow(name: string, leader: string) {
    const { octaves = 0 } = voiceOf(this.score, name);
    const { start, tonic } = this.around;
    for (const { at, length, pitch } of this.tunes.get(leader) ?? []) {
      // A note that comes early belongs to the chord over which it is held.
      const settled = at - start + Math.min(0.5, length / 2);
      const below = chordNoteBelow(pitch, this.chordAt(settled), tonic);
      this.add(name, 'second', { at: at - start, length, pitch: below + 12 * octaves, stress: 0.9 });
    }
  }

  private accompany(name: string, text: string) {
    const { octaves = 0, on, floor = instruments[on].floor } = voiceOf(this.score, name);
    const lowest = floor + 12 * octaves;
    const part: Part = /x/i.test(text) ? 'chords' : lowest < 45 ? 'bass' : 'figure';
    const strokes = this.strokes(text);
    const written = text.startsWith('=') || text.split(' ').length > 3;
    const walked = part === 'bass' && !written ? this.walk(strokes, lowest) : new Map<Stroke, number>();
    // The walk may have added a stroke of its own that isn't in `strokes`, so its notes are played
    // from the map. The loop below then skips the replaced ones, which works because they are the
    // same objects.
    for (const [{ at, length }, pitch] of walked) this.add(name, part, { at, length, pitch });
    for (const stroke of strokes) {
      if (walked.has(stroke)) continue;
      const { at, length, sign } = stroke;
      const chord = this.chordAt(at);
      if (/[1-9v]/.test(sign)) {
        this.add(name, part, { at, length, pitch: rooted(sign, chord, this.around.tonic, lowest) });
        continue;
      }
      const hand = voicing(chord, this.around.tonic, lowest, this.around.hands.get(name));
      // Kept before `opened` spreads it, so the next chord is measured against the close position.
      this.around.hands.set(name, hand);
      if (sign in stresses)
        for (const pitch of opened(hand, chord, this.around.tonic))
          this.add(name, part, { at, length, pitch, stress: stresses[sign] });
      else {
        // Letters beyond the hand go on an octave higher: with three notes, d is the lowest one
        // plus 12.
        const step = sign.charCodeAt(0) - 'a'.charCodeAt(0);
        const pitch = hand[step % hand.length] + 12 * Math.floor(step / hand.length);
        this.add(name, part, { at, length, pitch });
      }
    }
  }

  /** The notes of a bass line that lead from chord to chord, with their pitches. */
  private walk(strokes: readonly Stroke[], lowest: number): Map<Stroke, number> {
    const { beats, bars, endings, around } = this;
    // The scale is whatever the section's chords contain, so passing notes stay within its
    // harmony.
    const scale = this.chords.flatMap(({ chord }) => classesOf(chord, around.tonic));
    const walked = new Map<Stroke, number>();
    for (const [bar, ending] of endings.entries()) {
      const end = (bar + 1) * beats;
      const own = strokes.filter(({ at }) => at > end - beats - 0.01 && at < end - 0.01);
      const chord = this.chordAt(end - 0.01);
      const next = bar + 1 < bars.length ? { chord: bars[bar + 1][0], tonic: around.tonic } : around.next;
      const here = rooted('1', chord, around.tonic, lowest);
      const target = rooted('1', next.chord, next.tonic, lowest);
      if (!own.length || here === target) continue;
      const line = { strokes: own, end, quarter: beats > 6 ? 2 : 1, phrase: Boolean(ending), here, target, lowest };
      // A stroke on the first beat keeps its written note, so that the bar's chord is still heard
      // from its bass.
      for (const [stroke, pitch] of walk({ ...line, chord: classesOf(chord, around.tonic), scale }))
        if (stroke.at > end - beats + 0.01) walked.set(stroke, pitch);
    }
    return walked;
  }

  private drum(texts: NonNullable<Section['drums']>) {
    const { phrase } = this.around;
    const lines = Object.entries(texts).map(([drum, text]) => {
      if (!drums.includes(drum as Drum)) throw new Error(`"${drum}" is no drum`);
      return { drum: drum as Drum, words: parseFigure(text, this.beats) };
    });
    const written = lines.some(({ drum, words }) => words.length > 3 && drum !== 'crash' && drum !== 'swell');
    for (const bar of this.bars.keys()) {
      const hits = lines.flatMap(({ drum, words }) => words[bar % words.length].map(stroke => ({ ...stroke, drum })));
      const ending = this.endings[bar];
      const asWritten = written && ending !== 'alone';
      for (const { drum, at, length, sign } of asWritten ? hits : ended(hits, ending, this.beats, phrase.fills))
        this.add(drum, 'drums', { at: at + bar * this.beats, length, pitch: 0, stress: stresses[sign] });
      if (!ending || ending === 'turn') continue;
      phrase.fills++;
      // In 12 bars with a fill in the eighth, 4 remain since that fill. "alone" counts as a fill,
      // too.
      phrase.bars = this.bars.length - bar - 1;
    }
  }

  /** The strokes of a figure or a beat, with their place in the section. */
  private strokes(text: string): Stroke[] {
    if (text.startsWith('='))
      return this.chords.map(({ at, length }) => ({ at: at - this.around.start, length, sign: text[1] }));
    const words = parseFigure(text, this.beats);
    return this.bars.flatMap((_, bar) =>
      words[bar % words.length].map(stroke => ({ ...stroke, at: stroke.at + bar * this.beats })),
    );
  }

  private chordAt(at: number): Chord {
    // Takes beats from the start of the section; a place past the end falls into the last bar.
    // With two chords in each bar of four, beat 5 gives the first chord of the second bar and beat
    // 6 the second.
    const bar = this.bars[Math.min(this.bars.length - 1, Math.floor(at / this.beats + 1e-6))];
    const share = (at % this.beats) / this.beats;
    return bar[Math.min(bar.length - 1, Math.floor(share * bar.length + 1e-6))];
  }

  private add(
    voice: string,
    part: Part,
    { at, length, pitch, stress = 1 }: { at: number; length: number; pitch: number; stress?: number },
  ): Played {
    const [from, to] = forceOf(this.section);
    const swell = from + ((to - from) * at) / this.length;
    // At force 1 a stressed stroke on the first beat comes to 0.82 * 1.25 * 1.08 = 1.107 and is
    // capped at 1 below.
    const played = 0.82 * swell * stress * meter(at % this.beats) * unevenness(at, pitch);
    const note = { voice, part, at: this.around.start + at, length, pitch, force: Math.min(1, played) };
    this.notes.push(note);
    return note;
  }
}

/** The first beat is the heaviest, then the other beats, then what lies between. */
function meter(place: number): number {
  if (Math.abs(place - Math.round(place)) > 1e-3) return 0.9;
  return place < 1e-3 ? 1.08 : 1;
}

/** No player hits every note alike: up to 4 percent more or less, the same in every build. */
function unevenness(at: number, pitch: number): number {
  // Rounding to 24ths of a beat keeps tiny errors in `at` from changing the result. The shift
  // leaves 0 to 65535, which gives 0.96 to 1.04.
  const mixed = Math.imul(Math.round(at * 24) * 131 + pitch, 0x9e3779b1) >>> 16;
  return 0.96 + (0.08 * mixed) / 0xffff;
}
