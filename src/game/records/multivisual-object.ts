import { type KintarAnimationResources, KintarImage } from '#engine/assets';
import { type AnimationOptions, KintarAnimation, KintarObject, KintarSprite, type ObjectOptions } from '#engine/scene';

/** An object that shows either a still picture or an animation, beneath its other children. */
export class ZorvaneMultivisualObject extends KintarObject {
  readonly animation: KintarAnimation;
  readonly sprite: KintarSprite;

  constructor(options: ObjectOptions = {}, visual: AnimationOptions = {}) {
    super(options);
    this.animation = new KintarAnimation(visual);
    this.sprite = new KintarSprite(visual);
  }

  /** Changes to another picture, or to the first frame of another animation. */
  use(asset: KintarImage | KintarAnimationResources): this {
    if (asset instanceof KintarImage) {
      this.sprite.frames[0] = asset;
      this.#put(this.sprite, this.animation);
    } else {
      this.animation.use(asset);
      this.#put(this.animation, this.sprite);
    }
    return this;
  }

  #put(visual: KintarSprite, other: KintarSprite): void {
    this.detach(other);
    if (!this.objects.includes(visual)) this.objects.unshift(visual);
  }
}
