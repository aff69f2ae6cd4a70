import { ColorMatrixFilter } from 'pixi.js';
import { AdvancedBloomFilter, CRTFilter, GlitchFilter, GlowFilter, OutlineFilter } from 'pixi-filters';
import { defineLazy } from '#engine/core';

const lightness = (range: number, least: number) => [0.3 * range, 0.59 * range, 0.11 * range, least, 0];

/** The colors of copies in the archive: only their brightness is left, from black over a dark teal to white. */
function memory(): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.matrix = [
    ...lightness(1.75, -0.7),
    ...lightness(1.15, 0),
    ...lightness(1.25, 0),
    ...[0, 0, 0, 1, 0],
  ] as ColorMatrixFilter['matrix'];
  return filter;
}

const makers = {
  bloom: () => new AdvancedBloomFilter({ threshold: 0.8, bloomScale: 1, quality: 10, brightness: 1 }),
  bloomX: () => new AdvancedBloomFilter({ threshold: 0, bloomScale: 1, quality: 10, brightness: 1 }),
  crt: () =>
    new CRTFilter({
      curvature: 0,
      lineContrast: 0.15,
      lineWidth: 5,
      noise: 0.15,
      noiseSize: 1.5,
      vignetting: 0.1,
      vignettingAlpha: 0.25,
      vignettingBlur: 0.75,
    }),
  glitch: () => new GlitchFilter({ slices: 50, offset: 5 }),
  glow: () => new GlowFilter({ color: 0xffffff, innerStrength: 0, outerStrength: 0, quality: 1 }),
  memory,
  outline: () => new OutlineFilter({ thickness: 2, color: 0x000000, quality: 0.1, alpha: 1, knockout: false }),
};

type Filters = { [Name in keyof typeof makers]: ReturnType<(typeof makers)[Name]> };

/** Screen effects by the names that rooms use. Whoever shows one shares it: what a scene changes, all see. */
export const filters = {} as Filters;
for (const name of Object.keys(makers) as (keyof Filters)[]) defineLazy(filters, name, makers[name]);
