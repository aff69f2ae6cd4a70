/*
 * Checks the records through their public index: list edits, stats that wear off, defaults, and
 * the loading and swapping of pictures. The list cases share one table, in which each row gives
 * the items before, a change, its result and the items after.
 */
import { expect, test } from 'vitest';
import { KintarAnimationResources, KintarData, KintarImage } from '#engine/assets';
import { ZorvaneInventory, ZorvaneMap, ZorvaneMultivisualObject, ZorvaneRoom, ZorvaneStat } from '.';

test.for<[what: string, before: string, change: (list: ZorvaneInventory) => unknown, result: unknown, after: string]>([
  ['adds', 'ab', list => list.add('c'), true, 'abc'],
  ['is full', 'abcd', list => list.add('e'), false, 'abcd'],
  ['closes the gap', 'abcd', list => list.remove(0), true, 'bcd'],
  ['removes the first of a key', 'abab', list => list.remove('b'), true, 'aab'],
  ['knows no such item', 'ab', list => list.remove('x'), false, 'ab'],
  ['knows no such place', 'ab', list => list.remove(2), false, 'ab'],
  ['ends at a gap', 'a b', list => [list.size, list.has('b'), list.of(1)], [1, false, null], 'a'],
])('an item list %s', ([, before, change, result, after]) => {
  // Each character fills one slot and a space becomes an empty text, so "a b" stores b in slot 2
  // behind an empty slot 1, and the list ends at size 1.
  const store: Record<string, string> = Object.fromEntries(
    [...before].map((item, slot) => [`bag_${slot}`, item.trim()]),
  );
  const list = new ZorvaneInventory(4, store, slot => `bag_${slot}`);
  expect(change(list)).toEqual(result);
  expect(list.contents.join('')).toBe(after);
});

test('modifiers of a stat count in their order, and wear off', () => {
  const stat = new ZorvaneStat(() => 10);
  // Order matters: (10 + 5) * 2 + 1 is 31. One turn later the 5 is gone, leaving 10 * 2 + 1, then
  // only 10 + 1; Infinity less one stays Infinity, so the last modifier never wears off.
  stat.modifiers.push(['add', 5, 1], ['multiply', 2, 2], ['add', 1, Infinity]);
  expect(stat.compute()).toBe(31);
  stat.elapse();
  expect(stat.compute()).toBe(21);
  stat.elapse();
  expect(stat.compute()).toBe(11);
});

test('a room keeps the defaults that its record leaves out', () => {
  // An explicit undefined counts as left out, and the score is merged field by field, so naming
  // only the music keeps the other four defaults.
  const room = new ZorvaneRoom({ face: undefined, score: { music: 'shop' } });
  expect(room.face).toBe('down');
  expect(room.score).toEqual({ filter: 0, gain: 1, music: 'shop', rate: 1, reverb: 0 });
  expect(new ZorvaneRoom().score.music).toBe(null);
});

test('a map tells the part of each room, and holds its picture as long as itself', async () => {
  const part = { frame: { x: 4, y: 5, w: 6, h: 7 }, spriteSourceSize: { x: 1, y: 2, w: 6, h: 7 } };
  // The tag points at frame 1, so the empty frame 0 is never read.
  const sheet = { frames: [{}, part], meta: { frameTags: [{ name: 'r:w_start', from: 1, to: 1 }] } };
  const picture = new KintarImage(
    'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  );
  const map = new ZorvaneMap(`data:application/json,${JSON.stringify(sheet)}`, picture);
  await map.load();
  expect(map.value).toEqual({
    'r:w_start': { area: { x: 4, y: 5, width: 6, height: 7 }, offset: { x: 1, y: 2, w: 6, h: 7 } },
  });
  expect(picture.loaded).toBe(true);
  map.unload();
  expect(picture.loaded).toBe(false);
});

test('a changing object shows one picture at a time, beneath its children', () => {
  const child = new ZorvaneMultivisualObject();
  const object = new ZorvaneMultivisualObject({ objects: [child] });
  const image = new KintarImage('still.png');
  object.use(image).use(new KintarAnimationResources(image, new KintarData('moving.json')));
  expect(object.objects).toEqual([object.animation, child]);
  // The second use finds the sprite already among the objects and must not insert it twice.
  object.use(image).use(image);
  expect(object.objects).toEqual([object.sprite, child]);
  expect(object.sprite.frame()).toBe(image);
});
