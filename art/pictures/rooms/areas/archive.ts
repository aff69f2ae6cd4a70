/*
 * Turns the rooms of other quarters into their archive copies, as a table of dressings by room
 * name. What the original paints comes first and, where asked, shifted; then the copy's own
 * additions go over it. Once the picture is there, the recall step makes a memory of it, gives
 * chosen circles their colors back and paints the dreamer's things on top. So the stage at which a
 * thing is painted decides how it looks: before the recall it fades with the room unless a circle
 * holds it, after the recall it keeps its color.
 */
import { mix } from '#art/kit';
import { chanceAt } from '../../sky';
import { hearth } from '../furniture';
import type { Dressing, Quarter, Room } from '../painter';
import { cherish, type Dear, recalledRoom } from '../recall';
import { round } from '../rounding';
import { Site } from '../site';
import { braidedRug } from '../textiles';
import { gangway } from '../ways';
import {
  compass,
  drawing,
  hopscotch,
  kite,
  knittingClock,
  picnic,
  snowAngel,
  soles,
  swords,
  tallies,
  wool,
  woolBall,
} from './archive-keepsakes';
import { night } from './archive-night';
import { brumewick } from './brumewick';
import { stretch } from './brumewick-road';
import { pond } from './brumewick-town';
import { foundry } from './foundry';
import { emitter, grooves, shiftClock } from './foundry-sights';
import { halcyra } from './halcyra';
import { billboard, islet, parasol } from './halcyra-sights';
import { hooks } from './homes';
import { outlands, wayOut } from './outlands';

// Copies of rooms that one has been in: the same building in four tones, every seventh row aside, and behind it nothing.

interface Copy {
  /** The room that it is a copy of. */
  of?: string;
  /** How far the original lies aside in the copy. */
  by?: readonly [x: number, y: number];
  /** The places that have kept their colors. */
  dear?: readonly Dear[];
  /** How much these colors are darkened where people would be lost before them. */
  dim?: number;
  /** Paints what the dreamer has left there, in their own color. */
  left?: (site: Site) => unknown;
}

/** What somebody remembers of a room, and what they have put there besides. */
export function remembered(
  { dressings, style }: Quarter,
  { by: [x, y] = [0, 0], dim = 0, dear = [], left, of = '' }: Copy = {},
  own: Dressing = {},
) {
  // A room without a dressing in its quarter yields an empty one, so the optional calls below
  // simply do nothing.
  const original = dressings[of] ?? {};
  // Only the original's painting is shifted. The additions, circles and keepsakes are given in the
  // copy's own coordinates and must not be moved along with it.
  const there = (room: Room): Room => (x || y ? { ...room, site: room.site.aside(x, y) } : room);
  // Order matters: `own` is spread first, so its `mend` survives while its `ground` and `furnish`
  // are wrapped below, not lost. The original's `mend` is not taken over. Styles merge only one
  // level deep, the copy's last.
  return {
    ...own,
    style: { ...style, ...original.style, behind: undefined, ...own.style },
    ground(room) {
      original.ground?.(there(room));
      own.ground?.(room);
    },
    furnish(room) {
      original.furnish?.(there(room));
      own.furnish?.(room);
    },
    // The picture handed in is the room in full color. Its coordinates begin at the corner of the
    // frame, not at the room's origin.
    recall(picture, room, bare) {
      const memory = recalledRoom(picture, room, bare);
      // Dimming works on a copy, so the picture itself stays as it was. Empty pixels are passed
      // through, or they would turn plum.
      const whole = dim ? picture.copy().each(value => (value ? mix(value, 'plum', dim) : value)) : picture;
      const { frame } = room;
      // Circles are moved from room to picture coordinates. If a frame began at -80, 0, the circle
      // -60, 254 would land at 20, 254, with its radius unchanged.
      cherish(
        memory,
        whole,
        dear.map(([x, y, radius]) => [x - frame.x, y - frame.y, radius]),
      );
      // This has to come after the circles, which would otherwise cover what is left inside them.
      // The site has the room's frame, so keepsakes use room coordinates too.
      left?.(new Site(frame, memory));
      return memory;
    },
  } satisfies Dressing;
}

const corridors = outlands.style.things!;
/** No walls, for rooms whose rim has to be seen before what stands behind it. */
const noWall = { heights: [0, 0], surface: () => 0, cap: [] } as const;
/**
 * A style's `things` replaces the whole table, so a copy that adds one thing must spread these in
 * again.
 */
const works = foundry.style.things!;
/**
 * Lends only the style of f_hub. Naming that room in `of` would bring its ground and furniture as
 * well.
 */
const quiet = { ...foundry, style: { ...foundry.style, ...foundry.dressings.f_hub.style } };

export const archive: Readonly<Record<string, Dressing>> = {
  c_archive_foundryA1: remembered(
    foundry,
    {
      dear: [
        [215, 50, 46],
        [262, 130, 34],
      ],
    },
    {
      style: { things: { ...works, cf1_window: works.f_lobbywindow } },
      ground: grooves([220, 140, 220, 200], [40, 170, 100, 170]),
      // Both stand within the first circle: the clock is about 34 from its middle, and the radius
      // is 46. That is why they keep their colors without being in `left`.
      furnish: ({ site }) => {
        emitter(site, 215, 45);
        shiftClock(site, 183, 60, 10);
      },
    },
  ),
  c_archive_foundryA2: remembered(
    foundry,
    {
      of: 'f_error',
      dear: [
        [238, 100, 60],
        [80, 102, 36],
      ],
    },
    { ground: grooves([140, 220, 140, 260], [200, 220, 200, 260]) },
  ),
  c_archive_foundryA3: remembered(
    foundry,
    { of: 'f_telescope', dear: [[210, 50, 105]] },
    { ground: grooves([60, 150, 120, 150], [300, 150, 360, 150]) },
  ),
  c_archive_foundryA4: remembered(
    foundry,
    { of: 'f_stand', dear: [[190, 130, 60]], left: site => compass(site, 215, 154) },
    { ground: grooves([40, 150, 80, 150]) },
  ),
  // A house stands before that wall, for a while.
  c_archive_foundryB1: remembered(quiet, {
    dear: [[160, 70, 58]],
    // Far outside the circle, so the tallies have color only because they are painted after the
    // recall.
    left: site => tallies(site, [56, -17], 14, 3),
  }),
  c_archive_foundryB2: remembered(quiet, {
    dear: [
      [105, 190, 46],
      [204, 64, 40],
    ],
  }),
  c_archive_foundryB3: remembered(
    foundry,
    {
      of: 'f_moopy',
      dear: [
        [392, 120, 74],
        [250, 78, 50],
      ],
      // The soles fall inside the first circle, but the hopscotch lies in neither.
      left(site) {
        hopscotch(site, 282, 150);
        soles(site, 393, 138);
      },
    },
    // The water cooler stands in a bay of its own.
    { mend: floor => floor.mark({ x: 44, y: 200, width: 52, height: 20 }) },
  ),
  c_archive_foundryB4: remembered(foundry, { of: 'f_sullimoop', dear: [[160, 120, 100]] }),
  c_archive_halcyra1: remembered(halcyra, {
    of: 'a_elevator2',
    dim: 0.2,
    by: [0, -20],
    dear: [
      [62, 196, 48],
      [352, 238, 72],
    ],
    // The shift by -20 does not touch the picnic.
    left: site => picnic(site, 314, 222),
  }),
  c_archive_halcyra2: remembered(halcyra, {
    of: 'a_lift',
    dear: [[160, 170, 84]],
    left: site => drawing(site, 103, 112),
  }),
  c_archive_halcyra3: remembered(
    halcyra,
    {
      dim: 0.2,
      dear: [
        [220, 34, 74],
        [220, 178, 48],
      ],
    },
    {
      furnish: ({ site }) => {
        islet(site, 60, 160, 38);
        parasol(site, 48, 162, ['mint', 'white']);
        parasol(site, 76, 166, ['rose', 'white']);
        billboard(site, 60, -16, { ad: 'mask', legs: 12, ground: 'wine' });
      },
    },
  ),
  c_archive_halcyra4: remembered(
    halcyra,
    {
      dim: 0.2,
      dear: [
        [60, 124, 56],
        [-60, 254, 70],
      ],
    },
    {
      furnish: ({ site }) => {
        billboard(site, -50, 110, { ad: 'mask', width: 70, height: 56, ground: 'wine', legs: 10 });
        billboard(site, 170, 120, { ad: 'note', width: 70, height: 56, ground: 'petrol', legs: 4 });
      },
    },
  ),
  c_archive_surface: { whole: night },
  c_archive_wastelands1: remembered(outlands, {
    of: 'w_mouse',
    dear: [
      [242, 50, 62],
      [110, 185, 44],
    ],
    // The second strand starts at 398,172, a corner of the first, so that the wool forks there.
    left(site) {
      knittingClock(site, [242, 52], 17);
      wool(
        site,
        '0,200 40,194 78,206 112,194 150,184 190,206 236,190 280,206 330,188 366,202 398,172 395,104',
        '398,172 406,200 390,236',
      );
    },
  }),
  c_archive_wastelands2: remembered(outlands, {
    of: 'w_junction',
    dear: [[262, 78, 66]],
    left: site =>
      wool(
        site,
        '150,82 144,110 168,140 186,182 222,190 221,162',
        '222,190 262,204 258,184',
        '222,190 250,232 318,230',
      ),
  }),
  // She stands where she is always remembered: before a fire.
  c_archive_wastelands3: remembered(
    outlands,
    {
      dear: [[180, 76, 92]],
      left: site => wool(site, '140,238 146,214 186,218 214,204 196,186 180,166 183,142 180,120'),
    },
    {
      // Even the rug's lower corners, about 84 from the circle's middle, lie within its radius of
      // 92. So the whole rug keeps its colors.
      ground: ({ site }) =>
        braidedRug(site, { x: 124, y: 92, width: 112, height: 46 }, ['moss', 'cream', 'cherry', 'cream', 'moss']),
      furnish: ({ site }) => {
        hearth(site, { x: 155, y: 70, width: 50, height: 10 }, (x, y) => chanceAt(x, y, 8));
        hooks(site, 98, 36);
      },
    },
  ),
  c_archive_wastelands4: remembered(
    outlands,
    {
      of: 'w_start',
      dear: [[338, 232, 70]],
      // The strands stop at 262 and start again at 280. The ball comes last and lies over that
      // gap.
      left(site) {
        wool(
          site,
          '0,190 40,204 72,188 92,238 150,264 210,246 262,262',
          '280,262 304,252 292,210 304,160 300,126 326,118 331,96',
        );
        woolBall(site, 272, 266);
      },
    },
    // Lamps on the rails would hide whoever comes in.
    { style: { passage: gangway(wayOut), things: { ...corridors, cw_terminal: corridors.terminal } } },
  ),
  c_archive_brumewick1: remembered(
    brumewick,
    { dear: [[160, 112, 80]], left: site => snowAngel(site, 160, 121) },
    stretch({ ways: ['-40,120 80,122 240,118 360,120'], clear: true, style: { adorn: undefined, wall: noWall } }),
  ),
  c_archive_brumewick2: remembered(
    brumewick,
    {
      of: 's_crossroads',
      dear: [
        [278, 34, 62],
        [165, 66, 46],
      ],
      left: site => kite(site, 165, 78, '176,64 206,84 240,70 276,82 320,58'),
    },
    { mend: floor => round(floor, 12) },
  ),
  c_archive_brumewick3: remembered(
    brumewick,
    { dear: [[200, 110, 74]], left: site => swords(site, 106, [120, 142, 163, 184, 219, 240, 262]) },
    stretch({ ways: ['-160,128 60,132 200,126 300,140 400,142'], clear: true }),
  ),
  c_archive_brumewick4: remembered(
    brumewick,
    {
      dear: [
        [280, 200, 70],
        [130, 130, 56],
      ],
    },
    stretch({
      ways: ['-40,40 44,44 52,120 110,196 240,216 330,206'],
      clear: true,
      // Painted with the ground, the pond belongs to what is recalled, and it has its color from
      // the first circle.
      ground: room => pond(room, [252, 188, 54, 24]),
    }),
  ),
};
