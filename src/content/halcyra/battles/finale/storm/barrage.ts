// What Vexalon fires from his armor, one thing after the other.
import { repeat } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { anySide, type Side } from '../kit/thrown';
import type { StormPiece } from './piece';

/** It ends just beyond the far edge of the box, and has to be driven back. */
const arm = (side: Side) => vxb.sidearm({ offset: -50, side });

export const arms: StormPiece = {
  width: 80,
  *score() {
    let side = anySide();
    yield* repeat(5, 1500, function* () {
      yield arm(side);
      yield 200;
      yield arm(side);
      side = -side as Side;
    });
  },
};

/** All the while, something bigger is charging. */
export const meteors: StormPiece = {
  width: 80,
  *score() {
    yield vxb.blaster({ charge: 9000 });
    yield* repeat(15, 500, () => vxb.meteor(rng.attack.next(), { warning: 800 }));
  },
};

export const rockets: StormPiece = {
  width: 80,
  score: () => repeat(8, 1000, () => vxb.rocket()),
};

export const landing: StormPiece = {
  width: 80,
  score: () =>
    repeat(8, 1200, function* () {
      yield vxb.paratrooper();
      yield 300;
      yield vxb.paratrooper();
      yield 300;
      yield arm(anySide());
    }),
};

export const assault: StormPiece = {
  width: 80,
  score: () =>
    repeat(4, 1200, function* () {
      yield vxb.rocket();
      yield 1000;
      yield* repeat(3, 200, () => vxb.paratrooper());
    }),
};
