import { contentGains } from '#assets/catalog';
import type { Recording } from '../../types';
import { fadeOut, render } from '../score/render';
import type { Score } from '../score/score';
import { joinLoop } from '../synth/loop';
import { master, scale } from '../synth/master';
import { music } from './index';
import { type MusicKey, type Timing, timetable } from './timetable';

/** The usual loudness of music, in dB, as the player hears it: after the game's own gain. */
const heardLevel = -22;

/** The beginning of another piece, as it sounds the first time round. */
export interface Opening {
  openingOf: MusicKey;
  beats: number;
}

export function recordMusic(key: MusicKey): Recording {
  const piece = music[key];
  return 'openingOf' in piece ? recordOpening(key, piece) : recordPiece(key, piece);
}

function recordPiece(key: MusicKey, score: Score): Recording {
  const { tempo, loop, spare = 0 }: Timing = timetable[key];
  const { rate, channels } = play(key, score, loop === undefined);
  const finish = (samples: Float32Array) => {
    if (loop === false && !score.cut) fadeOut(samples, 1.2 * rate);
    if (loop) {
      const [from, to] = loop.map(seconds => sampleOf(Math.round((seconds * tempo) / 60), tempo, rate));
      joinLoop(samples, from, to, 0.012 * rate);
    }
    if (!spare) return samples;
    const longer = new Float32Array(samples.length + Math.round(spare * rate));
    longer.set(samples);
    longer.set(samples.subarray(0, longer.length - samples.length), samples.length);
    return longer;
  };
  return { rate, channels: channels.map(finish) };
}

/** An opening runs straight into its piece, so it is cut out of it and exactly as loud. */
function recordOpening(key: MusicKey, { openingOf, beats }: Opening): Recording {
  const { rate, channels } = play(openingOf, music[openingOf] as Score, false);
  const end = sampleOf(beats, timetable[openingOf].tempo, rate);
  const openings = channels.map(samples => samples.slice(0, end));
  for (const opening of openings) scale(opening, contentGains[openingOf] / contentGains[key]);
  return { rate, channels: openings };
}

const sampleOf = (beat: number, tempo: number, rate: number) => Math.round((beat * 60 * rate) / tempo);

/** Samples a second. Quiet pieces have nothing that needs more than 24,000; with less, one would hear loops close. */
const rateOf = ({ level = 0 }: Score) => (level < -1 ? 24000 : 32000);

function play(key: MusicKey, score: Score, loop: boolean): Recording {
  const rate = rateOf(score);
  const channels = render(score, { tempo: timetable[key].tempo, rate, loop });
  const level = heardLevel + (score.level ?? 0) - 20 * Math.log10(contentGains[key]);
  master(channels, { rate, loop, level });
  return { rate, channels };
}
