/*
 * Builds furniture from flat boxes of named colors, mostly straight into a room's `Site`, where
 * later boxes cover earlier ones, so the order of calls is the order of depth. Typically a piece
 * turns its floor area into an upright rectangle with `body`, lays its shadow, then a `block`, and
 * then the details on top. The bed, the hearth, the sofa and the long table work out their own
 * extents instead. Nothing is kept between calls: `longTable` hands back the area of its top, and
 * `fern` returns a canvas of its own for somebody else to place.
 */
import { box, Canvas, type Color, ellipse, mix, random, rope } from '#art/kit';
import { bin } from '../props/household';
import type { Area } from './region';
import type { Site } from './site';

// Furniture that is part of a room's picture. Each piece stands on its area of the floor and is as high as it is.

const wood: readonly Color[] = ['sand', 'clay', 'bark'];

/** A plain body: outlined, its upper edge lit, its right side dark. */
export function block(
  site: Site,
  { x, y, width, height }: Area,
  color: Color,
  lit: Color = mix(color, 'white', 0.35),
): void {
  // The ink box goes first and is one pixel larger all round, so the outline lies outside the
  // given area: a block at x 10 with width 20 inks columns 9 to 30. Neighbors need that pixel of
  // room.
  site
    .box(x - 1, y - 1, width + 2, height + 2, 'ink')
    .box(x, y, width, height, color)
    .box(x, y, width, 1, lit);
  // Starts one row down, so the lit upper edge keeps its right corner.
  site.box(x + width - 1, y + 1, 1, height - 1, mix(color, 'ink', 0.35));
}

/** The part of the picture that a piece covers: it stands on the lower edge of its area, and is `tall` pixels high. */
const body = ({ x, y, width, height }: Area, tall: number): Area => ({ x, y: y + height - tall, width, height: tall });

/**
 * The middle is moved two pixels to the right and half the width grows by three, so the shadow
 * sticks out five pixels on the right and one on the left. It has to come before the body, which
 * would otherwise be darkened too.
 */
const shadow = (site: Site, { x, y, width, height }: Area) =>
  site.shade([x + width / 2 + 2, y + height], width / 2 + 3, 3, 'ink', 0.34);

const covers: readonly Color[] = [
  'cherry',
  'moss',
  'petrol',
  'copper',
  'plum',
  'sand',
  'teal',
  'salmon',
  'violet',
  'cobalt',
];

/**
 * Always 47 pixels high, whatever the depth of the area. What stands on top reaches eight pixels
 * above that.
 */
export function bookshelf(site: Site, area: Area, colors = wood, books = covers): void {
  // The cast isn't checked at run time: `colors` needs at least three entries, from light to dark,
  // or the later ones are undefined. The same holds for the other pieces that take their colors as
  // a plain list.
  const [light, middle, dark] = colors as readonly [Color, Color, Color];
  // Only the lower edge of the area counts for the height: with y 100 and height 12 the shelf
  // begins at 100 + 12 - 47 = 65.
  const { x, y, width, height } = body(area, 47);
  shadow(site, area);
  block(site, { x, y, width, height }, middle, light);
  site
    .box(x, y, width, 2, light)
    .box(x, y, 2, height, light)
    .box(x + width - 2, y + 2, 2, height - 2, dark);
  // The seed is the place of the shelf, so shelves at different places get different seeds, and
  // moving one also rearranges its books.
  const chance = random(`books ${x},${y}`);
  for (let shelf = 0; shelf < 3; shelf++) {
    // A niche of 11 rows, a board of 2 and a dark line of 1 make the step of 14. The third shelf
    // thus ends at y + 45, just inside the 47 rows.
    const top = y + 4 + shelf * 14;
    site
      .box(x + 3, top, width - 6, 11, 'ink')
      .box(x + 2, top + 11, width - 4, 2, light)
      .box(x + 2, top + 13, width - 4, 1, dark);
    // There is no step here: each pass either moves `at` on, by a gap or by a book, or leaves the
    // loop. A new branch has to do the same, or the loop won't end.
    for (let at = x + 4; at < x + width - 6; ) {
      // Drawn before it is known whether a book or a gap comes. Another order or number of draws
      // changes all books after it.
      const [thick, high, color] = [chance.int(2, 4), chance.int(7, 10), chance.pick(books)];
      // Books end before x + width - 4, which leaves one dark column of the niche at the right.
      if (at + thick > x + width - 4) break;
      if (chance.chance(0.07)) {
        at += chance.int(3, 5);
        continue;
      }
      // Counted up from the board, so books of any height stand on it: one of 9 begins two rows
      // below the top of the niche.
      site.box(at, top + 11 - high, thick, high, color).box(at, top + 11 - high, 1, high, mix(color, 'white', 0.3));
      // A title band needs a book with room for it, and starts one column in, to spare the lit
      // spine edge.
      if (thick > 2 && high > 7) site.box(at + 1, top + 13 - high, thick - 1, 1, 'honey');
      at += thick + (chance.chance(0.15) ? 1 : 0);
    }
  }
  site
    .box(x + 6, y - 8, 9, 8, 'ink')
    .box(x + 7, y - 7, 7, 7, 'copper')
    .box(x + 7, y - 7, 2, 7, 'amber');
  // The pile ends at column x + 45, so a narrow shelf goes without it.
  if (width > 50)
    site
      .box(x + 30, y - 6, 16, 6, 'ink')
      .box(x + 31, y - 5, 14, 2, 'salmon')
      .box(x + 31, y - 3, 14, 2, 'petrol');
}

/**
 * Running upper limits in rising order, not separate shares: the first limit above the number
 * wins. So 0.3 passes salmon and gives cream, and an even spread makes half of the tiles teal.
 */
const tiles: readonly (readonly [share: number, color: Color])[] = [
  [0.18, 'salmon'],
  [0.34, 'cream'],
  [0.5, 'jade'],
  [1, 'teal'],
];

/** A hearth of tiles with a round opening; the fire is a picture of its own. */
export function hearth(site: Site, area: Area, share: (x: number, y: number) => number): void {
  // The hearth is wider than its area by eight pixels on each side and stands 55 high on a base
  // one row below it. An area with y 100 and height 20 gives base 121 and top 66.
  const x = area.x - 8;
  const width = area.width + 16;
  const base = area.y + area.height + 1;
  const top = base - 55;
  site.box(x - 1, top + 5, width + 2, base - top - 5, 'ink');
  // The tiles begin at top + 6: the mantel takes five rows and its outline the next.
  for (let j = 0; j < base - top - 6; j++) {
    for (let i = 0; i < width; i++) {
      // Asked again for each pixel, with the column and row of the tile. `share` must therefore
      // give the same answer for the same tile, or the tile would be speckled.
      const chance = share(Math.floor(i / 8), Math.floor(j / 8));
      // `share` must stay below 1, since no limit lies above that and `find` would come back with
      // nothing.
      const color = tiles.find(([limit]) => chance < limit)![1];
      const [u, v] = [i % 8, j % 8];
      // Four pixels in the middle of a tile. Numbers above 0.6 all fall to teal, so no other color
      // gets the ornament.
      const ornament = u >= 3 && u <= 4 && v >= 3 && v <= 4 && chance > 0.6;
      // The joint is tested first, so it wins over the light edge in the corners where both meet.
      const tone =
        u === 7 || v === 7
          ? mix(color, 'ink', 0.6)
          : v === 0 || u === 0
            ? mix(color, 'white', 0.28)
            : mix(color, 'petrol', 0.18);
      site.set(x + i, top + 6 + j, ornament ? mix(color, 'ice', 0.4) : tone);
    }
  }
  block(site, { x: x - 5, y: top, width: width + 10, height: 5 }, 'clay', 'sand');
  const [middle, half, arch] = [x + width / 2, 18, top + 18];
  for (let y = arch; y < base; y++) {
    // The upper 16 rows follow a quarter of an ellipse, and below them the sides are straight.
    // Eight rows down, the root of 1 - 0.5² gives 0.87, so the half width is about 17 of the full
    // 20.
    const bend = y < arch + 16 ? Math.sqrt(Math.max(0, 1 - ((arch + 16 - y) / 16) ** 2)) : 1;
    const wide = (half + 2) * bend;
    for (let i = -half - 2; i < half + 2; i++) {
      // Measured from the middle of the pixel, so that i = -1 and i = 0 both give 0.5 and the
      // halves match.
      const out = Math.abs(i + 0.5);
      if (out >= wide) continue;
      // A rim three pixels thick along the curve. The first rows are all rim, which closes the
      // crown of the arch.
      if (out > wide - 3 || y < arch + 2) {
        site.set(middle + i, y, y < arch + 18 ? 'copper' : 'rust');
        continue;
      }
      // Distance from a point six rows above the base, stretched upwards. In the middle column it
      // is 0 there, 0.5 at 13 rows higher (cherry) and 1 at 26 rows higher (ink).
      const heat = Math.hypot(i / 17, (y - base + 6) / 26);
      site.set(
        middle + i,
        y,
        heat < 0.45 ? mix('coral', 'cherry', 0.5) : heat < 0.7 ? 'cherry' : heat < 0.95 ? 'wine' : 'ink',
      );
    }
  }
  // Comes after the opening, whose lowest rows it covers.
  site
    .box(x - 4, base - 3, width + 8, 5, 'ink')
    .box(x - 3, base - 2, width + 6, 3, 'fog')
    .box(x - 3, base - 2, width + 6, 1, 'mist');
  site
    .box(middle - 13, base - 6, 26, 3, 'bark')
    .box(middle - 12, base - 7, 9, 3, 'clay')
    .box(middle + 1, base - 7, 11, 3, 'clay');
  site.halo([middle, base - 10], 20, 'amber', { strength: 0.3, rings: 3 });
  clutter(site, x, top);
}

/** On the mantel: a vase, two candles, a clock that is always a little late. */
function clutter(site: Site, x: number, y: number): void {
  // `y` is the top of the mantel, and the heights equal the distances above it, so things end on
  // the row before it, over the mantel's outline. The last one ends at x + 53, which fits a hearth
  // whose area is at least 38 wide.
  site
    .box(x + 2, y - 9, 6, 9, 'ink')
    .box(x + 3, y - 8, 4, 8, 'jade')
    .box(x + 3, y - 8, 1, 8, 'mint');
  site.box(x + 12, y - 6, 5, 6, 'ink').box(x + 13, y - 5, 3, 5, 'coral');
  const clock = new Canvas(14, 14);
  clock
    .fill(ellipse(7, 7, 7), 'ink')
    .fill(ellipse(7, 7, 6), 'copper')
    .fill(ellipse(7, 7, 4.6), 'cream');
  clock.fill([box(6, 3, 1, 4), box(6, 6, 3, 1)], 'ink');
  // With 14 rows from y - 13 the clock sinks one row deeper than its neighbors, so its round foot
  // doesn't float.
  site.put(clock, x + 22, y - 13);
  site
    .box(x + 43, y - 10, 2, 10, 'ink')
    .box(x + 48, y - 7, 6, 7, 'ink')
    .box(x + 49, y - 6, 4, 6, 'honey')
    .box(x + 49, y - 6, 1, 6, 'cream');
}

/**
 * Only the corner of the area is used: the stand is always 17 wide and goes from 19 rows above `y`
 * to 9 below it.
 */
export function fireIrons(site: Site, { x, y }: Area): void {
  const top = y - 22;
  site
    .box(x, top + 4, 17, 2, 'ink')
    .box(x, top + 3, 17, 2, 'copper')
    .box(x, top + 3, 17, 1, 'amber');
  // The rods come before the tools at their ends, which cover the lowest pixels.
  for (const [at, color] of [
    [3, 'fog'],
    [8, 'mist'],
    [13, 'fog'],
  ] as const)
    site.box(x + at - 1, top + 4, 3, 22, 'ink').box(x + at, top + 4, 1, 21, color);
  site
    .box(x + 1, top + 23, 5, 7, 'ink')
    .box(x + 2, top + 24, 3, 5, 'iron')
    .box(x + 2, top + 24, 1, 5, 'fog');
  site.box(x + 6, top + 24, 5, 4, 'ink').box(x + 7, top + 24, 3, 3, 'sand');
  site.box(x + 11, top + 25, 5, 3, 'ink').box(x + 12, top + 26, 3, 1, 'mist');
  site.box(x + 1, top + 30, 15, 2, 'ink').box(x + 2, top + 30, 13, 1, 'copper');
}

/** A cupboard or chest of drawers: so many rows of drawers, each with so many knobs. */
export function drawers(
  site: Site,
  area: Area,
  {
    tall = 30,
    rows = 3,
    columns = 1,
    colors = wood,
    top,
  }: {
    /**
     * Height in pixels above the lower edge of the area; the area's own height doesn't change it.
     */
    tall?: number;
    rows?: number;
    columns?: number;
    colors?: readonly Color[];
    /** Paints what stands on it, from its upper left corner. */
    top?: (site: Site, x: number, y: number) => void;
  } = {},
): void {
  const [light, middle, dark] = colors as readonly [Color, Color, Color];
  const { x, y, width, height } = body(area, tall);
  shadow(site, area);
  block(site, { x, y, width, height }, middle, light);
  site.box(x, y, width, 4, light).box(x, y + 4, width, 1, dark);
  // Left unrounded on purpose of the next steps: rounding happens only at each drawer's start, so
  // errors don't add up. With 30 high and 3 rows a drawer takes 7.67, and they start at y + 6, y +
  // 14 and y + 21.
  const [wide, high] = [(width - 3) / columns, (height - 7) / rows];
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [left, up] = [Math.round(x + 2 + column * wide), Math.round(y + 6 + row * high)];
      const [w, h] = [Math.round(wide) - 1, Math.round(high) - 1];
      site
        .box(left, up, w, h, dark)
        .box(left + 1, up + 1, w - 1, h - 1, mix(middle, light, 0.3))
        .box(left + 1, up + 1, w - 1, 1, light);
      site.box(left + (w >> 1), up + (h >> 1), 2, 1, 'honey');
    }
  }
  // Last, so that what stands there may overlap the cupboard's upper edge and outline.
  top?.(site, x, y);
}

/** A door of a wardrobe for each part, with a round pane. */
export function wardrobe(site: Site, area: Area, colors = wood, tall = 44): void {
  const [light, middle, dark] = colors as readonly [Color, Color, Color];
  const { x, y, width, height } = body(area, tall);
  shadow(site, area);
  block(site, { x, y, width, height }, middle, light);
  // Two doors from a width of 25 on.
  const doors = width > 24 ? 2 : 1;
  const wide = (width - 2) / doors;
  for (let door = 0; door < doors; door++) {
    const left = Math.round(x + 1 + door * wide);
    site
      .box(left + 1, y + 3, Math.round(wide) - 3, height - 7, dark)
      .box(left + 2, y + 4, Math.round(wide) - 4, height - 8, mix(middle, light, 0.35));
    // A single door has its handle at the right; with two, both handles lie near the middle. At
    // width 30 they are at x + 10 and x + 18.
    site.box(left + (door ? 3 : Math.round(wide) - 5), y + (height >> 1), 1, 3, 'honey');
  }
}

interface BedColors {
  /**
   * The first color is the lit edge and the second the wood; further ones are ignored, but both
   * must be there.
   */
  frame: readonly Color[];
  cover: readonly [light: Color, middle: Color, dark: Color];
  pillow?: Color;
}

/** A bed with its head at the wall. */
export function bed(
  site: Site,
  area: Area,
  { frame, cover: [light, middle, dark], pillow = 'white' }: BedColors,
  pillows = 1,
): void {
  const [shine, board] = frame as readonly [Color, Color];
  // A bed is seen from above and fills its whole area, so `body` isn't used; only the headboard
  // rises, 12 pixels above it.
  const { x, y, width, height } = area;
  shadow(site, area);
  const top = y - 12;
  block(site, { x, y: top, width, height: height + 12 }, board, shine);
  site.box(x, top, width, 8, board).box(x, top, width, 2, shine);
  site.box(x + 2, top + 8, width - 4, height - 2, mix(pillow, 'sky', 0.25));
  // One pixel is kept for each pillow as the gap after it. Two pillows in a bed 40 wide get 17
  // each, at x + 2 and x + 20.
  const wide = (width - 4 - pillows) / pillows;
  for (let index = 0; index < pillows; index++) {
    const left = Math.round(x + 2 + index * (wide + 1));
    site.box(left, top + 9, Math.round(wide), 9, 'mist').box(left + 1, top + 9, Math.round(wide) - 2, 8, pillow);
  }
  const foot = y + height - 5;
  // The cover starts eight rows below the area's upper edge and ends at the footboard, so an area
  // of 13 or less in height shows none.
  for (let row = top + 20; row < foot; row++) {
    const fold = (row - top) % 9;
    // Three light rows are the turned edge; after that a darker fold comes every ninth row, first
    // at top + 27.
    site.box(x + 1, row, width - 2, 1, row < top + 23 ? light : fold === 0 ? mix(middle, dark, 0.4) : middle);
    site.set(x + width - 2, row, dark);
    // Stitches in every fourth row, shifted by five in every other one of these: row 40 starts at
    // x + 4, row 44 at x + 9. This counts rows of the room and not of the bed.
    for (let i = x + 4 + ((row >> 2) % 2) * 5; i < x + width - 4; i += 10)
      if (row % 4 === 0 && row > top + 25) site.set(i, row, light);
  }
  block(site, { x, y: foot, width, height: 5 }, board, shine);
}

/** Something upholstered: a block without corners. */
function cushion(site: Site, { height, width, x, y }: Area, tone: Color, shine: Color): void {
  // Two crossing boxes leave the four corner pixels untouched, so the floor shows there; the two
  // in `tone` repeat this one pixel further in. Below a width of 5 or a height of 6 some boxes
  // have no size left.
  site
    .box(x + 1, y, width - 2, height, 'ink')
    .box(x, y + 1, width, height - 2, 'ink')
    .box(x + 2, y + 1, width - 4, height - 2, tone)
    .box(x + 1, y + 2, width - 2, height - 4, tone)
    .box(x + 2, y + 1, width - 4, 2, shine)
    .box(x + 1, y + 2, 1, height - 5, shine);
}

/** A sofa or armchair seen from its side, facing right. */
export function sofaSide(
  site: Site,
  { x, y, width, height }: Area,
  [light, middle, dark]: readonly [Color, Color, Color],
): void {
  site.shade([x + width / 2 + 2, y + height], width / 2 + 3, 3, 'ink', 0.34);
  const [top, bottom] = [y + 1, y + height - 9];
  // Plump seats, each for one: in one piece it would be a cupboard.
  const seats = Math.max(1, Math.round((bottom - top) / 18));
  // Lies beneath the seats, which leave its right edge visible.
  site.box(x + 6, top, width - 5, bottom - top, 'ink').box(x + width - 3, top, 2, bottom - top, dark);
  for (let seat = 0; seat < seats; seat++) {
    // Both borders are rounded from the same formula, so one seat ends exactly where the next
    // begins. At height 50 the 40 rows make two seats, from y + 1 and from y + 21.
    const [from, to] = [
      Math.round(top + (seat * (bottom - top)) / seats),
      Math.round(top + ((seat + 1) * (bottom - top)) / seats),
    ];
    cushion(
      site,
      { x: x + 7, y: from, width: width - 9, height: to - from },
      mix(middle, light, 0.6),
      mix(light, 'white', 0.35),
    );
  }
  // The back comes after the seats and the arms after the back, each covering the edge of what
  // lies behind it.
  cushion(site, { x: x - 1, y: y - 13, width: 10, height: height + 10 }, middle, light);
  for (const arm of [y - 7, y + height - 11]) {
    cushion(site, { x: x + 4, y: arm, width: width - 2, height: 10 }, middle, light);
    // The end of the roll.
    site.box(x + width - 4, arm + 3, 4, 4, dark).box(x + width - 3, arm + 4, 2, 2, light);
  }
}

export function table(site: Site, area: Area, colors = wood, tall = 18, cloth?: Color): void {
  const [light, middle, dark] = colors as readonly [Color, Color, Color];
  const { x, y, width } = body(area, tall);
  // The top takes the depth of the area but leaves seven rows for the legs, and is never thinner
  // than five. With `tall` 18 an area 20 deep gives 11, one 8 deep gives 8.
  const deep = Math.max(5, Math.min(area.height, tall - 7));
  shadow(site, area);
  const foot = area.y + area.height;
  for (const leg of [x + 1, x + width - 4])
    site
      .box(leg - 1, y + deep, 5, foot - y - deep, 'ink')
      .box(leg, y + deep, 3, foot - y - deep - 1, middle)
      .box(leg, y + deep, 1, foot - y - deep - 1, light);
  // After the legs, so that its outline closes their upper ends.
  block(site, { x, y, width, height: deep }, cloth ?? mix(middle, light, 0.3), cloth ? 'white' : light);
  site.box(x, y + deep - 2, width, 2, cloth ? mix(cloth, 'plum', 0.3) : dark);
}

/** A table that one sees from its short end: its top lies flat, above the dark between its legs. */
export function longTable(site: Site, area: Area, colors = wood, cloth?: Color): Area {
  const [light, middle, dark] = colors as readonly [Color, Color, Color];
  const { x, width } = area;
  const foot = area.y + area.height;
  // The returned area, on which callers can place things. It ends 15 rows above the foot: y 100
  // and height 40 give a top from 96 to 124 and a foot at 140.
  const top = { x: x - 1, y: area.y - 4, width: width + 2, height: area.height - 11 };
  const edge = top.y + top.height;
  site.shade([x + width / 2 + 3, foot - 1], width / 2 + 5, 4, 'ink', 0.4);
  // Tinted and not painted, so the floor stays visible in the dark under the table.
  for (let y = edge; y < foot - 1; y++) for (let i = x; i < x + width; i++) site.tint(i, y, 'ink', 0.55);
  for (const leg of [x, x + width - 4])
    site
      .box(leg - 1, edge, 6, foot - edge, 'ink')
      .box(leg, edge, 4, foot - edge - 1, middle)
      .box(leg, edge, 1, foot - edge - 1, light);
  // Five rows higher than the top, which is painted over it; what remains below is the front edge.
  block(site, { ...top, height: top.height + 5 }, dark, light);
  site
    .box(top.x, edge, top.width, 1, 'ink')
    .box(top.x, edge + 1, top.width, 1, middle)
    .box(top.x, top.y, top.width, top.height, mix(middle, light, 0.55))
    .box(top.x, top.y, top.width, 1, mix(light, 'white', 0.4));
  for (let i = top.x + 6; i < top.x + top.width - 2; i += 7)
    site.box(i, top.y + 1, 1, top.height - 1, mix(middle, light, 0.2));
  if (!cloth) return top;
  // It lies across the middle and hangs down on both sides.
  const [back, long] = [top.y + Math.round(top.height * 0.26), top.height >> 1];
  site
    .box(top.x - 2, back, top.width + 4, long + 2, 'ink')
    .box(top.x, back + long, top.width, 2, mix(middle, dark, 0.5))
    .box(top.x - 1, back, top.width + 2, long, mix(cloth, 'plum', 0.28))
    .box(top.x + 1, back, top.width - 2, long, cloth);
  return top;
}

export function fridge(
  site: Site,
  area: Area,
  colors: readonly [Color, Color, Color] = ['white', 'mint', 'jade'],
): void {
  const [light, middle, dark] = colors;
  const { x, y, width, height } = body(area, 52);
  shadow(site, area);
  block(site, { x, y, width, height }, middle, light);
  site
    .box(x, y, 2, height, light)
    .box(x + 1, y + 17, width - 2, 1, dark)
    .box(x + 1, y + 18, width - 2, 1, light)
    .box(x + width - 3, y + 2, 2, height - 4, dark);
  // A short handle above the line between the doors, a long one below it.
  for (const [top, length] of [
    [y + 7, 7],
    [y + 22, 12],
  ] as const)
    site.box(x + 4, top, 3, length, 'ink').box(x + 4, top, 2, length - 1, 'fog');
  // A drawing, held by a star, above the heads of those who stand here.
  if (width > 24)
    site
      .box(x + 14, y + 5, 11, 9, 'ink')
      .box(x + 15, y + 6, 9, 7, 'cream')
      .box(x + 17, y + 9, 2, 3, 'coral')
      .box(x + 20, y + 8, 2, 4, 'petrol')
      .set(x + 19, y + 5, 'honey');
  site.box(x + 2, y + height, 4, 1, 'ink').box(x + width - 6, y + height, 4, 1, 'ink');
}

/** A kitchen cupboard with a worktop; what is set into it comes on top. */
export function counter(
  site: Site,
  area: Area,
  colors: readonly [Color, Color, Color] = ['cream', 'jade', 'moss'],
): void {
  const [light, middle, dark] = colors;
  const { x, y, width, height } = body(area, 32);
  shadow(site, area);
  block(site, { x, y, width, height }, middle, light);
  site
    .box(x, y, width, 9, mix(light, 'sand', 0.35))
    .box(x, y, width, 1, 'white')
    .box(x, y + 9, width, 1, dark);
  // Doors about 14 wide, and at least one: a width of 40 gives three.
  const doors = Math.max(1, Math.round(width / 14));
  const wide = (width - 2) / doors;
  for (let door = 0; door < doors; door++) {
    const left = Math.round(x + 1 + door * wide);
    site
      .box(left + 1, y + 12, Math.round(wide) - 2, height - 15, dark)
      .box(left + 2, y + 13, Math.round(wide) - 3, height - 16, mix(middle, light, 0.25));
    site.box(left + Math.round(wide) - 4, y + 16, 1, 3, 'honey');
  }
}

export function sink(site: Site, area: Area, colors?: readonly [Color, Color, Color]): void {
  counter(site, area, colors);
  // Has to be the same height as in `counter`, or the basin would miss the worktop.
  const { x, y, width } = body(area, 32);
  site
    .box(x + 4, y + 2, width - 8, 6, 'ink')
    .box(x + 5, y + 3, width - 10, 4, 'fog')
    .box(x + 5, y + 3, width - 10, 1, 'iron');
  const tap = x + (width >> 1);
  site
    .box(tap - 1, y - 8, 3, 11, 'ink')
    .box(tap, y - 7, 1, 9, 'mist')
    .box(tap - 4, y - 8, 4, 3, 'ink')
    .box(tap - 4, y - 7, 4, 1, 'white')
    .set(tap - 4, y - 5, 'sky');
}

export function stove(site: Site, area: Area): void {
  const { x, y, width, height } = body(area, 32);
  shadow(site, area);
  block(site, { x, y, width, height }, 'iron', 'mist');
  site.box(x, y, width, 9, 'slate').box(x, y, width, 1, 'fog');
  // Both plates keep three pixels from their side; below a width of 22 they would overlap.
  for (const ring of [x + 3, x + width - 11]) site.box(ring, y + 3, 8, 4, 'ink').box(ring + 1, y + 3, 6, 1, 'iron');
  for (let knob = x + 3; knob < x + width - 2; knob += 5) site.box(knob, y + 11, 2, 2, 'honey');
  // Each box lies within the one before. At this height the glow leaves three rows of rust above
  // it and one below.
  site
    .box(x + 3, y + 15, width - 6, height - 18, 'ink')
    .box(x + 5, y + 17, width - 10, height - 22, 'rust')
    .box(x + 5, y + 20, width - 10, height - 26, 'amber');
  site.box(x + 3, y + 15, width - 6, 1, 'mist');
}

/** A picture frame; the picture is a few boxes of color. */
export function pictureFrame(
  site: Site,
  { x, y, width, height }: Area,
  ground: Color,
  paint?: (x: number, y: number) => void,
): void {
  site
    .box(x - 1, y - 1, width + 2, height + 2, 'ink')
    .box(x, y, width, height, 'copper')
    .box(x, y, width, 1, 'honey')
    .box(x, y, 1, height, 'amber');
  site.box(x + 2, y + 2, width - 4, height - 4, ground);
  // Gets just the inner corner. The callback has to bring its own `site` and keep to the ground,
  // which is four pixels smaller than the frame each way.
  paint?.(x + 2, y + 2);
}

export const wasteBin = (site: Site, { x, y, width, height }: Area): void => {
  const size = [width + 2, 20] as const;
  site.stand(bin(new Canvas(...size), ...size).outline('ink'), x + (width >> 1), y + height + 1);
};

/** Long leaves that bend over the rim of a pot. */
export function fern(): Canvas {
  const plant = new Canvas(50, 52);
  for (const [side, rise, color, bow] of [
    [-17, 22, 'leaf', 6],
    [17, 20, 'moss', 6],
    [-11, 32, 'leaf', 9],
    [12, 31, 'leaf', 9],
    [-4, 38, 'leaf', 14],
    [5, 36, 'moss', 14],
    [-20, 12, 'moss', 3],
    [19, 10, 'moss', 3],
  ] as const) {
    // Seven points from the root at (25, 37), each with a thickness that is less at both ends. The
    // squared terms pull the tip down: the first leaf is highest shortly before its end and
    // finishes at (8, 23).
    const points = Array.from({ length: 7 }, (_, step) => {
      const t = step / 6;
      return [
        25 + side * t,
        37 - (rise * t * 1.55 - rise * 0.75 * t * t) + bow * t * t * 0.6,
        t < 0.2 ? 0.7 : t < 0.8 ? 1.5 : 0.7,
      ];
    });
    plant
      .fill(rope(points), mix(color, 'moss', 0.3))
      .fill(rope(points.map(([i, j]) => [i - 0.6, j - 0.6, 0.6])), mix(color, 'lime', 0.25));
  }
  // Before the pot, which has its own ink edge and covers the roots of the leaves.
  plant.outline('ink');
  plant
    .fill(box(16, 36, 18, 14), 'ink')
    .fill(box(17, 37, 16, 4), 'copper')
    .fill(box(17, 37, 16, 1), 'amber');
  return plant.fill(box(18, 41, 14, 8), 'rust').fill(box(18, 41, 3, 8), 'copper');
}
