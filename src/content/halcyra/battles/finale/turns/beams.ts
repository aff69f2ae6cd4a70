// Rows with a bomb in them, and beams that fall through: blue for those who keep still, orange for those who don't.
import { repeat } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row } from './score';

export const beams = (rows: number, pause: number, speed: number): Piece => ({
  width: 80,
  steps: repeat(rows, pause, function* (index) {
    if ((rows - index) % 3 === 0) yield vxb.laser();
    const bomb = rng.attack.int(3);
    yield* row(3, 25).map((at, place) => (place === bomb ? vxb.bomb(at, { speed }) : vxb.fodder(at, { speed })));
  }),
});
