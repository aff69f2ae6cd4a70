// Long legs come down across the box. Whoever shoots at one makes it kick, and gets past.
import { bwsp } from '#content/common';
import { box } from '#framework';
import { vxb } from '../kit';
import type { Side } from '../kit/thrown';
import { type Piece, repeat, row } from './score';

/** It ends a little beyond the middle, and leaves room on the other side. */
const bar = (side: Side) => vxb.sideleg({ offset: -15, pace: 0.6, side, speed: 2, ticks: 25, width: 75 });

const SLOW = { speed: 1.5, sway: 1 };

/** A wall of boxes. The one with the arrow gives way to a shot, and one is missing. */
const wall = (door: number, gap: number) =>
  row(7, 15).flatMap((at, place) => {
    if (place === gap) return [];
    return place === door ? vxb.hopbox(at, SLOW) : vxb.fodder(at, { blastable: true, ...SLOW });
  });

export const kicks: Piece = {
  width: 80,
  *score() {
    yield bar(-1);
    yield 1600;
    yield* wall(3, 1);
    yield 2400;
    yield bar(1);
    yield 1600;
    yield* wall(4, 3);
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
