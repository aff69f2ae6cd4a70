// What follows what when spears are thrown.
import type { WeightedTable } from '#engine/core';
import { rng } from '#game/core';
import { helmetneth, helmetnethAttack } from '../../story/helmet';
import { isKillingRoute } from '../../story/run';
import { nrtDirs, type SpearSide } from './cage';
import type { SpearColor } from './spear';

/** Picks one of the values. To repeat one makes it likelier. */
export const nrtPicker = <Value>(...values: Value[]): Value => values[rng.attack.int(values.length)];

/** The damage of a spear, by a difficulty from 0 to 1. */
export function nrtDamage(difficulty: number): number {
  if (helmetneth()) return 7;
  return isKillingRoute() ? 8 : 1 + Math.round(5 * difficulty);
}

export type SpearThrow = (color: SpearColor, side: SpearSide, speed: number, damage: number) => Promise<unknown>;

/** One step of a chain: it throws, waits, and tells what may follow. */
export type SpearStep = (
  wait: (ms: number) => Promise<unknown>,
  spawn: SpearThrow,
  difficulty: number,
) => Promise<WeightedTable<SpearKey>>;

export type SpearKey =
  | 'b'
  | 'bSU'
  | 'bSR'
  | 'bSL'
  | 'bSD'
  | 'bpbb'
  | 'bppbb'
  | 'y'
  | 'ySU'
  | 'ySR'
  | 'ySL'
  | 'ySD'
  | 'gH'
  | 'gV'
  | 'g2b'
  | 'g2y'
  | 'y2gH'
  | 'y2gV'
  | 'sl'
  | 'fa'
  | 'bH'
  | 'bV'
  | 'bF'
  | 'bFX';

type Next = (difficulty: number) => WeightedTable<SpearKey>;

const anywhere = () => nrtPicker(...nrtDirs);
const pace = () => nrtPicker(4, 4, 4, 4.25, 4.25);
const pause = () => nrtPicker(350, 450, 450, 450);

interface Plan {
  color: SpearColor;
  sides?: readonly SpearSide[];
  speed?: () => number;
  wait?: () => number;
  next: Next;
}

/** Throws one spear. The random numbers are drawn in this order: side, speed, pause. */
const single =
  ({ color, next, sides = nrtDirs, speed = pace, wait = pause }: Plan): SpearStep =>
  async (rest, spawn, difficulty) => {
    const side = sides.length > 1 ? nrtPicker(...sides) : sides[0];
    void spawn(color, side, speed(), nrtDamage(difficulty));
    await rest(wait());
    return next(difficulty);
  };

/** Only a pause, so that the player can adjust to the next color. */
const breath =
  (ms: number, next: SpearKey): SpearStep =>
  async rest => {
    await rest(ms);
    return [[next, 1]];
  };

/** Throws a blue spear from one side. The next one probably comes from another side. */
const blueFrom = (side: SpearSide, same: SpearKey, others: [SpearKey, SpearKey]): SpearStep =>
  single({
    color: 'blue',
    sides: [side],
    next: d => [
      ['b', 3 + 2 * d],
      [same, 3 - 2 * d],
      [others[0], 6],
      [others[1], 6],
    ],
  });

const yellowFrom = (side: SpearSide, same: SpearKey, others: [SpearKey, SpearKey]): SpearStep =>
  single({
    color: 'yellow',
    sides: [side],
    wait: () => nrtPicker(650, 750, 750, 750),
    next: d => [
      ['y', 3 + 2 * d],
      [same, 2 - d],
      [others[0], 5],
      [others[1], 5],
    ],
  });

/** Purple spears arrive after the blue ones that were thrown with them. */
const delayed =
  (pairs: number, singles: number, end: number): SpearStep =>
  async (rest, spawn, difficulty) => {
    const damage = nrtDamage(difficulty);
    for (let pair = 0; pair < pairs; pair++) {
      const late = anywhere();
      void spawn('purple', late, 4, damage);
      void spawn('blue', nrtPicker(...nrtDirs.filter(side => side !== late)), 4, damage);
      await rest(nrtPicker(450, 450, 450, 450, 350));
    }
    for (let left = singles; left > 0; left--) {
      void spawn('blue', anywhere(), pace(), damage);
      await rest(left > 1 ? nrtPicker(350, 350, 350, 350, 450) : end);
    }
    return [
      ...(helmetnethAttack()
        ? ([
            ['b', 6],
            ['y', 3],
          ] as const)
        : ([['b', 9]] as const)),
      ['gH', 1 + 2 * difficulty],
      ['gV', 1 + 2 * difficulty],
    ];
  };

const hurry = () => nrtPicker(500, 500, 500, 500, 500, 500, 450, 450, 400);
const brisk = () => nrtPicker(4, 4.25, 4.25, 4.5);
const level = ['left', 'right'] as const;
const upright = ['up', 'down'] as const;

/** The steps by their keys: b for blue, y for yellow, p for purple and g for green spears. */
export const nrtPatterns: Readonly<Record<SpearKey, SpearStep>> = {
  b: single({
    color: 'blue',
    next: d => [
      ...(helmetnethAttack()
        ? ([
            ['b', 2],
            ['y', 1],
          ] as const)
        : ([['b', 3]] as const)),
      ['bSU', 1],
      ['bSD', 1],
      ['bSR', 1],
      ['bSL', 1],
      ['bpbb', 1 + d],
      ['bppbb', 1 + d],
      ['gH', 1],
      ['gV', 1],
    ],
  }),
  bSU: blueFrom('up', 'bSU', ['bSR', 'bSL']),
  bSR: blueFrom('right', 'bSR', ['bSU', 'bSD']),
  bSL: blueFrom('left', 'bSL', ['bSU', 'bSD']),
  bSD: blueFrom('down', 'bSD', ['bSL', 'bSR']),
  bpbb: delayed(1, 3, 1550),
  bppbb: delayed(2, 2, 1750),
  y: single({
    color: 'yellow',
    wait: () => nrtPicker(750, 850, 850, 850),
    next: () => [
      ['y', 2],
      ['ySU', 1],
      ['ySD', 1],
      ['ySR', 1],
      ['ySL', 1],
      ['y2gH', 1],
      ['y2gV', 1],
      ['b', 1],
    ],
  }),
  ySU: yellowFrom('up', 'ySU', ['ySR', 'ySL']),
  ySR: yellowFrom('right', 'ySR', ['ySU', 'ySD']),
  ySL: yellowFrom('left', 'ySL', ['ySU', 'ySD']),
  ySD: yellowFrom('down', 'ySD', ['ySL', 'ySR']),
  gH: single({
    color: 'green',
    sides: level,
    speed: () => 4,
    next: d => [
      ['gH', 6 - 5 * d],
      ['gV', 1 + 5 * d],
      ...(helmetnethAttack()
        ? ([
            ['g2b', 8 / 3],
            ['g2y', 4 / 3],
          ] as const)
        : ([['g2b', 4]] as const)),
    ],
  }),
  gV: single({
    color: 'green',
    sides: upright,
    speed: () => 4,
    next: d => [
      ['gV', 6 - 5 * d],
      ['gH', 1 + 5 * d],
      ...(helmetnethAttack()
        ? ([
            ['g2b', 3],
            ['g2y', 1],
          ] as const)
        : ([['g2b', 4]] as const)),
    ],
  }),
  g2b: breath(850, 'b'),
  g2y: breath(850, 'y'),
  y2gH: breath(450, 'gH'),
  y2gV: breath(450, 'gV'),
  sl: single({
    color: 'blue',
    speed: () => 2,
    wait: () => nrtPicker(400, 400, 400, 400, 400, 400, 350, 350, 300),
    next: () => [['sl', 1]],
  }),
  fa: single({ color: 'blue', speed: () => 5.25, wait: hurry, next: () => [['fa', 1]] }),
  bH: single({
    color: 'blue',
    sides: level,
    speed: brisk,
    next: d => [
      ['bH', 8 - 3 * d],
      ['bV', 1 + 3 * d],
    ],
  }),
  bV: single({
    color: 'blue',
    sides: upright,
    speed: brisk,
    next: d => [
      ['bV', 8 - 3 * d],
      ['bH', 1 + 3 * d],
    ],
  }),
  /** A very slow one, and six quick ones before it arrives. */
  async bF(rest, spawn, difficulty) {
    const damage = nrtDamage(difficulty);
    const slow = spawn('blue', anywhere(), 1, damage);
    await rest(1000);
    for (let count = 0; count < 6; count++) {
      void spawn('blue', anywhere(), 4.75, damage);
      await rest(hurry());
    }
    await slow;
    return [['bFX', 1]];
  },
  bFX: async () => [['bFX', 1]],
};

/**
 * The steps that chains begin with, and their weights; `init_alt` for Nereth in armor. Those in `endb` change the
 * color, and are taken even if the chain should be over.
 */
export const nrtController = {
  init: [
    ['fa', 8],
    ['sl', 8],
    ['bF', 6],
    ['bV', 1],
    ['bH', 2],
    ['b', 8],
    ['gV', 4],
    ['gH', 2],
  ],
  init_alt: [
    ['b', 16 / 3],
    ['y', 8 / 3],
    ['gV', 3],
    ['gH', 1],
  ],
  endb: ['g2b', 'g2y', 'y2gH', 'y2gV'],
} as const satisfies { init: WeightedTable<SpearKey>; init_alt: WeightedTable<SpearKey>; endb: readonly SpearKey[] };
