/*
 * Feeds single pixels to the shaders and compares the answers. Each row holds a title, the shader,
 * the pixel, its row in the picture and the expected result.
 */
import { expect, test } from 'vitest';
import type { PixelShader } from '#engine/assets';
import { contrast, dark01, dark02, pixelShaders, tavrinTrueColorFilter } from './pixel-shaders';

type Pixel = [number, number, number, number];

test.each<[string, PixelShader, Pixel, number, Pixel | undefined]>([
  ['contrast', contrast, [64, 128, 192, 77], 0, [40, 128, 215, 77]],
  ['dark rooms', dark01, [255, 128, 3, 200], 0, [85, 42, 1, 200]],
  ['dim rooms', dark02, [255, 255, 255, 255], 0, [117, 117, 117, 255]],
  ['the true face, black and red lines', tavrinTrueColorFilter, [0, 200, 13, 255], 0, undefined],
  ['the true face, all else', tavrinTrueColorFilter, [128, 128, 128, 255], 0, [0, 0, 0, 1]],
  ['a blow that fades in', pixelShaders.ibbArmBullet!, [1, 2, 3, 200], 10, [1, 2, 3, 80]],
  ['two layers in one picture, red', pixelShaders.ibcVexalonBrachistochrone!, [10, 200, 30, 255], 0, [0, 0, 0, 10]],
  [
    'two layers in one picture, blue',
    pixelShaders.ibcVexalonBrachistochrone!,
    [0, 200, 30, 255],
    0,
    [255, 255, 255, 30],
  ],
])('pixels change for %s', (_, shader, pixel, y, expected) => {
  // Fractions are cut off before comparing: 128 darkened to 85 of 255 is 42.67 and counts as 42.
  // Alpha 200 in row 10 of 25 fades to 80. An `undefined` answer passes through `?.` unchanged.
  expect(shader(...pixel, 0, y, new Uint8ClampedArray())?.map(Math.trunc)).toEqual(expected);
});
