import { Bounds, type Container, type Filter, Matrix } from 'pixi.js';
import { AdvancedBloomFilter, DropShadowFilter, GlowFilter, ZoomBlurFilter } from 'pixi-filters';

/** A rectangle on the canvas, in its pixels. */
export interface ScreenArea {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const COSTLY = [AdvancedBloomFilter, DropShadowFilter, GlowFilter, ZoomBlurFilter];

/** Whether the costly kinds of filters are on, for all renderers. */
export const quality = { fancy: true };

/** Brings a container in line with a list of filters, which PixiJS copies when it is assigned. */
export function assignFilters(container: Container, filters: readonly Filter[]): void {
  const current = container.filters ?? [];
  if (current.length === filters.length && filters.every((filter, index) => filter === current[index])) return;
  container.filters = filters as Filter[];
}

/** Switches the costly filters of a container, and confines all of them to the area if there is one. */
export function adjustFilters(container: Container, area: ScreenArea | undefined): void {
  const { filters } = container;
  if (!filters?.length) return;
  for (const filter of filters) if (COSTLY.some(kind => filter instanceof kind)) filter.enabled = quality.fancy;
  container.filterArea = area && localArea(container, area);
}

/** PixiJS measures the filter area of a container in the container's own space. */
function localArea(container: Container, area: ScreenArea) {
  const transform = container.getGlobalTransform(new Matrix(), false);
  // Scaled to nothing, it shows nothing that could be filtered.
  if (transform.a * transform.d === transform.b * transform.c) return undefined;
  const bounds = new Bounds();
  bounds.addFrame(area.x, area.y, area.x + area.width, area.y + area.height, transform.invert());
  return bounds.rectangle;
}
