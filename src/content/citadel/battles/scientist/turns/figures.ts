// What comes in more than one of Tessop's later attacks.
import { type Timetable, until } from '#content/common';
import { A, count, diamond, gunC, gunH, gunV, row } from './notation';

/** The beams turn through the box, from this side on, and the last one stays. */
export function gunSweep(side: 0 | 1, y: number): Timetable {
  const other = side ? 0 : 1;
  const round = [gunH(side, y, 500), 300, gunC(side, 500), 300, gunV(160, 500), 300, gunC(other, 500), 300];
  return [round, round, gunH(other, y, 1500)];
}

/** Single bolts turn once round the middle and a quarter more. */
export const wheel = (from: number, to: number): Timetable => row(...count(from, to, 15).map(angle => A(angle)));

const slim = { count: 12, gap: 2.5 };

/** Squares go out from the middle and come back, or the other way round. */
export const pulse = (isOutwards: boolean, step?: number): Timetable => [
  until(diamond(0.5, 0.5, { ...slim, outwards: isOutwards, step })),
  diamond(0.5, 0.5, { ...slim, outwards: !isOutwards, step }),
];
