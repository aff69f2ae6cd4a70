import { contentGains } from '#assets/catalog';
import type { Recording } from '../../types';
import { fadeOut, render } from '../score/render';
import type { Score } from '../score/score';
import { joinLoop } from '../synth/loop';
import { master, scale } from '../synth/master';
import { music } from './index';
import { type MusicKey, type Timing, timetable } from './timetable';

const rate = 32000;
/** The usual loudness of music, in dB, as the player hears it: after the game's own gain. */
const heardLevel = -22;

/** The beginning of another piece, as it sounds the first time round. */
export interface Opening {
  openingOf: MusicKey;
  beats: number;
}

export function recordMusic(key: MusicKey): Recording {
  const piece = music[key];
  const samples = 'openingOf' in piece ? recordOpening(key, piece) : recordPiece(key, piece);
  return { rate, channels: [samples] };
}

function recordPiece(key: MusicKey, score: Score): Float32Array {
  const { tempo, loop, spare = 0 }: Timing = timetable[key];
  const samples = play(key, score, loop === undefined);
  if (loop === false && !score.cut) fadeOut(samples, 1.2 * rate);
  if (loop) {
    const [from, to] = loop.map(seconds => sampleOf(Math.round((seconds * tempo) / 60), tempo));
    joinLoop(samples, from, to, 0.012 * rate);
  }
  const longer = new Float32Array(samples.length + Math.round(spare * rate));
  longer.set(samples);
  longer.set(samples.subarray(0, longer.length - samples.length), samples.length);
  return longer;
}

/** An opening runs straight into its piece, so it is cut out of it and exactly as loud. */
function recordOpening(key: MusicKey, { openingOf, beats }: Opening): Float32Array {
  const piece = play(openingOf, music[openingOf] as Score, false);
  const opening = piece.slice(0, sampleOf(beats, timetable[openingOf].tempo));
  scale(opening, contentGains[openingOf] / contentGains[key]);
  return opening;
}

const sampleOf = (beat: number, tempo: number) => Math.round((beat * 60 * rate) / tempo);

function play(key: MusicKey, score: Score, loop: boolean): Float32Array {
  const samples = render(score, { tempo: timetable[key].tempo, rate, loop });
  const level = heardLevel + (score.level ?? 0) - 20 * Math.log10(contentGains[key]);
  master(samples, { rate, loop, level });
  return samples;
}
