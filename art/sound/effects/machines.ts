// Machines that run, and doors that open for those who ask.
import { Noise } from '../synth/noise';
import { type Curve, passing, pushed, struckOnce, take } from './take';

interface Hum {
  seconds: number;
  hz: readonly number[];
  top?: number;
  wobble?: number;
}

/**
 * A hum of saws. All pitches fit into the loop a whole number of times, so it closes by itself.
 */
function hum({ seconds, hz, top = 900, wobble = 0 }: Hum) {
  const sound = take(seconds + 0.5);
  for (const pitch of hz)
    sound.tone({
      shape: 'saw',
      hz: Math.round(pitch * seconds) / seconds,
      vibrato: [wobble, Math.round(seconds / 2) / seconds],
    });
  return sound.filter('low', top, 1);
}

const scrape = (seconds: number, hz: Curve, loud: Curve = pushed) =>
  take(seconds).noise({ hz, sharp: 1.6, loud }).noise({ keep: 'low', hz: 300, loud, seed: 5 });
const latch = (hz = 700) =>
  take(0.12)
    .note('anvil', hz, { seconds: 0.02, loud: 0.4 })
    .noise({ hz: 2600, sharp: 2, seconds: 0.015, loud: [0.5, 0] });

export const machines = {
  /** A calculating machine with an opinion on every digit. */
  asComputer: () => {
    const random = new Noise(47);
    const desk = hum({ seconds: 12, hz: [110, 165], top: 420 }).shape(0.25);
    for (let step = 0; step < 96; step++)
      if (random.next() > -0.35) {
        const hz = [523, 587, 698, 784, 1047, 1175][Math.floor(random.between(0, 6))];
        desk.tone({ shape: 'square', hz, at: step * 0.125, seconds: 0.07, loud: [0.5, 0.35, 0] });
      }
    return desk.filter('low', 4200).loop(0.5, 'hum');
  },
  /** A deep rumble, bent up and down as danger grows. */
  asDeeploop2: () =>
    hum({ seconds: 8, hz: [55, 82.5, 41.25], top: 260, wobble: 20 })
      .noise({ keep: 'low', hz: 140, loud: 0.9 })
      .loop(0.5, 'hum'),
  asJetpack: () =>
    hum({ seconds: 4, hz: [82.5, 110, 123.5], top: 1500, wobble: 15 })
      .noise({ hz: [900, 1150, 850, 1100, 900], sharp: 0.7, loud: 2.2 })
      .loop(0.5, 'hum'),
  asRotate: () => {
    const drum = hum({ seconds: 6, hz: [55, 110, 138.5], top: 800, wobble: 30 });
    for (let at = 0; at < 6.5; at += 0.25) drum.noise({ hz: 1600, sharp: 3, at, seconds: 0.03, loud: [1.6, 0] });
    return drum.loop(0.5, 'hum');
  },
  /** Between the stars: as loud as a house, and played very softly. */
  asWarpSpeed: () =>
    hum({ seconds: 6, hz: [55, 82.5, 110.5], top: 1100, wobble: 25 })
      .noise({ hz: [700, 1600, 700], sharp: 0.8, loud: 1.6 })
      .loop(0.5, 'hum'),
  /** The candle on Vexalon's cake burns down like a fuse. It loops. */
  asBad: () =>
    hum({ seconds: 2, hz: [110, 116.5, 155.5], top: 1400, wobble: 40 })
      .shape([0.8, 1, 0.8, 1, 0.8])
      .loop(0.5, 'hum'),
  /** Television in the next room: voices without words, and people who laugh at them. */
  asTv: () => {
    const random = new Noise(83);
    const room = take(12.5).noise({ hz: 1800, sharp: 0.5, loud: 0.05 });
    for (let at = 0.1; at < 11.6; at += random.between(0.12, 0.34)) {
      const deep = Math.floor(at / 2.6) % 2 ? 128 : 205;
      const hz = deep * random.between(0.85, 1.3);
      room.tone({
        shape: 'saw',
        hz: [hz, hz * random.between(0.85, 1.15)],
        at,
        seconds: random.between(0.09, 0.2),
        loud: [0, 1, 0.8, 0],
        mouth: [random.between(350, 800), random.between(900, 2100)],
      });
    }
    for (const at of [4.9, 10.1])
      room.noise({ hz: [900, 1300, 1000], sharp: 0.8, at, seconds: 1.3, loud: [0, 0.5, 0.35, 0.4, 0.15, 0], gate: 9 });
    return room.filter('band', 1100, 0.5).loop(0.5);
  },
  asElevator: () =>
    hum({ seconds: 3, hz: [55, 82.5, 110], top: 700, wobble: 25 })
      .noise({ keep: 'low', hz: 380, loud: 0.8 })
      .shape([0.1, 0.5, 0.8, 1, 0.15, 0]),
  /** A long ride in a lift: eighteen seconds. */
  asLongElevator: () =>
    hum({ seconds: 18.1, hz: [55, 82.5, 110], top: 760, wobble: 25 })
      .noise({ keep: 'low', hz: [260, 420], loud: 0.8 })
      .shape([0.05, 0.25, 0.4, 0.5, 0.6, 0.7, 0.78, 0.85, 0.92, 0.97, 1, 0.5, 0]),
  /** Tessop tinkers and hammers. */
  asTessopfix: () => {
    const bench = take(3.4);
    const tap = take(0.14)
      .note('anvil', 880, { seconds: 0.02 })
      .tone({ hz: [300, 180], loud: struckOnce });
    const turn = take(0.4);
    for (let n = 0; n < 7; n++) turn.noise({ hz: 2400 + n * 120, sharp: 4, at: n * 0.05, seconds: 0.02, loud: [1, 0] });
    for (const at of [0, 0.18, 0.36, 1.4, 1.58, 1.66, 2.5]) bench.mix(tap, { at, loud: at > 2.4 ? 1 : 0.8 });
    for (const at of [0.72, 1.95]) bench.mix(turn, { at, loud: 0.9 });
    return bench
      .tone({ hz: [900, 300], at: 2.75, seconds: 0.35, loud: [0.6, 0.3, 0], vibrato: [200, 20] })
      .room(0.6, 0.15);
  },

  asDoor: () =>
    take(0.6)
      .mix(latch())
      .mix(scrape(0.4, [500, 900, 700]), { at: 0.08, loud: 0.7 })
      .drum('thud', { at: 0.4, loud: 0.5 })
      .drive(2.5),
  asDoorClose: () =>
    take(0.55)
      .mix(scrape(0.2, [900, 500]), { loud: 0.5 })
      .drum('thud', { at: 0.17 })
      .mix(latch(520), { at: 0.19, loud: 0.9 })
      .room(0.5, 0.15)
      .drive(2.5),
  /** Bolts slide back. */
  asRetract: () =>
    take(0.6)
      .mix(latch(440))
      .mix(scrape(0.38, [700, 1700, 1200]), { at: 0.05 })
      .mix(latch(330), { at: 0.42, loud: 0.9 })
      .drum('thud', { at: 0.42, loud: 0.7 })
      .drive(2.5),
  /** A floor, a bridge, a way: it takes its time. */
  asPathway: () =>
    take(1.3)
      .mix(scrape(1, [240, 420, 360, 300], [0.3, 1, 0.9, 0.9, 0.5, 0]))
      .drum('floor', { at: 0.92 })
      .mix(latch(220), { at: 0.92, loud: 0.8 })
      .room(0.9, 0.2)
      .drive(2.5),
  /** A storage box opens. Ten semitones lower it tells that a memory is done. */
  asDimbox: () =>
    take(0.9)
      .mix(latch(), { loud: 0.4 })
      .tone({ shape: 'triangle', hz: [392, 392, 587, 784], at: 0.1, loud: [0.8, 1, 0.6, 0.25, 0] })
      .note('glass', 1568, { at: 0.16, loud: 0.4 })
      .noise({ hz: [1200, 4200], at: 0.1, sharp: 3, loud: passing }),
};
