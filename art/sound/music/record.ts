import { contentGains } from '#assets/catalog';
import type { Recording } from '../../types';
import { render } from '../score/render';
import type { Score } from '../score/score';
import { joinLoop } from '../synth/loop';
import { limit, master, scale } from '../synth/master';
import { music } from './index';
import { type MusicKey, type Timing, timetable } from './timetable';

const rate = 32000;
/** The loudness of all music, in dB, as the player hears it: after the game's own gain. */
const heardLevel = -22;

/** The beginning of another piece, as it sounds the first time round. */
export interface Opening {
  openingOf: MusicKey;
  beats: number;
}

export function recordMusic(key: MusicKey): Recording {
  const timing: Timing = timetable[key];
  const piece = music[key];
  const samples =
    'openingOf' in piece
      ? recordOpening(piece, contentGains[key])
      : recordPiece(piece, timing, contentGains[key]).samples;
  return { rate, channels: [samples] };
}

function recordPiece(score: Score, timing: Timing, gameGain: number) {
  const { tempo, loop = true, spare = 0 } = timing;
  const samples = render(score, { tempo, rate, loop: loop === true });
  const gain = master(samples, { rate, loop: loop === true, level: heardLevel - 20 * Math.log10(gameGain) });
  if (typeof loop === 'object') {
    const [from, to] = loop.map(seconds => Math.round((Math.round((seconds * tempo) / 60) * 60 * rate) / tempo));
    joinLoop(samples, from, to, 0.012 * rate);
  }
  if (!spare) return { samples, gain };
  const longer = new Float32Array(samples.length + Math.round(spare * rate));
  longer.set(samples);
  longer.set(samples.subarray(0, longer.length - samples.length), samples.length);
  return { samples: longer, gain };
}

/** An opening runs straight into its piece, so it must be exactly as loud. */
function recordOpening({ openingOf, beats }: Opening, gameGain: number): Float32Array {
  const score = music[openingOf] as Score;
  const timing: Timing = timetable[openingOf];
  const { gain } = recordPiece(score, timing, contentGains[openingOf]);
  const samples = render(score, { tempo: timing.tempo, rate, loop: false });
  const opening = samples.slice(0, Math.round((beats * 60 * rate) / timing.tempo));
  scale(opening, (gain * contentGains[openingOf]) / gameGain);
  limit(opening, false);
  return opening;
}
