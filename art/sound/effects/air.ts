// Moving air: blades, wings, weather.
import { Noise } from '../synth/noise';
import { type Curve, passing, struckOnce, take } from './take';

interface Whoosh {
  seconds: number;
  hz: Curve;
  sharp?: number;
  loud?: Curve;
}

const whoosh = ({ seconds, hz, sharp = 1.8, loud = passing }: Whoosh) => take(seconds).noise({ hz, sharp, loud });

/** Wind that never repeats itself within the loop: three bands that swell at their own pace. */
function gusts(seconds: number, bands: readonly number[], sharp: number) {
  const air = take(seconds);
  bands.forEach((hz, n) => {
    const random = new Noise(hz);
    const points = Array.from({ length: 9 + 4 * n }, () => random.between(0.25, 1));
    const heights = Array.from({ length: 7 + 3 * n }, () => hz * random.between(0.75, 1.35));
    air.noise({ hz: heights, sharp, loud: points, seed: hz });
  });
  return air;
}

/** One call of a bird, from a few glides. */
const chirp = (hz: readonly number[], seconds: number) =>
  take(seconds).tone({ hz, loud: [0, 1, 0.8, 1, 0.5, 0], vibrato: [60, 28] });

export const air = {
  asArrow: () =>
    whoosh({ seconds: 0.34, hz: [900, 3600, 5200, 2600], sharp: 3 }).tone({
      hz: [880, 1400, 700],
      loud: [0, 0.5, 0.2, 0],
    }),
  asSwing: () => whoosh({ seconds: 0.5, hz: [260, 900, 1500, 500], sharp: 1.4 }),
  asSword: () =>
    whoosh({ seconds: 0.55, hz: [1400, 4200, 6400, 5000], sharp: 2.2, loud: [0.2, 1, 0.6, 0.25, 0.08, 0] }).note(
      'glass',
      2793,
      { loud: 0.4 },
    ),
  asSwipe: () => whoosh({ seconds: 0.3, hz: [700, 2600, 3800], sharp: 1.2, loud: [0.1, 0.8, 1, 0.3, 0] }),
  asStab: () =>
    whoosh({ seconds: 0.24, hz: [4800, 2200, 700], sharp: 1.6, loud: [0.5, 1, 0.3, 0.1, 0] }).tone({
      hz: [210, 70],
      at: 0.05,
      seconds: 0.12,
      loud: struckOnce,
    }),
  /** A thin line through the air; its end is faster than sound, and a wall answers. */
  asWhipcrack: () => {
    const crack = take(0.05)
      .noise({ keep: 'high', hz: 1400, loud: [1, 0.2, 0.05, 0] })
      .tone({ hz: [1900, 500], seconds: 0.015, loud: [1, 0] });
    return whoosh({ seconds: 0.34, hz: [400, 900, 2600, 2600], sharp: 4, loud: [0.03, 0.1, 0.3, 0, 0] })
      .mix(crack, { at: 0.19, loud: 1.6 })
      .mix(crack, { at: 0.26, loud: 0.25 })
      .drive(2);
  },
  /** The heart glides to its place. */
  asBattlefall: () =>
    take(0.6)
      .tone({ shape: 'triangle', hz: [1175, 880, 587, 392], loud: [0.4, 1, 0.8, 0] })
      .noise({ hz: [3200, 900], loud: [0, 0.35, 0] }),
  /** Somebody flees from a fight: the player, or an opponent who has been beaten up. */
  asRun: () => {
    const sole = take(0.07)
      .noise({ hz: [2400, 900], loud: [1, 0.3, 0] })
      .tone({ hz: [240, 120], loud: [0.8, 0] });
    const away = take(0.7);
    for (let n = 0; n < 7; n++) away.mix(sole, { at: n * 0.085, loud: 1 - n * 0.12 });
    return away;
  },
  asStarfall: () =>
    take(1.1)
      .tone({ hz: [420, 900, 1700, 2600], loud: [0.2, 0.7, 1, 0], vibrato: [25, 14] })
      .noise({ hz: [1800, 5200], sharp: 2, loud: [0.1, 0.3, 0.1, 0] }),
  /** Only ever heard eight times slower, so it falls in the range of bats. */
  asBombfall: () => take(0.2).tone({ hz: [9600, 8200, 6400, 4600], loud: [0.5, 1, 1, 0.8] }),
  /** A page is turned by somebody who is late. */
  asBookspin: () => {
    const leaf = take(0.4).noise({ hz: [900, 1500, 1100], sharp: 0.8, loud: [0, 0.5, 0.35, 0.2, 0] });
    // It flutters, slower and slower, and lies flat.
    for (let n = 0, at = 0.02; n < 9; n++, at += 0.018 + 0.004 * n)
      leaf.noise({ hz: 2400 - 130 * n, sharp: 1.2, at, seconds: 0.016, loud: [1 - 0.07 * n, 0], seed: n + 3 });
    return leaf.noise({ keep: 'low', hz: 900, at: 0.33, seconds: 0.06, loud: [0.9, 0.3, 0] });
  },
  /** Grass, paper, somebody's bag. */
  asRustle: () => {
    const random = new Noise(71);
    const leaves = take(0.4);
    for (let at = 0; at < 0.3; at += random.between(0.012, 0.04))
      leaves.noise({
        keep: 'high',
        hz: random.between(2400, 5200),
        at,
        seconds: 0.03,
        loud: [random.between(0.3, 1), 0],
        seed: Math.round(at * 999) + 2,
      });
    return leaves;
  },

  asRain: () => {
    const random = new Noise(13);
    const rain = take(9)
      .noise({ hz: 1500, sharp: 0.4, loud: [0.2, 0.26, 0.21, 0.25, 0.2], seed: 3 })
      .noise({ keep: 'high', hz: 5200, loud: 0.05, seed: 5 });
    // Drops near the listener, some of them on a tin roof.
    for (let at = 0; at < 8.9; at += random.between(0.003, 0.03))
      rain.tone({
        hz: [random.between(1800, 5200), random.between(1100, 2400)],
        at,
        seconds: 0.012,
        loud: [random.between(0.08, 0.55), 0],
      });
    return rain.loop(1);
  },
  /** A steady, lonely wind that knows three vowels. */
  asWind: () => gusts(13, [340, 620, 1150], 5).loop(1.5),
  /** Morning in the new home: two birds who agree, and one who doesn't. */
  asBirds: () => {
    const random = new Noise(29);
    const morning = take(17).noise({ keep: 'low', hz: 700, loud: 0.03, seed: 9 });
    const calls = [
      chirp([2600, 3400, 3000, 3900], 0.16),
      chirp([4200, 3600, 4400], 0.1),
      chirp([3100, 3100, 2500], 0.22),
      chirp([5200, 4300, 5000, 4100], 0.13),
    ];
    for (let at = 0.3; at < 15.4; at += random.between(0.35, 1.5)) {
      const call = calls[Math.floor(random.between(0, calls.length))];
      const times = Math.floor(random.between(1, 4.99));
      const loud = random.between(0.25, 1);
      for (let n = 0; n < times; n++) morning.mix(call, { at: at + n * 0.17, loud });
    }
    return morning.room(1.6, 0.3).loop(0.5);
  },
  /** Crickets under a scene without words. The loop leaves out the first and the last of them. */
  asCrickets: () => {
    const wing = take(0.05).tone({ hz: 4300, loud: [0, 1, 0.4, 0], vibrato: [40, 90] });
    const other = take(0.04).tone({ hz: 3650, loud: [0, 1, 0.3, 0], vibrato: [30, 80] });
    const night = take(13.52).noise({ keep: 'low', hz: 500, loud: 0.02, seed: 2 });
    // Twelve seconds hold a whole number of songs, so the loop ends between two of them.
    for (let song = 0; song < 19; song++)
      for (let n = 0; n < 4; n++) night.mix(wing, { at: 0.2 + song * 0.75 + n * 0.055 });
    for (let song = 0; song < 13; song++)
      for (let n = 0; n < 6; n++) night.mix(other, { at: 0.5 + song + n * 0.045, loud: 0.45 });
    return night.loopBetween(0.12, 12.12);
  },
};
