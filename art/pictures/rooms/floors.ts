import { type Color, mix } from '#art/kit';
import { chanceAt } from '../sky';
import type { Light } from './light';
import type { Area, Region } from './region';
import type { Site } from './site';
import { tonesOf } from './tones';

/** Covers the ground of a room. */
export type Floor = (site: Site, ground: Region, light: Light) => void;

/** A slab, board or plate. It has one tone: the light at its middle. */
export interface Piece extends Area {
  /** Lightens or darkens it among its neighbors. */
  shift: number;
}

/** The pieces that lie in an area, wherever a room begins. */
export type Laying = (area: Area) => Iterable<Piece>;

interface FloorOptions {
  /** The tone without any light, and how far light raises it. */
  dark?: number;
  range?: number;
  /** What warm light turns the ground towards. Blue and honey would make gray. */
  warm?: readonly [color: Color, most: number];
  /** How much darker the joints are. */
  joint?: number;
  /** Some pieces have another color: the share of them, and their ramp. */
  accent?: { share: number; ramp: readonly Color[] };
  /** Rivets, knots and the like, in steps of the ramp. */
  detail?: (piece: Piece, i: number, j: number) => number;
}

/** Under a wall the ground is darker, so many rows deep. */
const shadow = 6;

export const laid =
  (laying: Laying, ramp: readonly Color[], options: FloorOptions = {}): Floor =>
  (site, ground, light) => {
    const { dark = 1.2, range = 1.95, joint = 0.62, accent, detail, warm: [glow, most] = ['honey', 0.33] } = options;
    const tones = tonesOf(ramp);
    const others = accent && tonesOf(accent.ramp);
    for (const piece of laying(site.frame)) {
      const { x, y, width, height, shift } = piece;
      const middle = middleOf(piece, ground);
      if (!middle) continue;
      const [cx, cy] = middle;
      const gloom = light.gloom(cx, cy);
      const lit = dark * (1 + gloom * 1.9) + light.at(cx, cy) * range + shift;
      const warmth = light.warmthAt(cx, cy) * most;
      const paint = others && chanceAt(x, y, 91) < accent.share ? others : tones;
      for (let j = 0; j < height; j++) {
        for (let i = 0; i < width; i++) {
          if (!ground.has(x + i, y + j)) continue;
          // Where a piece shows only its last column, that isn't a joint.
          const isRest = i === width - 1 && !ground.has(x + i - 1, y + j);
          let tone = lit + (isRest ? 0 : edgeOf(piece, i, j, joint));
          if (detail) tone += detail(piece, i, j);
          if (!ground.has(x + i, y + j - shadow)) tone -= 0.75;
          const color = gloom ? mix(paint(tone), 'fog', gloom * 0.27) : paint(tone);
          site.set(x + i, y + j, warmth ? mix(color, glow, warmth) : color);
        }
      }
    }
  };

/** The middle of what a piece covers; pieces at the border are cut. */
function middleOf({ x, y, width, height }: Piece, ground: Region): [x: number, y: number] | undefined {
  let [left, top, right, bottom] = [width, height, -1, -1];
  // Every other place is enough, but of some pieces only the last row or column is there.
  const next = (at: number, length: number) => (at === length - 2 ? length - 1 : at + 2);
  for (let j = 0; j < height; j = next(j, height)) {
    for (let i = 0; i < width; i = next(i, width)) {
      if (!ground.has(x + i, y + j)) continue;
      left = Math.min(left, i & ~1);
      right = Math.max(right, i & ~1);
      top = Math.min(top, j & ~1);
      bottom = j & ~1;
    }
  }
  return right < 0 ? undefined : [x + (left + right + 2) / 2, y + (top + bottom + 2) / 2];
}

/** The joint lies at the right and below; the upper edge catches some light, and the corners are worn. */
function edgeOf({ width, height }: Piece, i: number, j: number, joint: number): number {
  if (i === width - 1 || j === height - 1) return -joint;
  if (width > 8 && height > 8 && (i === 0 || i === width - 2) && (j === 0 || j === height - 2)) return -joint * 0.72;
  return j === 0 ? 0.25 : i === 0 ? 0.12 : 0;
}

/** Square slabs, of which every fifth is joined with its neighbor, or the grid looks printed. */
export const slabs = (size: number, shift = 0.25): Laying =>
  function* ({ x, y, width, height }) {
    const used = new Set<string>();
    for (let row = Math.floor(y / size) - 1; row * size < y + height; row++) {
      for (let column = Math.floor(x / size) - 1; column * size < x + width; column++) {
        if (used.has(`${column},${row}`)) continue;
        const chance = chanceAt(column, row, 21);
        const wide = chance < 0.2 && !used.has(`${column + 1},${row}`) ? 2 : 1;
        const high = chance >= 0.2 && chance < 0.3 ? 2 : 1;
        for (let i = 0; i < wide; i++) for (let j = 0; j < high; j++) used.add(`${column + i},${row + j}`);
        yield {
          x: column * size,
          y: row * size,
          width: wide * size,
          height: high * size,
          shift: (chanceAt(column, row, 3) - 0.5) * shift,
        };
      }
    }
  };

/** The same pieces along a way that leads up. */
export const upwards = (laying: Laying): Laying =>
  function* ({ x, y, width, height }) {
    for (const piece of laying({ x: y, y: x, width: height, height: width }))
      yield { ...piece, x: piece.y, y: piece.x, width: piece.height, height: piece.width };
  };

/** Rows of boards or long stones, their ends at different places in each row. */
export const rows = (height: number, [shortest, longest]: readonly [number, number], shift = 0.3): Laying =>
  function* (area) {
    for (let row = Math.floor(area.y / height); row * height < area.y + area.height; row++) {
      let x = Math.floor(area.x / 400) * 400 - Math.floor(chanceAt(row, 1, 1) * shortest);
      for (let index = 0; x < area.x + area.width; index++) {
        const width = shortest + Math.floor(chanceAt(row, index, 2) * (longest - shortest));
        if (x + width > area.x)
          yield { x, y: row * height, width, height, shift: (chanceAt(row, index, 3) - 0.5) * shift };
        x += width;
      }
    }
  };
