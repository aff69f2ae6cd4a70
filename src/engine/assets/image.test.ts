/*
 * Checks pictures by the pixels that come out of them, read through a canvas or drawn by a real
 * WebGL renderer, and the color helpers by their numbers. `row` makes the picture files, so every
 * expected byte is known beforehand.
 */
import { Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { expect, test } from 'vitest';
import { KintarImage, KintarImageUtils } from '.';

/** A picture file with these pixels in one row. */
async function row(...pixels: number[][]): Promise<string> {
  const canvas = new OffscreenCanvas(pixels.length, 1);
  const bytes = new Uint8ClampedArray(pixels.flat());
  canvas.getContext('2d')!.putImageData(new ImageData(bytes, pixels.length, 1), 0, 0);
  return URL.createObjectURL(await canvas.convertToBlob());
}

test('a shader changes each pixel once, and only for its own asset', async () => {
  const source = await row([10, 20, 30, 255], [40, 50, 60, 255], [70, 80, 90, 255]);
  const plain = new KintarImage(source);
  // The first pixel's red becomes 10.9 and is cut to 10, where rounding would give 11. Its blue
  // takes `pixels[0]`, also 10; the middle pixel returns nothing and stays.
  const shaded = new KintarImage(source, (red, green, _blue, alpha, x, y, pixels) =>
    x === 1 ? undefined : [red + 0.9, green, pixels[0], alpha - y],
  );
  await Promise.all([plain.load(), shaded.load()]);
  expect([...KintarImageUtils.pixels(shaded.value)]).toEqual([10, 20, 10, 255, 40, 50, 60, 255, 70, 80, 10, 255]);
  expect([...KintarImageUtils.pixels(plain.value, { x: 1, y: 0, width: 1, height: 1 })]).toEqual([40, 50, 60, 255]);
  plain.unload();
  shaded.unload();
});

test('a sprite follows its picture, and a released picture may still be drawn', async () => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 1, height: 1 });
  const canvas = document.createElement('canvas').getContext('2d')!;
  const drawn = (sprite: Sprite) => {
    renderer.render(sprite);
    // The copy must follow the rendering at once, since a WebGL canvas may lose its content after
    // the current task.
    canvas.drawImage(renderer.canvas, 0, 0);
    return [...canvas.getImageData(0, 0, 1, 1).data];
  };
  const image = new KintarImage(await row([255, 0, 0, 128]));
  const sprite = new Sprite();
  image.show(sprite);
  expect(drawn(sprite)).toEqual([0, 0, 0, 255]);
  await image.load();
  // Red at alpha 128 over the opaque black background gives 255 × 128 / 255 = 128.
  expect(drawn(sprite)).toEqual([128, 0, 0, 255]);
  // A texture of its own on the same source isn't among the image's sprites, so it keeps the
  // picture after the release.
  const trace = new Sprite(new Texture({ source: image.value }));
  image.unload();
  expect(drawn(sprite)).toEqual([0, 0, 0, 255]);
  expect(drawn(trace)).toEqual([128, 0, 0, 255]);
  await image.load();
  expect(drawn(sprite)).toEqual([128, 0, 0, 255]);
  image.hide(sprite);
  image.unload();
  expect(drawn(new Sprite(new Texture({ source: KintarImageUtils.EMPTY })))).toEqual([0, 0, 0, 255]);
  for (const texture of KintarImageUtils.dumpster.splice(0)) texture.destroy();
  renderer.destroy();
});

// Channels move separately: in the last row red goes 16 + 32 × 0.25 = 24 (0x18), while blue falls
// 48 - 32 × 0.25 = 40 (0x28).
test.each([
  [KintarImageUtils.color.of('hsl(0, 100%, 50%)'), 0xff0000],
  [KintarImageUtils.color.of('#808182'), 0x808182],
  [KintarImageUtils.color.of('rgba(1, 2, 3, 0.5)'), 0x010203],
  [KintarImageUtils.gradient(0x000000, 0xffffff, 0.5), 0x808080],
  [KintarImageUtils.gradient(0x102030, 0x304010, 0.25), 0x182828],
])('color %i', (color, expected) => {
  expect(color).toBe(expected);
});
