// A sample of the sounds is played whole, all music is checked by its notes. To play and check every single sound:
//   SOUND=all npx vitest run --project tools art/sound
import { describe, expect, it } from 'vitest';
import { type AudioKey, contentGains } from '#assets/catalog';
import { record } from './index';
import { music } from './music';
import type { Opening } from './music/record';
import { type MusicKey, type Timing, timetable } from './music/timetable';
import { clashes } from './score/clashes.fixture';
import { perform } from './score/perform';
import type { Performance } from './score/performance';
import type { Score } from './score/score';
import { Filter } from './synth/filter';
import { instruments } from './synth/instruments';
import { balancedLoudness, heardLoudness, peak } from './synth/loudness';

const pieces = (Object.keys(timetable) as MusicKey[]).flatMap(key => {
  const score = music[key];
  // An opening gives an empty list, which flatMap drops, so every test that goes through these
  // pieces deals with performed scores only.
  if ('openingOf' in score) return [];
  return [{ key, beats: score.beats, timing: timetable[key] as Timing, performance: perform(score) }];
});

/** Each kind of loop, an opening, a piece played once, and sounds of every family. */
const sample = [
  ...['amBattle1', 'amBrumewick', 'amDespair', 'amDogbass', 'amLegsIntro', 'amSaved'],
  ...['asBell', 'asCrickets', 'asHit', 'asMenu', 'asMeow', 'asNote', 'asRainbowbeam', 'asSingBad1', 'asWind'],
  ...Object.keys(contentGains).filter(key => key.startsWith('av')),
];
/**
 * The cast hides misspelt names in the sample from the type checker; they would show up only when
 * the test runs.
 */
const played = (process.env.SOUND === 'all' ? Object.keys(contentGains) : sample) as AudioKey[];

describe('all music', () => {
  it('lasts as long as the game expects, and is there when the game looks', () => {
    for (const { key, timing, performance } of pieces) {
      const { tempo, seconds, marks = [], loop } = timing;
      const beat = 60 / tempo;
      // A precision of 1.9 allows 10 ** -1.9 / 2, about 0.0063 s, so a time rounded to hundredths
      // still passes, being off by 0.005 at most.
      expect(performance.beats * beat, key).toBeCloseTo(seconds, 1.9);
      for (const mark of marks)
        expect(
          performance.notes.some(({ at }) => Math.abs(at * beat - mark) < 0.02),
          `${key} at ${mark} s`,
        ).toBe(true);
      // A loop point has to lie on a beat, because the test of the recordings moves it to the
      // nearest one before it looks for the seam.
      for (const end of loop || []) expect(Math.abs(Math.round(end / beat) * beat - end), key).toBeLessThan(0.01);
    }
  });

  it('has no wrong notes on strong beats', () => {
    expect(pieces.flatMap(({ key, performance }) => clashes(performance).map(clash => `${key}: ${clash}`))).toEqual([]);
  });

  it('has drummers who listen', () => {
    const machines: MusicKey[] = ['amFactory', 'amGalactomania'];
    for (const { key, beats, performance } of pieces) {
      const bars: string[] = Array(Math.ceil(performance.beats / beats)).fill('');
      // Each bar becomes a text of its hits: in bars of four, a kick on beat 9.5 adds "kick 1.50 "
      // to bar 2. Force is left out, so bars that differ only in loudness count as equal.
      for (const { part, voice, at } of performance.notes)
        if (part === 'drums' && voice !== 'tick')
          bars[Math.floor(at / beats + 1e-6)] += `${voice} ${(at % beats).toFixed(2)} `;
      // Empty bars never count, and near the end the slice has fewer than eight bars and can't
      // match.
      const same = bars.some((bar, n) => bar && bars.slice(n, n + 8).filter(other => other === bar).length === 8);
      if (!machines.includes(key)) expect(same, `${key} plays one bar for a whole phrase`).toBe(false);
    }
  });

  it('has somebody who sings in the bar that the others leave free', () => {
    for (const { key, beats, performance } of pieces)
      for (const [n, { players }] of (music[key] as Score).sections.entries()) {
        if (players !== 'all') continue;
        const end = performance.passages[n].at;
        // The tune must sound in the bar before the section: with its start on beat 32 and four
        // beats a bar, a note has to begin before beat 30 and last beyond 28, so one held over
        // from beat 26 to 29 will do.
        const sung = performance.notes.some(
          ({ part, at, length }) => part === 'tune' && at < end - beats / 2 && at + length > end - beats,
        );
        expect(sung, `${key}, section ${n}`).toBe(true);
      }
  });

  it('consists of different pieces', () => {
    const written = pieces.map(({ key, performance }) => ({ key, notes: notesOf(performance) }));
    for (const [i, one] of written.entries())
      for (const other of written.slice(0, i)) {
        let common = 0;
        for (const note of one.notes) if (other.notes.has(note)) common++;
        // Measured against the larger set, so a short piece quoted in a long one may pass: 90
        // common notes of 100 and 300 make 0.3.
        expect(common / Math.max(one.notes.size, other.notes.size), `${one.key}, ${other.key}`).toBeLessThan(0.6);
      }
  });
});

/** What is played when, whatever the key, the tempo and the instruments. */
function notesOf({ notes, chords }: Performance): Set<string> {
  // Pitches count from the tonic of the first chord, so a transposed copy is still recognised: key
  // 67 on beat 1.5 over tonic 60 gives "1.50 7".
  return new Set(
    notes.filter(({ part }) => part !== 'drums').map(({ at, pitch }) => `${at.toFixed(2)} ${pitch - chords[0].tonic}`),
  );
}

it.each(['bass', 'organ', 'brass'] as const)('the %s has a bottom', name => {
  const rate = 8000;
  for (const hz of [65.4, 82.4, 98, 130.8]) {
    const note = new Float32Array(rate);
    instruments[name].play(note, { rate, start: 0, hz, seconds: 0.6, force: 0.85 });
    for (const from of [0, 0.1, 0.2, 0.3]) {
      const heard = note.subarray(from * rate, (from + 0.1) * rate);
      // The fundamental must outweigh its octave in each tenth of a second, not just on average,
      // so a bottom that fades while the note is held fails too.
      expect(strength(heard, hz / rate), `${hz} Hz after ${from} s`).toBeGreaterThan(strength(heard, (2 * hz) / rate));
    }
  }
});

const product = (one: Float32Array, other: Float32Array) => one.reduce((sum, sample, i) => sum + sample * other[i], 0);

/** How much of a tone is in a sound; `turn` is its pitch in turns a sample. */
function strength(samples: Float32Array, turn: number): number {
  let cosine = 0;
  let sine = 0;
  for (const [i, sample] of samples.entries()) {
    // Fading both ends to zero keeps a tone that doesn't fit a whole number of turns from spilling
    // over into the measurement of its octave.
    const faded = sample * Math.sin((Math.PI * i) / samples.length) ** 2;
    cosine += faded * Math.cos(2 * Math.PI * turn * i);
    sine += faded * Math.sin(2 * Math.PI * turn * i);
  }
  // Sine and cosine together make the result independent of the phase in which the tone starts.
  return Math.hypot(cosine, sine);
}

describe('finished recordings', () => {
  it.each(played)('%s can be heard and is clean', key => {
    const { rate, channels } = record(key);
    const [samples, other] = channels;
    const loudness = balancedLoudness(samples, rate) + 20 * Math.log10(contentGains[key]);
    expect(peak(samples)).toBeLessThan(0.9);
    expect(loudness).toBeGreaterThan(-45);
    if (key.startsWith('av')) {
      // Small loudspeakers play nothing below.
      const small = samples.slice();
      // The filter changes its input in place, hence the copy: the untouched samples are needed
      // for the comparison.
      new Filter('high', rate, 250).run(small);
      expect(heardLoudness(small, rate) - heardLoudness(samples, rate)).toBeGreaterThan(-6);
    }
    if (!(key in timetable)) return;

    // Two ears hear about the same, and one loudspeaker loses nothing.
    const likeness = product(samples, other) / Math.sqrt(product(samples, samples) * product(other, other));
    // For a shared signal plus and minus an unrelated one, these bounds keep the energy of the
    // second between 1/19 and 1/7 of the first; identical ears would give 1 and fail.
    expect(likeness).toBeGreaterThan(0.75);
    expect(likeness).toBeLessThan(0.9);

    const { tempo, seconds, loop, spare = 0 }: Timing = timetable[key as MusicKey];
    const beats = Math.round((seconds * tempo) / 60);
    // Beats are rounded before samples, as in render, so the lengths can be compared exactly.
    expect(samples.length).toBe(Math.round((beats * 60 * rate) / tempo) + Math.round(spare * rate));
    // An opening is as loud as the beginning of its piece.
    const score: Score | Opening = music[key as MusicKey];
    // With a level of -3, the loudness after its gain must lie between -26.5 and -23.5.
    if ('sections' in score) expect(Math.abs(loudness + 22 - (score.level ?? 0))).toBeLessThan(1.5);
    // Only an explicit false ends here; without a loop entry, the whole recording up to its spare
    // end is taken as the loop.
    if (loop === false) return;
    const sampleAt = (time: number) => Math.round((Math.round((time * tempo) / 60) * 60 * rate) / tempo);
    const [from, to] = loop ? loop.map(sampleAt) : [0, samples.length - Math.round(spare * rate)];
    // Across the seam the signal may move no faster than it does anyway.
    const around = [...samples.subarray(to - 400, to), ...samples.subarray(from, from + 400)];
    const steps = around.slice(1).map((value, i) => Math.abs(value - around[i]));
    // Step 399 leads from the last sample before the loop's end to the first at its beginning;
    // splice takes it out, so that it isn't measured against itself.
    const seam = steps.splice(399, 1)[0];
    // The floor of 0.01 spares seams in near silence, where the steps around them are tiny.
    expect(seam).toBeLessThan(Math.max(0.01, 1.5 * Math.max(...steps)));
  });
});
