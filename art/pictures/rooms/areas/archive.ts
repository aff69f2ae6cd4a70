import { type Canvas, mix } from '#art/kit';
import { chanceAt } from '../../sky';
import { hearth } from '../furniture';
import type { Dressing, Quarter, Room } from '../painter';
import { recalled } from '../recall';
import { round } from '../rounding';
import { braidedRug } from '../textiles';
import { night } from './archive-night';
import { brumewick } from './brumewick';
import { stretch } from './brumewick-road';
import { pond } from './brumewick-town';
import { foundry } from './foundry';
import { emitter, grooves, shiftClock } from './foundry-sights';
import { halcyra } from './halcyra';
import { billboard, islet, parasol } from './halcyra-sights';
import { hooks } from './homes';
import { outlands } from './outlands';

// Copies of rooms that one has been in: the same building in four tones, every seventh row aside, and behind it nothing.

interface Copy {
  /** The room that it is a copy of. */
  of?: string;
  /** How far that one lies aside in its own. */
  by?: readonly [x: number, y: number];
}

/** What somebody remembers of a room, and what they have put there besides. */
export function remembered(
  { dressings, style }: Quarter,
  { by: [x, y] = [0, 0], of = '' }: Copy = {},
  own: Dressing = {},
) {
  const original = dressings[of] ?? {};
  const there = (room: Room): Room => (x || y ? { ...room, site: room.site.aside(x, y) } : room);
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
    finish: own.finish ?? recalled,
  } satisfies Dressing;
}

/** Up there all is so bright that nobody would be seen before it. */
const dim = (picture: Canvas): Canvas => recalled(picture.each(value => (value ? mix(value, 'black', 0.45) : value)));

const corridors = outlands.style.things!;
/** Before what stands behind it, nothing may hide the rim. */
const noWall = { heights: [0, 0], surface: () => 0, cap: [] } as const;
const works = foundry.style.things!;
const quiet = { ...foundry, style: { ...foundry.style, ...foundry.dressings.f_hub!.style } };

export const archive: Readonly<Record<string, Dressing>> = {
  c_archive_foundryA1: remembered(
    foundry,
    {},
    {
      style: { things: { ...works, cf1_window: works.f_lobbywindow! } },
      ground: grooves([220, 140, 220, 200], [40, 170, 100, 170]),
      furnish: ({ site }) => {
        emitter(site, 215, 45);
        shiftClock(site, 183, 60, 10);
      },
    },
  ),
  c_archive_foundryA2: remembered(
    foundry,
    { of: 'f_error' },
    { ground: grooves([140, 220, 140, 260], [200, 220, 200, 260]) },
  ),
  c_archive_foundryA3: remembered(
    foundry,
    { of: 'f_telescope' },
    { ground: grooves([60, 150, 120, 150], [300, 150, 360, 150]) },
  ),
  c_archive_foundryA4: remembered(foundry, { of: 'f_stand' }, { ground: grooves([40, 150, 80, 150]) }),
  c_archive_foundryB1: remembered(quiet),
  c_archive_foundryB2: remembered(quiet),
  c_archive_foundryB3: remembered(foundry, { of: 'f_moopy' }),
  c_archive_foundryB4: remembered(foundry, { of: 'f_sullimoop' }),
  c_archive_halcyra1: remembered(halcyra, { of: 'a_elevator2', by: [0, -20] }, { finish: dim }),
  c_archive_halcyra2: remembered(halcyra, { of: 'a_lift' }),
  c_archive_halcyra3: remembered(
    halcyra,
    {},
    {
      finish: dim,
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
    {},
    {
      finish: dim,
      furnish: ({ site }) => {
        billboard(site, -50, 110, { ad: 'mask', width: 70, height: 56, ground: 'wine', legs: 10 });
        billboard(site, 170, 120, { ad: 'note', width: 70, height: 56, ground: 'petrol', legs: 4 });
      },
    },
  ),
  c_archive_surface: { whole: night },
  c_archive_wastelands1: remembered(outlands, { of: 'w_mouse' }),
  c_archive_wastelands2: remembered(outlands, { of: 'w_junction' }),
  // She stands where she is always remembered: before a fire.
  c_archive_wastelands3: remembered(
    outlands,
    {},
    {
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
    { of: 'w_start' },
    { style: { things: { ...corridors, cw_terminal: corridors.terminal! } } },
  ),
  c_archive_brumewick1: remembered(
    brumewick,
    {},
    stretch({ ways: ['-40,120 80,122 240,118 360,120'], clear: true, style: { adorn: undefined, wall: noWall } }),
  ),
  c_archive_brumewick2: remembered(brumewick, { of: 's_crossroads' }, { mend: floor => round(floor, 12) }),
  c_archive_brumewick3: remembered(
    brumewick,
    {},
    stretch({ ways: ['-160,128 60,132 200,126 300,140 400,142'], clear: true }),
  ),
  c_archive_brumewick4: remembered(
    brumewick,
    {},
    stretch({
      ways: ['-40,40 44,44 52,120 110,196 240,216 330,206'],
      clear: true,
      ground: room => pond(room, [252, 188, 54, 24]),
    }),
  ),
};
