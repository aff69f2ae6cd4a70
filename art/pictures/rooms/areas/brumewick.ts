/*
 * Puts together two quarters, the town and the brothers' house with its kitchen closed, out of
 * tables and small painters. Outdoors there is one style, with its own ground, lights and
 * landmarks. Indoors each room hands its colors to a helper, which fills in the usual ones, makes
 * a style of them and lays it under whatever else the room asks for. What only one room has is
 * painted in its ground and furnish steps, with places written as fixed pixels of that room. These
 * places depend on each other in several rooms, so a thing is seldom moved alone.
 */
import { type Color, mix } from '#art/kit';
import { stuff } from '../../materials';
import { bowl, cup } from '../../props/household';
import { paintPane } from '../../props/houses';
import { chanceAt } from '../../sky';
import { starWindow } from '../decor';
import { bed, bookshelf, drawers, fern, longTable } from '../furniture';
import type { Spot } from '../light';
import type { Dressing, PaintThing, Quarter, Room, Style } from '../painter';
import { hedge, icicles, rime } from '../rime';
import type { Site } from '../site';
import { braidedRug, runner } from '../textiles';
import { belongings, gallery, house, smallest, smallRoom } from './brothers-house';
import { road } from './brumewick-road';
import { landmarks } from './brumewick-sights';
import { type HomeColors, home, woodenDoor } from './homes';

/** Where the houses of the town have their doors and their lit windows, from the left. */
const fronts: Readonly<Record<string, { doors: readonly number[]; panes: readonly number[] }>> = {
  iooSTownBonehouse: { doors: [90], panes: [35, 145] },
  iooSTownCapture: { doors: [55], panes: [] },
  iooSTownHouse: { doors: [70], panes: [36, 104] },
  iooSTownInnshop: { doors: [62, 142], panes: [33, 91, 183] },
  iooSTownMoopshop: { doors: [40], panes: [92] },
  iooSTownPolice: { doors: [70], panes: [36, 104] },
  iooSTownTomery: { doors: [70], panes: [36, 104] },
  iooSTownTorvashs: { doors: [70], panes: [36, 104] },
};

/** Lamp posts, lanterns, and whatever falls out of doors and windows. */
const lights = (room: Room): Spot[] => [
  ...room.shown('iooSLamp').map(([x, y]): Spot => ({ x, y, rx: 46, ry: 24, strength: 1 })),
  ...room.lanterns.map(([x, y]): Spot => ({ x, y, rx: 40, ry: 22, strength: 1 })),
  ...Object.entries(fronts).flatMap(([front, { doors, panes }]) =>
    room
      .shown(front)
      .flatMap(([x, y]): Spot[] => [
        ...doors.map(door => ({ x: x + door, y: y + 1, rx: 22, ry: 34, strength: 1 })),
        ...panes.map(pane => ({ x: x + pane, y: y + 1, rx: 24, ry: 14, strength: 0.6 })),
      ]),
  ),
];

/** Sledges leave by the same ways as everybody. */
function tracks({ site, floor, exits }: Room): void {
  for (const { area, way } of exits) {
    const across = way === 'left' || way === 'right';
    // The count is 0 at the inner edge of the exit's area: the 70 steps before it lie in the room,
    // the 24 from there on lead out.
    for (let out = -70; out < 24; out++) {
      // At most one pixel to either side, since 1.4 rounds to 1. Both tracks get the same bend and
      // so stay parallel.
      const bend = Math.round(Math.sin(out / 30 + 1) * 1.4);
      for (const side of [0.38, 0.52]) {
        // The cases turn the count round where needed, so that a growing count leads out of the
        // room in each of them. Where an exit is 40 broad, the tracks lie at 15 and 21.
        const [x, y] = across
          ? [way === 'left' ? area.x + area.width - out : area.x + out, area.y + Math.round(area.height * side) + bend]
          : [area.x + Math.round(area.width * side) + bend, way === 'up' ? area.y + area.height - out : area.y + out];
        // Eight steps share one value of out >> 3. In tracks that run sideways y hardly changes,
        // so whole pieces of them are missing; in those that run up or down y changes with each
        // step, and single pixels drop out. The floor is asked first, so nothing is drawn on the
        // walls.
        if (floor.has(x, y) && chanceAt(out >> 3, y, 6) > 0.24) site.tint(x, y, 'navy', 0.16);
      }
    }
  }
}

/**
 * The look outdoors, which the rooms further down replace with one made by inside. Its passages
 * paint nothing.
 */
const style: Style = {
  open: 0,
  things: landmarks,
  floor: rime,
  wall: { heights: [19, 17], surface: hedge, cap: [] },
  edge: {
    ramp: ['slate', 'iron', 'fog', 'mist', 'ice'],
    under: ['ink', 'pitch', 'slate', 'iron'],
    drop: [3, 3],
    block: 999,
  },
  passage: { own: false, paint: () => undefined },
  door: woodenDoor(['sand', 'clay', 'bark'], 'moss'),
  lamps: lights,
  // The tracks only tint what is already there, so they come after the icicles.
  ground: room => {
    icicles(room.site, room.floor);
    tracks(room);
  },
};

// Indoors everybody has painted the walls as they like.

const paper = (dark: Color, middle: Color, light: Color): readonly Color[] => [
  'ink',
  mix(dark, 'ink', 0.3),
  dark,
  mix(dark, middle, 0.6),
  middle,
  light,
];

/**
 * A room's colors come last and replace the usual ones key by key, each list as a whole. The
 * things follow after home, so this table is used even if home brings one of its own.
 */
const inside = (colors: Partial<HomeColors>): Style => ({
  ...home({
    paper: paper('clay', 'sand', 'cream'),
    print: ['leaf', 'moss'],
    panel: ['ink', 'bark', 'clay', mix('clay', 'sand', 0.5), 'sand', 'cream'],
    wood: ['sand', 'clay', 'bark'],
    mat: ['navy', 'cobalt', 'sky'],
    ...colors,
  }),
  things,
});

/**
 * Here y is the upper row of the board, and the bottles end on the row above it. Place and height
 * of the shelf decide the look of each bottle, so moving a shelf also changes what stands on it.
 */
const shelf = (site: Site, x: number, y: number, width: number, colors: readonly Color[]) => {
  site.box(x, y, width, 3, 'ink').box(x, y, width, 2, 'clay').box(x, y, width, 1, 'sand');
  for (let at = x + 3; at < x + width - 5; at += 7) {
    // Between 7 and 11 rows. The last number differs from the one for the color, so that height
    // and color do not go hand in hand.
    const high = 7 + Math.floor(chanceAt(at, y, 3) * 5);
    const color = colors[Math.floor(chanceAt(at, y, 4) * colors.length)];
    site
      .box(at - 1, y - high - 1, 6, high + 1, 'ink')
      .box(at, y - high, 4, high, color)
      .box(at, y - high, 1, high, mix(color, 'white', 0.5))
      .box(at + 1, y - high - 2, 2, 2, 'ink');
  }
};

const bottles: PaintThing = ({ site }, { x, y, width, height }) => {
  // The cabinet is 27 high and so ends 7 rows above the lower edge of its area. The highest bottle
  // takes 13 rows with its neck, which is just what the upper shelf has above it.
  const top = y + height - 34;
  site.box(x, top, width, 27, 'ink').box(x + 1, top + 1, width - 2, 25, 'bark');
  shelf(site, x + 2, top + 13, width - 4, ['jade', 'amber', 'cherry', 'violet', 'sky']);
  shelf(site, x + 2, top + 25, width - 4, ['honey', 'coral', 'leaf', 'cobalt', 'amber']);
};

/**
 * The place is the left edge and the first row below the barrel. The shadow is painted first, so
 * that the barrel stands on it.
 */
const barrel = (site: Site, x: number, y: number) => {
  site.shade([x + 10, y], 12, 3);
  site
    .box(x, y - 25, 19, 25, 'ink')
    .box(x + 1, y - 24, 17, 23, 'clay')
    .box(x + 1, y - 24, 4, 23, 'sand');
  for (const hoop of [20, 8]) site.box(x, y - hoop, 19, 3, 'ink').box(x + 1, y - hoop, 17, 2, 'iron');
  site
    .box(x + 2, y - 24, 15, 3, 'bark')
    .box(x + 8, y - 13, 3, 3, 'ink')
    .box(x + 9, y - 12, 2, 2, 'honey');
};

/**
 * The pane is painted straight onto the canvas, which starts at the corner of the frame, so the
 * frame is taken off the place in the room. The pane is always 16 high, starts 4 above the area
 * and ignores the area's height.
 */
const window: PaintThing = ({ site }, { x, y, width }) => {
  paintPane(site.canvas, { x: x - site.frame.x, y: y - 4 - site.frame.y, width, height: 16, curtain: 'coral' }, true);
};

/**
 * Makes a painter from two colors: the backs of the books also get a darker one and one halfway
 * between the two.
 */
const books =
  (color: Color, light: Color): PaintThing =>
  ({ site }, area) =>
    bookshelf(site, area, ['sand', 'clay', 'bark'], [color, mix(color, 'ink', 0.25), light, mix(color, light, 0.5)]);

/** With a hat, which is on the other side of the glass. */
const foggyFace = [
  '...####...',
  '...####...',
  '.########.',
  '..........',
  '.##....##.',
  '..........',
  '.#......#.',
  '..######..',
];

/**
 * This table is named in inside before it is set, which works because it is read only when a room
 * is built further down. The belongings come first, so a key below replaces one of theirs.
 */
const things: Readonly<Record<string, PaintThing>> = {
  ...belongings,
  s_torvashs_shelf: bottles,
  // Everything is placed from the corner that longTable returns, not from the area. Each shadow
  // comes right before its dish, or it would darken the dish as well.
  s_beddinng_table: ({ site }, area) => {
    const { x, y } = longTable(site, area, undefined, 'cream');
    // Breakfast, and the menu.
    site
      .shade([x + 9, y + 11], 6, 2, 'plum', 0.3)
      .put(cup('coral'), x + 4, y + 3)
      .shade([x + 17, y + 28], 10, 3, 'plum', 0.3)
      .put(bowl(stuff.teal, ['cream', 'honey']), x + 6, y + 17)
      .shade([x + 10, y + 47], 7, 2, 'plum', 0.3)
      .box(x + 3, y + 39, 12, 8, 'ink')
      .box(x + 4, y + 40, 10, 6, 'white')
      .box(x + 6, y + 42, 6, 1, 'cherry')
      .box(x + 6, y + 44, 4, 1, 'fog');
  },
  // It stands higher than a child can jump.
  s_redbook: ({ site }, { x, y: floor, height }) => {
    // The whole shelf is lifted 25 above its area. The book ends on the row above the board at any
    // height, since both are measured with it.
    const y = floor - 25;
    site
      .box(x, y + height - 3, 15, 2, 'ink')
      .box(x, y + height - 4, 15, 2, 'sand')
      .box(x + 4, y - 8, 7, height + 4, 'ink')
      .box(x + 5, y - 7, 5, height + 2, 'cherry')
      .box(x + 5, y - 5, 5, 1, 'honey')
      .box(x + 5, y - 7, 1, height + 2, 'coral');
  },
  // It is in the wall that nobody sees from inside: its sill, and its light on the boards. A finger has drawn on the glass.
  s_library_window: ({ site }, { x, y, width }) => {
    // Rows count upwards from the sill into the room. Every fourth one makes the light a pixel
    // narrower on both sides, and it fades from about 0.41 to 0.11. Two dark columns in every 23
    // and the dark row 12 are the shadow of the window's bars.
    for (let row = 1; row < 26; row++)
      for (let i = x + 3 + (row >> 2); i < x + width - 3 - (row >> 2); i++)
        if ((i - x) % 23 > 1 && row !== 12) site.tint(i, y - row, 'honey', 0.42 - row / 80);
    // The face takes columns 29 to 38 and rows 24 to 17, which is inside one pane of light: the
    // dark columns next to it are 24 and 46. Move it with the bars in mind.
    for (const [down, line] of foggyFace.entries())
      for (const [along, dot] of [...line].entries())
        if (dot === '#') site.tint(x + 29 + along, y - 24 + down, 'cream', 0.7);
    site
      .box(x - 2, y - 1, width + 4, 5, 'ink')
      .box(x - 1, y, width + 2, 3, 'sand')
      .box(x - 1, y, width + 2, 1, 'cream');
  },
  'innkeep sleep': ({ site }, area) =>
    bed(site, area, { frame: ['sand', 'clay'], cover: ['lilac', 'orchid', 'violet'] }, 2),
  bedbook: ({ site }, area) =>
    drawers(site, area, {
      tall: 24,
      rows: 2,
      top: (at, x, y) => at.box(x + 4, y - 4, 10, 4, 'ink').box(x + 5, y - 3, 8, 3, 'coral'),
    }),
};

/**
 * The room's own style lies over the one made from its colors, but only key by key: a wall given
 * there replaces the whole wall. That is why highRoom copies the wall first and changes nothing
 * but its heights.
 */
const room = (colors: Partial<HomeColors>, dressing: Dressing = {}): Dressing => ({
  ...dressing,
  style: { ...inside(colors), ...dressing.style },
});

/** The same with walls that are higher than usual. */
const highRoom = (height: number, colors: Partial<HomeColors>, dressing: Dressing): Dressing =>
  room(colors, { ...dressing, style: { wall: { ...inside(colors).wall, heights: [height, 0] } } });

/** What parts the cell from the way out: a sill from wall to wall, with holes for bars. Four of them have been filled. */
function cellSill({ floor, site }: Room): void {
  // The sill leans one pixel to the right every three rows, from x = 95 at y = 81. The range is
  // longer than needed; rows whose middle is not on the floor are skipped.
  for (let y = 56; y < 240; y++) {
    const x = Math.round(95 + (y - 81) / 3);
    if (!floor.has(x, y)) continue;
    site
      .box(x - 5, y, 11, 1, 'ink')
      .box(x - 4, y, 9, 1, 'slate')
      .set(x - 4, y, 'fog');
    // The holes are 5 rows long and 15 apart: they start at 66, 81, 96 and so on.
    if ((y + 9) % 15 < 5) site.box(x - 2, y, 5, 1, 'ink');
  }
  // The bars' shadows lie on the boards, away from the window.
  for (let bar = 0; bar < 4; bar++)
    for (let along = 5; along < 30; along++) {
      // A shadow starts at every second hole. That is 30 rows further down, and there the sill has
      // moved 30 / 3 = 10 to the right, so these numbers have to change with its slant. From there
      // it runs to the left and falls one row in two pixels.
      const [x, y] = [95 + bar * 10 - along, 82 + bar * 30 + (along >> 1)];
      for (let wide = 0; wide < 5; wide++) if (floor.has(x, y + wide)) site.tint(x, y + wide, 'ink', 0.3);
    }
}

/** Where the mouse next door lives, and its sign. */
function mouseInn({ site }: Room): void {
  // Half the width of each row from the top, which rounds the upper corners of the hole.
  for (const [row, half] of [3, 4, 5, 5, 5, 5, 5, 5, 5].entries()) site.box(238 - half, 51 + row, half * 2, 1, 'ink');
  for (const eye of [235, 239]) site.box(eye, 55, 2, 2, 'white');
  site
    .box(230, 38, 17, 9, 'ink')
    .box(231, 39, 15, 7, 'cream')
    .box(233, 41, 3, 1, 'cherry')
    .box(237, 41, 7, 1, 'cherry')
    .box(235, 43, 7, 1, 'cherry');
}

/** High up, and with bars: here he has had enough of them. What falls in lies on the boards. */
function cellWindow({ floor, site }: Room): void {
  const pane = { x: 164, y: 22, width: 34, height: 20 };
  // The window comes first, then the blue over its glass, and the bars last, so that they keep
  // their own colors.
  starWindow(site, pane, ['mist', 'fog', 'iron'], false);
  for (let x = pane.x; x < pane.x + pane.width; x++)
    for (let y = pane.y; y < pane.y + pane.height; y++) site.tint(x, y, 'sky', 0.3);
  for (let x = pane.x + 3; x < pane.x + pane.width; x += 7)
    site
      .box(x - 1, pane.y, 4, pane.height, 'ink')
      .box(x, pane.y, 2, pane.height, 'iron')
      .box(x, pane.y, 1, pane.height, 'mist');
  // The light moves one pixel to the left every four rows, 18 by the last one. Of nine columns
  // three stay dark, for the bars.
  for (let y = 112; y < 186; y++)
    for (let i = 0; i < 46; i++) {
      const x = pane.x - 6 + i - Math.round((y - 112) / 4);
      if (i % 9 > 2 && floor.has(x, y)) site.tint(x, y, 'ice', 0.26);
    }
}

/**
 * Returns a ground step that lays one rug at a fixed place, for rooms that need nothing else
 * there.
 */
const rug =
  (x: number, y: number, width: number, height: number, rings: readonly Color[]) =>
  ({ site }: Room) =>
    braidedRug(site, { x, y, width, height }, rings);

/**
 * Both quarters use this for the same house, so its walls look alike whether the kitchen is closed
 * or not.
 */
const brothersPaper = { paper: paper('navy', 'cobalt', 'sky'), print: ['bone', 'mist'] } as const;

/**
 * The rooms of the road come first, so an entry below with the same name would win. All of this is
 * built as soon as the module loads, so the constants it uses have to stand above it.
 */
const dressings: Readonly<Record<string, Dressing>> = {
  ...road,
  // Behind a counter there is floor, too, on which only its keeper stands.
  s_torvashs: room(
    {
      paper: paper('wine', 'cherry', 'coral'),
      print: ['copper', 'amber'],
      panel: ['ink', 'bark', 'clay', 'sand', 'cream', 'cream'],
    },
    {
      mend: floor => floor.mark({ x: 92, y: 47, width: 140, height: 57 }),
      ground: ({ site }) => runner(site, { x: 132, y: 204, width: 90, height: 20 }, ['honey', 'cherry', 'wine']),
    },
  ),
  s_backrooms: room(
    { paper: paper('bark', 'clay', 'sand') },
    {
      ground: rug(110, 146, 92, 36, ['wine', 'cherry', 'honey', 'cherry', 'wine']),
      furnish: current => {
        bottles(current, { x: 98, y: 76, width: 66, height: 30 });
        // A barrel is 19 wide, so the first one ends at 193 and leaves a gap of 3.
        for (const x of [174, 196]) barrel(current.site, x, 116);
      },
    },
  ),
  s_innterior: room(
    { paper: paper('navy', 'cobalt', 'sky'), print: ['sky', 'ice'] },
    {
      mend: floor => floor.mark({ x: 155, y: 69, width: 125, height: 49 }),
      ground: rug(110, 150, 110, 56, ['navy', 'cobalt', 'sky', 'white', 'cobalt', 'honey', 'cobalt']),
      furnish: ({ site }) => site.stand(fern(), 264, 117, 9),
    },
  ),
  s_beddinng: room({ paper: paper('violet', 'orchid', 'lilac'), print: ['lilac', 'white'] }),
  s_bonehouse: room(brothersPaper, house),
  s_osbrickroom: room(
    { paper: paper('cherry', 'coral', 'salmon'), print: ['honey', 'cream'] },
    { ground: rug(104, 120, 120, 60, ['cobalt', 'white', 'cobalt', 'honey', 'coral', 'honey']) },
  ),
  s_gribbroom: room({ paper: paper('bark', 'rust', 'copper'), print: ['amber', 'copper'] }, smallRoom),
  s_gribbcloset: room({ paper: paper('abyss', 'petrol', 'teal'), print: ['aqua', 'teal'] }, smallest),
  s_capture: room(
    { paper: paper('pitch', 'slate', 'iron'), print: ['iron', 'fog'] },
    {
      ground: room => {
        braidedRug(room.site, { x: 150, y: 120, width: 84, height: 44 }, ['navy', 'cobalt', 'white', 'cobalt', 'sky']);
        cellSill(room);
      },
      // The light of the window crosses the rug from the ground step and tints it, so the rug has
      // to be there first.
      furnish: room => {
        cellWindow(room);
        mouseInn(room);
      },
    },
  ),
  s_tomery: highRoom(
    60,
    { paper: paper('pine', 'moss', 'leaf'), print: ['leaf', 'lime'] },
    {
      ground: ({ site }) => runner(site, { x: 88, y: 130, width: 150, height: 34 }, ['honey', 'moss', 'pine']),
      // Shelves by color: purple, blue, yellow, pink, green.
      furnish: current => {
        // The order of the pairs is the order of the shelves from the left, 36 apart with a gap of
        // 4. The last one is narrower and ends at 211; its index is written out, so another pair
        // needs a look at that, too.
        for (const [index, [color, light]] of (
          [
            ['violet', 'lilac'],
            ['cobalt', 'sky'],
            ['amber', 'honey'],
            ['magenta', 'blush'],
            ['moss', 'lime'],
          ] as const
        ).entries())
          books(color, light)(current, { x: 45 + index * 36, y: 74, width: index === 4 ? 22 : 32, height: 10 });
        // A ladder. The rungs come before the two rails, which cover their ends.
        for (let y = 34; y < 90; y += 7) current.site.box(258, y, 15, 2, 'sand');
        for (const x of [257, 272]) current.site.box(x - 1, 29, 4, 63, 'ink').box(x, 30, 2, 61, 'clay');
        // It ends at 255, right beside the outline of the ladder.
        window(current, { x: 229, y: 42, width: 26, height: 20 });
      },
    },
  ),
};

/**
 * The quarter below copies this one and replaces the table of dressings as a whole, so there only
 * s_bonehouse has an entry.
 */
export const brumewick: Quarter = {
  style,
  dressings,
  doors: ['innkeep leave', 'beddoor', 'balcony', 'osbrroom', 'gribbdoor', 'exit'],
};

/** The brothers' house while nobody is in its kitchen. */
export const closedKitchen: Quarter = {
  ...brumewick,
  dressings: { s_bonehouse: room(brothersPaper, gallery) },
};
