import { type Drum, drumHit } from '../synth/drums';
import { forEars } from '../synth/ears';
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

/** The channels into which all voices are mixed. */
interface Desk {
  mix: Float32Array;
  /** What the left ear hears more than the right one. */
  side: Float32Array;
  /** What is sent into the reverb. */
  sent: Float32Array;
}

const drumGain = 0.5;
/** How much more one ear hears of those who sit aside. */
const aside = 0.5;
/**
 * Above this, in Hz, both ears hear the same: nobody can tell where a hiss comes from, and it would make files larger.
 */
const sideTop = 3000;
/** Samples that are mixed at a time. */
const stretch = 4096;
/** Seconds that a note may ring after the last beat. */
const tail = 5;

/** Plays a whole score for two ears, not yet brought to its final loudness. */
export function render(score: Score, take: Take): [left: Float32Array, right: Float32Array] {
  const { tempo, rate, loop } = take;
  const { notes, beats, passages } = perform(score);
  const sampleOf = (beat: number) => Math.round((beat * 60 * rate) / tempo);
  const length = sampleOf(beats);
  const [mix, side, sent] = [1, 2, 3].map(() => new Float32Array(length));
  const desk = { mix, side, sent };
  const track = new Float32Array(length + tail * rate);
  const mixer = new Mixer(
    passages.map(({ at, leader, force }) => ({ start: sampleOf(at), leader, force })),
    rate,
  );

  const seats: string[] = [];
  for (const own of byPart(notes)) {
    track.fill(0);
    const wet = own[0].part === 'drums' ? drum(track, own, take) : play(track, own, score, take, mixer);
    const place = inTheMiddle(own[0], passages) ? 0 : seatOf(own[0].voice, seats);
    pour(loop ? track : track.subarray(0, length), desk, place, wet);
  }

  const around = loop ? Math.min(length, 3 * rate) : 0;
  fillRoom(desk, score, rate, around);
  mixer.conduct(mix, side, loop);
  passThrough(side, new Filter('low', rate, Math.min(sideTop, score.lowPass ?? sideTop)), around);
  if (score.lowPass) passThrough(mix, new Filter('low', rate, score.lowPass), around);
  const { bits, cents } = score.tape ?? {};
  if (bits) crush(mix, bits, peak(mix));
  if (cents) for (const tape of [mix, side]) wobble(tape, cents, Math.round((length / rate) * 0.7));
  // What is too low to be heard only takes room.
  passThrough(mix, new Filter('high', rate, 28), around);
  forEars(mix, side);
  if (!loop) for (const ear of [mix, side]) fadeOut(ear, 0.02 * rate);
  return [mix, side];
}

/** Mixes a track with the others. What is longer than the mix goes on at its beginning. */
function pour(track: Float32Array, { mix, side, sent }: Desk, place: number, wet: number): void {
  for (let start = 0; start < track.length; start += stretch) {
    const part = track.subarray(start, start + stretch);
    // Silence is skipped, since most voices rest half of the time.
    if (part.every(sample => sample === 0)) continue;
    for (let i = 0, to = start % mix.length; i < part.length; i++) {
      mix[to] += part[i];
      side[to] += part[i] * place;
      sent[to] += part[i] * wet;
      if (++to === mix.length) to = 0;
    }
  }
}

/** Adds what comes back from the walls, which isn't the same for both ears. */
function fillRoom({ mix, side, sent }: Desk, score: Score, rate: number, around: number): void {
  const { seconds = 0.9, level = 1 } = score.room ?? {};
  // A long room gathers more sound, and would drown what is played in it.
  const returned = level * Math.sqrt(0.9 / seconds);
  const room = new Room(rate, seconds);
  const walls = new Float32Array(sent.length);
  if (around) room.run(sent.slice(-around));
  room.run(sent, walls);
  for (let i = 0; i < sent.length; i++) {
    mix[i] += sent[i] * returned;
    side[i] += walls[i] * returned;
  }
}

/** Whoever leads a passage, and what holds all others together, is heard from the front. */
function inTheMiddle({ part, voice }: Played, passages: readonly { leader?: string }[]): boolean {
  if (part === 'drums') return !['hat', 'open', 'shaker', 'tom'].includes(voice);
  return part === 'bass' || (part === 'tune' && passages.some(({ leader }) => leader === voice));
}

/** The others sit left and right in turn, everybody in one place for the whole piece. */
function seatOf(voice: string, seats: string[]): number {
  if (!seats.includes(voice)) seats.push(voice);
  return seats.indexOf(voice) % 2 ? aside : -aside;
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
