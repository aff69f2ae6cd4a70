import { type Color, mix } from '#art/kit';
import type { Dressing, PaintThing, Room } from '../painter';
import type { Site } from '../site';
import { walkway } from './halcyra-styles';

// Lifts. Both are small and think highly of themselves.

/** The shaft: rails on both sides, cables up to where nobody sees, and the lamps of the floors. */
function shaft({ frame, site }: Room, [dark, light, joint]: readonly [Color, Color, Color]): void {
  const [near, far] = [mix('ink', dark, 0.5), mix('ink', dark, 0.22)];
  const bottom = frame.y + frame.height;
  for (const [x, way] of [
    [40, 1],
    [280, -1],
  ] as const) {
    site.box(x - 22, frame.y, 44, frame.height, far);
    for (const side of [-20, 14])
      site
        .box(x + side, frame.y, 6, frame.height, near)
        .box(x + side, frame.y, 1, frame.height, mix('ink', light, 0.55));
    for (let y = frame.y; y < bottom; y++) site.box(x - 14 + Math.abs(((y + 28 * way + 560) % 56) - 28), y, 3, 1, near);
    for (let y = frame.y + 28; y < bottom; y += 56)
      site
        .box(x + way * 32 - 4, y - 5, 8, 10, 'ink')
        .box(x + way * 32 - 3, y - 4, 6, 8, mix('ink', joint, 0.6))
        .halo([x + way * 32, y], 16, joint, { strength: 0.12, rings: 2 });
  }
  for (const x of [148, 159, 170]) site.box(x, frame.y, 2, 40, 'iron').box(x, frame.y, 1, 40, 'fog');
  site.box(140, 30, 40, 8, 'ink').box(141, 31, 38, 6, 'iron').box(141, 31, 38, 1, 'mist');
}

/** A doorstep with rails, in which the doors stand open, and a mat that is lit from the landing. */
function doorstep(site: Site, [dark, light, joint]: readonly [Color, Color, Color]): void {
  site.box(140, 226, 40, 14, mix(joint, 'cream', 0.4));
  for (let y = 233; y < 240; y++) site.box(140, y, 40, 1, mix(joint, dark, (y - 232) * 0.05));
  site.box(140, 226, 40, 6, 'mist').box(140, 226, 40, 1, 'white').box(140, 231, 40, 1, 'ink');
  for (const y of [228, 230]) site.box(140, y, 40, 1, 'iron');
  for (const [x, lit] of [
    [129, 131],
    [181, 183],
  ] as const)
    site
      .box(x - 1, 226, 12, 14, 'ink')
      .box(x, 226, 10, 14, light)
      .box(lit, 226, 1, 14, 'white');
}

/** A mirror that shows nobody yet, between panels with bright joints. None of them grows out of the head before it. */
function cabin(site: Site, [dark, light, joint]: readonly [Color, Color, Color]): void {
  const [left, right, top, base] = [96, 224, 44, 160];
  site
    .box(left - 6, top - 8, right - left + 12, base - top + 8, 'ink')
    .box(left - 5, top - 7, right - left + 10, 6, joint);
  for (let y = top; y < base; y++)
    for (let x = left; x < right; x++) {
      const panel = (x - left + 33) % 64;
      site.set(x, y, panel < 2 ? joint : panel === 2 ? mix(joint, 'ink', 0.4) : mix(light, dark, (y - top) / 116));
    }
  site.box(130, 52, 60, 48, 'ink').box(131, 53, 58, 46, joint).box(133, 55, 54, 42, 'teal');
  for (let k = 0; k < 38; k++)
    site.box(138 + k, 94 - k, 2, 1, 'aqua').box(144 + k, 95 - k, Math.min(5, 43 - k), 1, 'ice');
}

/** Six buttons. One of them always has light. They are so high that nobody who talks before them wears them as a hat. */
function panel({ site }: Room, { x, y, width }: Parameters<PaintThing>[1], others: Color): void {
  const middle = x + (width >> 1);
  const top = y - 37;
  site
    .box(middle - 15, top, 30, 30, 'ink')
    .box(middle - 14, top + 1, 28, 28, 'mist')
    .box(middle - 14, top + 1, 28, 2, 'white');
  for (let button = 0; button < 6; button++) {
    const [i, j] = [middle - 8 + (button % 2) * 12, top + 6 + Math.floor(button / 2) * 8];
    site
      .box(i - 1, j - 1, 7, 7, 'ink')
      .box(i, j, 5, 5, button === 1 ? 'mint' : others)
      .box(i, j, 5, 1, 'white');
  }
}

/** The near wall, open where the door is. Only what lies lower than the floor is part of the room's own picture. */
function nearWall(site: Site, [dark, , joint]: readonly [Color, Color, Color], top = 202): void {
  for (const [x, width] of [
    [94, 46],
    [180, 46],
  ] as const)
    site
      .box(x, top, width, 226 - top, 'ink')
      .box(x + 1, top + 1, width - 2, 223 - top, dark)
      .box(x + 1, top + 1, width - 2, 2, joint)
      .box(x + 1, 220, width - 2, 2, joint);
}

/** A car with its colors: panels from dark to light with their joints, and a carpet with its thread. */
export const lift = (
  panels: readonly [dark: Color, light: Color, joint: Color],
  [rim, cloth, thread]: readonly [Color, Color, Color],
  buttons: Color = 'honey',
): Dressing => ({
  style: {
    ...walkway,
    adorn: undefined,
    behind: room => shaft(room, panels),
    wall: { ...walkway.wall, heights: [0, 0] },
    ground: ({ floor, site }) => {
      for (let y = 160; y < 240; y++)
        for (let x = 96; x < 224; x++)
          if (floor.has(x, y))
            site.set(x, y, y < 166 ? rim : (x + y) % 20 === 0 || (x - y + 400) % 20 === 0 ? thread : cloth);
      doorstep(site, panels);
    },
  },
  furnish: room => {
    cabin(room.site, panels);
    nearWall(room.site, panels, 211);
    for (const { area, name } of room.things) if (name.endsWith('lift')) panel(room, area, buttons);
  },
  above: ({ site }) => nearWall(site, panels),
});
