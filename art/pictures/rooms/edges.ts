import { type Color, mix } from '#art/kit';
import { chanceAt } from '../sky';
import type { Light } from './light';
import type { Region } from './region';
import type { Site } from './site';
import { tonesOf } from './tones';

export interface EdgeStyle {
  /** Lips and kerbs, from dark to lit. */
  ramp: readonly Color[];
  /** The blocks under the floor. */
  under: readonly Color[];
  /** How far they hang down. */
  drop: readonly [least: number, most: number];
  /** How wide a block is. */
  block: number;
}

/** What shows that a floor ends: a lit lip and dark blocks below it, kerbs at its sides. */
export function paintEdges(site: Site, ground: Region, open: Region, style: EdgeStyle, light: Light): void {
  const { frame } = site;
  const edge = tonesOf(style.ramp);
  const under = tonesOf(style.under);
  const [least, most] = style.drop;
  const inside = (x: number, y: number) => ground.has(x, y) && !open.has(x, y);
  for (let y = frame.y - most; y < frame.y + frame.height + 3; y++) {
    for (let x = frame.x - 3; x < frame.x + frame.width + 3; x++) {
      if (!inside(x, y)) continue;
      if (!ground.has(x, y + 1)) {
        const lit = light.at(x, y);
        const block = Math.floor((x + 6) / style.block);
        const seam = (((x + 6) % style.block) + style.block) % style.block;
        const deep = least + Math.floor(chanceAt(block, y, 9) * (most - least + 1));
        for (let row = 3; row <= deep; row++) {
          const dark = row === 3 || row === deep || seam === 0;
          const tone = (row === 4 ? 2.3 : 2 - row * 0.06) + (seam === 1 ? 0.2 : 0);
          site.set(x, y + row, dark ? 'ink' : under(tone));
        }
        site.set(x, y + 1, edge(2.4 + lit * 1.6)).set(x, y + 2, edge(1.8 + lit));
      }
      for (const side of [-1, 1]) {
        if (ground.has(x + side, y)) continue;
        const lit = light.at(x, y);
        site.set(x + side, y, edge((side < 0 ? 2.2 : 2.4) + lit * 1.6));
        site.set(x + 2 * side, y, edge((side < 0 ? 1.6 : 1.3) + lit));
        site.set(x + 3 * side, y, 'ink');
      }
    }
  }
}

/** Everything darker on the way from a place into the dark. */
export const fading =
  (amount: number) =>
  (color: Color): number =>
    mix('ink', color, amount);
