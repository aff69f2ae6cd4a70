// Two legs swing across the box and leave a narrow gap between them that wanders. A shot stops one of them.
import { vxb } from '../kit';
import { type Piece, row } from './score';

const curtain = () => [
  vxb.sideleg({ pace: 1, width: 60, shot: true, side: -1, speed: 2, ticks: 0, x: 186 }),
  vxb.sideleg({ offset: -60, pace: 1, width: 60, shot: true, side: 1, speed: 2, ticks: 15, x: 194 }),
];

const boxes = () => row(4, 25).map(at => vxb.fodder(at, { speed: 2, sway: 1.5 }));

const act = [curtain, 1200, boxes, 800, boxes, 1600];

export const curtains: Piece = { width: 80, steps: [act, act, curtain] };
