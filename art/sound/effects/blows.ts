// What lands, what bursts and what breaks.
import { Noise } from '../synth/noise';
import { type Curve, pushed, struckOnce, take } from './take';

interface Blow {
  seconds: number;
  /** Where the falling tone begins and ends. */
  from?: number;
  to?: number;
  /** Height and loudness of the crack on top. */
  crack?: number;
  dust?: number;
}

/** A falling tone with a crack on top, and a knock between them for loudspeakers that play nothing low. */
const blow = ({ seconds, from = 200, to = 50, crack = 2200, dust = 0.6 }: Blow) =>
  take(seconds)
    .tone({ hz: [from, (from * to) ** 0.5 * 0.8, to, to], loud: struckOnce })
    .tone({ shape: 'triangle', hz: [from * 4, to * 6], seconds: Math.min(0.08, seconds), loud: [0.9, 0.5, 0.15, 0] })
    .noise({ hz: [crack, crack / 3], seconds: Math.min(0.09, seconds), loud: [dust, dust * 0.3, 0] })
    .drive(2);

interface Blast {
  seconds: number;
  bright?: number;
  deep?: number;
  at?: number;
}

/** Noise behind a closing door, and something heavy below it. */
const blast = ({ seconds, bright = 4000, deep = 70, at = 0 }: Blast) =>
  take(seconds)
    .noise({ keep: 'low', hz: [bright, bright / 4, bright / 12, 200], at, loud: [1, 0.6, 0.32, 0.14, 0.04, 0] })
    .tone({ hz: [deep * 2, deep, deep * 0.7, deep * 0.6], at, loud: [1, 0.8, 0.4, 0.15, 0] });

/** Splinters: short pings at random heights, many at first, then single ones. */
function splinters(seconds: number, count: number, low: number, high: number, seed: number) {
  const random = new Noise(seed);
  const sound = take(seconds);
  for (let n = 0; n < count; n++) {
    const at = seconds * 0.75 * (n / count) ** 1.6 + random.between(0, 0.012);
    const hz = low * (high / low) ** random.between(0, 1);
    sound.note('glass', hz, { at, seconds: 0.02, loud: random.between(0.35, 0.9) * (1 - (0.5 * n) / count) });
  }
  return sound;
}

const rumble = (seconds: number, loud: Curve, seed = 3) =>
  take(seconds)
    .noise({ keep: 'low', hz: [160, 120, 90], loud, seed })
    .noise({ keep: 'low', hz: 60, sharp: 2, loud, seed: seed + 1 });

export const blows = {
  asHit: () => blow({ seconds: 0.18, crack: 2800 }),
  /** One's own heart is hit: the same blow, and it stings. */
  asHurt: () =>
    blow({ seconds: 0.24, from: 320, to: 70, crack: 3200, dust: 0.9 })
      .tone({ shape: 'thin', hz: [1240, 310], seconds: 0.18, loud: [0.9, 0.7, 0.2, 0] })
      .noise({ hz: [3400, 1700], seconds: 0.05, loud: [0.8, 0] })
      .drive(2.6),
  asStrike: () => blow({ seconds: 0.3, from: 320, to: 45, crack: 3600, dust: 0.9 }).drive(2),
  /** A gigantic strike. */
  asSuperstrike: () =>
    blow({ seconds: 1.5, from: 420, to: 34, crack: 5200, dust: 1 })
      .mix(blast({ seconds: 1.4 }), { loud: 0.8 })
      .note('anvil', 180, { loud: 0.5 })
      .drive(1.6),
  /** A glove: leather slaps, and nothing rings. */
  asPunch1: () =>
    take(0.16)
      .noise({ hz: [1500, 700, 400], sharp: 1.3, seconds: 0.1, loud: [1, 0.5, 0.15, 0] })
      .tone({ shape: 'triangle', hz: [620, 210, 110], loud: struckOnce })
      .drive(2.2),
  /** The other glove: the air first, then everything behind it. */
  asPunch2: () =>
    take(0.34)
      .noise({ hz: [500, 1700], sharp: 1.4, seconds: 0.06, loud: [0.2, 0.5] })
      .mix(blow({ seconds: 0.28, from: 170, to: 42, crack: 1500, dust: 1 }), { at: 0.05 })
      .noise({ hz: [1100, 350], at: 0.05, seconds: 0.16, loud: [0.9, 0.4, 0.1, 0] })
      .drive(1.8),
  /** Heel and sole, on wood. */
  asKick: () => {
    const wood = take(0.12)
      .tone({ shape: 'triangle', hz: [410, 300], loud: struckOnce })
      .tone({ hz: [760, 640], seconds: 0.04, loud: [0.5, 0] });
    return take(0.24)
      .mix(wood, { loud: 0.7 })
      .mix(wood, { at: 0.035 })
      .tone({ hz: [150, 62], at: 0.035, loud: [0.9, 0.5, 0.2, 0] })
      .drive(1.6);
  },
  /** One footstep, of a child who has learned to walk softly: a sole on stone, with a grain of sand under it. */
  asStep: () =>
    take(0.09)
      .tone({ hz: [170, 95], loud: [0.6, 0.3, 0.1, 0] })
      .tone({ shape: 'triangle', hz: [640, 460], seconds: 0.035, loud: [0.7, 0.3, 0] })
      .noise({ hz: [1000, 600], seconds: 0.03, loud: [0.6, 0.2, 0] })
      .noise({ hz: 2600, sharp: 1.5, at: 0.022, seconds: 0.03, loud: [0.5, 0.2, 0] })
      .drive(2),
  /** A foot in armor: the plates follow it. */
  asStomp: () => {
    const steps = blow({ seconds: 0.22, from: 130, to: 55, crack: 700, dust: 0.8 });
    for (const [n, hz] of [620, 930, 780].entries())
      steps.note('anvil', hz, { at: 0.012 + n * 0.034, loud: 0.5 - n * 0.13, seconds: 0.02 });
    return steps;
  },
  /** Somebody comes down, and dust goes up. */
  asLanding: () =>
    take(0.4)
      .tone({ hz: [120, 60, 40, 38], loud: struckOnce })
      .tone({ shape: 'triangle', hz: [300, 190], seconds: 0.06, loud: [0.5, 0.2, 0] })
      .noise({ hz: [500, 1300, 800], sharp: 0.8, loud: [0.2, 0.55, 0.3, 0.12, 0.04, 0] })
      .drive(1.6),
  asImpact: () =>
    blow({ seconds: 1.3, from: 210, to: 32, crack: 1700, dust: 1 })
      .mix(rumble(1.2, [0.8, 0.5, 0.25, 0.1, 0]), { loud: 0.9 })
      .room(1.6, 0.25),
  /** Iron comes nearer, one weight at a time. */
  asMetapproach: () =>
    blow({ seconds: 0.5, from: 110, to: 40, crack: 500 })
      .note('anvil', 147, { loud: 0.4, seconds: 0.1 })
      .room(0.7, 0.2),
  /** Two knuckles; and whoever it is will wait. */
  asKnock: () => {
    const knuckle = take(0.16)
      .tone({ hz: [330, 230], loud: struckOnce })
      .noise({ hz: 1400, sharp: 2, seconds: 0.02, loud: [0.8, 0] });
    return take(0.8).mix(knuckle).mix(knuckle, { at: 0.17, loud: 0.8 }).mix(knuckle, { at: 0.36 }).room(0.5, 0.15);
  },
  /** A pan, and the head that it met. */
  asFrypan: () =>
    blow({ seconds: 1, from: 240, crack: 2600 })
      .note('anvil', 466, { seconds: 0.3 })
      .note('bell', 932, { loud: 0.6, seconds: 0.05 })
      .drive(2.2),
  /** An attack hits one of several bars. */
  asMultitarget: () =>
    take(0.22)
      .tone({ shape: 'square', hz: 784, seconds: 0.045, loud: [0.6, 0.4] })
      .tone({ shape: 'square', hz: 1175, at: 0.045, seconds: 0.08, loud: [0.6, 0.25, 0] })
      .filter('low', 4200)
      .mix(blow({ seconds: 0.2, crack: 2400 }), { loud: 0.7 }),
  /** The whole room rattles. */
  asShake: () => {
    const rattle = take(0.7);
    for (let n = 0; n < 9; n++)
      rattle.mix(blow({ seconds: 0.12, from: 110, to: 60, crack: 420 }), { at: n * 0.055, loud: 1 - n * 0.1 });
    return rattle.mix(rumble(0.7, pushed), { loud: 0.7 });
  },

  asBomb: () => blast({ seconds: 0.7, bright: 5200 }),
  /** A deep explosion. It draws breath for a fifth of a second, which most scenes leave out. */
  asBoom: () =>
    blast({ seconds: 2.4, bright: 3000, deep: 52, at: 0.2 })
      .noise({ keep: 'low', hz: [120, 500], seconds: 0.2, loud: [0, 0.25] })
      .drive(1.6)
      .room(1.8, 0.25),
  asBurst: () => blast({ seconds: 0.22, bright: 6000, deep: 120 }),
  asGunshot: () => blast({ seconds: 0.32, bright: 8000, deep: 110 }).noise({ hz: 3000, seconds: 0.02 }).drive(2),
  /** A shot of the yellow heart, eight times a second. */
  asHeartshot: () =>
    take(0.12)
      .tone({ shape: 'square', hz: [1500, 380], loud: [1, 0.6, 0.2, 0] })
      .noise({ hz: 4200, seconds: 0.02, loud: [0.5, 0] })
      .filter('low', 6000),
  /** Zimble takes everything from everybody. It goes on for as long as there is something left. */
  asDestroyed: () => {
    const random = new Noise(91);
    const fall = rumble(13, 1, 17).noise({ keep: 'low', hz: [260, 420, 240, 520, 300, 260], loud: 0.5, seed: 23 });
    for (let at = 0.2; at < 12; at += random.between(0.25, 0.9))
      fall.mix(blast({ seconds: 0.8, bright: 1600, deep: 55 }), { at, loud: random.between(0.15, 0.5) });
    return fall.loop(1);
  },
  asLightningstrike: () =>
    blast({ seconds: 1.4, bright: 9000, deep: 60 })
      .tone({
        shape: 'saw',
        hz: [2400, 300, 120],
        seconds: 0.25,
        loud: [1, 0.5, 0],
        jump: { semitones: 12, every: 0.006 },
      })
      .drive(1.8)
      .room(1.6, 0.25),

  /** A heart cracks; heard again when it mends. */
  asBreak: () =>
    take(0.3)
      .noise({ hz: 3400, sharp: 2, seconds: 0.02, loud: [1, 0] })
      .note('glass', 1480, { loud: 0.7 })
      .note('glass', 987, { at: 0.03, loud: 0.8 })
      .tone({ hz: [400, 190], seconds: 0.07, loud: [0.7, 0] }),
  asShatter: () => splinters(0.9, 16, 1100, 5200, 5).noise({ hz: [6200, 2400], seconds: 0.1, loud: [1, 0.3, 0] }),
  asGlassbreak: () => splinters(1.1, 20, 1700, 7400, 11).noise({ hz: [7400, 4200], seconds: 0.14, loud: [1, 0.4, 0] }),
  /** The field round the outpost cracks, after a hundred years. */
  asAbreak1: () =>
    splinters(2.2, 9, 500, 2600, 21)
      .mix(blast({ seconds: 1.2, bright: 2600, deep: 48 }), { loud: 0.9 })
      .noise({ hz: [5200, 1200], seconds: 0.12, loud: [1, 0.3, 0] })
      .room(2.4, 0.35),
  /** The field falls apart. */
  asAbreak2: () =>
    splinters(3.6, 34, 420, 5600, 33)
      .mix(blast({ seconds: 3, bright: 4200, deep: 40 }))
      .mix(splinters(2, 14, 900, 4000, 55), { at: 0.5, loud: 0.7 })
      .room(3, 0.4),
};
