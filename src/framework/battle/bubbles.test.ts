/*
 * Feeds one bubble texts of one to four rows and compares the heights it takes.
 */
import { expect, test } from 'vitest';
import { content } from '#assets';
import type { KintarSprite } from '#engine/scene';
import { bubbles } from './bubbles';

test('a bubble shows no more of its picture than its words need', async () => {
  const { fDotumChe, ibuBubbleDummy } = content;
  await Promise.all([fDotumChe.load(), ibuBubbleDummy.load()]);
  let words = '';
  const bubble = bubbles.dummy(
    () => fDotumChe,
    () => 9,
    () => words,
  );
  const shape = bubble.objects[0] as KintarSprite;
  const heightOf = (text: string) => {
    words = text;
    // Crop and foot follow the words only in a tick; without it the previous height would be read.
    bubble.tick();
    return shape.compute().y + (shape.objects[0] as KintarSprite).compute().y;
  };
  const [one, two, three, four] = ['1', '1\n2', '1\n2\n3', '1\n2\n3\n4'].map(heightOf) as [
    number,
    number,
    number,
    number,
  ];
  // Both get the least height: 50 of body plus 14 of lower edge, 64 in all.
  expect(one, 'room for the tail').toBe(two);
  expect(three).toBeGreaterThan(two);
  expect(four).toBeGreaterThan(three);
  expect(four).toBeLessThanOrEqual(ibuBubbleDummy.value.height);
});
