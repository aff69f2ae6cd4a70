import { animation, box, Canvas, darkened, mix, still } from '#art/kit';
import type { Drawing, Frame } from '#art/types';
import type { RoomRecord } from '#framework/overworld/rooms/room-record';
import { headroom } from '#framework/overworld/travel/headroom';
import { lid } from './areas/brothers-house';
import { brumewick, closedKitchen } from './areas/brumewick';
import { citadel } from './areas/citadel';
import { common } from './areas/common';
import { foundry } from './areas/foundry';
import { halcyra } from './areas/halcyra';
import { outlands } from './areas/outlands';
import { paintForeground, paintRoom, type Quarter } from './painter';
import { planRoom } from './plan';
import { paintUnlit } from './unlit';

type Records = Readonly<Record<string, RoomRecord>>;

const files = import.meta.glob<RoomRecord>('../../../src/content/*/rooms/*.json', { eager: true, import: 'default' });
const records: Records = Object.fromEntries(
  Object.entries(files).map(([path, record]) => [path.replace(/^.*\/|\.json$/g, ''), record]),
);

interface Atlas {
  quarter: Quarter;
  has: (room: string) => boolean;
  /** What the map shows of a room, if it isn't all. */
  paint?: typeof paintForeground;
}

/** The hotel and the core lie on a map of their own. */
const upper = /^a_(aftershow|auditorium|citadelevator|core_|dining|elevator[45]|hub|lookout|plaza|sleeping)/;

/** Whether something in the room stands before the walkers. */
const covered = ({ dressings }: Quarter, letter: string, room: string) =>
  room.startsWith(letter) && Boolean(dressings[room]?.covers ?? dressings[room]?.above);

const atlases: Readonly<Record<string, Atlas>> = {
  im_: { quarter: common, has: room => room.startsWith('_') && room !== '_taxi' },
  imBrumewick: { quarter: brumewick, has: room => room.startsWith('s_') },
  imFoundry: { quarter: foundry, has: room => room.startsWith('f_') },
  imFoundryOverlay: { quarter: foundry, has: room => covered(foundry, 'f_', room), paint: paintForeground },
  imCitadel: { quarter: citadel, has: room => room.startsWith('c_') },
  imHalcyraA: { quarter: halcyra, has: room => room.startsWith('a_') && !upper.test(room) },
  imHalcyraAOverlay: {
    quarter: halcyra,
    has: room => covered(halcyra, 'a_', room) && !upper.test(room),
    paint: paintForeground,
  },
  imHalcyraB: { quarter: halcyra, has: room => upper.test(room) },
  imHalcyraBDark: {
    quarter: halcyra,
    has: room => upper.test(room),
    paint: paintUnlit,
  },
  imOutlands: { quarter: outlands, has: room => room.startsWith('w_') },
};

/** The pictures of all rooms of an area, each tagged with its room. A map without rooms is empty. */
export function drawMap(key: string, from = records): Drawing {
  const atlas = atlases[key];
  const rooms = atlas ? Object.keys(from).filter(atlas.has).sort() : [];
  if (!atlas || !rooms.length) return { ...still(new Canvas(1, 1)), tags: [] };
  return {
    frames: rooms.map(room => drawRoom(room, atlas, from)),
    tags: rooms.map((room, index) => ({ name: `r:${room}`, from: index, to: index })),
  };
}

function drawRoom(
  room: string,
  { quarter: { style, dressings, doors }, paint = paintRoom }: Atlas,
  from: Records,
): Frame {
  const dressing = dressings[room] ?? {};
  const arrivals = arrivalsIn(room, from);
  const plan = planRoom(from[room], { doors, arrivals, ...dressing.plan });
  const { x, y } = plan.frame;
  const picture = paint(room, plan, style, dressing);
  const above =
    paint !== paintForeground && !dressing.whole ? Math.max(0, ...arrivals.map(([, at]) => headroom(at - y))) : 0;
  if (!above) return { ...picture.frame(), offset: { x, y } };
  // The way goes on as it would in a higher picture, and all else as it is at this one's border.
  const frame = { ...plan.frame, y: y - above, height: above };
  const higher = paint(room, { ...plan, frame }, style, {
    ground: dressing.ground,
    gloom: dressing.gloom,
    lights: dressing.lights,
    recall: dressing.recall,
    style: { ...dressing.style, adorn: undefined, behind: undefined },
  });
  const whole = new Canvas(picture.width, picture.height + above).put(picture, 0, above);
  for (let i = 0; i < picture.width; i++) {
    const isWay = [-5, 0, 5].some(aside => plan.floor.has(x + i + aside, y));
    for (let j = 0; j < above; j++) whole.set(i, j, isWay ? higher.get(i, j) : picture.get(i, 0));
  }
  return { ...whole.frame(), offset: { x, y: y - above } };
}

/** Where other rooms' doors let people out in this one. */
function arrivalsIn(room: string, from: Records): (readonly [number, number])[] {
  return Object.values(from)
    .flatMap(({ layers = {} }) => Object.values(layers).flat())
    .flatMap(({ triggers = [] }) => triggers)
    .filter(({ name, args }) => name === 'teleport' && args?.[0] === room)
    .map(({ args }) => [Number(args![2]), Number(args![3])] as const);
}

/** The gallery that hides the brothers' kitchen until somebody goes in. */
export function drawGallery(): Drawing {
  const painted = Canvas.of(drawRoom('s_bonehouse', { ...atlases.imBrumewick, quarter: closedKitchen }, records));
  const cut = new Canvas(lid.x + lid.width, lid.height).fill(box(lid.x, lid.y, lid.width, lid.height), 'ink');
  for (let y = 0; y < lid.height; y++)
    for (let x = lid.x; x < cut.width; x++) if (painted.get(x, y)) cut.set(x, y, painted.get(x, y));
  return still(cut);
}

/** The wall behind the throne, where nobody would look for a door. */
export function drawBackWall(): Drawing {
  const room = 'c_throneroom';
  const record = structuredClone(records[room]);
  const [walls] = record.layers!.below!;
  const isDoor = ({ args }: { args?: readonly string[] }) => args?.[0] === 'c_bastion';
  const { position, size } = walls.triggers!.find(isDoor)!;
  walls.triggers = walls.triggers!.filter(trigger => !isDoor(trigger));
  walls.barriers!.push({ position, size });
  const painted = drawRoom(room, atlases.imCitadel, { ...records, [room]: record });
  const [left, base] = [position!.x!, position!.y! + size!.y!];
  return still(Canvas.of(painted).crop(left, base - 57, size!.x!, 57));
}

/** Where a child slept, on a night without it: gently blue, or without any comfort. */
export function drawEmptyRoom(): Drawing {
  const room = 'w_morvena_tavrin';
  const frame = drawRoom(room, atlases.imOutlands, records);
  const { x, y } = frame.offset!;
  const whole = new Canvas(320, 240).fill(box(0, 0, 320, 240), 'ink').put(Canvas.of(frame), x, y);
  const gentle = whole.copy().each(value => mix(mix(value, 'navy', 0.55), 'ink', 0.25));
  return animation([gentle, darkened(whole)], 1);
}
