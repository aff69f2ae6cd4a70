/*
 * Follows pictures from their source to the screen: how a sprite steps through frames, what a crop
 * leaves, when a picture appears and is let go, and how an animation takes its pace from a sheet.
 * The columns of `stripes` differ in colour, so a single pixel tells which part is shown. Images
 * load in their own time, so tests await `load` before they rely on the picture.
 */
import { expect, test } from 'vitest';
import { KintarAnimationResources, KintarData, KintarImage, type SpriteSheet } from '#engine/assets';
import { KintarAnimation } from './animation';
import type { Crop } from './crop';
import { takeFrames } from './frames.fixture';
import { KintarRenderer } from './renderer';
import { KintarSprite } from './sprite';

const frames = takeFrames();

/** A picture of 32 x 16 pixels in columns of 8: red, green, blue, white. */
function stripes(): KintarImage {
  const canvas = document.createElement('canvas');
  canvas.width = 32;
  canvas.height = 16;
  const context = canvas.getContext('2d')!;
  for (const [index, color] of ['#f00', '#0f0', '#00f', '#fff'].entries()) {
    context.fillStyle = color;
    context.fillRect(index * 8, 0, 8, 16);
  }
  return new KintarImage(canvas.toDataURL());
}

/** Its columns as the frames of a sheet. */
function sheet(...durations: number[]): KintarAnimationResources {
  const data = {
    frames: durations.map((duration, index) => ({ frame: { x: index * 8, y: 0, w: 8, h: 16 }, duration })),
  };
  const source = URL.createObjectURL(new Blob([JSON.stringify(data)]));
  return new KintarAnimationResources(stripes(), new KintarData<SpriteSheet>(source));
}

// The first tick already counts, so at a duration of 2 the first image is seen once and the next
// ones twice. At 2.5 the image changes on ticks 3 and 6, with no remainder carried over. Index 7,
// past the end, goes on from 0, and -1 means the last image.
test.each([
  [{ duration: 2, index: 2 }, [2, 0, 0, 1, 1, 2]],
  [{ duration: 2, reverse: true }, [0, 2, 2, 1, 1, 0]],
  [{ duration: 2.5 }, [0, 0, 1, 1, 1, 2]],
  [{ duration: 0, index: 7 }, [0, 1, 2, 0, 1, 2]],
  [{ active: false, index: -1 }, [2, 2, 2, 2, 2, 2]],
])('frames follow each other: %o', (options, expected) => {
  const images = [stripes(), stripes(), stripes()];
  const sprite = new KintarSprite({ frames: images, active: true, ...options });
  const shown = expected.map(() => {
    sprite.tick();
    return images.indexOf(sprite.frame()!);
  });
  expect(shown).toEqual(expected);
});

// A positive side is cut off, while a negative one keeps that many pixels at its own side: left -8
// leaves the last 8 columns, from x 24.
test.each<[Partial<Crop>, number[]]>([
  [{}, [0, 0, 32, 16]],
  [{ left: 4, right: 4 }, [4, 0, 24, 16]],
  [{ left: -8 }, [24, 0, 8, 16]],
  [{ right: -10, top: 3, bottom: 3 }, [0, 3, 10, 10]],
])('a crop of %o leaves %o', async (crop, [x, y, width, height]) => {
  const image = stripes();
  const sprite = new KintarSprite({ frames: [image], crop });
  expect([sprite.compute().x, sprite.read().length]).toEqual([0, 0]);
  sprite.setup();
  await image.load();
  expect(sprite.texture.frame).toMatchObject({ x, y, width, height });
  expect([sprite.compute().value(), sprite.read().length]).toEqual([{ x: width, y: height }, width * height * 4]);
});

test('a sprite shows its picture as soon as it is there, cropped, and lets go of it at the end', async () => {
  const image = stripes();
  const renderer = new KintarRenderer({ width: 16, height: 16, position: 8, layers: { main: [] } });
  // The crop leaves 16 pixels, which anchor 1 at position 16 spreads over the whole canvas: green
  // on the left, blue on the right.
  const sprite = new KintarSprite({ frames: [image], crop: { left: 8, right: 8 }, position: 16, anchor: 1 });
  const look = async () => {
    const at = await frames.picture(renderer);
    return [at(2, 2), at(12, 12)];
  };
  renderer.attach('main', sprite);
  await frames.run(4);
  await image.load();
  expect(await look()).toEqual(['#00ff00', '#0000ff']);
  image.unload();
  expect(sprite.texture.width).toBe(1);
  await image.load();
  // The crop grows to 24 pixels, but leftwards out of view, so the same two columns stay in place;
  // the green tint turns the blue one black.
  sprite.crop.left = 0;
  sprite.tint = 0x00ff00;
  expect(await look()).toEqual(['#00ff00', '#000000']);
  renderer.detach('main', sprite);
  await frames.run(2);
  expect([image.sprites.length, sprite.image]).toEqual([0, null]);
  renderer.stop();
});

test('a sprite that has left takes nothing from the next one, and may come back beside it', async () => {
  const image = stripes();
  await image.load();
  const renderer = new KintarRenderer({ width: 16, height: 16, position: 8, layers: { main: [] } });
  // Magenta holds no green, so if this tint lingered, the green column of `next` would come out
  // black.
  const first = new KintarSprite({ frames: [image], crop: { left: 24 }, tint: 0xff00ff });
  const next = new KintarSprite({ frames: [image], crop: { left: 8, right: 16 }, position: 16, anchor: 1 });
  const look = async () => {
    const at = await frames.picture(renderer);
    return [at(2, 2), at(12, 12)];
  };
  renderer.attach('main', first);
  expect(await look()).toEqual(['#ff00ff', '#000000']);
  renderer.detach('main', first);
  renderer.attach('main', next);
  expect(await look()).toEqual(['#000000', '#00ff00']);
  renderer.attach('main', first);
  expect(await look()).toEqual(['#ff00ff', '#00ff00']);
  renderer.stop();
});

test('an animation goes through its sheet at the pace that the sheet sets', async () => {
  const resources = sheet(100, 50, 10);
  const early = new KintarAnimation({ resources });
  early.tick();
  await resources.load();
  const animation = new KintarAnimation({ resources, active: true, subcrop: { top: 8, left: -2 } });
  const shown = Array.from({ length: 7 }, () => {
    animation.tick();
    return animation.index;
  });
  // A game tick lasts 1000 / 30 ms, so 100, 50 and 10 ms make 3, 2 and 1 ticks. The first tick
  // counts, so frame 0 is seen only twice at first.
  expect(shown).toEqual([0, 0, 1, 1, 2, 0, 0]);
  animation.refresh();
  // Within column 0, left -2 keeps x 6 to 8, and top 8 keeps the lower half.
  expect(animation.texture.frame).toMatchObject({ x: 6, y: 8, width: 2, height: 8 });

  const other = sheet(1000, 1000);
  await other.load();
  animation.extrapolate = false;
  animation.use(other).enable(1).tick();
  // 1000 ms would make 30 game ticks; with `extrapolate` off the duration is 1.
  expect([animation.frames.length, animation.index, animation.duration]).toEqual([2, 1, 1]);

  // What was still loading when the animation looked has arrived.
  early.tick();
  expect(early.frame()).toBe(resources.image);
});
