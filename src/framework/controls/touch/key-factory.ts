import type { KintarKeyboardInput } from '#engine/input';
import { keys } from '#game/core';
import { MobileButton } from './button';
import { mobileButtonImages } from './images';
import type { MobileJoystick } from './joystick';

type HeldKey = readonly [key: KintarKeyboardInput, code: string];

const left: HeldKey = [keys.leftKey, 'ArrowLeft'];
const up: HeldKey = [keys.upKey, 'ArrowUp'];
const right: HeldKey = [keys.rightKey, 'ArrowRight'];
const down: HeldKey = [keys.downKey, 'ArrowDown'];

interface ClusterKey {
  /** Its side of the middle, in steps of the cluster's radius. */
  x: number;
  y: number;
  /** How its picture is turned. */
  rotation: number;
  holds: readonly HeldKey[];
}

/** The buttons around a point, in the order of the stored layouts. */
export const clusters: Readonly<Record<'arrows' | 'diagonals', readonly ClusterKey[]>> = {
  arrows: [
    { x: -1, y: 0, rotation: 180, holds: [left] },
    { x: 0, y: -1, rotation: -90, holds: [up] },
    { x: 1, y: 0, rotation: 0, holds: [right] },
    { x: 0, y: 1, rotation: 90, holds: [down] },
  ],
  diagonals: [
    { x: -1, y: -1, rotation: -90, holds: [left, up] },
    { x: 1, y: -1, rotation: 0, holds: [right, up] },
    { x: 1, y: 1, rotation: 90, holds: [right, down] },
    { x: -1, y: 1, rotation: 180, holds: [left, down] },
  ],
};

/** What a button does that holds keys. */
const holding = (...holds: readonly HeldKey[]) => ({
  onPress() {
    for (const [key, code] of holds) key.down(code);
  },
  onRelease() {
    for (const [key, code] of holds) key.up(code);
  },
});

const numbers = (text: string) => text.split(',').map(Number);

/** Positions to hundredths: no eye sees more, and what is counted from the right edge stays a short number. */
const written = (value: number) => Math.round(100 * value) / 100;

/** Makes the touch buttons, and puts into words where they are. */
export const mobileKeyFactory = {
  /** A button that holds a key. */
  createBtn(
    group: string,
    x: number,
    y: number,
    size: number,
    key: KintarKeyboardInput,
    code: string,
    source: string,
  ): MobileButton {
    return new MobileButton({ group, x, y, size, source, ...holding([key, code]) });
  },

  /** A button that does nothing yet. */
  createBtn2: (group: string, x: number, y: number, size: number, source: string): MobileButton =>
    new MobileButton({ group, x, y, size, source }),

  /** Four buttons around a point: the arrows, or those between them. */
  createArrowBtn(group: string, x: number, y: number, size: number, radius: number, diagonal: boolean): MobileButton[] {
    const source = mobileButtonImages[diagonal ? 'ieButtonTR' : 'ieButtonR'];
    return clusters[diagonal ? 'diagonals' : 'arrows'].map(({ x: dx, y: dy, rotation, holds }) => {
      const place = { x: x + dx * radius, y: y + dy * radius };
      return new MobileButton({ group, source, size, rotation, ...place, ...holding(...holds) });
    });
  },

  geneKeyConfig: (buttons: readonly MobileButton[]): string =>
    buttons.map(({ x, y, size }) => [x, y, size].map(written).join()).join('|'),

  loadKeyConfig(button: MobileButton, text: string): void {
    const [x, y, size] = numbers(text);
    button.setPosAbsolute(x, y);
    button.resize(size);
  },

  geneJoystkConfig: ({ x, y, radiusRel, deadzone, angle }: MobileJoystick): string =>
    [...[x, y, radiusRel].map(written), deadzone, angle].join(),

  loadJoystkConfig(joystick: MobileJoystick, text: string): void {
    const [x, y, radius, deadzone, angle] = numbers(text);
    joystick.deadzone = deadzone;
    joystick.angle = angle;
    joystick.setPosAbsolute(x, y);
    joystick.resize(radius);
    joystick.draw();
  },
};
