import { type Drum, drumHit } from '../synth/drums';
import { Echo } from '../synth/echo';
import { Filter } from '../synth/filter';
import { type Instrument, instruments } from '../synth/instruments';
import { heardLoudness, peak } from '../synth/loudness';
import { scale } from '../synth/master';
import { passThrough } from '../synth/processor';
import { Room } from '../synth/room';
import { crush, wobble } from '../synth/tape';
import { type Part, type Performance, type Played, perform, voiceOf } from './perform';
import type { Score } from './score';

/** The place of each part in the mix, in dB below a tune. Instruments differ in loudness; the mixer evens that out. */
const places: Record<Exclude<Part, 'drums'>, number> = { tune: 0, second: -6, figure: -8, chords: -9, bass: -7 };
const tuneLoudness = -20;
const drumGain = 0.4;
const tail = 5;

interface Take {
  tempo: number;
  rate: number;
  /** What still rings at the end is heard at the beginning. */
  loop: boolean;
}

/** Plays a whole score into one channel, not yet brought to its final loudness. */
export function render(score: Score, { tempo, rate, loop }: Take, performance: Performance = perform(score)) {
  const perBeat = (60 / tempo) * rate;
  const length = Math.round(performance.beats * perBeat);
  const mix = new Float32Array(length);
  const sent = new Float32Array(length);
  const around = loop ? Math.min(length, 3 * rate) : 0;

  const add = (track: Float32Array, gain: number, wet: number) => {
    const end = loop ? track.length : length;
    let to = 0;
    for (let i = 0; i < end; i++) {
      const sample = track[i] * gain;
      mix[to] += sample;
      sent[to] += sample * wet;
      if (++to === length) to = 0;
    }
  };

  const track = new Float32Array(length + tail * rate);
  for (const [name, notes] of byVoice(performance.notes)) {
    track.fill(0);
    if (notes[0].part === 'drums') {
      const hit = drumHit(name as Drum, rate);
      for (const { at, force } of notes) {
        const start = Math.round(at * perBeat);
        const end = Math.min(hit.length, track.length - start);
        for (let i = 0; i < end; i++) track[start + i] += hit[i] * force;
      }
      add(track, drumGain * decibels(score.drumLevel ?? 0), 0.06);
      continue;
    }
    const voice = voiceOf(score, name);
    const { play, hold = 1, wet = 0.2, body, level = 0 }: Instrument = instruments[voice.on];
    for (const { at, length: held, pitch, force } of notes)
      play(track, {
        rate,
        start: Math.round(at * perBeat),
        hz: 440 * 2 ** ((pitch - 69) / 12),
        seconds: (held * (voice.hold ?? hold) * 60) / tempo,
        force,
      });
    if (body) resonate(track, body, rate);
    if (voice.echo) passThrough(track, new Echo(rate, 90 / tempo, voice.echo));
    // A voice that sings once and accompanies otherwise keeps the place of a singer.
    const part = notes.reduce((most, note) => Math.max(most, places[note.part as keyof typeof places]), -99);
    const place = tuneLoudness + part + level + (voice.level ?? 0);
    add(track, decibels(place - heardLoudness(track, rate)), voice.wet ?? wet);
  }

  passThrough(sent, new Room(rate, score.room?.seconds ?? 0.9), around);
  const roomLevel = score.room?.level ?? 1;
  for (let i = 0; i < length; i++) mix[i] += sent[i] * roomLevel;

  if (score.lowPass) passThrough(mix, new Filter('low', rate, score.lowPass), around);
  if (score.tape) {
    const { bits, cents } = score.tape;
    if (bits) crush(mix, bits, peak(mix));
    if (cents) wobble(mix, cents, Math.round((length / rate) * 0.7));
  }
  // What is too low to be heard only takes room.
  passThrough(mix, new Filter('high', rate, 28), around);
  if (!loop) fadeOut(mix, 0.02 * rate);
  return mix;
}

const decibels = (amount: number) => 10 ** (amount / 20);

function byVoice(notes: readonly Played[]): Map<string, Played[]> {
  const voices = new Map<string, Played[]>();
  for (const note of notes) {
    const own = voices.get(note.voice);
    if (own) own.push(note);
    else voices.set(note.voice, [note]);
  }
  return voices;
}

function resonate(track: Float32Array, body: NonNullable<Instrument['body']>, rate: number) {
  const dry = track.slice();
  scale(track, 0.06);
  for (const [hz, sharpness, level] of body) {
    const ringing = dry.slice();
    new Filter('band', rate, hz, sharpness).run(ringing);
    for (let i = 0; i < track.length; i++) track[i] += ringing[i] * level;
  }
}

function fadeOut(samples: Float32Array, length: number) {
  for (let i = 0; i < length; i++) samples[samples.length - 1 - i] *= i / length;
}
