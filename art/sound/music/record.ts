import type { Recording } from '../../types';
import { render } from '../score/render';
import type { Score } from '../score/score';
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
  const samples = 'openingOf' in piece ? recordOpening(piece, timing) : recordPiece(piece, timing).samples;
  return { rate, channels: [samples] };
}

const levelOf = ({ gain }: Timing) => heardLevel - 20 * Math.log10(gain);

function recordPiece(score: Score, timing: Timing) {
  const { tempo, loop = true, spare = 0 } = timing;
  const samples = render(score, { tempo, rate, loop: loop === true });
  const gain = master(samples, { loop: loop === true, level: levelOf(timing) });
  if (typeof loop === 'object') {
    const [from, to] = loop.map(seconds => Math.round((Math.round((seconds * tempo) / 60) * 60 * rate) / tempo));
    joinLoop(samples, from, to);
  }
  if (!spare) return { samples, gain };
  const longer = new Float32Array(samples.length + Math.round(spare * rate));
  longer.set(samples);
  longer.set(samples.subarray(0, longer.length - samples.length), samples.length);
  return { samples: longer, gain };
}

/** An opening runs straight into its piece, so it must be exactly as loud. */
function recordOpening({ openingOf, beats }: Opening, { gain: own }: Timing): Float32Array {
  const score = music[openingOf] as Score;
  const timing: Timing = timetable[openingOf];
  const { gain } = recordPiece(score, timing);
  const samples = render(score, { tempo: timing.tempo, rate, loop: false });
  const opening = samples.slice(0, Math.round((beats * 60 * rate) / timing.tempo));
  scale(opening, (gain * timing.gain) / own);
  limit(opening, false);
  return opening;
}

/**
 * Lets a piece go on from `to` at `from` without a step: what is heard just before the end turns into what is heard just
 * before the beginning. If the piece itself goes on after `to`, it finds its way back there.
 */
function joinLoop(samples: Float32Array, from: number, to: number): void {
  const width = Math.round(0.012 * rate);
  for (let i = 0; i < width; i++) {
    const share = 0.5 - 0.5 * Math.cos((Math.PI * (i + 1)) / width);
    samples[to - width + i] += share * (samples[from - width + i] - samples[to - width + i]);
    if (to + i < samples.length) samples[to + i] += (1 - share) * (samples[from + i] - samples[to + i]);
  }
}
