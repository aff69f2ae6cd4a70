/*
 * Paints the rooms of a new home, plus several scenes that are single pictures, and gathers them
 * in one Quarter. A thing painter takes a room and an area and draws on the room's site; the
 * style's table finds it by name. Each dressing then varies a room with marks on its floor plan, a
 * rug, extra furnishing or its own style, or replaces it with a whole canvas. Painters work from
 * back to front, so a later shape covers an earlier one. Pixels set to 0 are empty, which the
 * mirror and the cockpit windows rely on.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, random, rope, toneOf, where } from '#art/kit';
import { stuff } from '../../materials';
import { kettle, lantern, openBook } from '../../props/household';
import { chanceAt, drawFarLight, drawIsle, drawRingedWorld, halo } from '../../sky';
import { archway, starWindow } from '../decor';
import {
  bed,
  block,
  bookshelf,
  counter,
  drawers,
  fern,
  fridge,
  sink,
  sofaSide,
  stove,
  table,
  wasteBin,
} from '../furniture';
import type { Dressing, PaintThing, Quarter, Room, Style } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { panels } from '../surfaces';
import { braidedRug, curtains, runner } from '../textiles';
import { boardFloor, home, woodenDoor } from './homes';

// The new home: light wood, green walls, and white edges that still smell of paint.

const newHome: Style = {
  ...home(
    {
      paper: ['pine', 'moss', mix('moss', 'jade', 0.5), 'jade', mix('jade', 'mint', 0.5), 'mint'],
      print: ['lime', 'leaf'],
      panel: ['ink', 'pine', 'moss', mix('moss', 'jade', 0.5), 'jade', 'white'],
      wood: ['white', 'cream', 'sand'],
      mat: ['cherry', 'coral', 'cream'],
    },
    boardFloor(['bark', 'clay', mix('clay', 'sand', 0.5), 'sand', mix('sand', 'cream', 0.5), 'cream', 'white']),
  ),
  edge: {
    ramp: ['clay', 'sand', 'cream', 'cream', 'white'],
    under: ['ink', 'pine', 'moss', 'moss'],
    drop: [9, 9],
    block: 18,
  },
  door: woodenDoor(['white', 'cream', 'sand'], 'coral'),
};

/**
 * Ordered from the top of the sky to the horizon; the window walks through the list by index, so
 * the order is the gradient.
 */
const evening: readonly Color[] = ['navy', 'violet', 'orchid', 'salmon', 'honey'];

/** The evening: for once the window shows a sky. */
const skyWindow: PaintThing = ({ site }, { x, y, width, height }) => {
  // Hung from the bottom of the area, not its top: the pane ends 14 pixels above the lower edge
  // however tall the area is.
  const pane = { x: x + 2, y: y + height - 36, width: width - 4, height: 22 };
  site
    .box(pane.x - 3, pane.y - 3, pane.width + 6, pane.height + 7, 'ink')
    .box(pane.x - 2, pane.y - 2, pane.width + 4, pane.height + 4, 'white');
  // Rows 0 to 16 are sky: row 0 asks for tone 0, navy, row 7 for tone 2, orchid, and row 14 for
  // tone 4, honey. Row 17 is one line of moss, and the last four rows are pine.
  for (let row = 0; row < pane.height; row++)
    site.box(
      pane.x,
      pane.y + row,
      pane.width,
      1,
      row > 16 ? (row === 17 ? 'moss' : 'pine') : toneOf(evening, row / 3.5, 1),
    );
  // The bars go on after the sky rows, which would otherwise paint over them.
  site
    .box(pane.x + (pane.width >> 1), pane.y, 1, pane.height, 'cream')
    .box(pane.x, pane.y + 11, pane.width, 1, 'cream');
  // A window of 16 pixels or less leaves a pane of at most 12, and goes without curtains.
  if (width > 16) curtains(site, pane, ['salmon', 'coral', 'cherry']);
};

/**
 * Each line of writing is 6 pixels shorter than the one above. The third is width - 26 wide, so an
 * area has to be wider than 26 for it to have any length.
 */
const board: PaintThing = ({ site }, { x, y, width, height }) => {
  const [left, top] = [x + 2, y + height - 34];
  site
    .box(left - 1, top - 1, width - 2, 19, 'ink')
    .box(left, top, width - 4, 17, 'cream')
    .box(left, top, width - 4, 1, 'white');
  // In an area 40 wide the three lines measure 26, 20 and 14 pixels.
  for (let row = 0; row < 3; row++) site.box(left + 4, top + 4 + row * 4, width - 14 - row * 6, 1, 'clay');
};

/** How tall everybody was, and when. One of them stood on tiptoe. */
const pencilMarks: PaintThing = ({ site }, { x, y, width, height }) => {
  // Every height is counted up from here, five pixels above the lower edge of the area. The
  // tallest mark is 33 high and stays below the top of the 36 pixel pole.
  const foot = y + height - 5;
  for (const [index, [side, high, long]] of (
    [
      [6, 14, 9],
      [6, 17, 7],
      [17, 22, 9],
      [17, 24, 6],
      [28, 29, 10],
      [28, 33, 7],
    ] as const
  ).entries())
    if (side + long < width)
      site
        .box(x + side, foot - high, long, 1, 'pine')
        .box(x + side + long + 1, foot - high - 1, 2, 2, index === 5 ? 'coral' : 'moss');
  site.box(x + 2, foot - 36, 1, 36, 'pine');
};

/** Toothbrushes in a glass. And a bone. */
const washbasin: PaintThing = ({ site }, area) => {
  // The basin comes first, because everything below stands on it.
  sink(site, area, ['white', 'ice', 'sky']);
  const [x, y] = [area.x + 1, area.y + area.height - 32];
  // The brushes reach down to y, and the glass drawn later starts at y - 5, so their lower ends
  // vanish into it. Painted after the glass, they would stand in front of it.
  for (const [i, high, color] of [
    [1, 8, 'coral'],
    [3, 10, 'leaf'],
    [6, 9, 'honey'],
  ] as const)
    site.box(x + i, y - high, 1, high, color).box(x + i - 1, y - high, 2, 2, 'white');
  site
    .box(x + 7, y - 11, 3, 3, 'bone')
    .box(x + 8, y - 9, 1, 6, 'bone')
    .box(x - 1, y - 5, 10, 7, 'ink')
    .box(x, y - 4, 8, 5, 'aqua')
    .box(x, y - 4, 1, 5, 'white');
};
const toilet: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  // The cistern is laid first; the bowl begins at foot - 17, one row above the cistern's lower
  // edge, and closes the joint.
  block(site, { x: x + 1, y: foot - 27, width: width - 2, height: 11 }, 'white');
  site
    .box(x + 2, foot - 17, width - 4, 17, 'ink')
    .box(x + 3, foot - 16, width - 6, 15, 'white')
    .box(x + 5, foot - 14, width - 10, 7, 'sky')
    .box(x + width - 6, foot - 24, 3, 1, 'fog')
    .box(x + 3, foot - 4, width - 6, 3, 'mist');
};
/**
 * Water and rim stretch with the width, but the foam sits at fixed offsets from the left. The last
 * bubble ends at x + 46, so a narrower tub would let it float outside.
 */
const tub: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  site
    .box(x - 1, foot - 19, width + 2, 19, 'ink')
    .box(x, foot - 18, width, 17, 'white')
    .box(x + 3, foot - 16, width - 6, 7, 'sky')
    .box(x + 3, foot - 16, width - 6, 1, 'fog')
    .box(x, foot - 4, width, 3, 'mist');
  for (const [i, j] of [
    [12, -17],
    [18, -19],
    [24, -17],
    [40, -18],
  ] as const)
    site.box(x + i, foot + j, 6, 5, 'white').box(x + i + 1, foot + j, 2, 1, 'ice');
  // The tap is measured from the right end, so it keeps its place there in a tub of any width.
  site.box(x + width - 10, foot - 26, 2, 10, 'fog').box(x + width - 14, foot - 26, 5, 2, 'mist');
};

/** A mirror without glass: what it shows is drawn behind the room. */
const mirror: PaintThing = ({ site }, { x, y, width, height }) => {
  // The mirror stands on the lower edge of its area and its glass begins 40 pixels above that,
  // whatever height the area has. The frame reaches three rows higher still.
  const [top, base] = [y + height - 40, y + height];
  // Round at the top, so that nobody's boots stand in a corner of it.
  const bend = (row: number, radius: number) =>
    row < radius ? radius - Math.round(Math.sqrt(radius ** 2 - (radius - row - 0.5) ** 2)) : 0;
  // Starts three rows above the glass to leave room for the frame. bend tells how far a row is
  // drawn in at the round top: row 0 of the glass, with radius 11, gives 11 - round(3.28) = 8, and
  // from row 11 on it gives 0.
  for (let row = -3; row < base - top; row++) {
    // Above its own first row bend takes the root of a negative number and gives NaN, as it does
    // for the glass in rows -3 to -1. The row tests below keep such values from being used.
    const [outer, frame, glass] = [bend(row + 3, 14), bend(row + 2, 13), bend(row, 11)];
    // Three layers for each row: ink over the full width, white one pixel further in, then the
    // hole. The first and last rows get ink alone, which closes the outline.
    site.box(x - 2 + outer, top + row, width + 4 - 2 * outer, 1, 'ink');
    if (row > -3 && row < base - top - 1) site.box(x - 1 + frame, top + row, width + 2 - 2 * frame, 1, 'white');
    // Zero empties the pixel again, so that the picture behind can be seen. This has to come after
    // ink and white, which have just filled the same row.
    if (row >= 0 && row < base - top - 3) for (let i = glass; i < width - glass; i++) site.set(x + i, top + row, 0);
  }
};

/** Where a wall ends before the floor, it has a post. */
const cornerPost = (site: Site, x: number, top: number, base: number) =>
  site
    .box(x - 4, top, 1, base - top, mix('moss', 'ink', 0.4))
    .box(x - 3, top, 2, base - top, 'white')
    .box(x - 1, top, 1, base - top, 'ink')
    .box(x - 4, base - 1, 4, 1, 'ink');

/** The front door: two posts, a sill without a mat, a mark for the knock, a step that is still wet, and the door beside it. */
const frontDoor = ({ site }: Room) => {
  // Boards in place of the mat that lies in every other opening.
  for (let y = 232; y < 234; y++) for (let x = 140; x < 180; x++) site.set(x, y, site.get(x, y - 12));
  // The left post covers x 135 to 140 and the right one 179 to 184. The doorway between them is
  // what the boards above and the sill below fill.
  for (const x of [135, 179])
    site
      .box(x, 212, 6, 29, 'ink')
      .box(x + 1, 213, 4, 27, 'cream')
      .box(x + 1, 213, 1, 27, 'white')
      .box(x + 4, 214, 1, 26, 'sand');
  // What will hang in it leans on the wall, with its hinges on.
  site.box(190, 213, 26, 34, 'ink').box(191, 214, 24, 32, 'coral').box(191, 214, 1, 32, 'salmon');
  // Grooves 6 pixels apart; with them the leaf reads as planks.
  for (const x of [197, 203, 209]) site.box(x, 214, 1, 32, 'cherry');
  // The hinges begin at x 187, three pixels left of the leaf, and are drawn after it so that they
  // lie on top.
  for (const y of [219, 238]) site.box(187, y, 7, 3, 'ink').box(188, y + 1, 5, 1, 'mist');
  site.box(211, 230, 2, 2, 'honey');
  // Five pixels in a cross on the cream of the right post. They would be lost if the posts were
  // painted later.
  for (const [x, y] of [
    [181, 218],
    [183, 218],
    [182, 219],
    [181, 220],
    [183, 220],
  ] as const)
    site.set(x, y, 'cherry');
  // The sill fits between the posts and overlaps each by a pixel or less; the step follows
  // directly below it at y 241.
  site
    .box(141, 234, 38, 7, 'ink')
    .box(141, 235, 38, 5, 'cream')
    .box(141, 235, 38, 1, 'white')
    .box(140, 241, 40, 9, 'fog')
    .box(140, 241, 40, 1, 'iron');
  // Three puddles, all inside the step, which ends at y 249.
  for (const [x, y, width] of [
    [157, 243, 6],
    [174, 245, 4],
    [155, 248, 8],
  ] as const)
    site.box(x, y, width, 1, 'mist');
};

/**
 * The foot stands 8 pixels below the area, so the lamp reaches in front of the spot it is given.
 * Only the middle of the area counts; the lamp does not grow with its width.
 */
const lamp = (site: Site, { x, y, width, height }: Area): void => {
  const [middle, foot] = [x + (width >> 1), y + height + 8];
  site
    .box(middle - 1, foot - 24, 3, 24, 'ink')
    .box(middle, foot - 24, 1, 23, 'honey')
    .box(middle - 4, foot - 2, 9, 2, 'clay');
  // The shade widens by a pixel on each side after every three rows: 7 wide at the top, then 9 and
  // 11, and 13 in its single last row. It ends at foot - 25, right above the stand.
  for (let row = 0; row < 10; row++) {
    const half = 3 + Math.floor(row / 3);
    site
      .box(middle - half - 1, foot - 34 + row, half * 2 + 3, 1, 'ink')
      .box(middle - half, foot - 34 + row, half * 2 + 1, 1, row < 3 ? 'salmon' : 'cream');
  }
};

const knickknacks: PaintThing = ({ site }, area) =>
  drawers(site, area, {
    tall: 26,
    rows: 1,
    columns: 2,
    colors: ['cream', 'sand', 'clay'],
    // The cabinet hands over the point from which its top is decorated, and things grow upward
    // from y. Outlines are 7 wide and 8 apart, which leaves one free pixel between neighbours. The
    // last one ends at x + 33.
    top: (at, x, y) => {
      // One thing from each place they lived in.
      for (const [i, color, high] of [
        [3, 'aqua', 8],
        [11, 'lilac', 6],
        [19, 'copper', 9],
        [27, 'honey', 7],
      ] as const)
        at.box(x + i - 1, y - high - 1, 7, high + 1, 'ink')
          .box(x + i, y - high, 5, high, color)
          .box(x + i, y - high, 1, high, 'white');
    },
  });

/**
 * Called with colours, it gives back a painter that can go straight into the table below. Pillows
 * count one unless told otherwise; only the large bed asks for two.
 */
const cover =
  (light: Color, middle: Color, dark: Color, pillows = 1): PaintThing =>
  ({ site }, area) =>
    bed(site, area, { frame: ['white', 'cream'], cover: [light, middle, dark] }, pillows);

/**
 * Built while the module loads, and cover is called at that moment. Each painter named here
 * without an arrow of its own must therefore be declared above, or loading stops with a
 * ReferenceError.
 */
const things: Readonly<Record<string, PaintThing>> = {
  x_window: skyWindow,
  x_window_left: skyWindow,
  x_window_right: skyWindow,
  x_sign1: pencilMarks,
  x_sign2: board,
  x_sign3: board,
  x_sign4: board,
  x_mirror: mirror,
  // Wrapped because lamp takes the site itself, while a thing painter is handed the whole room.
  x_lamp: ({ site }, area) => lamp(site, area),
  x_cab: ({ site }, area) =>
    drawers(site, area, {
      tall: 30,
      colors: ['cream', 'sand', 'clay'],
      top: (at, x, y) =>
        at
          .box(x + 5, y - 7, 7, 7, 'ink')
          .box(x + 6, y - 6, 5, 6, 'coral')
          .box(x + 17, y - 10, 3, 10, 'ink')
          .box(x + 18, y - 9, 1, 9, 'mist'),
    }),
  x_bed: cover('sky', 'cobalt', 'navy'),
  x_bed_left: cover('lime', 'leaf', 'moss'),
  x_bed_right: cover('salmon', 'coral', 'cherry'),
  x_bed_large: cover('coral', 'cherry', 'wine', 2),
  // Somebody has taken off the lid.
  x_toybox: ({ site }, area) =>
    drawers(site, area, {
      tall: 18,
      rows: 1,
      colors: ['honey', 'copper', 'rust'],
      // The dark opening follows the width of the box. Ball and block are drawn after it and reach
      // below its upper edge, so they seem to stick out of it.
      top: (at, x, y) =>
        at
          .box(x + 2, y, area.width - 4, 3, 'ink')
          .box(x + 4, y - 5, 8, 7, 'ink')
          .box(x + 5, y - 4, 6, 6, 'coral')
          .box(x + 5, y - 2, 6, 1, 'white')
          .box(x + 15, y - 3, 6, 5, 'ink')
          .box(x + 16, y - 2, 4, 4, 'sky'),
    }),
  // The plant is stood on the middle of the area's lower edge, so the area is its footing and not
  // its outline.
  x_plant: ({ site }, area) => site.stand(fern(), area.x + (area.width >> 1), area.y + area.height, 11),
  x_desk: ({ site }, area) => {
    // Paper and cup are placed from the lower edge of the area, like the table, and come after it.
    // The cup ends at x + 42, so the desk needs at least that width.
    table(site, area, ['white', 'cream', 'sand'], 26);
    site
      .box(area.x + 8, area.y + area.height - 29, 14, 6, 'ink')
      .box(area.x + 9, area.y + area.height - 28, 12, 4, 'white')
      .box(area.x + 36, area.y + area.height - 32, 6, 8, 'ink')
      .box(area.x + 37, area.y + area.height - 31, 4, 6, 'wine');
  },
  x_trash: ({ site }, area) => wasteBin(site, area),
  x_bookshelf: ({ site }, area) => bookshelf(site, area, ['white', 'cream', 'sand']),
  x_endtable: ({ site }, area) => table(site, area, ['white', 'cream', 'sand'], 22),
  // A crown hangs on its back, out of the way.
  x_chorvald: ({ site }, area) => {
    // Width and height are fixed at 44 by 26 here and the start is moved 6 pixels left; of the
    // given area only the position remains in use.
    sofaSide(site, { ...area, x: area.x - 6, width: 44, height: 26 }, ['coral', 'cherry', 'wine']);
    // The crown's rows are 11 wide and start at 1, 1 on a canvas of 13, which leaves one pixel on
    // each side for the ink outline.
    site.put(
      new Canvas(13, 9)
        .rows(1, 1, ['a....y....a', 'ay..aya..ya', 'ayaayyyaaya', 'ayyyCyCyyya', 'ppppppppppp'])
        .outline('ink'),
      area.x - 8,
      area.y - 17,
    );
  },
  x_fridge: ({ site }, area) => fridge(site, area, ['white', 'cream', 'sand']),
  x_sink: ({ site }, area) => sink(site, area, ['white', 'coral', 'cherry']),
  x_drawer: ({ site }, area) => counter(site, area, ['white', 'coral', 'cherry']),
  x_stove: ({ site }, area) => {
    stove(site, area);
    site.put(kettle(), area.x + 7, area.y + area.height - 43);
  },
  x_wash: washbasin,
  x_toilet: toilet,
  x_bathrub: tub,
  x_booktable: ({ site }, area) =>
    drawers(site, area, {
      tall: 24,
      rows: 2,
      colors: ['cream', 'sand', 'clay'],
      // Four pixels above the top, so that the book lies on the table instead of hanging down its
      // front.
      top: (at, x, y) => at.put(openBook(), x + 3, y - 4),
    }),
  x_knickknacks: knickknacks,
};

/**
 * The order matters: these are the colours of the rings of every braided rug here, so a change
 * shows in each room that calls rug.
 */
const rings: readonly Color[] = ['moss', 'leaf', 'lime', 'white', 'coral', 'white', 'lime', 'leaf', 'lime', 'coral'];
const rug =
  (x: number, y: number, width: number, height: number) =>
  ({ site }: Room) =>
    braidedRug(site, { x, y, width, height }, rings);

// Places that are one picture, painted as a whole.

const picture =
  (width: number, height: number, paint: (c: Canvas) => unknown): ((frame: Area) => Canvas) =>
  () => {
    // A new canvas for every call, so two rooms never draw on the same one. The frame that is
    // passed in is ignored; the size was settled when picture was called.
    const c = new Canvas(width, height);
    paint(c);
    return c;
  };

/** Night over a road of the outpost; it repeats every 240 pixels. */
const road = (c: Canvas) => {
  // The ground goes by height alone: sky to row 69, a verge to row 85, the road to row 121, one
  // bright line, then grass. No row depends on x, which is what lets the scene repeat.
  const tones: readonly Color[] = ['ink', mix('ink', 'navy', 0.4), mix('ink', 'navy', 0.7), 'navy'];
  for (let y = 0; y < 160; y++)
    for (let x = 0; x < c.width; x++)
      c.set(
        x,
        y,
        y < 70
          ? toneOf(tones, y / 24, 2)
          : y < 86
            ? y === 70
              ? 'leaf'
              : y < 74
                ? 'moss'
                : 'pine'
            : y < 122
              ? toneOf(stuff.iron, 0.7 + ((y - 86) % 18 === 0 ? 0.5 : 0), 2)
              : y === 122
                ? 'mist'
                : toneOf(['moss', 'pine', 'ink'], (y - 122) / 20, 2),
      );
  // On a canvas 620 wide the rounds begin at 0, 240, 480 and 720. The last lies beyond the edge,
  // and the width tests leave out its lights, isle, posts and dashes.
  for (let at = 0; at < c.width + 240; at += 240) {
    // Seeded anew with the same word in each round, so that every stretch gets the same stars. A
    // single source outside the loop would give each its own.
    const chance = random('road');
    for (let star = 0; star < 34; star++)
      c.set(at + chance.int(0, 239), chance.int(0, 52), chance.pick(['iron', 'fog', 'white', 'iron'] as const));
    for (const [x, y] of [
      [24, 34],
      [98, 22],
      [180, 40],
    ] as const)
      if (at + x < c.width - 12) drawFarLight(c, at + x, y);
    // Drawn only if there is room for it: the third isle would need 480 + 170 = 650 pixels and is
    // left out at 620.
    if (at + 170 < c.width) drawIsle(c, at + 130, 66, ['gable', 'tree', 'dome'], 0.75);
    // Steps of 80 for the posts and 24 for the dashes both divide 240, so the spacing runs on
    // evenly from one stretch to the next.
    for (let post = 20; post < 240; post += 80)
      if (at + post < c.width) {
        c.fill(box(at + post, 52, 2, 34), 'slate')
          .fill(box(at + post - 2, 48, 6, 7), 'honey')
          .fill(box(at + post - 1, 49, 2, 4), 'white');
        halo(c, [at + post + 1, 52], 14, 'amber', { strength: 0.3, rings: 3 });
        c.fill(
          where((x, y) => Math.hypot((x - at - post - 1) / 26, (y - 94) / 7) < 1 && y > 87),
          mix('fog', 'honey', 0.3),
        );
      }
    for (let dash = 6; dash < 240; dash += 24) if (at + dash < c.width) c.fill(box(at + dash, 104, 12, 1), 'mist');
  }
};

/**
 * Sky above row 96, meadow below. The meadow's tone is shifted in patches of 4 by 8 pixels, since
 * x >> 2 and y >> 3 stay the same within each.
 */
const bench = (c: Canvas) => {
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 160; x++)
      c.set(
        x,
        y,
        y < 96
          ? toneOf(['navy', 'cobalt', 'sky', 'salmon'], y / 32, 2)
          : y < 100
            ? 'leaf'
            : toneOf(['leaf', 'moss', 'pine'], ((y - 100) / 140) * 2 + (chanceAt(x >> 2, y >> 3, 2) - 0.5) * 0.7, 2),
      );
  // A path that sways 12 pixels to either side of x 70 and widens as it comes nearer: about 14
  // pixels to each side at row 101, nearly 42 at row 239.
  c.fill(
    where((x, y) => Math.abs(x - 70 - Math.sin(y / 24) * 12) < 14 + (y - 100) / 5 && y > 100),
    mix('sand', 'clay', 0.4),
  );
  for (const [x, y, r] of [
    [22, 62, 26],
    [140, 56, 30],
    [4, 84, 18],
  ] as const) {
    // The trunk goes first and starts inside the crown. For the first tree it begins at row 80,
    // while the crown reaches to about row 84 and hides its top.
    c.fill(box(x - 3, y + r - 8, 6, 34), 'bark');
    c.part(
      stuff.moss,
      [ellipse(x, y, r, r * 0.86), ellipse(x - r * 0.5, y + 6, r * 0.6), ellipse(x + r * 0.5, y + 6, r * 0.6)],
      { depth: 8 },
    );
  }
  // The bench comes last, in front of trees and path: two slats for the back, the seat, then the
  // legs.
  c.part(stuff.clay, [box(52, 122, 58, 5), box(52, 132, 58, 5)], { depth: 1, line: 'ink' })
    .part(stuff.clay, [box(50, 142, 62, 7)], { depth: 2, line: 'ink' })
    .fill([box(54, 149, 4, 10), box(104, 149, 4, 10)], 'iron');
};

const concert = (c: Canvas) => {
  for (let y = 0; y < 160; y++)
    for (let x = 0; x < 320; x++) {
      // Folds of the curtain: the sine repeats about every 31 pixels and moves the tone between
      // 0.9 and 2.1.
      const fold = Math.sin(x / 5) * 0.6;
      c.set(
        x,
        y,
        y < 44
          ? toneOf(['ink', 'plum', 'wine', 'cherry'], 1.5 + fold, 2)
          : y < 96
            ? toneOf(stuff.clay, 1 + (chanceAt(x >> 5, Math.floor(y / 6), 3) - 0.5) * 0.7 - (y % 6 === 5 ? 0.4 : 0), 2)
            : y < 106
              ? y < 98
                ? 'honey'
                : x % 12 < 5
                  ? 'rust'
                  : 'bark'
              : toneOf(['pitch', 'plum', mix('plum', 'violet', 0.4)], 1 + (y - 106) / 60, 2),
      );
    }
  // x / 14 is always a whole number and 0.43, so the test is true for every second lamp: 6 is
  // white, 20 honey, 34 white again.
  for (let x = 6; x < 320; x += 14) c.fill(ellipse(x, 101, 3), (x / 14) % 2 < 1 ? 'white' : 'honey');
  // Swags 52 wide, set every 40, overlap by 12. Each is finished with its gold rim before the next
  // covers part of it. Their centres lie on row 0, so only the lower halves show.
  for (let x = 0; x <= 320; x += 40)
    c.fill(ellipse(x, 0, 26, 12), 'cherry').fill(
      where((i, j) => Math.abs(Math.hypot((i - x) / 26, j / 12) - 0.95) < 0.06),
      'honey',
    );
};

/** The king's way to his new house, from the gate below up to the door. */
const climb = (c: Canvas) => {
  for (let y = 0; y < 460; y++)
    for (let x = 0; x < 160; x++)
      c.set(
        x,
        y,
        toneOf(['pine', 'moss', 'leaf', 'lime'], 1.6 + (chanceAt(x >> 2, y >> 3, 5) - 0.5) * 0.9 - y / 700, 2),
      );
  // The middle of the way at a given height. Path, stones and flowers all ask here, so they stay
  // together when the curve is changed.
  const wayAt = (y: number) => 80 + Math.sin(y / 52) * 34;
  c.fill(
    where((x, y) => y > 126 && Math.abs(x - wayAt(y)) < 19),
    'sand',
  );
  // Eleven is odd, so the rows are even and odd in turn, and every second row of stones moves 3
  // pixels to the right: 130 stays, 141 moves.
  for (let y = 130; y < 460; y += 11)
    for (let stone = 0; stone < 3; stone++)
      c.fill(
        ellipse(wayAt(y) - 12 + stone * 12 + (y % 2) * 3, y, 5.4, 4),
        stone % 2 ? 'cream' : mix('sand', 'cream', 0.5),
      );
  c.part(stuff.jade, polygon('80,2 150,52 10,52'), { depth: 6, line: 'ink' }).part(stuff.cream, box(22, 50, 116, 70), {
    depth: 5,
    line: 'ink',
  });
  c.fill(box(66, 74, 30, 46), 'ink')
    .fill(box(68, 76, 26, 44), 'coral')
    .fill(box(68, 76, 1, 44), 'salmon')
    .fill(box(88, 98, 2, 3), 'honey');
  for (const x of [30, 106])
    c.fill(box(x - 1, 71, 26, 24), 'ink')
      .fill(box(x, 72, 24, 22), 'honey')
      .fill(box(x, 84, 24, 10), 'cream')
      .fill([box(x + 11, 72, 2, 22), box(x, 82, 24, 1)], 'white');
  for (let index = 0; index < 46; index++) {
    const [x, y] = [chanceAt(index, 1, 9) * 156, 130 + chanceAt(index, 2, 9) * 320];
    // The path is 19 wide to each side. Flowers keep 26 away, and those that would land nearer are
    // dropped, so fewer than 46 may appear.
    if (Math.abs(x - wayAt(y)) > 26)
      c.fill(
        rope([
          [x, y, 0.5],
          [x, y - 4, 0.5],
        ]),
        'pine',
      )
        .fill([ellipse(x, y - 6, 2)], (['rose', 'honey', 'white', 'sky'] as const)[index % 4])
        .set(x, y - 6, 'amber');
  }
};

/** What the ship flies past for weeks: a band of small stars, and a world with a ring. Between them it is open. */
const farAway = (c: Canvas) => {
  for (let y = 15; y < 88; y++)
    for (let x = 24; x < 298; x++) {
      // Only empty pixels take a star. The frame of the windows stays clean because the panes were
      // emptied just before.
      if (c.get(x, y)) continue;
      // Distance from the middle of the band, which climbs from about row 66 at the left to row 13
      // at the right. At 17 pixels it reaches 1, and beyond that no star can pass the test below.
      const aside = Math.abs(y - 74 + x * 0.2 + Math.sin(x / 23) * 4) / 17;
      const chance = chanceAt(x, y, 12);
      // The same chance decides whether there is a star and how bright it is. The brightest have
      // the lowest values, so they still appear near the edge of the band, where the faint ones
      // have gone.
      if (chance < 0.2 * (1 - aside)) c.set(x, y, chance < 0.012 ? 'mist' : chance < 0.05 ? 'iron' : 'slate');
    }
  drawRingedWorld(c, 246, 42);
};

/** Above each berth a screen waits for a heart. A monster's has its point above. */
const heartScreen = (c: Canvas, middle: number, isMonster: boolean) => {
  const [left, top] = [middle - 13, 67];
  c.part(stuff.iron, box(left - 3, top - 3, 32, 30), { depth: 1, line: 'ink' });
  c.fill(box(left, top, 26, 25), mix('petrol', 'abyss', 0.35)).fill(box(left, top, 26, 1), 'teal');
  for (let i = 5; i < 26; i += 5) c.fill(box(left + i, top + 1, 1, 19), mix('petrol', 'teal', 0.25));
  for (let j = 5; j < 20; j += 5) c.fill(box(left, top + j, 26, 1), mix('petrol', 'teal', 0.25));
  // Two circles and a triangle, mirrored by the absolute value of x - middle. The aqua heart has
  // circles of 4.2; the dark one laid over it has 3.1, so only an outline about a pixel wide
  // remains.
  const heart = (size: number) =>
    where((x, y) => {
      // v grows toward the point. For a monster it is counted upward from top + 12, which turns
      // the same shape over.
      const [u, v] = [Math.abs(x - middle), isMonster ? top + 12 - y : y - top - 10];
      return Math.hypot(u - 3.6, v) < 4.2 + size || (v > 0 && u + v < 9 + size * 1.4);
    });
  c.fill(heart(0), 'aqua').fill(heart(-1.1), 'abyss');
  // Its beat is written below, as soon as there is one.
  c.fill(box(left, top + 20, 26, 5), 'abyss').fill(box(left + 1, top + 22, 24, 1), 'aqua');
  c.fill([box(left + 2, top + 2, 2, 1), box(left + 5, top + 2, 2, 1)], 'honey');
};

/**
 * Floor, window frame, panes, stars, console, berths, lantern: each step covers or fills what the
 * one before has left, so the order has to stay.
 */
const cockpit = (c: Canvas) => {
  c.fill(box(0, 0, 320, 240), 'pitch');
  // Long plates that run toward whoever looks, or the floor would stand upright like a wall.
  for (let y = 96; y < 240; y++)
    for (let x = 0; x < 320; x++) {
      // All lines between the plates run toward a point at x 160, ten rows above the picture. They
      // lie (y + 10) / 5 pixels apart, about 21 at row 96 and 50 at row 239.
      const across = ((x - 160) / (y + 10)) * 5;
      // Multiplied by y + 10, the distance no longer depends on the row: less than 3 means less
      // than 0.6 pixels to each side. Without that factor the joints would grow thicker toward the
      // front.
      const joint = Math.abs(across - Math.round(across)) * (y + 10) < 3 || [126, 158, 204].includes(y);
      const plate = chanceAt(Math.floor(across + 0.5), [126, 158, 204].filter(row => row < y).length, 3);
      const light = 0.25 + (y - 96) / 360 + plate * 0.12 - Math.abs(x - 160) / 700;
      // The light is rounded to eighths, so the floor has a few clear tones instead of a smooth
      // blend. 0.25 at the back becomes 2 / 8.
      c.set(x, y, joint ? mix('pitch', 'slate', 0.5) : mix('slate', 'iron', Math.round(light * 8) / 8));
    }
  c.part(stuff.iron, polygon('6,96 30,6 290,6 314,96'), { depth: 4, line: 'ink' });
  // Two panes are cut out of the frame with zeros, and the strip from x 152 to 168 stays between
  // them. farAway fills only such holes, so it has to come after this; what it leaves empty
  // remains open to whatever is drawn behind.
  c.fill(polygon('20,88 40,14 152,14 152,88'), 0).fill(polygon('168,88 168,14 280,14 300,88'), 0);
  farAway(c);
  c.part(stuff.iron, polygon('0,92 320,92 320,112 0,112'), { depth: 3, line: 'ink' });
  for (let x = 8; x < 312; x += 9)
    c.fill(box(x, 98, 5, 3), chanceAt(x, 1, 4) < 0.2 ? 'honey' : chanceAt(x, 1, 4) < 0.4 ? 'aqua' : 'slate');
  for (const x of [58, 218]) {
    // The screen belongs to the berth below it: x + 22 is the middle of its 44 pixels. The left
    // berth, at x 58, gets the heart with the point above.
    heartScreen(c, x + 22, x < 160);
    c.part(stuff.steel, [box(x, 116, 44, 92), ellipse(x + 22, 117, 22, 8)], { depth: 3, line: 'ink' })
      .fill(box(x + 4, 122, 36, 80), 'white')
      .fill(box(x + 8, 124, 28, 12), 'mist')
      .fill(box(x + 9, 124, 26, 10), 'white');
  }
  c.put(lantern(), 152, 90);
  halo(c, [160, 102], 22, 'amber', { strength: 0.35, rings: 3 });
};

/** Large enough for everybody, lit on all decks, and with its door open. */
const ferry = (c: Canvas) => {
  // Ramp, funnel, upper deck and hull follow one another so that each covers the edge of the one
  // before. The hull starts at x 50 and hides the last ten pixels of the ramp.
  c.part(stuff.iron, box(30, 121, 30, 6), { depth: 1, line: 'ink' });
  for (let x = 38; x < 56; x += 4) c.fill(box(x, 123, 2, 2), 'honey');
  c.part(stuff.coral, polygon('70,84 80,84 82,98 68,98'), { depth: 3, line: 'ink' }).fill(box(69, 88, 12, 2), 'bone');
  c.part(stuff.steel, polygon('60,96 96,96 104,108 56,108'), { depth: 3, line: 'ink' });
  c.part(stuff.steel, polygon('50,107 118,107 126,113 118,127 102,138 62,138 52,130'), { depth: 5, line: 'ink' });
  c.fill(polygon('53,130 115,130 113,132 54,132'), 'coral');
  for (const [y, from, to] of [
    [100, 63, 96],
    [112, 68, 116],
    [118, 68, 114],
    [124, 68, 110],
  ])
    for (let x = from; x < to; x += 5) c.fill(box(x, y, 3, 3), chanceAt(x, y, 6) < 0.2 ? 'cream' : 'honey');
  // The glow comes before the door, which is then painted over it and keeps its full cream.
  halo(c, [59, 122], 14, 'honey', { strength: 0.5, rings: 3 });
  c.fill(box(56, 117, 7, 10), 'ink').fill(box(57, 118, 5, 9), 'cream');
};

/** The gate stands open; beyond it lie the ship and everything else. */
const hangar = (c: Canvas) => {
  // The ship is drawn first, on an empty canvas, so that the side walls and the beam can stand in
  // front of it. Around the ship the sky stays empty down to row 142.
  ferry(c);
  const tones: readonly Color[] = ['pitch', 'slate', 'iron', 'fog', 'mist'];
  for (let y = 144; y < 240; y++)
    for (let x = 0; x < 320; x++) {
      // Lines run toward x 160 at row 96. The floor begins at row 144, so the divisor is at least
      // 48 and never zero.
      const across = (x - 160) / (y - 96);
      const joint = Math.abs(across * 4 - Math.round(across * 4)) < 0.03 || [156, 166, 180, 200, 226].includes(y);
      const tone = toneOf(tones, 1.3 + (y - 150) / 60 - Math.abs(x - 160) / 240 - (joint ? 0.7 : 0), 4);
      // What lies outside shines on the floor.
      const shine = Math.max(1 - Math.hypot((x - 160) / 150, (y - 150) / 62), 0);
      // The shine comes in five steps and is at most 5 / 11, so the floor's own tone always weighs
      // more. Outside the ellipse it is 0 and changes nothing.
      c.set(x, y, mix(tone, y < 176 ? 'lilac' : 'orchid', Math.ceil(shine * 5) / 11));
    }
  // The sill lies above the king's crown, which has the same gold.
  c.fill(box(0, 142, 320, 2), 'honey').fill(box(0, 144, 320, 2), 'copper');
  // Both walls come from one set of numbers: at counts from the middle, so at(124) is x 36 on the
  // left and 284 on the right.
  for (const side of [-1, 1]) {
    const at = (x: number) => 160 + side * x;
    c.part(
      stuff.slate,
      polygon([
        [at(160), 0],
        [at(112), 0],
        [at(124), 150],
        [at(160), 196],
      ]),
      { depth: 5, line: 'ink' },
    );
    // The wall's inner edge moves outward by 12 pixels in 150 rows; y / 12 follows it closely and
    // keeps each rib some two pixels inside.
    for (let y = 14; y < 150; y += 22)
      c.fill(
        polygon([
          [at(114 + y / 12), y],
          [at(160), y - 8],
          [at(160), y - 5],
          [at(114 + y / 12), y + 3],
        ]),
        'fog',
      );
  }
  c.part(stuff.slate, polygon('40,0 280,0 272,14 48,14'), { depth: 2, line: 'ink' });
  // x % 24 is 8 or 20 in turn, which makes the stripes alternate between honey and ink.
  for (let x = 56; x < 268; x += 12) c.fill(box(x, 10, 7, 3), x % 24 < 12 ? 'honey' : 'ink');
};

/** Boards and a rail, at a child's height, in the light of a moon that is drawn behind them. */
const balcony = (c: Canvas) => {
  const wood: readonly Color[] = ['ink', 'pitch', 'slate', 'iron', 'fog', 'mist', 'ice'];
  // The moon's light: up to two tones more at x 160, falling to none 150 pixels away. All the
  // woodwork takes its colour here, so the light agrees everywhere.
  const lit = (x: number, tone: number) => toneOf(wood, tone + Math.max(1 - Math.abs(x - 160) / 150, 0) * 2, 2);
  for (let x = 0; x < 320; x++) {
    for (let y = 225; y < 240; y++) {
      // Boards run toward row 180, above the floor, and are (y - 180) / 3 wide: 15 pixels at row
      // 225, almost 20 at the front. The first tenth of each is one tone darker and makes the
      // joint.
      const board = ((x - 160) / (y - 180)) * 3;
      c.set(x, y, lit(x, 1.8 - (y - 225) / 14 - (board - Math.floor(board) < 0.1 ? 1 : 0)));
    }
    for (const [row, tone] of [4, 2, 1.5, 0].entries()) c.set(x, 210 + row, lit(x, tone));
    for (const [row, tone] of [3, 1].entries()) c.set(x, 223 + row, lit(x, tone));
    // Bars two pixels wide, every ten pixels: the even column is the bright side and the odd one
    // the dark. They fill rows 214 to 222, exactly between the two rails.
    if (x % 10 === 4 || x % 10 === 5) c.fill(box(x, 214, 1, 9), lit(x, x % 2 ? 0.8 : 1.8));
  }
  for (const x of [30, 96, 218, 284]) {
    // The bright edge lies on the side toward the middle: the right edge for posts left of x 160,
    // the left edge for the others.
    c.fill(box(x, 206, 6, 21), lit(x, 1.4))
      .fill(box(x - 1, 205, 8, 2), lit(x, 3.5))
      .fill(box(x < 160 ? x + 5 : x, 207, 1, 20), lit(x, 2.8));
    // Six screws to a post, where two would do.
    for (const y of [211, 217, 223]) c.set(x + 1, y, lit(x, 4)).set(x + 4, y, lit(x, 4));
  }
  // The glow is laid on post and rail first and the lantern put over it; in the cockpit it is the
  // other way round, and the glow falls on the lantern too.
  halo(c, [99, 197], 26, 'amber', { strength: 0.3 });
  c.put(lantern(), 91, 187);
};

/**
 * A dressing that consists of a picture. With a frame, the plan takes its place and size from it;
 * without one, the plan is left undefined.
 */
const whole = (paint: (frame: Area) => Canvas, frame?: Area): Dressing => ({
  whole: paint,
  plan: frame ? { frame } : undefined,
});

/** One lamp, and the rain. It looks the same the other way up. */
const sanctuary: Dressing = {
  style: {
    ...home(
      {
        paper: ['ink', 'pitch', 'slate', mix('slate', 'iron', 0.5), 'iron', 'fog'],
        print: ['iron', 'slate'],
        panel: ['ink', 'pitch', 'slate', 'iron', 'iron', 'fog'],
        wood: ['fog', 'iron', 'slate'],
        mat: ['slate', 'iron', 'honey'],
      },
      boardFloor(['ink', 'pitch', 'slate', mix('slate', 'iron', 0.6), 'iron', mix('iron', 'fog', 0.5), 'fog']),
    ),
    edge: {
      ramp: ['ink', 'slate', 'iron', 'iron', 'fog'],
      under: ['ink', 'pitch', 'slate', 'slate'],
      drop: [9, 9],
      block: 18,
    },
    things: {
      bed: ({ site }, area) => bed(site, area, { frame: ['fog', 'iron'], cover: ['fog', 'iron', 'slate'] }),
      plushie: ({ site }, { x, y }) =>
        site
          .box(x + 2, y - 7, 11, 14, 'ink')
          .box(x + 3, y - 6, 9, 12, 'fog')
          .box(x + 3, y - 10, 3, 5, 'ink')
          .box(x + 10, y - 10, 3, 5, 'ink')
          .box(x + 5, y - 2, 2, 2, 'ink')
          .box(x + 9, y - 2, 2, 2, 'ink'),
      flowers: ({ site }, { x, y }) => {
        // Stems and blossoms first: the pot below covers the last two rows of each stem, so the
        // flowers stand in it.
        for (const i of [3, 9, 15])
          site
            .box(x + i, y - 8, 1, 12, 'iron')
            .box(x + i - 2, y - 12, 5, 5, 'honey')
            .set(x + i, y - 10, 'white');
        site.box(x + 1, y + 2, 18, 8, 'ink').box(x + 2, y + 3, 16, 6, 'slate');
      },
      // The screen is placed from the top of the area, the table drawn before it. In an area of
      // another height the two may no longer meet.
      computer: ({ site }, area) => {
        table(site, area, ['fog', 'iron', 'slate'], 24);
        site
          .box(area.x + 16, area.y - 18, 26, 19, 'ink')
          .box(area.x + 17, area.y - 17, 24, 17, 'iron')
          .box(area.x + 20, area.y - 14, 18, 11, 'pitch');
      },
    },
  },
  lights: [{ x: 170, y: 168, rx: 90, ry: 54, strength: 0.6 }],
};

/** A hall that somebody has cleared out. */
const white: Dressing = {
  style: {
    wall: {
      heights: [60, 30],
      surface: panels({ ramp: ['slate', 'iron', 'fog', 'mist', 'white'], width: 32, dark: 1.4, range: 1 }),
      cap: ['white', 'mist', 'fog', 'fog'],
    },
    floor: boardFloor(['slate', 'iron', 'fog', mix('fog', 'mist', 0.5), 'mist', 'white', 'white']),
    door: ({ site }, area) =>
      archway(site, area, {
        frame: ['white', 'mist', 'fog'],
        floor: ['fog', 'mist', 'white'],
        wall: stuff.steel,
      }),
    // One light for the floor and one marked for the wall, both centred on x 160, which is also
    // the middle of the window below.
    lamps: () => [
      { x: 160, y: 150, rx: 170, ry: 90, strength: 0.7 },
      { x: 160, y: 50, rx: 170, ry: 70, strength: 0.8, wall: true },
    ],
  },
  furnish: ({ site }) => starWindow(site, { x: 140, y: 36, width: 40, height: 20 }, ['white', 'mist', 'fog'], false),
};

/**
 * things is set after newHome is spread, so it replaces any table of the same name as a whole;
 * nothing is merged. For the credits the size stands twice, in picture and in the frame, and both
 * have to be changed together.
 */
export const common: Quarter = {
  style: { ...newHome, things },
  doors: ['_front', '_view', '_'],
  dressings: {
    _: white,
    _void: sanctuary,
    _cockpit: whole(picture(320, 240, cockpit)),
    _hangar: whole(picture(320, 240, hangar)),
    _credits1: whole(picture(620, 160, road), { x: 0, y: 0, width: 620, height: 160 }),
    _credits2: whole(picture(160, 240, bench), { x: 0, y: 0, width: 160, height: 240 }),
    _credits3: whole(picture(320, 160, concert), { x: 0, y: 0, width: 320, height: 160 }),
    _credits4: whole(picture(160, 460, climb), { x: 320, y: 0, width: 160, height: 460 }),
    _frontier1: {
      mend: floor =>
        floor
          .mark({ x: 200, y: 140, width: 80, height: 60 })
          .mark({ x: -30, y: 126, width: 80, height: 54 })
          .mark({ x: 46, y: 166, width: 20, height: 14 })
          .mark({ x: 60, y: 176, width: 16, height: 24 }),
      ground: rug(136, 160, 78, 42),
    },
    _frontier2: {
      // The mirror hangs on the wall.
      mend: floor =>
        floor
          .mark({ x: 200, y: 100, width: 120, height: 40 }, 0)
          .mark({ x: 284, y: 150, width: 16, height: 32 })
          .mark({ x: 236, y: 206, width: 20, height: 14 }),
      ground: ({ site }) => runner(site, { x: 66, y: 184, width: 140, height: 20 }, ['cream', 'coral', 'cherry']),
      furnish: ({ site }) => {
        // The given x is where a post ends: this one fills 196 to 199, the next 216 to 219. The
        // second stands 20 pixels higher, as its stretch of wall does.
        cornerPost(site, 200, 136, 180);
        cornerPost(site, 220, 116, 160);
      },
    },
    _frontier3: { ground: rug(142, 158, 86, 42) },
    _frontier4: { ground: rug(108, 142, 104, 52), furnish: frontDoor },
    _frontier5: { mend: floor => floor.mark({ x: 100, y: 170, width: 122, height: 50 }) },
    _frontier7: {
      // A runner 36 wide from x 142 has its middle at 160.
      ground: ({ site }) => runner(site, { x: 142, y: 112, width: 36, height: 80 }, ['cream', 'coral', 'cherry']),
    },
    _frontier8: whole(picture(320, 240, balcony)),
    _frontier9: { mend: floor => floor.mark({ x: 80, y: 80, width: 180, height: 60 }) },
    _frontier10: {
      mend: floor => floor.mark({ x: 80, y: 80, width: 220, height: 40 }),
      // High enough for the sampler.
      style: { wall: { ...newHome.wall, heights: [60, 0] } },
      ground: rug(110, 118, 60, 30),
    },
  },
};
