// Light runs along the joints of the core's floor, from plate to plate, until it comes to the edge.
import { content } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { instance, temporary } from '#framework';

/** A joint by its picture, or the way to the plate on which the next one lies. */
type Piece = number | PlainPoint;

const routes: readonly (readonly Piece[])[] = [
  [0, 1, 2, 3, 4, { x: 0, y: -10 }, 9, 8, 7, { x: 20, y: 0 }, 0],
  [0, 11, 10, { x: 0, y: 10 }, 3, 4, 5, 6, 7, { x: 20, y: 0 }, 0],
  [5, 6, 8, 9, { x: 0, y: 10 }, 5, 10, 11, 1, 2, { x: 0, y: -10 }, 10],
];
const joints = routes.map(route => [...new Set(route.filter(piece => typeof piece === 'number'))]);

const PLATE = 20;
/** On a floor of so many plates, a light starts every second. */
const PLATES = 150;
const TINT = 0xd08a3c;
/** A light is at its brightest after so many steps. */
const FULL = 10;

const any = <Thing>(list: readonly Thing[]): Thing => list[Math.floor(Math.random() * list.length)];

/** The corners of the plates that the room's areas consist of, each once. */
function layPlates(areas: readonly KintarObject[]): PlainPoint[] {
  const plates = new Map<string, PlainPoint>();
  for (const area of areas) {
    if (!(area instanceof KintarHitbox)) continue;
    const { position, size } = area;
    const [left, top] = [Math.min(position.x, position.x + size.x), Math.min(position.y, position.y + size.y)];
    for (let x = left; x < left + Math.abs(size.x); x += PLATE)
      for (let y = top; y < top + Math.abs(size.y); y += PLATE) plates.set(`${x} ${y}`, { x, y });
  }
  return [...plates.values()];
}

const glow = { blend: 'add', resources: content.iooAFloorsegment, tint: TINT } as const;

/** What stays behind for a moment. */
class Afterglow extends KintarAnimation {
  override tick(): void {
    super.tick();
    this.alpha.value *= 0.8;
    if (this.alpha.value < 0.04) this.parent?.detach(this);
  }
}

class Light extends KintarAnimation {
  #route = Math.floor(Math.random() * routes.length);
  #steps = 1;
  readonly #way = any([1, -1]);

  constructor(readonly plates: readonly PlainPoint[]) {
    super({ ...glow, alpha: 1 / FULL, priority: 2 });
    this.index = any(joints[this.#route]);
    const { x, y } = any(plates);
    this.position.set(x, y + any([0, PLATE / 2]));
  }

  override tick(): void {
    if (!this.#run() || !this.#run()) this.parent?.detach(this);
    super.tick();
  }

  /** Goes on by a joint, unless the floor ends there. */
  #run(): boolean {
    if (Math.random() < 0.33) this.#turn();
    const route = routes[this.#route];
    const way = this.#way;
    let next = (way > 0 ? route.indexOf(this.index) : route.lastIndexOf(this.index)) + way;
    const piece = route[next];
    if (typeof piece === 'object') {
      const place = this.position.add(piece.x * way, piece.y * way);
      if (!this.plates.some(({ x, y }) => place.x === x && (place.y === y || place.y === y + PLATE / 2))) return false;
      this.position.set(place);
      next += way;
    }
    const { alpha, position } = this;
    this.index = route[next] as number;
    this.parent?.attach(new Afterglow({ ...glow, alpha: alpha.value, index: this.index, position, priority: 1 }));
    alpha.value = Math.min(++this.#steps, FULL) / FULL;
    return true;
  }

  #turn(): void {
    const route = (this.#route + any([0, 1])) % routes.length;
    if (joints[route].includes(this.index)) this.#route = route;
  }
}

/** Starts lights, the more of them the larger the floor is. */
class Lights extends KintarObject {
  #wait = 0;

  constructor(readonly plates: readonly PlainPoint[]) {
    super();
  }

  override tick(): void {
    super.tick();
    this.#wait -= KintarMath.FRAME;
    if (this.#wait > 0) return;
    this.#wait = (1000 * PLATES) / this.plates.length;
    this.attach(new Light(this.plates));
  }
}

/** Lets them run in the present room, if it has such a floor. */
export function lightFloor(): void {
  const floor = instance('below', 'hexfloor')?.object;
  const plates = floor ? layPlates(floor.children) : [];
  if (floor && plates.length > 0) temporary(new Lights(plates), floor);
}
