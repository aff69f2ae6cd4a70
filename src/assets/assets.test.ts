/*
 * Loads real asset groups and pictures against a stubbed `fetch` and checks what stays in memory
 * and what reaches the screen. Before a test runs, one-colored squares, a silent sound and tiny
 * metrics are made to answer requests by the ending or folder of their address. One test compares
 * the sizes of the engine's caches and the set of living textures before and after much loading
 * and unloading. The other reads pixels to tell which variant of a picture is drawn.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KintarAsset, KintarImage } from '#engine/assets';
import { KintarAudio } from '#engine/audio';
import { KintarValueRandom } from '#engine/core';
import { KintarRenderer, KintarSprite } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { translator } from '#game/translator';
import { coloredContentMap, colorModes, content, inventories, languageFiles } from '.';

/** Two frames of silence as a sound file. */
const silence = Uint8Array.from(atob('UklGRigAAABXQVZFZm10IBAAAAABAAEAQB8AAIA+AAACABAAZGF0YQQAAAAAAAAA'), letter =>
  letter.charCodeAt(0),
);

async function square(color: string): Promise<Blob> {
  const canvas = new OffscreenCanvas(20, 20);
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, 20, 20);
  return canvas.convertToBlob();
}

beforeEach(async () => {
  const [plain, colored, german] = await Promise.all(['#0000ff', '#ff0000', '#00ff00'].map(square));
  // The first pattern that fits wins, so the two folders must stand before the plain `png`, which
  // would fit their addresses too.
  const files: [RegExp, BodyInit][] = [
    [/colored\/.*png$/, colored],
    [/es_ES\/.*png$/, german],
    [/png$/, plain],
    [/mp3$/, silence],
    [/csv$/, '16;0;0;14\n65;0;0;8;8;0;0;8;8'],
    [
      /json$/,
      '{ "frames": [{ "frame": { "x": 0, "y": 0, "w": 20, "h": 20 }, "duration": 100 }], "meta": { "frameTags": [] } }',
    ],
  ];
  // Each request gets a `Response` of its own, because a body can be read only once.
  vi.stubGlobal('fetch', async (url: string) => new Response(files.find(([name]) => name.test(url))?.[1]));
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('200 groups that come and go in any order leave nothing behind', async () => {
  const frames = takeFrames();
  const textures = new Set<WebGLTexture>();
  // The real methods are taken before the spies replace them; called through the prototype later,
  // they would lead back into the spies without end.
  const { createTexture, deleteTexture } = WebGL2RenderingContext.prototype;
  vi.spyOn(WebGL2RenderingContext.prototype, 'createTexture').mockImplementation(function (
    this: WebGL2RenderingContext,
  ) {
    const texture = createTexture.call(this);
    textures.add(texture);
    return texture;
  });
  vi.spyOn(WebGL2RenderingContext.prototype, 'deleteTexture').mockImplementation(function (
    this: WebGL2RenderingContext,
    texture,
  ) {
    textures.delete(texture!);
    deleteTexture.call(this, texture);
  });

  const groups = Object.values(inventories);
  const images = new Set(
    groups.flatMap(group => group.assets.flatMap(asset => ('image' in asset ? asset.image : asset))),
  );
  const renderer = new KintarRenderer({ width: 320, height: 240, layers: { main: [] } });
  const sprites = [...images]
    .filter(image => image instanceof KintarImage)
    .map(image => new KintarSprite({ frames: [image] }));
  renderer.attach('main', ...sprites);
  // Loaded and drawn before the counting, so what this picture and the first drawing leave in the
  // caches belongs to the baseline.
  await content.ibuBreak.load();
  await frames.picture(renderer);
  const before = [KintarAsset.tracked.size, KintarImage.cache.size, KintarAudio.cache.size, textures.size];

  const random = new KintarValueRandom(7);
  const owners: (() => void)[] = [];
  // Until 200 loads have started, a turn loads with a chance of 0.6 and otherwise unloads a random
  // owner, or does nothing if there is none. After that it only unloads, until no owner is left.
  for (let started = 0; started < 200 || owners.length > 0; ) {
    if (started < 200 && random.next() < 0.6) {
      const group = groups[random.int(groups.length)];
      // A fresh object for each load, so that a group drawn twice has two owners and each unload
      // gives back its own.
      const owner = {};
      const loading = group.load(owner);
      owners.push(() => group.unload(owner));
      // Only every fourth load is awaited; the others may be unloaded while they are still under
      // way.
      if (started++ % 4 === 0) await loading;
    } else owners.splice(random.int(owners.length), 1)[0]?.();
    // Once `started` stays at 200, this holds on every turn, so frames also run between the last
    // unloads.
    if (started % 20 === 0) await frames.run(2);
  }
  await frames.run(4);
  expect([KintarAsset.tracked.size, KintarImage.cache.size, KintarAudio.cache.size, textures.size]).toEqual(before);
});

test('a new color mode and a new language are on the screen as soon as the assets are loaded again', async () => {
  const frames = takeFrames();
  const renderer = new KintarRenderer({ width: 40, height: 20, layers: { main: ['fixed'] } });
  const figure = new KintarSprite({ frames: [content.ibcDummy], anchor: -1 });
  const button = new KintarSprite({ frames: [content.ibuPressz], anchor: -1, position: { x: 20 } });
  renderer.attach('main', figure, button);
  // The middles of the two 20-pixel squares: the figure on the left follows the color mode, the
  // button on the right the language.
  const look = async () => {
    const at = await frames.picture(renderer);
    return [at(10, 10), at(30, 10)];
  };
  await Promise.all([content.ibcDummy.load(), content.ibuPressz.load()]);
  expect(await look()).toEqual(['#0000ff', '#0000ff']);

  colorModes.content.addLanguage('colored', coloredContentMap);
  colorModes.updateMode('colored');
  translator.content.addLanguage('es_ES', languageFiles('es_ES'));
  await translator.updateLanguage('es_ES');
  await KintarAsset.reload();
  expect(await look()).toEqual(['#ff0000', '#00ff00']);

  colorModes.updateMode('default');
  await translator.updateLanguage('default');
  await KintarAsset.reload();
  expect(await look()).toEqual(['#0000ff', '#0000ff']);
});
