// What a human player would see of a fight, and where they would expect everything to be in a moment.
import { content } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import {
  type KintarAnimation,
  type KintarHitbox,
  type KintarObject,
  KintarRectangle,
  KintarSprite,
} from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';

/** Reaction time: a player acts on what was to be seen 6 ticks (200 ms) ago. */
export const LATE = 6;

/** The kinds of danger at a place, as bits. Colored bullets count as white ones until the player knows the colors. */
export const danger = { hit: 1, blue: 2, orange: 4, close: 8, aimed: 16, beam: 32, near: 64 } as const;

/** The pixels that a careful player leaves between the heart and a bullet. */
const MARGIN = 3;
/** How many pixels a resting bullet may suddenly strike out to each side. */
const REACH = 12;
/** Pixels from the heart's middle to its edge, and the least from its middle to the wall of the box. */
const [HEART, WALL] = [3, 4];

export interface Shape {
  x: number;
  y: number;
  /** Half its width and height, before it is turned. */
  w: number;
  h: number;
  angle: number;
  threat: number;
  /** The picture or object that it is recognized by. */
  look?: object;
  /** Something that does more than fly. */
  kind?: 'beam' | 'bomb';
}

interface Room extends PlainPoint {
  sx: number;
  sy: number;
}

export interface Sight {
  heart: PlainPoint;
  room: Room;
  shapes: Map<unknown, Shape>;
}

const threats = { white: danger.hit, blue: danger.blue, orange: danger.orange, green: 0, yellow: 0 };

const shows = (object: KintarObject | undefined, picture: unknown) =>
  (object as KintarAnimation | undefined)?.resources === picture;

/** A strip right through the box, for something that is expected to shoot along it. */
const lane = ({ x, y }: PlainPoint, angle: number, width: number, threat: number = danger.aimed): Shape => ({
  x,
  y,
  angle,
  threat,
  w: 400,
  h: width / 2,
});

const isClipped = ({ parent }: KintarObject): boolean =>
  parent === battler.bullets || (parent !== undefined && isClipped(parent));

function outline(hitbox: KintarHitbox, isLearned: boolean): Shape {
  const { anchorX, anchorY, rotation, scaleX, scaleY, sizeX, sizeY, x, y } = hitbox.memory;
  const [w, h] = [(sizeX * scaleX) / 2, (sizeY * scaleY) / 2];
  const [cos, sin] = [KintarMath.cos(rotation), KintarMath.sin(rotation)];
  const { bullet, color = 'white' } = hitbox.metadata;
  const threat = threats[color as keyof typeof threats];
  const isBeam = !bullet && shows(hitbox.children[1], content.ibbSpecatk);
  return {
    x: x - w * anchorX * cos + h * anchorY * sin,
    y: y - w * anchorX * sin - h * anchorY * cos,
    w: Math.abs(isBeam ? 9 * scaleX : w),
    h: Math.abs(h),
    angle: rotation,
    threat: bullet ? (threat && !isLearned ? danger.hit : threat) : danger.aimed,
    look: (hitbox.children[0] as KintarAnimation | undefined)?.resources,
    kind: isBeam ? 'beam' : shows(hitbox.children[0], content.ibbLithium) ? 'bomb' : undefined,
  };
}

/** Notes everything that can hurt, and every warning sign. What is clipped by the box's border isn't seen. */
export function look(isLearned: boolean): Sight {
  const { x, y, sx, sy } = box;
  const turn = battler.box.rotation.value;
  const shapes = new Map<unknown, Shape>();
  // In a turned box the heart moves along the box's own axes, so all shapes are turned back.
  const add = (key: unknown, shape: Shape) => {
    const [cos, sin] = [KintarMath.cos(-turn), KintarMath.sin(-turn)];
    const [dx, dy] = [shape.x - x, shape.y - y];
    shapes.set(key, { ...shape, x: x + dx * cos - dy * sin, y: y + dx * sin + dy * cos, angle: shape.angle - turn });
  };
  for (const hitbox of renderer.calculate('menu', ({ metadata }) => metadata.bullet !== undefined)) {
    if (hitbox.transparent()) continue;
    const [min, max] = hitbox.region;
    const isInside = max.x > x - sx / 2 && min.x < x + sx / 2 && max.y > y - sy / 2 && min.y < y + sy / 2;
    const shape = outline(hitbox, isLearned);
    // A harmless hitbox that is fading out won't hurt anymore.
    const isSpent = !hitbox.metadata.bullet && hitbox.alpha.value < 1 && hitbox.alpha.task;
    if ((isInside || !isClipped(hitbox)) && shape.threat && !isSpent) add(hitbox, shape);
  }
  for (const sign of battler.bullets.children) {
    if (sign.alpha.value === 0) continue;
    if (sign instanceof KintarRectangle && Math.min(sign.size.x, sign.size.y) < 8)
      add(sign, lane(sign.position, sign.rotation.value + (sign.size.x < sign.size.y ? 90 : 0), 8));
    else if (sign instanceof KintarSprite && sign.frames[0] === content.ibbCrosshair)
      for (const angle of [45, 135]) add(`${sign.x} ${sign.y} ${angle}`, lane(sign.position, angle, 8));
  }
  for (const thing of battler.bullets.children) for (const shape of fields(thing)) add(shape.look, shape);
  return { heart: battler.SOUL.position.value(), room: { x, y, sx, sy }, shapes };
}

/** Dangers that have no hitbox: black holes, burning planets, and eyes that hurt whoever is in their sight. */
function fields(thing: KintarObject): Shape[] {
  const { x, y } = thing;
  const picture = thing instanceof KintarSprite && thing.frames[0];
  const round = (radius: number): Shape[] => [
    { x, y, w: radius, h: radius, angle: 0, threat: danger.hit, look: thing },
  ];
  if (picture === content.ibbOrb) return round(20 * thing.scale.x);
  if (picture === content.ibbPlanet) return round(144);
  const cones = thing.children.filter(child => child instanceof KintarSprite && child.frames[0] === content.ibbEyecone);
  return cones.map(cone => {
    const angle = cone.rotation.value;
    const { x: dx, y: dy } = KintarMath.ray(angle, 55);
    const threat = cone.alpha.value === 1 ? danger.hit : danger.beam;
    return { x: x + dx, y: y + dy, w: 40, h: 22, angle, threat, look: cone };
  });
}

const minus = (one: PlainPoint, other: PlainPoint): PlainPoint => ({ x: one.x - other.x, y: one.y - other.y });
const size = ({ x, y }: PlainPoint) => Math.hypot(x, y);
/** The rotation and scale that turn one velocity into the other, as a complex number. */
const ratio = (one: PlainPoint, { x, y }: PlainPoint): PlainPoint => {
  const square = x * x + y * y;
  return { x: (one.x * x + one.y * y) / square, y: (one.y * x - one.x * y) / square };
};
const turned = (one: PlainPoint, by: PlainPoint): PlainPoint => ({
  x: one.x * by.x - one.y * by.y,
  y: one.x * by.y + one.y * by.x,
});

/**
 * Where a shape will be, tick by tick after it was seen: it keeps to a pull, or to a bend in which it may slow down, if
 * that was steady in the ticks before; else it goes straight on.
 */
function follow(seen: Shape, before: readonly (Shape | undefined)[], ticks: number): Shape[] {
  const [one, two, three] = before;
  if (!one) return Array<Shape>(ticks).fill(seen);
  let speed = minus(seen, one);
  let next = (now: PlainPoint) => now;
  if (two && three) {
    const last = minus(one, two);
    const first = minus(two, three);
    const pull = minus(speed, last);
    const bend = ratio(speed, last);
    if (size(minus(pull, minus(last, first))) < 0.001) next = now => ({ x: now.x + pull.x, y: now.y + pull.y });
    else if (size(minus(bend, ratio(last, first))) < 0.05 && size(bend) < 1.1) next = now => turned(now, bend);
    else speed = { x: (seen.x - three.x) / 3, y: (seen.y - three.y) / 3 };
  }
  const spin = seen.angle - one.angle;
  const way: Shape[] = [];
  let at = seen;
  for (let tick = 0; tick < ticks; tick++) {
    speed = next(speed);
    at = { ...at, x: at.x + speed.x, y: at.y + speed.y, angle: at.angle + (Math.abs(spin) < 60 ? spin : 0) };
    way.push(at);
  }
  return way;
}

/** Whether a resting spear trembles, the sign that it is about to thrust. */
function trembles(seen: Shape, [one, two, three]: readonly (Shape | undefined)[]): boolean {
  if (!one || !two || !three) return false;
  const last = minus(one, two);
  return size(minus(minus(seen, one), last)) > 1.5 && size(minus(last, minus(two, three))) > 1.5;
}

/** For how many decisions in a row a thing has rested. After `PATIENCE` of them it isn't expected to strike anymore. */
const rest = new WeakMap<object, number>();
const PATIENCE = 15;

/** The pictures of bullets that have been seen to follow the heart up and down. */
const followers = new WeakSet<object>();

/** Whether it keeps level with the heart, so that there is no way out above or below. */
function keepsLevel(key: unknown, sights: readonly Sight[]): boolean {
  const { look } = sights[0].shapes.get(key)!;
  const gaps = sights.map(({ heart, shapes }) => Math.abs(heart.y - (shapes.get(key)?.y ?? Number.NaN)));
  if (!look || !gaps.every(gap => gap < 2.5)) return false;
  if (Math.abs(sights[0].heart.y - sights[sights.length - 1].heart.y) > 3) followers.add(look);
  return followers.has(look);
}

/** A place where bullets have appeared, measured from the middle of the box. */
export interface Source extends Shape {
  /** Ticks since a bullet last appeared there, and between the last two. */
  age: number;
  rhythm: number;
}

/** A map of the box for each tick to come, with the dangers at every place that the heart can reach. */
export class Foresight {
  readonly #rooms: Room[];
  readonly #cells: Uint8Array[];
  readonly #width: number;
  readonly #height: number;

  /** Takes the last sights, the latest first. */
  constructor(sights: readonly Sight[], sources: readonly Source[], ticks: number) {
    const { room } = sights[0];
    const last = (sights[1] ?? sights[0]).room;
    this.#width = Math.max(1, Math.ceil(room.sx - 2 * WALL) + 1);
    this.#height = Math.max(1, Math.ceil(room.sy - 2 * WALL) + 1);
    this.#rooms = Array.from({ length: ticks + 1 }, (_, tick) => {
      const time = Math.min(tick, 10);
      return { ...room, x: room.x + (room.x - last.x) * time, y: room.y + (room.y - last.y) * time };
    });
    this.#cells = this.#rooms.map(() => new Uint8Array(this.#width * this.#height));
    for (const source of sources)
      for (let tick = 1; tick <= ticks; tick++) {
        const { x, y } = this.#rooms[tick];
        const shape = { ...source, x: x + source.x, y: y + source.y };
        const isDue = Math.abs(source.age + tick - source.rhythm) < 4;
        if (isDue) this.#stamp(tick, shape, 1, danger.hit);
        else if (tick % 3 === 0) this.#stamp(tick, { ...shape, w: 4, h: 4 }, MARGIN, danger.close);
      }
    const [seen, ...before] = sights.slice(LATE);
    for (const [key, shape] of seen?.shapes ?? []) {
      const path = before.slice(0, 3).map(({ shapes }) => shapes.get(key));
      const way = follow(shape, path, LATE + ticks);
      const isThrusting = Math.max(shape.w, shape.h) > 4 * Math.min(shape.w, shape.h) && trembles(shape, path);
      const isWall = before.length > 2 && keepsLevel(key, [seen, ...before]);
      const { x, y } = path[0] ?? shape;
      const rests = path[0] !== undefined && Math.hypot(shape.x - x, shape.y - y) < (shape.kind === 'beam' ? 3 : 0.5);
      const age = typeof key === 'object' && key && rests ? (rest.get(key) ?? 0) + 1 : 0;
      if (age) rest.set(key as object, age);
      const aim = rests && age < PATIENCE ? this.#aimOf(shape, seen.room) : undefined;
      for (let tick = 1; tick <= ticks; tick++) {
        if (aim) this.#stamp(tick, aim, 0, aim.threat);
        if (shape.kind === 'beam') continue;
        const next = way[LATE + tick - 1];
        if (isWall) Object.assign(next, { angle: 0, w: Math.max(shape.w, shape.h), h: 400 });
        if (shape.kind === 'bomb' && !rests && this.#burst(tick, next)) continue;
        this.#stamp(tick, next, 0.5, shape.threat);
        if (isThrusting) {
          const { h, w } = next;
          this.#stamp(tick, lane(next, next.angle + (h > w ? 90 : 0), 2 * Math.min(w, h) + 8), 0, danger.beam);
        }
        if (shape.threat !== danger.hit) continue;
        this.#stamp(tick, next, MARGIN, danger.close);
        if (tick % 3 === 0) this.#stamp(tick, next, 4 * MARGIN, danger.near);
      }
    }
  }

  room(tick: number): Room {
    return this.#rooms[tick];
  }

  at(tick: number, x: number, y: number): number {
    const room = this.#rooms[tick];
    const column = Math.min(Math.max(Math.round(x - room.x + room.sx / 2 - WALL), 0), this.#width - 1);
    const row = Math.min(Math.max(Math.round(y - room.y + room.sy / 2 - WALL), 0), this.#height - 1);
    return this.#cells[tick][row * this.#width + column];
  }

  /**
   * Where a resting thing will probably strike: beams and spears along their length, things at a wall straight across
   * the box, all others close around them.
   */
  #aimOf(shape: Shape, { sx, sy, x, y }: Room): Shape {
    const { angle, h, kind, w } = shape;
    if (kind === 'beam') return lane(shape, angle + 90, 2 * w, danger.beam);
    if (Math.max(w, h) > 4 * Math.min(w, h)) return lane(shape, angle + (h > w ? 90 : 0), 2 * Math.min(w, h));
    if (Math.abs(Math.abs(shape.x - x) - sx / 2) < 10) return lane(shape, 0, 2 * h);
    if (Math.abs(Math.abs(shape.y - y) - sy / 2) < 12) return lane(shape, 90, 2 * w);
    return { ...shape, w: w + REACH, h: h + REACH, threat: danger.aimed };
  }

  /** A bomb bursts at the wall that it flies to. */
  #burst(tick: number, { x, y }: Shape): boolean {
    const { sx, sy, ...room } = this.#rooms[tick];
    const beyond = Math.max(Math.abs(x - room.x) - sx / 2, y - room.y - sy / 2);
    if (beyond < 0) return false;
    const place = { x: Math.min(Math.max(x, room.x - sx / 2), room.x + sx / 2), y: Math.min(y, room.y + sy / 2) };
    if (beyond < 30) this.#stamp(tick, { ...place, w: 22, h: 30, angle: 0, threat: danger.hit }, 0, danger.hit);
    return true;
  }

  #stamp(tick: number, { angle, h, w, x, y }: Shape, margin: number, threat: number): void {
    const cells = this.#cells[tick];
    const room = this.#rooms[tick];
    const [left, top] = [room.x - room.sx / 2 + WALL, room.y - room.sy / 2 + WALL];
    const [cos, sin] = [KintarMath.cos(angle), KintarMath.sin(angle)];
    const reach = HEART + margin;
    const [c, s] = [Math.abs(cos), Math.abs(sin)];
    const [across, along] = [w * c + h * s + reach, w * s + h * c + reach];
    const [wide, high] = [w + reach * (c + s), h + reach * (c + s)];
    const [first, end] = [Math.max(0, Math.ceil(x - across - left)), Math.min(this.#width - 1, x + across - left)];
    const bottom = Math.min(this.#height - 1, y + along - top);
    for (let row = Math.max(0, Math.ceil(y - along - top)); row <= bottom; row++) {
      const dy = top + row - y;
      for (let column = first; column <= end; column++) {
        const dx = left + column - x;
        if (Math.abs(dx * cos + dy * sin) < wide && Math.abs(dy * cos - dx * sin) < high)
          cells[row * this.#width + column] |= threat;
      }
    }
  }
}
