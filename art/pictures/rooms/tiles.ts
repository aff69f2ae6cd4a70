import { type Color, mix } from '#art/kit';
import { chanceAt } from '../sky';
import type { Floor } from './floors';
import type { Light } from './light';
import { tonesOf } from './tones';

interface TileOptions {
  /** From dark to light. */
  ramp: readonly Color[];
  dark?: number;
  range?: number;
}

/** How light a floor is for the piece whose middle lies there. */
const lit = (light: Light, x: number, y: number, { dark = 1, range = 2 }: TileOptions, shift: number): number =>
  dark + light.at(x, y) * range + shift;

/** Round tiles, each in its cell, with bright joints between them. */
export const roundTiles =
  (options: TileOptions & { joint: readonly Color[] }): Floor =>
  (site, ground, light) => {
    const tones = tonesOf(options.ramp);
    const joints = tonesOf(options.joint);
    const { x: left, y: top, width, height } = site.frame;
    for (let row = Math.floor(top / 20); row * 20 < top + height; row++)
      for (let column = Math.floor(left / 20); column * 20 < left + width; column++) {
        const [cx, cy] = [column * 20 + 10, row * 20 + 10];
        // A darker row runs along the sides.
        const isRim = !ground.has(cx - 20, cy) || !ground.has(cx + 20, cy);
        const shift = (chanceAt(column, row, 3) - 0.5) * 0.3 - (isRim ? 0.7 : 0);
        const tone = lit(light, cx, cy, options, shift);
        for (let j = 0; j < 20; j++)
          for (let i = 0; i < 20; i++) {
            const [x, y] = [column * 20 + i, row * 20 + j];
            if (!ground.has(x, y)) continue;
            const away = Math.hypot(i - 9.5, j - 9.5);
            const shade = ground.has(x, y - 6) ? 0 : 0.8;
            if (away > 11) site.set(x, y, joints(1.2 + light.at(cx, cy) * 1.7 - shade - (isRim ? 0.4 : 0)));
            else
              site.set(
                x,
                y,
                tones(tone - shade - (away > 9.9 ? 0.7 : 0) + (away > 8.6 && away <= 9.9 && i + j < 16 ? 0.35 : 0)),
              );
          }
      }
  };

/** Six-sided plates. The strokes of light that run through the core follow these joints. */
export const hexagons =
  (options: TileOptions & { joint: Color; glow: Color }): Floor =>
  (site, ground, light) => {
    const tones = tonesOf(options.ramp);
    const { x: left, y: top, width, height } = site.frame;
    for (let y = top; y < top + height; y++)
      for (let x = left; x < left + width; x++) {
        if (!ground.has(x, y)) continue;
        const { wall, column, row } = hexagonAt(x, y);
        const [cx, cy] = [column * 10, row * 5];
        const bright = light.at(cx, cy);
        if (wall) site.set(x, y, mix(options.joint, options.glow, Math.min(0.7, bright * 0.5)));
        else
          site.set(
            x,
            y,
            tones(
              lit(light, cx, cy, options, (chanceAt(column, row, 3) - 0.5) * 0.5) - (ground.has(x, y - 6) ? 0 : 0.7),
            ),
          );
      }
  };

/** Two plates to a cell of 20 by 10: one in its middle, one across its corners. */
function hexagonAt(x: number, y: number): { wall: boolean; column: number; row: number } {
  const [i, j] = [((x % 20) + 20) % 20, ((y % 10) + 10) % 10];
  const [cellX, cellY] = [x - i, y - j];
  // From the middle of the plate that spans 3 to 17 across, and 5 above to 5 below the cell's border.
  const rise = j < 5 ? j : 10 - j;
  const half = 7 - rise * 0.6;
  const across = Math.abs(i - 10);
  const inner = across < half;
  const wall = (rise === 5 && across < 4) || Math.abs(across - half) < 0.7 || (rise === 0 && across > 6.5);
  const upper = j < 5;
  if (inner) return { wall, column: cellX / 10 + 1, row: cellY / 5 + (upper ? 0 : 2) };
  return { wall, column: cellX / 10 + (i < 10 ? 0 : 2), row: cellY / 5 + 1 };
}

/** A carpet woven in lozenges. */
export const carpet =
  (options: TileOptions & { thread: Color }): Floor =>
  (site, ground, light) => {
    const tones = tonesOf(options.ramp);
    const { x: left, y: top, width, height } = site.frame;
    for (let y = top; y < top + height; y++)
      for (let x = left; x < left + width; x++) {
        if (!ground.has(x, y)) continue;
        const [u, v] = [Math.floor((x + 2 * y) / 24), Math.floor((x - 2 * y) / 24)];
        const thread = (((x + 2 * y) % 24) + 24) % 24 < 1 || (((x - 2 * y) % 24) + 24) % 24 < 1;
        const [cx, cy] = [(u + v + 1) * 12, (u - v) * 6];
        const tone = lit(light, cx, cy, options, ((u + v) & 1 ? 0.35 : 0) - (ground.has(x, y - 6) ? 0 : 0.8));
        site.set(x, y, thread ? mix(tones(tone), options.thread, 0.4) : tones(tone));
      }
  };
