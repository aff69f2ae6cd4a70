// What players do by themselves where a phrase ends, so that nobody hears one bar for half a minute: the last bar of four
// changes a little, that of eight is a fill. A section whose beat is written out for four bars or more plays as written.
import type { Drum } from '../synth/drums';
import type { Stroke } from './figure';

/** After "alone" everybody comes in; until then the drums only mark the beginning of the bar and call the others. */
export type Ending = 'turn' | 'fill' | 'alone' | undefined;

export interface Hit extends Stroke {
  drum: Drum;
}

/** How each bar of a section ends; `before` is the number of bars since the last fill. */
export function endingsOf(bars: number, before: number): Ending[] {
  let since = before;
  return Array.from({ length: bars }, (_, bar) => {
    since++;
    const phrase = bar + 1 === bars || bar % 4 === 3;
    if (!phrase || since < 4) return undefined;
    if (since < 8) return 'turn';
    since = 0;
    return 'fill';
  });
}

/** The drums for each part of a fill; the first one that the bar has plays it. */
const low: readonly Drum[] = ['kick', 'thud', 'floor'];
const answer: readonly Drum[] = ['snare', 'clap', 'rim', 'brush', 'tom', 'block', 'shaker', ...low];
/** Brushes and blocks stay soft in a fill, too. */
const softly: Record<string, string> = { X: 'x', x: 'o', o: 'o' };
/** Drums that take no part in fills: they mark the time, or belong to a single moment. */
const aside: readonly Drum[] = ['tick', 'crash', 'swell'];

/** The last two beats of eight bars in sixteenths, growing; toms only where there is a snare. */
const fills: readonly { answer: string; low: string; tom?: string; floor?: string }[] = [
  { answer: 'o.oxx.xX', low: 'x.......' },
  { answer: 'xx......', tom: '..xx....', floor: '....x.xx', low: 'x...x...' },
  { answer: 'x..x..xx', low: '.x..x...' },
  { answer: 'oox.....', tom: '...x.x..', floor: '......xx', low: 'x.......' },
  { answer: '..xx..xX', low: 'x...x...' },
];

/** A small change on the last beat: an open hat, or two soft strokes, or a breath. */
function turn(bar: readonly Hit[], beats: number, count: number): Hit[] {
  const late = beats - 0.5 - 1e-6;
  // Not every time the same: every third one holds its breath for a beat.
  if (count % 3 === 2) return bar.filter(({ at }) => at < beats - 1 - 1e-6);
  if (count % 3 === 0 && bar.some(({ drum }) => drum === 'hat')) {
    const open: Hit = { drum: 'open', at: beats - 0.5, length: 0.5, sign: 'x' };
    return [...bar.filter(({ drum, at }) => drum !== 'hat' || at < late), open];
  }
  const player = answer.find(name => bar.some(({ drum }) => drum === name));
  if (!player) return [...bar];
  if (bar.some(({ drum, at }) => drum === player && at > late)) return bar.filter(({ at }) => at < late);
  const soft = [beats - 0.5, beats - 0.25].map(at => ({ drum: player, at, length: 0.25, sign: 'o' }));
  return [...bar, ...soft];
}

function fill(bar: readonly Hit[], beats: number, count: number): Hit[] {
  const has = (name: Drum) => bar.some(({ drum }) => drum === name);
  const player = answer.find(has);
  if (!player) return [...bar];
  const words = fills[count % fills.length];
  // Where bars are written at double speed, a sixteenth is an eighth on paper.
  const step = beats > 6 ? 0.5 : 0.25;
  const signs = Math.min(8, Math.floor(beats / 2) / step);
  const start = beats - signs * step;
  const played: Hit[] = bar.filter(({ drum, at }) => at < start - 1e-6 || aside.includes(drum));
  const loud = ['snare', 'clap', 'kick', 'tom'].includes(player);
  const add = (drum: Drum | undefined, word = '') => {
    for (const [i, sign] of [...word.slice(8 - signs)].entries())
      if (drum && sign !== '.')
        played.push({ drum, at: start + i * step, length: step, sign: loud ? sign : softly[sign] });
  };
  add(player, words.answer);
  add(player === 'snare' ? 'tom' : player, words.tom);
  add(player === 'snare' ? 'floor' : player, words.floor);
  const deep = low.find(has);
  if (deep !== player) add(deep, words.low);
  return played;
}

/** Only the first beat, and the last one, on which the snare, or what the bar has in its place, calls the others in. */
function alone(bar: readonly Hit[], beats: number): Hit[] {
  const player = answer.find(name => bar.some(({ drum }) => drum === name));
  const loud = player === 'snare' || player === 'clap';
  const step = beats > 6 ? 0.5 : 0.25;
  const calls = [...(loud ? 'X.XX' : 'o.ox')].map((sign, i) => ({ at: beats - (4 - i) * step, length: step, sign }));
  return [
    ...bar.filter(({ drum, at }) => at < 1e-6 && (low.includes(drum) || drum === 'crash')),
    ...calls.filter(({ sign }) => player && sign !== '.').map(call => ({ ...call, drum: player as Drum })),
  ];
}

/** One bar of drums as it is really played. `count` says how many fills there have been. */
export function ended(bar: readonly Hit[], ending: Ending, beats: number, count: number): readonly Hit[] {
  if (ending === 'alone') return alone(bar, beats);
  if (ending === 'turn') return turn(bar, beats, count);
  return ending === 'fill' ? fill(bar, beats, count) : bar;
}
