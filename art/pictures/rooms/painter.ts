import type { Canvas } from '#art/kit';
import { type EdgeStyle, paintEdges } from './edges';
import type { Floor } from './floors';
import { Light, type Spot } from './light';
import type { Plan, PlanOptions, Thing } from './plan';
import { type Area, Region } from './region';
import { Site } from './site';
import { type Face, findFaces, joinCaps, paintWall, type WallStyle } from './walls';
import { findPassages, type PassageStyle, regionOf } from './ways';

/** A room while it is painted. */
export interface Room extends Plan {
  key: string;
  site: Site;
  faces: readonly Face[];
  /** Where people stop before a wall to talk, by their x: nothing on it shall seem to grow out of their heads. */
  heads: readonly number[];
}

export type PaintThing = (room: Room, area: Area) => void;

/** How an area builds. */
export interface Style {
  floor: Floor;
  wall: WallStyle;
  edge: EdgeStyle;
  passage: PassageStyle;
  door: PaintThing;
  /** The light in the middle of a wide room without lamps. */
  open: number;
  /** Whether rooms in which people look dark are painted dark; others are darkened by the game. */
  dims?: boolean;
  /** Behind everything: far rafts, a city. */
  behind?: (room: Room) => void;
  /** On the floor of every room. */
  ground?: (room: Room) => void;
  /** What walls get where they are free. The lamps say where their light falls before anything is painted. */
  lamps?: (room: Room) => Spot[];
  adorn?: (room: Room) => void;
  /** How examined things look, by their names. */
  things?: Readonly<Record<string, PaintThing>>;
}

/** What makes a room a place of its own. */
export interface Dressing {
  plan?: PlanOptions;
  /** Paints the whole picture, for places that aren't built like other rooms. */
  whole?: (frame: Area) => Canvas;
  /** Puts the floor right where the barriers give a wrong idea of it. */
  mend?: (floor: Region, plan: Plan) => unknown;
  style?: Partial<Style>;
  lights?: readonly Spot[];
  heads?: Room['heads'];
  /** How dark it is at a place, from 0 to 1, if that changes on the way through the room. */
  gloom?: (x: number, y: number) => number;
  /** On the floor, under everything that stands there: rugs, tracks. */
  ground?: (room: Room) => void;
  /** On the walls and before them, from back to front. */
  furnish?: (room: Room) => void;
  /** Parts of the picture that stand before the walkers: lintels, near rails. */
  covers?: readonly Area[];
  /** What hangs or stands before the walkers and isn't part of the room's own picture. */
  above?: (room: Room) => void;
  /** What becomes of the finished picture. */
  finish?: (picture: Canvas, room: Room) => Canvas;
  /** How the archive remembers it. The bare picture has only the floor and the walls. */
  recall?: (picture: Canvas, room: Room, bare: Canvas) => Canvas;
}

/** An area as its rooms' pictures need it. */
export interface Quarter {
  style: Style;
  dressings: Readonly<Record<string, Dressing>>;
  /** Doors that scenes open, by the words that their triggers send. */
  doors?: readonly string[];
}

/** What is known before anything is painted. */
function survey(key: string, plan: Plan, areaStyle: Style, { heads = [], mend, style: changes }: Dressing) {
  const style: Style = { ...areaStyle, ...changes };
  const { exits, floor, frame } = plan;
  mend?.(floor, plan);
  for (const { door, area } of exits) if (door) floor.mark(area, 0);
  const passages = findPassages(plan);
  const open = style.passage.own ? regionOf(passages, floor.area) : new Region(floor.area);
  const room: Room = { ...plan, key, heads, site: new Site(frame), faces: findFaces(floor, style.wall.heights, open) };
  return { open, passages, room, style };
}

export function paintRoom(key: string, plan: Plan, areaStyle: Style, dressing: Dressing = {}): Canvas {
  if (dressing.whole) return dressing.whole(plan.frame);
  const { open, passages, room, style } = survey(key, plan, areaStyle, dressing);
  const { exits, floor, lanterns, site, things } = room;
  const light = new Light(
    [
      ...lanterns.map(lanternLight),
      ...exits.flatMap(doorLight),
      ...(style.lamps?.(room) ?? []),
      ...(dressing.lights ?? []),
    ],
    floor,
    style.open,
    dressing.gloom ?? (() => (style.dims ? plan.gloom : 0)),
  );
  style.behind?.(room);
  paintEdges(site, floor, open, style.edge, light);
  style.floor(site, floor.without(open), light);
  for (const passage of passages) style.passage.paint(site, passage);
  style.ground?.(room);
  dressing.ground?.(room);
  for (const face of room.faces) paintWall(room, face, style.wall, light);
  joinCaps(site, room.faces, style.wall);
  const bare = dressing.recall && site.canvas.copy();
  for (const { door, area } of exits) if (door) style.door(room, area);
  style.adorn?.(room);
  for (const thing of things) paintThing(room, thing, style.things);
  dressing.furnish?.(room);
  const picture = dressing.finish?.(site.canvas, room) ?? site.canvas;
  return bare ? dressing.recall!(picture, room, bare) : picture;
}

/** Only what lies above the walkers, in the same place as in the room. */
export function paintForeground(key: string, plan: Plan, style: Style, dressing: Dressing): Canvas {
  const { covers = [], above } = dressing;
  const { room } = survey(key, plan, style, dressing);
  if (covers.length) {
    const { x, y } = plan.frame;
    const whole = paintRoom(key, plan, style, dressing);
    for (const area of covers)
      for (let row = area.y; row < area.y + area.height; row++)
        for (let column = area.x; column < area.x + area.width; column++)
          room.site.set(column, row, whole.get(column - x, row - y));
  }
  above?.(room);
  return room.site.canvas;
}

function paintThing(room: Room, { name, area }: Thing, painters: Style['things'] = {}): void {
  const painter = painters[name] ?? painters[name.slice(name.lastIndexOf('_'))];
  painter?.(room, area);
}

/** Lanterns light the ground round them with honey. */
const lanternLight = ([x, y]: readonly [number, number]): Spot => ({ x, y, rx: 62, ry: 44, strength: 0.7, warm: true });

/** Doors are lit from inside. */
const doorLight = ({ door, area: { x, y, width, height } }: Plan['exits'][number]): Spot[] =>
  door ? [{ x: x + width / 2, y: y + height, rx: width, ry: 40, strength: 0.5, warm: true }] : [];
