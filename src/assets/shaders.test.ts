/*
 * Draws a white sheet through a real filter and reads back single pixels, so the shader code
 * itself is run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { KintarRectangle, KintarRenderer } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { ShaderFilter, shaders } from './shaders';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** A screen of 40 x 40 pixels, white up to the given column, seen through a filter. */
function look(width: number, filter: ShaderFilter<Record<string, number>>) {
  const frames = takeFrames();
  const renderer = new KintarRenderer({ width: 40, height: 40, layers: { main: ['fixed'] } });
  const sheet = new KintarRectangle({ size: { x: width, y: 40 }, fill: 0xffffff });
  renderer.attach('main', sheet);
  renderer.filters.push(filter);
  // The shaders count pixels from the corner of the filtered area, so it must be the whole screen
  // for the bounds below to mean screen pixels.
  renderer.area = { x: 0, y: 0, width: 40, height: 40 };
  return () => frames.picture(renderer);
}

test('the clipper shows a rectangle of the screen, turned as it is told', async () => {
  const bounds = { minX: 10, medX: 20, maxX: 30, minY: 10, medY: 20, maxY: 30 };
  const filter = new ShaderFilter(shaders.clipper, bounds);
  const picture = look(40, filter);
  const corners = async () => {
    const at = await picture();
    return [at(20, 20), at(11, 11), at(28, 11), at(20, 7), at(8, 20)].map(color => color === '#ffffff');
  };
  expect(await corners()).toEqual([true, true, true, false, false]);
  filter.uniforms.rads = Math.PI / 2;
  expect(await corners()).toEqual([true, true, true, false, false]);
  // Turned by 45 degrees, the square reaches about 14 pixels from its middle along the axes, so
  // (20, 7) comes inside while the corner (11, 11) falls out.
  filter.uniforms.rads = Math.PI / 4;
  expect(await corners()).toEqual([true, false, false, true, true]);
});

test('the waver moves rows sideways, further towards the bottom', async () => {
  // With so long a wave the sine stays at about 1, so only the width counts: halfway down it is a
  // quarter of 40 pixels, and the edge moves from 30 to 20.
  const filter = new ShaderFilter(shaders.waver, { size: 1e6, phase: 0.25, widthBottom: 0.5 });
  const at = await look(30, filter)();
  const edge = (y: number) =>
    Array.from({ length: 40 }, (_, x) => at(x, y)).filter(color => color === '#ffffff').length;
  expect([0, 20, 39].map(edge)).toEqual([30, 20, 10]);
});
