import type { Clock, PlainPoint } from '#engine/core';
import { type HitboxFilter, KintarHitbox, overlapped } from './hitbox';
import type { KintarObject } from './object';
import type { KintarRenderer } from './renderer';
import type { SizedOptions } from './sized';
import { KintarSprite } from './sprite';

export type Face = 'down' | 'left' | 'right' | 'up';

/** A figure from its four sides. */
export type FaceSprites = Record<Face, KintarSprite>;

export interface EntityOptions extends SizedOptions {
  face?: Face;
  sprites?: FaceSprites;
  /** The pixels by which it backs off at a time from an obstacle. */
  step?: number;
}

/** What walks are timed by: a renderer. */
export interface WalkClock extends Clock {
  readonly speed: { readonly value: number };
}

/** How near a way point counts as reached. */
const CLOSE = 1e-6;

/** A figure that walks. Its own box is what runs into things, its picture is the side that it faces. */
export class KintarEntity extends KintarHitbox {
  face: Face;
  sprites: FaceSprites;
  step: number;

  /** False while it walks along a way of its own. */
  idle = true;

  /** Ends that walk where it is. */
  task: (() => void) | null = null;

  constructor(options: EntityOptions = {}) {
    super(options);
    this.face = options.face ?? 'down';
    this.sprites = options.sprites ?? {
      down: new KintarSprite(),
      left: new KintarSprite(),
      right: new KintarSprite(),
      up: new KintarSprite(),
    };
    this.step = options.step ?? 1;
  }

  get sprite(): KintarSprite {
    return this.sprites[this.face];
  }

  /**
   * Moves as far as the hitboxes in its way allow, one axis after the other, so that it slides along walls. The filter
   * has to leave out the entity itself. Tells whether the entity has moved.
   */
  move<Layer extends string>(
    delta: Readonly<PlainPoint>,
    renderer?: KintarRenderer<Layer>,
    sources: readonly (Layer | KintarObject)[] = [],
    filter?: HitboxFilter,
  ): boolean {
    const { x, y } = this.position;
    const obstacles =
      renderer && filter !== undefined ? sources.flatMap(source => renderer.calculate(source, filter)) : [];
    this.#push('x', delta.x, obstacles);
    this.#push('y', delta.y, obstacles);
    const way = { x: this.position.x - x, y: this.position.y - y };
    if (way.x === 0 && way.y === 0) {
      this.#turn(delta);
      this.#stand();
      return false;
    }
    this.#turn(way);
    this.sprite.enable();
    return true;
  }

  override tick(): void {
    const { sprite } = this;
    if (this.children[0] !== sprite) this.objects[0] = sprite;
    super.tick();
  }

  /**
   * Walks from point to point, through everything, at `speed` pixels a tick. A new walk takes the place of the one
   * before; without a speed or points the entity just stops.
   */
  async walk(clock: WalkClock, speed?: number, ...points: Readonly<Partial<PlainPoint>>[]): Promise<void> {
    this.task?.();
    this.task = null;
    if (speed === undefined || !points.length) {
      this.#stand();
      this.idle = true;
      return;
    }
    let canceled = false;
    const task = () => {
      canceled = true;
    };
    this.task = task;
    this.idle = false;
    const duration = Math.round(15 / speed);
    let index = 0;
    await clock.when(subtick => {
      if (subtick) return false;
      if (!canceled) {
        this.sprite.duration = duration;
        if (!this.#approach(points[index], speed * clock.speed.value) || ++index < points.length) return false;
      }
      if (this.task === task) this.#stand();
      return true;
    });
    // By now another walk may be under way.
    if (this.task !== task) return;
    this.task = null;
    this.idle = true;
  }

  /** Goes up to `limit` towards the point on each axis and tells whether it is there. */
  #approach({ x = this.x, y = this.y }: Readonly<Partial<PlainPoint>>, limit: number): boolean {
    const stride = (way: number) => Math.min(Math.max(way, -limit), limit);
    this.move({ x: stride(x - this.x), y: stride(y - this.y) });
    if (Math.abs(x - this.x) > CLOSE || Math.abs(y - this.y) > CLOSE) return false;
    this.#stand();
    this.position.set(x, y);
    return true;
  }

  #push(axis: 'x' | 'y', distance: number, obstacles: readonly KintarHitbox[]): void {
    if (distance === 0) return;
    const { position } = this;
    const start = position[axis];
    position[axis] += distance;
    const hits = overlapped(this, obstacles);
    // Counted from the start position: an entity that can't move is back exactly there, without a rounding error.
    let way = distance;
    while (way !== 0 && hits.some(hit => this.detect(hit))) {
      way -= Math.sign(distance) * this.step;
      position[axis] = start + way;
      this.calculate();
    }
  }

  #stand(): void {
    for (const sprite of Object.values(this.sprites)) sprite.reset();
  }

  #turn({ x, y }: Readonly<PlainPoint>): void {
    if (y !== 0) this.face = y < 0 ? 'up' : 'down';
    else if (x !== 0) this.face = x < 0 ? 'left' : 'right';
  }
}
