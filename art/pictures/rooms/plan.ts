import { type Mask, polygon } from '#art/kit';
import type { ImageKey } from '#assets/catalog';
import type { Box, RoomObject, RoomRecord, ScriptBox } from '#framework/overworld/rooms/room-record';
import { type Area, Region } from './region';

export type Way = 'up' | 'right' | 'down' | 'left';

/** A way out of a room: the box that leads on, and where one walks to get into it. */
export interface Exit {
  area: Area;
  way: Way;
  /** Whether it leads through a wall of the room and not over the picture's border. */
  door: boolean;
  /** Out through a corner, that way. */
  aslant?: Corner;
}

/** Something that can be examined, by the words that its hitbox sends to the scripts. */
export interface Thing {
  name: string;
  area: Area;
}

/** What a room's record says about its picture. */
export interface Plan {
  /** The part of the room that the camera can show. */
  frame: Area;
  floor: Region;
  exits: readonly Exit[];
  things: readonly Thing[];
  /** Steps that one climbs by walking sideways. */
  slopes: readonly Area[];
  /** The unnamed boxes of an object, by its tag: places that something else uses. */
  marked: (tag: string) => readonly Area[];
  /** The barriers of a tagged object. */
  bodies: (tag: string) => readonly Area[];
  /** Where a tagged object shows its first picture. */
  placeOf: (tag: string) => readonly [x: number, y: number] | undefined;
  /** Where things stand that show a picture. */
  shown: (picture: string) => readonly (readonly [x: number, y: number])[];
  /** People look dark here: from 0, fully lit, to 1. */
  gloom: number;
  /** Where lanterns stand at which the game can be saved. */
  lanterns: readonly (readonly [x: number, y: number])[];
}

export interface PlanOptions {
  /** The part to show, if it isn't what the camera can reach. */
  frame?: Area;
  /** Places at which others let the player arrive. */
  arrivals?: readonly (readonly [x: number, y: number])[];
  /** Doors that a scene opens, by the words that their trigger sends. */
  doors?: readonly string[];
  /** Tags of objects whose barriers count as walls. Barriers of all other tagged objects come and go. */
  solid?: readonly string[];
}

/** How far the floor goes on outside the frame, so that no edge shows at its border. */
const margin = 40;

/** The player's feet cover so many places left of and right of where they stand, and so many rows above. */
const feet = { left: 10, right: 9, up: 2 };

export function planRoom(record: RoomRecord, options: PlanOptions = {}): Plan {
  const frame = options.frame ?? viewOf(record);
  const area: Area = {
    x: frame.x - margin,
    y: frame.y - margin,
    width: frame.width + 2 * margin,
    height: frame.height + 2 * margin,
  };
  const objects = Object.values(record.layers ?? {}).flat();
  const boxes = (select: (object: RoomObject) => Box[] | undefined) =>
    objects.flatMap(object => (select(object) ?? []).map(box => ({ object, box, area: areaOf(object, box) })));
  const things = boxes(object => object.interacts).filter(({ box }) => wordsOf(box));
  const barriers = boxes(object => object.barriers).filter(({ object }) => isWall(object, options.solid));
  const walls = new Region(area);
  for (const { object, box } of barriers) cover(walls, cornersOf(object, box));
  for (const object of objects)
    if (object.tags?.includes('cornerbarrier'))
      for (const corner of [...(object.interacts ?? []), ...(object.triggers ?? [])])
        cover(walls, triangleOf(object, corner));
  const ways = boxes(object => object.triggers).filter(
    ({ object, box, area: place }) => !isFrontDoor(object, box) && leadsOut(box, place, frame, options),
  );
  const doors = new Region(area);
  for (const { object, box, area: place } of ways)
    if (isAslant(box)) cover(doors, cornersOf(object, box));
    else doors.mark(place);
  const seeds = [
    ...(options.arrivals ?? []),
    // Jets set people down before their pad.
    ...objects
      .filter(({ tags }) => tags?.includes('a_launchpad'))
      .map(({ position = {} }): Corner => [position.x ?? 0, (position.y ?? 0) + 5]),
    ...(record.spawn ? [[record.spawn.x, record.spawn.y] as const] : []),
    ...ways.flatMap(({ box, area: place }) => {
      const way = facingOf(box) ?? borderAt(place, frame);
      return way ? [before(place, way)] : [];
    }),
  ];
  const floor = reach(walls, doors, seeds);
  fillNooks(floor, walls, doors);
  const exits = ways.map(({ box, area: place }): Exit => {
    const way = facingOf(box) ?? borderAt(place, frame) ?? entered(place, floor);
    if (isAslant(box)) return { area: place, way, door: false, aslant: cornerOf(place, floor) };
    return { area: place, way, door: way === 'up' && place.y > frame.y + 12 };
  });
  for (const exit of exits)
    if (exit.aslant) cover(floor, corridor(exit.area, exit.aslant));
    else if (!exit.door) floor.mark(onwards(exit));
  // What brings a barrier of its own doesn't stand on another, and some are seen beyond the walls.
  const stands = objects
    .filter(({ attachments, barriers, tags = [] }) => attachments?.length && !barriers?.length && !tags.some(isAfar))
    .map(({ position = {} }) => position);
  const furniture = barriers.filter(
    ({ area: place }) =>
      things.some(thing => coincide(thing.area, place)) || stands.some(({ x = 0, y = 0 }) => bears(place, x, y)),
  );
  floorUnder(
    furniture.map(({ area: place }) => place),
    floor,
  );
  return {
    frame,
    floor,
    exits,
    marked: tag =>
      objects
        .filter(({ tags }) => tags?.includes(tag))
        .flatMap(object => [...(object.interacts ?? []), ...(object.triggers ?? [])].map(box => areaOf(object, box))),
    bodies: tag =>
      objects
        .filter(({ tags }) => tags?.includes(tag))
        .flatMap(object => (object.barriers ?? []).map(box => areaOf(object, box))),
    placeOf: tag => {
      const object = objects.find(({ tags }) => tags?.includes(tag));
      if (!object) return undefined;
      const { position = {}, attachments: [first] = [] } = object;
      return [(position.x ?? 0) + (first?.position?.x ?? 0), (position.y ?? 0) + (first?.position?.y ?? 0)];
    },
    shown: picture =>
      objects
        .filter(({ attachments = [] }) =>
          attachments.some(part =>
            part.type === 'sprite' ? part.frames.includes(picture as ImageKey) : part.resources === picture,
          ),
        )
        .map(({ position = {} }) => [position.x ?? 0, position.y ?? 0] as const),
    gloom: record.metadata?.dark01 ? 0.66 : record.metadata?.dark02 ? 0.54 : 0,
    slopes: boxes(object => object.triggers)
      .filter(({ box }) => wordsOf(box).startsWith('x-elevation'))
      .map(({ area: place }) => place),
    things: things.map(({ box, area: place }) => ({ name: wordsOf(box), area: place })),
    lanterns: objects
      .filter(({ tags }) => tags?.includes('spawn'))
      .map(({ position }) => [position?.x ?? 0, position?.y ?? 0] as const),
  };
}

function viewOf({ region }: RoomRecord): Area {
  const [min = {}, max = min] = region ?? [];
  const [x, y] = [min.x ?? 160, min.y ?? 120].map(Math.floor) as [number, number];
  return {
    x: x - 160,
    y: y - 120,
    width: Math.ceil(max.x ?? x) - x + 320,
    height: Math.ceil(max.y ?? y) - y + 240,
  };
}

/** Texts are found by their key alone, scenes by all that they are told, or by their name. */
const wordsOf = ({ name = '', args = [] }: ScriptBox): string =>
  name === 'trivia' ? (args[0] ?? '') : args.join(' ') || name;

/** Whether an object is only seen from afar: somebody who watches, a tree of light, or the captain's rock. */
const isAfar = (tag: string): boolean => ['epic', 'holotree', 'stalker'].includes(tag);

/**
 * Whether an object's barriers are walls. What scripts move or remove, and what has a picture of its own, stands on the
 * floor.
 */
const isWall = ({ attachments = [], tags = [] }: RoomObject, solid: readonly string[] = []): boolean =>
  !attachments.length && tags.every(tag => solid.includes(tag));

/** A barrier with an examined box of its size, or as wide and right before it, is a thing and not a wall. */
function coincide(a: Area, b: Area): boolean {
  // A window may be more than half as long as its wall.
  if (b.width > 200) return false;
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  if (width <= 0 || height < 0) return false;
  const shared = width * height;
  const alike = shared / (a.width * a.height + b.width * b.height - shared) > 0.45;
  return alike || (width === a.width && width === b.width && a.width < 60);
}

/** Whether the foot of something with a picture of its own stands on a barrier that is no longer than furniture. */
const bears = ({ x, y, width, height }: Area, px: number, py: number): boolean =>
  width < 140 && height < 70 && px >= x && px <= x + width && py >= y && py <= y + height;

type Corner = readonly [x: number, y: number];

function cornersOf({ position = {} }: RoomObject, { anchor = {}, position: at = {}, rotation = 0, size = {} }: Box) {
  const [width, height] = [size.x ?? 0, size.y ?? 0];
  const [left, top] = [(-width / 2) * (1 + (anchor.x ?? -1)), (-height / 2) * (1 + (anchor.y ?? -1))];
  const [cos, sin] = [Math.cos((rotation * Math.PI) / 180), Math.sin((rotation * Math.PI) / 180)];
  const x = (position.x ?? 0) + (at.x ?? 0);
  const y = (position.y ?? 0) + (at.y ?? 0);
  return (
    [
      [left, top],
      [left + width, top],
      [left + width, top + height],
      [left, top + height],
    ] as const
  ).map(([i, j]): Corner => [x + i * cos - j * sin, y + i * sin + j * cos]);
}

/** Some corners are cut off by a diagonal wall. It overlaps the walls beside it, or a gap of a pixel would stay. */
function triangleOf({ position = {} }: RoomObject, { position: at = {}, size = {} }: Box): Corner[] {
  const [width, height] = [size.x ?? 0, size.y ?? 0];
  const [right, down] = [Math.sign(width), Math.sign(height)];
  const x = (position.x ?? 0) + (at.x ?? 0) - 2 * right;
  const y = (position.y ?? 0) + (at.y ?? 0) - 2 * down;
  return [
    [x, y],
    [x + width + 4 * right, y],
    [x, y + height + 4 * down],
  ];
}

function areaOf(object: RoomObject, box: Box): Area {
  const corners = cornersOf(object, box);
  const [x, y] = [Math.min(...corners.map(([i]) => i)), Math.min(...corners.map(([, j]) => j))].map(Math.round) as [
    number,
    number,
  ];
  const right = Math.round(Math.max(...corners.map(([i]) => i)));
  return { x, y, width: right - x, height: Math.round(Math.max(...corners.map(([, j]) => j))) - y };
}

function cover({ area, bits }: Region, corners: readonly Corner[]): void {
  const mask: Mask = { width: area.width, height: area.height, bits };
  polygon(corners.map(([x, y]) => [x - area.x, y - area.y]))(mask);
}

/** Between furniture and walls there is floor on which nobody can stand. */
function fillNooks(floor: Region, walls: Region, doors: Region): void {
  const { width } = floor.area;
  const solid = walls.with(floor);
  // Narrow places have something at both sides, or above and below.
  const [left, right, above, below] = [
    solid.grown(0, 0, row, 0),
    solid.grown(row, 0, 0, 0),
    solid.grown(0, 0, 0, row),
    solid.grown(0, row, 0, 0),
  ].map(({ bits }) => bits) as [Uint8Array, Uint8Array, Uint8Array, Uint8Array];
  const open: number[] = [];
  floor.bits.forEach((set, index) => {
    if (set) open.push(index);
  });
  for (const index of open)
    for (const beside of [index - 1, index + 1, index - width, index + width]) {
      if (floor.bits[beside] !== 0 || walls.bits[beside] || doors.bits[beside]) continue;
      if (!((left[beside] && right[beside]) || (above[beside] && below[beside]))) continue;
      floor.bits[beside] = 1;
      open.push(beside);
    }
}

/** Pieces closer to each other than this stand in one row: nobody fits between them. */
const row = 20;

/** The floor goes on under furniture, up to the wall behind it. */
function floorUnder(furniture: readonly Area[], floor: Region): void {
  for (let rest = [...furniture]; rest.length; ) {
    const [first, ...others] = rest;
    let group = [first];
    rest = others;
    for (let before = 0; before < group.length; ) {
      before = group.length;
      const joins = (piece: Area) =>
        group.some(
          ({ x, y, width, height }) =>
            piece.x < x + width + row &&
            x < piece.x + piece.width + row &&
            piece.y < y + height &&
            y < piece.y + piece.height,
        );
      group = [...group, ...rest.filter(joins)];
      rest = rest.filter(piece => !group.includes(piece));
    }
    const left = Math.min(...group.map(({ x }) => x));
    const right = Math.max(...group.map(({ x, width }) => x + width));
    const bottom = Math.min(...group.map(({ y, height }) => y + height));
    const behind = [left - 1, right].flatMap(x => wallBehind(floor, x, bottom));
    const top = behind.length ? Math.min(...behind) : Math.min(...group.map(({ y }) => y));
    floor.mark({ x: left, y: top, width: right - left, height: bottom - top });
    for (const { x, y, width, height } of group) floor.mark({ x, y: top, width, height: y + height - top });
  }
}

/** Where the floor beside a row of furniture ends at the back. */
function wallBehind(floor: Region, x: number, y: number): number[] {
  if (!floor.has(x, y)) return [];
  let top = y;
  while (floor.has(x, top - 1)) top--;
  return y - top < 90 ? [top] : [];
}

/** A house in the street has a picture of its own, with its door in it. That is tagged with the room behind it. */
const isFrontDoor = ({ tags = [] }: RoomObject, { args: [room = ''] = [] }: ScriptBox): boolean => tags.includes(room);

/** Doors of scenes have names; all others lead to a room, or lie across the picture's border. */
function leadsOut(box: ScriptBox, area: Area, frame: Area, { doors = [] }: PlanOptions): boolean {
  if (box.name === 'teleport' || doors.includes(wordsOf(box))) return true;
  // There the player is told something and sent back.
  if (box.args?.[0] === 'triviabarrier') return false;
  return Math.min(area.width, area.height) <= 30 && borderAt(area, frame) !== undefined;
}

/** Where one looks after going through, which is where one went. */
function facingOf({ name, args }: ScriptBox): Way | undefined {
  return name === 'teleport' ? (args?.[1] as Way | undefined) : undefined;
}

/** The side of the frame across which a box lies. */
function borderAt({ x, y, width, height }: Area, frame: Area): Way | undefined {
  if (width <= 30 && x <= frame.x && x + width > frame.x) return 'left';
  if (width <= 30 && x < frame.x + frame.width && x + width >= frame.x + frame.width) return 'right';
  if (height <= 30 && y <= frame.y && y + height > frame.y) return 'up';
  if (height <= 30 && y < frame.y + frame.height && y + height >= frame.y + frame.height) return 'down';
  return undefined;
}

/** A place from which one walks into a door that way. */
function before({ x, y, width, height }: Area, way: Way): Corner {
  const [across, down] = [Math.round(x + width / 2), Math.round(y + height / 2)];
  if (way === 'up') return [across, y + height + 4];
  if (way === 'down') return [across, y];
  return way === 'left' ? [x + width + 11, down] : [x - 11, down];
}

/** The way that leads into a box from the floor beside it. */
function entered({ x, y, width, height }: Area, floor: Region): Way {
  const [across, down] = [Math.round(x + width / 2), Math.round(y + height / 2)];
  if (floor.has(across, y + height + 3)) return 'up';
  if (floor.has(x + width + 3, down)) return 'left';
  return floor.has(x - 4, down) ? 'right' : 'down';
}

/** All places that the player's feet can cover. */
function reach(walls: Region, doors: Region, seeds: readonly Corner[]): Region {
  const { width, height, x: left, y: top } = walls.area;
  // Both grow by the feet, so that one place stands for all that they cover.
  const blocked = walls.grown(feet.right, 0, feet.left, feet.up);
  const leaving = doors.grown(feet.right, 0, feet.left, feet.up);
  const reached = new Region(walls.area);
  const open: number[] = [];
  const visit = (x: number, y: number) => {
    const index = y * width + x;
    if (x < 0 || y < 0 || x >= width || y >= height || reached.bits[index] || blocked.bits[index]) return;
    reached.bits[index] = 1;
    if (!leaving.bits[index]) open.push(index);
  };
  for (const [x, y] of seeds)
    if (!leaving.has(Math.round(x), Math.round(y) - 1)) visit(Math.round(x) - left, Math.round(y) - 1 - top);
  for (let index = open.pop(); index !== undefined; index = open.pop()) {
    const x = index % width;
    const y = (index - x) / width;
    visit(x - 1, y);
    visit(x + 1, y);
    visit(x, y - 1);
    visit(x, y + 1);
  }
  return reached.grown(feet.left, feet.up, feet.right, 0);
}

const isAslant = ({ rotation = 0 }: Box): boolean => rotation % 90 !== 0;

const middleOf = ({ x, y, width, height }: Area): Corner => [x + width / 2, y + height / 2];

/** Away from the floor before a way out that lies across a corner. */
function cornerOf(area: Area, floor: Region): Corner {
  const [x, y] = middleOf(area).map(Math.round) as [number, number];
  const inside = ([i, j]: Corner) => floor.has(x - 24 * i, y - 24 * j);
  return (
    (
      [
        [1, -1],
        [1, 1],
        [-1, 1],
        [-1, -1],
      ] as const
    ).find(inside) ?? [1, 1]
  );
}

/** The hall that goes on from a corner. */
function corridor(area: Area, [i, j]: Corner): Corner[] {
  const [x, y] = middleOf(area);
  const [half, back, far] = [21, 21, 90];
  return [
    [x - back * i + half * j, y - back * j - half * i],
    [x + far * i + half * j, y + far * j - half * i],
    [x + far * i - half * j, y + far * j + half * i],
    [x - back * i - half * j, y - back * j + half * i],
  ];
}

/** The floor under an exit and behind it, as far as the picture may show it. */
function onwards({ area: { x, y, width, height }, way }: Exit): Area {
  if (way === 'up') return { x, y: y - margin, width, height: height + margin };
  if (way === 'down') return { x, y, width, height: height + margin };
  if (way === 'left') return { x: x - margin, y, width: width + margin, height };
  return { x, y, width: width + margin, height };
}
