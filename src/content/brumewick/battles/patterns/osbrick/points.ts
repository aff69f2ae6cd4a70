// The points of Osbrick's list that need nothing but bones, pots and pauses, by their numbers.
import { spaced, times } from '#content/common';
import { above, beside, corner, middle } from './pots';
import { blue, both, mirrored, orange, type Throw, type Throws, white } from './steps';

/** A low bone that grows and shrinks on its way. */
const bobbing = (size: number, step = 1, reach = 10) => white(size, 2.5, [step, size, size + reach]);

/**
 * Kept as one nested list, so that in points 5 and 7 `spaced` puts its pause between whole rounds.
 * The tall blue bone is faster than the low white one (4 against 3.5), so the white one never
 * catches up with it.
 */
const stopAndJump = [600, blue(80, 4), 400, white(20, 3.5)];

/**
 * Both bones get the same speed and no pause between them, so they stay in line and leave one gap.
 * `top` is a length, negated here because bones with negative sizes hang from the ceiling.
 */
const gate = (top: number, bottom: number, speed = 3) => [white(-top, speed), white(bottom, speed)];
/**
 * Each pair adds up to 65, so the gap keeps its height while it rises by 10 a gate.
 */
const stairsUp = spaced(133, gate(50, 15), gate(40, 25), gate(30, 35));
/**
 * Starts with the gate that ends `stairsUp`, then sinks by 5 a gate, again with a sum of 65.
 */
const stairsDown = spaced(133, gate(30, 35), gate(35, 30), gate(40, 25));

const hill = spaced(200, ...[15, 30, 40, 30, 15].map(size => white(size, 2.5)));
/**
 * Each part is slower than the one before (5, 3, 2.5), so the distances widen on the way.
 */
const colorsAndHill = [blue(80, 5), 200, orange(80, 3), 400, hill];

/** A gap that rises and sinks on its way. */
const wave = [white(-50, 3.5, [2, -50, -30]), white(10, 3.5, [2, 10, 30])];

/**
 * The negative speed sends the second bone from the other side. `mirrored` would not do, since the
 * two swing with different steps.
 */
const lowCurtain = [white(-75, 1.5, [1.3, -95, -75]), white(-75, -1.5, [1, -95, -75])];
/**
 * Mirroring leaves `middle` in its place, as 320 - 160 is 160, and only reverses its turn.
 */
const hotFloor = (pot: Throw) => [600, lowCurtain, 400, pot, 700, mirrored(middle)];

/**
 * Numbers 0, 10, 18, 19 and 24 belong to the scenes in `index.ts`, which come first: an entry for
 * them here would not be played.
 */
export const points: Readonly<Record<number, Throws>> = {
  1: [600, spaced(1500, white(10, 2), white(20, 2), white(10, 2))],
  2: [600, spaced(1200, ...[10, 20, 30, 20, 10].map(size => white(size, 3)))],
  3: [600, spaced(700, ...times(3, [white(-80, 2.5), 700, bobbing(10, 0.6), 150, bobbing(10, 0.6)]))],
  4: times(3, [
    600,
    spaced(120, ...times(2, white(-80, 3.5))),
    600,
    spaced(120, ...times(3, white(10, 3.5, [1.2, 10, 30]))),
  ]),
  5: spaced(800, ...times(3, stopAndJump)),
  6: spaced(900, ...times(3, [600, gate(40, 30)])),
  7: spaced(800, ...times(2, stopAndJump), ...times(2, mirrored(...stopAndJump))),
  8: spaced(500, ...times(2, [600, stairsUp, 1300, stairsDown])),
  9: spaced(700, ...times(3, [600, gate(40, 30), 600, blue(80, 2), 300, orange(80, 5)])),
  11: spaced(700, ...times(3, [600, both(white(10, 3), white(-60, 3))])),
  12: [600, spaced(500, ...times(3, mirrored(600, gate(30, 40), 600, blue(80, 2), 300, orange(80, 5))))],
  13: [600, colorsAndHill, 1400, mirrored(colorsAndHill)],
  14: spaced(300, ...times(5, [600, both(white(5, 3.5), white(-65, 3.5))])),
  15: [
    600,
    spaced(1500, ...times(3, [spaced(150, ...times(2, gate(30, 30, 3.5))), 1000, spaced(133, ...times(4, wave))])),
  ],
  16: spaced(
    500,
    ...times(2, [
      ...[600, stairsUp, 333, orange(-60, 3), white(40, 3)],
      ...[1300, stairsDown, 566, white(-80, 3), blue(20, 3)],
    ]),
  ),
  17: [600, spaced(1000, ...times(5, [blue(20, 1.25), white(-80, 1.25), 700, white(20, 1.25), orange(-80, 1.25)]))],
  20: [
    ...[600, both(corner), 2000],
    spaced(600, both(bobbing(10)), mirrored(beside(147, 350)), both(bobbing(10)), beside(142, 350), both(bobbing(20))),
  ],
  21: [
    ...[600, both(white(10, 3, [1, 10, 20]), white(-60, 3, [1, -60, -50]))],
    ...[600, mirrored(above(240)), middle, above(240)],
    ...[600, orange(80, 4)],
    ...[1400, both(white(20, 1, [1, 10, 20]), white(-50, 1, [1, -50, -40]))],
    ...[400, both(above(180))],
    ...[600, both(orange(80, 4))],
    ...[900, mirrored(middle)],
  ],
  22: spaced(1500, ...times(2, [hotFloor(beside()), hotFloor(mirrored(beside()))]).flat()),
  23: [
    600,
    spaced(
      1000,
      ...[mirrored(above(190)), above(190), middle, above(190), mirrored(above(190)), above(190), middle].map(pot => [
        white(10, 1.5),
        500,
        white(10, 1.5),
        pot,
      ]),
    ),
  ],
};

/** Seven bones in the shape of a hill, and then the same from the other side. */
const mountain = (speed: number, pause: number) => {
  const bones = spaced(pause, ...[15, 25, 35, 40, 35, 25, 15].map(size => white(size, speed)));
  return [bones, 1000, mirrored(bones)];
};
/**
 * Two lists, because point 10 waits for the first to finish before it plays the second. At 4 and
 * 133 the bones are about 1.8 times as far apart as at 3 and 100.
 */
export const longJump = [[600, ...mountain(3, 100)], mountain(4, 133)];
