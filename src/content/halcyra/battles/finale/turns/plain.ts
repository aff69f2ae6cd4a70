// What Vexalon's first form throws once the talent show is over.
import { repeat, type Timetable } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { row } from './score';

/**
 * vexalon2 draws one of these when it is called without a show, and sets the height to 65 itself.
 */
export const plainPieces: readonly { width: number; steps: Timetable }[] = [
  { width: 80, steps: [150, repeat(32, 150, () => vxb.fodder(undefined, { speed: 3, sway: 4 }))] },
  { width: 95, steps: [1200, repeat(2, 1200, () => vxb.buzzgate(undefined, { gap: 15, speed: 3 }))] },
  {
    width: 65,
    steps: [
      1800,
      repeat(4, 1800, () => {
        // Drawn inside the callback, so a wave has its own bomb column: 0 to 3, matching the four
        // places of the row.
        const bomb = rng.attack.int(4);
        return row(4, 15).map((at, place) =>
          place === bomb ? vxb.bomb(at, { speed: 3 }) : vxb.fodder(at, { speed: 3, sway: 0 }),
        );
      }),
    ],
  },
];
