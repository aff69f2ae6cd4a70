// What Vexalon fires from his armor, one thing after the other.
import { repeat, spaced, times } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { anySide, type Side } from '../kit/thrown';
import type { StormPiece } from './piece';

/** It ends just beyond the far edge of the box, and has to be driven back. */
const arm = (side: Side) => vxb.sidearm({ offset: -50, side });
const trooper = () => vxb.paratrooper();
const rocket = () => vxb.rocket();

export const arms: StormPiece = {
  width: 80,
  steps: [
    () => {
      let side = anySide();
      return repeat(5, 1500, function* () {
        yield arm(side);
        yield 200;
        yield arm(side);
        side = -side as Side;
      });
    },
  ],
};

/** All the while, something bigger is charging. */
export const meteors: StormPiece = {
  width: 80,
  steps: [() => vxb.blaster({ charge: 9000 }), repeat(15, 500, () => vxb.meteor(rng.attack.next(), { warning: 800 }))],
};

export const rockets: StormPiece = { width: 80, steps: repeat(8, 1000, rocket) };

export const landing: StormPiece = {
  width: 80,
  steps: spaced(1200, ...times(8, [trooper, 300, trooper, 300, () => arm(anySide())])),
};

export const assault: StormPiece = {
  width: 80,
  steps: spaced(1200, ...times(4, [rocket, 1000, repeat(3, 200, trooper)])),
};
