/*
 * Pins down where a hitbox lies in the world, what it overlaps and what a search finds. The first
 * three tests read what `calculate` leaves on the hitbox; the last two ask a renderer.
 */
import { expect, test } from 'vitest';
import { FEET } from '#engine/scene';
import { KintarHitbox } from './hitbox';
import { KintarObject } from './object';
import { KintarRenderer } from './renderer';

const box = (x: number, y: number, size = 10) => new KintarHitbox({ position: { x, y }, size });

test('the region follows anchor and rotation', () => {
  // `FEET` puts the position at the middle of the lower edge, so a height of 3 reaches from 50 up
  // to 47.
  const feet = new KintarHitbox({ anchor: FEET, position: { x: 100, y: 50 }, size: { x: 20, y: 3 } });
  expect(feet.calculate().region).toEqual([
    { x: 90, y: 47 },
    { x: 110, y: 50 },
  ]);
  // The quarter turn goes about that same point: what lay above it now lies to its right, from 100
  // to 103.
  feet.rotation.value = 90;
  expect(feet.calculate().region).toEqual([
    { x: 100, y: 40 },
    { x: 103, y: 60 },
  ]);
});

test('region and polygon stay the same box, however it is turned, mirrored and moved', () => {
  const hitbox = new KintarHitbox({ anchor: { x: 0.5, y: -1 }, size: { x: 20, y: -6 } });
  for (const [rotation, scale] of [
    [0, 1],
    [30, -2],
    [200, 0.5],
  ]) {
    hitbox.rotation.value = rotation;
    hitbox.scale.x = scale;
    hitbox.position.x += 7;
    const { polygon, region } = hitbox.calculate();
    // `calcPoints` are relative to `pos`. The region is rounded to thousandths and the corners are
    // not, hence `closeTo`.
    const corner = (outermost: typeof Math.min) => ({
      x: expect.closeTo(polygon.pos.x + outermost(...polygon.calcPoints.map(({ x }) => x))),
      y: expect.closeTo(polygon.pos.y + outermost(...polygon.calcPoints.map(({ y }) => y))),
    });
    expect(region).toEqual([corner(Math.min), corner(Math.max)]);
  }
});

test('a hitbox goes where its parents carry it, whatever offset they are drawn with', () => {
  const hitbox = box(5, 0, 2);
  const arm = new KintarObject({ objects: [hitbox], position: { x: 10, y: 0 }, scale: 2 });
  // The arm's scale enlarges the box but not its distance: 5 + 10 = 15 turns to (0, 15) and lands
  // at (100, 115).
  new KintarObject({ objects: [arm], offsets: [50], position: 100, rotation: 90 });
  expect(hitbox.calculate().region).toEqual([
    { x: 96, y: 115 },
    { x: 100, y: 119 },
  ]);
});

test.each([
  ['a shared edge', box(10, 0), false],
  ['a sliver', box(9.999, 0), true],
  // Its upright box overlaps, its corner does not.
  ['a turned box near the corner', new KintarHitbox({ position: 15, size: 12, anchor: 0, rotation: 45 }), false],
])('%s: overlap %s', (_, other, expected) => {
  // The turned box reaches 8.49 from its middle at 15, so its region begins at 6.51. Its slanted
  // side is only 6 away, while the corner at (10, 10) is 7.07 away.
  const renderer = new KintarRenderer({ auto: false });
  expect(renderer.detect(box(0, 0), other.calculate()).length === 1).toBe(expected);
});

test('a search goes through all that a layer holds', () => {
  const renderer = new KintarRenderer({ auto: false, layers: { main: [] } });
  const inner = box(1, 1);
  const outer = new KintarHitbox({ metadata: { barrier: true }, objects: [new KintarObject({ objects: [inner] })] });
  renderer.attach('main', outer);
  expect(renderer.calculate('main')).toEqual([outer, inner]);
  expect(renderer.calculate('main', hitbox => hitbox.metadata.barrier === true)).toEqual([outer]);
  // A search below a hitbox leaves out the hitbox itself.
  expect(renderer.calculate(outer)).toEqual([inner]);
});
