import { archived, type Colour, mix, random } from '#art/kit';
import { lantern } from '../../props/household';
import { chanceAt } from '../../sky';
import { archway, gapsOf, placesOn } from '../decor';
import { type Floor, laid, rows } from '../floors';
import type { Dressing, PaintThing, Quarter, Room, Style } from '../painter';
import { panels } from '../surfaces';
import { braidedRug, runner } from '../textiles';
import { threshold } from '../ways';
import { brumewick } from './brumewick';
import { foundry } from './foundry';
import { halcyra } from './halcyra';
import { home, homeThings } from './homes';
import { outlands } from './outlands';

const banner = ({ site }: Room, x: number, top: number, colours: readonly [Colour, Colour, Colour]): void => {
  const [light, middle, dark] = colours;
  site
    .box(x - 9, top, 18, 2, 'ink')
    .box(x - 9, top, 18, 1, 'honey')
    .box(x - 8, top + 2, 16, 27, 'ink')
    .box(x - 7, top + 2, 14, 26, middle)
    .box(x - 7, top + 2, 2, 26, light)
    .box(x + 5, top + 2, 2, 26, dark);
  // Two horns and a cup: the king's own sign.
  site
    .box(x - 4, top + 9, 2, 5, 'honey')
    .box(x + 2, top + 9, 2, 5, 'honey')
    .box(x - 3, top + 13, 6, 2, 'honey')
    .box(x - 2, top + 18, 4, 4, 'cream')
    .box(x + 2, top + 19, 1, 2, 'cream');
  for (const side of [-7, 0])
    for (let row = 0; row < 4; row++) site.box(x + side + row, top + 28 + row, 7 - row * 2, 1, row ? middle : dark);
};

const urn = ({ site }: Room, x: number, base: number): void => {
  site
    .shade([x + 1, base], 8, 2.5, 'ink', 0.4)
    .box(x - 4, base - 4, 8, 4, 'ink')
    .box(x - 3, base - 3, 6, 2, 'fog');
  for (const [row, half] of [3, 5, 6, 6, 6, 5, 4, 3, 5].entries())
    site
      .box(x - half - 1, base - 13 + row - 1, half * 2 + 2, 1, 'ink')
      .box(x - half, base - 13 + row - 1, half * 2, 1, 'fog')
      .box(x - half, base - 13 + row - 1, 2, 1, 'white');
  for (const [i, j] of [
    [-4, -17],
    [0, -20],
    [4, -17],
    [-2, -15],
    [2, -15],
  ] as const)
    site.box(x + i - 1, base + j, 3, 3, 'moss').set(x + i, base + j, 'leaf');
};

const street: Style = {
  open: 0.7,
  floor: laid(rows(20, [46, 78], 0.2), ['pitch', 'slate', 'iron', 'fog', 'mist', 'bone'], {
    dark: 1.5,
    range: 2.1,
    joint: 0.5,
    warm: ['cream', 0.24],
  }),
  wall: {
    heights: [52, 30],
    surface: panels({
      ramp: ['ink', 'pitch', 'slate', 'iron', mix('iron', 'fog', 0.5), 'fog'],
      width: 24,
      dark: 1,
      range: 1.3,
      // Through every fourth panel one sees the city.
      window: (u, down) =>
        u > 5 && u < 21 && down > 9 && down < 36
          ? u === 13 || down === 22
            ? mix('honey', 'iron', 0.4)
            : 0
          : undefined,
    }),
    cap: ['white', 'bone', 'mist', 'mist', 'fog'],
  },
  edge: {
    ramp: ['slate', 'iron', 'fog', 'mist', 'bone'],
    under: ['ink', 'pitch', 'slate', 'iron'],
    drop: [12, 14],
    block: 28,
  },
  passage: threshold(['copper', 'honey', 'cream']),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: ['white', 'bone', 'mist'],
      floor: ['iron', 'fog', 'mist', 'bone'],
      wall: ['slate', 'iron', 'copper'],
    }),
  lamps: room =>
    placesOn(room, 132).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 26, rx: 84, ry: 50, strength: 0.5, warm: true },
      { x, y: base - height + 16, rx: 40, ry: 34, strength: 0.9, wall: true },
    ]),
  adorn: room => {
    const chance = random(`banners ${room.key}`);
    for (const { x, face } of placesOn(room, 132)) {
      const top = face.base - face.height;
      const at = Math.round((x - 12) / 96) * 96 + 12;
      if (chance.chance(0.5) && at > face.from + 8 && at < face.to - 8)
        banner(room, at, top + 6, ['coral', 'cherry', 'wine']);
      else if (at > face.from + 8 && at < face.to - 8)
        room.site.put(lantern(), at - 8, top + 6).halo([at, top + 17], 16, 'amber', { strength: 0.3, rings: 3 });
    }
    for (const face of room.faces)
      for (const { from, to } of gapsOf(room, face, 6))
        if (to - from > 70) for (const x of [from + 9, to - 9]) urn(room, x, face.base + 2);
  },
};

// Copies that remember only lines.

const plan: Floor = (site, ground, light) => {
  const { x: left, y: top, width, height } = site.frame;
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      if (!ground.has(x, y)) continue;
      const line = ((x % 20) + 20) % 20 === 0 || ((y % 20) + 20) % 20 === 0;
      const bright = light.at(Math.floor(x / 20) * 20 + 10, Math.floor(y / 20) * 20 + 10);
      const torn = chanceAt(x >> 2, y >> 2, 8) < 0.06;
      site.set(x, y, line && !torn ? (bright > 0.75 ? 'aqua' : 'petrol') : bright > 1 ? 'abyss' : 'black');
    }
};

/** Letters that have lost what they said. */
const letters = (room: Room): void => {
  const chance = random(`letters ${room.key}`);
  const { frame, floor, site } = room;
  for (let attempt = 0; attempt < (frame.width * frame.height) / 5200; attempt++) {
    const [x, y] = [chance.int(frame.x, frame.x + frame.width - 8), chance.int(frame.y, frame.y + frame.height - 9)];
    if (floor.has(x, y) || floor.has(x + 8, y + 9) || floor.has(x + 8, y) || floor.has(x, y + 9)) continue;
    const colour = chance.pick(['petrol', 'petrol', 'teal', 'aqua'] as const);
    for (let row = 0; row < 4; row++)
      for (let column = 0; column < 3; column++)
        if (chance.chance(0.55)) site.box(x + column * 2, y + row * 2, 2, 2, colour);
  }
};

const hub: Style = {
  ...street,
  open: 0.8,
  floor: plan,
  wall: { heights: [0, 0], surface: () => 0, cap: [] },
  edge: {
    ramp: ['black', 'petrol', 'teal', 'aqua', 'white'],
    under: ['black', 'black', 'abyss', 'petrol'],
    drop: [4, 26],
    block: 8,
  },
  passage: threshold(['black', 'teal', 'white']),
  door: ({ site }, { x, y, width, height }) =>
    site.box(x, y, width, height, 'black').box(x, y + height - 2, width, 2, 'white'),
  behind: letters,
  adorn: undefined,
  lamps: room => room.shown('iooCArchiveLight').map(([x, y]) => ({ x, y, rx: 90, ry: 70, strength: 0.5 })),
};

/** A memory of another area: the same building, in four tones, every seventh row aside. */
const memory = ({ style }: Quarter): Dressing => ({
  style: { ...style, behind: undefined },
  finish: canvas => archived(canvas),
});

const paper = (dark: Colour, middle: Colour, light: Colour): readonly Colour[] => [
  'plum',
  mix(dark, 'plum', 0.4),
  dark,
  mix(dark, middle, 0.5),
  middle,
  light,
];

/** As the caretaker's, walls salmon, edges wine. He built it alike and didn't tell her. */
const kingsHome = home({
  paper: paper('coral', 'salmon', 'blush'),
  print: ['cherry', 'coral'],
  panel: ['ink', 'wine', mix('wine', 'cherry', 0.5), 'cherry', mix('cherry', 'salmon', 0.6), 'cream'],
  wood: ['salmon', 'wine', 'plum'],
  mat: ['wine', 'cherry', 'salmon'],
});

const kitchen: Readonly<Record<string, PaintThing>> = {
  fridge: homeThings.fridgetrap!,
  sink: homeThings.w_tk_sink!,
  stove: homeThings.w_tk_stove!,
  bookshelf: homeThings.w_tl_bookshelf!,
  window: homeThings.w_tf_window!,
  mirror: homeThings.w_th_mirror!,
};

/** The rooms' boxes are named after the things, whatever stands before that. */
const bySuffix = (things: Readonly<Record<string, PaintThing>>): Readonly<Record<string, PaintThing>> => ({
  ...homeThings,
  ...Object.fromEntries(Object.entries(things).map(([name, paint]) => [`_${name}`, paint])),
});

const king = (dressing: Dressing = {}): Dressing => ({
  ...dressing,
  style: { ...kingsHome, things: bySuffix(kitchen) },
});
const rings: readonly Colour[] = [
  'wine',
  'honey',
  'wine',
  'salmon',
  'cream',
  'wine',
  'cherry',
  'cream',
  'cherry',
  'honey',
];

const named = (keys: string, dressing: Dressing) =>
  Object.fromEntries(keys.split(' ').map(key => [`c_${key}`, dressing]));

export const citadel: Quarter = {
  style: street,
  dressings: {
    ...named(
      'archive_start archive_exit archive_path1 archive_path2 archive_path3 archive_path4 archive_path5 archive_path6',
      { style: hub },
    ),
    ...named('archive_brumewick1 archive_brumewick2 archive_brumewick3 archive_brumewick4', memory(brumewick)),
    ...named(
      'archive_foundryA1 archive_foundryA2 archive_foundryA3 archive_foundryA4 archive_foundryB1 archive_foundryB2 archive_foundryB3 archive_foundryB4',
      memory(foundry),
    ),
    ...named('archive_halcyra1 archive_halcyra2 archive_halcyra3 archive_halcyra4', memory(halcyra)),
    ...named('archive_wastelands1 archive_wastelands2 archive_wastelands3 archive_wastelands4', memory(outlands)),
    c_orvald_front: king({ ground: ({ site }) => braidedRug(site, { x: 104, y: 112, width: 112, height: 58 }, rings) }),
    c_orvald_hallway: king({
      ground: ({ site }) => runner(site, { x: 36, y: 136, width: 690, height: 22 }, ['honey', 'wine', 'plum']),
    }),
    c_orvald_kitchen: king(),
    c_orvald_living: king({ ground: ({ site }) => braidedRug(site, { x: 112, y: 86, width: 112, height: 52 }, rings) }),
    c_orvald_orvald: king({ ground: ({ site }) => braidedRug(site, { x: 130, y: 140, width: 84, height: 44 }, rings) }),
    c_orvald_tavrin: king({ ground: ({ site }) => braidedRug(site, { x: 124, y: 150, width: 70, height: 40 }, rings) }),
  },
};
