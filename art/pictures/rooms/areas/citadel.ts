/*
 * Puts together the look of one quarter: a default style for its streets, a darker one for the
 * archive's halls, and a table of dressings by room key. The hall style starts from the street
 * style and replaces its floor, walls, edges and doors. Halls are built from a table of frames
 * while the module loads, and the functions they hold paint later, once they are given a room.
 * Dressings from the neighbouring modules are merged into the same table.
 */
import { mix, random } from '#art/kit';
import { archway } from '../decor';
import type { Dressing, Quarter, Room, Style } from '../painter';
import { panels } from '../surfaces';
import { threshold } from '../ways';
import { archive } from './archive';
import { hallOf } from './archive-halls';
import { linedFloor, threads, ways } from './archive-ways';
import { welcomes } from './archive-welcomes';
import { streets } from './citadel-city';
import { halls as cityHalls } from './citadel-halls';
import { kingsHome } from './citadel-home';
import { paving } from './citadel-sights';

/**
 * The window spans u 6 to 20 and down 10 to 35, with bars at u 13 and down 22. Its openings give
 * 0, while undefined leaves a point to the ordinary panel.
 */
const street: Style = {
  open: 0.7,
  floor: paving(),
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
};

/** Letters that have lost what they said. */
const letters = (room: Room): void => {
  // Seeded by the room's key, so a room's letters depend on the order of the draws below: one more
  // draw shifts all that follow.
  const chance = random(`letters ${room.key}`);
  const { frame, floor, site } = room;
  // The number of tries grows with the frame: 840 by 480 gives 78. A try that lands on floor is
  // dropped, not repeated, so rooms with much floor show fewer letters.
  for (let attempt = 0; attempt < (frame.width * frame.height) / 5200; attempt++) {
    const [x, y] = [chance.int(frame.x, frame.x + frame.width - 8), chance.int(frame.y, frame.y + frame.height - 9)];
    if (floor.has(x, y) || floor.has(x + 8, y + 9) || floor.has(x + 8, y) || floor.has(x, y + 9)) continue;
    const color = chance.pick(['petrol', 'petrol', 'teal', 'aqua'] as const);
    for (let row = 0; row < 4; row++)
      for (let column = 0; column < 3; column++)
        if (chance.chance(0.55)) site.box(x + column * 2, y + row * 2, 2, 2, color);
  }
};

/**
 * Walls have no height here, so what lies behind stays in view.
 */
const hub: Style = {
  ...street,
  open: 0.8,
  floor: linedFloor(),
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
  lamps: room => room.shown('iooCArchiveLight').map(([x, y]) => ({ x, y, rx: 90, ry: 70, strength: 0.5 })),
};

/** What can be seen of the halls between the memories: more, once a memory is done. */
const halls: Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>> = {
  start: [0, 0, 100, 480],
  path1: [-160, 0, 840, 480],
  path2: [-160, 0, 1180, 440],
  path3: [0, -80, 1040, 540],
  path4: [-160, -100, 1140, 520],
  path5: [-160, 0, 1180, 440],
  path6: [-160, 0, 840, 480],
  exit: [0, 0, 100, 500],
};

/** What the halls remember, by where their rings are and who sleeps there. */
const remembering = {
  path1: hallOf('outlands', [340, 270], [340, 350]),
  path2: hallOf('brumewick', [180, 150], [180, 80]),
  path3: hallOf('foundry', [840, 90], [780, 185]),
  path4: hallOf('quiet', [140, 230], [200, 310]),
  path5: hallOf('halcyra', [680, 270], [600, 190]),
  path6: hallOf('surface', [180, 210], [230, 300]),
};

/**
 * Halls without a memory, such as start and exit, return early and keep the plain letters from the
 * hub style.
 */
function hall(key: string, [x, y, width, height]: readonly [number, number, number, number]): Dressing {
  const plan = { frame: { x, y, width, height } };
  const own = remembering[key as keyof typeof remembering];
  const walked = ways[key];
  const drawThreads = walked ? threads(walked) : undefined;
  const style = { ...hub, floor: linedFloor(walked) };
  const furnish = ({ site }: Room) => welcomes[key]?.(site);
  if (!own) return { furnish, ground: drawThreads, plan, style };
  // This replaces the hub's own backdrop, so the letters have to be called here, and first, to lie
  // beneath the memory's picture.
  const behind = (room: Room) => {
    letters(room);
    own.behind(room);
  };
  // Threads come last, or the memory's ground would cover them.
  const ground = (room: Room) => {
    own.ground(room);
    drawThreads?.(room);
  };
  return { furnish, ground, plan, style: { ...style, behind } };
}

/**
 * Where two of these tables share a key, the later one wins.
 */
export const citadel: Quarter = {
  style: street,
  dressings: {
    ...streets,
    ...cityHalls,
    ...kingsHome,
    ...Object.fromEntries(Object.entries(halls).map(([key, frame]) => [`c_archive_${key}`, hall(key, frame)])),
    ...archive,
  },
};
