import { createMp3Encoder } from 'wasm-media-encoders';
import type { Recording } from '#art/types';

/** Samples that the encoder puts before the first one of the recording. */
const encoderDelay = 576;
/** Samples that go to the encoder at a time. */
const portion = 1 << 16;
/** The encoder blurs the edges of what it gets, so it gets that many samples more on either side. */
const margin = 1152;

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/**
 * A sound file that plays exactly the recording's samples. To the encoder, the end runs on into the beginning and the
 * other way round, so that loops close without a gap or a click.
 */
export async function encodeMp3({ rate, channels }: Recording): Promise<Uint8Array> {
  const mp3 = await (encoder ??= createMp3Encoder());
  mp3.configure({
    sampleRate: rate as 44100,
    // Left to itself, the encoder may choose another one, and the length would no longer fit.
    outputSampleRate: rate as 44100,
    channels: channels.length as 1 | 2,
    // With a little less for each of two ears, music takes hardly more to load than it would with one channel.
    vbrQuality: channels.length === 1 ? 5 : 6.25,
  });
  const { length } = channels[0];
  const lead = Math.min(margin, length);
  const parts: Uint8Array[] = [];
  const encode = (from: number, to: number) =>
    parts.push(mp3.encode(channels.map(channel => channel.subarray(from, to)) as [Float32Array]).slice());
  encode(length - lead, length);
  for (let from = 0; from < length; from += portion) encode(from, from + portion);
  encode(0, lead);
  parts.push(mp3.finalize().slice());
  const sound = Buffer.concat(parts);
  return Buffer.concat([describe(sound, encoderDelay + lead, length), sound]);
}

/** The first frame holds no sound: it says how many samples around the recording the player is to leave out. */
function describe(sound: Uint8Array, delay: number, length: number): Uint8Array {
  const format = readFormat(sound);
  const count = countFrames(sound, format);
  const at = 4 + format.sideInfo;
  const bitRate = format.bitRates.findIndex(rate => rate && frameBytes(format, rate) >= at + 156);
  const frame = new Uint8Array(frameBytes(format, format.bitRates[bitRate]));
  const view = new DataView(frame.buffer);
  frame.set(sound.subarray(0, 4));
  frame[2] = (bitRate << 4) | (frame[2] & 0b1100);
  frame.set(Buffer.from('Info'), at);
  view.setUint32(at + 4, 0b1111);
  view.setUint32(at + 8, count);
  view.setUint32(at + 12, sound.length + frame.length);
  for (let percent = 0; percent < 100; percent++) frame[at + 16 + percent] = (percent * 256) / 100;
  frame.set(Buffer.from('LAME3.100'), at + 120);
  const padding = count * format.samples - delay - length;
  view.setUint32(at + 141, ((delay << 12) | padding) << 8);
  return frame;
}

interface Format {
  sampleRate: number;
  /** Samples in a frame. */
  samples: number;
  /** Thousands of bits a second, by their number in a frame's header; 0 where there is none. */
  bitRates: readonly number[];
  /** Bytes between a frame's header and its contents. */
  sideInfo: number;
}

const fullRates = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
const halfRates = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];

function readFormat(sound: Uint8Array): Format {
  const version = (sound[1] >> 3) & 0b11;
  const full = version === 0b11;
  const mono = sound[3] >> 6 === 0b11;
  const sampleRate = [44100, 48000, 32000][(sound[2] >> 2) & 0b11] / (full ? 1 : version === 0b10 ? 2 : 4);
  return full
    ? { sampleRate, samples: 1152, bitRates: fullRates, sideInfo: mono ? 17 : 32 }
    : { sampleRate, samples: 576, bitRates: halfRates, sideInfo: mono ? 9 : 17 };
}

const frameBytes = ({ samples, sampleRate }: Format, bitRate: number) =>
  Math.floor(((samples / 8) * bitRate * 1000) / sampleRate);

function countFrames(sound: Uint8Array, format: Format): number {
  let count = 0;
  for (let at = 0; at < sound.length; count++) {
    const padded = (sound[at + 2] >> 1) & 1;
    at += frameBytes(format, format.bitRates[sound[at + 2] >> 4]) + padded;
  }
  return count;
}
