import { Color, ImageSource, type Texture, type TextureSource } from 'pixi.js';
import { KintarCache } from '#engine/core';

export interface PixelArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

let extract: CanvasRenderingContext2D | undefined;

/** The canvas on which pictures are read. Reading them back from the GPU would give colors multiplied by alpha. */
function getExtract(): CanvasRenderingContext2D {
  extract ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  return extract;
}

/** The bytes of a picture, or of a part of it: red, green, blue and alpha of each pixel, row by row from the top. */
function pixels(
  image: TextureSource,
  { x, y, width, height }: PixelArea = { x: 0, y: 0, width: image.pixelWidth, height: image.pixelHeight },
): Uint8ClampedArray<ArrayBuffer> {
  if (width < 1 || height < 1) return new Uint8ClampedArray();
  const reader = getExtract();
  // Giving a canvas its size clears it.
  reader.canvas.width = width;
  reader.canvas.height = height;
  reader.drawImage(image.resource, -x, -y);
  return reader.getImageData(0, 0, width, height).data;
}

const channel = (color: number, unit: number) => Math.floor(color / unit) % 256;

/** The color at `t` on the way from one color to another. */
function gradient(from: number, to: number, t: number): number {
  let color = 0;
  for (const unit of [65536, 256, 1]) {
    const start = channel(from, unit);
    color += Math.round(start + (channel(to, unit) - start) * t) * unit;
  }
  return color;
}

function parseColor(text: string): number {
  try {
    const [red, green, blue] = new Color(text).toUint8RgbArray();
    return red * 65536 + green * 256 + blue;
  } catch (error) {
    reportError(error);
    return 0xffffff;
  }
}

export const KintarImageUtils = {
  /** One transparent pixel, in place of an image that isn't loaded or can't be. */
  EMPTY: new ImageSource({ resource: new OffscreenCanvas(1, 1) }) as TextureSource,
  /** The 24-bit color of a CSS color text; white for a text that is none. */
  color: new KintarCache(parseColor),
  /** Textures given up that may still be drawn in this frame; the renderer destroys them after it. */
  dumpster: [] as Texture[],
  getExtract,
  gradient,
  pixels,
};
