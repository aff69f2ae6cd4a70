/*
 * Paints the inside of homes: a style made from a set of colors, the furniture, and the dressings
 * of one family's rooms. The style carries a table from the names of examined boxes to painters,
 * and each of those gets the room and the box's area. Nearly all of them measure upwards from the
 * foot of that area, since furniture stands on the floor however tall its box is. Order matters
 * throughout, because what is painted later covers what was there. Rugs, runners and coat hooks
 * belong to no box, so the dressings place them by fixed coordinates.
 */
import { box, Canvas, type Color, mix } from '#art/kit';
import { stuff } from '../../materials';
import { bowl, cup, kettle, openBook, pottedPlant } from '../../props/household';
import { chanceAt } from '../../sky';
import { starWindow } from '../decor';
import { type Floor, laid, rows } from '../floors';
import {
  bed,
  block,
  bookshelf,
  counter,
  drawers,
  fern,
  fireIrons,
  fridge,
  hearth,
  longTable,
  pictureFrame,
  sink,
  sofaSide,
  stove,
  table,
  wardrobe,
  wasteBin,
} from '../furniture';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { wallpaper } from '../surfaces';
import { braidedRug, curtains, runner } from '../textiles';
import { threshold } from '../ways';

/**
 * From dark to light, as the ramps of the other floors are.
 */
const boards: readonly Color[] = [
  'ink',
  mix('plum', 'bark', 0.6),
  mix('bark', 'wine', 0.25),
  mix('clay', 'rust', 0.55),
  mix('copper', 'clay', 0.35),
  mix('amber', 'sand', 0.55),
  mix('honey', 'cream', 0.5),
];

/**
 * Another ramp may be given for other wood; the laying of the boards stays the same.
 */
export const boardFloor = (ramp = boards): Floor =>
  laid(rows(6, [24, 50]), ramp, {
    dark: 2,
    range: 2.2,
    joint: 0.45,
    // Two darker dots in the third row of a board, near its ends, like nails. On a board 24 wide
    // they are in columns 1 and 21.
    detail: ({ width }, i, j) => (j === 2 && (i === 1 || i === width - 3) ? -0.35 : 0),
  });

/**
 * All that differs between one home and another, apart from the floor. Paper, print and panel are
 * for the wallpaper.
 */
export interface HomeColors {
  paper: readonly Color[];
  print: readonly [leaf: Color, stem: Color];
  panel: readonly Color[];
  /** The wood of walls' edges and doors: light, middle, dark. */
  wood: readonly [Color, Color, Color];
  /**
   * For the threshold. It runs from dark to light, the other way round than the wood.
   */
  mat: readonly [dark: Color, middle: Color, light: Color];
}

/**
 * The colors of a home for which none are given.
 */
const warm: HomeColors = {
  paper: ['plum', mix('bark', 'clay', 0.5), mix('clay', 'sand', 0.4), 'sand', mix('sand', 'cream', 0.6), 'cream'],
  print: ['leaf', 'moss'],
  panel: [
    'pine',
    mix('moss', 'pine', 0.4),
    mix('moss', 'sand', 0.25),
    mix('moss', 'sand', 0.5),
    mix('leaf', 'cream', 0.6),
    'cream',
  ],
  wood: ['sand', 'clay', 'bark'],
  mat: stuff.leaf,
};

/** A closed wooden door with a low lit pane across its top. */
export const woodenDoor =
  ([light, middle, dark]: HomeColors['wood'], color: Color): PaintThing =>
  ({ site }, { x, y, width, height }) => {
    // The door is 36 high, counted from the foot of the area: with y at 40 and a height of 60 it
    // begins at 64. The frame goes 4 further up and to both sides.
    const top = y + height - 36;
    site
      .box(x - 4, top - 4, width + 8, 40, 'ink')
      .box(x - 3, top - 3, width + 6, 39, middle)
      .box(x - 3, top - 3, width + 6, 1, light);
    // The leaf covers the middle of the frame that was just painted, so the frame has to come
    // first.
    site
      .box(x, top, width, 36, 'ink')
      .box(x + 1, top + 1, width - 2, 35, color)
      .box(x + 1, top + 1, 1, 35, mix(color, 'white', 0.3));
    // Joints between the boards, 6 apart. The limit keeps them off the right edge: a door 28 wide
    // has them at 6, 12, 18 and 24.
    for (let board = x + 6; board < x + width - 2; board += 6) site.box(board, top + 1, 1, 35, mix(color, 'ink', 0.35));
    // Above the head of whoever stands before it.
    const [pane, wide] = [x + 4, width - 8];
    // Painted after the joints, which would otherwise run through the glass. The dark box is one
    // pixel larger on all sides and remains as the pane's frame.
    site
      .box(pane - 1, top + 2, wide + 2, 7, dark)
      .box(pane, top + 3, wide, 2, 'amber')
      .box(pane, top + 5, wide, 1, 'honey')
      .box(pane, top + 6, wide, 2, 'cream');
    // Three bars make four panes; in glass 20 wide they stand at 5, 10 and 15.
    for (const bar of [1, 2, 3]) site.box(pane + Math.round((wide * bar) / 4), top + 3, 1, 5, dark);
    site.box(x + width - 5, top + 20, 2, 2, 'honey');
  };

/**
 * The table of things is declared further down and read when this is called, so no home can be
 * made before this module has run that far.
 */
export const home = (colors: HomeColors = warm, floor = boardFloor()): Style => ({
  // Nothing of the area outside comes in.
  adorn: undefined,
  behind: undefined,
  ground: undefined,
  things: homeThings,
  open: 0.85,
  floor,
  wall: {
    heights: [44, 0],
    surface: wallpaper(colors),
    cap: [colors.wood[0], colors.wood[1], colors.wood[1], colors.wood[1], colors.wood[2]],
  },
  edge: {
    ramp: ['pitch', 'bark', 'clay', 'copper', 'copper'],
    under: ['ink', 'pitch', 'bark', 'bark'],
    drop: [9, 9],
    block: 18,
  },
  passage: threshold(colors.mat),
  door: woodenDoor(colors.wood, 'cherry'),
  // Each face gives two lights from its middle, one on the floor before it and one on the wall.
  // Both grow with its length: for 100 the radii are 72 and 70.
  lamps: ({ faces }) =>
    faces.flatMap(({ from, to, base }) => [
      { x: (from + to) / 2, y: base + 30, rx: (to - from) * 0.52 + 20, ry: 90, strength: 0.5 },
      { x: (from + to) / 2, y: base - 20, rx: (to - from) * 0.7, ry: 60, strength: 0.62, wall: true },
    ]),
});

// What stands in the house of the caretaker, by the names of its examined boxes. The king's home is built alike.

/** Bulrushes in a jug: everybody takes them for sausages. */
const bulrushes: PaintThing = ({ site }, area) => {
  // The second number is how high a reed reaches above the foot. Its stalk stops 8 short of the
  // foot, and the jug, 13 high and painted last, hides the end.
  const [middle, foot] = [area.x + (area.width >> 1), area.y + area.height];
  for (const [side, high] of [
    [-4, 34],
    [0, 41],
    [3, 30],
  ] as const)
    site
      .box(middle + side, foot - high, 1, high - 8, 'moss')
      .box(middle + side - 2, foot - high, 4, 11, 'ink')
      .box(middle + side - 1, foot - high + 1, 2, 9, 'rust')
      .box(middle + side - 1, foot - high + 1, 1, 9, 'copper');
  // One of them has been bitten, to make sure.
  site
    .box(middle, foot - 38, 2, 5, 'ink')
    .box(middle - 1, foot - 37, 1, 3, 'cream')
    .box(middle - 6, foot - 13, 11, 13, 'ink')
    .box(middle - 5, foot - 12, 9, 11, 'teal')
    .box(middle - 5, foot - 12, 3, 11, 'aqua');
};

/**
 * Used for two plants in different rooms.
 */
const leaves: PaintThing = ({ site }, area) => site.stand(fern(), area.x + (area.width >> 1), area.y + area.height, 10);

export const lampStand = (site: Site, { x, y, width, height }: Area): void => {
  const [middle, foot] = [x + (width >> 1), y + height];
  // The shadow comes before the lamp, so that the foot stands on it.
  site.shade([middle + 1, foot], 7, 2.5, 'ink', 0.34);
  site
    .box(middle - 4, foot - 3, 8, 3, 'ink')
    .box(middle - 3, foot - 3, 6, 2, 'copper')
    .box(middle - 1, foot - 27, 3, 25, 'ink')
    .box(middle, foot - 27, 1, 25, 'amber');
  // The shade widens by one pixel to each side after every third row: 9 wide at the top, 15 in the
  // last two rows. It ends just above the stand, which begins 27 over the foot.
  for (let row = 0; row < 11; row++) {
    const half = 4 + Math.floor(row / 3);
    site
      .box(middle - half - 1, foot - 38 + row, half * 2 + 3, 1, 'ink')
      .box(middle - half, foot - 38 + row, half * 2 + 1, 1, row < 3 ? 'amber' : row < 8 ? 'honey' : 'cream');
  }
  // Last, so that the glow lies over shade and stand alike. The half pixel puts it in the middle
  // of an odd width.
  site.halo([middle + 0.5, foot - 31], 15, 'amber', { strength: 0.3, rings: 2 });
};

/** The four of them: she, he, their son, and the child whom they took in. */
const family: PaintThing = ({ site }, { x, y, height }) => {
  // To the right of who phones before it.
  const area = { x: x - 1, y: y + height - 39, width: 40, height: 26 };
  // The frame is 40 by 26 and the picture 36 by 22, which leaves two pixels on all sides. Every
  // person is drawn on a blank canvas first and then put into the picture with ink, so that each
  // has an outline of their own, also against a neighbor.
  pictureFrame(site, area, 'cream', (left, top) => {
    const picture = new Canvas(36, 22);
    for (const [index, { coat, head, high }] of portraits.entries()) {
      const person = picture.blank().rows(index * 9, 22 - high, head);
      person.fill(box(index * 9 + 1, 22 - high + head.length, 7, high), coat);
      picture.put(person, 0, 0, 'ink');
    }
    site.put(picture, left, top);
  });
};

interface Portrait {
  /**
   * From the crown to the lower edge of the picture. At 22 the head touches the top; at 12 it
   * begins ten rows lower.
   */
  high: number;
  /**
   * The coat starts right under the head and is made long enough to run past the picture's lower
   * edge.
   */
  coat: Color;
  /**
   * Rows of nine signs, one for each pixel. The persons are placed 9 apart, so a wider head would
   * reach into the next one.
   */
  head: readonly string[];
}

/**
 * From left to right. Four times 9 fills the 36 pixels of the picture; a fifth person would need a
 * wider one.
 */
const portraits: readonly Portrait[] = [
  {
    high: 19,
    coat: 'moss',
    head: ['.dd...dd.', 'fdddddddf', 'ffdBdBdff', '.fffffff.', '.fofffof.', '.ffnonff.', '..fnnnf..', '.ggglggg.'],
  },
  {
    high: 22,
    coat: 'wine',
    head: [
      'd..p.p..d',
      'd..ppp..d',
      'ddtttttdd',
      '.tFFFFFt.',
      'ttFoFoFtt',
      'ttFFFFFtt',
      'ttFnonFtt',
      'tttFFFttt',
      'ttWWyWWtt',
    ],
  },
  {
    high: 12,
    coat: 'petrol',
    head: ['..k...k..', '..TTTTT..', 'mTTTTTTTm', 'mmTmmmTmm', 'm.momom.m', '..mmCmm..', '..TmmmT..', '.kkkkkkt.'],
  },
  {
    high: 13,
    coat: 'aqua',
    head: ['....t....', '...ttt...', '..ttttt..', '.ttdddtt.', '.tdododt.', '.tdddddt.', '.QQQQQQQ.'],
  },
];

/** A small table, and what is kept on it. */
const smallTable =
  (thing?: () => Canvas): PaintThing =>
  ({ site }, area) => {
    table(site, area, undefined, 21, 'cream');
    // What stands on the table is drawn anew for each painting, centered, with its lower edge 16
    // above the foot of the area. Without it the table stays bare.
    const top = thing?.();
    if (top) site.put(top, area.x + ((area.width - top.width) >> 1), area.y + area.height - 16 - top.height);
  };

/**
 * What lies in the bowl on one of the small tables.
 */
const buttons: readonly Color[] = ['coral', 'honey', 'sky', 'leaf', 'lilac', 'cherry', 'cream', 'aqua'];

const bigWindow: PaintThing = ({ site }, { x, y, width, height }) => {
  // The glass begins 36 above the foot and is 23 high, so 13 stay free beneath it. It is 6
  // narrower than the area on both sides, where the curtains find room.
  const pane = { x: x + 6, y: y + height - 36, width: width - 12, height: 23 };
  starWindow(site, pane, ['sand', 'clay', 'bark'], width > 50);
  // After the window, since they hang in front of it.
  curtains(site, pane, ['coral', 'cherry', 'wine']);
  // A child's finger, on one of the stars.
  for (const [i, j] of ['.##.', '#..#', '#.##', '#..#', '.##.'].flatMap((row, j) =>
    [...row].flatMap((sign, i) => (sign === '#' ? [[i, j] as const] : [])),
  ))
    site.glow(pane.x + 30 + i, pane.y + 12 + j, 'ice', 0.4);
};

/** A drawing in crayon: two children, one has horns. */
const crayons: PaintThing = ({ site }, { x, y }) => {
  // The sheet hangs above the area it belongs to: all of it is counted upwards from y.
  site
    .box(x - 2, y - 21, 15, 13, 'ink')
    .box(x - 1, y - 20, 13, 11, 'white')
    .set(x + 5, y - 21, 'coral');
  for (const [side, color] of [
    [1, 'coral'],
    [7, 'teal'],
  ] as const)
    site
      .box(x + side, y - 16, 3, 3, 'salmon')
      .box(x + side, y - 13, 3, 3, color)
      .set(x + side, y - 17, color)
      .set(x + side + 2, y - 17, side === 1 ? 'rust' : color);
  // The ground under their feet, and one pixel of sun.
  site.box(x, y - 10, 11, 1, 'leaf').set(x + 10, y - 19, 'honey');
};

/** One half of the wide bed is slept in, the other is ironed. */
function halfSlept(site: Site, { x, y, width, height }: Area): void {
  // This paints over a bed that is already there, so it has to be called after it. The left half
  // gets creases, the right half is covered anew.
  const middle = x + (width >> 1);
  site.box(x + 7, y + 1, 12, 4, 'mist').box(x + 9, y + 2, 8, 2, 'fog');
  for (const [i, j, length] of [
    [4, 16, 15],
    [8, 23, 12],
    [3, 30, 14],
    [9, 38, 13],
  ] as const)
    for (let step = 0; step < length; step++) {
      // A crease is a wave that strays at most two rows up or down, light above and dark below, so
      // that it looks raised.
      const row = y + j + Math.round(Math.sin(step / 3) * 1.6);
      site.set(x + i + step, row, 'leaf').set(x + i + step, row + 1, 'pine');
    }
  // The ironed half starts with a bright fold and has a dark edge along the middle and one
  // straight crease 12 columns further on. The border of the bed is left as it was.
  for (let row = y + 11; row < y + height - 5; row++)
    for (let i = middle + 1; i < x + width - 2; i++)
      site.set(i, row, row === y + 11 ? 'lime' : i === middle + 1 ? 'pine' : i === middle + 13 ? 'leaf' : 'moss');
}

/** It has been under way for so long that the sea has cracked. */
const boat = (): Canvas =>
  new Canvas(13, 10).rows(0, 0, [
    '......r......',
    '.....wr......',
    '....wwrk.....',
    '...wwwrkk....',
    '..wwwwrkkk...',
    '..rrrrrrrrr..',
    '...CCCCCCC...',
    'OOOSOOOOSOOOO',
    'OSOOoOOOOOSOO',
    'OOOOOoOOOOOOO',
  ]);

const toyBox: PaintThing = ({ site }, area) => {
  // The upper edge of the box, 17 above the foot. The toys reach one row below it.
  const top = area.y + area.height - 17;
  site
    .box(area.x + 3, top - 7, 7, 8, 'ink')
    .box(area.x + 4, top - 6, 5, 7, 'honey')
    .box(area.x + 5, top - 4, 1, 1, 'ink')
    .box(area.x + 7, top - 4, 1, 1, 'ink');
  site
    .box(area.x + 13, top - 10, 2, 11, 'ink')
    .box(area.x + 11, top - 10, 6, 4, 'ink')
    .box(area.x + 12, top - 9, 4, 2, 'aqua');
  // Painted after the toys: it covers their lowest row, and so they sit in the box and not on it.
  block(site, { x: area.x, y: top, width: area.width, height: 17 }, 'copper', 'honey');
  site.box(area.x, top + 3, area.width, 1, 'rust');
  // Stars 6 apart, each a square of three with a pixel above and below. A box 20 wide has them at
  // 4, 10 and 16.
  for (let star = area.x + 4; star < area.x + area.width - 3; star += 6)
    site
      .box(star, top + 8, 3, 3, 'cream')
      .set(star + 1, top + 7, 'cream')
      .set(star + 1, top + 11, 'cream');
};

/** A table with an open book, a pen and a cup. */
const desk: PaintThing = ({ site }, area) => {
  // The table tells where its top begins, and book and cup are placed from there. Their shadows go
  // first.
  const { x, y } = longTable(site, area);
  site.shade([x + 10, y + 9], 8, 3, 'ink', 0.4).put(openBook(), x + 2, y + 2);
  site.shade([x + 16, y + 17], 5, 2, 'ink', 0.4).put(cup('coral'), x + 12, y + 10);
};

/** A mirror that shows what the game draws behind the picture: its glass is left clear. */
const mirror: PaintThing = ({ site }, { x, y, width, height }) => {
  // The top is fixed at 80, whatever the area says; only the foot follows the area. With a foot at
  // 120 the glass takes rows 80 to 116.
  const [left, top, wide, base] = [x + 1, 80, width - 1, y + height];
  site
    .box(left - 4, top - 5, wide + 8, base - top + 5, 'ink')
    .box(left - 3, top - 4, wide + 6, base - top + 3, 'copper');
  site
    .box(left - 3, top - 4, wide + 6, 1, 'honey')
    .box(left - 3, top - 4, 1, base - top + 3, 'amber')
    .box(left - 1, top - 1, wide + 2, base - top - 1, 'ink');
  // Zero takes the color away again, so this must come after the dark box that fills the frame.
  // Anything painted here later would stand before the reflection.
  for (let row = top; row < base - 3; row++) for (let i = left; i < left + wide; i++) site.set(i, row, 0);
};

/** A door taken off its hinges, and the tools that will put it back some day. */
const brokenDoor: PaintThing = (room, area) => {
  // The usual door in a duller red, for the same area; the planks are then nailed across it.
  woodenDoor(['sand', 'clay', 'bark'], mix('cherry', 'bark', 0.5))(room, area);
  const { site } = room;
  const top = area.y + area.height - 24;
  for (const [side, slope] of [
    [0, 1],
    [0, -1],
  ] as const)
    for (let i = 0; i < area.width + 4; i++) {
      // The two planks have opposite slopes and cross in the middle of the door. At a width of 34
      // one starts 5 rows above the crossing and ends 6 below it. They are drawn column by column,
      // with ink over and under each.
      const row = top + side + Math.round((slope * (i - area.width / 2)) / 3.4);
      site
        .box(area.x - 2 + i, row, 1, 4, 'sand')
        .set(area.x - 2 + i, row - 1, 'ink')
        .set(area.x - 2 + i, row + 4, 'ink');
    }
};

/**
 * The keys have to match the names of the boxes exactly, odd ones included.
 */
export const homeThings: Readonly<Record<string, PaintThing>> = {
  photoframe: family,
  w_tf_table: smallTable(() => bowl(stuff.teal)),
  w_tf_window: bigWindow,
  w_tf_couch: ({ site }, area) => {
    sofaSide(site, area, ['coral', 'cherry', 'wine']);
    // Worn thin at the end from which one sees the door.
    const [x, y] = [area.x + 11, area.y + area.height - 23];
    // Every second pixel, shifted by one from row to row, within a circle of 6: the old color
    // shows through and the patch has no hard edge. Narrow sofas cut it off on the right.
    for (let row = 0; row < 11; row++)
      for (let i = row % 2; i < area.width - 15; i += 2)
        if (Math.hypot(i - 4, row - 5) < 6) site.set(x + i, y + row, row % 4 ? 'coral' : 'blush');
  },
  w_th_table1: smallTable(() => bowl(stuff.cobalt, buttons)),
  w_th_table2: smallTable(),
  w_th_sausage: bulrushes,
  w_th_plant: leaves,
  w_th_mirror: mirror,
  w_th_door: brokenDoor,
  fridgetrap: ({ site }, area) => fridge(site, area),
  w_tk_sink: ({ site }, area) => {
    sink(site, area);
    const top = area.y + area.height - 32;
    // One in the other: on both sides of the tap they were horns for whoever stands there.
    const x = area.x + area.width - 8;
    // The coral cup is put second and 5 lower, so it covers the lower part of the other.
    site.put(cup('cobalt', 'sky'), x, top - 11).put(cup('coral'), x, top - 6);
  },
  // The counter is painted 4 wider than its box. A copy of the area is handed on, and the box
  // itself keeps its size.
  w_tk_counter: ({ site }, area) => {
    counter(site, { ...area, width: area.width + 4 });
    const top = area.y + area.height - 32;
    site
      .put(openBook(), area.x + 1, top - 3)
      .box(area.x + 16, top + 1, 7, 5, 'ink')
      .box(area.x + 17, top + 2, 5, 3, 'honey')
      .box(area.x + 17, top + 2, 5, 1, 'cream');
  },
  // Where no pie is cooling the worktop is a little lighter, as wide as one.
  piecheck: ({ site }, area) => {
    // Here it is 7 wider, again by way of a copy.
    counter(site, { ...area, width: area.width + 7 });
    site.shade([area.x + 9, area.y + area.height - 28], 10, 3.2, 'white', 0.4);
  },
  w_tk_stove: ({ site }, area) => {
    stove(site, area);
    site.put(kettle(), area.x + 1, area.y + area.height - 43);
  },
  w_tl_tools: ({ site }, area) => fireIrons(site, area),
  w_tl_bookshelf: ({ site }, area) => bookshelf(site, area),
  fireplace: ({ site }, area) => hearth(site, area, (x, y) => chanceAt(x, y, 8)),
  socks: ({ site }, area) => drawers(site, area, { tall: 34, rows: 3, columns: 2 }),
  w_tt_bookshelf: ({ site }, area) => bookshelf(site, area),
  w_tt_plant: leaves,
  // First the whole bed, then the two halves over its cover.
  w_tt_bed: ({ site }, area) => {
    bed(site, area, { frame: ['sand', 'clay'], cover: ['leaf', 'moss', 'pine'] }, 2);
    halfSlept(site, area);
  },
  w_tt_diary: desk,
  w_tt_trash: ({ site }, area) => wasteBin(site, area),
  w_ta_paper: crayons,
  closetrocket: ({ site }, area) => wardrobe(site, area),
  w_ta_cabinet: ({ site }, area) =>
    drawers(site, area, {
      tall: 32,
      rows: 3,
      // It gets the corner of the top and builds upwards from it: both things end in the row just
      // above y.
      top: (at, x, y) =>
        at
          .box(x + 4, y - 9, 8, 9, 'ink')
          .box(x + 5, y - 8, 6, 8, 'salmon')
          .box(x + 16, y - 6, 10, 6, 'ink')
          .box(x + 17, y - 5, 8, 5, 'cobalt'),
    }),
  w_ta_box: toyBox,
  // The boat is 13 by 10, so a frame of 17 by 14 leaves two pixels around it.
  w_ta_frame: ({ site }, { x, y }) =>
    pictureFrame(site, { x: x - 4, y: y - 23, width: 17, height: 14 }, 'ice', (i, j) => site.put(boat(), i, j)),
  bed: ({ site }, area) => bed(site, area, { frame: ['sand', 'clay'], cover: ['sky', 'cobalt', 'navy'] }),
  morvena_tavrin_lamp: ({ site }, area) => lampStand(site, area),
};

/**
 * Shared by the rugs of all these rooms; the runners bring their own colors.
 */
const rings: readonly Color[] = [
  'wine',
  'cherry',
  'salmon',
  'cream',
  'moss',
  'leaf',
  'moss',
  'cream',
  'coral',
  'cherry',
  'coral',
  'cream',
];

/** A huge cardigan that waits on its hook for somebody. */
export const cardigan = (): Canvas =>
  new Canvas(14, 15).rows(0, 0, [
    '.....oooo.....',
    '..oooyyyyooo..',
    '.okyyooyyyyao.',
    'okyyyyooyyyyao',
    'okyyyyooyyyyao',
    'okyoyyyyyyoyao',
    'okyoyyyCyyoyao',
    'okyoyyyoyyoyao',
    'okyoyyyoyyoyao',
    'oyyoyyyCyyoyyo',
    'ooooyyyoyyoooo',
    '...oyyyoyyo...',
    '...oyyyCyyo...',
    '...oaaaoaao...',
    '...oooooooo...',
  ]);

/**
 * The board is 18 wide and the cardigan 14, so two pixels show on either side. The coat goes on
 * last and hangs over the lower half of the board. Another may be given in its place.
 */
export function hooks(site: Site, x: number, y: number, coat = cardigan()): void {
  site
    .box(x, y, 18, 4, 'ink')
    .box(x, y, 18, 3, 'clay')
    .box(x, y, 18, 1, 'sand')
    .put(coat, x + 2, y + 2);
}

/**
 * Returns a painter for the ground, with the place already filled in. The numbers are pixels of
 * the room.
 */
const rug =
  (x: number, y: number, width: number, height: number) =>
  ({ site }: Room) =>
    braidedRug(site, { x, y, width, height }, rings);

/**
 * One dressing for each room by its name: what lies on the ground, what is added to the furniture,
 * and in one case a correction of the floor.
 */
export const morvenaRooms: Readonly<Record<string, Dressing>> = {
  w_morvena_front: {
    ground: rug(104, 112, 112, 58),
    // The plants are found by the name of their bodies, so the pots follow if those are moved,
    // while the hooks stay where they are.
    furnish: ({ bodies, site }) => {
      hooks(site, 78, 24);
      for (const { x, y, width, height } of bodies('plant')) site.stand(pottedPlant(), x + (width >> 1), y + height);
    },
  },
  w_morvena_living: {
    ground: rug(112, 86, 112, 52),
    furnish: ({ site }) => hooks(site, 26, 24),
  },
  w_morvena_kitchen: {
    ground: ({ site }) => runner(site, { x: 122, y: 168, width: 90, height: 26 }, ['cream', 'leaf', 'moss']),
  },
  w_morvena_hallway: {
    // Five runners, at 40, 180, 320, 460 and 600. Each is 118 long, which leaves 22 of bare boards
    // before the next.
    ground: ({ site }) => {
      for (let x = 40; x < 740; x += 140)
        runner(site, { x, y: 134, width: 118, height: 24 }, ['cream', 'cherry', 'wine']);
    },
  },
  w_morvena_tavrin: { ground: rug(128, 142, 66, 44) },
  w_morvena_morvena: {
    // The bed hides where the wall begins.
    mend: floor => floor.mark({ x: 68, y: 80, width: 192, height: 142 }),
    ground: rug(140, 128, 84, 50),
  },
};
