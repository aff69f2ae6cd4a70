import { Polygon, testPolygonPolygon, Vector } from 'sat';
import { expect, test } from 'vitest';
import { doors } from '#content/common/stage/doors';
import type { Box, RoomObject, RoomRecord, ScriptBox } from '../../src/framework/overworld/rooms/room-record';
import { feet, hands, type Sides } from '../driver/reach';
import { keyOf } from '../fixtures/test-rooms';

// Checks by the room files alone that the player can walk to everything that can be examined.

const files = import.meta.glob<RoomRecord>(
  '../../src/content/{outlands,brumewick,foundry,halcyra,citadel}/rooms/*.json',
  {
    eager: true,
    import: 'default',
  },
);
const rooms = Object.fromEntries(Object.entries(files).map(([path, record]) => [keyOf(path), record]));

type Place = readonly [x: number, y: number];

/** Doors that run a script: the room and place to which it takes the player. */
const scenes: Readonly<Record<string, readonly [room: string, x: number, y: number]>> = {
  ...Object.fromEntries(Object.entries(doors).map(([script, [room, , x, y]]) => [script, [room, x, y]])),
  // Both corridors lead back to their own beginning until their puzzle is solved.
  'halcyra p1teleport': ['a_puzzle1', 160, 490],
  'halcyra p2teleport': ['a_puzzle2', 1000, 240],
};

/** Tags of obstacles that scenes remove. */
const gates = [
  'barricade1',
  'barricade2',
  'barricade3',
  'barricade4',
  'barrier',
  'c_pylon',
  'coredoor',
  'cover',
  'cover1',
  'cover2',
  'dangerPylon',
  'ebar',
  'eblocker',
  'eobject',
  'moopbarrier',
  'morvbarrier',
  'pathbarrier',
  'puzzledoor',
  'security_field',
  'spiderobject',
  'lasercheckpoint',
  'kitchenwallv1',
  'kitchenwallv2electricboogaloo',
  's_bonedoor',
  'xobject',
  'w_puzzle1_pylon',
  'w_puzzle3_pylon',
];
/** The tag of the river taxi, which only comes later. Until then a barrier shuts its place. */
const absent = ['riverboi_x'];

/** A second place in a room, to which a machine, a bird or a solved puzzle takes the player. */
const lifts: Readonly<Record<string, Place>> = {
  a_puzzle1: [500, 490],
  a_puzzle2: [380, 240],
  f_bird: [115, 140],
  s_gribb: [415, 197],
};

const objectsOf = (room: string): RoomObject[] => Object.values(rooms[room].layers ?? {}).flat();
const boxesOf = <Kind extends 'barriers' | 'interacts' | 'triggers'>(room: string, kind: Kind, gone: string[]) =>
  objectsOf(room)
    .filter(({ tags = [] }) => !tags.some(tag => gone.includes(tag)))
    .flatMap(object => ((object[kind] ?? []) as ScriptBox[]).map(box => ({ box, shape: shapeOf(object, box) })));

function shapeOf({ position: at = {} }: RoomObject, { anchor = {}, position = {}, rotation = 0, size = {} }: Box) {
  const { x: width = 0, y: height = 0 } = size;
  const [left, top] = [(-width / 2) * (1 + (anchor.x ?? -1)), (-height / 2) * (1 + (anchor.y ?? -1))];
  return new Polygon(new Vector((at.x ?? 0) + (position.x ?? 0), (at.y ?? 0) + (position.y ?? 0)), [
    new Vector(left, top),
    new Vector(left + width, top),
    new Vector(left + width, top + height),
    new Vector(left, top + height),
  ]).setAngle((rotation * Math.PI) / 180);
}

/** Where jet pads set the player down. */
const padsOf = (room: string): Place[] =>
  objectsOf(room)
    .filter(({ tags }) => tags?.includes('a_launchpad'))
    .map(({ position: { x = 0, y = 0 } = {} }) => [x, y + 5]);

/** Places to which no door leads: a scene or the lift takes the player there. */
const cells: Readonly<Record<string, Place>> = {
  a_core_entry1: [60, 530],
  a_core_exit2: [580, 90],
  a_elevator1: [200, 150],
  a_elevator2: [240, 150],
  a_elevator3: [160, 150],
  a_elevator4: [70, 110],
  a_elevator5: [290, 110],
  a_hub5: [100, 170],
  c_archive_brumewick2: [300, 60],
  c_archive_foundryA1: [220, 90],
  c_archive_foundryB1: [160, 150],
  c_archive_halcyra1: [20, 160],
  c_archive_start: [50, 430],
  c_archive_surface: [175, 130],
  c_archive_wastelands1: [20, 200],
  c_elevator1: [90, 170],
  c_elevator2: [230, 170],
  c_start: [110, 150],
  f_kitchen: [160, 230],
  f_tunnel: [160, 152],
  s_capture: [182, 92],
};

/** Numbers all places of a room, a pixel apart, so that sets can hold them. */
const grid = { left: 200, top: 200, width: 2300, height: 1700 };
const numberOf = ([x, y]: Place) => (Math.round(y) + grid.top) * grid.width + Math.round(x) + grid.left;

/** All places from which the player touches a shape. Shared edges are no touch. */
function* around(shape: Polygon, [left, up, right, down]: Sides) {
  const { pos, points } = shape.getAABB();
  const { x: width, y: height } = points[2];
  const upright = shape.angle === 0;
  const box = new Polygon(new Vector(), [
    new Vector(-left, -up),
    new Vector(right, -up),
    new Vector(right, down),
    new Vector(-left, down),
  ]);
  for (let y = Math.floor(pos.y - down) + 1; y < pos.y + height + up; y++)
    for (let x = Math.floor(pos.x - right) + 1; x < pos.x + width + left; x++) {
      if (!upright) box.pos.copy(new Vector(x, y));
      if (upright || testPolygonPolygon(box, shape)) yield numberOf([x, y]);
    }
}

/** The places in cut corners. Such a corner only holds a player who stands in it. */
function* corners(room: string) {
  const marks = objectsOf(room).find(({ tags }) => tags?.includes('cornerbarrier'));
  const { x: left = 0, y: top = 0 } = marks?.position ?? {};
  for (const { position: at = {}, size = {} } of marks?.interacts ?? []) {
    const [x, y, width, height] = [left + (at.x ?? 0), top + (at.y ?? 0), size.x ?? 0, size.y ?? 0];
    const [beside, above] = [feet[width > 0 ? 0 : 2], feet[height > 0 ? 1 : 3]];
    const reach = Math.abs(width);
    for (let across = 0; across < reach + beside; across++)
      for (let down = 0; down < reach + above; down++)
        if (Math.max(0, across - beside) + Math.max(0, down - above) < reach)
          yield numberOf([x + Math.sign(width) * across, y + Math.sign(height) * down]);
  }
}

/** All places of a room to which the player can walk from a given one. */
function walk(room: string, from: Place, gone = gates): Set<number> {
  const walls = new Uint8Array(grid.width * grid.height);
  for (const { shape } of boxesOf(room, 'barriers', [...gone, ...absent]))
    for (const place of around(shape, feet)) walls[place] = 1;
  for (const place of corners(room)) walls[place] = 1;
  const start = numberOf(from);
  if (walls[start]) throw new Error(`In ${room} the player arrives in a wall at ${from}`);
  const walked = new Set([start]);
  for (const place of walked) {
    for (const next of [place - 1, place + 1, place - grid.width, place + grid.width])
      if (!walls[next]) walked.add(next);
    if (walked.size > 250_000) throw new Error(`One can walk out of ${room} from ${from}`);
  }
  return walked;
}

const touches = (walked: Set<number>, shape: Polygon, sides: readonly Sides[]) =>
  sides.some(box => [...around(shape, box)].some(place => walked.has(place)));

/** The ways out of a room, with the places where they lead. */
const doorsOf = (room: string) =>
  boxesOf(room, 'triggers', []).flatMap(({ box: { name, args = [] }, shape }) => {
    const way =
      name === 'teleport' ? ([args[0], Number(args[2]), Number(args[3])] as const) : scenes[[name, ...args].join(' ')];
    return way ? [{ way, shape }] : [];
  });

/** Where the player may appear: through doors, and at the lanterns where a run goes on. */
const arrivals = Object.entries(rooms).flatMap(([room, { spawn }]): [room: string, place: Place][] => [
  ...doorsOf(room).map(({ way: [next, x, y] }): [string, Place] => [next, [x, y]]),
  ...(spawn ? [[room, [spawn.x, spawn.y]] as [string, Place]] : []),
  ...(cells[room] ? [[room, cells[room]] as [string, Place]] : []),
  ...objectsOf(room).flatMap(({ position: { x = 0, y = 0 } = {}, tags }): [string, Place][] =>
    tags?.includes('spawn') ? [[room, [x, y + 7]]] : [],
  ),
]);

test('the way leads from the crash to the city above the clouds, to everything that can be examined, and never through a wall', () => {
  const faults: string[] = [];
  const reached = new Set(['w_start', ...Object.keys(cells)]);
  for (const room of reached) {
    const [first, ...others] = arrivals.filter(([key]) => key === room).map(([, place]) => place);
    const elsewhere = [...(lifts[room] ? [lifts[room]] : []), ...padsOf(room)];
    const walked = new Set([first, ...elsewhere].flatMap(place => [...walk(room, place)]));
    for (const place of others)
      if (!walked.has(numberOf(place))) faults.push(`${room}: no way from ${first} to ${place}`);
    for (const { way, shape } of doorsOf(room)) {
      const onto = [first, ...others].filter(place => touches(new Set([numberOf(place)]), shape, [feet]));
      if (onto.length > 0) faults.push(`${room}: whoever arrives at ${onto.join(' or ')} is taken on to ${way[0]}`);
      if (touches(walked, shape, [feet])) reached.add(way[0]);
      else faults.push(`${room}: no way to ${way[0]}`);
    }
    for (const { box, shape } of boxesOf(room, 'interacts', absent))
      if (box.name && !touches(walked, shape, Object.values(hands)))
        faults.push(`${room}: ${box.name} ${box.args} is out of reach`);
  }
  expect(faults).toEqual([]);
  expect([...reached].sort()).toEqual(Object.keys(rooms).sort());
});

test.each<[room: string, from: Place, next: string]>([
  ['w_tutorial', [90, 170], 'w_dummy'],
  ['w_dummy', [60, 160], 'w_danger'],
  ['w_danger', [80, 430], 'w_zigzag'],
  ['w_puzzle1', [60, 160], 'w_puzzle2'],
  ['w_puzzle3', [40, 200], 'w_puzzle4'],
])('in %s the way on is shut until a scene opens it', (room, from, next) => {
  const door = doorsOf(room).find(({ way }) => way[0] === next)!;
  expect(touches(walk(room, from, []), door.shape, [feet])).toBe(false);
});

test.each(Object.keys(rooms).filter(room => padsOf(room).length))('only jets cross %s', room => {
  const [here, there] = padsOf(room);
  expect(walk(room, here).has(numberOf(there))).toBe(false);
});
