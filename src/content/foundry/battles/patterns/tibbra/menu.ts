// What Tibbra serves when. An order is its kind (spider, croissant, donut), its line and the side it comes from; behind
// that a donut's first way (v down, ^ up) and a pace other than the usual 5. Orders in a row come at once; a number is
// a wait.
import { KintarMath } from '#engine/core';
import { type Climbers, climbing } from './chase';
import { type Dish, menu } from './pastries';

const times = (count: number, orders: string) => Array<string>(count).fill(orders).join(' ');

const gate = 'S0R S0L S2R S2L';
const stairs = 'C0R C0L 450 C1R C1L 450 C2R C2L';
const crossing = 'D1Rv3 D1R^3';

export const courses: Readonly<Record<number, string>> = {
  1: `${times(3, `${gate} 650`)} S0R 250 S1R 250 S2R 250 S1R 250 S0R 650 S2L 250 S1L 250 S0L 250 S1L 250 S2L`,
  2: `${times(2, 'S1R 150 S2R 250 S0R 150 S1R 650')} 200 ${times(2, 'S0R4 S2R4 250 S1L4 250')} S0R4 S2R4 250 S1L4`,
  4: `${stairs} 1650 ${times(2, 'S1R 350 S0R S2R 350')} S1R`,
  5: `${times(3, `${gate} 450 C1R C1L 1650`)} ${gate}`,
  6: 'C0R C2R 850 C1R C2R 1650 S0R 250 S1R 250 S0R S2R 1250 C0L C2L 850 C0L C1L 1650 S2L 250 S1L 250 S0L S2L',
  8: `D0Rv3 D2R^3 650 S1R S1L 350 ${gate} 350 S1R S1L 650 ${crossing} 650 D1Lv3 D1L^3 850 ${times(2, `S1R S1L 350 ${gate} 350`)} 300 D0Lv3 D2L^3`,
  9: `D0Rv3 650 D1Rv3 650 D2R^3 650 D1R^3 650 D0Rv3 650 D1Rv3 850 ${stairs} 1250 ${crossing} 1250 C0R C2R 850 ${crossing} 1250 C0L C2L`,
  10: `C0R C0L C2R C2L 650 S1L 350 S1L 850 ${crossing} 650 D1Lv3 D1L^3 350 S2L S2R 450 S1L S1R 450 ${gate} 450 S1L S1R 1050 ${times(2, 'S1L6 350 S0L6 350 S1R6 350 S2R6 350')} D0Lv3 D2L^3 850 D0Rv3 D2R^3 850 D0Lv3 D2L^3 1250 C0R C0L C2R C2L 650 C1R C1L 1250 C1R C1L 650 C0R C0L C2R C2L`,
};

/** A game that ends in a chase. */
interface Game {
  /** Who comes along the lines while the heart climbs, and for how long it has to. */
  who: Climbers;
  climb: number;
  /** What is served before that, one after the other, with waits that grow shorter. */
  orders: readonly string[];
  waits: readonly [first: number, last: number];
}

export const games: Readonly<Record<number, Game>> = {
  3: { who: climbing.spiders, climb: 12000, orders: ['S1L', 'S0L S2L'], waits: [450, 250] },
  7: { who: climbing.croissants, climb: 12000, orders: ['C1R', 'C0L C2L', 'C1L', 'C0R C2R'], waits: [1250, 1000] },
  11: { who: climbing.both, climb: 16000, orders: ['D0Rv3', 'D1Lv3', 'D2R^3', 'D1L^3'], waits: [550, 350] },
};

/** What there is to serve with. Waits are longer, and what runs along a line is slower, the gentler Tibbra is. */
export type Kitchen = [
  serve: (dish: Dish, line: number, side?: number, pace?: number, bounce?: number) => Promise<void>,
  wait: (ms: number) => Promise<void>,
  chase: (who: Climbers, ms: number, climb: number, serve: () => unknown) => Promise<void>,
];

const dishes = { S: menu.spider, C: menu.croissant, D: menu.donut } as const;
const ORDER = /^([SCD])([0-2])([RL])([v^]?)(\d?)$/;

export async function serveAll([serve, wait]: Kitchen, orders: string): Promise<void> {
  for (const order of orders.split(' ')) {
    if (!Number.isNaN(Number(order))) {
      await wait(Number(order));
      continue;
    }
    const [, dish, line, side, way, pace] = ORDER.exec(order)!;
    const bounce = { v: 1, '^': -1 }[way];
    void serve(
      dishes[dish as keyof typeof dishes],
      Number(line),
      side === 'R' ? 1 : -1,
      Number(pace) || undefined,
      bounce,
    );
  }
}

/** Milliseconds of serving before the chase, at normal speed. */
const SERVED = 7500;

export async function serveFaster(kitchen: Kitchen, { orders, waits }: Game): Promise<void> {
  const [, wait] = kitchen;
  for (let served = 0, time = 0; time < SERVED; served++) {
    void serveAll(kitchen, orders[served % orders.length]);
    const ms = KintarMath.remap(time / SERVED, ...waits);
    await wait(ms);
    time += ms;
  }
}
