// Long legs come down across the box. Whoever shoots at one makes it kick, and gets past.
import { bwsp } from '#content/common';
import { box } from '#framework';
import { vxb } from '../kit';
import type { Side } from '../kit/thrown';
import { type Piece, repeat, row } from './score';

const bar = (side: Side) => vxb.sideleg({ offset: -60, pace: 0.6, side, speed: 2, ticks: 25, width: 75 });

/** A wall of boxes. One of them gives way. */
const wall = (door: number) =>
  row(8, 15).map((at, place) =>
    place === door ? vxb.hopbox(at, { speed: 2, sway: 1 }) : vxb.fodder(at, { blastable: true, speed: 2, sway: 1 }),
  );

export const kicks: Piece = {
  width: 80,
  *score() {
    yield* repeat(2, 300, () => [bar(-1)]);
    yield 1200;
    yield* wall(5);
    yield 1200;
    yield* repeat(2, 300, () => [bar(1)]);
    yield 1200;
    yield* wall(2);
  },
};

/** The legs are faster, and boxes wait where they leave room. */
export const kicksHard: Piece = {
  width: 120,
  *score() {
    yield* repeat(4, 1000, function* (index) {
      const side = index % 2 ? 1 : -1;
      yield* repeat(2, 366, function* () {
        yield vxb.sideleg({ offset: -30, pace: 1, side, speed: 3, ticks: 25, width: 40 });
        yield 133;
        for (const distance of [24, 8])
          yield vxb.fodder(bwsp(box.x - side * (box.sx / 2 - distance)), { blastable: true, speed: 3, sway: 0 });
      });
    });
  },
};
