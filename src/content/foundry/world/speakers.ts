import { speaker, voice } from '#content/common/speech';
import { expressions } from '#content/common/speech/expressions';
import type { ZorvaneSpeechPreset } from '#game/records';

/** Those who are first heard in the Foundry. */
export const speakers: Readonly<Record<string, ZorvaneSpeechPreset>> = {
  /** Somebody at the other end of a bad line: Tessop, or Osbrick. */
  radio: speaker({ voices: [[voice('avTessop', 0.8)], [voice('avOsbrick', 1.8)]] }),
  /** Orvald, as he was remembered. */
  kesmund: speaker({ interval: 5, voices: [[voice('avOrvald', 0.9)]] }),
  yibb: speaker({ interval: 1, voices: [([1, 2, 3, 4, 5, 6] as const).map(take => voice(`avYibb${take}`))] }),
  tavrin3: speaker({ voices: [[voice('avTavrin4')], [voice('avTavrin3')]] }),
  nereth: speaker({
    faces: expressions.nereth,
    voices: [[voice('avNereth')], ...[1, 0.95, 0.9, 0.8].map(rate => [voice('avNerethex', rate)])],
  }),
};
