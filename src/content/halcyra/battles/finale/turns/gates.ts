// Gates that open when their arc is hit, and tiny robots who blow kisses from above.
import { repeat } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row } from './score';

const pair = (distance: number) => row(2, distance).map(at => vxb.parasol(at, { speed: 6 }));

function* couples(...distances: [number, number, number]) {
  yield* pair(distances[0]);
  yield 400;
  yield* pair(distances[1]);
  yield 800;
  yield* pair(distances[2]);
  yield 1800;
}

export const gates: Piece = {
  width: 80,
  *score() {
    yield vxb.buzzgate(0.2);
    yield 800;
    yield vxb.buzzgate(0.8);
    yield 1400;
    yield* couples(80, 60, 100);
    yield vxb.buzzgate(0.8, { gap: 8, sway: 7 });
    yield 800;
    yield vxb.buzzgate(0.2, { gap: 8, sway: 7 });
    yield 1400;
    yield* couples(100, 60, 80);
    yield vxb.buzzgate(0.5, { gap: 6, speed: 1, sway: 10 });
  },
};

/** Bombs lie among the boxes, and a gate follows them. */
export const minefield: Piece = {
  width: 120,
  score: () =>
    repeat(4, 2400, function* () {
      let place = rng.attack.int(8);
      yield* repeat(2, 400, function* () {
        for (const [index, at] of row(8, 15).entries())
          yield index === place
            ? vxb.bomb(at, { speed: 1.5 })
            : vxb.fodder(at, { blastable: rng.attack.next() < 3 / 4, speed: 1.5, sway: 0 });
        // The next one is never far away.
        place = Math.min(Math.max(place, 2), 5) + rng.attack.int(5) - 2;
      });
      yield vxb.buzzgate((place + 0.5) / 8, { gap: 8, speed: 1.5, sway: 5 });
    }),
};
