// Zimble's five boxes of toys. Each is played through with a heart of another color.
import { music } from '#assets';
import type { KintarAsset } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarMath } from '#engine/core';
import { type hyper, twAssets4, twAssets6, twAssets8, twAssets10, twAssets12 } from '../../../battles';
import type { Place, ToyOptions } from './toy';

/**
 * Taken from the tints themselves, so a box can't name a color that has no tint.
 */
type Color = keyof typeof hyper.tints;

export interface ToyBox {
  color: Color;
  /** Gives the heart's color at each time, in a box where it changes. */
  change?: (ticks: number) => Color;
  song: KintarDaemon;
  assets: KintarAsset;
  /** How far it is from one end to the other. */
  width: number;
  start: Place;
  goal: Place;
  /** The places at which the moment is saved. */
  flags: readonly Place[];
  /**
   * Their places are worked out from the ticks alone and nothing is remembered between calls, so
   * the same tick gives the same picture again.
   */
  toys: readonly ToyOptions[];
  /** Whether the heart can fall out of the box. */
  open?: boolean;
}

/** Swings from -1 to 1. */
const swing = (ticks: number, period: number, phase = 0) => KintarMath.sin(Math.round((ticks / period + phase) * 360));
/** Comes in on the right, leaves on the left and comes again. */
const pass = (ticks: number, speed: number, width: number, phase: number) => {
  // The way reaches 100 beyond each end, so that the jump back from left to right happens outside
  // the box.
  const way = width + 200;
  // With a width of 760 the way is 960: at phase 0 it starts at x 860 and falls towards -100, and
  // at speed 1.6 it comes again after 600 ticks. A phase of 0.35 puts it 336 farther along at the
  // start, at x 524.
  return way - 100 - ((speed * ticks + phase * way) % way);
};

const hook = (x: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleJusant',
  // Hangs from just above the top edge and turns by up to 44 to either side; at phase 0 it is
  // farthest out after 21 ticks, a quarter of the period.
  at: ticks => ({ x, y: -6, turn: 44 * swing(ticks, 84, phase) }),
  deed: 'hurts',
  rope: 70,
  size: { x: 16, y: 86 },
});
const ladle = (x: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleSpoon',
  // Goes 50 to either side of its x. The phases given below are 0, 0.5 and 1, so the outer two
  // move together and the middle one against them.
  at: ticks => ({ x: x + 50 * swing(ticks, 110, phase), y: 205 }),
  deed: 'hurts',
  size: { x: 66, y: 26 },
});

const column = (x: number): ToyOptions => ({
  picture: 'ibcZimbleStanleycolumn',
  at: () => ({ x, y: 120 }),
  deed: 'blocks',
  size: { x: 20, y: 220 },
  stack: 2,
});
const reel = (y: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleItssobad',
  // The tilt takes no phase, so all reels tilt together, while their heights and their ways across
  // differ.
  at: ticks => ({ x: pass(ticks, 1.6, 760, phase), y: y + 8 * swing(ticks, 60, phase), turn: 8 * swing(ticks, 90) }),
  deed: 'hurts',
  size: { x: 112, y: 22 },
});

const slab = (x: number, y: number, rise = 0): ToyOptions => ({
  picture: 'ibcZimbleGeoplatform',
  // Without a rise it stands still. A slab at 190 with a rise of 12 goes between 178 and 202, and
  // all that move do so in step, as they share one period and have no phase.
  at: ticks => ({ x, y: y + rise * swing(ticks, 120) }),
  deed: 'carries',
  size: { x: 70, y: 14 },
});
const hexagon = (x: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleGeodash',
  // The absolute value makes two bounces out of one swing, so each takes 85 ticks. It goes from y
  // 250 up to 60 and back; a phase of 0.25 starts it at the top.
  at: ticks => ({ x, y: 250 - 190 * Math.abs(swing(ticks, 170, phase)), turn: 4 * ticks }),
  deed: 'hurts',
  size: { x: 26, y: 26 },
});

const pipe = (lane: number, speed: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleBrastelow',
  // Lanes are 20 apart, so lane 2 runs at y 40 and lane 10 at 200. The 860 is the width of the
  // purple box written out again: whoever changes one has to change the other.
  at: ticks => ({ x: pass(ticks, speed, 860, phase), y: 20 * lane, turn: -2 * ticks }),
  deed: 'hurts',
  size: { x: 34, y: 34 },
});
const pad = (x: number, phase: number): ToyOptions => ({
  picture: 'ibcZimblePadd',
  // Sweeps between y 24 and 216, nearly the whole height, in 130 ticks.
  at: ticks => ({ x, y: 120 + 96 * swing(ticks, 130, phase) }),
  deed: 'hurts',
  size: { x: 32, y: 14 },
});

/** The parade goes for so long, and stands for so long. */
const PARADE = { go: 66, stand: 34 };
/**
 * A lap has 100 ticks: 0 to 65 go and 66 to 99 stand.
 */
const isOnTheMarch = (ticks: number) => ticks % (PARADE.go + PARADE.stand) < PARADE.go;
/** How long it has gone by then: while the heart has to stand, everything does. */
const march = (ticks: number) => {
  const lap = PARADE.go + PARADE.stand;
  // Whole laps count 66 each, and the current one counts no more than that. Tick 80 gives 66, as
  // does every tick from 66 to 100; tick 150 gives 66 + 50 = 116.
  return PARADE.go * Math.floor(ticks / lap) + Math.min(ticks % lap, PARADE.go);
};

const baton = (x: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleBeatsaber',
  // Turning by `march` instead of the ticks makes it stop and go on from the same angle, without a
  // jump. One lap turns it by 105.6.
  at: ticks => ({ x, y: 120, turn: 1.6 * march(ticks) + 360 * phase }),
  deed: 'hurts',
  size: { x: 10, y: 176 },
  stack: 2,
});
const strap = (x: number, y: number, phase: number): ToyOptions => ({
  picture: 'ibcZimbleRestraint',
  // The period counts marched ticks: the first swing needs 100 of them, which are reached at tick
  // 134.
  at: ticks => ({ x: x + 30 * swing(march(ticks), 100, phase), y }),
  deed: 'hurts',
  size: { x: 80, y: 12 },
});
const decoration = (picture: ToyOptions['picture'], x: number, y: number): ToyOptions => ({
  picture,
  at: () => ({ x, y }),
  deed: 'shows',
  size: { x: 1, y: 1 },
});

/** From one end to the other at the same height, past some flags. */
const across = (width: number, y: number, ...flags: (readonly [x: number, y: number])[]) => ({
  width,
  start: { x: 40, y },
  goal: { x: width - 40, y },
  flags: flags.map(([x, y]) => ({ x, y })),
});

/**
 * The x of every toy is written for the width of its own box and doesn't follow when that changes.
 * `across` sets start and goal 40 from the ends, at 40 and 800 for a width of 840; the blue box
 * writes out its places because its goal lies higher than its start.
 */
export const toyBoxes: readonly ToyBox[] = [
  {
    color: 'cyan',
    song: music.sng2,
    assets: twAssets4,
    ...across(840, 150, [300, 150], [560, 150]),
    toys: [
      ...[120, 200, 380, 460, 640, 720].map((x, index) => hook(x, index / 3)),
      ...[160, 420, 680].map((x, index) => ladle(x, index / 2)),
    ],
  },
  {
    color: 'orange',
    song: music.sng4,
    assets: twAssets6,
    ...across(720, 120, [260, 140], [470, 140]),
    toys: [
      ...[260, 470, 680].map(x => decoration('ibcZimbleStanleyparable', x, 120)),
      ...[150, 365, 575].map(column),
      reel(48, 0),
      reel(196, 0.35),
      reel(84, 0.7),
    ],
  },
  {
    color: 'blue',
    song: music.sng6,
    assets: twAssets8,
    width: 800,
    start: { x: 45, y: 150 },
    goal: { x: 752, y: 120 },
    flags: [
      { x: 325, y: 158 },
      { x: 520, y: 138 },
    ],
    toys: [
      decoration('ibcZimbleShoes', 45, 60),
      slab(45, 190),
      slab(140, 178),
      slab(232, 190, 12),
      slab(325, 182),
      slab(422, 172, 14),
      slab(520, 162),
      slab(615, 176, 16),
      slab(705, 166),
      slab(770, 150),
      hexagon(186, 0),
      hexagon(374, 0.25),
      hexagon(568, 0.1),
      hexagon(660, 0.35),
    ],
    open: true,
  },
  {
    color: 'purple',
    song: music.sng8,
    assets: twAssets10,
    ...across(860, 120, [310, 100], [580, 140]),
    toys: [
      ...[2, 4, 6, 8, 10].map((lane, index) => pipe(lane, 1.6 + 0.3 * (index % 3), index * 0.21)),
      ...[170, 440, 700].map((x, index) => pad(x, index / 3)),
    ],
  },
  {
    color: 'red',
    // Asks the same function that the parade's laps are built on, so the heart turns green in the
    // very tick in which batons and straps stop, 66, and red again at 100.
    change: ticks => (isOnTheMarch(ticks) ? 'red' : 'green'),
    song: music.sng10,
    assets: twAssets12,
    ...across(760, 120, [275, 120], [505, 120]),
    toys: [
      ...[160, 390, 620].map(x => decoration('ibcZimbleNotebar', x, 30)),
      ...[275, 505].map(x => decoration('ibcZimbleXylo', x, 40)),
      ...[160, 390, 620].map((x, index) => baton(x, index / 3)),
      strap(275, 190, 0),
      strap(505, 70, 0.5),
    ],
  },
];
