// Good news, and what passes for it.
import type { InstrumentName } from '../synth/instruments';
import { type Curve, passing, take } from './take';

/** The pitch of a key on the piano; 60 is middle C. */
const key = (number: number) => 440 * 2 ** ((number - 69) / 12);

interface Chime {
  seconds: number;
  keys: readonly number[];
  step?: number;
  on?: InstrumentName;
  /** Seconds for which each note is held. */
  held?: number;
  room?: number;
}

/** Notes one after another, each ringing on. */
function chime({ seconds, keys, step = 0.06, on = 'glass', held = 0.4, room = 0.9 }: Chime) {
  const sound = take(seconds);
  keys.forEach((number, i) => {
    sound.note(on, key(number), { at: i * step, seconds: held, force: 0.7 + (0.3 * i) / keys.length });
  });
  return sound.room(room, 0.25);
}

const shimmer = (seconds: number, loud: Curve = passing) =>
  take(seconds).noise({ hz: [5200, 8800, 7200], sharp: 3, loud });

export const chimes = {
  /** The game is saved: a lantern is lit. */
  asSave: () =>
    chime({ seconds: 1.6, keys: [74, 79, 83, 86], step: 0.085 }).note('bell', key(62), { loud: 0.35, seconds: 0.4 }),
  /** The player is healed: something warm goes down. */
  asHeal: () =>
    chime({ seconds: 0.9, keys: [72, 79, 84, 88], step: 0.05 })
      .tone({ hz: [523, 1046], seconds: 0.25, loud: passing })
      .drive(1.4),
  asUpgrade: () => chime({ seconds: 1.1, keys: [72, 76, 79, 84, 88], step: 0.06 }),
  asSparkle: () => chime({ seconds: 0.8, keys: [91, 96, 94, 98, 103], step: 0.045 }).mix(shimmer(0.4), { loud: 0.3 }),
  /** The same stars, from a larger sky. */
  asTavrinSparkle: () =>
    chime({ seconds: 1.1, keys: [88, 95, 92, 100, 97, 104], step: 0.05, room: 1.8 }).mix(shimmer(0.7), { loud: 0.35 }),
  /** Level up: not everybody will cheer. */
  asLove: () =>
    chime({ seconds: 1.4, keys: [60, 67, 72, 75, 79], step: 0.07, on: 'lead', held: 0.09 }).note('lead', key(84), {
      at: 0.35,
      seconds: 0.35,
      loud: 0.8,
    }),
  /** A perfect cut, bright to the tip. */
  asSaber3: () =>
    chime({ seconds: 0.9, keys: [93, 100], step: 0.02 }).noise({ hz: [3000, 9000], loud: passing, seconds: 0.16 }),
  asCrit: () =>
    chime({ seconds: 0.7, keys: [79, 86, 91], step: 0.03, on: 'bell' }).noise({
      hz: 4200,
      seconds: 0.03,
      loud: [1, 0],
    }),
  /** One clear stroke. */
  asBell: () => take(1.5).note('bell', key(83), { seconds: 0.1 }).note('glass', key(95), { loud: 0.3 }).room(1.2, 0.2),
  /** A flash each time the stream of beams passes: short enough for several a second. */
  asSega: () => take(0.32).note('glass', key(96)).note('bell', key(84), { loud: 0.4, seconds: 0.02 }),
  /** One note of a piano. Everything else that the towers play is this one, faster. */
  asNote: () => take(1.3).note('piano', key(60), { seconds: 1 }).room(0.8, 0.12),
  /** An artifact opens a vision, and the room begins to shine. */
  asEpiphany: () =>
    chime({ seconds: 3.4, keys: [62, 69, 74, 78, 81, 85, 90], step: 0.16, on: 'bell', held: 0.6, room: 2.6 }).mix(
      shimmer(2.4, [0, 0.2, 0.6, 1, 0.4, 0]),
      { loud: 0.25 },
    ),
  /** Somebody steps forward. */
  asHero: () =>
    take(2.2)
      .note('brass', key(62), { seconds: 0.16 })
      .note('brass', key(67), { at: 0.2, seconds: 0.16 })
      .note('brass', key(71), { at: 0.4, seconds: 0.16 })
      .note('brass', key(74), { at: 0.6, seconds: 0.9 })
      .note('brass', key(67), { at: 0.6, seconds: 0.9, loud: 0.7 })
      .note('brass', key(59), { at: 0.6, seconds: 0.9, loud: 0.6 })
      .drum('crash', { at: 0.6, loud: 0.5 })
      .room(1.4, 0.25),
  /** Help comes, over a black screen, and takes its time. */
  asSavior: () =>
    take(3.4)
      .note('choir', key(55), { seconds: 2.2 })
      .note('choir', key(62), { at: 0.1, seconds: 2.1 })
      .note('choir', key(67), { at: 0.25, seconds: 2 })
      .note('bell', key(79), { at: 0.5, seconds: 0.5 })
      .note('bell', key(83), { at: 0.75, seconds: 0.5 })
      .note('bell', key(86), { at: 1, seconds: 1.2 })
      .room(2.4, 0.4),
  /** The player hurts somebody for the first time in a run: three notes that would like to be taken back. */
  asOops: () =>
    take(1.3)
      .note('reed', key(67), { seconds: 0.14 })
      .note('reed', key(63), { at: 0.18, seconds: 0.14 })
      .note('reed', key(58), { at: 0.38, seconds: 0.5 })
      .note('tri', key(46), { at: 0.38, seconds: 0.5, loud: 0.7 })
      .room(0.9, 0.15),
  /** Healing by a bite of the Corn Dog Sword. */
  asDogsword: () =>
    chime({ seconds: 0.9, keys: [67, 74, 71, 79], step: 0.055, on: 'musicbox' }).noise({
      hz: [1600, 4200],
      loud: passing,
      seconds: 0.14,
    }),
  /** The judgement begins. Nobody speaks for ten seconds. */
  asJudgement: () =>
    take(10)
      .note('bell', key(38), { seconds: 4 })
      .note('bell', key(50), { seconds: 4, loud: 0.7 })
      .note('bell', key(57), { at: 0.02, seconds: 4, loud: 0.4 })
      .note('choir', key(50), { at: 0.8, seconds: 4.5, loud: 0.35 })
      .note('choir', key(57), { at: 1.4, seconds: 3.9, loud: 0.3 })
      .tone({ hz: [73.4, 73.4], loud: [0.8, 0.5, 0.3, 0.15, 0.05, 0] })
      .room(4.5, 0.5),
};
