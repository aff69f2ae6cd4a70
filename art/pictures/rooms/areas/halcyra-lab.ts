import { box, Canvas, type Color, ellipse, mix, polygon, rope } from '#art/kit';
import { hostAtRest } from '../../battlers/vexalon';
import { stuff } from '../../materials';
import { drawProp } from '../../props';
import { cup } from '../../props/household';
import { vendingMachine } from '../../props/outlands';
import { chanceAt } from '../../sky';
import { bookshelf, counter, fridge, pictureFrame, table } from '../furniture';
import type { Dressing, PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { panels } from '../surfaces';
import { braidedRug } from '../textiles';
import { ads, nearRails } from './halcyra-sights';
import { laboratory } from './halcyra-styles';

// Where somebody works who would rather not be asked what on.

const white: readonly [Color, Color, Color] = ['white', 'mist', 'fog'];

const shown = (key: string, frame = 0): Canvas => Canvas.of(drawProp(key, 'plain')!.frames[frame]);

/** Stands a thing of the game on its place in the picture. */
const standing =
  (picture: () => Canvas): PaintThing =>
  ({ site }, { x, y, width, height }) => {
    site.stand(picture(), x + (width >> 1), y + height);
  };

/** A set on the wall over its desk, its glass dark: the lit one is a picture of its own. */
const screen: PaintThing = ({ site }, { x, y, width }) => {
  const left = x + (width >> 1) - 20;
  site
    .box(left - 1, y - 32, 42, 31, 'ink')
    .box(left, y - 31, 40, 29, 'iron')
    .box(left, y - 31, 40, 1, 'mist')
    .box(left + 2, y - 29, 36, 24, 'ink')
    .box(left + 3, y - 28, 34, 22, 'abyss');
  for (let k = 0; k < 9; k++) site.set(left + 7 + k, y - 12 - k, 'petrol').set(left + 11 + k, y - 12 - k, 'petrol');
  site.box(left + 31, y - 4, 4, 1, 'coral');
  site
    .box(left + 16, y - 1, 8, 5, 'ink')
    .box(left + 17, y - 1, 6, 5, 'slate')
    .box(x - 1, y + 3, width + 2, 16, 'ink')
    .box(x, y + 4, width, 6, 'fog')
    .box(x, y + 4, width, 1, 'mist')
    .box(x, y + 11, width, 7, 'slate');
  for (let key = x + 4; key < x + width - 10; key += 3) site.box(key, y + 7, 2, 1, 'slate');
  site.box(x + width - 7, y + 7, 3, 1, 'coral');
};

/** A lens on an arm. A light says whether it sees. */
const camera: PaintThing = ({ site }, { x, y, width }) => {
  const middle = x + (width >> 1);
  site
    .box(middle - 1, y - 6, 3, 6, 'fog')
    .box(middle - 10, y - 1, 21, 12, 'ink')
    .box(middle - 9, y, 19, 10, 'mist')
    .box(middle - 9, y, 19, 2, 'white')
    .box(middle - 4, y + 2, 9, 7, 'ink')
    .box(middle - 2, y + 3, 5, 5, 'teal')
    .box(middle - 1, y + 4, 2, 2, 'ice')
    .box(middle + 7, y + 3, 2, 2, 'coral')
    .halo([middle + 8, y + 4], 5, 'coral', { strength: 0.3, rings: 1 });
};

/** Sliders, dials, a cup, and a strip of paper that nobody tears off. */
const console: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + 4;
  site
    .box(x - 1, top - 3, width + 2, height - 1, 'ink')
    .box(x, top - 2, width, height - 3, 'fog')
    .box(x, top - 2, width, 2, 'white');
  for (let i = 4; i < width - 22; i += 6)
    site
      .box(x + i, top + 2, 2, 10, 'ink')
      .box(x + i - 1, top + 2 + Math.floor(chanceAt(i, x, 4) * 8), 4, 2, i % 12 === 4 ? 'coral' : 'lime');
  site
    .box(x + width - 18, top + 1, 14, 7, 'ink')
    .box(x + width - 17, top + 2, 12, 5, 'abyss')
    .box(x + width - 16, top + 5, 4, 1, 'mint')
    .box(x + width - 12, top + 3, 4, 1, 'mint')
    .box(x + width - 13, top + 8, 6, 8, 'white')
    .box(x + width - 12, top + 11, 3, 1, 'iron');
  site.put(cup('lime'), x + 5, top - 9);
};

/** Thick cables from a box that hums. */
const powerline: PaintThing = ({ site, frame }, { x, y, width }) => {
  const middle = x + (width >> 1);
  for (const [side, color] of [
    [-7, 'lime'],
    [-1, 'honey'],
    [5, 'coral'],
  ] as const)
    for (let up = frame.y; up < y - 14; up++) {
      const at = middle + side + Math.round(Math.sin(up / 17 + side) * 1.6);
      site
        .box(at - 1, up, 5, 1, 'ink')
        .box(at, up, 3, 1, mix(color, 'ink', 0.2))
        .set(at, up, color);
      if (up % 24 === 6) site.box(at - 2, up, 7, 2, 'mist');
    }
  site
    .box(x, y - 16, width, 30, 'ink')
    .box(x + 1, y - 15, width - 2, 28, 'honey')
    .box(x + 1, y - 15, width - 2, 2, 'cream')
    .box(x + width - 3, y - 13, 2, 26, 'amber');
  const bolt = new Canvas(12, 16).fill(polygon('7,0 1,9 5,9 3,16 11,6 6,6 9,0'), 'ink');
  site.put(bolt, middle - 6, y - 9);
};

/** Dog food, with a bowl in front of it. */
const sack = (): Canvas =>
  new Canvas(34, 34)
    .part(stuff.sand, [box(3, 6, 19, 27), ellipse(12, 32, 11, 2)], { depth: 4, line: 'ink' })
    .fill([box(2, 4, 21, 4)], 'clay')
    .fill(box(6, 15, 13, 4), 'white')
    .fill([ellipse(6, 15, 2), ellipse(6, 19, 2), ellipse(19, 15, 2), ellipse(19, 19, 2)], 'white')
    .part(stuff.jade, polygon('6,27 18,27 16,33 8,33'), { depth: 1, line: 'ink' })
    .fill(ellipse(12, 27, 5, 2), 'rust')
    .outline('ink');

const iceMachine = (): Canvas =>
  new Canvas(40, 56)
    .part(stuff.white, [box(3, 12, 34, 43)], { depth: 5, line: 'ink' })
    .part(stuff.rose, [box(1, 6, 38, 8), ellipse(20, 6, 14, 5)], { depth: 3, line: 'ink' })
    .fill(box(7, 24, 26, 22), 'ink')
    .fill(box(8, 25, 24, 20), 'petrol')
    .part(stuff.steel, [box(12, 21, 5, 7), box(23, 21, 5, 7)], { depth: 1, line: 'ink' })
    .part(stuff.cream, [ellipse(14.5, 38, 4, 3), ellipse(14.5, 34, 2.6, 2.4), ellipse(14.5, 31, 1.4)], { depth: 1 })
    .fill([box(8, 49, 4, 2), box(14, 49, 4, 2)], 'lime')
    .outline('ink');

const bucket = (): Canvas =>
  new Canvas(24, 22)
    .part(stuff.sky, polygon('3,6 21,6 18,21 6,21'), { depth: 3, line: 'ink' })
    .part(stuff.cream, [ellipse(12, 6, 8, 3.4), ellipse(10, 3, 4, 3)], { depth: 1, line: 'ink' })
    // The spoon is being charged.
    .fill([rope('15,6,1 19,0,1')], 'mist')
    .fill(rope('19,0,.7 23,4,.7 22,12,.7 23,21,.7'), 'coral')
    .outline('ink');

/** Somebody sleeps in the box in which the bed was delivered. */
const boxBed = (): Canvas =>
  new Canvas(62, 42)
    .part(stuff.sand, [polygon('3,12 59,12 57,41 5,41')], { depth: 4, line: 'ink' })
    .fill(polygon('7,14 55,14 54,28 8,28'), 'bark')
    .part(stuff.white, ellipse(16, 18, 9, 5), { depth: 2, line: 'ink' })
    .part(stuff.violet, [polygon('22,13 55,13 54,30 22,30')], { depth: 3, line: 'ink' })
    .fill([box(28, 17, 3, 3), box(38, 22, 3, 3), box(46, 16, 3, 3)], 'lilac')
    .fill(polygon('1,6 3,13 29,13 26,9'), 'clay')
    .fill(polygon('61,7 59,13 33,13 37,9'), 'clay')
    .fill([box(24, 33, 14, 2), polygon('30,30 32,30 36,35 26,35')], 'rust')
    .outline('ink');

/** A poster of the host. Somebody has drawn glasses on him, and rubbed them out again. */
const hostPoster: PaintThing = ({ site }, { x, y, width }) => {
  const height = 42;
  pictureFrame(site, { x, y: y - 26, width, height }, 'magenta');
  const figure = hostAtRest().scaled(75, 51);
  const cut = new Canvas(width - 4, height - 4).put(figure, ((width - 4) >> 1) - 37, -2);
  site.put(cut, x + 2, y - 24);
};

const machine =
  (...[options]: [Parameters<typeof vendingMachine>[3]]) =>
  (): Canvas =>
    Canvas.of(vendingMachine([30, 50], 2, 8, options)().frames[1]);

const noodles = machine({
  ramp: stuff.honey,
  goods: ['coral', 'white'],
  sign: (c, x, y) =>
    c
      .fill(ellipse(x, y + 1, 6, 3), 'cherry')
      .fill(box(x - 6, y - 2, 12, 2), 'white')
      .fill(box(x + 3, y - 4, 1, 4), 'clay'),
});
const soda = machine({
  ramp: stuff.teal,
  goods: ['amber', 'orchid', 'lime'],
  sign: (c, x, y) => c.fill([box(x - 5, y - 2, 4, 5), box(x + 1, y - 2, 4, 5)], 'cobalt'),
});

const toolRack: PaintThing = ({ site }, { x, y, width }) => {
  const top = y - 28;
  site
    .box(x - 1, top, width + 2, 40, 'ink')
    .box(x, top + 1, width, 38, 'clay')
    .box(x, top + 1, width, 1, 'sand');
  for (let j = 5; j < 36; j += 5) for (let i = 3; i < width; i += 5) site.set(x + i, top + j, 'bark');
  const tools = new Canvas(40, 36)
    .fill([rope('6,8,1.4 6,26,1.4'), ellipse(6, 7, 4)], 'mist')
    .fill(ellipse(6, 5, 2), 'clay')
    .fill([box(13, 4, 10, 5)], 'fog')
    .fill(box(17, 9, 3, 20), 'rust')
    .fill(polygon('27,5 37,18 27,18'), 'mist')
    .fill(box(25, 17, 13, 4), 'coral')
    .fill([box(26, 26, 12, 3), box(26, 29, 3, 4)], 'honey');
  // The last outline is waiting for a sandwich.
  site
    .put(tools.outline('ink'), x, top + 1)
    .put(new Canvas(12, 8).fill(polygon('0,7 11,7 5,0'), 'bark'), x + 11, top + 29);
};

/** To do, done, to do again, and lunch. */
const papers: PaintThing = ({ site }, area) => {
  table(site, area, white, 24);
  const top = area.y + area.height - 25;
  for (const [heap, sheets] of [4, 6, 3].entries())
    for (let sheet = 0; sheet < sheets; sheet++)
      site
        .box(area.x + 1 + heap * 11 + (sheet % 2), top + 3 - sheet, 10, 4, 'fog')
        .box(area.x + 2 + heap * 11 + (sheet % 2), top + 3 - sheet, 8, 3, sheet % 2 ? 'cream' : 'white');
  const sandwich = new Canvas(12, 9)
    .fill(polygon('0,8 11,8 6,0'), 'sand')
    .fill(box(2, 6, 8, 1), 'leaf')
    .fill(box(3, 5, 6, 1), 'coral')
    .outline('ink');
  site.put(sandwich, area.x + 33, top - 2);
};

const lectern: PaintThing = ({ site }, { x, y, width, height }) => {
  const [middle, base] = [x + (width >> 1), y + height];
  site.stand(
    new Canvas(26, 36)
      .part(stuff.steel, [box(11, 14, 4, 20), box(5, 32, 16, 3)], { depth: 1, line: 'ink' })
      .part(stuff.cherry, polygon('1,8 25,8 23,16 3,16'), { depth: 1, line: 'ink' })
      .fill([polygon('3,5 12,7 12,13 4,12'), polygon('23,5 14,7 14,13 22,12')], 'white')
      .fill([box(6, 8, 4, 1), box(16, 8, 4, 1), box(6, 10, 4, 1)], 'fog')
      .outline('ink'),
    middle,
    base,
  );
};

/** An arrow, and something that one puts on one's head. */
const virtSign: PaintThing = ({ site }, { x, y, width }) => {
  site
    .box(x - 1, y - 10, width + 2, 24, 'ink')
    .box(x, y - 9, width, 22, 'teal')
    .box(x, y - 9, width, 1, 'ice');
  const sign = new Canvas(30, 22)
    .fill([box(4, 5, 14, 6), box(2, 6, 2, 3), box(18, 6, 2, 3)], 'white')
    .fill([box(6, 7, 4, 2), box(12, 7, 4, 2)], 'ink')
    .fill([box(6, 16, 14, 2), polygon('19,13 25,17 19,21')], 'lime');
  site.put(sign, x, y - 9);
};

/** It can be any place, says the screen. It only has to be told which. */
const placeFinder = (): Canvas =>
  new Canvas(70, 64)
    .part(stuff.steel, [ellipse(35, 58, 26, 5), box(26, 40, 18, 17)], { depth: 4, line: 'ink' })
    .part(stuff.white, [polygon('8,34 62,34 68,46 2,46')], { depth: 3, line: 'ink' })
    .fill([box(12, 38, 4, 3), box(19, 38, 4, 3), box(26, 38, 4, 3), box(12, 42, 18, 2)], 'teal')
    .fill([ellipse(52, 40, 4, 2.6)], 'coral')
    .part(stuff.teal, [box(10, 3, 50, 30)], { depth: 3, line: 'ink' })
    .fill(box(13, 6, 44, 23), 'abyss')
    .fill([box(17, 10, 20, 1), box(17, 14, 12, 1)], 'mint')
    .fill([box(17, 19, 2, 2)], 'lime')
    .fill([polygon('40,25 47,13 54,25'), box(44, 20, 6, 5)], 'petrol')
    .outline('ink');

const shelfOf =
  (top: readonly Color[]): PaintThing =>
  ({ site }, area) =>
    bookshelf(site, area, white, top);

const labThings: Readonly<Record<string, PaintThing>> = {
  ...Object.fromEntries([1, 2, 3, 4, 5].map(which => [`terminal ${which}`, screen])),
  spycamera1: camera,
  labcamera2: console,
  powerline,
  recycler: standing(() => shown('iooARecycler')),
  doublefridge: ({ site }, area) => {
    const half = area.width >> 1;
    fridge(site, { ...area, width: half }, white);
    fridge(site, { ...area, x: area.x + half, width: area.width - half }, white);
  },
  dogfood: standing(sack),
  bedbox: standing(boxBed),
  metposter: hostPoster,
  cream_machine: standing(iceMachine),
  cream_bucket: standing(bucket),
  a_lab_books1: shelfOf(['cherry', 'teal', 'honey', 'jade', 'cobalt']),
  a_lab_books2: shelfOf(['rose', 'magenta', 'lilac', 'white', 'mint']),
  papertable: papers,
  paperbook: lectern,
  toolrack: toolRack,
  vender1: standing(noodles),
  vender2: standing(soda),
  virtsign: virtSign,
  lumivettable: ({ site }, area) => counter(site, area, ['white', 'mist', 'fog']),
  a_virt: standing(placeFinder),
};

// What hangs on the high walls.

/** Everything is connected to everything by arrows, and one part is circled in red. */
function whiteboard(site: Site, { x, y, width, height }: Area): void {
  site
    .box(x - 2, y - 2, width + 4, height + 5, 'ink')
    .box(x - 1, y - 1, width + 2, height + 3, 'fog')
    .box(x, y, width, height, 'white')
    .box(x, y + height, width, 1, 'mist');
  const c = new Canvas(width, height);
  for (let row = 0; row < 4; row++)
    c.fill(box(5, 6 + row * 6, 10 + Math.floor(chanceAt(row, x, 3) * 20), 1), row === 2 ? 'cobalt' : 'iron');
  c.fill(
    [
      rope([
        [width * 0.5, height - 8, 0.6],
        [width * 0.6, height * 0.3, 0.6],
        [width * 0.72, height * 0.6, 0.6],
        [width * 0.9, 5, 0.6],
      ]),
    ],
    'cherry',
  ).fill([box(width * 0.48, 5, 1, height - 10), box(width * 0.48, height - 6, width * 0.46, 1)], 'iron');
  site
    .put(c, x, y)
    .box(x + 8, y + height + 1, 7, 2, 'cherry')
    .box(x + 18, y + height + 1, 7, 2, 'cobalt');
}

/** Things in glass, and things that were too big for glass. */
function jars(site: Site, from: number, to: number, base: number): void {
  for (let x = from + 3, index = 0; x < to - 9; x += 12, index++) {
    const color = (['lime', 'aqua', 'rose', 'honey', 'orchid'] as const)[index % 5];
    site
      .box(x, base - 13, 9, 13, 'ink')
      .box(x + 1, base - 11, 7, 10, mix(color, 'ink', 0.4))
      .box(x + 2, base - 8, 5, 6, color)
      .box(x + 2, base - 11, 1, 9, 'white')
      .box(x + 1, base - 13, 7, 2, 'mist');
  }
  site
    .box(from, base, to - from, 1, 'ink')
    .box(from, base + 1, to - from, 2, 'white')
    .box(from, base + 3, to - from, 1, 'ink');
}

/** A fan as tall as a door, behind bars. */
function vent(site: Site, x: number, y: number, radius: number): void {
  for (let j = -radius - 3; j <= radius + 3; j++)
    for (let i = -radius - 3; i <= radius + 3; i++) {
      const away = Math.hypot(i, j);
      if (away > radius + 3) continue;
      const blade = Math.sin(Math.atan2(j, i) * 4 + away / 9) > 0.1;
      site.set(
        x + i,
        y + j,
        away > radius + 2 || (away <= radius && i % 9 === 0)
          ? 'ink'
          : away > radius
            ? i + j < 0
              ? 'white'
              : 'fog'
            : away < 4
              ? 'mist'
              : blade
                ? 'petrol'
                : 'ink',
      );
    }
}

/** Pipes in which something lime-green is on its way. */
function tubes(site: Site, from: number, to: number, y: number): void {
  for (let x = from; x < to; x++) {
    site
      .box(x, y, 1, 6, 'ink')
      .set(x, y + 1, 'lime')
      .set(x, y + 2, 'leaf')
      .set(x, y + 3, 'leaf')
      .set(x, y + 4, 'moss');
    if (x % 30 < 4) site.box(x, y - 1, 1, 8, x % 30 === 0 || x % 30 === 3 ? 'ink' : 'mist');
  }
}

// The rooms.

const high = (height: number): Dressing['style'] => ({
  ...laboratory,
  wall: {
    heights: [height, 26],
    cap: laboratory.wall.cap,
    surface: panels({
      ramp: ['abyss', 'petrol', mix('petrol', 'teal', 0.5), 'teal', mix('teal', 'aqua', 0.4), 'aqua'],
      width: 40,
      dark: 1.3,
      range: 1.1,
    }),
  },
  things: labThings,
  adorn: room => {
    for (const face of room.faces)
      if (face.height > 60 && face.to - face.from > 30) {
        const top = face.base - face.height;
        tubes(room.site, face.from, face.to, top + 6);
        for (let x = face.from + 20; x + 44 < face.to; x += 90)
          room.site
            .halo([x + 22, top + 18], 36, 'mint', { strength: 0.2, rings: 3, flat: 0.6 })
            .box(x - 1, top + 15, 46, 5, 'ink')
            .box(x, top + 16, 44, 3, 'white');
      }
  },
});

/** The panes of the wall screen: what is shown on it lies behind the picture. */
const panes: readonly Area[] = [
  { x: 85, y: 32, width: 70, height: 54 },
  { x: 165, y: 32, width: 70, height: 54 },
];

function mainFloor({ site }: Room): void {
  site.box(78, 24, 164, 70, 'ink').box(79, 25, 162, 68, 'petrol');
  whiteboard(site, { x: 286, y: 34, width: 80, height: 40 });
  jars(site, 396, 480, 66);
  vent(site, 517, 46, 22);
  whiteboard(site, { x: 628, y: 31, width: 42, height: 28 });
}

export const labRooms: Readonly<Record<string, Dressing>> = {
  a_lab_entry: {
    style: high(92),
    ground: ({ floor, site }) => {
      braidedRug(site, { x: 128, y: 424, width: 64, height: 26 }, ['moss', 'leaf', 'lime', 'white']);
      // Whoever is clean may follow the arrows.
      for (let y = 270; y < 410; y += 28)
        for (let k = 0; k < 14; k++)
          for (let thick = 0; thick < 6; thick++)
            for (const x of [160 - k, 159 + k])
              if (floor.has(x, y + k + thick)) site.tint(x, y + k + thick, 'lime', 0.5);
    },
    furnish: ({ site }) => {
      // Coats, boots, and a sign that asks for clean hands.
      for (const [index, color] of (['white', 'white', 'honey'] as const).entries())
        site
          .box(226 + index * 16, 150, 12, 32, 'ink')
          .box(227 + index * 16, 151, 10, 30, color)
          .box(232 + index * 16, 152, 1, 28, 'fog');
      site.box(222, 146, 52, 3, 'ink').box(222, 147, 52, 1, 'mist');
      jars(site, 106, 150, 158);
      // A gate that blows at whoever comes in.
      for (const x of [100, 208]) {
        site
          .box(x - 1, 268, 14, 46, 'ink')
          .box(x, 269, 12, 44, 'mist')
          .box(x, 269, 12, 2, 'white');
        for (let y = 274; y < 308; y += 8) site.box(x + 3, y, 6, 4, 'teal').box(x + 3, y, 6, 1, 'ice');
        site.halo([x + 6, 290], 22, 'mint', { strength: 0.22, rings: 2 });
      }
    },
  },
  a_lab_main: {
    style: high(116),
    furnish: mainFloor,
    finish: picture => {
      for (const { x, y, width, height } of panes) picture.fill(box(x, y, width, height), 0);
      return picture;
    },
  },
  a_lab_upstairs: {
    style: high(92),
    ground: room =>
      braidedRug(room.site, { x: 360, y: 166, width: 100, height: 30 }, ['teal', 'mint', 'lime', 'white']),
    furnish: ({ site }) => {
      jars(site, 90, 150, 96);
      whiteboard(site, { x: 380, y: 66, width: 56, height: 32 });
      const moon = new Canvas(30, 30);
      ads.moon(moon, 15, 15);
      site.put(moon, 540, 56).halo([555, 71], 24, 'honey', { strength: 0.24, rings: 3 });
      // Cup noodles, by year.
      for (let stack = 0; stack < 5; stack++)
        for (let up = 0; up <= stack % 3; up++)
          site
            .box(24 + stack * 10, 131 - up * 9, 9, 9, 'ink')
            .box(25 + stack * 10, 132 - up * 9, 7, 7, up % 2 ? 'white' : 'coral')
            .box(25 + stack * 10, 134 - up * 9, 7, 2, 'honey');
    },
  },
  a_lab_downstairs: {
    style: high(108),
    furnish: ({ site }) => {
      vent(site, 450, 52, 24);
      jars(site, 270, 342, 44);
      whiteboard(site, { x: 110, y: 40, width: 52, height: 34 });
    },
  },
  a_lab_virt: {
    style: { ...high(90), open: 0.35 },
    lights: [{ x: 160, y: 150, rx: 70, ry: 44, strength: 0.9 }],
    ground: ({ floor, site }) => {
      // Lines on the floor, as of a place that hasn't been painted yet.
      for (let y = 110; y < 200; y++)
        for (let x = 90; x < 230; x++)
          if (floor.has(x, y) && (x % 20 === 10 || y % 20 === 10)) site.tint(x, y, 'aqua', 0.55);
    },
    furnish: ({ site }) => {
      site.halo([160, 118], 44, 'aqua', { strength: 0.25, rings: 3 });
      for (const x of [104, 200])
        site
          .box(x, 60, 14, 30, 'ink')
          .box(x + 1, 61, 12, 28, 'abyss')
          .box(x + 3, 66, 8, 1, 'aqua')
          .box(x + 3, 72, 5, 1, 'aqua')
          .box(x + 3, 78, 7, 1, 'mint');
    },
  },
  a_offshoot2: {
    plan: { frame: { x: 0, y: 0, width: 320, height: 240 }, arrivals: [[20, 160]] },
    style: high(92),
    lights: [{ x: 120, y: 152, rx: 74, ry: 44, strength: 0.5 }],
    ground: ({ site }) => braidedRug(site, { x: 72, y: 152, width: 96, height: 34 }, ['teal', 'mint', 'lime', 'white']),
    furnish: ({ site }) => {
      whiteboard(site, { x: 44, y: 50, width: 52, height: 32 });
      jars(site, 168, 212, 72);
      // Somebody has worked late here, and more than once.
      site.stand(boxBed(), 51, 123);
    },
    above: nearRails,
  },
};
