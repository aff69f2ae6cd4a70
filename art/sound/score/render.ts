import { type Drum, drumHit } from '../synth/drums';
import { Echo } from '../synth/echo';
import { Filter } from '../synth/filter';
import { type Instrument, instruments } from '../synth/instruments';
import { heardLoudness, peak } from '../synth/loudness';
import { scale } from '../synth/master';
import { passThrough } from '../synth/processor';
import { Room } from '../synth/room';
import { crush, wobble } from '../synth/tape';
import { perform } from './perform';
import type { Part, Played } from './performance';
import { type Score, voiceOf } from './score';

interface Take {
  /** Quarter notes a minute. */
  tempo: number;
  rate: number;
  /** What still rings at the end is heard at the beginning. */
  loop: boolean;
}

/** The place of each part in the mix, in dB below a tune. Instruments differ in loudness; the mixer evens that out. */
const places: Record<Exclude<Part, 'drums'>, number> = { tune: 0, second: -6, figure: -8, chords: -9, bass: -7 };
const tuneLoudness = -20;
const drumGain = 0.4;
/** Seconds that a note may ring after the last beat. */
const tail = 5;

/** Plays a whole score into one channel, not yet brought to its final loudness. */
export function render(score: Score, take: Take): Float32Array {
  const { tempo, rate, loop } = take;
  const { notes, beats } = perform(score);
  const length = Math.round((beats * 60 * rate) / tempo);
  const mix = new Float32Array(length);
  const sent = new Float32Array(length);
  const track = new Float32Array(length + tail * rate);

  for (const [name, own] of byVoice(notes)) {
    track.fill(0);
    const { gain, wet } = own[0].part === 'drums' ? drum(track, name, own, take) : play(track, name, own, score, take);
    const end = loop ? track.length : length;
    for (let i = 0, to = 0; i < end; i++) {
      const sample = track[i] * gain;
      mix[to] += sample;
      sent[to] += sample * wet;
      if (++to === length) to = 0;
    }
  }

  const around = loop ? Math.min(length, 3 * rate) : 0;
  const { seconds = 0.9, level = 1 } = score.room ?? {};
  passThrough(sent, new Room(rate, seconds), around);
  for (let i = 0; i < length; i++) mix[i] += sent[i] * level;
  if (score.lowPass) passThrough(mix, new Filter('low', rate, score.lowPass), around);
  const { bits, cents } = score.tape ?? {};
  if (bits) crush(mix, bits, peak(mix));
  if (cents) wobble(mix, cents, Math.round((length / rate) * 0.7));
  // What is too low to be heard only takes room.
  passThrough(mix, new Filter('high', rate, 28), around);
  if (!loop) fadeOut(mix, 0.02 * rate);
  return mix;
}

function drum(track: Float32Array, name: string, notes: readonly Played[], { tempo, rate }: Take) {
  const hit = drumHit(name as Drum, rate);
  for (const { at, force } of notes) {
    const start = Math.round((at * 60 * rate) / tempo);
    const count = Math.min(hit.length, track.length - start);
    for (let i = 0; i < count; i++) track[start + i] += hit[i] * force;
  }
  return { gain: drumGain, wet: 0.06 };
}

/** Plays one voice, and says how loud it must be for its place in the mix. */
function play(track: Float32Array, name: string, notes: readonly Played[], score: Score, { tempo, rate }: Take) {
  const voice = voiceOf(score, name);
  const { play, hold = 1, wet = 0.2, level = 0, strum = 0, body }: Instrument = instruments[voice.on];
  const second = 60 / tempo;
  let together = 0;
  for (const [i, { at, length, pitch, force }] of notes.entries()) {
    together = at === notes[i - 1]?.at ? together + 1 : 0;
    play(track, {
      rate,
      start: Math.round((at * second + together * strum) * rate),
      hz: 440 * 2 ** ((pitch - 69) / 12),
      seconds: length * (voice.hold ?? hold) * second,
      force,
    });
  }
  if (body) resonate(track, body, rate);
  if (voice.echo) passThrough(track, new Echo(rate, 1.5 * second, voice.echo));
  // A voice that sings once and accompanies otherwise keeps the place of a singer.
  const place = Math.max(...new Set(notes.map(({ part }) => places[part as keyof typeof places])));
  const wanted = tuneLoudness + place + level + (voice.level ?? 0);
  return { gain: 10 ** ((wanted - heardLoudness(track, rate)) / 20), wet: voice.wet ?? wet };
}

function byVoice(notes: readonly Played[]): Map<string, Played[]> {
  const voices = new Map<string, Played[]>();
  for (const note of notes) {
    const own = voices.get(note.voice);
    if (own) own.push(note);
    else voices.set(note.voice, [note]);
  }
  return voices;
}

/** Sends a track through the resonances of an instrument's body. */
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
