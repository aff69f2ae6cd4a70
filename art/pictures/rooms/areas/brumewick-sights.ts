/*
 * Paints the single outdoor things of the quarter, box by box, each for the area it is handed. All
 * painters but one take the lower edge of that area as the ground and measure upwards from it in
 * mostly fixed numbers, so a picture can rise above its area; the hole in the ground spreads
 * around the middle instead. Later boxes cover earlier ones, so the order of the calls is the
 * order from back to front. Posts and rime come from small helpers that several painters share.
 * The table at the end gives out the painters by name, and the outdoor style of the quarter takes
 * it as its things.
 */
import { type Color, mix } from '#art/kit';
import { chanceAt, clouds } from '../../sky';
import type { PaintThing } from '../painter';
import type { Site } from '../site';

// What there is to see on the road to the town.

const post = (site: Site, x: number, y: number, height: number): Site =>
  site
    .box(x - 1, y - height, 5, height, 'ink')
    .box(x, y - height + 1, 3, height - 1, 'clay')
    .box(x, y - height + 1, 1, height - 1, 'sand');

/**
 * The rime begins one row above y and takes three rows: with y at the upper edge of an outlined
 * board, the white hides the outline and the ice lies on the wood below it. The ice is a pixel
 * shorter at both ends, which rounds the corners. Call it after the board, or the board covers it.
 */
const frosted = (site: Site, x: number, y: number, width: number): Site =>
  site.box(x, y - 1, width, 2, 'white').box(x + 1, y + 1, width - 2, 1, 'ice');

/** A shelter with a bench and a timetable. */
const busStop: PaintThing = ({ site }, { x, y, width, height }) => {
  // The first row below the thing: a box that starts at foot - n and is n high ends on the last
  // row of the area.
  const foot = y + height;
  site.box(x + 4, foot - 34, width - 8, 30, 'ink').box(x + 5, foot - 33, width - 10, 28, mix('navy', 'slate', 0.5));
  for (let i = 0; i < 5; i++) site.box(x + 9 + i * 3, foot - 30 + i * 3, 2, 1, 'fog');
  site.box(x + width - 19, foot - 29, 11, 14, 'ink').box(x + width - 18, foot - 28, 9, 12, 'cream');
  // Row 0 is falsy and so becomes the red heading; row 4 is cut to 3 pixels, which breaks up the
  // even block.
  for (const row of [0, 2, 4, 6])
    site.box(x + width - 17, foot - 27 + row, row === 4 ? 3 : 7, 1, row ? 'fog' : 'cherry');
  // Both boxes shrink with the shelter, so it has to be more than 32 pixels wide for any wood to
  // show.
  site.box(x + 9, foot - 12, width - 30, 4, 'ink').box(x + 10, foot - 11, width - 32, 2, 'sand');
  for (const leg of [11, width - 26]) site.box(x + leg, foot - 8, 3, 8, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  post(site, x + 2, foot, 36);
  post(site, x + width - 6, foot, 36);
  // The posts reach up to foot - 36 and the roof down to foot - 35, so the roof has to come after
  // them to hide their tops.
  site.box(x - 2, foot - 41, width + 4, 7, 'ink').box(x - 1, foot - 40, width + 2, 5, 'cobalt');
  site.box(x - 1, foot - 36, width + 2, 1, 'navy');
  frosted(site, x - 1, foot - 41, width + 2);
};

/** The end of a pipe that breathes fog, with a note that has been left alone. */
const fogPipe: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const middle = x + (width >> 1);
  site.box(middle - 8, foot - 24, 16, 24, 'ink').box(middle - 7, foot - 23, 14, 22, 'iron');
  site.box(middle - 7, foot - 23, 3, 22, 'fog').box(middle + 4, foot - 23, 3, 22, 'slate');
  site.box(middle - 10, foot - 28, 20, 7, 'ink').box(middle - 9, foot - 27, 18, 5, 'copper');
  site.box(middle - 9, foot - 27, 18, 1, 'amber').box(middle - 6, foot - 25, 12, 3, 'ink');
  // Each puff is its way to the right, its height above the ground and its size. They go from the
  // farthest to the nearest, so a nearer puff lies over the one behind it, and the last one ends
  // at foot - 29, just above the collar. Halving u makes them twice as wide as high. The share of
  // lilac falls with the height: 0.62 - 33 / 160 is about 0.41 at the mouth, 0.62 - 62 / 160 about
  // 0.23 at the top, and the lower third of a puff is darker still.
  for (const [i, j, size] of [
    [26, 62, 9],
    [12, 51, 8],
    [3, 40, 6],
    [0, 33, 4],
  ] as const)
    for (let v = -size; v <= size; v++)
      for (let u = -2 * size; u <= 2 * size; u++)
        if ((u / 2) ** 2 + v ** 2 <= size ** 2)
          site.set(middle + i + u, foot - j + v, mix('navy', 'lilac', (v > size / 3 ? 0.5 : 0.62) - j / 160));
  site.box(middle - 4, foot - 15, 9, 8, 'ink').box(middle - 3, foot - 14, 7, 6, 'cream');
  site.box(middle - 2, foot - 12, 5, 1, 'cherry').box(middle - 2, foot - 10, 3, 1, 'fog');
};

/** Capes on a line between two posts, frozen as they hung. */
const washing: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x, foot, 44);
  post(site, x + width - 3, foot, 44);
  for (let i = 3; i < width - 3; i++) {
    // Half a sine wave: nothing at either post and 4 rows in the middle.
    const sag = Math.round(Math.sin((i / width) * Math.PI) * 4);
    site.set(x + i, foot - 41 + sag, 'mist');
  }
  // Every cape gets 18 columns once the margin is taken off: a width of 66 holds 3, and less than
  // 30 holds none.
  const count = Math.floor((width - 12) / 18);
  for (let cape = 0; cape < count; cape++) {
    const left = x + 8 + cape * 18;
    // The same curve, read at the middle of the collar, puts the first row of the cape right below
    // the line.
    const top = foot - 40 + Math.round(Math.sin(((left + 6 - x) / width) * Math.PI) * 4);
    for (let j = 0; j < 22; j++) {
      // From shoulder to hem the half width grows from 3 to 7 while the middle moves 5 to the
      // right. The last row ends at left + 17, the last of the 18 columns, so a wider or more
      // slanted cape would reach into the columns of the next one.
      const half = 3 + Math.round(j / 5);
      const lean = Math.round((j / 22) * 5);
      site.box(left + 6 - half + lean, top + j, half * 2, 1, 'ink');
      site.box(left + 7 - half + lean, top + j, half * 2 - 2, 1, 'cobalt');
      site.set(left + 8 - half + lean, top + j, 'sky');
      // Two folds, which begin below the shoulders.
      if (j > 7) site.set(left + 4 + lean, top + j, 'navy').set(left + 9 + lean, top + j, 'navy');
    }
    site.box(left + 3, top, 8, 3, 'ink').box(left + 4, top, 6, 2, 'cherry');
    site.box(left + 4, top - 1, 2, 3, 'honey').box(left + 8, top - 1, 2, 3, 'honey');
  }
};

/** A hole with a heap of what came out of it, and a flag. */
const dig: PaintThing = ({ site }, { x, y, width, height }) => {
  const [cx, cy] = [x + width / 2, y + height / 2];
  // The loops go twice as far out as the area does, because the heap may lie beyond the ellipse
  // that fits into it.
  for (let j = -height; j <= height; j++)
    for (let i = -width; i <= width; i++) {
      // This is 1 on the edge of that ellipse. It is a squared distance, so 0.72 is about 85
      // percent of the way out, where the hole ends and the heap begins.
      const d = (i / (width / 2)) ** 2 + (j / (height / 2)) ** 2;
      // With an odd size the middle falls on half a pixel, so the place is rounded before it is
      // painted. The noise reads the rounded place, too, so the rim of the heap depends on where
      // the hole lies in the room.
      const [px, py] = [Math.round(cx + i), Math.round(cy + j)];
      if (d < 0.72) site.set(px, py, j < -height / 6 ? 'navy' : 'pitch');
      else if (d < 1 + clouds(px / 5, py / 5, 8) * 0.5) site.set(px, py, j < 0 ? mix('fog', 'lilac', 0.4) : 'mist');
    }
  const [fx, fy] = [x + width - 3, y + 4];
  site.box(fx - 1, fy - 17, 3, 19, 'ink').box(fx, fy - 16, 1, 17, 'bone');
  site
    .box(fx + 1, fy - 17, 10, 8, 'ink')
    .box(fx + 1, fy - 16, 9, 6, 'cherry')
    .box(fx + 3, fy - 14, 5, 2, 'bone');
};

/** Small metal things, sorted into boxes. */
const parts: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const colors: readonly Color[] = ['copper', 'mist', 'amber', 'aqua'];
  // A box is 13 wide with a gap of 2, and only whole boxes are drawn: a width of 43 holds 3, a
  // width of 42 only 2.
  for (let box = 0; box * 15 + 13 <= width; box++) {
    const left = x + box * 15;
    for (let i = 0; i < 5; i++) {
      // From 3 to 8 rows, chosen by the numbers of the piece and the box instead of the place, so
      // moving the boxes does not change what is in them.
      const high = 3 + Math.floor(chanceAt(i, box, 4) * 6);
      site
        .box(left + 1 + i * 2, foot - 10 - high, 3, high + 2, 'ink')
        .box(left + 2 + i * 2, foot - 9 - high, 1, high, colors[(i + box) % 4]);
    }
    // The front comes after the pieces and hides their lower ends, so they seem to stand inside.
    site
      .box(left, foot - 10, 13, 10, 'ink')
      .box(left + 1, foot - 9, 11, 8, 'clay')
      .box(left + 1, foot - 9, 11, 2, 'sand');
    site.box(left + 4, foot - 5, 5, 3, 'cream');
  }
};

/** A board on which somebody counts travelers. */
const tally: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x + 6, foot, 16);
  post(site, x + width - 9, foot, 16);
  // The board reaches down to foot - 14 and covers the tops of the posts, which start at foot -
  // 16.
  site
    .box(x, foot - 38, width, 25, 'ink')
    .box(x + 1, foot - 37, width - 2, 23, 'clay')
    .box(x + 3, foot - 35, width - 6, 19, 'pine');
  frosted(site, x, foot - 38, width);
  // Each pair is a row and the share of the writing width it takes. Four pixels are set and the
  // fifth is left out: on a board 44 wide the first row has 24 places and so 5 dashes, while the
  // second breaks off after two pixels of its fourth.
  for (const [row, long] of [
    [0, 0.8],
    [4, 0.55],
  ] as const)
    for (let i = 0; i < (width - 14) * long; i++) if (i % 5 < 4) site.set(x + 7 + i, foot - 32 + row, 'mint');
  // A white ring: its middle is painted in the board's own pine, so a new color for the board has
  // to be changed here as well.
  const [zx, zy] = [x + (width >> 1) - 4, foot - 25];
  site.box(zx, zy, 8, 8, 'white').box(zx + 2, zy + 2, 4, 4, 'pine');
};

/** A bench, one half of it white, the other one wiped. */
const bench: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  // The seat covers the first two rows of the legs, so they have to come first.
  for (const leg of [2, width - 5]) site.box(x + leg, foot - 9, 3, 9, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  site
    .box(x - 1, foot - 13, width + 2, 6, 'ink')
    .box(x, foot - 12, width, 4, 'clay')
    .box(x, foot - 12, width, 1, 'sand');
  site
    .box(x - 1, foot - 22, width + 2, 5, 'ink')
    .box(x, foot - 21, width, 3, 'clay')
    .box(x, foot - 21, width, 1, 'sand');
  frosted(site, x - 1, foot - 13, width >> 1);
  frosted(site, x - 1, foot - 22, width + 2);
};

/** A low rail at the end of the ground, with a cloth tied to it. */
const lookout: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  // The step is a third of the way to the last post, rounded down: at a width of 40 it is 12, with
  // posts at 0, 12, 24 and 36. It has to be at least 1 for the loop to end, so the area must be 7
  // wide or more.
  for (let at = 0; at <= width - 4; at += Math.floor((width - 4) / 3)) post(site, x + at, foot, 15);
  site.box(x - 2, foot - 13, width + 4, 4, 'ink').box(x - 1, foot - 12, width + 2, 2, 'sand');
  frosted(site, x - 2, foot - 14, width + 4);
  site
    .box(x + 12, foot - 12, 5, 12, 'ink')
    .box(x + 13, foot - 12, 3, 11, 'cherry')
    .box(x + 13, foot - 5, 3, 1, 'cream');
};

/** Single mittens on a line, for whoever has the other one. */
const mittens: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  // One curve for the line and the mittens, so that they stay together when it changes.
  const sag = (at: number) => Math.round(Math.sin((at / width) * Math.PI) * 3);
  post(site, x, foot, 32);
  post(site, x + width - 3, foot, 32);
  for (let i = 3; i < width - 3; i++) site.set(x + i, foot - 29 + sag(i), 'mist');
  const wools: readonly Color[] = ['cherry', 'sky', 'honey', 'jade', 'orchid'];
  // A mitten takes 9 columns and is left out if it would not fit before the end: at a width of 60
  // there are 6, and the sixth starts the five wools again.
  for (let at = 5, mitten = 0; at + 7 < width; at += 9, mitten++) {
    const wool = wools[mitten % wools.length];
    const [left, top] = [x + at, foot - 28 + sag(at + 3)];
    // Both outlines come before the wool, so the thumb's wool can cover the ink between it and the
    // hand.
    site
      .box(left - 1, top, 7, 10, 'ink')
      .box(left + 6, top + 4, 2, 4, 'ink')
      .box(left, top, 5, 9, wool)
      .box(left, top + 1, 5, 2, 'cream')
      .box(left + 5, top + 5, 2, 2, wool)
      .box(left, top + 3, 1, 5, mix(wool, 'white', 0.4));
  }
};

/** A sledge in a parking bay, with a ticket. */
const sledge: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  site.box(x, foot - 3, width - 3, 3, 'ink').box(x + 1, foot - 2, width - 5, 1, 'mist');
  site
    .box(x + width - 5, foot - 8, 4, 7, 'ink')
    .box(x + width - 4, foot - 7, 2, 5, 'mist')
    .box(x + width - 8, foot - 10, 5, 3, 'ink');
  for (const leg of [6, width - 14]) site.box(x + leg, foot - 8, 4, 6, 'ink').box(x + leg + 1, foot - 8, 2, 5, 'clay');
  // The seat hides the first row of the legs, and the ticket further down covers the edge of the
  // seat, so these three have to keep their order.
  site
    .box(x + 1, foot - 13, width - 9, 6, 'ink')
    .box(x + 2, foot - 12, width - 11, 4, 'cherry')
    .box(x + 2, foot - 12, width - 11, 1, 'coral');
  site.box(x + 1, foot - 23, 4, 12, 'ink').box(x + 2, foot - 22, 2, 10, 'cherry');
  site
    .box(x + 13, foot - 20, 9, 9, 'ink')
    .box(x + 14, foot - 19, 7, 8, 'cream')
    .box(x + 15, foot - 17, 5, 1, 'cherry');
  site.box(x + 15, foot - 15, 4, 1, 'fog').box(x + 15, foot - 13, 5, 1, 'fog');
};

/**
 * The loops go one pixel beyond the radius to leave room for the outline, which is whatever lies
 * between radius and radius + 0.9. The shade falls to the lower right, where i + j is more than
 * half the radius: with a radius of 6, the place 3, 3 is shaded and 1, 2 is still white.
 */
function ball(site: Site, cx: number, cy: number, radius: number): void {
  for (let j = -radius - 1; j <= radius + 1; j++)
    for (let i = -radius - 1; i <= radius + 1; i++) {
      const away = Math.hypot(i, j);
      if (away > radius + 0.9) continue;
      site.set(cx + i, cy + j, away > radius ? 'ink' : i + j > radius * 0.5 ? mix('mist', 'lilac', 0.4) : 'white');
    }
}

/** Two figures of rime: a tall one that points, and a small one that sleeps. */
const portraits: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const tall = x + 12;
  // Each middle lies as far above the last as both radii together, 7 + 6 = 13 and then 6 + 5 = 11,
  // so the balls just touch. The scarf goes over the upper seam afterwards.
  ball(site, tall, foot - 7, 7);
  ball(site, tall, foot - 20, 6);
  ball(site, tall, foot - 31, 5);
  site
    .box(tall - 7, foot - 26, 14, 4, 'ink')
    .box(tall - 6, foot - 25, 12, 2, 'cobalt')
    .box(tall - 8, foot - 24, 3, 18, 'ink');
  site
    .box(tall - 7, foot - 23, 1, 16, 'cobalt')
    .set(tall - 2, foot - 32, 'ink')
    .set(tall + 2, foot - 32, 'ink');
  site.box(tall + 5, foot - 21, 12, 1, 'bark').box(tall + 15, foot - 22, 1, 3, 'bark');
  // Measured from the right edge, while the tall one is measured from the left, so a wider area
  // moves them apart.
  const small = x + width - 9;
  ball(site, small, foot - 6, 6);
  ball(site, small, foot - 16, 4);
  site.box(small - 3, foot - 16, 2, 1, 'ink').box(small + 1, foot - 16, 2, 1, 'ink');
  site.box(small - 4, foot - 21, 8, 3, 'ink').box(small - 3, foot - 20, 6, 1, 'sky');
};

/** Three cushions for an audience. The one in the middle is taken. */
const cushions: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const covers: readonly Color[] = ['jade', 'cherry', 'cobalt'];
  for (const [index, cover] of covers.entries()) {
    // The first cushion starts at the left edge and the last one ends at the right: a width of 60
    // puts them at 0, 24 and 47, and 47 + 13 is 60.
    const left = x + Math.round((index * (width - 13)) / 2);
    site
      .box(left, foot - 7, 13, 7, 'ink')
      .box(left + 1, foot - 6, 11, 5, cover)
      .box(left + 2, foot - 6, 9, 1, mix(cover, 'white', 0.45))
      .set(left + 6, foot - 4, 'honey');
    if (index === 1)
      site
        .box(left + 3, foot - 17, 7, 10, 'ink')
        .box(left + 4, foot - 16, 5, 6, 'cream')
        .box(left + 5, foot - 14, 3, 1, 'cherry')
        .box(left + 6, foot - 10, 1, 4, 'clay');
  }
};

/** What was left over when the tower stood. */
const leftovers: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  // Way from the left, height above the ground and width, from the bottom up. A block is 7 high
  // with its outline, so each layer starts 7 above the last.
  for (const [i, j, wide] of [
    [0, 0, 14],
    [15, 0, 13],
    [5, 7, 15],
    [9, 14, 9],
  ] as const) {
    // A block that would stick out is dropped whole; from a width of 28 on all of them fit.
    if (i + wide > width) continue;
    site
      .box(x + i, foot - j - 7, wide, 7, 'ink')
      .box(x + i + 1, foot - j - 6, wide - 2, 5, 'iron')
      .box(x + i + 1, foot - j - 6, wide - 2, 1, 'fog');
  }
  // These numbers follow the topmost block, which starts at 9, is 9 wide and has its upper edge at
  // foot - 21. Move both together.
  frosted(site, x + 9, foot - 22, 9);
};

/** A bowl in which one could bathe. */
const bowl: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  for (let row = 0; row < 11; row++) {
    // Seven straight rows, then 2, 4, 6 and 8 pixels less on either side.
    const inset = row > 6 ? (row - 6) * 2 : 0;
    site
      .box(x + inset, foot - 11 + row, width - 2 * inset, 1, 'ink')
      .box(x + inset + 1, foot - 11 + row, width - 2 * inset - 2, 1, row === 10 ? 'ink' : row > 6 ? 'wine' : 'cherry');
  }
  // The opening covers the first row of the body, so it comes second.
  site.box(x + 2, foot - 13, width - 4, 3, 'ink').box(x + 4, foot - 12, width - 8, 2, 'navy');
  for (let at = 5; at + 4 < width; at += 7) site.box(x + at, foot - 8, 4, 2, 'cream');
  const bone = x + (width >> 1) - 5;
  site.box(bone - 1, foot - 17, 13, 6, 'ink').box(bone + 1, foot - 15, 9, 2, 'bone');
  for (const end of [0, 9]) site.box(bone + end, foot - 16, 2, 4, 'white');
};

/**
 * The painters are not exported themselves, so a new one can be used only once it has a key here.
 */
export const landmarks: Readonly<Record<string, PaintThing>> = {
  s_bros_portraits: portraits,
  s_bros_sledge: sledge,
  s_bros_tally: tally,
  s_dogs_dig: dig,
  s_greater_bowl: bowl,
  s_human_washing: washing,
  s_jenga_leftovers: leftovers,
  s_lesser_mittens: mittens,
  s_pacing_bench: bench,
  s_puzzle1_cushions: cushions,
  s_robot_parts: parts,
  s_start_pipe: fogPipe,
  s_start_stop: busStop,
  s_vesto_view: lookout,
};
