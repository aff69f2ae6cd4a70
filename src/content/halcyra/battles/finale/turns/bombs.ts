// Boxes that no shot breaks, and in each row a bomb that does.
import { repeat, spaced, times } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row } from './score';

export const bombs = (rows: number, pause: number, speed: number): Piece => ({
  width: 56,
  steps: [
    repeat(rows, pause, () => {
      const bomb = rng.attack.int(4);
      return row(4, 15).map((at, place) =>
        place === bomb ? vxb.bomb(at, { speed }) : vxb.fodder(at, { blastable: true, speed, sway: 0 }),
      );
    }),
    pause,
  ],
});

/** Two gates, and two arms that charge what they drop. */
const ambush = (gap: number, wait: number, hold: number) => [
  repeat(2, 500, () => vxb.buzzgate(undefined, { gap, speed: 3, sway: 1 })),
  500,
  () => {
    const places = rng.attack.next() < 0.5 ? [0.25, 0.75] : [0.75, 0.25];
    return repeat(2, wait, index => vxb.gunarm(places[index], { hold }));
  },
];

export const ambushes = (waves: number, pause: number, ...of: Parameters<typeof ambush>): Piece => ({
  width: 80,
  steps: spaced(pause, ...times(waves, ambush(...of))),
});
