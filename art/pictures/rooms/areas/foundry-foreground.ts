/*
 * Makes painters for what is drawn in front of a room. Apart from lintel, which draws straight
 * onto a site, each function takes its settings and gives back a second function that waits for a
 * Room and paints on its site. Nothing is painted until that second call, so the results can be
 * kept in a table of rooms, and all joins several of them into one.
 */
import { type Color, mix, random } from '#art/kit';
import { ivy } from '../../props/household';
import { chanceAt } from '../../sky';
import type { Room } from '../painter';
import type { Site } from '../site';
import { greatPipe } from './foundry-works';

// What passes before the walkers: they go on behind it.

/** A pipe that crosses a way above people's heads. */
export const overhead =
  (ys: readonly number[], thick = 11) =>
  ({ site, frame }: Room): void => {
    for (const y of ys) {
      greatPipe(site, { at: y, thick, upright: false, from: frame.x, to: frame.x + frame.width, near: 1 });
      for (let x = frame.x; x < frame.x + frame.width; x++) site.set(x, y + (thick >> 1) + 1, 'ink');
    }
  };

export const uprights =
  (xs: readonly number[], thick = 13) =>
  ({ site, frame }: Room): void => {
    for (const x of xs) {
      greatPipe(site, { at: x, thick, upright: true, from: frame.y, to: frame.y + frame.height, near: 1 });
      site
        .box(x - (thick >> 1) - 1, frame.y, 1, frame.height, 'ink')
        .box(x + (thick >> 1) + 1, frame.y, 1, frame.height, 'ink');
    }
  };

/**
 * Posts and blades start at from and stop before to. y is no top edge: rails end their posts at y
 * + 2, and blades have their feet at y + 3.
 */
type Stretch = readonly [from: number, to: number, y: number];

/** Rails on the near side, up to people's knees. */
export const nearRails =
  (
    stretches: readonly Stretch[],
    [light, middle, dark]: readonly [Color, Color, Color] = ['amber', 'copper', 'rust'],
  ) =>
  ({ site }: Room): void => {
    for (const [from, to, y] of stretches) {
      // A post every 20 pixels from the left end: 84 to 176 gives posts at 84, 104, 124, 144 and
      // 164, and none at the right end. Each box covers part of the one before, which leaves an
      // ink rim.
      for (let x = from; x < to; x += 20)
        site
          .box(x - 1, y - 9, 4, 12, 'ink')
          .box(x, y - 9, 2, 11, middle)
          .box(x, y - 9, 1, 11, light);
      site
        .box(from - 1, y - 10, to - from + 3, 1, 'ink')
        .box(from - 1, y - 9, to - from + 3, 1, light)
        .box(from - 1, y - 8, to - from + 3, 1, dark)
        .box(from - 1, y - 7, to - from + 3, 1, 'ink')
        .box(from, y - 3, to - from + 1, 1, mix(middle, 'ink', 0.3));
    }
  };

/** A beam over an opening, striped, because heads have met it. */
export function lintel(site: Site, x: number, y: number, width: number): void {
  site.box(x - 4, y - 1, width + 8, 11, 'ink');
  // Stripes run aslant, six pixels of each color. The 400 keeps the sum above zero, since i begins
  // at -3: a negative remainder would count as less than 6 and widen the first amber stripe.
  for (let j = 0; j < 9; j++)
    for (let i = -3; i < width + 3; i++)
      site.set(x + i, y + j, j === 0 ? 'cream' : j === 8 ? 'rust' : (i + j + 400) % 12 < 6 ? 'amber' : 'pitch');
}

/** Leaves that hang from somewhere above the picture. */
export const hanging =
  (places: readonly (readonly [x: number, y: number, width: number, length: number])[]) =>
  ({ site }: Room): void => {
    for (const [x, y, width, length] of places) site.put(ivy(width, length, x), x, y);
  };

/** Blades along the near edge; whoever walks there wades in them. */
export const meadowEdge =
  (stretches: readonly Stretch[]) =>
  ({ site, key }: Room): void => {
    // One generator serves all stretches in turn, so an added stretch or draw changes what the
    // blades after it get.
    const chance = random(`blades ${key}`);
    const greens: readonly Color[] = ['pine', 'moss', 'moss', 'leaf'];
    for (const [from, to, y] of stretches)
      for (let x = from; x < to; x += 2) {
        const high = chance.int(5, 13);
        const lean = chance.int(-2, 2);
        const green = greens[chance.int(0, 3)];
        for (let up = 0; up < high; up++) {
          // Bends with the square of the height, so the foot stays put: high 10 and lean 2 give 0
          // at up 4, 1 at up 5 and 2 at up 9.
          const at = x + Math.round((lean * up * up) / (high * high));
          site.set(at, y + 3 - up, up === high - 1 ? 'lime' : green).set(at + 1, y + 3 - up, mix(green, 'ink', 0.45));
        }
        if (chanceAt(x, y, 8) > 0.94)
          site
            .box(x - 1, y + 1 - high, 3, 2, 'aqua')
            .set(x, y - high, 'ice')
            .halo([x, y - high], 7, 'aqua', { strength: 0.2, rings: 2 });
      }
  };

/** Blankets on a line. Somebody lives here. */
export const washing =
  (from: number, to: number, y: number, colors: readonly Color[]) =>
  ({ site }: Room): void => {
    const sag = (x: number) => Math.round(Math.sin(((x - from) / (to - from)) * Math.PI) * 5);
    for (let x = from; x < to; x++) site.set(x, y + sag(x), 'mist').set(x, y + sag(x) + 1, 'ink');
    for (const [index, color] of colors.entries()) {
      // Ten pixels stay free at both ends and the rest is shared out: 0 to 160 with four colors
      // puts blankets at 10, 45, 80 and 115.
      const left = from + 10 + Math.round((index * (to - from - 20)) / colors.length);
      const wide = 18 + (index % 2) * 6;
      for (let i = 0; i < wide; i++) {
        const fold = Math.sin((i + index) / 2.4);
        const long = 15 + (index % 3) * 3 + Math.round(fold);
        site.box(
          left + i,
          y + sag(left + i) + 1,
          1,
          long,
          mix(color, fold > 0.3 ? 'white' : 'ink', fold > 0.3 ? 0.12 : 0.18),
        );
        site.set(left + i, y + sag(left + i) + long, 'ink');
        if (index % 2 && long % 4 === 1) site.set(left + i, y + sag(left + i) + 8, 'cream');
      }
      for (const peg of [2, wide - 3]) site.box(left + peg, y + sag(left + peg) - 1, 2, 4, 'honey');
    }
  };

export const all =
  (...parts: readonly ((room: Room) => void)[]) =>
  (room: Room): void => {
    // Later parts cover earlier ones.
    for (const part of parts) part(room);
  };
