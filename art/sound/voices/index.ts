// What is heard while somebody's words appear: one syllable a letter, a thousand times in a row. So each is short, soft at
// the edges, begins at once and has no tail; what tells the speakers apart is pitch and color, not loudness.
import { type AudioKey, contentGains } from '#assets/catalog';
import type { Recording } from '../../types';
import { type Curve, passing, type Take, take } from '../effects/take';

export type VoiceKey = Extract<AudioKey, `av${string}`>;

/** Up at once, then down. */
const said = [0.8, 1, 0.75, 0.35, 0] as const;
/** A softer beginning, for those who never raise their voice. */
const murmured = [0.15, 0.8, 1, 0.6, 0.2, 0] as const;

/** Said before the next letter comes, whatever still rings: else the syllables of a long voice run into one tone. */
const parted = [0.4, 1, 0.45, 0.12, 0.04, 0.015, 0] as const;

const key = (number: number) => 440 * 2 ** ((number - 69) / 12);

/** Vexalon speaks on the notes of his own fanfare, each time with another vowel. */
const announced = (number: number, vowel: readonly [Curve, Curve]) => () =>
  take(0.11).tone({ shape: 'saw', hz: key(number), bend: { ratio: 2, index: [1.6, 0.5] }, mouth: vowel, loud: said });

/** The Yibbies chirp, up and down in turn. */
const chirped = (from: number, to: number) => () =>
  take(0.028).tone({ shape: 'triangle', hz: [from, to], loud: [0.7, 1, 0.6, 0] });

/**
 * The storyteller's bell rings for two seconds, so that one word lies in the echo of the last; but so faintly after the
 * stroke that a whole line doesn't become a hum.
 */
const rung = (seconds: number, loud: Curve) =>
  take(seconds).note('bell', key(67), { seconds: 0.1, force: 0.6 }).shape(loud);

const voices: Record<VoiceKey, () => Take> = {
  /** A falling syllable: a steady note would rub against the music of every second place. */
  avNarrator: () =>
    take(0.03)
      .tone({ shape: 'square', hz: [392, 278], loud: said })
      .filter('low', 2400),
  avMythwright: () => rung(2, [0.06, 0.04, 0.02, 0.01, 0]).mix(rung(0.06, [1, 0.6, 0.2, 0])),
  avBimm: () =>
    take(0.045)
      .tone({ shape: 'square', hz: [520, 540, 680], loud: said })
      .filter('low', 3400),
  // The two deep ones need overtones, or a small loudspeaker would swallow every word.
  avGribb: () =>
    take(0.07)
      .tone({ shape: 'triangle', hz: [114, 106], loud: parted })
      .tone({ hz: [342, 318], loud: [0.2, 0.7, 0.4, 0.1, 0.03, 0.01, 0] })
      .tone({ hz: [570, 530], loud: [0.1, 0.4, 0.2, 0.05, 0.01, 0] })
      .filter('low', 900),
  /** Two notes that don't agree, and neither gives way. */
  avGrivena: () =>
    take(0.06)
      .tone({ hz: [306, 292], loud: said })
      .tone({ hz: [433, 413], loud: said })
      .tone({ hz: [900, 860], loud: [0.3, 0.15, 0] }),
  avMorvena: () =>
    take(0.06)
      .tone({ shape: 'triangle', hz: [234, 226], loud: parted })
      .tone({ hz: [702, 678], loud: [0.1, 0.45, 0.2, 0.04, 0] })
      .filter('low', 1600),
  avNereth: () =>
    take(0.045)
      .tone({ shape: 'saw', hz: [268, 252], mouth: [550, 1850], loud: said })
      .drive(3),
  avNerethex: () =>
    take(0.06)
      .tone({ shape: 'saw', hz: [206, 194], mouth: [550, 1500], loud: parted, vibrato: [180, 30] })
      .drive(1.6),
  avOrvald: () =>
    take(0.08)
      .tone({ hz: [108, 102], loud: murmured })
      .tone({ shape: 'triangle', hz: [108, 102], loud: murmured })
      .tone({ hz: 210, loud: [0.1, 0.3, 0.1, 0] })
      .tone({ hz: [324, 306], loud: [0.1, 0.7, 0.8, 0.4, 0.1, 0] })
      .tone({ hz: [432, 408], loud: [0.05, 0.45, 0.4, 0.15, 0] })
      .tone({ hz: [648, 612], loud: [0.02, 0.2, 0.12, 0] }),
  /** A jaw like a drawer. */
  avOsbrick: () =>
    take(0.055)
      .tone({ hz: [186, 176], loud: [1, 0.5, 0.2, 0] })
      .tone({ hz: 470, loud: [1, 0.5, 0.15, 0] })
      .noise({ hz: 1300, seconds: 0.006, loud: 0.5 })
      .drive(2.5),
  avSullimoop: () =>
    take(0.09)
      .tone({ hz: 600, loud: [0.4, 1, 0.3, 0.1, 0.05, 0.03, 0.015, 0], vibrato: [14, 11] })
      .tone({ hz: 1206, loud: [0.3, 0.05, 0] }),
  avTavrin: () => take(0.045).tone({ shape: 'pulse', hz: 350, loud: said }).filter('low', 3000).drive(1.5),
  avTavrin2: () =>
    take(0.05)
      .tone({ shape: 'thin', hz: [292, 286], loud: said })
      .filter('low', 2600)
      .drive(2.5),
  /** Shouted, not said. */
  avTavrin3: () =>
    take(0.45)
      .tone({
        shape: 'saw',
        hz: [400, 430, 300, 180],
        cents: [-18, 0, 21],
        mouth: [
          [600, 950, 700, 450],
          [1300, 1700, 1100],
        ],
        loud: [0.6, 1, 0.9, 0.5, 0],
        vibrato: [70, 26],
      })
      .drive(1.8),
  avTavrin4: () => take(0.07).tone({ shape: 'saw', hz: 350, cents: [-9, 0, 10], mouth: [600, 1040], loud: parted }),
  /** She begins, and begins again. */
  avTessop: () =>
    take(0.056)
      .tone({ shape: 'triangle', hz: 440, seconds: 0.025, loud: [0.7, 0.9, 0] })
      .tone({ shape: 'triangle', hz: 452, at: 0.031, seconds: 0.025, loud: [0.8, 1, 0] }),
  avVexalon1: announced(55, [750, 1250]),
  avVexalon2: announced(59, [400, 2100]),
  avVexalon3: announced(62, [300, 2500]),
  avVexalon4: announced(64, [500, 950]),
  avVexalon5: announced(67, [
    [350, 750],
    [750, 1250],
  ]),
  avVexalon6: announced(69, [580, 1750]),
  avVexalon7: announced(62, [
    [750, 300],
    [1250, 2300],
  ]),
  avVexalon8: announced(55, [330, 800]),
  avYibb1: chirped(700, 820),
  avYibb2: chirped(930, 790),
  avYibb3: chirped(860, 1010),
  avYibb4: chirped(1150, 980),
  avYibb5: chirped(1020, 1190),
  avYibb6: chirped(1300, 1120),
  avZimble1: () =>
    take(0.045)
      .tone({ hz: [610, 640, 760], loud: passing })
      .tone({ hz: [1220, 1500], loud: [0, 0.15, 0] }),
  avZimble2: () =>
    take(0.055)
      .tone({ hz: [290, 320, 430], loud: passing })
      .tone({ hz: [410, 452, 608], loud: [0, 0.2, 0.6, 0.2, 0] }),
};

/** How loud anybody is while their words appear, in dB. */
const spokenLevel = -22.8;
/** Syllables a second at the usual speed of text: one for each letter, save with those who let them ring. */
const pace = (key: VoiceKey) => (key.startsWith('avVexalon') ? 7.5 : key === 'avMythwright' ? 15 : 30);

/** Leveled by a sentence, since that is what one hears. A shout stands for itself. */
export function recordVoice(key: VoiceKey): Recording {
  const syllable = voices[key]();
  if (key === 'avTavrin3') return syllable.recording(contentGains[key]);
  const sentence = take(1.2);
  for (let at = 0; at < 1.2; at += 1 / pace(key)) sentence.mix(syllable, { at });
  return syllable.recording(contentGains[key], spokenLevel - sentence.loudness());
}
