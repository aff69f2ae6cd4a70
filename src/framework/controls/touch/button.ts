import { TouchControl } from './control';

/** What a button does; without an event when somebody else than a finger lets go of it. */
type Action = (event?: TouchEvent) => void;

export interface ButtonOptions {
  /** The page element that it is put into. */
  group: string;
  /** The address of its picture. */
  source: string;
  x: number;
  y: number;
  size: number;
  /** The turn of its picture, in degrees. */
  rotation?: number;
  onPress?: Action;
  onMove?: Action;
  onRelease?: Action;
}

/** A picture that does something while it is touched. A finger that slides off still holds it. */
export class MobileButton extends TouchControl {
  readonly source: string;
  readonly rotation: number;
  onPress?: Action;
  onMove?: Action;
  onRelease?: Action;

  constructor({ group, source, x, y, size, rotation = 0, onPress, onMove, onRelease }: ButtonOptions) {
    super(group, document.createElement('div'));
    this.source = source;
    this.rotation = rotation;
    this.onPress = onPress;
    this.onMove = onMove;
    this.onRelease = onRelease;
    const { element } = this;
    element.style.backgroundImage = `url("${source}")`;
    element.style.rotate = `${rotation}deg`;
    element.addEventListener('touchstart', event => this.handleTouchStart(event));
    element.addEventListener('touchmove', event => this.handleTouchMove(event));
    element.addEventListener('touchend', event => this.handleTouchEnd(event));
    element.addEventListener('touchcancel', event => this.handleTouchEnd(event));
    this.resize(size);
    this.setPosAbsolute(x, y);
  }

  handleTouchStart(event?: TouchEvent): void {
    this.shine(true);
    this.onPress?.(event);
  }

  handleTouchMove(event?: TouchEvent): void {
    this.onMove?.(event);
  }

  handleTouchEnd(event?: TouchEvent): void {
    this.shine(false);
    this.onRelease?.(event);
  }

  release(): void {
    this.handleTouchEnd();
  }
}
