// Specks that fly off where something lands, breaks or hits. They can only be seen: nothing touches them.
import { Container, Sprite, Texture } from 'pixi.js';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { events, renderer } from '#game/core';
import { battle } from './state';

export interface SpecksOptions {
  /** Taken in turn. */
  tints?: readonly number[];
  count?: number;
  /** The way they fly in degrees, and how far they stray from it to either side. */
  angle?: number;
  spread?: number;
  /** The pixels that the fastest fly in a tick. */
  speed?: number;
  /** How wide they are, until they shrink before they go. Nobody must take them for a bullet. */
  size?: number;
  /** Added to their fall on every tick. */
  weight?: number;
  /** The ticks that the last one lives. */
  life?: number;
}

/** So many can be in the air at once. One more takes the place of the oldest. */
const POOL = 96;

class Speck {
  readonly sprite = new Sprite({ anchor: 0.5, texture: Texture.WHITE });
  dx = 0;
  dy = 0;
  weight = 0;
  size = 1;
  /** The ticks that are left, and those that it began with. */
  left = 0;
  life = 0;
}

/** The specks of one place. They are used again, so that a burst makes no new objects. */
class Specks extends KintarObject {
  readonly #specks: Speck[] = [];
  readonly #picture = new Container();
  #next = 0;

  constructor() {
    super({ priority: 1 });
    this.show(this.#picture);
  }

  throw({ x, y }: PlainPoint, options: SpecksOptions): void {
    const { angle = -90, count = 6, life = 12, speed = 2, spread = 60, tints = [0xffffff] } = options;
    const { size = 1, weight = 0.1 } = options;
    for (let index = 0; index < count; index++) {
      const speck = this.#take();
      // Each has its own share of the fan, so that they don't bunch.
      const way = angle + spread * ((2 * (index + Math.random())) / count - 1);
      const pace = speed * (0.4 + 0.6 * Math.random());
      speck.dx = pace * KintarMath.cos(way);
      speck.dy = pace * KintarMath.sin(way);
      speck.size = size;
      speck.weight = weight;
      speck.life = speck.left = Math.ceil(life * (0.5 + 0.5 * Math.random()));
      speck.sprite.position.set(x, y);
      speck.sprite.tint = tints[index % tints.length];
      show(speck);
    }
  }

  override tick(): void {
    super.tick();
    let isOver = true;
    for (const speck of this.#specks) {
      if (speck.left === 0) continue;
      speck.left--;
      speck.dy += speck.weight;
      speck.sprite.x += speck.dx;
      speck.sprite.y += speck.dy;
      show(speck);
      isOver = false;
    }
    if (isOver) this.group?.remove(this);
  }

  clear(): void {
    for (const speck of this.#specks) {
      speck.left = 0;
      show(speck);
    }
  }

  #take(): Speck {
    const speck = this.#specks[this.#next] ?? this.#add();
    this.#next = (this.#next + 1) % POOL;
    return speck;
  }

  #add(): Speck {
    const speck = new Speck();
    this.#specks.push(speck);
    this.#picture.addChild(speck.sprite);
    return speck;
  }
}

function show({ left, life, size, sprite }: Speck): void {
  sprite.visible = left > 0;
  sprite.setSize(left > life / 3 ? size : size / 2);
}

const boxed = new Specks();
const free = new Specks();

/** Lets specks fly from a place of the screen, within the box or, if `isFree`, in front of everything. */
export function throwSpecks(place: PlainPoint, options: SpecksOptions = {}, isFree = false): void {
  const specks = isFree ? free : boxed;
  if (!specks.group) {
    specks.clear();
    if (isFree) renderer.attach('menu', specks);
    else battle.bullets.attach(specks);
  }
  specks.throw(place, options);
}

events.on('battle-exit', () => {
  renderer.detach('menu', free);
  battle.bullets.detach(boxed);
});
