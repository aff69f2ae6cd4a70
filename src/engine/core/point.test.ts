/*
 * Checks the point arithmetic, comparing points as plain records through `value()`. Results can be
 * exact even for directions, because the axes and diagonals are worked out without a sine or
 * cosine.
 */
import { expect, test } from 'vitest';
import { KintarPoint } from './point';

const at = (x: number, y: number) => new KintarPoint(x, y);

test('one number stands for both axes, a record for what it holds', () => {
  expect(new KintarPoint(3).value()).toEqual({ x: 3, y: 3 });
  expect(new KintarPoint({ x: 2 }).value()).toEqual({ x: 2, y: 0 });
  expect(KintarPoint.from({ y: 2 }, -1).value()).toEqual({ x: -1, y: 2 });
  // (1, 2) becomes (4, 5), then (3, 5) since the missing y subtracts 0, then (6, 15).
  expect(at(1, 2).add(3).subtract({ x: 1 }).multiply(2, 3).value()).toEqual({ x: 6, y: 15 });
  expect(at(1.26, 2.74).round(2).value()).toEqual({ x: 1.5, y: 2.5 });
});

test('directions are exact along the axes', () => {
  expect([at(1, -1), at(0, -1), at(0, 1), at(-1, 0), at(0, 0)].map(point => point.angle)).toEqual([
    -45, 270, 90, 180, 0,
  ]);
  // `angleTo` adds 180 to the opposite direction, so right comes out as 180 + 180 = 360 and down
  // as 270 + 180 = 450.
  expect([at(5, 0), at(0, 5), at(-5, 0), at(0, -5)].map(target => at(0, 0).angleTo(target))).toEqual([
    360, 450, 180, 270,
  ]);
});

test('every compass direction leads to an exact endpoint, either way round', () => {
  const diagonal = 2 * Math.SQRT1_2;
  const ends = [
    [2, 0],
    [diagonal, diagonal],
    [0, 2],
    [-diagonal, diagonal],
    [-2, 0],
    [-diagonal, -diagonal],
    [0, -2],
    [diagonal, -diagonal],
  ];
  ends.forEach(([x, y], index) => {
    // A remainder keeps its sign: 45 - 360 stays -315, which needs a case of its own.
    for (const turn of [-360, 0, 360])
      expect(
        at(0, 0)
          .endpoint(index * 45 + turn, 2)
          .value(),
      ).toEqual({ x, y });
  });
  expect(at(1, 1).endpoint({ angle: 30, extent: 2 }).extentOf(1)).toBeCloseTo(2);
});

test('shift turns a point about its origin', () => {
  expect(at(10, 0).shift(90).value()).toEqual({ x: 0, y: 10 });
  // The distance 1 grows to 2, and 360 + 180 leaves 180: two to the left of (2, 2).
  expect(at(3, 2).shift(180, 1, { x: 2, y: 2 }).value()).toEqual({ x: 0, y: 2 });
});

test('clamp leaves open what a bound leaves out', () => {
  expect(at(-5, 15).clamp(0, 10).value()).toEqual({ x: 0, y: 10 });
  expect(at(-5, 15).clamp({ x: 0 }, { y: 5 }).value()).toEqual({ x: 0, y: 5 });
  expect(at(5, 5).clamp(8, 2).value()).toEqual({ x: 2, y: 2 });
});
