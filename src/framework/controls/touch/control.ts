// Places and sizes of touch controls count M: hundredths of the page's shorter side.

/** How opaque a control is that nobody touches, and one that is switched off. */
const IDLE = 0.5;
const DISABLED = 0.3;

export const clamp = (value: number, min: number, max: number): number => Math.min(Math.max(value, min), max);

/** How near a control can be to the right edge, since 0 is the left one: the smallest number that a stored layout keeps. */
export const NEAREST = 0.01;

/** How wide the page is, in M. */
export const pageWidth = (): number => (100 * innerWidth) / Math.min(innerWidth, innerHeight);

/** Where a finger is, in M from the left edge and with 100 at the lower one. */
export function pagePoint({ clientX, clientY }: Touch): [x: number, y: number] {
  const unit = Math.min(innerWidth, innerHeight) / 100;
  return [clientX / unit, 100 - (innerHeight - clientY) / unit];
}

/**
 * Something to touch: a square around its center. Its place is counted from the edges that thumbs reach around, so that it
 * stays with its thumb when the phone is turned.
 */
export abstract class TouchControl {
  /** From the left edge of the page or, below 0, from the right one. */
  x = 0;
  /** 100 is the lower edge. In portrait this leaves the upper part of the page to the picture. */
  y = 0;
  size = 0;
  opacity = 1;
  #enabled = true;

  constructor(
    group: string,
    readonly element: HTMLElement,
  ) {
    document.getElementById(group)?.append(element);
    this.shine(false);
  }

  /** Lets go of whatever it holds, whether or not a finger is still on it. */
  abstract release(): void;

  /** From the left edge of the page as it is now. */
  get left(): number {
    return this.x < 0 ? pageWidth() + this.x : this.x;
  }

  get visible(): boolean {
    return !this.element.hidden;
  }
  set visible(visible: boolean) {
    this.element.hidden = !visible;
  }

  /** Switched off, it keeps its place but fingers pass through it. */
  set enabled(enabled: boolean) {
    this.#enabled = enabled;
    this.element.style.pointerEvents = enabled ? '' : 'none';
    this.release();
  }

  setPos(x: number, y: number): void {
    this.setPosAbsolute(this.x + x, this.y + y);
  }

  setPosAbsolute(x: number, y: number): void {
    this.x = x;
    this.y = y;
    const { style } = this.element;
    style.left = x < 0 ? `calc(100cqw - ${-x}cqmin)` : `${x}cqmin`;
    style.top = `calc(100cqh - ${100 - y}cqmin)`;
  }

  resize(size: number): void {
    this.size = size;
    this.element.style.width = this.element.style.height = `${size}cqmin`;
  }

  protected shine(touched: boolean): void {
    const share = touched ? 1 : this.#enabled ? IDLE : DISABLED;
    this.element.style.opacity = String(share * this.opacity);
  }
}
