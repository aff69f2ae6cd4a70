import { type Envelope, envelopeAt } from './envelope';
import type { Play } from './note';
import { tableSize, waveTable } from './waves';

/** A sine whose phase is bent by a second one: the more it is bent, the brighter. */
interface Operator {
  /** Pitch of the bending sine, as a multiple of the note. */
  ratio: number;
  /** How far the phase is bent at first, in radians, and the seconds in which that wears off. */
  index: number;
  wear: number;
  /** What is left of the bending after that. */
  rest?: number;
  level?: number;
  /** Pitch of the heard sine, as a multiple of the note. */
  carrier?: number;
}

/** An instrument of one or more such pairs. */
export function fm(envelope: Envelope, ...operators: Operator[]): Play {
  return (track, { rate, start, hz, seconds, force }) => {
    const sine = waveTable('sine', 1 / tableSize);
    const mask = tableSize - 1;
    const end = Math.min(track.length, start + Math.ceil((seconds + envelope.release) * rate));
    const block = 32;
    for (const { ratio, index, wear, rest = 0, level = 1, carrier = 1 } of operators) {
      // Above the middle register the same index sounds harsh, and its overtones would fold back.
      const depth = index * (0.4 + 0.6 * force) * Math.min(1, (0.2 * rate) / (hz * Math.max(ratio, 1)) / 2);
      const stride = (hz * carrier * tableSize) / rate;
      const turn = (hz * ratio * tableSize) / rate;
      if (stride > tableSize * 0.45 || turn > tableSize * 0.45) continue;
      const radian = tableSize / (2 * Math.PI);
      let heard = 0;
      let bending = 0;
      let loud = envelopeAt(envelope, 0, seconds) * level * force;
      for (let at = start; at < end; at += block) {
        const count = Math.min(block, end - at);
        const t = (at - start) / rate;
        const bent = (rest * index + (depth - rest * index) * Math.exp((-3 * t) / wear)) * radian;
        const next = envelopeAt(envelope, t + count / rate, seconds) * level * force;
        const slope = (next - loud) / count;
        for (let i = 0; i < count; i++) {
          // The offset keeps the sum positive, so that cutting off the fraction rounds down.
          const place = heard + bent * sine[bending | 0] + tableSize * 8;
          const low = place | 0;
          const from = sine[low & mask];
          track[at + i] += loud * (from + (sine[(low & mask) + 1] - from) * (place - low));
          loud += slope;
          heard += stride;
          if (heard >= tableSize) heard -= tableSize;
          bending += turn;
          if (bending >= tableSize) bending -= tableSize;
        }
        loud = next;
      }
    }
  };
}
