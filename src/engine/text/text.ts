import { Container, Sprite } from 'pixi.js';
import { KintarPoint, type PlainPoint, type PointLike } from '#engine/core';
import { type AnchoredOptions, KintarAnchoredObject, KintarRenderer, type Style } from '#engine/scene';
import { comp } from './comp';
import { animated, type CodedText, displayCodes, resetLook } from './display-codes';
import type { KintarFont } from './font';
import { disguise, shade, stir } from './glyph-effects';
import type { FontMetrics } from './metrics';

export interface TextOptions extends AnchoredOptions {
  content?: string;
  /** Section signs are drawn instead of opening display codes. */
  plain?: boolean;
  /** Room after each glyph and after each line. */
  spacing?: PointLike;
}

/** All that the layout of a text follows from. */
interface Memory {
  content: string;
  fill: number;
  font: KintarFont | undefined;
  info: FontMetrics | undefined;
  plain: boolean;
  size: number;
  spacing_x: number;
  spacing_y: number;
  state: number;
  stroke: number;
}

/** Writing in a bitmap font. A code between section signs changes what follows it: "§fill=#ff0§". */
export class KintarText extends KintarAnchoredObject implements CodedText {
  /** Raised when the language has changed: every text then lays itself out once more. */
  static state = 0;

  content: string;
  plain: boolean;
  spacing: PlainPoint;

  /** One sprite for each glyph. */
  readonly display = new Container<Sprite>();

  /** What the glyphs were last laid out from. */
  readonly memory: Memory = {
    content: '',
    fill: 0xffffff,
    font: undefined,
    info: undefined,
    plain: false,
    size: 0,
    spacing_x: 0,
    spacing_y: 0,
    state: -1,
    stroke: -1,
  };

  /** How often the text was drawn since it came into sight. Its swirl follows this. */
  swirl_time = 0;

  /** The last random number, kept for one more draw, so that a randomly picked word stays for two; else NaN. */
  wordify_rand = Number.NaN;

  #stale = true;
  #size = new KintarPoint();

  constructor(options: TextOptions = {}) {
    super(options);
    this.content = options.content ?? '';
    this.plain = options.plain ?? false;
    this.spacing = new KintarPoint(options.spacing);
  }

  chance(): number {
    const kept = this.wordify_rand;
    const chance = Number.isNaN(kept) ? Math.random() : kept;
    this.wordify_rand = Number.isNaN(kept) ? chance : Number.NaN;
    return chance;
  }

  override compute(): KintarPoint {
    const { style } = KintarRenderer;
    return this.#metrics(this.content, this.getFontFamily(style), this.getFontSize(style));
  }

  override draw(style: Style): void {
    const font = this.getFontFamily(style);
    const size = this.getFontSize(style);
    if (size === 0 || !font?.info || this.transparent()) {
      this.#hide();
      return;
    }
    const { info } = font;
    const { anchor, display, spacing } = this;
    this.show(display);
    this.swirl_time++;
    display.blendMode = this.getBlend(style);

    const fill = this.getFill(style);
    this.#remember('content', this.content);
    this.#remember('fill', fill === -1 ? 0xffffff : fill);
    this.#remember('font', font);
    this.#remember('info', info);
    this.#remember('plain', this.plain);
    this.#remember('size', size);
    this.#remember('spacing_x', spacing.x);
    this.#remember('spacing_y', spacing.y);
    this.#remember('state', KintarText.state);
    this.#remember('stroke', this.getStroke(style));
    if (this.#stale) this.#layOut(font, info);

    const border = this.getBorder(style) / 2;
    display.position.set(
      info.shift_x - border - (this.#size.x * (1 + anchor.x)) / 2,
      info.shift_y - border - (this.#size.y * (1 + anchor.y)) / 2,
    );
  }

  /** The width of a word as it is drawn here. */
  measure(word: string): number {
    return this.#metrics(word, this.memory.font, this.memory.size).x;
  }

  override teardown(): void {
    this.#stale = true;
    this.#trim(0);
    super.teardown();
  }

  #metrics(text: string, font: KintarFont | undefined, size: number): KintarPoint {
    if (!font?.info || size === 0) return new KintarPoint();
    return font.metrics(text, { plain: this.plain, scale: size / font.info.size, spacing: this.spacing });
  }

  #remember<Key extends keyof Memory>(key: Key, value: Memory[Key]): void {
    if (this.memory[key] === value) return;
    this.memory[key] = value;
    this.#stale = true;
  }

  /** The glyphs stay, in case the text comes back as it was. */
  #hide(): void {
    this.show(undefined);
    this.swirl_time = 0;
    this.wordify_rand = Number.NaN;
  }

  #layOut(font: KintarFont, info: FontMetrics): void {
    const { content, memory, plain, spacing } = this;
    const { cursor } = comp;
    const scale = memory.size / info.size;
    this.#stale = false;
    this.#size = this.#metrics(content, font, memory.size);
    cursor.reset();
    resetLook('', this);
    comp.mystify_bucket.length = 0;
    let count = 0;
    for (let index = 0; index < content.length; index++) {
      if (content[index] === '\n') {
        cursor.feed(info.height * scale, spacing.y);
      } else if (content[index] === '§' && !plain) {
        const end = content.indexOf('§', index + 1);
        if (end === -1) break;
        const [name, value = ''] = content.slice(index + 1, end).split('=');
        cursor.follow(name, value);
        displayCodes.get(name)?.(value, this);
        if (animated()) this.#stale = true;
        index = end;
      } else {
        const { x, y } = cursor;
        const code = disguise(content[index]).charCodeAt(0);
        const glyph = info.glyphs.get(code);
        if (!glyph) continue;
        const sprite = this.display.children[count++] ?? this.display.addChild(new Sprite());
        sprite.texture = font.texture(code);
        sprite.position.set(x + glyph.offset_x, y + glyph.offset_y);
        sprite.scale.set(scale * cursor.stretch, scale);
        sprite.tint = shade(x / this.#size.x);
        stir(sprite, this.swirl_time, index + 1);
        cursor.advance(glyph.advance * scale, spacing.x);
      }
    }
    this.#trim(count);
  }

  /** Removes the glyphs past the first `count`. */
  #trim(count: number): void {
    const { children } = this.display;
    while (children.length > count) children[children.length - 1].destroy();
  }
}
