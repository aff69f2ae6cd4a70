import { archived, type Canvas, mix } from '#art/kit';
import type { Dressing, Quarter, Room } from '../painter';
import { recalled } from '../recall';
import { brumewick } from './brumewick';
import { foundry } from './foundry';
import { emitter, grooves, shiftClock } from './foundry-sights';
import { halcyra } from './halcyra';
import { billboard, islet, parasol } from './halcyra-sights';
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
    finish: recalled,
  } satisfies Dressing;
}

/** Up there all is so bright that nothing would be left of it. */
const dim = (picture: Canvas): Canvas => archived(picture.each(value => (value ? mix(value, 'black', 0.52) : value)));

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
  c_archive_wastelands1: remembered(outlands),
  c_archive_wastelands2: remembered(outlands),
  c_archive_wastelands3: remembered(outlands),
  c_archive_wastelands4: remembered(outlands),
  c_archive_brumewick1: remembered(brumewick),
  c_archive_brumewick2: remembered(brumewick),
  c_archive_brumewick3: remembered(brumewick),
  c_archive_brumewick4: remembered(brumewick),
};
