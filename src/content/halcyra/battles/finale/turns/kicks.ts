// Long legs come down across the whole box, two at a time. A player who shoots at one makes it kick, and gets past.
import { bwsp, repeat } from '#content/common';
import { box } from '#framework';
import { vxb } from '../kit';
import type { Side } from '../kit/thrown';
import { type Piece, row } from './score';

const legs = (side: Side) =>
  repeat(2, 300, () => vxb.sideleg({ offset: -60, pace: 0.85, side, speed: 2, ticks: 25, width: 60 }));

/** A wall of boxes. The one with the arrow gives way to a shot. */
const wall = (door: number) => () =>
  row(8, 15).map((at, place) =>
    place === door ? vxb.hopbox(at, { speed: 2, sway: 1 }) : vxb.fodder(at, { blastable: true, speed: 2, sway: 1 }),
  );

export const kicks: Piece = {
  width: 80,
  steps: [legs(-1), 1200, wall(5), 1200, legs(1), 1200, wall(2)],
};

/** The legs are faster, and boxes wait where they leave room. */
export const kicksHard: Piece = {
  width: 120,
  steps: repeat(4, 1000, function* (index) {
    const side = index % 2 ? 1 : -1;
    yield* repeat(2, 366, function* () {
      yield vxb.sideleg({ offset: -30, pace: 2, side, speed: 3, ticks: 25, width: 25 });
      yield 133;
      for (const distance of [24, 8])
        yield vxb.fodder(bwsp(box.x - side * (box.sx / 2 - distance)), { blastable: true, speed: 3, sway: 0 });
    });
  }),
};
