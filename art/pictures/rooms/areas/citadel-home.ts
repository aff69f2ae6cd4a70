import { box, Canvas, type Color, ellipse, mix, polygon } from '#art/kit';
import { stuff } from '../../materials';
import { openBook, pottedPlant } from '../../props/household';
import { bed, counter, drawers, fridge, pictureFrame, table } from '../furniture';
import type { Dressing, PaintThing } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { braidedRug, curtains, runner } from '../textiles';
import { cardigan, home, homeThings, hooks, woodenDoor } from './homes';

// The king's home, built like the caretaker's. He did it alone, and everything is there twice: what was used by somebody
// who has gone, and what he uses.

const rose = mix('salmon', 'sand', 0.45);
const wood: readonly [Color, Color, Color] = [rose, mix('wine', 'clay', 0.5), 'plum'];

const style = home({
  paper: ['plum', mix('wine', 'clay', 0.45), mix('cherry', 'clay', 0.6), mix('salmon', 'clay', 0.55), rose, 'blush'],
  print: ['cherry', 'wine'],
  panel: [
    'ink',
    mix('wine', 'ink', 0.3),
    'wine',
    mix('wine', 'cherry', 0.35),
    mix('cherry', 'salmon', 0.4),
    mix('salmon', 'cream', 0.5),
  ],
  wood,
  mat: ['wine', 'cherry', 'salmon'],
});

const rings: readonly Color[] = [
  'wine',
  'honey',
  'wine',
  mix('cherry', 'clay', 0.3),
  'cream',
  'wine',
  'cherry',
  'cream',
  'cherry',
  'honey',
];

/** One looks out on the city, so its panes are clear. */
const cityWindow: PaintThing = ({ site }, { x, y, width, height }) => {
  const pane = { x: x + 6, y: y + height - 36, width: width - 12, height: 24 };
  site
    .box(pane.x - 4, pane.y - 4, pane.width + 8, pane.height + 9, 'ink')
    .box(pane.x - 3, pane.y - 3, pane.width + 6, pane.height + 7, 'sand')
    .box(pane.x - 3, pane.y + pane.height + 2, pane.width + 6, 2, 'clay')
    .box(pane.x, pane.y, pane.width, pane.height, 0);
  for (let bar = 1; bar < 4; bar++)
    site.box(pane.x + Math.round((bar * pane.width) / 4) - 1, pane.y, 2, pane.height, 'clay');
  curtains(site, pane, ['salmon', 'coral', 'cherry']);
};

/** Blankets that have been pulled straight every morning for a hundred years. */
const madeBed =
  (cover: readonly [Color, Color, Color]): PaintThing =>
  ({ site }, area) =>
    bed(site, area, { frame: ['sand', 'clay'], cover });

/** Wide enough for two. One side has stayed as it was. */
const wideBed: PaintThing = ({ site }, area) => {
  const { x, y, width, height } = area;
  bed(site, area, { frame: ['sand', 'clay'], cover: ['coral', 'cherry', 'wine'] }, 2);
  const middle = x + (width >> 1);
  for (let row = y + 11; row < y + height - 5; row++)
    for (let i = x + 2; i < middle; i++)
      site.set(i, row, row === y + 11 ? 'lime' : (i - x) % 13 === 0 || i === middle - 1 ? 'pine' : 'moss');
};

/** A flower in a glass, on a shelf at a child's height. */
const flower: PaintThing = ({ site }, { x, y, width, height }) => {
  const [middle, base] = [x + (width >> 1), y + height - 5];
  site
    .box(x - 3, base, width + 6, 4, 'ink')
    .box(x - 2, base, width + 4, 2, 'sand')
    .box(middle - 3, base - 8, 7, 8, 'ink')
    .box(middle - 2, base - 7, 5, 6, 'sky')
    .box(middle - 2, base - 7, 1, 6, 'ice')
    .box(middle, base - 15, 1, 9, 'moss');
  for (const [i, j] of [
    [-2, 0],
    [2, 0],
    [0, -2],
    [0, 2],
  ] as const)
    site.box(middle + i - 1, base - 17 + j, 3, 2, 'honey');
  site.box(middle, base - 17, 1, 2, 'copper').halo([middle, base - 16], 9, 'honey', { strength: 0.3, rings: 2 });
};

/** Four figures of macaroni, and a sun. */
const macaroni: PaintThing = ({ site }, { x, y }) =>
  pictureFrame(site, { x: x - 2, y: y - 8, width: 25, height: 20 }, 'sky', (left, top) => {
    site.box(left, top + 12, 21, 4, 'leaf').box(left + 15, top + 1, 4, 4, 'honey');
    for (const [index, high] of [9, 10, 6, 6].entries())
      site
        .box(left + 1 + index * 5, top + 14 - high, 3, high, 'cream')
        .box(left + 1 + index * 5, top + 14 - high, 3, 2, 'amber');
  });

/** It stands open: a ball, a drum, and what has become of a kite. */
const toyChest: PaintThing = ({ site }, { x, y, width }) => {
  const chest = new Canvas(width + 2, 19)
    .part(stuff.copper, box(1, 1, width, 17), { depth: 1 })
    .fill(box(3, 3, width - 4, 6), 'ink')
    .part(stuff.cherry, ellipse(7, 7, 3.4, 3.6), { depth: 1 })
    .part(stuff.aqua, box(11, 4, 5, 5), { depth: 1 })
    .fill(box(11, 4, 5, 1), 'white')
    .fill(polygon('17,9 20,3 22,9'), 'honey')
    .fill(box(1, 9, width, 2), 'honey')
    .fill([box(6, 13, 3, 3), box(12, 13, 3, 3), box(18, 13, 3, 3)], 'cream')
    .outline('ink');
  site.shade([x + width / 2 + 1, y + 17], width / 2 + 2, 3, 'ink', 0.34).put(chest, x - 1, y - 1);
};

/** What one goes through on the way to the kitchen: two posts, and shade between the walls. */
function passageway(site: Site, { x, y, width, height }: Area): void {
  for (let row = y; row < y + height; row++)
    for (let i = x; i < x + width; i++) site.tint(i, row, 'ink', 0.5 - Math.floor(((row - y) / height) * 5) * 0.1);
  for (const post of [x - 3, x + width - 3])
    site
      .box(post - 1, y - 6, 8, height + 7, 'ink')
      .box(post, y - 5, 6, height + 5, wood[1])
      .box(post, y - 5, 2, height + 5, wood[0])
      .box(post, y - 5, 6, 2, 'blush')
      .box(post, y + height - 5, 6, 1, 'ink');
}

const things: Readonly<Record<string, PaintThing>> = {
  ...homeThings,
  _window: cityWindow,
  _bookshelf: homeThings.w_tl_bookshelf,
  _mirror: homeThings.w_th_mirror,
  _door: woodenDoor(wood, mix('cherry', 'plum', 0.5)),

  fridge: ({ site }, area) => fridge(site, area, ['white', 'blush', 'salmon']),
  _sink: homeThings.w_tk_sink,
  startea: ({ site }, area) => counter(site, { ...area, x: area.x - 4, width: area.width + 8 }),
  _teacheck: ({ site }, area) => counter(site, area),
  stoveinter: homeThings.w_tk_stove,

  _paper: homeThings.w_ta_paper,
  _flower: flower,
  c_aa_cabinet: homeThings.w_ta_cabinet,
  c_aa_box: toyChest,
  c_aa_frame: homeThings.w_ta_frame,
  _deathbed: madeBed(['coral', 'cherry', 'wine']),

  c_aa_bed: (room, area) => wideBed(room, { ...area, width: 48 }),
  _diary: ({ site }, area) => {
    table(site, area, undefined, area.height + 10);
    site.put(openBook(), area.x + 3, area.y - 2);
  },
  _underwear: ({ site }, area) => drawers(site, area, { tall: 40, rows: 3, columns: 3 }),
  _bureau: ({ site }, area) =>
    drawers(site, area, {
      tall: 32,
      top: (at, x, y) => at.put(pottedPlant(), x + 14, y - pottedPlant().height + 3),
    }),
  _macaroni: macaroni,
};

/** A walk, a boat, a snowman: on each there are three of them. */
const portrait = (site: Site, x: number, index: number): void =>
  pictureFrame(site, { x, y: 76, width: 30, height: 22 }, (['sky', 'navy', 'lilac'] as const)[index], (left, top) => {
    site.box(left, top + 13, 26, 5, (['leaf', 'teal', 'white'] as const)[index]);
    if (index === 1) site.box(left + 3, top + 11, 20, 3, 'copper').box(left + 5, top + 14, 16, 1, 'rust');
    for (const [at, high, color] of [
      [5, 10, 'teal'],
      [13, 5, 'coral'],
      [18, 5, 'salmon'],
    ] as const)
      site.box(left + at, top + 13 - high, 4, high, color).box(left + at, top + 13 - high, 4, 2, 'cream');
  });

/** Here hung one that somebody took along: the paper has kept its color, and the nail waits. */
const palePatch = (site: Site, x: number): void => {
  for (let y = 77; y < 97; y++) for (let i = x; i < x + 26; i++) site.tint(i, y, 'blush', 0.28);
  site.box(x + 12, 78, 2, 2, 'honey').set(x + 13, 80, 'wine');
};

/** How tall two children were, each year. Both rows end at the same one. */
const growth = (site: Site, x: number): void => {
  for (const [aside, color] of [
    [0, 'coral'],
    [7, 'mint'],
  ] as const)
    for (let year = 0; year < 6; year++) site.box(x + aside, 110 - year * 4 - (aside && year % 2), 5, 1, color);
};

const sconce = (site: Site, x: number): void => {
  site
    .box(x - 3, 86, 7, 6, 'ink')
    .box(x - 2, 87, 5, 3, 'copper')
    .box(x - 2, 78, 5, 9, 'ink')
    .box(x - 1, 79, 3, 7, 'honey')
    .box(x, 80, 1, 4, 'white')
    .halo([x + 0.5, 82], 13, 'amber', { strength: 0.3, rings: 2 });
};

/** Where they hang in the hallway. */
const sconces = [140, 282, 342, 426, 554];

const dress = (dressing: Dressing = {}): Dressing => ({ ...dressing, style: { ...style, things } });
const rug =
  (x: number, y: number, width: number, height: number): Dressing['ground'] =>
  ({ site }) =>
    braidedRug(site, { x, y, width, height }, rings);

export const kingsHome: Readonly<Record<string, Dressing>> = {
  // Two hooks: one so high that only he reaches it, and one for somebody small.
  c_orvald_front: dress({ ground: rug(104, 112, 112, 58), furnish: ({ site }) => hooks(site, 78, 32, cardigan()) }),
  c_orvald_hallway: dress({
    ground: ({ site }) => runner(site, { x: 36, y: 136, width: 690, height: 22 }, ['honey', 'wine', 'plum']),
    furnish: ({ site }) => {
      // No picture hangs where Orvald and Tavrin stop to tell.
      for (const [index, x] of [100, 296, 514].entries()) portrait(site, x, index);
      for (const x of [62, 234, 468]) palePatch(site, x);
      growth(site, 196);
      for (const x of sconces) sconce(site, x);
    },
    lights: sconces.flatMap(x => [
      { x, y: 130, rx: 54, ry: 30, strength: 0.4, warm: true },
      { x, y: 84, rx: 34, ry: 34, strength: 0.26, wall: true },
    ]),
  }),
  c_orvald_kitchen: dress({
    ground: ({ site }) => runner(site, { x: 122, y: 172, width: 90, height: 24 }, ['honey', 'cherry', 'wine']),
  }),
  c_orvald_living: dress({
    ground: rug(112, 86, 112, 52),
    furnish: ({ site }) => passageway(site, { x: 47, y: 16, width: 39, height: 44 }),
  }),
  c_orvald_orvald: dress({ ground: rug(108, 132, 84, 44) }),
  c_orvald_tavrin: dress({
    ground: rug(124, 150, 70, 40),
    // Nobody gets between the chest and the wall.
    mend: floor => floor.mark({ x: 240, y: 150, width: 10, height: 20 }),
  }),
};
