import { box, Canvas, type Color, ellipse, mix, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import type { PaintThing, Room } from '../painter';
import type { Site } from '../site';

// The sets of the shows: everything is real as far as the camera sees.

/** How far down the boards of the kitchen's shelves are. */
const SHELF = 161;

/** Tiles, a window onto painted sun, and everything that one needs to look as if one could cook. */
export function kitchenSet(room: Room): void {
  const { site } = room;
  const [left, right, top, base] = [66, 404, 92, 180];
  site.box(left - 4, top - 8, right - left + 8, base - top + 8, 'ink');
  for (let y = top; y < base; y++)
    for (let x = left; x < right; x++) {
      const [u, v] = [x % 12, y % 12];
      const check = (Math.floor(x / 12) + Math.floor(y / 12)) % 2;
      const tile = y > base - 30 ? (check ? 'rose' : 'blush') : check ? 'cream' : 'white';
      site.set(x, y, u === 0 || v === 0 ? mix(tile, 'orchid', 0.4) : tile);
    }
  site.box(left - 4, top - 8, right - left + 8, 7, 'honey').box(left - 4, top - 8, right - left + 8, 2, 'cream');
  for (let x = left; x < right; x += 10) site.box(x, top - 6, 4, 4, (x / 10) % 2 < 1 ? 'white' : 'coral');
  // The window is canvas. So is the sun.
  site.box(310, 104, 58, 42, 'ink').box(312, 106, 54, 38, 'sky').box(312, 132, 54, 12, 'leaf');
  const sun = new Canvas(54, 38).fill(ellipse(38, 12, 8), 'honey').fill(ellipse(37, 11, 5), 'cream');
  site.put(sun, 312, 106).box(338, 106, 2, 38, 'white').box(312, 124, 54, 2, 'white');
  // Pans, from large to larger.
  site.box(78, 106, 84, 3, 'ink').box(78, 107, 84, 1, 'honey');
  for (let pan = 0; pan < 5; pan++) {
    const x = 86 + pan * 16;
    site.box(x, 108, 2, 8, 'clay');
    const round = new Canvas(16, 16).part(stuff.copper, ellipse(8, 8, 4 + pan * 0.7), { depth: 2, line: 'ink' });
    site.put(round.outline('ink'), x - 7, 113);
  }
  // The shelves with what is needed today, and with what looks like work, above the heads of those who pass.
  // They are deep: some of it stands further back.
  for (const [x, width] of [
    [82, 78],
    [174, 134],
  ] as const) {
    site
      .box(x, SHELF - 6, width, 11, 'ink')
      .box(x + 1, SHELF - 5, width - 2, 7, 'white')
      .box(x + 1, SHELF + 2, width - 2, 2, 'fog');
    for (const bracket of [x + 8, x + width - 11]) site.box(bracket, SHELF + 5, 3, 8, 'fog');
  }
}

const chemistry: PaintThing = ({ site }, { x, width }) => {
  const flasks = new Canvas(36, 30)
    .fill([box(8, 2, 3, 10), box(24, 5, 3, 8)], 'mist')
    .part(stuff.lime, polygon('8,10 11,10 17,27 2,27'), { depth: 3, line: 'ink' })
    .part(stuff.aqua, ellipse(25.5, 19, 7), { depth: 2, line: 'ink' })
    .fill([box(4, 27, 28, 2)], 'fog')
    .outline('ink');
  site.put(flasks, x + (width >> 1) - 18, SHELF - 30);
};

const globe: PaintThing = ({ site }, { x, width }) => {
  const world = new Canvas(28, 32)
    .part(stuff.gold, [ellipse(14, 29, 8, 2), box(13, 22, 2, 6)], { depth: 1, line: 'ink' })
    .part(stuff.teal, ellipse(14, 13, 10), { depth: 4, line: 'ink' })
    .fill([ellipse(11, 10, 4, 3), ellipse(17, 17, 4, 2.4)], 'lime')
    .outline('ink');
  site.put(world, x + (width >> 1) - 14, SHELF - 32);
};

/** Nobody knows what it does. It has a lever, and the lever is worn. */
const gadget: PaintThing = ({ site }, { x, width }) => {
  const thing = new Canvas(42, 32)
    .part(stuff.orchid, [box(4, 12, 30, 18)], { depth: 4, line: 'ink' })
    .part(stuff.honey, [ellipse(12, 12, 6, 5)], { depth: 2, line: 'ink' })
    .fill(rope('34,20,1.2 38,8,1.2'), 'mist')
    .part(stuff.cherry, ellipse(38, 6, 3), { depth: 1, line: 'ink' })
    .fill([box(9, 20, 4, 4), box(16, 20, 4, 4), box(23, 20, 4, 4)], 'mint')
    .outline('ink');
  site.put(thing, x + (width >> 1) - 21, SHELF - 32);
};

/** Lamps that hang from nothing. They are the stars here. */
export function stageLights(site: Site, places: readonly (readonly [x: number, y: number, color: Color])[]): void {
  for (const [x, y, color] of places) {
    site.box(x - 1, y - 20, 2, 14, 'ink');
    const lamp = new Canvas(20, 18)
      .part(stuff.dark, [box(4, 2, 12, 11)], { depth: 2, line: 'ink' })
      .fill(polygon('2,13 18,13 16,16 4,16'), color)
      .fill(box(5, 13, 10, 1), 'white')
      .outline('bone');
    site.put(lamp, x - 10, y - 8).halo([x, y + 10], 18, color, { strength: 0.2, rings: 2 });
  }
}

/** Four screens over a wall of bulbs: here one guesses what things are worth. */
export function quizSet({ site }: Room): void {
  const [left, right, base] = [360, 640, 120];
  site.box(left - 2, 0, right - left + 4, base, 'ink');
  for (let y = 0; y < base; y++)
    for (let x = left; x < right; x++) {
      const fold = Math.sin(x / 4.4) * 0.6 + Math.sin(x / 2.3 + 1) * 0.25;
      site.set(x, y, mix(fold > 0.2 ? 'violet' : 'plum', 'orchid', Math.max(0, fold) * 0.5));
    }
  for (const x of [370, 450, 550, 630])
    site
      .box(x - 34, 0, 68, 24, 'ink')
      .box(x - 32, 1, 64, 21, 'pitch')
      .box(x - 34, 22, 68, 3, 'honey');
  for (let x = left + 6; x < right - 4; x += 12)
    for (const y of [76, 114]) site.box(x, y, 4, 4, (x / 12) % 2 < 1 ? 'cream' : 'rose');
  // The raised part, with the switch, and room behind it for whoever presses that.
  site
    .box(420, 70, 160, 50, 'ink')
    .box(421, 71, 158, 29, 'lilac')
    .box(421, 100, 158, 19, 'orchid')
    .box(421, 100, 158, 2, 'honey');
  for (let x = 430; x < 575; x += 20) site.box(x, 106, 8, 8, 'violet').box(x + 1, 107, 6, 6, 'mint');
}

/** What stands in the kitchen so that it looks like work. */
export const kitchenThings: Readonly<Record<string, PaintThing>> = {
  'vxotrivia labchem': chemistry,
  'vxotrivia labglobe': globe,
  'vxotrivia labrando': gadget,
};
