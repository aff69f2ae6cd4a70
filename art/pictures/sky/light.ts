import { alpha, blue, type Canvas, type Color, green, pixel, red, rgba } from '#art/kit';

/** Brightens a pixel towards a color without burning it out; on clear ground it leaves a haze. */
export function glow(canvas: Canvas, x: number, y: number, color: Color, amount: number): void {
  const under = canvas.get(x, y);
  if (alpha(under) < 255) {
    canvas.blend(x, y, color, amount);
    return;
  }
  const light = pixel(color);
  const add = (channel: (value: number) => number) =>
    channel(under) + channel(light) * amount * (1 - channel(under) / 255);
  canvas.set(x, y, rgba(add(red), add(green), add(blue)));
}

export interface HaloOptions {
  strength?: number;
  rings?: number;
  /** Height to width. */
  flat?: number;
}

/** Light in flat rings round a lamp. */
export function halo(
  canvas: Canvas,
  [cx, cy]: readonly [x: number, y: number],
  radius: number,
  color: Color,
  { strength = 0.3, rings = 3, flat = 1 }: HaloOptions = {},
): void {
  for (let y = Math.floor(cy - radius * flat); y <= cy + radius * flat; y++) {
    for (let x = Math.floor(cx - radius); x <= cx + radius; x++) {
      const distance = Math.hypot(x + 0.5 - cx, (y + 0.5 - cy) / flat) / radius;
      if (distance >= 1) continue;
      const ring = Math.ceil((1 - distance) * rings) / rings;
      glow(canvas, x, y, color, strength * ring * ring);
    }
  }
}
