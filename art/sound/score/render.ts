import { type Drum, drumHit } from '../synth/drums';
import { Echo } from '../synth/echo';
import { Filter } from '../synth/filter';
import { type Instrument, instruments } from '../synth/instruments';
import { peak } from '../synth/loudness';
import { scale } from '../synth/master';
import { passThrough } from '../synth/processor';
import { Room } from '../synth/room';
import { crush, wobble } from '../synth/tape';
import { Mixer } from './mixer';
import { perform } from './perform';
import type { Played } from './performance';
import { lateness, phrased } from './phrasing';
import { type Score, voiceOf } from './score';

interface Take {
  /** Quarter notes a minute. */
  tempo: number;
  rate: number;
  /** What still rings at the end is heard at the beginning. */
  loop: boolean;
}

const drumGain = 0.5;
/** Seconds that a note may ring after the last beat. */
const tail = 5;

/** Plays a whole score into one channel, not yet brought to its final loudness. */
export function render(score: Score, take: Take): Float32Array {
  const { tempo, rate, loop } = take;
  const { notes, beats, passages } = perform(score);
  const sampleOf = (beat: number) => Math.round((beat * 60 * rate) / tempo);
  const length = sampleOf(beats);
  const mix = new Float32Array(length);
  const sent = new Float32Array(length);
  const track = new Float32Array(length + tail * rate);
  const mixer = new Mixer(
    passages.map(({ at, leader }) => ({ start: sampleOf(at), leader })),
    rate,
  );

  for (const own of byPart(notes)) {
    track.fill(0);
    const wet = own[0].part === 'drums' ? drum(track, own, take) : play(track, own, score, take, mixer);
    const end = loop ? track.length : length;
    for (let i = 0, to = 0; i < end; i++) {
      mix[to] += track[i];
      sent[to] += track[i] * wet;
      if (++to === length) to = 0;
    }
  }

  const around = loop ? Math.min(length, 3 * rate) : 0;
  const { seconds = 0.9, level = 1 } = score.room ?? {};
  // A long room gathers more sound, and would drown what is played in it.
  const returned = level * Math.sqrt(0.9 / seconds);
  passThrough(sent, new Room(rate, seconds), around);
  for (let i = 0; i < length; i++) mix[i] += sent[i] * returned;
  if (score.lowPass) passThrough(mix, new Filter('low', rate, score.lowPass), around);
  const { bits, cents } = score.tape ?? {};
  if (bits) crush(mix, bits, peak(mix));
  if (cents) wobble(mix, cents, Math.round((length / rate) * 0.7));
  // What is too low to be heard only takes room.
  passThrough(mix, new Filter('high', rate, 28), around);
  if (!loop) fadeOut(mix, 0.02 * rate);
  return mix;
}

/** Plays a drum, and says how much of it goes into the room. */
function drum(track: Float32Array, notes: readonly Played[], { tempo, rate }: Take): number {
  for (const [n, { at, force }] of notes.entries()) {
    const hit = drumHit(notes[0].voice as Drum, rate, n, force);
    const start = Math.round((at * 60 * rate) / tempo);
    const count = Math.min(hit.length, track.length - start);
    for (let i = 0; i < count; i++) track[start + i] += hit[i] * force * drumGain;
  }
  return 0.06;
}

/** Plays one part of a voice at its place in the mix, and says how much of it goes into the room. */
function play(
  track: Float32Array,
  notes: readonly Played[],
  score: Score,
  { tempo, rate }: Take,
  mixer: Mixer,
): number {
  const voice = voiceOf(score, notes[0].voice);
  const { play, hold = 1, wet = 0.2, level = 0, strum = 0, exact, body }: Instrument = instruments[voice.on];
  const second = 60 / tempo;
  let together = 0;
  const ways = ['tune', 'second'].includes(notes[0].part) ? phrased(notes) : undefined;
  for (const [i, note] of notes.entries()) {
    const { at, length, pitch, force } = note;
    together = at === notes[i - 1]?.at ? together + 1 : 0;
    const way = ways?.[i];
    play(track, {
      rate,
      start: Math.round((at * second + together * strum + (exact ? 0 : lateness(note, way))) * rate),
      hz: 440 * 2 ** ((pitch - 69) / 12),
      seconds: length * (voice.hold ?? hold * (way?.hold ?? 1)) * second,
      force: Math.min(1, force * (way?.force ?? 1)),
    });
  }
  if (body) resonate(track, body, rate);
  if (voice.echo) passThrough(track, new Echo(rate, 1.5 * second, voice.echo));
  mixer.place(track, notes[0], level + effort(notes), voice.level);
  return voice.wet ?? wet;
}

/** The mixer evens out how loud instruments are, not how hard they are played: who only whispers stays soft. In dB. */
function effort(notes: readonly Played[]): number {
  let power = 0;
  let time = 0;
  for (const { force, length } of notes) {
    power += force ** 2 * length;
    time += length;
  }
  return Math.min(0, 10 * Math.log10(power / time / 0.7 ** 2));
}

/** What each voice plays in each part, tunes first. */
function byPart(notes: readonly Played[]): Played[][] {
  const parts = new Map<string, Played[]>();
  for (const note of notes) {
    const key = `${note.part} ${note.voice}`;
    const own = parts.get(key);
    if (own) own.push(note);
    else parts.set(key, [note]);
  }
  return [...parts.values()].sort((one, other) => Number(other[0].part === 'tune') - Number(one[0].part === 'tune'));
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

export function fadeOut(samples: Float32Array, length: number) {
  for (let i = 0; i < length; i++) samples[samples.length - 1 - i] *= i / length;
}
