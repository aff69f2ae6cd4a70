// What Tibbra, the spider lady, serves: spiders, croissants and donuts, which run along the lines of her web.
import { content } from '#assets';
import { Turn } from '#content/common';
import { KintarSprite } from '#engine/scene';
import { battler, box, distanceGravity, throwSpecks } from '#framework';
import { renderer } from '#game/core';

/** From one line to the next. */
export const GAP = 20;

/** The numbers of what there is. */
export const menu = { spider: 0, croissant: 1, donut: 2 } as const;
export type Dish = (typeof menu)[keyof typeof menu];

const dishes = {
  [menu.spider]: { outline: 'ibbSpiderOutline', picture: 'ibbSpider', size: 10, speed: 1 },
  [menu.croissant]: { outline: 'ibbCrossiantOutline', picture: 'ibbCrossiant', size: { x: 6, y: 10 }, speed: 1.5 },
  [menu.donut]: { outline: 'ibbDonutOutline', picture: 'ibbDonut', size: 8, speed: 1.25 },
} as const;

interface Order {
  dish: Dish;
  /** The line that it runs on, 0 being the first one. */
  line: number;
  /** Where it comes from: 1 is the right, -1 the left. */
  side: number;
  pace?: number;
  /** A donut bounces between three lines, and goes down first with 1, up with -1. */
  bounce?: number;
}

/** What a donut loses where it bounces. */
const ICING = [0xe2588f, 0xffc2cf, 0xffffff];

/** How far outside the box they start, and how far outside they are done. */
const START = 45;
const END = 24;
/** How far from the opposite wall a croissant turns back. */
const TURN = 15;
/** Pixels from the middle at which a pastry loses the outline that has announced it. */
const SEEN = 10;

/** Serves one turn. The lower the speed, the slower everything comes, and the longer the breaks. */
export class Table {
  readonly #served = new Set<Promise<void>>();
  readonly #turn = new Turn(5);

  constructor(readonly speed: number) {}

  wait(ms: number): Promise<void> {
    return renderer.pause(ms / this.speed);
  }

  /** Completes when it has gone. */
  serve({ bounce = 0, dish, line: index, pace = 5, side }: Order): Promise<void> {
    const { outline, picture, size, speed: factor } = dishes[dish];
    const { line } = battler;
    const speed = pace * this.speed * factor;
    const way = box.sx / 2 + START;
    const returns = dish === menu.croissant;
    const { bullet, detach, detached } = this.#turn.launch({
      gravity: { x: returns ? side * distanceGravity(speed, way + box.sx / 2 - TURN) : 0 },
      lasting: true,
      objects: [new KintarSprite({ anchor: 0, frames: [content[picture]], scale: 0.5 })],
      position: { x: box.x + side * way, y: box.y1 + line.offset + GAP * index },
      size,
      spin: returns ? side * 4 * this.speed : 0,
      velocity: { x: -side * speed },
    });

    // Its place below the upper edge of the box, which lines and pastries are pulled along with.
    let height = line.offset + GAP * index;
    let climb = bounce * pace * this.speed * 0.75;
    let age = 0;
    const turnBack = () => {
      throwSpecks(bullet.position, { angle: 90 * Math.sign(-climb), count: 5, tints: ICING });
      climb = -climb;
    };
    bullet.on('tick', () => {
      height += line.loop + climb;
      if (climb < 0 && height <= line.offset) turnBack();
      else if (climb > 0 && height >= line.offset + 2 * GAP) turnBack();
      bullet.position.y = box.y1 + height;
      if (++age > 120 / pace && Math.abs(bullet.x - box.x) > box.sx / 2 + END) detach();
    });

    const shade = new KintarSprite({ anchor: 0, frames: [content[outline]], scale: 0.5 });
    shade.on('pre-render', () => {
      const { position, rotation } = battler.box;
      shade.position.set(bullet.position.shift(rotation.value, 0, position));
      shade.rotation.value = bullet.rotation.value + rotation.value;
    });
    const hide = this.#turn.show(shade, battler.overlay);
    shade.on('tick', () => {
      if (Math.abs(bullet.x - box.x) < SEEN) hide();
    });
    void detached.then(hide);

    this.#served.add(detached);
    void detached.then(() => this.#served.delete(detached));
    return detached;
  }

  /** Takes everything away that is on the lines. */
  clear(): void {
    this.#turn.end();
  }

  /** Completes when nothing is on the lines anymore. */
  async empty(): Promise<void> {
    await Promise.all(this.#served);
  }
}
