// Small answers of the interface. They are heard thousands of times, so they are short, dry and never shrill.
import { passing, struckOnce, take } from './take';

const click = (hz: number, seconds: number) =>
  take(seconds)
    .tone({ shape: 'square', hz, loud: [1, 0.6, 0.2, 0] })
    .filter('low', 3600);

export const clicks = {
  /** The cursor moves. */
  asMenu: () =>
    click(720, 0.045)
      .noise({ hz: 2600, loud: [0.5, 0], seconds: 0.012 })
      .drive(2.4),
  /** A choice is made: two steps up. */
  asSelect: () =>
    take(0.11)
      .tone({ shape: 'square', hz: 660, seconds: 0.045, loud: [1, 0.5] })
      .tone({ shape: 'square', hz: 990, at: 0.045, loud: [1, 0.5, 0.2, 0] })
      .filter('low', 4200),
  /** Buckles and switches of one's own gear. Also a tuning tone, so its pitch is clear. */
  asEquip: () =>
    take(0.1)
      .noise({ hz: 3200, sharp: 2, seconds: 0.015, loud: 1 })
      .tone({ shape: 'triangle', hz: 587, at: 0.008, loud: [1, 0.6, 0.25, 0] })
      .tone({ shape: 'triangle', hz: 1174, at: 0.008, loud: [0.6, 0.3, 0] })
      .drive(2),
  /** Something switches: dull, and gone at once. The sound that the game makes most. */
  asNoise: () =>
    take(0.12)
      .noise({ keep: 'low', hz: [3200, 900], loud: [1, 0.35, 0.08, 0] })
      .noise({ hz: 1900, sharp: 2, seconds: 0.03, loud: [0.9, 0.4, 0] })
      .tone({ hz: [210, 120], seconds: 0.06, loud: [0.7, 0.3, 0] })
      .drive(2.2),
  /** An electric pop. */
  asNode: () =>
    take(0.14)
      .tone({ shape: 'saw', hz: [1500, 420, 300], loud: struckOnce, jump: { semitones: 3, every: 0.008 } })
      .noise({ hz: 2800, seconds: 0.02, loud: [0.8, 0] })
      .filter('low', 5200)
      .drive(2),
  /** A beam counts, a puzzle goes on. */
  asIndicator: () =>
    take(0.13)
      .tone({ shape: 'square', hz: 880, loud: [1, 0.8, 0.3, 0] })
      .filter('low', 3000),
  /** A lever: it gives way, then it holds. */
  asSwitch: () =>
    take(0.16)
      .noise({ hz: 1700, sharp: 3, seconds: 0.02, loud: [1, 0] })
      .noise({ hz: 900, sharp: 3, at: 0.055, seconds: 0.05, loud: [1, 0.3, 0] })
      .tone({ hz: [190, 130], at: 0.055, seconds: 0.08, loud: [0.35, 0.1, 0] })
      .drive(2.4),
  /** The "!" over somebody who has noticed something. */
  asNotify: () =>
    take(0.5)
      .tone({ shape: 'thin', hz: [420, 1180], seconds: 0.07, loud: [0.5, 1] })
      .tone({ shape: 'thin', hz: 1175, at: 0.07, loud: struckOnce, vibrato: [15, 9] })
      .filter('low', 6000),
  asTarget: () =>
    take(0.11)
      .tone({ shape: 'square', hz: 1320, seconds: 0.04 })
      .tone({ shape: 'square', hz: 1320, at: 0.06, loud: [1, 0] })
      .filter('low', 4800),
  /** The warning beep before an explosion, again and again. */
  asPrebomb: () =>
    take(0.09)
      .tone({ shape: 'square', hz: 1047, loud: [1, 0.9, 0.4, 0] })
      .filter('low', 3600),
  asTextnoise: () =>
    take(0.06)
      .tone({ shape: 'square', hz: 440, loud: [1, 0.4, 0] })
      .filter('low', 2400),
  /** Coins, counted by somebody honest. */
  asPurchase: () =>
    take(0.42)
      .note('glass', 1319, { seconds: 0.05 })
      .note('glass', 1760, { at: 0.07 })
      .noise({ hz: 6400, sharp: 3, at: 0.0, seconds: 0.05, loud: [0.5, 0] })
      .noise({ hz: 7200, sharp: 3, at: 0.075, seconds: 0.05, loud: [0.5, 0] }),
  /** A sudden grip: cloth, then a hand that has it. */
  asGrab: () =>
    take(0.22)
      .noise({ hz: [900, 2600], loud: passing, seconds: 0.09 })
      .noise({ keep: 'low', hz: 1100, at: 0.08, loud: [1, 0.2, 0] })
      .tone({ hz: [240, 110], at: 0.08, loud: [1, 0.3, 0] }),
};
