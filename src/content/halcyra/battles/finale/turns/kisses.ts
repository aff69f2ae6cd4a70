// Tiny robots on parasols, one after the other.
import { repeat } from '#content/common';
import { vxb } from '../kit';
import { type Piece, shuffled } from './score';

const COUNT = 19;

export const parasols: Piece = {
  width: 80,
  steps: repeat(20, 400, () => vxb.parasol(undefined, { speed: 6 })),
};

export const gunners: Piece = {
  width: 80,
  steps: repeat(20, 400, () => vxb.paratrooper({ shotSpeed: 7 })),
};

/** They come down everywhere once, and gates with them. */
export const kisses: Piece = {
  width: 80,
  steps: [
    function* () {
      let left = COUNT;
      for (const place of shuffled(COUNT)) {
        if ([15, 10, 5].includes(left--)) yield vxb.buzzgate(undefined, { gap: 8, sway: 7 });
        yield vxb.parasol(place / COUNT);
        yield 1000;
      }
    },
  ],
};
