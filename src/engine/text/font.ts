import { Rectangle, Texture } from 'pixi.js';
import { type KintarImage, KintarImageUtils, KintarInventory, type KintarStringData } from '#engine/assets';
import { KintarPoint, type PlainPoint } from '#engine/core';
import { comp } from './comp';
import type { FontMetrics } from './metrics';
import { Pen } from './pen';

declare module '#engine/scene/style' {
  interface StyleFont extends KintarFont {}
}

export interface MeasureOptions {
  /** Section signs are characters like any other. */
  plain?: boolean;
  scale?: number;
  /** Room after each glyph and after each line. */
  spacing?: Readonly<PlainPoint>;
}

const pen = new Pen();

/** A bitmap font: an atlas of white glyphs, and the metrics that say where each lies in it. */
export class KintarFont extends KintarInventory<[KintarImage, KintarStringData<FontMetrics>]> {
  /** The glyphs cut so far, by character code. */
  readonly textures = new Map<number, Texture>();

  constructor(
    readonly image: KintarImage,
    readonly data: KintarStringData<FontMetrics>,
  ) {
    super(image, data);
  }

  /** The metrics file, once the font has loaded. */
  get info(): FontMetrics | undefined {
    return (this.loaded && this.data.value) || undefined;
  }

  /** The size that a text takes when it is drawn. */
  metrics(text: string, { plain = false, scale = 1, spacing = comp.x0y0 }: MeasureOptions = {}): KintarPoint {
    const { info } = this;
    if (!info) return new KintarPoint();
    const height = info.height * scale;
    // A shift or a negative spacing may lead the pen beyond the start, which takes as much off the far side.
    let left = 0;
    let right = 0;
    let top = 0;
    let bottom = 0;
    pen.reset();
    for (let index = 0; index < text.length; index++) {
      if (text[index] === '\n') {
        top = Math.min(top, pen.y);
        pen.feed(height, spacing.y);
        bottom = Math.max(bottom, pen.y);
      } else if (text[index] === '§' && !plain) {
        const end = text.indexOf('§', index + 1);
        if (end === -1) break;
        const [name, value] = text.slice(index + 1, end).split('=');
        pen.follow(name, value);
        index = end;
      } else {
        const glyph = info.glyphs.get(text.charCodeAt(index));
        if (!glyph) continue;
        const advance = glyph.advance * scale;
        left = Math.min(left, pen.x);
        right = Math.max(right, pen.x + advance * pen.stretch);
        pen.advance(advance, spacing.x);
      }
    }
    return new KintarPoint(right + left, bottom + height + top);
  }

  /** The glyph of a character code; the empty texture when the font has none. */
  texture(code: number): Texture {
    const cut = this.textures.get(code);
    if (cut) return cut;
    const glyph = this.info?.glyphs.get(code);
    if (!glyph) return Texture.EMPTY;
    const { x, y, width, height } = glyph;
    const texture = new Texture({ source: this.image.value, frame: new Rectangle(x, y, width, height) });
    this.textures.set(code, texture);
    return texture;
  }

  /** Forgets all glyphs, before other files take the place of the font's. */
  reset(): void {
    KintarImageUtils.dumpster.push(...this.textures.values());
    this.textures.clear();
  }

  /** Glyphs may have been cut from the old atlas since `reset`. They mustn't outlive it. */
  protected override unloader(): void {
    this.reset();
    super.unloader();
  }
}
