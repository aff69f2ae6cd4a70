import { KintarPoint, type PlainPoint, type PointLike } from '#engine/core';
import { type EntityOptions, type Face, KintarEntity, type WalkClock } from './entity';
import { KintarHitbox } from './hitbox';

export interface PlayerOptions extends EntityOptions {
  /** How wide and how far the player reaches. */
  extent?: PointLike;
}

/** The anchor that puts a box before the figure, for each side. */
const REACH: Record<Face, PlainPoint> = {
  down: { x: 0, y: -1 },
  left: { x: 1, y: 0 },
  right: { x: -1, y: 0 },
  up: { x: 0, y: 1 },
};

/** The figure that the player leads. */
export class KintarPlayer extends KintarEntity {
  extent: KintarPoint;

  /** What the player can touch: a box on the side that they face. */
  readonly interactor = new KintarHitbox();

  /** Whether a scene leads the player in place of the keys. */
  puppet = false;

  #reaching: Face | undefined;

  constructor(options: PlayerOptions = {}) {
    super(options);
    this.extent = KintarPoint.from(options.extent ?? -1);
  }

  override tick(): void {
    if (this.face !== this.#reaching) this.#reach();
    if (this.children[1] !== this.interactor) this.objects[1] = this.interactor;
    super.tick();
  }

  override async walk(clock: WalkClock, speed?: number, ...points: Readonly<Partial<PlainPoint>>[]): Promise<void> {
    this.puppet = true;
    await super.walk(clock, speed, ...points);
    // A newer walk may have taken over.
    if (this.idle) this.puppet = false;
  }

  #reach(): void {
    const { extent, face, interactor } = this;
    this.#reaching = face;
    interactor.anchor.set(REACH[face]);
    if (face === 'left' || face === 'right') interactor.size.set(extent.y, extent.x);
    else interactor.size.set(extent);
  }
}
