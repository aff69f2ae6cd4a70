import { box, Canvas, type Color, mix } from '#art/kit';
import { stuff } from '../../materials';
import { smallDoor } from '../../props/brumewick-rooms';
import { archway } from '../decor';
import { bed, bookshelf, counter, drawers, fridge, pictureFrame, stove } from '../furniture';
import { Light } from '../light';
import type { Dressing, PaintThing, Room } from '../painter';
import { type Area, Region } from '../region';
import type { Site } from '../site';
import { wallpaper } from '../surfaces';
import { braidedRug } from '../textiles';
import { roundTiles } from '../tiles';
import { paintWall } from '../walls';
import { lampStand, woodenDoor } from './homes';

// Where the two brothers live. Their doors lie on a gallery over the living room, and under it lies the kitchen.

/** The part of the gallery that is lifted off while somebody is in the kitchen. */
export const lid: Area = { x: 181, y: 0, width: 130, height: 140 };

const front: PaintThing = (room, area) => {
  if (area.x < 200) woodenDoor(['sand', 'clay', 'bark'], 'cherry')(room, area);
  else {
    const door = new Canvas(30, 45);
    smallDoor(door);
    room.site.put(door.outline('ink'), area.x, area.y + area.height - 45);
  }
};

const kitchenFloor = roundTiles({ ramp: ['navy', 'cobalt', 'sky', 'ice', 'white'], joint: ['navy', 'cobalt', 'sky'] });

const kitchenWall = {
  heights: [44, 0] as const,
  surface: wallpaper({
    paper: ['ink', 'petrol', 'teal', mix('teal', 'mint', 0.5), 'mint', 'white'],
    print: ['honey', 'cream'],
    panel: ['ink', 'bark', 'clay', 'sand', 'cream', 'cream'],
  }),
  cap: ['sand', 'clay', 'clay', 'clay', 'bark'] as const,
};

function kitchen({ site }: Room): void {
  const { x, y, width, height } = lid;
  site.box(x, y, width, height, 'ink');
  const ground = new Region(site.frame).mark({ x: 182, y: 57, width: 127, height: 83 });
  const light = new Light(
    [
      { x: 245, y: 104, rx: 80, ry: 54, strength: 1 },
      { x: 245, y: 34, rx: 90, ry: 50, strength: 0.9, wall: true },
    ],
    ground,
    0.8,
  );
  kitchenFloor(site, ground, light);
  // Its ends lie behind the walls of the hall.
  const wide = new Region(site.frame).mark({ x: 160, y: 57, width: 160, height: 4 });
  paintWall({ floor: wide, heads: [], site }, { base: 57, from: 183, to: 309, height: 44 }, kitchenWall, light);
  const white = ['white', 'sky', 'cobalt'] as const;
  counter(site, { x: 183, y: 60, width: 59, height: 12 }, white);
  counter(site, { x: 279, y: 60, width: 29, height: 12 }, white);
  fridge(site, { x: 243, y: 60, width: 34, height: 12 }, white);
  stove(site, { x: 183, y: 80, width: 20, height: 20 });
  // The water in it is ready at any time.
  site.put(
    new Canvas(18, 13)
      .fill([box(1, 6, 16, 2)], 'slate')
      .part(stuff.cherry, box(3, 5, 12, 7), { depth: 1, line: 'ink' })
      .fill(box(3, 4, 12, 1), 'mist')
      .fill(box(8, 2, 2, 2), 'honey')
      .outline('ink'),
    184,
    62,
  );
  // The pots hang in order of size. The largest is for two.
  for (const [index, size] of [4, 5, 7].entries()) {
    const left = 187 + index * 15;
    site.box(left, 18, 1, 5, 'ink').box(left - size, 23, size * 2, size + 1, 'ink');
    site.box(left - size + 1, 24, size * 2 - 2, size - 1, 'copper').box(left - size + 1, 24, size * 2 - 2, 1, 'honey');
  }
  // What is left of the wall in front.
  for (const [from, to] of [
    [181, 200],
    [260, 311],
  ] as const)
    site
      .box(from, 133, to - from, 7, 'ink')
      .box(from, 134, to - from, 5, 'clay')
      .box(from, 134, to - from, 2, 'sand');
  site.box(181, 57, 2, 83, 'clay').box(181, 57, 1, 83, 'sand');
}

/** Up to the gallery, along the left wall. */
function stairs({ site }: Room): void {
  for (let y = 90; y < 138; y += 8)
    site
      .box(11, y, 67, 2, 'sand')
      .box(11, y + 4, 67, 1, 'clay')
      .box(11, y + 5, 67, 2, 'bark')
      .box(11, y + 7, 67, 1, 'ink');
}

/** The whole gallery, with the way into the kitchen under it. */
export const gallery: Dressing = {
  mend: floor => floor.mark({ x: 181, y: 88, width: 129, height: 52 }, 0),
  style: { door: front },
  ground(room) {
    stairs(room);
    braidedRug(room.site, { x: 118, y: 160, width: 96, height: 44 }, [
      'navy',
      'honey',
      'cobalt',
      'cream',
      'cherry',
      'cream',
    ]);
  },
  furnish: ({ site }) =>
    archway(
      site,
      { x: 204, y: 130, width: 52, height: 10 },
      { frame: ['sand', 'clay', 'bark'], floor: ['cobalt', 'sky', 'ice'], wall: ['teal', 'petrol', 'abyss'] },
    ),
};

export const house: Dressing = {
  ...gallery,
  furnish(room) {
    gallery.furnish?.(room);
    kitchen(room);
  },
};

/** Five capes on a rail, and an empty hanger. */
const closet: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + height - 42;
  site.box(x - 2, top - 3, width + 4, 45, 'ink').box(x - 1, top - 2, width + 2, 44, 'clay');
  site.box(x - 1, top - 2, width + 2, 1, 'sand').box(x + 1, top + 1, width - 2, 41, 'ink');
  site.box(x + 1, top + 4, width - 2, 1, 'fog');
  for (let cape = 0; cape < 5; cape++) {
    const left = x + 2 + cape * 5;
    const color: Color = cape === 4 ? 'honey' : 'cobalt';
    site.box(left, top + 5, 4, 26, color).box(left, top + 5, 1, 26, mix(color, 'white', 0.35));
    site.box(left + 3, top + 6, 1, 25, mix(color, 'ink', 0.45));
  }
  site.box(x + 28, top + 5, 1, 3, 'fog').box(x + 27, top + 8, 4, 1, 'fog');
  site.box(x + 4, top + 37, 7, 4, 'amber').box(x + 13, top + 37, 7, 4, 'amber');
};

/** Somebody in armor, with a spear and the sun behind her. */
const poster: PaintThing = ({ site }, { x, y, width, height }) =>
  pictureFrame(site, { x: x + 12, y: y + height - 42, width: width - 24, height: 32 }, 'honey', (left, top) => {
    for (let ray = 0; ray < 33; ray += 6) site.box(left + ray, top, 3, 28, 'amber');
    site.box(left + 11, top + 4, 9, 8, 'ink').box(left + 12, top + 5, 7, 6, 'fog');
    site.box(left + 12, top + 7, 7, 2, 'ink').box(left + 14, top + 7, 1, 1, 'signalYellow');
    site.box(left + 14, top + 1, 3, 4, 'cherry').box(left + 7, top + 12, 17, 16, 'ink');
    site.box(left + 8, top + 13, 15, 15, 'iron').box(left + 8, top + 13, 15, 2, 'mist');
    site.box(left + 12, top + 17, 7, 7, 'cobalt').box(left + 27, top + 2, 2, 26, 'ink');
    site.box(left + 27, top + 6, 1, 22, 'sky').box(left + 26, top + 2, 4, 5, 'ice');
  });

/** A slot, a roller, and a light that says that it isn't hungry. */
const recycler: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + height - 30;
  site.shade([x + width / 2 + 2, y + height], width / 2 + 3, 3, 'ink', 0.34);
  site.box(x - 1, top, width + 2, 31, 'ink').box(x, top + 1, width, 29, 'iron');
  site.box(x, top + 1, width, 2, 'mist').box(x + width - 2, top + 3, 2, 27, 'slate');
  site.box(x + 3, top + 6, width - 7, 6, 'ink').box(x + 4, top + 10, width - 9, 1, 'fog');
  for (const way of [0, 1, 2]) site.box(x + 5 + way * 4, top + 16 + (way % 2) * 3, 3, 3, 'leaf');
  site.box(x + 3, top + 25, 4, 2, 'coral').box(x + 9, top + 25, 4, 2, 'ink');
};

/** A way into the dark behind the wall. */
const opening: PaintThing = ({ site }, { y, height }) => {
  const foot = y + height;
  site.box(140, foot - 44, 34, 44, 'ink').box(141, foot - 43, 32, 43, 'clay');
  site.box(141, foot - 43, 32, 1, 'sand').box(143, foot - 41, 28, 41, 'abyss');
  site.box(143, foot - 9, 28, 9, mix('abyss', 'petrol', 0.5)).box(143, foot - 41, 28, 3, 'ink');
};

export const smallRoom: Dressing = { style: { door: opening } };

/** Everything in the closet stands in one row. */
export const smallest: Dressing = {
  mend: floor =>
    floor.mark({ x: 105, y: 150, width: 130, height: 20 }, 0).mark({ x: 105, y: 170, width: 130, height: 8 }),
};

const paperOn = (site: Site, x: number, y: number) =>
  site.box(x + 5, y - 4, 12, 4, 'ink').box(x + 6, y - 3, 10, 3, 'cream');

/** All that can be examined in the house, by the words that the rooms' boxes send to the scripts. */
export const belongings: Readonly<Record<string, PaintThing>> = {
  s_bh_bone: ({ site }, { x, y, width, height }) =>
    pictureFrame(site, { x: x + 1, y: y + height - 38, width: width - 6, height: 24 }, 'navy', (i, j) =>
      site
        .box(i + 8, j + 8, 20, 4, 'bone')
        .box(i + 6, j + 6, 4, 8, 'bone')
        .box(i + 26, j + 6, 4, 8, 'bone'),
    ),
  // Farther back than its box, or it would rest on the head of Osbrick, who waits in front of it.
  osbrbooks: ({ site }, area) => bookshelf(site, { ...area, y: area.y - 5 }, ['honey', 'copper', 'rust']),
  s_pr_osbrcloset: closet,
  s_pr_osbrposter: poster,
  s_sr_lamp: ({ site }, area) => lampStand(site, area),
  gribbcabinet: ({ site }, area) => drawers(site, area, { tall: 34, rows: 3, colors: ['copper', 'rust', 'bark'] }),
  gribbbed: ({ site }, area) => bed(site, area, { frame: ['copper', 'rust'], cover: ['copper', 'rust', 'bark'] }),
  s_sc_book: ({ site }, area) => drawers(site, area, { tall: 28, rows: 2, top: paperOn }),
  s_sc_drawer: ({ site }, area) => drawers(site, area, { tall: 30, rows: 4 }),
  s_sc_diagram: ({ site }, area) =>
    pictureFrame(site, { ...area, y: area.y - 12, height: 26 }, 'petrol', (i, j) =>
      site
        .box(i + 3, j + 4, 12, 1, 'ice')
        .box(i + 3, j + 8, 8, 1, 'ice')
        .box(i + 3, j + 12, 14, 1, 'ice'),
    ),
  recycler,
};
