// Walls of boxes, in which one can be shot out of the way: it hops, and comes back.
import { repeat, spaced } from '#content/common';
import { rng } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row } from './score';

const wall = (door: number, sway: number) =>
  row(6, 15).map((at, place) =>
    place === door ? vxb.hopbox(at, { speed: 3, sway }) : vxb.fodder(at, { blastable: true, speed: 3, sway }),
  );

const parasols = (...columns: number[]) => spaced(400, ...columns.map(at => () => vxb.parasol(at, { speed: 6 })));

export const hops: Piece = {
  width: 80,
  steps: [
    ...[spaced(1000, ...[2, 1, 4, 3].map(door => () => wall(door, 1))), 1600],
    ...[parasols(0.8, 0.7, 0.6, 0.5, 0.4), 1000, parasols(0.2, 0.3, 0.4, 0.5, 0.6)],
  ],
};

/** A gunner comes with every wall. */
const manned = (waves: number, pause: number): Piece => ({
  width: 100,
  steps: repeat(waves, pause, () => [...wall(1 + rng.attack.int(4), 0), vxb.paratrooper({ shotSpeed: 7 })]),
});

export const hopsHard = manned(7, 1800);
export const hopsHardest = manned(11, 1500);
