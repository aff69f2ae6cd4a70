/*
 * Checks how assets are loaded, shared, released and loaded anew, with `fetch` replaced so that no
 * real files are needed. The stub answers with a generated picture for the names "1" to "4", and
 * otherwise with the address itself as the text, so a test writes a file's content where its
 * address would go. Several tests end by looking for an empty cache, so each must release whatever
 * it has loaded, or what is left over would show up in a later one.
 */
import { Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KintarValueRandom } from '#engine/core';
import {
  KintarAsset,
  KintarData,
  KintarDataCSV,
  KintarImage,
  KintarImageUtils,
  KintarInventory,
  KintarStringData,
} from '.';

const reported = vi.fn();
/**
 * The stub looks this variable up at each request, so a test can hold back or slow down its files
 * by assigning another function.
 */
let delay = async (_url: string) => {};

async function picture(width: number): Promise<Blob> {
  const canvas = new OffscreenCanvas(width, 1);
  // Nothing is drawn: the pictures are blank, and their width alone tells them apart.
  canvas.getContext('2d');
  return canvas.convertToBlob();
}

/** The files "1" to "4" are pictures as wide as their name says. */
const pictures = new Map<string, Blob>();

beforeEach(async () => {
  for (const width of [1, 2, 3, 4]) pictures.set(`${width}`, await picture(width));
  vi.stubGlobal('reportError', reported);
  vi.stubGlobal(
    'fetch',
    vi.fn(async (url: string) => {
      await delay(url);
      return new Response(pictures.get(url) ?? url, { status: url === 'missing' ? 404 : 200 });
    }),
  );
});

afterEach(() => {
  // Without these resets the next test would inherit the calls counted here and the delay.
  vi.unstubAllGlobals();
  reported.mockReset();
  delay = async () => {};
});

test('a picture stays for as long as somebody owns it, and its file is read once for all', async () => {
  // Owners are told apart by identity, so two empty objects are two owners.
  const [room, battle] = [{}, {}];
  const image = new KintarImage('3');
  const twin = new KintarImage('3');
  // The room asks twice but counts once: a single release by it, and one by the battle, are enough
  // to unload the picture.
  await Promise.all([image.load(room), image.load(room), image.load(battle), twin.load()]);
  image.unload(room);
  // An object that never loaded the picture releases nothing.
  image.unload({});
  expect(image.value.width).toBe(3);
  image.unload(battle);
  expect(image.loaded).toBe(false);
  // `twin` still holds the file, so this load finds it in the cache and the count of requests
  // stays at 1.
  const later = new KintarImage('3');
  await later.load();
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(later.value).toBe(twin.value);
  later.unload();
  twin.unload();
  expect(KintarImage.cache.size).toBe(0);
});

test('what is missing is reported and stands empty', async () => {
  const image = new KintarImage('missing', () => [255, 255, 255, 255]);
  image.name = 'portrait';
  expect(image.value).toBe(KintarImageUtils.EMPTY);
  // The inventory hands out its members without reading their values, so this adds no second
  // report.
  expect(new KintarInventory(image).value).toEqual([image]);
  await image.load();
  // After the failed load the value is still empty, but reading it no longer reports an unloaded
  // asset.
  expect(image.value).toBe(KintarImageUtils.EMPTY);
  expect(reported.mock.calls.map(([error]) => error.message)).toEqual([
    'UNLOADED ASSET portrait',
    'IMAGE CACHE FAILED missing',
  ]);
  image.unload();
});

test('texts, tables and documents', async () => {
  const files = [
    new KintarDataCSV('a;b\nc\n'),
    new KintarStringData('ab', text => text.length),
    new KintarStringData('ab'),
    new KintarData('{"frames":[]}'),
    new KintarData('{'),
  ];
  await Promise.all(files.map(file => file.load()));
  // The line break at the end of the table yields a last row with one empty cell. The broken
  // document leaves its value undefined, yet its load resolves like the others.
  expect(files.map(file => file._value)).toEqual([[['a', 'b'], ['c'], ['']], 2, 'ab', { frames: [] }, undefined]);
  for (const file of files) file.unload();
});

test('everything loaded for its own sake is loaded anew from its present file', async () => {
  const room = {};
  const [portrait, shared] = [new KintarImage('1'), new KintarImage('2')];
  const menu = new KintarInventory(portrait, shared);
  const broken = new KintarStringData('text', () => {
    // The parser looks at the source when it runs: the first load gives 1, and the reload, after
    // the change to "3", throws.
    if (portrait.source === '3') throw new Error('no such letter');
    return 1;
  });
  await Promise.all([menu.load(), shared.load(room), broken.load()]);
  menu.name = 'menu';
  broken.name = 'broken';
  // Only what was loaded without an owner is listed: not `shared`, which the room loaded, nor
  // `portrait`, which came with the menu.
  expect(KintarAsset.collect().map(({ name }) => name)).toEqual(['broken', 'menu']);
  const kept = shared.value;
  portrait.source = '3';
  await KintarAsset.reload();
  expect(portrait.value.width).toBe(3);
  // The room still owns this picture, so reloading the menu doesn't replace it.
  expect(shared.value).toBe(kept);
  expect(reported.mock.lastCall?.[0].message).toBe('no such letter');
  menu.unload();
  broken.unload();
  shared.unload(room);
  expect([KintarImage.cache.size, KintarAsset.tracked.size]).toEqual([0, 0]);
});

test('a picture that comes late does not replace the one asked for since', async () => {
  let send = () => {};
  delay = async url => {
    // The request for "1" hangs until `send` is called, which happens after "2" has arrived.
    if (url === '1') await new Promise<void>(resolve => (send = resolve));
  };
  const image = new KintarImage('1');
  const sprite = { texture: Texture.EMPTY };
  image.show(sprite);
  const first = image.load();
  image.unload();
  image.source = '2';
  await image.load();
  send();
  await first;
  expect([image.value.width, sprite.texture.width]).toEqual([2, 2]);
  image.unload();
});

test('loads and releases may cross in any order', async () => {
  // The delays draw from the same generator as the steps, so one more draw or request shifts the
  // choices that follow.
  const random = new KintarValueRandom(7);
  const pick = <Entry>(list: readonly Entry[]) => list[random.int(list.length)];
  delay = async () => {
    for (let turns = random.int(6); turns > 0; turns--) await new Promise(resolve => setTimeout(resolve));
  };
  // Two images share the file "1", and the inventory below owns two of the images besides their
  // own loads, so releases overlap both by file and by owner.
  const images = ['1', '1', '2', '3'].map(source => new KintarImage(source));
  const sprites = images.map(image => {
    const sprite = { texture: Texture.EMPTY };
    image.show(sprite);
    return sprite;
  });
  const assets = [...images, new KintarInventory(images[0], images[2])];
  for (let round = 0; round < 25; round++) {
    const loads: Promise<void>[] = [];
    for (let step = random.int(20); step > 0; step--) {
      const asset = pick(assets);
      if (random.int(2)) loads.push(asset.load());
      else asset.unload();
      // The source may change while a load is still under way.
      if (random.int(4) === 0) pick(images).source = pick(['1', '2', '3', '4']);
      if (random.int(3) === 0) await delay('');
    }
    await Promise.all(loads);
    images.forEach((image, i) => {
      const place = `round ${round}, image ${i}`;
      expect(image.loaded, place).toBe(image.owners.length > 0);
      // The four files all exist, so the empty picture here would mean a failed load.
      expect(image._value, place).not.toBe(KintarImageUtils.EMPTY);
      expect(sprites[i].texture.source, place).toBe(image._value ?? Texture.EMPTY.source);
    });
  }
  // One release for each asset is enough, however often it was loaded, since repeated loads by one
  // owner count once.
  for (const asset of assets) asset.unload();
  expect([KintarImage.cache.size, KintarAsset.tracked.size]).toEqual([0, 0]);
  expect(sprites.every(({ texture }) => texture === Texture.EMPTY)).toBe(true);
});
