import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { KintarUtils } from '#engine/core';
import { KintarAsset } from './asset';
import { FileCache } from './file-cache';
import { KintarImageUtils } from './image-utils';

/**
 * Gives a pixel new values for red, green, blue and alpha, or none to leave it alone. All are 0 to 255, colors not
 * multiplied by alpha. `pixels` are the bytes of the whole picture, changed up to this pixel.
 */
export type PixelShader = (
  red: number,
  green: number,
  blue: number,
  alpha: number,
  x: number,
  y: number,
  pixels: Uint8ClampedArray,
) => readonly [red: number, green: number, blue: number, alpha: number] | undefined;

/** Whatever shows a texture. */
export interface TextureHolder {
  texture: Texture;
}

/** A picture. The sprites that show it follow when it is loaded and released. */
export class KintarImage extends KintarAsset<TextureSource> {
  static readonly cache = new FileCache<TextureSource>('IMAGE', KintarImageUtils.EMPTY, async (location, wanted) => {
    const file = await KintarUtils.xhr(location, 'blob');
    if (!wanted()) return undefined;
    const bitmap = await createImageBitmap(file);
    if (wanted()) return new ImageSource({ resource: bitmap });
    bitmap.close();
    return undefined;
  });

  /**
   * The sprites that show the picture. An array, since a `Set` that grows leaves its old tables behind: one of those
   * that has got among the browser's old objects would keep every dropped bullet until the next full garbage
   * collection.
   */
  readonly sprites: TextureHolder[] = [];

  constructor(
    public source: string,
    public shader?: PixelShader,
  ) {
    super();
  }

  override get value(): TextureSource {
    return super.value ?? KintarImageUtils.EMPTY;
  }

  /** Puts the whole picture on a sprite, now or as soon as it has loaded. Whoever draws the sprite crops it. */
  show(sprite: TextureHolder): void {
    if (!this.sprites.includes(sprite)) this.sprites.push(sprite);
    retexture(sprite, this._value);
  }

  /** Takes the picture off a sprite. */
  hide(sprite: TextureHolder): void {
    const index = this.sprites.indexOf(sprite);
    if (index !== -1) this.sprites.splice(index, 1);
    retexture(sprite);
  }

  protected override async loader(): Promise<TextureSource> {
    const { shader } = this;
    const image = await KintarImage.cache.open(this);
    return shader && image !== KintarImageUtils.EMPTY ? shade(image, shader) : image;
  }

  protected override arrived(image: TextureSource): void {
    for (const sprite of this.sprites) retexture(sprite, image);
  }

  protected override unloader(image: TextureSource | undefined): void {
    KintarImage.cache.close(this);
    // Frees the GPU's copy alone. Whoever still draws the picture has it uploaded again.
    image?.unload();
    for (const sprite of this.sprites) retexture(sprite);
  }
}

/** Each sprite has a texture of its own, since its crop is kept in there. */
function retexture(sprite: TextureHolder, image?: TextureSource): void {
  KintarImageUtils.dumpster.push(sprite.texture);
  if (!image) {
    sprite.texture = Texture.EMPTY;
    return;
  }
  const texture = new Texture({ source: image, frame: new Rectangle(0, 0, image.width, image.height), dynamic: true });
  // Pictures never change their size, and whenever one of their hundreds of listeners went, the list would be copied.
  image.off('resize', texture.update, texture);
  sprite.texture = texture;
}

async function shade(image: TextureSource, shader: PixelShader): Promise<TextureSource> {
  const { pixelWidth: width, pixelHeight: height } = image;
  const bytes = KintarImageUtils.pixels(image);
  for (let y = 0, i = 0; y < height; y++) {
    for (let x = 0; x < width; x++, i += 4) {
      const pixel = shader(bytes[i], bytes[i + 1], bytes[i + 2], bytes[i + 3], x, y, bytes);
      // Fractions are dropped here, as the array itself would round.
      if (pixel) for (let channel = 0; channel < 4; channel++) bytes[i + channel] = Math.trunc(pixel[channel]);
    }
  }
  return new ImageSource({ resource: await createImageBitmap(new ImageData(bytes, width, height)) });
}
