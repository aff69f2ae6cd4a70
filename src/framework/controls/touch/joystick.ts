import { keys } from '#game/core';
import { TouchControl } from './control';

/** Half the canvas, in its own pixels. */
const RADIUS = 256;
const QUARTER = Math.PI / 2;

// The colors of the buttons.
const FLOOR = '#0b2533a0';
const KNOB = '#1f5c66';

/** What the stick holds, clockwise from the right. */
const ways = [
  { key: keys.rightKey, code: 'ArrowRight' },
  { key: keys.downKey, code: 'ArrowDown' },
  { key: keys.leftKey, code: 'ArrowLeft' },
  { key: keys.upKey, code: 'ArrowUp' },
];

export interface JoystickOptions {
  group: string;
  x: number;
  y: number;
  radius: number;
  angle: number;
  deadzone: number;
}

/** A stick for one thumb, which may leave it while it steers. */
export class MobileJoystick extends TouchControl {
  /** How many degrees beside an axis still hold that direction: above 45, two of them meet at a slant. */
  angle: number;
  /** The share of the radius within which nothing is held. */
  deadzone: number;
  /** Where the knob is, from the middle, in pixels of the canvas. */
  center = { x: 0, y: 0 };
  activeTouchId: number | null = null;
  readonly canvas: HTMLCanvasElement;

  constructor({ group, x, y, radius, angle, deadzone }: JoystickOptions) {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 2 * RADIUS;
    super(group, canvas);
    this.canvas = canvas;
    this.angle = angle;
    this.deadzone = deadzone;
    canvas.addEventListener('touchstart', event => this.handleTouchStart(event));
    canvas.addEventListener('touchmove', event => this.handleTouchMove(event), { passive: false });
    canvas.addEventListener('touchend', event => this.handleTouchEnd(event));
    canvas.addEventListener('touchcancel', event => this.handleTouchEnd(event));
    this.resize(radius);
    this.setPosAbsolute(x, y);
    this.draw();
  }

  /** The radius in M, hundredths of the page's shorter side. */
  get radiusRel(): number {
    return this.size / 2;
  }

  override resize(radius: number): void {
    super.resize(2 * radius);
  }

  handleTouchStart({ changedTouches: [touch] }: TouchEvent): void {
    if (this.activeTouchId !== null) return;
    this.activeTouchId = touch.identifier;
    this.shine(true);
    this.handleTouch(touch);
  }

  handleTouchMove(event: TouchEvent): void {
    const touch = this.#driving(event);
    if (!touch) return;
    event.preventDefault();
    this.handleTouch(touch);
  }

  handleTouchEnd(event: TouchEvent): void {
    if (this.#driving(event)) this.release();
  }

  release(): void {
    this.activeTouchId = null;
    this.shine(false);
    this.resetJoystick();
  }

  handleTouch({ clientX, clientY }: Touch): void {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    const x = ((clientX - left) / width - 0.5) * 2 * RADIUS;
    const y = ((clientY - top) / height - 0.5) * 2 * RADIUS;
    const distance = Math.hypot(x, y);
    if (distance <= this.deadzone * RADIUS) {
      this.resetJoystick();
      return;
    }
    const reach = Math.min(1, RADIUS / distance);
    this.center = { x: x * reach, y: y * reach };
    const held = this.checkDirection();
    for (const [index, { key, code }] of ways.entries()) {
      if (held[index]) key.down(code);
      else key.up(code);
    }
    this.draw();
  }

  /** Which directions the knob holds, clockwise from the right. */
  checkDirection(): boolean[] {
    const angle = Math.atan2(this.center.y, this.center.x);
    const axis = Math.round(angle / QUARTER);
    const beside = angle - axis * QUARTER;
    const held = [false, false, false, false];
    held[(axis + 4) % 4] = true;
    if (QUARTER - Math.abs(beside) <= (this.angle * Math.PI) / 180) held[(axis + Math.sign(beside) + 4) % 4] = true;
    return held;
  }

  resetJoystick(): void {
    this.center = { x: 0, y: 0 };
    for (const { key, code } of ways) key.up(code);
    this.draw();
  }

  draw(): void {
    const brush = this.canvas.getContext('2d')!;
    const { x, y } = this.center;
    const disc = (radius: number, rim: string, fill: string, left = 0, top = 0) => {
      brush.beginPath();
      brush.arc(left, top, radius, 0, 2 * Math.PI);
      brush.fillStyle = fill;
      brush.fill();
      brush.strokeStyle = rim;
      brush.stroke();
    };
    brush.setTransform(1, 0, 0, 1, RADIUS, RADIUS);
    brush.clearRect(-RADIUS, -RADIUS, 2 * RADIUS, 2 * RADIUS);
    brush.lineWidth = 10;
    disc(RADIUS - 5, 'gray', FLOOR);
    if (x || y) this.#drawZone(brush);
    // The knob is drawn closer to the middle than it counts, so that all of it is seen.
    disc(0.3 * RADIUS, 'white', KNOB, 0.68 * x, 0.68 * y);
    brush.setLineDash([16, 16]);
    disc(this.deadzone * RADIUS, 'yellow', 'transparent');
    brush.setLineDash([]);
  }

  /** Fills the slice in which the finger is: of one direction, or of two that meet. */
  #drawZone(brush: CanvasRenderingContext2D): void {
    const held = this.checkDirection();
    const half = Math.min(45, 90 - this.angle);
    const first = held[0] && held[3] ? 3 : held.indexOf(true);
    const slant = held.filter(Boolean).length > 1;
    const [from, to] = slant ? [half, 90 - half] : [-half, half];
    brush.beginPath();
    brush.moveTo(0, 0);
    brush.arc(0, 0, RADIUS - 8, ((90 * first + from) * Math.PI) / 180, ((90 * first + to) * Math.PI) / 180);
    brush.fillStyle = 'rgba(0, 255, 255, 0.3)';
    brush.fill();
  }

  #driving({ changedTouches }: TouchEvent): Touch | undefined {
    return [...changedTouches].find(({ identifier }) => identifier === this.activeTouchId);
  }
}
