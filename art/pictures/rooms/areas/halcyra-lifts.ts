import { type Colour, mix } from '#art/kit';
import type { Dressing, PaintThing } from '../painter';
import type { Site } from '../site';
import { walkway } from './halcyra-styles';

// Lifts. Both are small and think highly of themselves.

/** A mirror that shows nobody yet, between panels with bright joints. */
function cabin(site: Site, [dark, light, joint]: readonly [Colour, Colour, Colour]): void {
  const [left, right, top, base] = [96, 224, 44, 160];
  site
    .box(left - 6, top - 8, right - left + 12, base - top + 8, 'ink')
    .box(left - 5, top - 7, right - left + 10, 6, joint);
  for (let y = top; y < base; y++)
    for (let x = left; x < right; x++) {
      const panel = (x - left) % 32;
      site.set(x, y, panel < 2 ? joint : panel === 2 ? mix(joint, 'ink', 0.4) : mix(light, dark, (y - top) / 116));
    }
  site.box(130, 60, 60, 56, 'ink').box(131, 61, 58, 54, joint).box(133, 63, 54, 50, 'teal');
  for (let k = 0; k < 46; k++) site.box(136 + k, 110 - k, 2, 1, 'aqua').box(142 + k, 111 - k, 5, 1, 'ice');
}

const panel: PaintThing = ({ site }, { x, y, width }) => {
  const middle = x + (width >> 1);
  site
    .box(middle - 15, y - 18, 30, 36, 'ink')
    .box(middle - 14, y - 17, 28, 34, 'mist')
    .box(middle - 14, y - 17, 28, 2, 'white');
  for (let button = 0; button < 6; button++) {
    const [i, j] = [middle - 8 + (button % 2) * 12, y - 11 + Math.floor(button / 2) * 9];
    site
      .box(i - 1, j - 1, 7, 7, 'ink')
      .box(i, j, 5, 5, button === 1 ? 'mint' : 'honey')
      .box(i, j, 5, 1, 'white');
  }
};

/** The near wall, open where the door is. */
function nearWall(site: Site, [dark, , joint]: readonly [Colour, Colour, Colour]): void {
  for (const [x, width] of [
    [94, 46],
    [180, 46],
  ] as const)
    site
      .box(x, 202, width, 24, 'ink')
      .box(x + 1, 203, width - 2, 21, dark)
      .box(x + 1, 203, width - 2, 2, joint)
      .box(x + 1, 220, width - 2, 2, joint);
}

/** A car with its colours: panels from dark to light with their joints, and a carpet with its thread. */
export const lift = (
  panels: readonly [dark: Colour, light: Colour, joint: Colour],
  [rim, cloth, thread]: readonly [Colour, Colour, Colour],
): Dressing => ({
  style: {
    ...walkway,
    adorn: undefined,
    behind: undefined,
    wall: { ...walkway.wall, heights: [0, 0] },
    ground: ({ floor, site }) => {
      for (let y = 160; y < 240; y++)
        for (let x = 96; x < 224; x++)
          if (floor.has(x, y))
            site.set(x, y, y < 166 ? rim : (x + y) % 20 === 0 || (x - y + 400) % 20 === 0 ? thread : cloth);
    },
  },
  furnish: room => {
    cabin(room.site, panels);
    for (const { area, name } of room.things) if (name.endsWith('lift')) panel(room, area);
  },
  above: ({ site }) => nearWall(site, panels),
});
