import { Sprite, Texture } from 'pixi.js';
import { type KintarImage, KintarImageUtils, type TextureHolder } from '#engine/assets';
import { KintarPoint } from '#engine/core';
import { type AnchoredOptions, KintarAnchoredObject } from './anchored';
import { type Crop, cropped } from './crop';
import type { Style } from './style';

export interface SpriteOptions extends AnchoredOptions {
  /** Whether the frames follow each other. */
  active?: boolean;
  crop?: Partial<Crop>;
  /** How many ticks each frame stays. */
  duration?: number;
  /** An empty one shows nothing. */
  frames?: (KintarImage | undefined)[];
  index?: number;
  reverse?: boolean;
  /** Ticks that the present frame has had already. */
  step?: number;
}

/** PixiJS sprites that no object uses at present, kept for the next: a dropped one is slow to leave the memory. */
const spares: Sprite[] = [];

/** A picture, or several that follow each other. */
export class KintarSprite extends KintarAnchoredObject implements TextureHolder {
  active: boolean;
  crop: Crop;
  duration: number;
  frames: (KintarImage | undefined)[];
  index: number;
  reverse: boolean;
  step: number;

  /** The image that is shown now. */
  image: KintarImage | null = null;

  #sprite: Sprite | undefined;

  constructor(options: SpriteOptions = {}) {
    super(options);
    this.active = options.active ?? false;
    this.crop = { bottom: 0, left: 0, right: 0, top: 0, ...options.crop };
    this.duration = options.duration ?? 1;
    this.frames = options.frames ?? [];
    this.index = options.index ?? 0;
    this.reverse = options.reverse ?? false;
    this.step = options.step ?? 0;
  }

  /** The GPU's sprite, borrowed until the teardown. Whatever is set on it has to be set at every draw. */
  get sprite(): Sprite {
    return (this.#sprite ??= spares.pop() ?? new Sprite());
  }

  /** The image puts its texture here when it is shown, loads or goes. */
  get texture(): Texture {
    return this.#sprite?.texture ?? Texture.EMPTY;
  }
  set texture(texture: Texture) {
    this.sprite.texture = texture;
    this.#cut();
  }

  /** Goes one tick on in the frames. */
  advance(): void {
    if (!this.active || ++this.step < this.duration) return;
    this.step = 0;
    this.index += this.reverse ? -1 : 1;
    if (this.index < 0) this.index = this.frames.length - 1;
    else if (this.index >= this.frames.length) this.index = 0;
  }

  override compute(frame = this.frame()): KintarPoint {
    if (!frame?.loaded) return new KintarPoint();
    const { width, height } = cropped(this.crop, frame.value.width, frame.value.height);
    return new KintarPoint(width, height);
  }

  disable(): this {
    this.active = false;
    return this;
  }

  override draw(style: Style): void {
    if (!this.frame()?.loaded || this.transparent()) {
      this.show(undefined);
      return;
    }
    const { anchor, sprite } = this;
    this.show(sprite);
    this.refresh();
    sprite.anchor.set((anchor.x + 1) / 2, (anchor.y + 1) / 2);
    sprite.blendMode = this.getBlend(style);
    sprite.tint = this.getTint(style);
  }

  enable(duration = this.duration): this {
    this.active = true;
    this.duration = duration;
    return this;
  }

  /** The image of the present frame. */
  frame(): KintarImage | undefined {
    const { length } = this.frames;
    return this.frames[((this.index % length) + length) % length];
  }

  /** The pixels that are shown: red, green, blue and alpha of each, row by row from the top. */
  read(frame = this.frame()): Uint8ClampedArray {
    if (!frame?.loaded) return new Uint8ClampedArray();
    const { bottom, left, right, top } = this.crop;
    const crop = { bottom: Math.round(bottom), left: Math.round(left), right: Math.round(right), top: Math.round(top) };
    return KintarImageUtils.pixels(frame.value, cropped(crop, frame.value.width, frame.value.height));
  }

  /** Shows an image, or none, as the crop has it. */
  refresh(frame: KintarImage | null = this.frame() ?? null): void {
    if (frame === this.image) {
      this.#cut();
      return;
    }
    this.image?.hide(this);
    this.image = frame;
    frame?.show(this);
  }

  /** Stops on the first frame. */
  reset(): this {
    this.active = false;
    this.index = 0;
    this.step = 0;
    return this;
  }

  override setup(): void {
    this.refresh();
    super.setup();
  }

  override teardown(): void {
    this.refresh(null);
    this.show(undefined);
    if (this.#sprite) spares.push(this.#sprite);
    this.#sprite = undefined;
    super.teardown();
  }

  override tick(): void {
    this.advance();
    super.tick();
  }

  #cut(): void {
    const { texture } = this;
    if (texture === Texture.EMPTY) return;
    const { x, y, width, height } = cropped(this.crop, texture.source.width, texture.source.height);
    const { frame } = texture;
    if (frame.x === x && frame.y === y && frame.width === width && frame.height === height) return;
    frame.x = x;
    frame.y = y;
    frame.width = width;
    frame.height = height;
    texture.update();
  }
}
