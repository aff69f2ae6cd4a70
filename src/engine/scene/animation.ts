import type { KintarAnimationResources } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { type Crop, cropped } from './crop';
import { KintarSprite, type SpriteOptions } from './sprite';

export interface AnimationOptions extends Omit<SpriteOptions, 'frames'> {
  /** Whether the sheet says how long each frame stays. */
  extrapolate?: boolean;
  resources?: KintarAnimationResources;
  /** Cuts each frame of the sheet further, by the rules of `crop`. */
  subcrop?: Partial<Crop>;
}

/** A sprite that shows the frames of a sprite sheet. */
export class KintarAnimation extends KintarSprite {
  extrapolate: boolean;
  resources: KintarAnimationResources | undefined;
  subcrop: Crop;

  /** The resources that the frame list was built from; none while they are still loading. */
  #built: KintarAnimationResources | undefined;

  constructor(options: AnimationOptions = {}) {
    super(options);
    this.extrapolate = options.extrapolate ?? true;
    this.resources = options.resources;
    this.subcrop = { bottom: 0, left: 0, right: 0, top: 0, ...options.subcrop };
    if (this.resources?.loaded) this.fix();
  }

  /**
   * Brings crop and duration in line with the present frame. The frame list is built anew only for other resources, for
   * those that have arrived since, or when forced.
   */
  fix(force = false): this {
    const { resources } = this;
    const sheet = resources?.data.loaded ? resources.data.value : undefined;
    if (force || resources !== this.#built) {
      this.#built = sheet && resources;
      this.frames = resources && sheet ? sheet.frames.map(() => resources.image) : [];
    }
    if (!sheet) return this;

    const { length } = sheet.frames;
    const current = sheet.frames[((this.index % length) + length) % length];
    if (!current) return this;
    const { x, y, w, h } = current.frame;
    const { crop } = this;
    const part = cropped(this.subcrop, w, h);
    crop.left = x + part.x;
    crop.top = y + part.y;
    // Negative, since a negative crop counts from the opposite edge (see `Crop`).
    crop.right = -(crop.left + part.width);
    crop.bottom = -(crop.top + part.height);
    if (this.extrapolate) this.duration = Math.round(current.duration / KintarMath.FRAME);
    return this;
  }

  override tick(): void {
    super.tick();
    this.fix();
  }

  /** Changes to the first frame of other resources. */
  use(resources: KintarAnimationResources): this {
    this.resources = resources;
    this.index = 0;
    this.step = 0;
    return resources.loaded ? this.fix() : this;
  }
}
