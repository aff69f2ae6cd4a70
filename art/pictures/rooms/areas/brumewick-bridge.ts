import { type Color, mix } from '#art/kit';
import { chanceAt, clouds } from '../../sky';
import { type Floor, type Laying, laid } from '../floors';
import type { Spot } from '../light';
import type { Dressing, Room } from '../painter';
import { Region } from '../region';
import { hedge, icicles, rime } from '../rime';
import type { Site } from '../site';
import type { Surface } from '../surfaces';

// A long bridge of planks hangs over the fog, with a rail on the far side and lanterns on some of its posts.

const shore = { left: 36, right: 868 };
export const isBridge = (x: number): boolean => x >= shore.left && x < shore.right;

const PLANK = 9;
const across: Laying = function* ({ x: left, width }) {
  for (let x = shore.left; x < Math.min(shore.right, left + width); x += PLANK)
    yield { x, y: 30, width: Math.min(PLANK, shore.right - x), height: 70, shift: (chanceAt(x, 2, 7) - 0.5) * 0.7 };
};

const wood: readonly Color[] = [
  mix('ink', 'bark', 0.5),
  mix('bark', 'navy', 0.3),
  mix('clay', 'navy', 0.25),
  mix('sand', 'slate', 0.2),
  mix('sand', 'cream', 0.5),
];
const planks = laid(across, wood, { dark: 1.75, range: 1.5, joint: 0.9, warm: ['honey', 0.25] });

/** The part of a floor that is the bridge, or the ground at its ends. */
function partOf(floor: Region, bridge: boolean): Region {
  const part = new Region(floor.area).with(floor);
  const { x, y, width, height } = floor.area;
  if (bridge) part.mark({ x, y, width: shore.left - x, height }, 0).mark({ x: shore.right, y, width, height }, 0);
  else part.mark({ x: shore.left, y, width: shore.right - shore.left, height }, 0);
  return part;
}

const ground: Floor = (site, floor, light) => {
  planks(site, partOf(floor, true), light);
  rime(site, partOf(floor, false), light);
};

const POST = 40;
const postAt = (x: number): number => (((x - shore.left) % POST) + POST) % POST;

/** Posts with a rope between them, that hangs through and has rime on it. */
const rail: Surface = (x, up, height) => {
  const at = postAt(x);
  if (at < 4) {
    if (at === 0 || at === 3 || up === height) return mix('ink', 'navy', 0.2);
    return mix(up === height - 1 ? 'white' : at === 1 ? 'sand' : 'clay', 'navy', 0.25);
  }
  const way = (at - 4) / (POST - 4);
  const rope = Math.round(height - 3 - 16 * way * (1 - way));
  if (up === rope) return mix('mist', 'navy', 0.3);
  return up === rope - 1 ? mix('clay', 'navy', 0.4) : 0;
};

const surface: Surface = (x, ...place) => (isBridge(x) ? rail(x, ...place) : hedge(x, ...place));

/** No lantern hangs where somebody stands and talks: it would grow out of their head. */
const lanterns = [0, 4, 10, 14, 18].map(post => shore.left + 2 + POST * post);
const lights: readonly Spot[] = lanterns.map(x => ({ x, y: 44, rx: 54, ry: 34, strength: 0.9, warm: true }));

function hangLantern(site: Site, x: number): void {
  site
    .box(x - 4, 15, 8, 11, 'ink')
    .box(x - 3, 16, 6, 2, 'iron')
    .box(x - 3, 18, 6, 7, 'honey')
    .box(x - 1, 19, 2, 5, 'white');
  site.box(x - 3, 14, 6, 2, 'white');
  site.halo([x, 21], 16, 'amber', { strength: 0.35, rings: 3 });
}

/** Osbrick's exhibition hangs over the bridge. At its end visitors may sign. */
function layGuestBook(site: Site, x: number, foot: number): void {
  site
    .box(x - 2, foot - 13, 5, 13, 'ink')
    .box(x - 1, foot - 13, 3, 12, 'clay')
    .box(x - 4, foot - 2, 9, 3, 'ink')
    .box(x - 3, foot - 1, 7, 1, 'sand');
  site.box(x - 9, foot - 22, 19, 10, 'ink').box(x - 8, foot - 21, 17, 8, 'cherry');
  for (const page of [x - 7, x + 1]) {
    site.box(page, foot - 21, 7, 7, 'cream');
    for (const line of [2, 4]) site.box(page + 1, foot - 21 + line, 5, 1, 'mist');
  }
  site.box(x + 6, foot - 24, 1, 6, 'cobalt').set(x + 6, foot - 18, 'ink');
}

/** What carries the planks: a beam along the edge, and legs that lose themselves in the fog. */
function carry({ site, floor }: Room): void {
  const bridge = partOf(floor, true);
  icicles(site, partOf(floor, false));
  for (let x = shore.left; x < shore.right; x++) {
    let foot = 60;
    while (bridge.has(x, foot)) foot++;
    const drift = clouds(x / 21, 1, 5);
    site.set(x, foot - 1, drift > 0.55 ? 'white' : mix('sand', 'navy', 0.2));
    site.set(x, foot, 'ink');
    for (let row = 1; row < 6; row++) site.set(x, foot + row, mix(row < 3 ? 'clay' : 'bark', 'navy', 0.4));
    site.set(x, foot + 6, 'ink');
    const at = postAt(x + 20);
    const side = at - 2;
    if (side < 0 || side > 6) continue;
    for (let row = 7; row < 70; row++) {
      // In banks, not all at once.
      const fog = Math.ceil((1 - (row + clouds(x / 30, row / 9, 9) * 14) / 80) * 5) / 5;
      const tone = side === 0 || side === 6 ? 'ink' : side < 3 ? mix('clay', 'navy', 0.5) : mix('bark', 'navy', 0.5);
      site.canvas.blend(x - site.frame.x, foot + row - site.frame.y, mix('navy', tone, fog), Math.max(0, fog));
    }
  }
}

/** What makes the bridge into the town; the road sees to the fog below. */
export const bridge: Dressing = {
  lights,
  style: { floor: ground, wall: { heights: [18, 18], surface, cap: [] }, ground: carry },
  furnish: ({ site }) => {
    for (const x of lanterns) hangLantern(site, x);
    layGuestBook(site, 946, 4);
  },
};
