// Everybody who sings, including those who can't.
import { type Curve, take } from './take';

const key = (number: number) => 440 * 2 ** ((number - 69) / 12);

interface Sung {
  seconds: number;
  key: number;
  /** The vowel, as the two resonances of a mouth. */
  vowel: readonly [Curve, Curve];
  off?: number;
}

const sing = ({ seconds, key: number, vowel, off = 0 }: Sung) =>
  take(seconds).tone({
    shape: 'saw',
    hz: key(number + off / 100),
    cents: [-5, 6],
    mouth: vowel,
    loud: [0.2, 1, 0.9, 0.8, 0.5, 0],
    vibrato: [14, 5.5],
  });

const ah = [800, 1200] as const;
const oh = [450, 850] as const;
const treble = (number: number) => () => sing({ seconds: 0.24, key: number, vowel: ah });

/** A choir on one chord, on a syllable that opens or closes. */
const crowd = (keys: readonly number[], seconds: number, vowel: readonly [Curve, Curve]) => {
  const sound = take(seconds);
  for (const number of keys) sound.mix(sing({ seconds, key: number, vowel }));
  return sound;
};

export const singers = {
  asSingTreble1: treble(69),
  asSingTreble2: treble(71),
  asSingTreble3: treble(73),
  asSingTreble4: treble(76),
  asSingTreble5: treble(78),
  asSingTreble6: treble(81),
  asSingBass1: () => sing({ seconds: 0.5, key: 45, vowel: oh }),
  asSingBass2: () => sing({ seconds: 0.5, key: 50, vowel: oh }),
  /** She knows the note. It is the one next to it. */
  asSingBad1: () => sing({ seconds: 0.5, key: 69, vowel: [[700, 900, 500], 1500], off: 40 }),
  asSingBad2: () =>
    sing({
      seconds: 0.5,
      key: 73,
      vowel: [
        [500, 900],
        [1800, 1300],
      ],
      off: -40,
    }),
  asSingBad3: () =>
    sing({
      seconds: 0.7,
      key: 76,
      vowel: [
        [900, 400, 800],
        [1300, 2000],
      ],
      off: 45,
    }),
  /** "Yeah." */
  asMusMtYeah: () =>
    crowd([57, 64, 69, 73], 0.9, [
      [300, 700, 850, 850],
      [2200, 1600, 1300, 1300],
    ])
      .drum('clap', { loud: 0.5 })
      .room(0.9, 0.2),
  /** "Oh yes", from everybody who was ever in the front row. */
  asMusOhyes: () =>
    take(4)
      .mix(crowd([55, 62, 67, 71], 0.9, [450, 850]))
      .mix(
        crowd([57, 64, 69, 73], 1.9, [
          [300, 550, 600, 600, 400],
          [2200, 1900, 1800, 1800, 2100],
        ]),
        { at: 0.85 },
      )
      .noise({ keep: 'high', hz: 4800, at: 2.6, seconds: 0.35, loud: [0, 0.35, 0.2, 0] })
      .drum('crash', { at: 0.85, loud: 0.5 })
      .room(1.6, 0.3),
};
