/*
 * Generated samples and pixels are turned into files, sent as base64 into a Chromium page, decoded
 * there by the browser itself and brought back as plain arrays for comparison. One browser and one
 * page are opened before the first test and shared by the whole run. The test with doubled picture
 * data and the one that lays out a sheet need no page.
 */
import { type Browser, chromium, type Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Frame } from '#art/types';
import { toWebp } from '../../tools/assets/webp.mjs';
import { chromiumFlags, findChromium } from '../../tools/chromium.mjs';
import { encodeMp3 } from './mp3';
import { encodePng } from './png';
import { layOut } from './sheet';

// Whether a file is right shows in the browser that plays and shows it.
let browser: Browser;
let page: Page;
beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findChromium(), args: chromiumFlags });
  page = await browser.newPage();
});
// If the launch failed, there is no browser, and closing it would only add a second error to the
// first.
afterAll(() => browser?.close());

const text = (file: Uint8Array) => Buffer.from(file).toString('base64');

function picture(width: number, height: number, color: (x: number, y: number) => number[]): Frame {
  const pixels = new Uint8ClampedArray(width * height * 4);
  for (let i = 0; i < width * height; i++) pixels.set(color(i % width, Math.floor(i / width)), i * 4);
  return { width, height, pixels };
}

/** The pixels that a picture file shows. */
const see = (file: Uint8Array) =>
  page.evaluate(async file => {
    const image = new Image();
    // Without a media type the browser tells the format from the bytes, so this serves PNG and
    // WebP alike.
    image.src = `data:;base64,${file}`;
    await image.decode();
    const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    context.drawImage(image, 0, 0);
    return [...context.getImageData(0, 0, image.width, image.height).data];
  }, text(file));

test.each([
  [44100, 1],
  [32000, 2],
  [24000, 2],
])('a sound at %i Hz on %i channels keeps its length and place', async (rate, count) => {
  // Not a whole number of MP3 frames: 44223 samples fill 38.4 frames of 1152, so the length fits
  // only if the padding is cut off exactly.
  const length = rate + 123;
  // A loop: its end runs on into its beginning.
  const wave = (i: number) => Math.sin((i / length) * 2 * Math.PI * 440) * 0.5;
  const samples = Float32Array.from({ length }, (_, i) => wave(i));
  const file = await encodeMp3({ rate, channels: Array.from({ length: count }, () => samples) });
  const heard = await page.evaluate(
    async ([file, rate]) => {
      const bytes = Uint8Array.from(atob(file), letter => letter.charCodeAt(0));
      // Decoding resamples to the rate of the context, so any rate but the file's own would change
      // the number of samples.
      const sound = await new OfflineAudioContext(1, 1, rate).decodeAudioData(bytes.buffer);
      return [...sound.getChannelData(0)];
    },
    [text(file), rate] as const,
  );
  expect(heard.length).toBe(length);
  // Tight enough to notice a shift by a single sample: at 44100 Hz that alone makes a difference
  // of up to 0.031.
  expect(heard.reduce((worst, sample, i) => Math.max(worst, Math.abs(sample - wave(i))), 0)).toBeLessThan(0.03);
});

// Opacity is either full or, with black, zero: a canvas multiplies colors by their opacity, and
// half clear ones might come back rounded.
test.each([
  ['few colors', picture(7, 5, (x, y) => [x * 30, y * 40, 200, 255])],
  ['many colors', picture(40, 30, (x, y) => [x * 6, y * 8, x ^ y, 255])],
  ['clear ground', picture(3, 3, x => (x ? [255, 0, 9, 255] : [0, 0, 0, 0]))],
])('a picture of %s keeps its pixels', async (_, frame) => {
  expect(await see(encodePng([frame]))).toEqual([...frame.pixels]);
});

test.for<[kind: string, frame: Frame]>([
  ['few colors', picture(200, 100, (x, y) => [(x & y) % 30, 40, 200, 255])],
  ['many colors', picture(200, 100, (x, y) => [x, y, x ^ y, 255])],
])('a picture of %s keeps its pixels as a smaller file', async ([, frame], { skip }) => {
  const smaller = await toWebp(encodePng([frame]));
  if (!smaller) return skip('Its package is optional, and not installed here');
  expect(await see(smaller)).toEqual([...frame.pixels]);
});

test('a picture whose pixels come in several pieces stays as it is', async () => {
  const file = Buffer.from(encodePng([picture(200, 100, (x, y) => [x, y, x ^ y, 255])]));
  // A chunk begins with four bytes of length, then its name, so it starts four bytes before the
  // name.
  const at = file.indexOf('IDAT') - 4;
  const end = at + 12 + file.readUInt32BE(at);
  // The second piece starts at the same chunk that ends the first, so the file holds its IDAT
  // twice.
  expect(await toWebp(Buffer.concat([file.subarray(0, end), file.subarray(at)]))).toBe(undefined);
});

test('sheets go on in a new row where a picture would become too wide', () => {
  const frames = [1, 2, 3].map(shade => picture(2000, 10, () => [shade, 0, 0, 255]));
  frames[1].offset = { x: -40, y: 20 };
  const { picture: sheet, data } = layOut({ frames, tags: [{ name: 'r:start', from: 1, to: 1 }] });
  expect(data.frames.map(({ frame }) => [frame.x, frame.y])).toEqual([
    [0, 0],
    [2000, 0],
    [0, 10],
  ]);
  expect(data.frames[1].spriteSourceSize).toEqual({ x: -40, y: 20, w: 2000, h: 10 });
  // That byte is the red of the first pixel in row 10, where the third frame, of shade 3, begins.
  expect([sheet.width, sheet.height, sheet.pixels[4000 * 10 * 4]]).toEqual([4000, 20, 3]);
});
