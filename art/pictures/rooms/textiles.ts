/*
 * Paints cloth onto a site pixel by pixel, in the room's coordinates. Later colors cover earlier
 * ones, and shadows tint only what is already opaque, so the floor has to be there first.
 */
import { type Color, mix } from '#art/kit';
import type { Area } from './region';
import type { Site } from './site';

/** A rug of braided rings, from its rim to its middle. */
export function braidedRug(site: Site, { x, y, width, height }: Area, rings: readonly Color[]): void {
  const [rx, ry] = [width / 2, height / 2];
  const [cx, cy] = [x + rx, y + ry];
  // The extra rows and columns make room for the shadow, the same oval moved one right and two
  // down.
  for (let j = y; j < y + height + 3; j++) {
    for (let i = x; i < x + width + 2; i++) {
      const out = Math.hypot((i + 0.5 - cx) / rx, (j + 0.5 - cy) / ry);
      if (out < 1) {
        // Rings count from the rim: with four of them, a place at 0.6 of the way out gets ring 1.
        const ring = Math.floor((1 - out) * rings.length);
        // About 88 strands go round, and each ring turns them a little so that they don't line up.
        const strand = Math.floor(Math.atan2((j - cy) * 2, i - cx) * 14 + ring * 1.5) % 2 === 0;
        site.set(i, j, strand ? mix(rings[ring], 'wine', 0.22) : rings[ring]);
      } else if (Math.hypot((i - 0.5 - cx) / rx, (j - 1.5 - cy) / ry) < 1) site.tint(i, j, 'plum', 0.4);
    }
  }
}

/** A runner with a border and a row of stitches, fringed at its ends. */
export function runner(site: Site, { x, y, width, height }: Area, [light, middle, dark]: readonly Color[]): void {
  site.shade([x + width / 2 + 1, y + height], width / 2, 2, 'plum', 0.3);
  site.box(x, y, width, height, dark).box(x + 2, y + 2, width - 4, height - 4, middle);
  for (let i = x + 4; i < x + width - 4; i += 4) site.box(i, y + 3, 2, 1, light).box(i, y + height - 4, 2, 1, light);
  for (let j = y + 5; j < y + height - 5; j += 4) site.box(x + 3, j, 1, 2, light).box(x + width - 4, j, 1, 2, light);
  for (let j = y; j < y + height; j += 2) site.set(x - 1, j, light).set(x + width, j, light);
}

/** Curtains at the sides of a window, drawn back. */
export function curtains(site: Site, { x, y, width, height }: Area, [light, middle, dark]: readonly Color[]): void {
  for (let row = 0; row < height; row++) {
    // At width 50 a curtain is 8 wide at the top, 3 at row 16, and stays at 2 from row 20.
    const wide = Math.max(2, Math.round(width * 0.16 - row / 3.2));
    for (let i = 0; i < wide; i++) {
      site.set(x - 2 + i, y + row, i % 3 === 0 ? dark : i % 3 === 1 ? light : middle);
      site.set(x + width + 1 - i, y + row, i % 3 === 0 ? dark : middle);
    }
  }
  site.box(x - 5, y - 5, width + 10, 3, 'ink').box(x - 4, y - 4, width + 8, 1, 'honey');
}
