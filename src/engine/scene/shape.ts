import { Graphics } from 'pixi.js';
import { KintarSizedObject } from './sized';
import type { Style } from './style';

/** A plain shape with an outline and a filling. */
export abstract class KintarShape extends KintarSizedObject {
  readonly graphics = new Graphics();

  #drawn: readonly number[] = [];

  override draw(style: Style): void {
    const fill = this.encloses() ? this.getFill(style) : -1;
    const stroke = this.border === 0 ? -1 : this.getStroke(style);
    if ((fill === -1 && stroke === -1) || this.transparent()) {
      this.show(undefined);
      return;
    }
    this.show(this.graphics);
    this.graphics.alpha = this.alpha.value;
    this.graphics.blendMode = this.getBlend(style);
    this.graphics.tint = this.getTint(style);

    // Building a shape is slow next to moving it, so it is built only when something about it is new.
    const form = this.form();
    const next = [fill, stroke, this.getBorder(style), ...form];
    if (next.every((value, index) => value === this.#drawn[index])) return;
    this.#drawn = next;
    this.graphics.clear();
    this.trace(this.graphics, form);
    if (fill !== -1) this.graphics.fill(fill);
    if (stroke !== -1) this.graphics.stroke({ color: stroke, width: this.getBorder(style) });
  }

  /** Whether there is anything to fill. */
  protected abstract encloses(): boolean;

  /** The numbers that `trace` draws the shape from. */
  protected abstract form(): readonly number[];

  protected abstract trace(graphics: Graphics, form: readonly number[]): void;
}
