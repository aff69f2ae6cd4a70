import type { Recording } from '../../types';
import { type Drum, drumHit } from '../synth/drums';
import { Echo } from '../synth/echo';
import { Filter, type FilterKind } from '../synth/filter';
import { type InstrumentName, instruments } from '../synth/instruments';
import { closeLoop, joinLoop } from '../synth/loop';
import { heardLoudness, peak } from '../synth/loudness';
import { Noise } from '../synth/noise';
import { Room } from '../synth/room';
import { type Shape, tableSize, waveTable } from '../synth/waves';

const rate = 44100;
const block = 16;

/** A value that stays, or values spread evenly over the time of the sound, with glides between them. */
export type Curve = number | readonly number[];

/** When it is heard: from `at` on, for so many seconds, or else to the end of the take. */
interface Place {
  at?: number;
  seconds?: number;
  /** Loudness over that time, 1 by default. */
  loud?: Curve;
}

export interface ToneRecipe extends Place {
  hz: Curve;
  shape?: Shape;
  /** More oscillators, so many cents off. */
  cents?: readonly number[];
  /** A sine that bends the phase: its pitch as a multiple of the tone, and how far it bends. */
  bend?: { ratio: number; index: Curve };
  /** Two resonances of a mouth, in Hz. */
  mouth?: readonly [Curve, Curve];
  /** The pitch jumps up to this many semitones every few milliseconds. */
  jump?: { semitones: number; every: number };
  /** Swings of the pitch in cents, and how often a second. */
  vibrato?: readonly [cents: number, hz: number];
}

interface NoiseRecipe extends Place {
  /** Which part of the noise is heard, and around which height. */
  keep?: FilterKind;
  hz: Curve;
  sharp?: number;
  seed?: number;
  /** Switched on and off so many times a second. */
  gate?: number;
}

/** How something sounds that was struck once. */
export const struckOnce = [1, 0.5, 0.25, 0.12, 0.05, 0.02, 0] as const;
/** The same with a longer body and a short end. */
export const pushed = [0.7, 1, 0.8, 0.45, 0.2, 0.05, 0] as const;
export const passing = [0, 0.35, 1, 0.5, 0.15, 0] as const;

const glide = (curve: Curve, place: number, smooth: (from: number, to: number, share: number) => number): number => {
  if (typeof curve === 'number') return curve;
  const at = Math.min(1, Math.max(0, place)) * (curve.length - 1);
  const index = Math.min(curve.length - 2, Math.floor(at));
  return curve.length === 1 ? curve[0] : smooth(curve[index], curve[index + 1], at - index);
};
const loudness = (curve: Curve, place: number) => glide(curve, place, (from, to, share) => from + (to - from) * share);
/** Ears hear pitch by ratio, so a glide covers equal ratios in equal times. */
const pitch = (curve: Curve, place: number) => glide(curve, place, (from, to, share) => from * (to / from) ** share);

/** A sound effect while it is being put together; every call adds a layer. */
export class Take {
  private samples: Float32Array;

  constructor(seconds: number) {
    this.samples = new Float32Array(Math.round(seconds * rate));
  }

  tone({ hz, shape = 'sine', cents = [0], bend, mouth, jump, vibrato, ...place }: ToneRecipe): this {
    const { start, layer } = this.layer(place);
    const count = layer.length / block;
    const random = new Noise(Math.round(pitch(hz, 0)) + 1);
    const sine = waveTable('sine', 1 / tableSize);
    for (const cent of cents) {
      let phase = 0;
      let bending = 0;
      let jumped = 0;
      for (let n = 0; n < count; n++) {
        const share = n / count;
        const t = (n * block) / rate;
        if (jump && Math.floor(t / jump.every) !== Math.floor((t - block / rate) / jump.every))
          jumped = random.next() * jump.semitones * 100;
        const swing = vibrato ? vibrato[0] * Math.sin(2 * Math.PI * vibrato[1] * t) : 0;
        const step = Math.min(0.45, (pitch(hz, share) * 2 ** ((cent + jumped + swing) / 1200)) / rate);
        const table = waveTable(shape, step);
        const depth = bend ? loudness(bend.index, share) / (2 * Math.PI) : 0;
        for (let i = n * block; i < (n + 1) * block; i++) {
          let place = phase;
          if (bend) {
            place += depth * sine[Math.floor(bending * tableSize)];
            place -= Math.floor(place);
            bending = (bending + step * bend.ratio) % 1;
          }
          const at = place * tableSize;
          const index = at | 0;
          layer[i] += table[index] + (table[index + 1] - table[index]) * (at - index);
          phase += step;
          if (phase >= 1) phase -= 1;
        }
      }
    }
    if (mouth) speak(layer, mouth);
    return this.add(layer, start, place, 1 / Math.sqrt(cents.length));
  }

  noise({ keep = 'band', hz, sharp = 1, seed = 1, gate, ...place }: NoiseRecipe): this {
    const { start, layer } = this.layer(place);
    const random = new Noise(seed);
    for (let i = 0; i < layer.length; i++) layer[i] = gate && ((i / rate) * gate) % 1 > 0.5 ? 0 : random.next();
    sweep(layer, keep, hz, sharp);
    // A narrow band keeps less of the noise; it should not be softer for that.
    return this.add(layer, start, place, keep === 'band' ? Math.sqrt(sharp) * 1.6 : 1);
  }

  /** A note of one of the instruments. */
  note(name: InstrumentName, hz: number, { at = 0, seconds = 0.2, loud = 1, force = 0.9 } = {}): this {
    const layer = new Float32Array(this.samples.length);
    instruments[name].play(layer, { rate, start: Math.round(at * rate), hz, seconds, force });
    for (let i = 0; i < layer.length; i++) this.samples[i] += layer[i] * loud;
    return this;
  }

  drum(name: Drum, { at = 0, loud = 1 } = {}): this {
    const hit = drumHit(name, rate);
    const start = Math.round(at * rate);
    for (let i = 0; i < hit.length && start + i < this.samples.length; i++) this.samples[start + i] += hit[i] * loud;
    return this;
  }

  /** Another take, once or again and again. */
  mix(take: Take, { at = 0, loud = 1 } = {}): this {
    const start = Math.round(at * rate);
    const count = Math.min(take.samples.length, this.samples.length - start);
    for (let i = 0; i < count; i++) this.samples[start + i] += take.samples[i] * loud;
    return this;
  }

  room(seconds: number, level: number): this {
    const sent = this.samples.slice();
    new Room(rate, seconds).run(sent);
    for (let i = 0; i < sent.length; i++) this.samples[i] += sent[i] * level;
    return this.fade(0.01);
  }

  echo(seconds: number, level: number, feedback = 0.4): this {
    new Echo(rate, seconds, level, feedback).run(this.samples);
    return this;
  }

  /** Lets through what is below, around or above a height, which may move. */
  filter(keep: FilterKind, hz: Curve, sharp = 0.7): this {
    sweep(this.samples, keep, hz, sharp);
    return this;
  }

  /** Presses the sound against a ceiling, which makes it dense, from 2 on also rough. */
  drive(amount: number): this {
    const factor = amount / peak(this.samples);
    for (let i = 0; i < this.samples.length; i++) this.samples[i] = Math.tanh(this.samples[i] * factor);
    return this;
  }

  /** Changes the loudness of everything so far. */
  shape(loud: Curve): this {
    for (let i = 0; i < this.samples.length; i++) this.samples[i] *= loudness(loud, i / this.samples.length);
    return this;
  }

  /** Fades the last seconds out over the first ones, so that the sound can go round. It gets that much shorter. */
  loop(seconds: number, kind: 'noise' | 'hum' = 'noise'): this {
    this.samples = closeLoop(this.samples, Math.round(seconds * rate), kind);
    return this;
  }

  /** Lets the sound go round between two moments without a step. */
  loopBetween(from: number, to: number): this {
    joinLoop(this.samples, Math.round(from * rate), Math.round(to * rate), Math.round(0.03 * rate));
    return this;
  }

  private fade(seconds: number): this {
    const length = Math.min(this.samples.length, Math.round(seconds * rate));
    for (let i = 0; i < length; i++) this.samples[this.samples.length - 1 - i] *= i / length;
    return this;
  }

  /** How loud it seems, in dB. */
  loudness(): number {
    return heardLoudness(this.samples, rate);
  }

  /**
   * The finished sound, for the gain with which the game plays its file. `level` is by how much it is turned up, in dB.
   * Most sounds are leveled by their peak; a steady tone would be too loud that way.
   */
  recording(gameGain: number, level = Math.min(-14 - decibels(peak(this.samples)), -19 - this.loudness())): Recording {
    const factor = 10 ** (level / 20) / gameGain;
    return { rate, channels: [this.samples.map(sample => sample * factor)] };
  }

  private layer({ at = 0, seconds }: Place) {
    const start = Math.round(at * rate);
    const length = seconds === undefined ? this.samples.length - start : Math.round(seconds * rate);
    return { start, layer: new Float32Array(Math.ceil(length / block) * block) };
  }

  private add(layer: Float32Array, start: number, { loud = 1 }: Place, gain: number): this {
    const { length } = layer;
    const edge = 0.001 * rate;
    const end = Math.min(length, this.samples.length - start);
    let level = loudness(loud, 0);
    for (let from = 0; from < end; from += block) {
      const next = loudness(loud, (from + block) / length);
      for (let i = from; i < Math.min(end, from + block); i++) {
        // A thousandth of a second to come and to go, else every layer would click.
        const soft = Math.min(1, (i + 1) / edge, (end - i) / (2 * edge));
        this.samples[start + i] += layer[i] * gain * soft * (level + ((next - level) * (i - from)) / block);
      }
      level = next;
    }
    return this;
  }
}

function sweep(samples: Float32Array, keep: FilterKind, hz: Curve, sharp: number) {
  const filter = new Filter(keep, rate, pitch(hz, 0), sharp);
  if (typeof hz === 'number') filter.run(samples);
  else
    for (let from = 0; from < samples.length; from += block) {
      filter.tune(pitch(hz, from / samples.length));
      filter.run(samples, from, Math.min(samples.length, from + block));
    }
}

/** Sends a tone through the two resonances of a mouth. */
function speak(tone: Float32Array, mouth: NonNullable<ToneRecipe['mouth']>) {
  const throat = tone.slice();
  for (let i = 0; i < tone.length; i++) tone[i] *= 0.12;
  for (const [n, height] of mouth.entries()) {
    const part = throat.slice();
    sweep(part, 'band', height, n ? 9 : 6);
    for (let i = 0; i < part.length; i++) tone[i] += part[i] * (n ? 0.6 : 1);
  }
}

const decibels = (size: number) => 20 * Math.log10(size);

export const take = (seconds: number) => new Take(seconds);
