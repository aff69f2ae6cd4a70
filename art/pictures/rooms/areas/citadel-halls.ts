import { box, Canvas, type Color, ellipse, mix } from '#art/kit';
import { stuff } from '../../materials';
import { foldedBlanket } from '../../props/household';
import { chanceAt } from '../../sky';
import { archway, bollard } from '../decor';
import { laid, slabs } from '../floors';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { panels } from '../surfaces';
import { lastRoad, lastWay } from './citadel-last-road';
import { banner, cityBelow, flagstones, kerbLight, lampLight, streetLamp, urn } from './citadel-sights';

// The halls behind the city: the one in which it is judged, the throne's, the machines', and the bare way to the field.

const marble: readonly Color[] = ['ink', 'pitch', 'slate', 'iron', mix('iron', 'fog', 0.6), 'mist'];

const gate =
  (far: Color): PaintThing =>
  ({ site }, area) =>
    archway(site, area, {
      frame: ['white', 'bone', 'mist'],
      floor: ['iron', 'fog', 'mist', 'bone'],
      wall: ['slate', 'iron', far],
      // Whoever stops before a gate stands in its middle.
      lamp: 0.87,
    });

const hall: Partial<Style> = {
  door: gate('copper'),
};

/** Pillars stand here, and between each two of them a window as high as the hall. */
const SPAN = 120;
const FIRST = 270;
const LAST = FIRST + 7 * SPAN;
const BASE = 120;

/** Where the light of the windows lies on the floor. */
function windowLight({ site, floor }: Room): void {
  for (let middle = FIRST + SPAN / 2; middle < LAST; middle += SPAN)
    for (let y = BASE + 6; y < BASE + 74; y++) {
      const aside = Math.round((y - BASE) * 0.5);
      for (let i = -24; i < 24; i++) {
        const x = middle + i + aside;
        const isBar = Math.abs(i) < 1 || (y - BASE) % 22 < 2;
        if (floor.has(x, y) && !isBar) site.tint(x, y, 'bone', 0.34 - (y - BASE) * 0.0025);
      }
    }
}

/** A window of frosted panes, which soften the colors behind them, with the king's sign at its top. */
function highWindow(site: Site, middle: number): void {
  const [top, bottom, half] = [16, BASE - 12, 26];
  const inside = (i: number, y: number) =>
    y < top + half ? Math.hypot(i + 0.5, y - top - half) < half : Math.abs(i + 0.5) < half;
  for (let y = top - 4; y < bottom + 3; y++)
    for (let i = -half - 4; i < half + 4; i++) {
      const x = middle + i;
      if (y < bottom && inside(i, y)) {
        const bar = i === -1 || i === 0 || (y - top) % 22 === 0 || Math.abs(Math.abs(i + 0.5) - 13) < 0.6;
        site.set(x, y, bar ? mix('honey', 'iron', 0.35) : 0);
        if (!bar) site.glow(x, y, 'bone', 0.5);
      } else if (y >= bottom || inside(Math.round(i * 0.87), y + (y < top + half ? 3 : 0)) || Math.abs(i) > half - 1) {
        if (y < top + half && Math.hypot(i + 0.5, y - top - half) > half + 3.4) continue;
        site.set(x, y, y >= bottom ? 'bone' : i < 0 ? 'mist' : 'fog');
      }
    }
  // Two horns, and under them a cup.
  const glass = new Canvas(26, 26)
    .fill(ellipse(13, 13, 12, 12), mix('honey', 'iron', 0.35))
    .fill(ellipse(13, 13, 10.6, 10.6), 'cherry')
    .fill([box(7, 6, 3, 6), box(16, 6, 3, 6), box(8, 11, 10, 2)], 'honey')
    .fill([box(10, 15, 5, 5), box(15, 16, 2, 2)], 'white');
  site.put(glass, middle - 13, top + 10);
}

const pillar: PaintThing = ({ site }, { x, width }) => {
  const middle = x + (width >> 1);
  const column = new Canvas(60, 138);
  for (let i = 10; i < 50; i++) {
    const round = Math.abs(i - 24) / 26;
    const groove = (i - 10) % 6 === 5;
    const tone = groove ? 'slate' : round < 0.2 ? 'mist' : round < 0.55 ? 'fog' : 'iron';
    column.fill(box(i, 12, 1, 112), i === 49 ? 'honey' : tone);
  }
  column
    .part(stuff.steel, [box(4, 0, 52, 7), box(8, 6, 44, 6)], { depth: 1 })
    .part(stuff.steel, [box(6, 120, 48, 7), box(1, 127, 58, 11)], { depth: 1 })
    .outline('ink');
  site.shade([middle + 6, 141], 36, 4, 'ink', 0.45).put(column, middle - 30, 140 - 138);
};

const courtroom: Dressing = {
  mend: floor => floor.mark({ x: 60, y: 192, width: 1280, height: 8 }, 0),
  style: {
    ...hall,
    // Beyond its windows there is light, and beyond its walls nothing.
    behind: ({ site, frame: { height, width, x, y } }) => site.box(x, y, width, height, 'black'),
    // The hall's lower rows lie in the dark, so its rim is a low one.
    edge: { ramp: ['slate', 'iron', 'fog', 'mist', 'bone'], under: ['slate', 'iron', 'fog'], drop: [8, 8], block: 28 },
    open: 0.5,
    floor: laid(slabs(20, 0), ['ink', 'pitch', 'slate', 'iron', 'fog', 'mist'], {
      dark: 1.6,
      range: 2,
      joint: 0.4,
      warm: ['honey', 0.16],
    }),
    wall: {
      heights: [112, 112],
      surface: panels({ ramp: marble, width: 30, dark: 1, range: 1.1 }),
      cap: ['white', 'bone', 'mist', 'mist', 'fog'],
    },
    things: Object.fromEntries(Array.from({ length: 8 }, (_, index) => [`cr_pillar${index + 1}`, pillar])),
  },
  lights: [
    { x: 170, y: 140, rx: 130, ry: 60, strength: 0.6, warm: true },
    { x: 1230, y: 140, rx: 130, ry: 60, strength: 0.6, warm: true },
    { x: (FIRST + LAST) / 2, y: 150, rx: 620, ry: 70, strength: 0.5 },
    { x: 700, y: 60, rx: 760, ry: 90, strength: 0.8, wall: true },
  ],
  ground: windowLight,
  furnish: room => {
    // Pillars stand before the windows.
    for (let middle = FIRST + SPAN / 2; middle < LAST; middle += SPAN) highWindow(room.site, middle);
    for (const { name, area } of room.things) if (name.startsWith('cr_pillar')) pillar(room, area);
    for (const x of [100, 1300]) banner(room.site, x, 30, ['coral', 'cherry', 'wine']);
    slippers(room.site, 83, 124);
  },
};

/** Everything that one does is heard twice here. Whoever comes late takes their shoes off. The small pair is a child's. */
const slippers = (site: Site, x: number, y: number): void => {
  // Seen from above, toes to the wall: the cap, and behind it the lining.
  const slipper = (left: number, width: number, length: number, cap: Color, shine: Color) =>
    site
      .box(left + 1, y, width - 2, length, 'ink')
      .box(left, y + 1, width, length - 2, 'ink')
      .box(left + 1, y + 1, width - 2, length - 2, 'cream')
      .box(left + 1, y + 1, width - 2, length >> 1, cap)
      .box(left + 1, y + 1, 1, 2, shine);
  for (const side of [-1, 6]) slipper(x + side, 6, 10, 'moss', 'leaf');
  for (const side of [15, 21]) slipper(x + side, 5, 8, 'cherry', 'coral');
};

/** How much light falls past the columns on a place in the throne's hall. The game darkens people there alike. */
function throneLight(x: number, y: number): number {
  const fromBelow = (540 - y) / 80;
  const beside = y < 280 ? (y - 220) / 80 : y < 340 ? (340 - y) / 80 : y < 480 ? (y - 420) / 80 : fromBelow;
  return Math.max(0, Math.min(1, x < 120 ? beside : y > 300 ? fromBelow : 0));
}

/** A color there, darker by a few steps where it is dusk. */
const inDusk = (color: Color, x: number, y: number) =>
  mix(color, 'black', 0.4 * (1 - Math.round(throneLight(x, y) * 6) / 6));

/** To the throne, and from there round it and on to a wall: where he walks every evening, he has laid a carpet, too. */
const carpets: readonly Area[] = [
  { x: 150, y: 398, width: 40, height: 322 },
  { x: 36, y: 592, width: 120, height: 26 },
  { x: 36, y: 136, width: 26, height: 482 },
  { x: 36, y: 136, width: 87, height: 26 },
  { x: 97, y: 121, width: 26, height: 41 },
];

/** Carpets that have been sewn together: their border and its stitches run round them all. */
function sewn(site: Site, areas: readonly Area[], [light, middle, dark]: readonly [Color, Color, Color]): void {
  const has = (i: number, j: number) =>
    areas.some(({ x, y, width, height }) => i >= x && j >= y && i < x + width && j < y + height);
  const isWithin = (i: number, j: number, rim: number) =>
    [-rim, rim].every(aside => has(i + aside, j - rim) && has(i + aside, j + rim));
  for (const { x, y, width, height } of areas)
    for (let j = y; j < y + height; j++)
      for (let i = x; i < x + width; i++) {
        const isSeam = isWithin(i, j, 3) && !isWithin(i, j, 4) && (i + j) % 4 < 2;
        site.set(i, j, inDusk(isSeam ? light : isWithin(i, j, 2) ? middle : dark, i, j));
      }
}

/** Two steps up to a chair, and a carpet that leads to nothing else. */
function dais({ site }: Room): void {
  sewn(site, carpets, ['honey', 'cherry', 'wine']);
  for (const [inset, tone] of [
    [0, 'mist'],
    [8, 'bone'],
  ] as const)
    site
      .box(122 + inset, 356 + inset / 2, 96 - 2 * inset, 44 - inset, 'ink')
      .box(123 + inset, 357 + inset / 2, 94 - 2 * inset, 34 - inset, tone)
      .box(123 + inset, 391 - inset / 2, 94 - 2 * inset, 7, mix(tone, 'slate', 0.5))
      .box(123 + inset, 390 - inset / 2, 94 - 2 * inset, 1, 'honey');
}

/** A tower of the old city. Somebody up there is at home, and has a light on. */
function tower({ site }: Room): void {
  const house = new Canvas(86, 270)
    .part(stuff.copper, ellipse(43, 36, 36, 30), { depth: 4 })
    .part(stuff.gold, ellipse(43, 5, 3, 3), { depth: 1 })
    .fill(box(0, 36, 86, 234), 0)
    .part(stuff.slate, box(7, 42, 72, 228), { depth: 5 })
    .part(stuff.iron, box(3, 35, 80, 8), { depth: 1 })
    .fill(box(32, 58, 22, 30), 'ink')
    .fill(box(34, 60, 18, 28), 'copper')
    .fill(box(36, 62, 14, 26), 'rust');
  for (const [x, y] of [
    [16, 124],
    [39, 124],
    [62, 152],
    [16, 180],
    [62, 208],
  ] as const)
    house
      .fill(box(x, y, 9, 13), 'ink')
      .fill(box(x + 1, y + 1, 7, 11), 'amber')
      .fill(box(x + 1, y + 6, 7, 1), 'rust');
  site.put(house.outline('ink'), 232 - 43, 30).halo([232, 104], 34, 'amber', { strength: 0.2, rings: 3 });
}

/** Beyond a window that can't be reached, a flower in a pot has its own balcony. */
function balcony({ site }: Room): void {
  const [x, y, width, depth] = [206, 118, 52, 24];
  site.box(x - 1, y, width + 2, depth + 5, 'ink').box(x, y, width, depth, 'fog');
  for (const joint of [13, 26, 39]) site.box(x + joint, y, 1, depth, 'iron');
  site.shade([232, 131], 9, 2.5, 'ink', 0.6);
  // The rail keeps low, so that the pot stands behind it and in full view.
  const rail = y + depth - 8;
  site.box(x, rail, width, 8, 'slate');
  for (let post = x + 4; post < x + width - 3; post += 6) site.box(post, rail, 2, 8, 'mist');
  for (const side of [x, x + width - 3])
    site.box(side - 1, y - 6, 5, depth + 6, 'ink').box(side, y - 5, 3, depth + 5, 'mist');
  site
    .box(x - 2, rail - 1, width + 4, 4, 'ink')
    .box(x - 1, rail, width + 2, 2, 'bone')
    .box(x - 2, y + depth, width + 4, 5, 'ink')
    .box(x - 1, y + depth + 1, width + 2, 1, 'mist')
    .box(x - 1, y + depth + 2, width + 2, 2, 'iron');
}

/** A plate of glass that wants a hand. */
const handPlate: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + height - 36;
  site
    .box(x, top, width, 24, 'ink')
    .box(x + 1, top + 1, width - 2, 22, 'fog')
    .box(x + 2, top + 2, width - 4, 20, 'abyss');
  for (const [row, line] of [
    '..#.#...',
    '..#.#.#.',
    '#.#.#.#.',
    '#.#.#.#.',
    '.######.',
    '.######.',
    '.######.',
    '..####..',
    '..####..',
  ].entries())
    for (const [i, sign] of [...line].entries()) if (sign === '#') site.set(x + 6 + i, top + 7 + row, 'aqua');
  site.halo([x + width / 2, top + 12], 16, 'aqua', { strength: 0.25, rings: 2 });
};

/** A wall has to fit before the whole of it, and it stands in the dusk. */
const narrowGate: PaintThing = (room, { x, y, width, height }) => {
  const { site } = room;
  gate('copper')(room, { x: x + 4, y, width: width - 8, height });
  for (let j = y + height - 38; j < y + height; j++)
    for (let i = x; i < x + width; i++) site.set(i, j, inDusk(site.get(i, j), i, j));
};

const throneRoom: Dressing = {
  style: {
    ...hall,
    door: narrowGate,
    things: { warningsign: handPlate },
    wall: {
      heights: [52, 30],
      surface: panels({ ramp: marble, width: 20, dark: 1.9, range: 1.2 }),
      cap: ['white', 'bone', 'mist', 'mist', 'fog'],
    },
    // The hall has lost its roof, and nobody minds: one sees the city.
    behind: room => {
      cityBelow(room, [110, 210]);
      tower(room);
      cityBelow(room, [330, 430, 530, 630, 730]);
    },
    open: 0.75,
    floor: laid(slabs(20, 0.1), ['ink', 'pitch', 'slate', 'iron', 'fog', 'mist', 'bone'], {
      dark: 1.6,
      range: 2.2,
      joint: 0.5,
      warm: ['cream', 0.2],
    }),
  },
  lights: [
    { x: 170, y: 390, rx: 90, ry: 90, strength: 0.8, warm: true },
    { x: 170, y: 610, rx: 150, ry: 60, strength: 0.35 },
    { x: 170, y: 260, rx: 90, ry: 60, strength: 0.9, wall: true },
    ...[110, 230].map(x => ({ x, y: 530, rx: 34, ry: 50, strength: 0.9, wall: true })),
  ],
  // Walls end square, whatever one's feet do at their corners.
  mend: floor => {
    for (const corner of [
      { x: 76, y: 570, width: 68, height: 14 },
      { x: 76, y: 560, width: 4, height: 10 },
      { x: 140, y: 560, width: 4, height: 10 },
      { x: 200, y: 580, width: 64, height: 10 },
      { x: 260, y: 560, width: 4, height: 20 },
      { x: 260, y: 520, width: 12, height: 12 },
    ])
      floor.mark(corner);
  },
  ground: dais,
  furnish: room => {
    balcony(room);
    for (const x of [136, 204]) banner(room.site, x, 256, ['coral', 'cherry', 'wine']);
    for (const x of [94, 126]) banner(room.site, x, 526, ['coral', 'cherry', 'wine']);
    for (const x of [214, 246]) banner(room.site, x, 536, ['coral', 'cherry', 'wine']);
    for (const x of [140, 200]) urn(room.site, x, 312);
  },
};

/** The panels behind the machines are full of pipes for what they need. */
const machineRoom: Dressing = {
  style: {
    ...hall,
    open: 0.6,
    door: gate('petrol'),
    floor: laid(slabs(20, 0), ['ink', 'pitch', 'slate', 'iron', 'fog', 'mist'], {
      dark: 1.4,
      range: 1.8,
      joint: 0.6,
      warm: ['ice', 0.12],
    }),
    wall: {
      heights: [94, 94],
      surface: panels({ ramp: ['ink', 'pitch', 'pitch', 'slate', 'iron', 'fog'], width: 30, dark: 0.9, range: 1.2 }),
      cap: ['white', 'bone', 'mist', 'mist', 'fog'],
    },
  },
  lights: [
    { x: 80, y: 130, rx: 90, ry: 60, strength: 0.5 },
    { x: 260, y: 130, rx: 80, ry: 60, strength: 0.5 },
    { x: 170, y: 50, rx: 150, ry: 70, strength: 0.7, wall: true },
  ],
  furnish: room => {
    const { site } = room;
    for (const [from, to] of [
      [46, 114],
      [226, 294],
    ] as const) {
      for (const [row, color] of (['teal', 'copper', 'petrol'] as const).entries())
        for (let x = from; x < to; x++) site.set(x, 64 + row * 3 + Math.round(Math.sin(x / 9 + row) * 1.4), color);
      // Both ends go into the wall.
      for (const x of [from - 3, to - 2])
        site.put(new Canvas(7, 14).part(stuff.steel, box(1, 1, 5, 12), { depth: 1 }).outline('ink'), x - 1, 60);
    }
    const lamp = new Canvas(12, 12).fill(ellipse(6, 6, 5, 5), 'ink').fill(ellipse(6, 6, 3.6, 3.6), 'coral');
    site.put(lamp, 269, 34).halo([275, 40], 14, 'coral', { strength: 0.3, rings: 2 });
  },
};

/** A pillar that has carried nothing for a hundred years. */
function stump(site: Site, x: number, base: number, height: number): void {
  const column = new Canvas(20, height + 8);
  for (let i = 3; i < 17; i++) {
    const top = 4 + Math.round(chanceAt(i >> 1, height, 3) * 6 + Math.abs(i - 6) * 0.4);
    const tone = (i - 3) % 4 === 3 ? 'slate' : i < 6 ? 'mist' : i < 11 ? 'fog' : 'iron';
    column.fill(box(i, top, 1, height + 4 - top), tone).set(i, top, 'bone');
  }
  column.part(stuff.iron, box(1, height + 1, 18, 6), { depth: 1 }).outline('ink');
  site.shade([x + 3, base], 11, 3, 'ink', 0.4).put(column, x - 10, base - height - 7);
}

/** The king's sign in the floor, worn by those who have stood here and gone back. */
function wornSign({ floor, site }: Room): void {
  const [x, y] = [120, 56];
  for (let j = -36; j <= 36; j++)
    for (let i = -58; i <= 58; i++) {
      const away = Math.hypot(i / 58, j / 36);
      const isRing = (away > 0.94 && away < 1) || (away > 0.8 && away < 0.84);
      const isHorns = Math.abs(Math.hypot(i / 30, (j + 14) / 22) - 0.86) < 0.14 && j > -12;
      const isCup = Math.abs(i) < 9 - Math.max(0, j + 4) / 2 && j > -12 && j < 5;
      if ((isRing || isHorns || isCup) && floor.has(x + i, y + j) && chanceAt((x + i) >> 2, (y + j) >> 1, 7) > 0.16)
        site.tint(x + i, y + j, isRing ? 'slate' : 'copper', isRing ? 0.55 : 0.4);
    }
}

/** Where the old hall's corners were. */
const corners: readonly Area[] = [20, 200].flatMap(x => [-20, 100].map(y => ({ x, y, width: 20, height: 20 })));

/** Nothing is built on the last way any more. It gets darker, since nobody has put a lamp there. */
const bare: Partial<Style> = {
  ...hall,
  behind: undefined,
  wall: { heights: [0, 0], surface: () => 0, cap: [] },
};

export const halls: Readonly<Record<string, Dressing>> = {
  c_courtroom: courtroom,
  c_road2: {
    style: { ...hall, behind: room => cityBelow(room, [150, 280, 400]) },
    lights: [...lampLight(92, 142), ...lampLight(248, 142), ...kerbLight([134, 204], [300, 400])],
    furnish: room => {
      for (const x of [114, 226]) banner(room.site, x, 92, ['coral', 'cherry', 'wine']);
      for (const x of [92, 248]) streetLamp(room.site, x, 142);
      room.site.stand(foldedBlanket(), 106, 144);
      for (const y of [300, 400]) for (const x of [134, 204]) bollard(room, [x, y], 'honey');
    },
  },
  c_throneroom: throneRoom,
  c_bastion: machineRoom,
  c_road3: { ...lastRoad, style: { ...bare, ...lastWay } },
  c_exit: {
    style: {
      ...bare,
      open: 0.5,
      floor: laid(flagstones, marble, { dark: 1.7, range: 2.3, joint: 0.5, warm: ['cream', 0.2] }),
    },
    // It comes from the field before it.
    lights: [{ x: 120, y: -30, rx: 150, ry: 130, strength: 0.75 }],
    mend: floor => {
      for (const corner of corners) floor.mark(corner);
    },
    ground: wornSign,
    furnish: ({ site }) => {
      for (const [index, { x, y }] of corners.entries()) stump(site, x + 10, y + 16, [58, 30, 44, 31][index]);
    },
  },
};
