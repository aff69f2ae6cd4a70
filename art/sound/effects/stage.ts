// The stage: a band that answers, and people who clap.
import { Noise } from '../synth/noise';
import { passing, pushed, take } from './take';

const key = (number: number) => 440 * 2 ** ((number - 69) / 12);

/** Hands: each pair claps at its own pace. */
function hands(seconds: number, pairs: number, seed: number) {
  const random = new Noise(seed);
  const sound = take(seconds);
  for (let pair = 0; pair < pairs; pair++) {
    const pace = random.between(0.17, 0.29);
    const height = random.between(900, 2300);
    const loud = random.between(0.25, 0.8);
    for (let at = random.between(0, pace); at < seconds - 0.05; at += pace * random.between(0.9, 1.1))
      sound.noise({
        hz: height,
        sharp: 1.6,
        at,
        seconds: 0.035,
        loud: [loud, loud * 0.25, 0],
        seed: Math.round(at * 1000) + pair,
      });
  }
  return sound;
}

export const stage = {
  /** Applause for as long as anybody could wish. A few clap in the first row, and without them it would be rain. */
  asApplause: () =>
    hands(20, 30, 7)
      .mix(hands(20, 5, 31), { loud: 2.6 })
      .shape([0.3, 1, 1, 1, 0.95, 1, 1, 0.95, 1, 1, 0.9, 0.7, 0.3, 0])
      .room(1.4, 0.25)
      .drive(4),
  /** Seven people, and they mean it. */
  asClap: () => hands(2.1, 12, 19).shape([0.6, 1, 1, 0.9, 0.6, 0.2, 0]).room(0.8, 0.2).drive(3),
  /** Ends in its own blow after 1.45 seconds. */
  asDrumroll: () => {
    const drum = take(2.1);
    for (let n = 0; n < 58; n++) drum.drum('snare', { at: n * 0.025, loud: 0.5 + (0.6 * n) / 58 });
    return drum
      .drum('snare', { at: 1.45, loud: 1.3 })
      .drum('kick', { at: 1.45 })
      .drum('crash', { at: 1.45, loud: 0.8 })
      .drive(2.5);
  },
  asRimshot: () =>
    take(0.84)
      .drum('snare', { loud: 0.9 })
      .drum('snare', { at: 0.14 })
      .drum('kick', { at: 0.3 })
      .drum('crash', { at: 0.3, loud: 0.9 })
      .shape([1, 1, 1, 0.6, 0.3, 0.1, 0])
      .drive(2.5),
  /** An answer on sixteenths 1, 2, 3, 4 and 6 of 110 beats a minute. */
  asTrombone: () => {
    const answer = take(1.62);
    const sixteenth = 60 / 110 / 4;
    for (const [step, number, held] of [
      [0, 62, 0.8],
      [1, 62, 0.8],
      [2, 65, 0.8],
      [3, 67, 0.9],
      [5, 62, 5],
    ])
      answer.tone({
        shape: 'saw',
        hz: [key(number - 1), key(number), key(number), key(held > 1 ? number - 4 : number)],
        cents: [0, 5],
        at: step * sixteenth,
        seconds: held * sixteenth,
        loud: pushed,
        vibrato: [held > 1 ? 30 : 0, 6],
      });
    return answer.filter('low', 2600, 0.9);
  },
  /** Every instrument at once, on one chord. */
  asOrchhit: () => {
    const hit = take(0.75);
    for (const number of [41, 53, 60, 65, 68, 72, 77])
      hit.tone({ shape: 'saw', hz: key(number), cents: [-8, 8], loud: [1, 0.8, 0.4, 0.15, 0] });
    return hit
      .drum('floor', { loud: 2 })
      .drum('crash', { loud: 0.8 })
      .filter('low', [7000, 1800])
      .room(1, 0.2)
      .drive(2.2);
  },
  /** "Dun, dun, DUNNN." */
  asDununnn: () => {
    const organ = take(2.6);
    for (const [at, seconds, keys] of [
      [0, 0.22, [48, 55, 60, 63]],
      [0.3, 0.22, [48, 55, 60, 63]],
      [0.6, 1.5, [45, 51, 57, 60]],
    ] as const)
      for (const number of keys)
        organ.note('organ', key(number), { at, seconds }).note('brass', key(number), { at, seconds, loud: 0.6 });
    return organ.drum('floor', { at: 0.6 }).room(1.8, 0.3).drive(2);
  },
  /** Somebody flies off through the ceiling. */
  asSlidewhistle: () =>
    take(1.25)
      .tone({ hz: [440, 620, 980, 1900], loud: [0.5, 1, 1, 0.9, 0], vibrato: [18, 8] })
      .noise({ hz: [1800, 4200], sharp: 3, loud: 0.12 }),
  asBoing: () =>
    take(0.8)
      .tone({ shape: 'triangle', hz: [150, 330, 260, 300, 280], loud: [1, 0.7, 0.4, 0.2, 0], vibrato: [420, 17] })
      .note('pluck', 147, { loud: 0.5 }),
  /** Very long. Nobody has ever sat through the whole of it. */
  asWhoopee: () =>
    take(3.4)
      .tone({
        shape: 'saw',
        hz: [130, 105, 120, 88, 110, 76, 95, 60],
        mouth: [
          [500, 350, 450, 300],
          [1100, 900, 1000, 700],
        ],
        loud: [0.7, 1, 0.8, 1, 0.7, 0.9, 0.4, 0],
        jump: { semitones: 2.5, every: 0.021 },
      })
      .drive(2),
  /** A jingle after a quiz answer: right or wrong, the host is amused. */
  asBuhbuhbuhdaadodaa: () => {
    const jingle = take(1.7);
    for (const [at, number, seconds] of [
      [0, 67, 0.08],
      [0.14, 67, 0.08],
      [0.28, 67, 0.08],
      [0.42, 72, 0.24],
      [0.74, 69, 0.1],
      [0.9, 76, 0.45],
    ])
      jingle.note('reed', key(number), { at, seconds }).note('brass', key(number - 12), { at, seconds, loud: 0.6 });
    return jingle.room(0.7, 0.15);
  },
  /** A strange figure vanishes. */
  asBahbye: () =>
    take(1.4)
      .tone({ shape: 'thin', hz: [523, 494, 392, 262], seconds: 0.9, loud: pushed, vibrato: [60, 9] })
      .noise({ hz: [2600, 700], at: 0.5, sharp: 2, loud: passing })
      .echo(0.19, 0.5, 0.5)
      .filter('low', 4200),
  /** It rings, stops, and is picked up or not. */
  asPhone: () =>
    take(0.45)
      .tone({ shape: 'square', hz: 1568, loud: [1, 1, 1, 0.6, 0], vibrato: [600, 22] })
      .filter('low', 4600),
  /** The game's logo comes down out of the dark: a wave, a lamp, and drops that find their places. */
  asSplash: () => {
    const wave = take(5.2)
      .noise({ hz: [200, 700, 2600, 900, 400], sharp: 0.8, seconds: 2.4, loud: [0, 0.4, 1, 0.5, 0.2, 0] })
      .tone({ hz: [82, 55], at: 1, seconds: 1.4, loud: [1, 0.6, 0.2, 0] });
    [62, 69, 74, 78, 81].forEach((number, n) => {
      wave
        .note('glass', key(number + 12), { at: 1.5 + n * 0.22, loud: 0.5 })
        .note('bell', key(number), { at: 1.5 + n * 0.22, seconds: 0.4, loud: 0.3 });
    });
    return wave.note('choir', key(50), { at: 2, seconds: 1.6, loud: 0.35 }).room(2.4, 0.4);
  },
};
