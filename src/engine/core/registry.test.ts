/*
 * Checks two maps by their lookups through `of`: one answers a placeholder for an absent key, the
 * other computes and stores the value.
 */
import { expect, test } from 'vitest';
import { KintarCache, KintarRegistry } from './registry';

test('a registry answers its placeholder for what was never registered', () => {
  const nothing = { price: 0 };
  const shop = new KintarRegistry<string, { price: number; taste?: string }>(nothing);
  const pie = shop.register('pie', { price: 4, taste: 'plum' });
  expect(shop.register({ tea: { price: 1 }, pie: { price: 5 } })).toBe(shop);
  expect(pie.taste).toBe('plum');
  // Setting `pie` again replaces its value but keeps its first place in the order; the constant
  // `pie` still holds the old object.
  expect([...shop.keys()]).toEqual(['pie', 'tea']);
  expect(shop.of('pie')).toEqual({ price: 5 });
  expect(shop.of('sword')).toBe(nothing);
});

test('a cache computes once until the key is deleted, and keeps nothing of a failure', () => {
  let computed = 0;
  const cache = new KintarCache((key: string) => {
    if (key === 'bad') throw new Error(key);
    computed++;
    // Presence is asked with `has`, so even a stored undefined counts as computed.
    return undefined;
  });
  cache.of('a');
  cache.of('a');
  expect(computed).toBe(1);
  cache.delete('a');
  cache.of('a');
  expect(computed).toBe(2);
  expect(() => cache.of('bad')).toThrow('bad');
  expect(cache.has('bad')).toBe(false);
});
