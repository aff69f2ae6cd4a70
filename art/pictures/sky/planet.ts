import { type Canvas, type Color, toneOf, where } from '#art/kit';
import { clouds } from './noise';

interface Planet {
  x: number;
  y: number;
  radius: number;
  /** All from night to day. */
  sea: readonly Color[];
  land: readonly Color[];
  cloud: readonly Color[];
  air: Color;
  seed: number;
  /** How much of it is land, from 0 to 1. */
  ground?: number;
}

/** A globe lit from the upper left, in flat tones. */
export function drawPlanet(canvas: Canvas, planet: Planet): void {
  const { x: cx, y: cy, radius, sea, land, cloud, air, seed, ground = 0.5 } = planet;
  for (let y = Math.floor(cy - radius * 1.1); y <= cy + radius * 1.1; y++) {
    for (let x = Math.floor(cx - radius * 1.1); x <= cx + radius * 1.1; x++) {
      const [u, v] = [(x + 0.5 - cx) / radius, (y + 0.5 - cy) / radius];
      const away = Math.hypot(u, v);
      if (away > 1.1) continue;
      const day = 0.62 - u * 0.45 - v * 0.5;
      if (away > 1) {
        if (day > 0.4) canvas.blend(x, y, air, (1.1 - away) * 5 * Math.min(1, day));
        continue;
      }
      // The globe bends its own map: places near the edge lie closer together.
      const bend = 1 / Math.sqrt(1.15 - away * away);
      const [east, north] = [u * bend * 2.1, v * bend * 3.4];
      const surface = clouds(east, north, seed) > 1 - ground ? land : sea;
      const tones = clouds(east * 1.3 + 9, north * 2.4, seed + 7) > 0.63 ? cloud : surface;
      canvas.set(x, y, away > 0.965 && day > 0.5 ? air : toneOf(tones, day * (tones.length - 1) * 1.15, 2));
    }
  }
}

/** The world with a ring that lies on the way between the outpost and everywhere else. */
export function drawRingedWorld(canvas: Canvas, cx: number, cy: number): void {
  const ring = (isNear: boolean) =>
    where((x, y) => {
      const [u, v] = [x - cx + (y - cy) * 0.4, (y - cy + (x - cx) * 0.22) * 3.6];
      const away = Math.hypot(u, v);
      return away > 19 && away < 25 && Math.abs(away - 22.4) > 0.5 && v > 0 === isNear;
    });
  canvas.fill(ring(false), 'orchid');
  drawPlanet(canvas, {
    x: cx,
    y: cy,
    radius: 14,
    seed: 5,
    ground: 0.45,
    air: 'lilac',
    sea: ['pitch', 'plum', 'violet', 'orchid'],
    land: ['pitch', 'plum', 'magenta', 'rose'],
    cloud: ['plum', 'violet', 'orchid', 'lilac'],
  });
  canvas.fill(ring(true), 'lilac');
}
