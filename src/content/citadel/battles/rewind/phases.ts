// Zimble's seven rounds, each a score: every row is a voice, with the ticks at which it comes in.
import { music } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarMath } from '#engine/core';
import { hyper } from './arena';
import type { BulletKind } from './bullets';
import { LAST } from './clock';
import type { RoundColor } from './heart';

export interface Phase {
  /** What color the heart is from when on, the last change first. */
  readonly color: readonly { readonly time: number; readonly type: RoundColor }[];
  /** The music, which is heard once. */
  readonly daemon: KintarDaemon;
  readonly pattern: readonly { readonly time: number; readonly type: BulletKind }[];
  readonly duration: number;
  /** The last time at which Zimble turns time back, and how long a round can take with that. */
  readonly load_max: number;
  readonly load_max_total: number;
  /** How long Zimble waits until he does so again. */
  readonly load_next_min: number;
  readonly load_next_max: number;
  /** The times at which the moment is saved. */
  readonly save_times: readonly number[];
}

type Settings = Omit<Phase, 'color' | 'pattern' | 'save_times'> & { color: RoundColor };

/** What a script does: it moves a cursor through the round, in milliseconds, and puts things where it is. */
export type PhaseScript = (
  save: () => void,
  wait: (ms: number) => void,
  /** Gives the place of the cursor. */
  spawn: (type: BulletKind) => number,
  color: (type: RoundColor) => void,
  seek: (ms: number) => void,
) => void;

const toTicks = (ms: number) => Math.round(ms / KintarMath.FRAME);

export function hyper_build_phase({ color, ...settings }: Settings, script: PhaseScript): Phase {
  let cursor = 0;
  const save_times: number[] = [];
  const pattern: { time: number; type: BulletKind }[] = [];
  // A round begins as if its color had always been there.
  const colors = [{ time: -15, type: color }];
  script(
    () => save_times.push(cursor),
    ms => {
      cursor += toTicks(ms);
    },
    type => {
      pattern.push({ time: cursor, type });
      return Math.round(cursor * KintarMath.FRAME);
    },
    type => colors.unshift({ time: cursor, type }),
    ms => {
      cursor = toTicks(ms);
    },
  );
  return { ...settings, color: colors, pattern, save_times };
}

type Voice = readonly [name: BulletKind | RoundColor | 'save', ...ticks: number[]];

const thrice = (...ticks: number[]) => ticks.flatMap(tick => [tick, tick, tick]);

const scores: Readonly<Record<RoundColor, readonly Voice[]>> = {
  red: [
    ['save', 96, 276, 414, 606],
    [
      'sunball',
      144,
      162,
      180,
      198,
      216,
      234,
      360,
      378,
      396,
      414,
      432,
      450,
      612,
      636,
      678,
      702,
      738,
      756,
      780,
      804,
      828,
      852,
    ],
    ['sunbeam', 6, 24, 42, 60, 276, 300, 336, 480, 498, 516, 534, 552, 570, 750, 774, 798, 822, 846, 870],
    ['sunring_orange', 96, 102, 108, 360, 384, 408, 606, 612, 672, 678],
    ['sunring_blue', 432, 456, 636, 702],
  ],
  cyan: [
    ['save', 60, 192, 342, 498],
    ['sunball', 618, 624, 630, 636, 642, 648],
    ['sunbeam', 192, 252, 270, 288, 312, 684, 702, 858, 876, 894, 918],
    ['diamondbolt', 12, 60, 108, 366, 414, 726, 774],
    ['sunring_orange', 474, 486, 498, 510],
    ['sunring_blue', 192, 198, 204, 564, 570, 576],
    ['red', 180, 492, 846],
    ['cyan', 354, 672],
  ],
  orange: [
    ['save', 48, 264, 492, 690],
    ['sunball', 492, 510, 528, 846, 882],
    ['sunbeam', 132, 156],
    ['warpstar', ...thrice(12, 48, 84, 390, 426, 462, 702, 738, 756, 792)],
    ['diamondbolt', 264, 312],
    ['sunring_orange', 576, 624],
    ['sunring_blue', 180, 186, 192, 564, 612, 846, 882],
    ['red', 132, 564, 828],
    ['cyan', 240, 486],
    ['orange', 384, 678],
  ],
  blue: [
    ['save', 156, 348, 540, 672],
    ['sunball', 156, 168, 183, 195],
    ['sunbeam', 540, 564, 582],
    ['warpstar', 168, 171, 195, 198, 618, 621, 645, 648],
    ['diamondbolt', 234, 282, 678],
    ['sunring_orange', 0, 60, 360, 456, 756, 870, 876, 882, 888],
    ['sunring_blue', 594, 618, 642],
    ['platform_fixed', 0, 360, 756],
    ['platform', 24, 60, 96, 126, 396, 432, 456, 480, 510, 780, 810, 834],
    ['red', 534, 870],
    ['cyan', 234, 678],
    ['orange', 150, 606],
    ['blue', 360, 756],
  ],
  purple: [
    ['save', 72, 156, 468, 582],
    ['orbiter', 0, 6, 18, 24, 36, 72, 78, 90, 96, 108, 588, 594, 648, 654, 708, 714, 768, 774, 780, 786],
    ['sunball', 828, 846, 870, 894],
    ['sunbeam', 468, 492],
    ['warpstar', ...thrice(390, 408, 426, 534, 552)],
    ['diamondbolt', 282, 330],
    ['sunring_orange', 156],
    ['sunring_blue', 12, 84, 600, 660, 720],
    ['platform_fixed', 156],
    ['platform', 180, 210, 246],
    ['red', 462, 816],
    ['cyan', 282],
    ['orange', 390, 534],
    ['blue', 156],
    ['purple', 588],
  ],
  green: [
    ['save', 40, 172, 439, 580],
    ['rotater', -80, 58, 325, 676],
    ['orbiter', 580, 586, 640, 646],
    ['sunball', 58, 100],
    ['sunbeam', 40, 58, 76, 100, 373, 805, 817, 829, 841, 853, 865, 883, 907],
    ['warpstar', ...thrice(193, 217)],
    ['diamondbolt', 253, 301],
    ['sunring_orange', 445, 460, 505],
    ['sunring_blue', 178, 202, 592, 652, 700],
    ['platform_fixed', 460],
    ['platform', 490, 520, 556],
    ['red', 40, 811],
    ['cyan', 253],
    ['orange', 193],
    ['blue', 460],
    ['purple', 580],
    ['green', 163, 430, 781],
  ],
  yellow: [
    ['orbiter', 618, 624, 675, 681, 732, 738, 1371, 1376, 1381],
    ['shotstar', 3, 93, 129, 165, 1050, 1086, 1122, 1536],
    ['sunball', 1212, 1215, 1218, 1236, 1239, 1242],
    ['sunbeam', 879, 897, 915, 939, 963, 987, 1737, 1755, 1773, 1791, 1809, 1827, 1851],
    ['rotater', 744, 915, 1602],
    ['warpstar', ...thrice(405, 420, 435, 450, 1254, 1269)],
    ['diamondbolt', 255, 297, 339, 1299],
    ['sunring_orange', 480, 546, 1446],
    ['sunring_blue', 630, 687, 1386],
    ['platform_fixed', 480, 1446],
    ['platform', 498, 516, 546, 570, 588, 1464, 1488, 1506],
    ['red', 879, 1212, 1737],
    ['cyan', 255, 1299, 1809],
    ['orange', 405, 1254, 1791],
    ['blue', 480, 1446, 1773],
    ['purple', 618, 1371, 1827],
    ['green', 849, 1020, 1707, 1845],
    ['yellow', 1050, 1536, 1755],
  ],
};

/** Plays all voices of a score. Those that come in together do so from the top down. */
const perform =
  (score: readonly Voice[]): PhaseScript =>
  (save, _, spawn, color, seek) => {
    const notes = score.flatMap(([name, ...ticks]) => ticks.map(tick => ({ name, tick })));
    for (const { name, tick } of notes.sort((one, other) => one.tick - other.tick)) {
      seek(tick * KintarMath.FRAME);
      if (name === 'save') save();
      else if (name in hyper.tints) color(name as RoundColor);
      else spawn(name as BulletKind);
    }
  };

/** Converts groups of four beats to ticks. */
const bars = (count: number) => Math.round(hyper.div246 * count * 30);
const seconds = (count: number) => count * 30;

const songs = [music.sng1, music.sng3, music.sng5, music.sng7, music.sng9, music.sng11, music.sng13];

/** In the last round there is no way back for anybody. */
export const hyper_phases: readonly Phase[] = (Object.keys(scores) as RoundColor[]).map((color, index) => {
  const isLast = index === LAST;
  return hyper_build_phase(
    {
      color,
      daemon: songs[index],
      duration: bars(isLast ? 64 : 35),
      load_max: isLast ? 0 : bars(32),
      load_max_total: isLast ? 0 : seconds(45),
      load_next_min: isLast ? 0 : seconds(5 + 2 * index),
      load_next_max: isLast ? 0 : seconds(15 + 2 * index),
    },
    perform(scores[color]),
  );
});
