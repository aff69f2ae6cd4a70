// Voices without words: a throat is a saw behind two moving resonances.
import { type Curve, passing, type ToneRecipe, take } from './take';

/**
 * The `more` recipe is spread last, so a caller can add `vibrato` or replace the defaults, as
 * `asMeow` does with `loud`. Each of the two resonances in `mouth` may be a moving curve or one
 * fixed number.
 */
const throat = (seconds: number, hz: Curve, mouth: ToneRecipe['mouth'], more: Partial<ToneRecipe> = {}) =>
  take(seconds).tone({ shape: 'saw', hz, mouth, loud: passing, ...more });

const yap = () =>
  throat(
    0.13,
    [430, 620, 380],
    [
      [500, 1000, 600],
      [1400, 2100, 1500],
    ],
  ).noise({ hz: 2600, seconds: 0.05, loud: [0.35, 0] });

/** The same laugh, again and a little lower: "ha, ha, ha". */
function laugh(syllable: () => ReturnType<typeof take>, times: readonly number[], seconds: number) {
  const sound = take(seconds);
  // `syllable` is called anew for every entry, so a closure that changes its own pitch gives each
  // "ha" a different one. This function itself varies only time and loudness.
  times.forEach((at, n) => {
    // The fade never quite reaches 0.6: with 13 syllables the first has 1 and the last 1 - 0.4 *
    // 12 / 13, about 0.63.
    sound.mix(syllable(), { at, loud: 1 - (0.4 * n) / times.length });
  });
  return sound;
}

export const creatures = {
  asBark: () => take(0.2).mix(yap()),
  /** A larger dog, twice. */
  asDog: () => {
    const woof = throat(
      0.2,
      [210, 290, 170],
      [
        [420, 800, 500],
        [1000, 1500, 1100],
      ],
    ).noise({ hz: 1500, seconds: 0.07, loud: [0.5, 0] });
    // One bark serves for both: the second starts at 0.32, after the first has ended at 0.2, and
    // is over by 0.52.
    return take(0.65).mix(woof).mix(woof, { at: 0.32, loud: 0.9 });
  },
  // The second whine starts 0.04 seconds after the first ends, and falls further.
  asWhimper: () =>
    take(0.8)
      .mix(throat(0.34, [780, 980, 640], [[600, 900, 500], 2100]))
      .mix(throat(0.34, [820, 900, 520], [[600, 800, 400], 1900]), { at: 0.38, loud: 0.8 }),
  asMeow: () =>
    throat(
      0.75,
      [520, 760, 800, 690, 430],
      [
        [400, 900, 1000, 700, 400],
        [2400, 1700, 1400, 1200, 900],
      ],
      { loud: [0, 0.8, 1, 0.9, 0.5, 0], vibrato: [25, 7] },
    ),
  // No throat here: a second tone follows the same pitch curve, much softer, and so blends into
  // the first.
  asSqueak: () =>
    take(0.12)
      .tone({ hz: [1900, 3100, 2500], loud: passing })
      .tone({ shape: 'thin', hz: [1900, 3100, 2500], loud: [0, 0.2, 0] }),
  asMonsterHurt1: () =>
    throat(
      0.42,
      [260, 340, 190, 120],
      [
        [700, 900, 500],
        [1300, 1600, 1000],
      ],
      { vibrato: [160, 30] },
    ).drive(1.6),
  asMonsterHurt2: () =>
    throat(
      0.5,
      [150, 210, 120, 80],
      [
        [500, 800, 400],
        [900, 1300, 800],
      ],
      { vibrato: [220, 24] },
    ).drive(2),
  /** A short high cry. */
  asZimbleHurt: () =>
    throat(
      0.24,
      [900, 1350, 760],
      [
        [700, 1200, 800],
        [2200, 2800, 2000],
      ],
    ),
  /** Zimble's laugh: mocking, and more than three seconds long. */
  asZimbleLaugh: () => {
    // Kept outside `ha` so that it carries over between syllables, but inside `asZimbleLaugh` so
    // that every new take starts from 640 again.
    let pitch = 640;
    const ha = () => {
      // Lowered before use: the first syllable is built on about 630 Hz, the thirteenth on about
      // 526.
      pitch *= 0.985;
      return throat(
        0.15,
        [pitch * 0.92, pitch * 1.12, pitch * 0.85],
        [
          [700, 1050, 800],
          [1500, 2300, 1800],
        ],
      ).noise({ hz: 2400, seconds: 0.04, loud: [0.25, 0] });
    };
    // The gaps widen from 0.2 to 0.35 seconds as the laugh runs out of breath. The last syllable
    // ends at 3.0, which leaves half a second for the room.
    return laugh(ha, [0, 0.2, 0.4, 0.6, 0.8, 1, 1.2, 1.42, 1.66, 1.92, 2.2, 2.5, 2.85], 3.5).room(0.9, 0.15);
  },
  /** High, sly, behind a hand; two of her hands. */
  asSpiderLaugh: () => {
    let pitch = 980;
    const hu = () => {
      // This laugh climbs instead, from about 1014 Hz to about 1205 at the sixth syllable.
      pitch *= 1.035;
      return throat(
        0.09,
        [pitch, pitch * 1.15, pitch * 0.9],
        [
          [350, 480, 380],
          [1900, 2300, 2000],
        ],
      );
    };
    return laugh(hu, [0, 0.11, 0.22, 0.33, 0.46, 0.59], 0.95);
  },
  asCackle: () => {
    let pitch = 420;
    const heh = () => {
      // Falls faster than Zimble's: from about 403 Hz to about 316 in seven syllables.
      pitch *= 0.96;
      return throat(
        0.12,
        [pitch, pitch * 1.3, pitch * 0.8],
        [
          [600, 850, 650],
          [1700, 2100, 1600],
        ],
        { vibrato: [180, 40] },
      );
    };
    return laugh(heh, [0, 0.14, 0.28, 0.42, 0.56, 0.72, 0.9], 1.3).drive(1.4);
  },
  // The gulp dips and then rises; the short higher tone at 0.11 falls within that rise.
  asSwallow: () =>
    take(0.2)
      .tone({ hz: [190, 140, 420], loud: [0.6, 1, 0.7, 0] })
      .tone({ hz: [620, 900], at: 0.11, seconds: 0.06, loud: [0.5, 0] }),
  /** Healing by ghostly food. */
  asSpooky: () =>
    take(1.1)
      .tone({ hz: [440, 620, 520, 660, 392], cents: [0, 8], loud: [0, 0.8, 1, 0.8, 0], vibrato: [55, 6] })
      .room(1.8, 0.4),
};
