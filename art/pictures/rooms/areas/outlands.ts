/*
 * Paints and lights the rooms of one quarter: a base style holds floor, walls, lamps and things,
 * and a table keyed by room overrides parts of it and adds ground, furnishings or lights. Helpers
 * that make a lamp and those that make its light both work out their places from the same function
 * or list, so that glow and object agree. Most painting goes through the room's site in room
 * coordinates; where a function draws straight on the canvas, the frame's offset is subtracted
 * first. Later strokes cover earlier ones, so outlines come before fills and backgrounds before
 * what stands on them.
 */
import { Canvas, type Color, mix, random, toneOf } from '#art/kit';
import { foldedBlanket, ivy, jarLamp, kettle, pottedPlant } from '../../props/household';
import { drawHouse } from '../../props/houses';
import { chanceAt, clouds, drawIsle, drawLampLine } from '../../sky';
import { drawDrone } from '../../ui/story/drone';
import {
  archway,
  board,
  bollard,
  cables,
  chalkArrow,
  farRafts,
  gapsOf,
  pennants,
  placesOn,
  rimOf,
  roots,
  starWindow,
  terminal,
} from '../decor';
import { laid, rows, slabs } from '../floors';
import type { Spot } from '../light';
import type { Dressing, PaintThing, Quarter, Room, Style } from '../painter';
import type { Area } from '../region';
import { drifts } from '../rime';
import type { Site } from '../site';
import { besideHeads, stones } from '../surfaces';
import { gangway } from '../ways';
import { treetops } from './brumewick-forest';
import { home, morvenaRooms } from './homes';
import { constellation, greatClock, greatDish, greatKettle, keptSeats } from './outlands-landmarks';
import {
  breath,
  broom,
  chalk,
  danceFloor,
  footstool,
  frieze,
  heartDoor,
  idleTerminal,
  lookout,
  loudspeaker,
  meadow,
  medals,
  mouseHole,
  needles,
  paperShips,
  ribbons,
  safetyNet,
  scarfOn,
  shrines,
  sidewaysStairs,
  sweptPath,
  vegetables,
} from './outlands-sights';

const frame = ['amber', 'copper', 'rust'] as const;
const flags = ['salmon', 'honey', 'mint', 'lilac'] as const;

/** The nearest place on a wall for what is so wide that it would seem to grow out of a head from farther away, too. */
const besideTalkers = ({ heads }: Room, x: number) => besideHeads(x, heads, 26);

/** Jar lamps hang on every free wall. */
const jars = (room: Room) => placesOn(room, 92).map(place => ({ ...place, x: besideTalkers(room, place.x) }));
/**
 * The length of the cord is shared by jar, which draws it, and by the lamps of the style, which
 * light the same spot; a second number in either place would part the glow from its jar.
 */
const cord = 12;

function jar({ site }: Room, x: number, top: number): void {
  // The cord fills the rows from top + 1 to top + 12. The jar is put afterwards from top + 12 on,
  // so it covers the last of them and no gap shows.
  for (let up = 1; up <= cord; up++) site.set(x, top + cord - up + 1, 'ink');
  // The halo lies 8 below the end of the cord. With a wall top at 60 that is 80, the very height
  // that the wall light in style.lamps gets.
  site.put(jarLamp(), x - 4, top + cord).halo([x, top + cord + 8], 13, 'aqua', { strength: 0.2, rings: 2 });
}

/**
 * Fills each stretch of wall around its jar: first something along the wall, then the jar over it,
 * then what stands or grows on top. All choices come in turn from one generator named after the
 * room's key, so a draw added or left out in the middle changes what follows in that room, and
 * only there.
 */
function adorn(room: Room): void {
  const { site, key } = room;
  const chance = random(`walls ${key}`);
  for (const { x, from, to, face } of jars(room)) {
    const top = face.base - face.height;
    // Flags stand in the list twice, so an even pick gives them two chances in five. An arrow
    // needs a stretch of more than 60 and a place 22 to the right of the jar that besideTalkers
    // leaves where it is; if either fails, only the jar hangs there.
    const kind = chance.pick(['flags', 'flags', 'cables', 'roots', 'arrow']);
    if (kind === 'flags') {
      // Two strings meet at the jar, one from each end of the stretch, so the lamp seems to hold
      // them up. They needn't be of one length, as x may have been moved away from a head while
      // from and to stay.
      pennants(site, from, x, top + 3, flags);
      pennants(site, x, to, top + 3, flags);
    } else if (kind === 'cables') cables(site, from, to, top + 7);
    else if (kind === 'roots') roots(site, from, to, top, `${key}${x}`);
    else if (to - from > 60 && besideTalkers(room, x + 22) === x + 22) chalkArrow(site, x + 22, top + 22, 1);
    jar(room, x, top);
    // Somebody keeps things on top of the walls.
    const cap = top - 6;
    const thing = chance();
    // A draw under 0.16 that finds less than 28 free on the right isn't lost: it falls through to
    // the next test, being under 0.4 as well, and puts a plant on the left if there is room. So
    // 0.1 means a kettle on a wide stretch, but a plant where the right side is tight.
    if (thing < 0.16 && x + 28 < to) site.put(kettle(), x + 8, cap - 15);
    else if (thing < 0.4 && x - 20 > from) site.put(pottedPlant(), x - 20, cap - 12);
    if (chance.chance(0.4)) site.put(ivy(12 + chance.int(0, 5) * 3, chance.int(3, 6), x), from + 4, cap + 1);
  }
}

/** A window on the stars, and what has been left on its glass or beside it. */
const windowOf =
  (trace?: (site: Site, x: number, y: number) => unknown, planet = true): PaintThing =>
  ({ site }, { x, y, width, height }) => {
    // Counted up from the foot of the thing: the glass starts 30 above it and is 22 high, which
    // leaves 8 below. The trace gets the same corner, so its offsets count from the top left of
    // the glass.
    starWindow(site, { x, y: y + height - 30, width, height: 22 }, frame, planet);
    trace?.(site, x, y + height - 30);
  };

/** A cloth, in case a star needs wiping. */
const cloth = (site: Site, x: number, y: number) =>
  site
    .box(x - 12, y + 2, 2, 2, 'honey')
    .box(x - 16, y + 4, 9, 13, 'ink')
    .box(x - 15, y + 5, 7, 11, 'salmon')
    .box(x - 15, y + 8, 7, 2, 'white')
    .box(x - 12, y + 5, 1, 11, 'coral');

/** Where elbows have been put for a hundred years. */
const wornSill = (site: Site, x: number, y: number) => {
  // The glass is 22 high, so 24 down lies under it, on the sill. The last elbow reaches from 112
  // to 121, so the window has to be at least that wide.
  for (const elbow of [20, 34, 74, 88, 112])
    site.box(x + elbow, y + 24, 9, 2, 'cream').box(x + elbow + 1, y + 25, 7, 1, 'honey');
};

/** Far out, the window in which one stood before. */
const lastWindow = (site: Site, x: number, y: number) =>
  site
    .box(x + 25, y + 7, 23, 9, 'plum')
    .box(x + 25, y + 6, 23, 1, 'copper')
    .box(x + 28, y + 9, 17, 4, 'honey')
    .box(x + 33, y + 9, 1, 4, 'rust')
    .box(x + 39, y + 9, 1, 4, 'rust');

/** Signs say it with pictures: whoever lands here may not have learned to read. */
const sign =
  (picture: (site: Site, x: number, y: number) => void, extra = 0): PaintThing =>
  ({ site }, { x, y, width, height }) =>
    board(site, { x: x + 2 - extra, y: y + height - 30, width: width - 4 + 2 * extra, height: 20 }, picture);

/** Morvena explains something before this sign. It is wider than she is, and only the arrow is hidden by her head. */
const lesson = (from: (site: Site, x: number, y: number) => void, to: typeof from): PaintThing =>
  sign((site, x, y) => {
    // The 12 given to sign makes the board 24 wider than a plain one, 12 on each side. That is
    // what makes room for two pictures, each 22 away from the middle.
    from(site, x - 22, y);
    for (let k = -5; k < 5; k++) site.set(x + k, y + 5, 'cream');
    // The shaft ends at x + 4. The two steps of the head go back to x + 3 and x + 2 while they
    // spread one and two rows up and down, so the arrow points right, from the first picture to
    // the second.
    for (const k of [1, 2]) site.set(x + 4 - k, y + 5 - k, 'cream').set(x + 4 - k, y + 5 + k, 'cream');
    to(site, x + 22, y);
  }, 12);

/**
 * As in the pictures after it, ink is laid first and the colors over it, one pixel further in;
 * what is left of the ink is the outline. Turned round, the ink would cover everything.
 */
const somebody = (site: Site, x: number, y: number) =>
  site
    .box(x - 3, y - 6, 6, 12, 'ink')
    .box(x - 2, y - 5, 4, 4, 'petrol')
    .box(x - 2, y - 1, 4, 6, 'coral');
/**
 * The light is 13 high and starts one row below the top of the ink, so it reaches the lowest row:
 * there is no line at the threshold, and the door reads as open.
 */
const openDoor = (site: Site, x: number, y: number) =>
  site.box(x - 5, y - 7, 10, 14, 'ink').box(x - 4, y - 6, 8, 13, 'honey');
const button = (site: Site, x: number, y: number) =>
  site.box(x - 4, y - 3, 8, 6, 'ink').box(x - 3, y - 2, 6, 3, 'aqua');
const gate = (site: Site, x: number, y: number) => site.box(x - 4, y - 5, 2, 10, 'ink').box(x + 2, y - 5, 2, 10, 'ink');
const help = (site: Site, x: number, y: number) => {
  site
    .box(x - 10, y - 4, 8, 8, 'ink')
    .box(x - 9, y - 3, 6, 6, 'salmon')
    .box(x - 7, y - 5, 2, 2, 'cream');
  site
    .box(x + 2, y, 9, 2, 'cream')
    .box(x + 2, y - 4, 2, 4, 'cream')
    .box(x + 5, y - 5, 2, 5, 'cream')
    .box(x + 8, y - 4, 2, 4, 'cream');
};
const pads = (site: Site, x: number, y: number) => {
  // A cross, and two feet.
  site.box(x - 14, y - 5, 13, 10, 'ink').box(x - 13, y - 4, 11, 8, 'rust');
  // One stroke runs right from x - 11 and the other left from x - 6, both downward through six
  // rows. Together they fill the columns from x - 11 to x - 5, which leaves two of rust on either
  // side.
  for (let k = 0; k < 6; k++) site.box(x - 11 + k, y - 3 + k, 2, 1, 'cream').box(x - 6 - k, y - 3 + k, 2, 1, 'cream');
  site.box(x + 1, y - 5, 13, 10, 'ink').box(x + 2, y - 4, 11, 8, 'leaf');
  for (const [foot, up] of [
    [4, 0],
    [8, -1],
  ] as const)
    site.box(x + foot, y - 2 + up, 3, 3, 'white').box(x + foot, y + 2 + up, 3, 1, 'white');
};

/** Planks between rails lead out of every room. */
export const wayOut: Parameters<typeof gangway>[0] = {
  planks: ['bark', 'clay'],
  rail: ['copper', 'rust'],
  // Not of the color of the child's hair, which is often seen before it.
  mat: ['plum', 'violet', 'aqua'],
};

/**
 * The base for the whole quarter. Dressings that change only the heights or the surface of the
 * wall spread style.wall first: wall is an object of its own, and the new one has to carry the
 * surface, courses and cap along.
 */
const style: Style = {
  open: 0.62,
  floor: laid(slabs(20), ['plum', 'bark', 'clay', 'sand', 'cream'], { dark: 1.2, range: 1.75 }),
  wall: {
    heights: [40, 24],
    surface: stones({
      ramp: ['ink', 'plum', mix(mix('plum', 'fog', 0.35), 'petrol', 0.25), mix('plum', 'aqua', 0.62)],
      courses: [7, 8, 8, 8, 9],
      dark: 0.95,
      range: 0.95,
    }),
    cap: ['amber', 'copper', 'copper', 'rust', 'rust', 'bark'],
  },
  edge: {
    ramp: ['pitch', 'plum', 'rust', 'copper', 'amber'],
    under: ['ink', 'pitch', 'plum', mix('plum', 'fog', 0.35)],
    drop: [12, 16],
    block: 12,
  },
  passage: gangway({ ...wayOut, lamp: 'aqua' }),
  behind: farRafts,
  // Two lights for each jar: a wide pool on the floor, 32 below the foot of the wall, and a small
  // strong one on the wall at the jar itself. For a face with base 100 and height 40 they lie at
  // 132 and 80. The places come from jars, as they do in adorn, so move lamps there and not here.
  lamps: room =>
    jars(room).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 32, rx: 100, ry: 62, strength: 0.6 },
      { x, y: base - height + cord + 8, rx: 36, ry: 30, strength: 1.1, wall: true },
    ]),
  adorn,
  door: ({ site }, area) =>
    archway(site, area, {
      frame,
      floor: ['bark', 'clay', 'sand', 'cream'],
      wall: ['plum', 'wine', 'rust'],
      // Not behind the caretaker, who says goodbye at the left.
      lamp: 0.85,
      stands: true,
    }),
  things: {
    _view: windowOf(),
    w_tutorial_view: windowOf(cloth),
    w_tadrook_view: windowOf((site, x, y) => breath(site, { x, y, width: 19, height: 22 })),
    w_puzzle1_view: windowOf(wornSill),
    w_puzzle3_view: windowOf(lastWindow, false),
    w_pacing_view: windowOf((site, x, y) =>
      breath(site, { x: x + 62, y, width: 17, height: 22 }, [
        '.#...#.',
        '.#...#.',
        '.......',
        '......#',
        '#....#.',
        '.####..',
      ]),
    ),
    w_lobby1: lesson(somebody, openDoor),
    w_tutorial1: lesson(button, gate),
    w_candy: sign(help),
    w_puzzle2: sign(pads),
    w_puzzle4: sign(pads),
    terminal: ({ site }, { x, y }) => terminal(site, x, y - 28),
    mouse: mouseHole,
    w_footstool: footstool,
    'danger_puzzle terminal': ({ site }, { x, y }) => terminal(site, x + 1, y - 30),
  },
};

/**
 * Made once and shared by the rooms of morvenaRooms. In the table below each dressing is spread
 * after it, so one that brings its own style replaces this one whole; the two aren't merged.
 */
const morvena = home();

/** Only lamps hang there: the room has something else to show. */
const jarsOnly = (room: Room): void => {
  // The places are those of adorn, so the lights in style.lamps fit here too and needn't be
  // replaced along with it.
  for (const { x, face } of jars(room)) jar(room, x, face.base - face.height);
};

/** A lamp stands between two pads, not on one. */
const lampsAlong = (room: Room, every: number) => rimOf(room, every, room.shown('iooOQuantumpad'));

/** Where no wall is, lamps stand along the rim. */
const rimLamps = (every = 100, hang = adorn): Partial<Style> => ({
  // Keeps the jar lights of the base style and adds one for each post. The same spacing goes to
  // lampsAlong here and in adorn below, which is why both are made by one call: a different number
  // in either would light bare ground.
  lamps: room => [
    ...style.lamps!(room),
    ...lampsAlong(room, every).map(([x, y]): Spot => ({ x, y, rx: 74, ry: 56, strength: 0.42 })),
  ],
  adorn: room => {
    // What hangs on the wall comes first, so that a post standing before it is drawn over it.
    hang(room);
    for (const place of lampsAlong(room, every)) bollard(room, place);
  },
});

/** Behind the caretaker's house nobody has hung anything up. */
const bare: Partial<Style> = {
  lamps: room =>
    placesOn(room, 180, 24).flatMap(({ x, face: { base } }) => [{ x, y: base + 24, rx: 90, ry: 50, strength: 0.4 }]),
  adorn: room => {
    for (const face of room.faces)
      for (const { from, to } of gapsOf(room, face)) {
        // Gaps under 30 stay empty. Roots also need a face higher than 30: of the heights 40 and
        // 24 in the base style, the first gets them and the second only cables.
        if (to - from < 30) continue;
        const top = face.base - face.height;
        cables(room.site, from, to, top + 6);
        if (face.height > 30) roots(room.site, from, to, top, room.key);
      }
  },
};

const grass: readonly Color[] = ['pine', 'moss', mix('moss', 'leaf', 0.5), 'leaf'];

/** A round lawn, its blades longer at the rim. */
function lawn({ site, floor }: Room, x: number, y: number, rx: number, ry: number, greens = grass): void {
  // This compares the array itself, not its colors. Whoever passes other greens, as w_exit does
  // for its withered lawn, gets no flowers, and an equal copy of grass would get none either.
  const flowers: readonly Color[] = greens === grass ? ['cream', 'honey', 'cream', 'salmon'] : [];
  // The loops go out to twice the radii because the blades and the clouds push the edge past them;
  // with loops that ended at the radii, the lawn would be cut off straight at its sides.
  for (let j = -ry * 2; j <= ry * 2; j++)
    for (let i = -rx * 2; i <= rx * 2; i++) {
      const [px, py] = [x + i, y + j];
      if (!floor.has(px, py)) continue;
      // Depends on the column but not on the row, so a whole column shares one length. That is
      // what makes upright blades at the edge instead of speckles.
      const blade = chanceAt(i, 0, x) * 4;
      // The row is pulled towards the middle before the distance is taken, so long blades reach
      // beyond the oval. Ten rows above the middle, a blade of 3 counts as eight rows away; ten
      // rows below it, the same blade counts as 8.2. Blades under 1 draw the upper edge in a
      // little.
      const far = Math.hypot(i / rx, (j + (j < 0 ? blade - 1 : -blade * 0.6)) / ry);
      // Dents and bulges in the outline. A cloud value of 0.9 adds 0.2, so a pixel at 0.85 ends at
      // 1.05 and stays bare; a value of 0.1 takes 0.2 away and lets grass grow further out.
      const out = far + (clouds(px / 19, py / 13, 6) - 0.5) * 0.5;
      const tuft = chanceAt(px >> 1, py >> 2, 4);
      // It has found the joints between the slabs, too.
      const isJoint = px % 20 < 2 || py % 20 < 2;
      // The tone rises from 0 at the edge to 2.2 in the middle, and a tuft, shared by a block of 2
      // by 4 pixels, lifts it by 0.8 or lowers it by 0.5. Past the edge only joints still carry
      // grass, out to somewhere between 1.04 and 1.26. The 20 in isJoint has to stay the number
      // given to slabs in the style, or the grass would leave the joints.
      if (out < 1) site.set(px, py, toneOf(greens, (1 - out) * 2.2 + (tuft > 0.8 ? 0.8 : tuft < 0.2 ? -0.5 : 0), 2));
      else if (isJoint && out < 1.04 + tuft * 0.22) site.set(px, py, greens[tuft > 0.5 ? 1 : 0]);
    }
  // The list is taken twice, which makes eight flowers, or none when it is empty. A turn of 2.4 is
  // close to the golden angle, so they spread round the lawn without forming spokes. At no more
  // than 0.72 of the radius they keep inside the ragged edge. The floor isn't asked here, so the
  // middle of a lawn has to lie on floor.
  for (const [index, color] of [...flowers, ...flowers].entries()) {
    const [angle, away] = [index * 2.4, 0.3 + chanceAt(index, x, 8) * 0.42];
    const [px, py] = [Math.round(x + Math.cos(angle) * rx * away), Math.round(y + Math.sin(angle) * ry * away)];
    site
      .box(px - 1, py, 3, 1, color)
      .box(px, py - 1, 1, 3, color)
      .set(px, py, 'amber');
  }
}

/** A raft so near that one could call across. Whoever lives there has hung lamps between them and this one. */
function neighbors({ site }: Room): void {
  // This frame is the offset of the canvas and hides the color list of the same name above. The
  // site's own methods take room coordinates; only the lamp line, which is drawn straight on the
  // canvas, needs the offset subtracted.
  const { canvas, frame } = site;
  const [left, deck, width] = [224, 276, 96];
  for (let down = 0; down < 34; down++) {
    // The underside narrows slowly at first and then faster, and every four rows share one ragged
    // step. Halfway down, at row 17, it is drawn in by 17 on each side before that step, which
    // leaves 62 of the 96.
    const aside = Math.round(((down / 34) ** 1.5 * width) / 2 + chanceAt(down >> 2, 1, 6) * 3);
    // The order of the tests matters: row 0 is divisible by 9 too, but belongs to the copper edge.
    // Under the edge, every ninth row is a dark seam, and the rest darkens on the way down.
    const tone = down < 2 ? 'copper' : down === 2 || down % 9 === 0 ? 'ink' : mix('plum', 'ink', down / 60);
    site.box(left + aside, deck + down, width - 2 * aside, 1, tone);
  }
  // Inside this function the name hides the imported home, which makes a style and not a house.
  const home = drawHouse({
    size: [72, 62],
    wall: 28,
    roof: 26,
    ridge: 12,
    shape: 'dome',
    rime: false,
    boards: ['ink', 'bark', mix('bark', 'clay', 0.6), 'clay', mix('clay', 'sand', 0.6), 'cream'],
    tiles: ['ink', 'plum', 'wine', mix('wine', 'cherry', 0.5), 'cherry', 'coral'],
    panes: [{ x: 44, curtain: 'mint' }],
    door: { x: 16, color: 'moss' },
  });
  // A quarter of ink sets the house back from what stands in the room. It is 72 wide on a deck of
  // 96, hence the 12 at the left, and its height is subtracted so that its foot stands on the
  // deck.
  site.put(
    home.each(value => mix(value, 'ink', 0.25)),
    left + 12,
    deck - home.height,
  );
  drawLampLine(canvas, [184 - frame.x, 150 - frame.y], [left + 16 - frame.x, deck - 44 - frame.y], {
    sag: 8,
    every: 10,
  });
}

const soot = mix('ink', 'bark', 0.5);

/** Burnt ground behind whatever fell: a wedge with a ragged edge, blackest where it came to rest. */
function scorch({ site, floor }: Room, [x0, y0]: readonly [number, number], [x1, y1]: readonly [number, number]): void {
  // The direction is scaled to length 1, so that along and aside below are plain pixels. Two equal
  // points give no direction: the divisions yield NaN, each comparison with it fails, and nothing
  // is tinted.
  const length = Math.hypot(x1 - x0, y1 - y0);
  const [u, v] = [(x1 - x0) / length, (y1 - y0) / length];
  // The margin of 20 covers the widest half, 1 + 13 + 3 = 17. The columns take the two points in
  // either order, but the rows don't: the first point has to be the upper one.
  for (let y = y0 - 20; y < y1 + 20; y++)
    for (let x = Math.min(x0, x1) - 20; x < Math.max(x0, x1) + 20; x++) {
      const along = (x - x0) * u + (y - y0) * v;
      const aside = Math.abs((x - x0) * v - (y - y0) * u);
      const way = along / length;
      if (way < 0 || way > 1 || !floor.has(x, y)) continue;
      const ragged = chanceAt(Math.floor(along / 3), aside > 0 ? 1 : 2, 8) * 3;
      // Half the width at this spot, growing from 1 to 14, with up to 3 more that change every
      // three pixels along the way. In the middle that is 7.5 and more; the inner 45 percent, some
      // 3.4 pixels, get the strong tint and the rest the weak one.
      const half = 1 + way * 13 + ragged;
      if (aside < half * 0.45) site.tint(x, y, soot, 0.5);
      else if (aside < half) site.tint(x, y, soot, 0.26);
    }
}

/** It leans with the draught, and thins out in three flat steps. */
function smoke(site: Site, x: number, y: number): void {
  const puffs = [
    [0, 0, 3],
    [2, 6, 4],
    [5, 13, 5],
    [3, 21, 6],
    [-2, 29, 6],
    [-3, 38, 7],
    [-8, 47, 6],
    [-14, 54, 5],
  ] as const;
  // Rows count downward, so the smoke rises into negative ones and a puff has its middle where j +
  // up is zero. The ranges just hold all puffs: the highest ends at 59 up and 19 to the left. A
  // puff added outside them would be cut off.
  for (let j = -60; j < 4; j++)
    for (let i = -22; i < 14; i++) {
      // The puffs are taken as one shape and each pixel is blended once. Blended puff by puff, the
      // smoke would be thicker wherever two of them overlap.
      if (!puffs.some(([aside, up, radius]) => Math.hypot(i - aside, j + up) <= radius + 0.3)) continue;
      // Looks 1.4 to the right and down: if no puff is there, the pixel lies on the lower right
      // rim and gets iron. In the lowest puff that holds for the pixel 2 right and 2 down from its
      // middle, but not for the one 2 left and 2 up.
      const isRim = !puffs.some(([aside, up, radius]) => Math.hypot(i - aside + 1.4, j + up + 1.4) <= radius);
      const thick = j > -18 ? 0.62 : j > -38 ? 0.46 : 0.3;
      site.canvas.blend(x + i - site.frame.x, y + j - site.frame.y, isRim ? 'iron' : 'fog', thick);
    }
}

/** The drone that brought the player: cracked, tilted, one lamp still on. */
function wreck(room: Room): void {
  const { site, floor } = room;
  const [x, y] = [262, 262];
  const drone = drawDrone({ open: true });
  const tilted = new Canvas(drone.width + 6, drone.height + 16);
  // Tilts the drone by moving whole columns instead of turning it, so its pixels stay sharp. The
  // first column is set down by 14 and the one at 50 by 3; the 16 extra rows hold the lowest. A
  // drone wider than about 66 would begin to stick out at the top.
  for (let i = 0; i < drone.width; i++) tilted.put(drone.crop(i, 0, 1, drone.height), i + 2, Math.round(14 - i * 0.22));
  for (const [i, j] of [
    [28, 20],
    [29, 22],
    [27, 24],
    [30, 26],
    [28, 28],
    [31, 30],
    [20, 12],
    [22, 13],
  ] as const)
    tilted.set(i, j + 4, 'ink').set(i + 1, j + 4, 'ink');
  site.shade([x + 12, y + 2], 26, 7, 'ink', 0.45);
  // Drawn before the drone, so that the hull hides where the smoke begins and it seems to come
  // from inside.
  smoke(site, x + 17, y - 30);
  site.put(tilted, x - 12, y - 38).halo([x + 12, y - 18], 22, 'honey', { strength: 0.3, rings: 3 });
  // A piece is drawn only where its point has floor, so none hangs in the air beside the hole that
  // mend leaves in this room.
  for (const [i, j, color] of [
    [-26, 6, 'copper'],
    [-34, -5, 'iron'],
    [-20, 14, 'rust'],
    [-44, 10, 'fog'],
    [-16, -22, 'copper'],
  ] as const)
    if (floor.has(x + i, y + j)) site.box(x + i - 1, y + j - 1, 5, 4, 'ink').box(x + i, y + j, 3, 2, color);
}

/** Stone, an old name, and flowers that somebody keeps fresh. */
const coffin: PaintThing = ({ site }, { x, y, width, height }) => {
  const top = y + height - 34;
  site.shade([x + width / 2 + 2, y + height], width / 2 + 5, 5, 'ink', 0.4);
  site
    .box(x - 1, top, width + 2, 34, 'ink')
    .box(x, top + 15, width, 18, 'slate')
    .box(x, top + 15, width, 1, 'iron')
    .box(x, top + 27, width, 1, 'pitch');
  site
    .box(x - 3, top - 1, width + 6, 16, 'ink')
    .box(x - 2, top, width + 4, 14, 'iron')
    .box(x - 2, top, width + 4, 1, 'mist')
    .box(x - 2, top + 12, width + 4, 2, 'slate');
  // Panels 8 wide, one every 14. The limit of width - 8 keeps the last one inside: at a width of
  // 60 they start at 10, 24 and 38, and 52 is already too far.
  for (let i = 10; i < width - 8; i += 14)
    site.box(x + i, top + 18, 8, 7, 'pitch').box(x + i + 1, top + 19, 6, 5, 'slate');
  // The shift keeps the middle on a whole pixel for odd widths as well. The heart begins 5 to the
  // left of it and the diary ends at x + 31, so on a coffin narrower than 74 the two would touch.
  const heart = x + (width >> 1);
  site
    .box(heart - 5, top + 4, 4, 3, 'aqua')
    .box(heart + 1, top + 4, 4, 3, 'aqua')
    .box(heart - 5, top + 6, 10, 2, 'aqua')
    .box(heart - 3, top + 8, 6, 1, 'aqua')
    .box(heart - 1, top + 9, 2, 1, 'aqua');
  // Two flowers are counted from the left end and two from the right, so they stay at the ends
  // whatever the width.
  for (const [i, j] of [
    [8, 4],
    [15, 7],
    [width - 14, 5],
    [width - 8, 8],
  ] as const)
    site
      .box(x + i - 1, top + j, 5, 3, 'honey')
      .box(x + i, top + j - 1, 3, 5, 'honey')
      .box(x + i, top + j, 3, 3, 'cream')
      .set(x + i + 1, top + j + 1, 'amber');
  // A child's diary lies among them.
  site
    .box(x + 21, top + 2, 11, 10, 'ink')
    .box(x + 22, top + 3, 9, 7, 'teal')
    .box(x + 22, top + 3, 2, 7, 'petrol')
    .box(x + 26, top + 5, 3, 2, 'honey')
    .box(x + 23, top + 10, 8, 1, 'cream');
  site
    .halo([x + 13, top + 5], 16, 'honey', { strength: 0.22, rings: 2 })
    .halo([x + width - 10, top + 6], 16, 'honey', { strength: 0.22, rings: 2 });
};

/** Where candles burn on the way to the coffin. */
const vigil = [250, 340, 430] as const;

/** A hollow in the wall, and in it a candle that somebody has just changed. */
const candleNiche = ({ site, faces }: Room, x: number): void => {
  const face = faces.find(({ from, to }) => from <= x && x < to);
  // Without a wall at x the foot falls back to 154. The wall lights of w_coffin lie at a fixed
  // 142, which is the top of the flame's body when the base is 160; on another base they would
  // have to move with it.
  const foot = (face?.base ?? 160) - 6;
  site
    .box(x - 7, foot - 15, 14, 16, 'ink')
    .box(x - 5, foot - 17, 10, 2, 'ink')
    .box(x - 6, foot - 14, 12, 14, mix('wine', 'ink', 0.3))
    .box(x - 4, foot - 16, 8, 2, mix('wine', 'ink', 0.3))
    .box(x - 8, foot, 16, 3, 'ink')
    .box(x - 7, foot, 14, 1, 'sand')
    .box(x - 2, foot - 7, 4, 7, 'cream')
    .box(x + 1, foot - 7, 1, 7, 'sand')
    .box(x - 4, foot - 1, 8, 1, 'cream')
    .box(x - 1, foot - 12, 2, 4, 'honey')
    .set(x, foot - 13, 'amber')
    .set(x - 1, foot - 9, 'white')
    .halo([x, foot - 10], 20, 'honey', { strength: 0.34, rings: 3 });
};

/** What two children have drawn there, one of them with horns: what grows, themselves, and a heart. */
const drawings = [
  { x: 217, color: 'mint', rows: ['.#.#.', '#####', '.###.', '#####', '.#.#.', '..#..', '#.#..', '.##..', '..#..'] },
  {
    x: 295,
    color: 'honey',
    rows: [
      '#...#.......',
      '.###....###.',
      '#####..#####',
      '#####..#####',
      '.###....###.',
      '..#......#..',
      '.##########.',
      '..#......#..',
      '.###....###.',
      '#####..#####',
      '.#.#....#.#.',
    ],
  },
  { x: 385, color: 'salmon', rows: ['.##.##.', '#######', '#######', '.#####.', '..###..', '...#...'] },
] as const;

/** From here one sees the other rafts better than from anywhere. */
function nearRafts(room: Room): void {
  const { frame, site } = room;
  // The far rafts fill the strip first, then the near ones are drawn over them. Those go straight
  // on the canvas, hence the frame is subtracted there and not here.
  farRafts(room, { x: 60, y: 0, width: 430, height: 100 });
  for (const [x, y, houses] of [
    [98, 58, ['tree', 'dome']],
    [226, 74, ['gable', 'tree']],
    [318, 40, ['tower']],
    [402, 82, ['tree', 'kettle', 'tree']],
    [462, 36, ['dome']],
  ] as const)
    drawIsle(site.canvas, x - frame.x, y - frame.y, houses, 0.95);
}

/** Ivy has come over the wall, and the small flowers from the coffin with it. */
function flowering({ site, faces, key }: Room): void {
  const chance = random(`flowers ${key}`);
  for (const { base, from, height, to } of faces)
    for (let x = from + 6; x + 20 < to; x += chance.int(30, 52)) {
      const [width, length] = [14 + chance.int(0, 4) * 3, chance.int(4, 9)];
      const top = base - height - 5;
      site.put(ivy(width, length, x), x, top);
      // Two flowers to each piece of ivy, at a quarter and at four fifths of its width: at a width
      // of 20 they sit 5 and 16 from its left end. They come after the ivy, which would otherwise
      // cover them.
      for (const i of [0.25, 0.8]) {
        const [left, y] = [Math.round(x + width * i), top + chance.int(3, 7)];
        site.box(left, y, 2, 2, 'cream').halo([left + 1, y + 1], 8, 'honey', { strength: 0.3, rings: 2 });
      }
    }
}

/** The caretaker's house: round like a kettle, and always somebody up. */
const cottage = () =>
  drawHouse({
    size: [176, 118],
    wall: 48,
    roof: 46,
    ridge: 34,
    shape: 'dome',
    rime: false,
    boards: ['ink', 'bark', mix('bark', 'clay', 0.6), 'clay', mix('clay', 'sand', 0.6), 'cream'],
    tiles: ['ink', 'abyss', 'petrol', mix('petrol', 'teal', 0.6), 'teal', 'aqua'],
    panes: [
      { x: 26, curtain: 'coral' },
      { x: 132, curtain: 'coral' },
    ],
    portholes: [
      [62, 50, 6],
      [114, 50, 6],
    ],
    door: { x: 88, color: 'moss', open: true },
    chimney: 120,
  });

const dock: Partial<Style> = {
  floor: laid(rows(8, [40, 70]), ['plum', 'bark', 'clay', 'sand', 'cream'], { dark: 1, range: 1.5 }),
  wall: { ...style.wall, heights: [0, 0] },
  ...rimLamps(44),
};

/**
 * Read by both adorn and lamps of w_entrance, so that each jar there keeps its pool of light.
 */
const frontLamps = [62, 309] as const;

/** What lies between the ways to the caretaker's door. */
const lawns: readonly Area[] = [
  { x: 146, y: 152, width: 96, height: 160 },
  { x: 298, y: 190, width: 96, height: 168 },
];

/** Far rafts where the sky isn't taken. */
const besides = (x: number, y: number, width: number, height: number) => (room: Room) =>
  farRafts(room, { x, y, width, height });

/** The way along which she led them all. She has hung up nothing there but what was theirs. */
function alley(places: Parameters<typeof shrines>[0]): Dressing {
  const { furnish, lamps } = shrines(places);
  // The first of the places also chooses the constellation, so their order matters and the list
  // can't be empty. Its 200 is the middle between the two shrines at 118 and 282, and the far
  // rafts behind, from 160 to 240, are centered on it too.
  return {
    style: { lamps, adorn: undefined, wall: { ...style.wall, heights: [40, 40] }, behind: besides(160, 20, 80, 90) },
    ground: constellation(200, places[0][1]),
    furnish,
  };
}

const dressings: Readonly<Record<string, Dressing>> = {
  ...Object.fromEntries(Object.entries(morvenaRooms).map(([key, dressing]) => [key, { style: morvena, ...dressing }])),
  w_start: {
    // The drone lies where nobody can walk, but not in the air.
    mend: floor =>
      floor.mark({ x: 250, y: 160, width: 60, height: 160 }, 0).mark({ x: 250, y: 200, width: 48, height: 80 }),
    style: { lamps: undefined, adorn: bare.adorn, open: 0.45 },
    lights: [
      { x: 175, y: 258, rx: 110, ry: 74, strength: 0.6, warm: true },
      { x: 262, y: 258, rx: 62, ry: 46, strength: 0.6, warm: true },
    ],
    ground: room => {
      lawn(room, 112, 258, 32, 15);
      // The burnt wedge ends beside the point 262, 262 at which wreck sets down the drone. Whoever
      // moves the drone has to move this end, the two warm lights and the floor in mend as well.
      scorch(room, [146, 176], [272, 258]);
    },
    furnish: wreck,
  },
  w_zimble: {
    style: { lamps: undefined, adorn: bare.adorn, open: 0.4 },
    lights: [{ x: 120, y: 152, rx: 84, ry: 56, strength: 0.7 }],
    ground: room => lawn(room, 120, 156, 46, 22),
  },
  w_exit: {
    style: { lamps: undefined, adorn: bare.adorn, behind: treetops, open: 0.4 },
    lights: [
      { x: 120, y: 152, rx: 84, ry: 56, strength: 0.55 },
      { x: 150, y: 58, rx: 50, ry: 40, strength: 0.4, warm: true },
    ],
    // One lamp has been left on, by the way out.
    furnish: room => bollard(room, [165, 53], 'honey'),
    ground: room => {
      lawn(room, 120, 156, 46, 22, [mix('bark', 'moss', 0.25), mix('clay', 'moss', 0.35), 'clay', 'sand']);
      // Comes after the lawn, so that it lies on the withered grass. The number it is given falls
      // from 24 at the top of the room to 16 at row 200.
      drifts(room, y => 24 - y / 25);
    },
  },
  w_tutorial: { style: rimLamps() },
  w_zigzag: {
    style: { ...rimLamps(120, jarsOnly), wall: { ...style.wall, surface: scarfOn(style.wall.surface) } },
    furnish: needles,
  },
  // The wall is so high that whoever looks over it doesn't float.
  w_danger: {
    heads: [100],
    style: { ...rimLamps(), wall: { ...style.wall, heights: [44, 24] }, behind: besides(184, 150, 140, 164) },
    furnish: neighbors,
  },
  w_puzzle1: { style: { adorn: jarsOnly }, furnish: room => lookout(room, 49, 170) },
  w_puzzle2: {
    style: rimLamps(70, jarsOnly),
    furnish: room => safetyNet(room, { x: 96, y: 196, width: 73, height: 132 }),
  },
  w_puzzle3: { style: { adorn: undefined }, furnish: paperShips },
  w_puzzle4: {
    heads: [290],
    style: rimLamps(80),
    // On the long way only the pads shine.
    lights: [220, 280, 340].map(y => ({ x: 210, y, rx: 70, ry: 56, strength: 0.45 })),
    furnish: medals,
  },
  w_coffin: {
    style: {
      lamps: undefined,
      adorn: flowering,
      behind: nearRafts,
      open: 0.25,
      things: { coffin },
      wall: { ...style.wall, heights: [56, 46] },
    },
    lights: [
      { x: 120, y: 166, rx: 90, ry: 46, strength: 1, warm: true },
      ...vigil.flatMap(x => [
        { x, y: 172, rx: 54, ry: 42, strength: 1.1, warm: true },
        { x, y: 142, rx: 50, ry: 40, strength: 1.4, wall: true },
      ]),
    ],
    furnish: room => {
      for (const x of vigil) candleNiche(room, x);
      // Starts each drawing its own number of columns left of x and two rows up for each of its
      // rows. With cells of two pixels that centers it on x and sets its foot at 152: the heart, 7
      // by 6, starts at 378, 140. Two of the drawings lie midway between candles, at 295 and 385.
      // Here rows means the picture, not the floor pattern imported above.
      for (const { color, rows, x } of drawings)
        chalk(room.site, x - rows[0].length, 152 - rows.length * 2, rows, color, 0.95);
    },
  },
  w_party: {
    heads: [260],
    ground: room => danceFloor(room, 240),
    furnish: room => {
      sidewaysStairs(room, style.wall.surface, 303);
      loudspeaker(room, 44, 242);
      // Between those who stand there at the concert, and behind nobody's head.
      for (const x of [99, 154]) pennants(room.site, x, x + 27, 206, flags);
    },
  },
  w_candy: {
    // Nobody sees where the western door leads.
    plan: { doors: [] },
    furnish: room => heartDoor(room, 145, 140, 40),
  },
  w_mouse: { ground: room => greatClock(room, 236, 84) },
  w_annex: { style: { behind: besides(12, 130, 94, 100) }, ground: room => keptSeats(room, 58, 222) },
  w_moopy: { heads: [210], ground: room => greatDish(room, 262, 74), furnish: idleTerminal },
  w_junction: { ground: room => greatKettle(room, 262, 158), furnish: idleTerminal },
  w_entrance: {
    style: {
      adorn: room => {
        // The top is given as 120 and not taken from a face, so these two jars hang at the same
        // height whatever the walls do, with their glow at 140.
        for (const x of frontLamps) jar(room, x, 120);
      },
      lamps: () => frontLamps.map(x => ({ x, y: 186, rx: 110, ry: 62, strength: 0.6 })),
    },
    furnish: room => {
      frieze(room, 168);
      // Needs at least one face in the room; without one, reading its base would throw.
      room.site.stand(foldedBlanket(), 54, room.faces[0].base + 2, 9);
    },
  },
  // While no taxi is there, nobody walks where it lies.
  w_wonder: { plan: { solid: ['taxibarrier'] }, style: dock },
  w_courtyard: {
    heads: [92, 112],
    style: { door: () => undefined, open: 0.85, ...rimLamps(130), behind: besides(130, 0, 280, 120) },
    ground: room => {
      meadow(room, lawns);
      // The lawns end at 242 and begin again at 298, and the path from 243 to 296 just fits
      // between them. Change one and the other has to follow.
      sweptPath(room, [243, 296], 112, 330);
    },
    furnish: ({ bodies, site, exits }) => {
      for (const { door, area } of exits)
        if (door) {
          // Half of the cottage's 176 is subtracted, so that it stands centered on the exit, and
          // 118 is the other number of its size. The style of this room paints nothing for doors,
          // which leaves the place free for the house.
          site.put(cottage(), area.x + area.width / 2 - 88, area.y + area.height - 118);
          broom(site, area.x + area.width + 9, area.y + area.height);
        }
      // The remainder alternates between 0 and 1, so neighboring beds in the list don't get the
      // same planting number.
      for (const [index, bed] of bodies('garden').entries()) vegetables(site, bed, index % 2);
    },
  },
  w_alley1: alley([
    [118, 'whistle'],
    [282, 'lunch'],
  ]),
  w_alley2: alley([
    [118, 'raincoat'],
    [282, 'compass'],
  ]),
  w_alley3: alley([
    [118, 'kite'],
    [282, 'knitting'],
  ]),
  // From here on one feels that there is no wall between this place and the cold one.
  w_alley4: {
    style: { ...bare, ...rimLamps(84, bare.adorn), behind: treetops },
    ground: room => drifts(room, y => 12 - y / 50),
  },
  w_bridge: {
    style: {
      behind: treetops,
      floor: laid(rows(10, [80, 81]), ['plum', 'bark', 'clay', 'sand', 'cream'], { dark: 1, range: 1.5 }),
      lamps: ribbons.lamps,
      adorn: undefined,
    },
    ground: room => drifts(room, y => 17 - y / 90),
    furnish: ribbons.furnish,
  },
};

export const outlands: Quarter = {
  style,
  dressings,
  doors: ['secret', 'beddoor', 'morvena_tavrin_exit', 'exit', 'backtracker'],
};
