/*
 * Builds the looks of the Foundry's rooms as Style records that bundle floor, wall, edge, passage,
 * door, light and adornment. The works style is the base: the others spread it, or spread wild,
 * which itself spreads it, and overwrite what differs. What adorn draws and the light that lamps
 * returns are worked out apart, from the same placing functions with the same spacing, so a change
 * to one has to be made in the other. Chance is seeded with the room's key, separately for pipes,
 * vines and flowers. At the end, like lays a room's own style fields over a shared style.
 */
import { type Color, mix, random } from '#art/kit';
import { ivy, jarLamp } from '../../props/household';
import { chanceAt, clouds } from '../../sky';
import { archway, gapsOf, placesOn, rimOf } from '../decor';
import { type Laying, laid, rows, slabs } from '../floors';
import type { Spot } from '../light';
import type { Dressing, Room, Style } from '../painter';
import { rail } from '../rails';
import type { Site } from '../site';
import { besideHeads, panels, pipes, stones } from '../surfaces';
import type { WallStyle } from '../walls';
import { findPassages, gangway, regionOf } from '../ways';
import { chasm, machinery, slag } from './foundry-works';

// How the Foundry is built: first the works, then whatever has grown in them and whoever has moved in.

/** Plates of two cells, each row half a plate on. */
export const plates: Laying = function* ({ x, y, width, height }) {
  // Rows and columns are counted from the origin, not from the corner of the area, so neighboring
  // areas share one pattern. Odd rows sit 20 to the right, which is why columns start one early:
  // with x at 0, column -1 of row 1 covers -20 to 20 and closes the left edge. Pieces may
  // therefore reach beyond the area, or lie wholly outside it in even rows.
  for (let row = Math.floor(y / 20); row * 20 < y + height; row++)
    for (let column = Math.floor(x / 40) - 1; column * 40 < x + width; column++)
      yield {
        x: column * 40 + (row % 2) * 20,
        y: row * 20,
        width: 40,
        height: 20,
        shift: (chanceAt(column, row, 3) - 0.5) * 0.3,
      };
};

/**
 * Runs from dark to light. The position in the list is the tone, so the order matters wherever
 * this serves as a ramp.
 */
export const steel: readonly Color[] = [
  'ink',
  'abyss',
  mix('abyss', 'slate', 0.5),
  mix('petrol', 'slate', 0.6),
  mix('petrol', 'iron', 0.75),
  mix('iron', 'fog', 0.5),
  'fog',
];
/**
 * Needs a color for each tone of steel, because the accent of works mixes the two lists index by
 * index. A shorter list would hand an undefined color to the mix.
 */
const rusty: readonly Color[] = [
  'ink',
  'pitch',
  'bark',
  mix('bark', 'rust', 0.5),
  mix('rust', 'iron', 0.3),
  mix('rust', 'fog', 0.3),
  'copper',
];

/** Pieces that are the same every 20 pixels: some ways seem to have no end. */
export const evenPlates: Laying = function* ({ x, y, width, height }) {
  // The shift depends on the row alone, and on that only modulo 8. All pieces of a row look alike,
  // and row 9 repeats row 1, so the pattern comes round every 160 pixels downward.
  for (let row = Math.floor(y / 20); row * 20 < y + height; row++)
    for (let column = Math.floor(x / 20); column * 20 < x + width; column++)
      yield { x: column * 20, y: row * 20, width: 20, height: 20, shift: (chanceAt(row % 8, 2, 3) - 0.5) * 0.3 };
};

/**
 * Alarm and molten spread this and replace only the cap, or the cap and the surface, so new
 * heights here change their walls too.
 */
export const foundryWall: WallStyle = {
  heights: [40, 24],
  surface: pipes({
    ramp: ['ink', 'pitch', 'abyss', mix('abyss', 'petrol', 0.7), mix('petrol', 'iron', 0.5), mix('teal', 'fog', 0.4)],
    ring: ['rust', 'amber'],
  }),
  cap: ['amber', 'copper', 'rust', 'rust', 'bark'],
};

/**
 * Both the drawing and the lighting go through this list. Moving a lamp beside the heads in just
 * one of them would leave the glow without its bulb.
 */
const lamps = (room: Room) => placesOn(room, 104).map(place => ({ ...place, x: besideHeads(place.x, room.heads) }));

/** A bulb behind three wires. */
function cageLamp(site: Site, x: number, y: number, light: Color = 'amber'): void {
  // Later boxes cover earlier ones: the ink box leaves a dark frame one pixel wide at the sides of
  // the glass, and y is the row just above the glass.
  site
    .box(x - 4, y - 2, 8, 3, 'ink')
    .box(x - 3, y - 1, 6, 1, 'copper')
    .box(x - 3, y + 1, 6, 8, 'ink')
    .box(x - 2, y + 1, 4, 6, light);
  // The cream core is two pixels wide and the wire then covers its right half, so the wire has to
  // come after it.
  site
    .box(x - 1, y + 2, 2, 4, 'cream')
    .box(x, y + 1, 1, 7, 'bark')
    .halo([x, y + 4], 14, light, { strength: 0.26, rings: 2 });
}

/**
 * The needle is an angle in radians: 0 points right and larger values turn it counterclockwise.
 */
function gauge(site: Site, x: number, y: number, needle: number): void {
  for (let j = -5; j <= 5; j++)
    for (let i = -5; i <= 5; i++) {
      // The distance from the middle picks the ring. (3, 1) is 3.16 away and belongs to the cream
      // face, (0, 4) is copper, (5, 2) at 5.39 is still ink rim, and (4, 4) at 5.66 falls outside,
      // which rounds the square off.
      const away = Math.hypot(i, j);
      if (away <= 5.4) site.set(x + i, y + j, away > 4.4 ? 'ink' : away > 3.2 ? 'copper' : 'cream');
    }
  // The sine is subtracted because y grows downward. At a quarter turn the three pixels are y, y -
  // 1 and y - 2.
  for (let step = 0; step < 3; step++)
    site.set(x + Math.round(Math.cos(needle) * step), y - Math.round(Math.sin(needle) * step), 'cherry');
}

/** Pale flowers that live on steam. */
export function paleFlower(site: Site, x: number, y: number, high: number): void {
  // The stem ends at y - 1, so callers pass the row below the one it should stand on. With a
  // height of 4 it fills y - 4 to y - 1, the leaves sit at y - 2 and y - 3, and the head reaches
  // up to y - 7.
  site
    .box(x, y - high, 1, high, 'teal')
    .set(x - 1, y - (high >> 1), 'petrol')
    .set(x + 1, y - (high >> 1) - 1, 'petrol');
  site
    .box(x - 2, y - high - 2, 5, 2, 'aqua')
    .box(x - 1, y - high - 3, 3, 1, 'ice')
    .set(x, y - high - 1, 'white');
  site.halo([x + 0.5, y - high - 1], 7, 'aqua', { strength: 0.22, rings: 2 });
}

/** A puff that hangs in the air. */
export function steam(site: Site, x: number, y: number, size = 1): void {
  // Four discs, each higher than the last and further to the right. They overlap a little, and
  // since each is blended in at 0.2, the puff is denser where two of them meet.
  for (const [side, up, radius] of [
    [0, 3, 2],
    [1, 7, 3],
    [3, 12, 3.6],
    [5, 18, 3],
  ] as const) {
    // Rounded to whole pixels, so at size 1 the radius of 3.6 becomes 4 and the third disc is the
    // widest.
    const reach = Math.round(radius * size);
    // This blends straight into the canvas, whose coordinates start at the corner of the frame.
    // That is why the frame's x and y are taken off here and not in the calls on site.
    for (let j = -reach; j <= reach; j++)
      for (let i = -reach; i <= reach; i++)
        if (Math.hypot(i, j) <= reach)
          site.canvas.blend(x + side * size + i - site.frame.x, y - up * size + j - site.frame.y, 'mist', 0.2);
  }
}

export function flowersAlong(room: Room, share: number, every: number): void {
  // Flowers have a seed of their own, so more or fewer draws for pipes or vines don't move them.
  const chance = random(`flowers ${room.key}`);
  // Along the walls, x walks each gap in random steps and share decides at each stop whether a
  // flower grows. A height is drawn only for one that does. The foot is at base + 1, which puts
  // the last pixel of the stem on the base row.
  for (const face of room.faces)
    for (const { from, to } of gapsOf(room, face, 4))
      for (let x = from + 6; x < to - 5; x += chance.int(17, 60))
        if (chance.chance(share)) paleFlower(room.site, besideHeads(x, room.heads), face.base + 1, chance.int(4, 9));
  // Nothing grows out of planks and stairs.
  const planks = regionOf(findPassages(room), room.floor.area);
  for (const [x, y] of rimOf(room, every)) {
    // Drawn before the planks are checked, so a flower left out there doesn't change the heights
    // of those after it.
    const high = chance.int(5, 9);
    if (!planks.has(x, y)) paleFlower(room.site, x, y + 1, high);
  }
}

/** How far apart flowers stand on the rims. */
const FLOWERS = 72;

function adorn(room: Room): void {
  const { heads, site, key } = room;
  const chance = random(`pipes ${key}`);
  for (const { x, from, to, face } of lamps(room)) {
    const top = face.base - face.height;
    cageLamp(site, x, top + 11);
    // The gauge hangs 20 to either side of the lamp and is then moved off the heads as well. A gap
    // of 44 or less gets none and uses up no draws. The angle stays under 3 radians, a little less
    // than half a turn, so the needle doesn't point down.
    if (to - from > 44) gauge(site, besideHeads(x + (chance.chance(0.5) ? 20 : -20), heads), top + 17, chance() * 3);
    if (chance.chance(0.35)) {
      // A valve on top that lets off steam.
      site
        .box(x - 12, top - 11, 7, 6, 'ink')
        .box(x - 11, top - 10, 5, 5, 'copper')
        .box(x - 11, top - 10, 1, 5, 'amber');
      // The valve spans x - 12 to x - 6, so the puff starts over its middle. The lowest disc is
      // centered 3 higher with a radius of 2 and ends one pixel above the lid.
      steam(site, x - 9, top - 11);
    }
  }
  // Uses the same spacing as the flower spots in shine, which puts a light at each place on the
  // rim.
  flowersAlong(room, 0.34, FLOWERS);
}

/** Slots through which steam rises; where cells meet, one long grate. Planks need none. */
function grates(room: Room): void {
  const { site, marked, floor } = room;
  // The planks are taken out first, so a cell with a corner on a passage fails the test below and
  // stays without a grate.
  const plates = floor.without(regionOf(findPassages(room), floor.area));
  // Looks at the four corner pixels of a cell of 20, not at what lies between them.
  const isPlate = (x: number, y: number) => [0, 19].every(i => plates.has(x + i, y) && plates.has(x + i, y + 19));
  // A set, because marked areas may overlap: a cell drawn twice would have its tints laid on
  // twice. The keys also serve to find neighbors.
  const cells = new Set<string>();
  for (const { x, y, width, height } of marked('steamgap'))
    for (let j = y; j < y + height; j += 20)
      for (let i = x; i < x + width; i += 20) if (isPlate(i, j)) cells.add(`${i},${j}`);
  // Drawing starts only when all cells are known, since the rim of one depends on neighbors that
  // may have been added after it.
  for (const cell of cells) {
    const [x, y] = cell.split(',').map(Number) as [number, number];
    // Counts in whole cells from this one. Only cells exactly 20 apart join, so marked areas that
    // are offset by less keep their rims.
    const beside = (i: number, j: number) => cells.has(`${x + i * 20},${y + j * 20}`);
    for (let j = 0; j < 20; j++)
      for (let i = 0; i < 20; i++) {
        // A side gets a rim only where no cell adjoins. Two cells next to each other lose the line
        // between them and become one grate 40 wide.
        const rim =
          (i === 0 && !beside(-1, 0)) ||
          (i === 19 && !beside(1, 0)) ||
          (j === 0 && !beside(0, -1)) ||
          (j === 19 && !beside(0, 1));
        // Rows 2 and 3 of every five are open, which gives four slots to a cell: 2-3, 7-8, 12-13
        // and 17-18. The bar in columns 9 and 10 splits each of them in two.
        const slot = j % 5 === 2 || j % 5 === 3;
        const bar = i === 9 || i === 10;
        // Taken from room coordinates, so the glow runs on from cell to cell without a seam. Where
        // clouds gives 0.5, heat is 0.2: the upper row of a slot gets 0.1 of copper and the lower
        // one 0.32, as if lit from below.
        const heat = 0.1 + 0.2 * clouds((x + i) / 30, (y + j) / 24, 5);
        // The rim comes first so that it wins over a slot at the edge. Its top row is lightened
        // and the other sides are darkened, which gives the grate its thickness.
        if (rim) site.tint(x + i, y + j, j === 0 ? 'fog' : 'ink', j === 0 ? 0.35 : 0.55);
        else if (slot && !bar) site.set(x + i, y + j, mix('ink', 'copper', j % 5 === 2 ? heat / 2 : heat * 1.6));
        else if (j % 5 === 1) site.tint(x + i, y + j, 'mist', 0.12);
      }
  }
}

/**
 * Each lamp gives a wide pool on the floor and a small bright spot on the wall. With a base of 100
 * and a height of 40, the bulb hangs at 71, and its halo and the wall spot are both centered on
 * 75, while the pool lies at 130.
 */
const shine = (room: Room): Spot[] => [
  ...lamps(room).flatMap(({ x, face: { base, height } }) => [
    { x, y: base + 30, rx: 92, ry: 58, strength: 0.55, warm: true },
    { x, y: base - height + 15, rx: 44, ry: 30, strength: 1.2, wall: true },
  ]),
  // The flowers' own.
  ...rimOf(room, FLOWERS).map(([x, y]) => ({ x, y: y - 6, rx: 52, ry: 36, strength: 0.5 })),
];

/** `lamp` is how far from the left it hangs, as a part of the width. */
export const doorway =
  (lamp?: number): Style['door'] =>
  ({ site }, area) =>
    archway(site, area, {
      frame: ['amber', 'copper', 'rust'],
      floor: ['slate', 'iron', 'fog', 'mist'],
      wall: ['abyss', 'petrol', 'rust'],
      lamp,
    });

/**
 * Whatever a style that spreads this doesn't name, it inherits, grates and door included. The
 * spread is shallow: naming edge replaces all of it, which is why dump and alarm spread works.edge
 * again to change just the ramp.
 */
export const works: Style = {
  open: 0.45,
  dims: true,
  behind: machinery(),
  floor: laid(plates, steel, {
    dark: 1.7,
    range: 2.7,
    warm: ['salmon', 0.22],
    // A plate that is all rust would look like a trapdoor.
    accent: { share: 0.04, ramp: steel.map((color, tone) => mix(color, rusty[tone], 0.35)) },
    // Marks one pixel near each corner. On a plate of 40 by 20 these are columns 3 and 35 in rows
    // 3 and 15.
    detail: ({ width, height }, i, j) => ((i === 3 || i === width - 5) && (j === 3 || j === height - 5) ? 0.55 : 0),
  }),
  wall: foundryWall,
  edge: {
    ramp: ['ink', 'bark', 'rust', 'copper', 'amber'],
    under: ['ink', 'pitch', 'abyss', 'petrol'],
    drop: [10, 15],
    block: 20,
  },
  passage: gangway({
    planks: ['slate', 'iron'],
    rail: ['copper', 'rust'],
    mat: ['rust', 'copper', 'honey'],
    lamp: 'amber',
  }),
  door: doorway(),
  ground: grates,
  lamps: shine,
  adorn,
};

// Where nobody works any more, things grow. Their own light is all there is.

const clumps = (room: Room) => rimOf(room, 64);

/** Leaves hang over the wall, and flowers stand wherever there is a crack. */
function overgrow(room: Room): void {
  const { site, key } = room;
  const chance = random(`vines ${key}`);
  // The second size of the ivy is capped at the height of the wall less 6, so on a wall of 26 a
  // draw of 22 becomes 20 and the leaves stay clear of the floor.
  for (const face of room.faces) {
    const top = face.base - face.height;
    for (const { from, to } of gapsOf(room, face, 4))
      for (let x = from; x < to - 16; x += chance.int(20, 54))
        site.put(ivy(chance.int(12, 22), Math.min(face.height - 6, chance.int(9, 24)), x), x, top - 3);
  }
  for (const [x, y] of clumps(room)) {
    // Up to three flowers to a clump. One is dropped if there is floor 3 below the rim in its
    // column, so where the rim bends the clump gets thinner.
    for (const [side, high] of [
      [-4, 5],
      [5, 7],
      [0, 11],
    ] as const)
      if (!room.floor.has(x + side, y + 3)) paleFlower(site, x + side, y + 2, high);
    // One halo for the whole clump, besides those of its flowers.
    site.halo([x, y - 6], 22, 'aqua', { strength: 0.12, rings: 2 });
  }
  flowersAlong(room, 0.5, 48);
}

export const wild: Style = {
  ...works,
  open: 0.5,
  behind: chasm,
  floor: laid(
    slabs(20, 0.35),
    [
      'ink',
      mix('abyss', 'pine', 0.5),
      mix('petrol', 'pine', 0.6),
      mix('petrol', 'moss', 0.55),
      mix('moss', 'teal', 0.45),
      mix('jade', 'fog', 0.4),
      'mint',
    ],
    {
      dark: 1.6,
      range: 2.5,
      warm: ['mint', 0.2],
      accent: { share: 0.07, ramp: steel },
    },
  ),
  wall: {
    heights: [40, 26],
    surface: stones({
      ramp: [
        'ink',
        'pitch',
        mix('abyss', 'pitch', 0.4),
        mix('abyss', 'petrol', 0.55),
        mix('petrol', 'moss', 0.4),
        'teal',
      ],
      courses: [9, 7, 10, 8],
      dark: 1.1,
      range: 1.5,
    }),
    cap: ['leaf', 'moss', 'moss', 'pine', 'pine'],
  },
  edge: {
    ramp: ['ink', 'pine', 'moss', 'jade', 'mint'],
    under: ['ink', 'pitch', 'abyss', 'petrol'],
    drop: [11, 20],
    block: 14,
  },
  passage: gangway({ planks: ['bark', 'clay'], rail: ['moss', 'pine'], mat: ['petrol', 'teal', 'aqua'], lamp: 'aqua' }),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: ['leaf', 'moss', 'pine'],
      floor: ['petrol', 'moss', 'jade', 'mint'],
      wall: ['abyss', 'petrol', 'teal'],
    }),
  // Only the clumps light the room. The flowers that flowersAlong adds, every 48 along the rim and
  // at the walls, have just their own halos.
  lamps: room => clumps(room).map(([x, y]): Spot => ({ x, y, rx: 70, ry: 48, strength: 0.42, warm: true })),
  adorn: overgrow,
};

// Then come the people: boards over the plates, lamps in jars, bricks from whatever was left.

const jars = (room: Room) => placesOn(room, 76);

export const yard: Style = {
  ...works,
  open: 0.7,
  floor: laid(
    rows(10, [22, 44], 0.4),
    [
      'ink',
      mix('plum', 'pitch', 0.5),
      mix('plum', 'slate', 0.5),
      mix('plum', 'iron', 0.55),
      mix('clay', 'iron', 0.55),
      mix('clay', 'fog', 0.5),
      'sand',
    ],
    { dark: 1.7, range: 2.3, warm: ['salmon', 0.26], accent: { share: 0.06, ramp: steel } },
  ),
  wall: {
    heights: [40, 26],
    surface: stones({
      ramp: ['ink', 'pitch', mix('plum', 'pitch', 0.3), mix('plum', 'bark', 0.5), mix('wine', 'clay', 0.45), 'clay'],
      courses: [6, 7, 6],
      dark: 1.2,
      range: 1.5,
    }),
    cap: ['honey', 'amber', 'copper', 'copper', 'rust'],
  },
  // Takes its places from jars, as adorn does, so each jar has its pool on the floor and its spot
  // on the wall.
  lamps: room =>
    jars(room).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 26, rx: 80, ry: 54, strength: 0.6, warm: true },
      { x, y: base - height + 18, rx: 40, ry: 28, strength: 1.2, wall: true },
    ]),
  // The cord is six pixels long and the jar starts on its last row, so there is no gap between
  // them.
  adorn: room => {
    for (const { x, face } of jars(room)) {
      const top = face.base - face.height;
      room.site.box(x, top, 1, 6, 'ink').put(jarLamp(), x - 5, top + 5);
      room.site.halo([x + 0.5, top + 14], 18, 'amber', { strength: 0.24, rings: 3 });
    }
    flowersAlong(room, 0.2, 110);
  },
};

/** Plates of rust with a few of steel among them. */
export const rustyPlates = (dark: number, range: number, warmth = 0.2) =>
  laid(plates, rusty, { dark, range, warm: ['salmon', warmth], accent: { share: 0.3, ramp: steel } });

/** Where things end up. */
export const dump: Style = {
  ...works,
  open: 0.55,
  behind: machinery({ near: 0.45, fires: 0, wheels: 1.6 }),
  floor: rustyPlates(1.5, 2.1),
  wall: {
    heights: [40, 26],
    surface: panels({
      ramp: ['ink', 'pitch', mix('bark', 'pitch', 0.5), 'bark', mix('bark', 'rust', 0.6), 'rust', 'copper'],
      width: 26,
      dark: 1,
      range: 1.7,
    }),
    cap: ['fog', 'iron', 'slate', 'slate', 'pitch'],
  },
  edge: { ...works.edge, ramp: ['ink', 'pitch', 'slate', 'iron', 'fog'] },
};

/** Somebody in armor has been through here: only the red lamps are left. */
export const alarm: Style = {
  ...works,
  behind: machinery({ near: 0.42, fires: 0.4, wheels: 0.6 }),
  edge: { ...works.edge, ramp: ['ink', 'plum', 'wine', 'cherry', 'coral'] },
  wall: { ...foundryWall, cap: ['coral', 'cherry', 'wine', 'wine', 'plum'] },
  passage: gangway({
    planks: ['slate', 'iron'],
    rail: ['cherry', 'wine'],
    mat: ['wine', 'cherry', 'salmon'],
    lamp: 'coral',
  }),
  // Replaces shine together with adorn: no flowers are drawn here, so the flower spots have to go
  // too.
  lamps: room =>
    lamps(room).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 30, rx: 80, ry: 52, strength: 0.5 },
      { x, y: base - height + 15, rx: 40, ry: 30, strength: 1, wall: true },
    ]),
  adorn: room => {
    for (const { x, face } of lamps(room)) cageLamp(room.site, x, face.base - face.height + 9, 'coral');
  },
};

/** High up there are only rails, and one sees how deep it is. */
export const gallery: Style = {
  ...works,
  open: 0.9,
  behind: chasm,
  wall: { heights: [17, 17], surface: rail({ metal: ['amber', 'copper', 'rust'], bars: 'petrol' }), cap: [] },
  // No lamp is drawn for this light. It lies along the rim at the same spacing of 90 as the
  // flowers below, and the two numbers have to stay equal.
  lamps: room => rimOf(room, 90).map(([x, y]): Spot => ({ x, y, rx: 70, ry: 46, strength: 0.3 })),
  // A share of 0 keeps flowers away from the walls and leaves those on the rim, which don't depend
  // on it.
  adorn: room => flowersAlong(room, 0, 90),
};

/** Silk on everything, and the smell of cake. */
export const webbed: Style = {
  ...wild,
  floor: laid(
    slabs(20, 0.3),
    [
      'ink',
      mix('plum', 'ink', 0.4),
      mix('plum', 'slate', 0.4),
      mix('violet', 'slate', 0.55),
      mix('orchid', 'iron', 0.5),
      mix('lilac', 'fog', 0.4),
      'white',
    ],
    // Whoever walks there is in the dark, and still has to be lighter than the floor.
    { dark: 1, range: 3.2, warm: ['blush', 0.2] },
  ),
  wall: { ...wild.wall, cap: ['white', 'mist', 'fog', 'iron', 'slate'] },
  edge: { ...wild.edge, ramp: ['ink', 'plum', 'violet', 'orchid', 'lilac'] },
  // The spacing of 120 is repeated in adorn. If only one of them changes, light and paper lamps
  // drift apart.
  lamps: room =>
    placesOn(room, 120).map(
      ({ x, face }): Spot => ({ x, y: face.base + 24, rx: 80, ry: 50, strength: 0.5, warm: true }),
    ),
  adorn: room => {
    for (const { x, from, to, face } of placesOn(room, 120)) {
      const top = face.base - face.height;
      // Threads from nail to nail, and a lamp in paper.
      for (let i = from; i < to; i++) {
        // Runs from 0 toward 1 across the gap, and way * (1 - way) makes a thread sag: nothing at
        // the ends, most in the middle. There the lower thread hangs 10 down and the upper one
        // 5.5, rounded to 6. An empty gap never enters the loop, so nothing is divided by zero.
        // The lamp is drawn afterward and covers the threads.
        const way = (i - from) / (to - from);
        room.site.set(i, top + 3 + Math.round(40 * way * (1 - way)), mix('fog', 'ink', 0.3));
        room.site.set(i, top + 3 + Math.round(22 * way * (1 - way)), mix('fog', 'ink', 0.5));
      }
      cageLamp(room.site, x, top + 12, 'blush');
    }
  },
};

/** Here even steam finds it too hot to stay. */
export const molten: Style = {
  ...works,
  open: 0.8,
  // The machinery is painted first so that the slag comes on top of it. Both calls to slag span
  // the whole width of the frame, one 14 below its top and one 22 above its bottom.
  behind: current => {
    machinery({ near: 0.5, fires: 0, wheels: 0.6 })(current);
    const { x, y, width, height } = current.frame;
    slag(current.site, x, x + width, y + 14, 26);
    slag(current.site, x, x + width, y + height - 22, 22);
  },
  floor: laid(
    plates,
    ['ink', 'bark', mix('bark', 'rust', 0.6), 'rust', mix('rust', 'copper', 0.6), 'copper', 'amber'],
    {
      dark: 1.5,
      range: 2.4,
      warm: ['honey', 0.25],
    },
  ),
  wall: {
    ...foundryWall,
    surface: pipes({ ramp: ['ink', 'bark', 'wine', 'rust', 'copper', 'amber'], ring: ['rust', 'honey'] }),
    cap: ['honey', 'amber', 'coral', 'rust', 'bark'],
  },
};

/** A room that is built in one of these ways, and what it has of its own. */
export const like = (style: Style, dressing: Dressing = {}): Dressing => ({
  ...dressing,
  style: { ...style, ...dressing.style },
});

/** How dark it is where people look darkest. */
export const darkest = { deep: 0.66, half: 0.54 } as const;

/** Light at one place turns into dark at another, to the left or to the right of it. */
export const dusk =
  (bright: number, black: number) =>
  (x: number): number =>
    darkest.half * Math.max(0, Math.min(1, (x - bright) / (black - bright)));
