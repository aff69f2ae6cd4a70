// Current, beams, screens; and things that come, go, charge and die down.
import { type Curve, passing, pushed, struckOnce, take } from './take';

/** Current that finds its own way: the pitch jumps every few milliseconds. */
const sparks = (seconds: number, hz: Curve, loud: Curve) =>
  take(seconds)
    .tone({ shape: 'saw', hz, loud, jump: { semitones: 14, every: 0.008 } })
    .noise({ keep: 'high', hz: 2600, loud: 0.45, gate: 60 })
    .shape(loud);

/** A beam: a saw with company, trembling at mains frequency. */
const beam = (seconds: number, hz: Curve, loud: Curve) =>
  take(seconds)
    .tone({ shape: 'saw', hz, cents: [-14, 0, 15], loud, vibrato: [35, 50] })
    .noise({ hz: 3200, sharp: 0.8, loud: 0.25, gate: 100 })
    .shape(loud);

export const electric = {
  asShock: () => sparks(0.6, [900, 500, 700, 300], [1, 0.9, 0.8, 0.3, 0]).drive(1.6),
  /** An electric strike, which needs a quarter of a second to begin. */
  asQuickelectroshock: () =>
    take(0.62)
      .noise({ hz: [900, 3400], sharp: 2, seconds: 0.28, loud: [0, 0.1, 0.3] })
      .mix(sparks(0.34, [1400, 500, 260], struckOnce), { at: 0.28 })
      .drive(1.5),
  asElectropulse: () => beam(1.2, [220, 233, 220, 196], [0.3, 1, 0.9, 0.9, 0.5, 0]),
  /** A beam gun: a run-up, then a loop for as long as it fires. */
  asElectropulsar: () =>
    beam(2.4, [110, 165, 220, 220, 220, 220, 220], [0.1, 0.5, 0.9, 1, 1, 1, 1, 0.6, 0]).loopBetween(1.232, 1.902),
  asElectrodoor: () =>
    take(0.5)
      .noise({ hz: [700, 1900, 900], sharp: 2.5, loud: pushed })
      .tone({ shape: 'square', hz: [330, 660], seconds: 0.12, loud: [0.4, 0.2, 0] })
      .drum('thud', { at: 0.36, loud: 0.7 }),
  /** A blaster charges. */
  asSpecin: () =>
    take(0.35)
      .tone({ shape: 'saw', hz: [140, 320, 980], cents: [0, 700], loud: [0.1, 0.5, 1, 0.9] })
      .noise({ hz: [600, 5200], sharp: 2, loud: [0, 0.3, 0.6] })
      .filter('low', 7000),
  /** A blaster fires. */
  asSpecout: () =>
    beam(0.75, [620, 300, 160, 90], [1, 0.8, 0.45, 0.2, 0])
      .tone({ hz: [140, 46], seconds: 0.4, loud: struckOnce })
      .drive(1.6),
  /** A giant beam in all colors, which loops for as long as it lasts. */
  asRainbowbeam: () =>
    beam(1.9, [98, 131, 147, 147, 147, 147], [0.2, 0.8, 1, 1, 1, 1, 1, 0.6, 0])
      .tone({ hz: [73, 73], loud: [0, 0.7, 0.7, 0.7, 0.4, 0] })
      .loopBetween(0.577, 1.379),
  asStatic: () =>
    take(0.6)
      .noise({ keep: 'high', hz: 700, loud: [1, 0.8, 1, 0.9, 1, 0.6], gate: 47 })
      .noise({ keep: 'low', hz: 5200, loud: 0.5, seed: 4 }),
  /** An echo is switched on: three steps of a ladder that isn't there. */
  asSigstar2: () => {
    const ladder = take(1.1);
    [440, 660, 990, 1485].forEach((hz, n) => {
      ladder.tone({ shape: 'thin', hz: [hz, hz * 1.02], at: n * 0.11, seconds: 0.16, loud: [1, 0.6, 0] });
    });
    return ladder.echo(0.14, 0.5, 0.5).filter('low', 6000);
  },

  /** Something appears softly: a bullet, a spear, a door. */
  asAppear: () =>
    take(0.45)
      .tone({ hz: [330, 494, 659], cents: [-6, 7], loud: passing })
      .noise({ hz: [1200, 4200], sharp: 3, loud: [0, 0.35, 0] }),
  /** A figure beams away. */
  asPhase: () =>
    take(0.19)
      .tone({ shape: 'triangle', hz: [500, 1100, 2600], loud: [1, 0.9, 0.4, 0], vibrato: [120, 70] })
      .noise({ hz: [1500, 6000], loud: [0.1, 0.4, 0] }),
  /** A figure beams in. */
  asDephase: () =>
    take(0.19)
      .tone({ shape: 'triangle', hz: [2600, 1100, 440], loud: [0.3, 0.9, 1, 0], vibrato: [120, 70] })
      .noise({ hz: [6000, 1200], loud: [0.3, 0.3, 0] }),
  asDepower: () =>
    take(0.75)
      .tone({ shape: 'saw', hz: [440, 260, 120, 48], cents: [0, 9], loud: [1, 0.9, 0.6, 0.3, 0] })
      .filter('low', [5200, 1800, 300]),
  /** A charge that rises for ten seconds. */
  asGonerCharge: () =>
    take(10.6)
      .tone({
        shape: 'saw',
        hz: [41, 55, 82, 123, 185, 277, 415, 622],
        cents: [-9, 0, 11],
        loud: [0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1, 1],
        vibrato: [30, 7],
      })
      .noise({ hz: [200, 500, 1100, 2400, 5200], sharp: 1.6, loud: [0, 0.1, 0.25, 0.45, 0.7] })
      .tone({ hz: [82, 1244], loud: [0, 0.1, 0.25, 0.5] })
      .filter('low', [700, 1400, 2600, 5000, 9000]),
  /** The river taxi sets off. */
  asWarpIn: () =>
    take(3)
      .tone({ shape: 'saw', hz: [55, 82, 165, 440, 1320], cents: [-8, 8], loud: [0.3, 0.5, 0.7, 1, 0.9, 0.5] })
      .noise({ hz: [200, 900, 4800], sharp: 1, loud: [0.1, 0.4, 1, 0.4] })
      .filter('low', [600, 2000, 9000]),
  /** The river taxi brakes. */
  asWarpOut: () =>
    take(3)
      .tone({ shape: 'saw', hz: [1320, 440, 165, 82, 49], cents: [-8, 8], loud: [0.6, 1, 0.8, 0.5, 0.3, 0] })
      .noise({ hz: [5200, 900, 160], sharp: 1, loud: [0.8, 0.6, 0.3, 0] })
      .filter('low', [9000, 1800, 300]),
  /** A cymbal that is stroked until everything is white. It has no end of its own. */
  asCymbal: () =>
    take(5.9)
      .noise({ keep: 'high', hz: 2400, loud: [0.02, 0.06, 0.13, 0.25, 0.45, 0.75, 1] })
      .noise({ hz: [3600, 5200], sharp: 5, loud: [0.01, 0.05, 0.12, 0.25, 0.5, 0.7], seed: 8 })
      .noise({ hz: 900, sharp: 2, loud: [0, 0.03, 0.08, 0.18, 0.32], seed: 6 }),
  /** Healing by tea. */
  asSpeed: () => {
    const steps = take(0.75);
    for (let n = 0; n < 7; n++)
      steps.tone({ shape: 'triangle', hz: 523 * 2 ** (n / 6), at: n * 0.07, seconds: 0.075, loud: [1, 0.5, 0.2] });
    return steps.noise({ hz: [1400, 6200], sharp: 2, loud: passing });
  },
  /** Somebody appears who is to be feared. */
  asFear: () =>
    take(1.5)
      .tone({
        shape: 'saw',
        hz: [1047, 1109],
        cents: [-40, 0, 55],
        loud: [1, 0.7, 0.45, 0.25, 0.1, 0],
        vibrato: [25, 11],
      })
      .tone({ hz: [65, 49], loud: struckOnce })
      .filter('low', [6800, 2400, 900])
      .room(1.8, 0.3),
  asCast: () =>
    take(0.6)
      .tone({ shape: 'pulse', hz: [294, 440, 880], cents: [0, 1200], loud: passing, vibrato: [40, 18] })
      .noise({ hz: [900, 5600], sharp: 3, loud: [0, 0.5, 0.2, 0] })
      .filter('low', 6500),
  /** What was there turns into dust, or walks out of the picture. */
  asGoodbye: () =>
    take(1.2)
      .noise({ hz: [4800, 2600, 1200, 600], sharp: 1.3, loud: [0.6, 1, 0.5, 0.2, 0] })
      .tone({ hz: [659, 494, 330, 247], loud: [0.4, 0.4, 0.2, 0] })
      .room(1.4, 0.25),
};
