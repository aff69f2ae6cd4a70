// Gates that open when their arc is hit, and tiny robots who blow kisses from above.
import { repeat } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row } from './score';

const pair = (distance: number) => () => row(2, distance).map(at => vxb.parasol(at, { speed: 6 }));
const couples = (first: number, second: number, third: number) => [
  ...[pair(first), 400, pair(second), 800],
  ...[pair(third), 1800],
];

const gate =
  (...options: Parameters<typeof vxb.buzzgate>) =>
  () =>
    vxb.buzzgate(...options);
const slim = { gap: 8, sway: 7 };

export const gates: Piece = {
  width: 80,
  steps: [
    ...[gate(0.2), 800, gate(0.8), 1400, couples(80, 60, 100)],
    ...[gate(0.8, slim), 800, gate(0.2, slim), 1400, couples(100, 60, 80)],
    gate(0.5, { gap: 6, speed: 1, sway: 10 }),
  ],
};

/** Bombs lie among the boxes, and a gate follows them. */
export const minefield: Piece = {
  width: 120,
  steps: repeat(4, 2400, function* () {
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
