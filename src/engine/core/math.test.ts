/*
 * Checks curves, interpolation, weighted choice and geometry against results known by other means.
 * The eases are compared with a plain recursive construction, the rest with numbers worked out by
 * hand. Random choice stays repeatable because the draw is passed in.
 */
import { expect, test } from 'vitest';
import { KintarMath } from './math';
import { KintarPoint } from './point';

test('the closed forms of the eases are the curves themselves', () => {
  const construct = (t: number, values: number[]): number =>
    values.length === 1
      ? values[0]
      : construct(
          t,
          values.slice(1).map((value, index) => values[index] * (1 - t) + value * t),
        );
  const curves = [
    [0, 10],
    [3, 3, 9],
    [3, 9, 3],
    [3, 9, 9],
    [1, 1, 1, 5],
    [1, 1, 5, 5],
    [1, 5, 5, 1],
    [1, 5, 5, 5],
  ];
  // The three curves added here match none of the closed forms and so reach the general loop; the
  // eight above each take a shortcut.
  for (const curve of [...curves, [1, 5, 2], [1, 5, 1, 5], [4, 1, 8, 2, 6]])
    for (const t of [0, 0.25, 0.8, 1]) expect(KintarMath.bezier(t, ...curve)).toBeCloseTo(construct(t, curve), 12);
  expect(KintarMath.bezier(0.3)).toBe(0.3);
  expect(KintarMath.bezier(1, 2, 9, 9, 9)).toBe(9);
});

// Results are computed while the table is built. Downwards, 1350 of 2700 gives 16 - 7.5 = 8.5;
// 3000 would give about -0.67 and is held at 1.
test.each([
  ['linear inside', KintarMath.linear(0.25, 0, 10, 20), 5],
  ['linear before', KintarMath.linear(-0.5, 0, 10, 20), -5],
  ['linear after', KintarMath.linear(1.5, 0, 10, 20), 25],
  ['remap', KintarMath.remap(5, 0, 100, 0, 10), 50],
  ['remap downwards', KintarMath.remap_clamped(1350, 16, 1, 0, 2700), 8.5],
  ['remap downwards, clamped', KintarMath.remap_clamped(3000, 16, 1, 0, 2700), 1],
  ['spread of one', KintarMath.spread(10, 1, 1), 0],
  ['spread', KintarMath.spread(10, 0, 3), -10],
  ['slots', KintarMath.spread_quantize(10, 3, 2), 5],
  ['wave', KintarMath.wave(1.25), 1],
  ['cosine of a whole angle', KintarMath.cos(-270), Math.cos(Math.PI / 2)],
  ['sine of a part of a degree', KintarMath.sin(30.5), Math.sin((30.5 * Math.PI) / 180)],
])('%s', (_, result, expected) => expect(result).toBeCloseTo(expected, 14));

test('weigh picks from the top of the range, and always something', () => {
  const table = [
    ['rare', 1],
    ['common', 3],
    ['never', 0],
  ] as const;
  // The weights add up to 4, so rare owns the draws above 0.75 and common the rest, with 0.75
  // itself. Even a draw of 0 passes over the weight of 0.
  expect([0.8, 0.75, 0.5, 0].map(draw => KintarMath.weigh(table, draw))).toEqual([
    'rare',
    'common',
    'common',
    'common',
  ]);
  expect(KintarMath.weigh(() => [['only', 0]], 0.5)).toBe('only');
});

test('segments cross, touch or pass by', () => {
  const [a, b, c, d] = [new KintarPoint(0), new KintarPoint(2), new KintarPoint(0, 2), new KintarPoint(2, 0)];
  expect(KintarMath.intersection(a, b, c, d)).toBe(true);
  expect(KintarMath.intersection(a, c, b, d)).toBe(false);
  // The two share only the end point b, and that doesn't count as crossing.
  expect(KintarMath.intersection(a, b, b, d)).toBe(false);
});

test('transform places an object as its parent is turned, scaled and seen', () => {
  const object = {
    position: new KintarPoint(1, 0),
    offsets: [undefined, new KintarPoint(2, 0)],
    rotation: { value: 10 },
    scale: new KintarPoint(3),
    parallax: new KintarPoint(1, 0),
  };
  const [position, rotation, scale] = KintarMath.transform(
    [new KintarPoint(100), 90, new KintarPoint(2)],
    object,
    new KintarPoint(50),
  );
  // Position and offset add up to (3, 0), doubled to (6, 0) and turned by 90 degrees to (0, 6).
  // The parent adds (100, 100), and the parallax of (1, 0) lets only x follow the view's 50.
  expect([position.value(), rotation, scale.value()]).toEqual([{ x: 150, y: 106 }, 100, { x: 6, y: 6 }]);
});
