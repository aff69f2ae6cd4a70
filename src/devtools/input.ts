// The mouse and the keys, while the panel is open.
import { KintarPoint, type PlainPoint } from '#engine/core';
import { KintarKeyboardInput } from '#engine/input';
import { game, renderer } from '#game/core';
import { inspector } from './inspect/inspector';
import { turnOverlay } from './overlay';
import { EDGE, screen } from './screen';
import { shell } from './shell';

/** Keys of the panel's own. The last two have none on the keyboard: modifications press them. */
export const extraKeys = {
  debugKey: KintarKeyboardInput.create('Tab'),
  shiftKey: KintarKeyboardInput.create('ShiftLeft', 'ShiftRight'),
  freecamKey: KintarKeyboardInput.create('k:e'),
  noclipKey: KintarKeyboardInput.create('k:q'),
};

/** What one turn of the wheel does to the zoom: four of them double it. */
export const zoomFactor = 2 ** (1 / 4);

/** Looks where the player looks again. */
export function setFreecam(free: boolean): void {
  renderer.freecam = free;
  if (!free) renderer.zoom.value = 1;
}

/** What the mouse can move in the game's picture, and how far it goes with each pixel of the mouse. */
function draggable(): [position: KintarPoint, factor: number] | undefined {
  if (renderer.freecam) return [renderer.position, -1 / (renderer.scale.x * renderer.zoom.value)];
  const { held } = inspector;
  return held && [held.position, 1 / renderer.scale.x];
}

export function bindPanelMouse(): void {
  const frame = screen.wrapper as HTMLElement;
  const { dragger } = shell;
  /** Where the button went down. What is pressed in the picture isn't let go of on the panel. */
  let pressed = Infinity;

  const pointOf = ({ clientX, clientY }: MouseEvent): PlainPoint => {
    const { height, left, top, width } = frame.getBoundingClientRect();
    return { x: ((clientX - left) * screen.width) / width, y: ((clientY - top) * screen.height) / height };
  };

  frame.addEventListener('click', event => {
    const point = pointOf(event);
    if (shell.active && (pressed > EDGE || point.x <= EDGE)) shell.interaction(point);
  });
  frame.addEventListener('wheel', event => {
    if (!shell.active) return;
    const delta = event.deltaY < 0 ? -1 : 1;
    shell.interaction(pointOf(event), 'wheel', delta);
    if (renderer.freecam) renderer.zoom.value *= delta < 0 ? zoomFactor : 1 / zoomFactor;
  });
  frame.addEventListener('pointerdown', event => {
    const point = pointOf(event);
    pressed = point.x;
    const target = draggable();
    if (!shell.active || dragger.state || pressed > EDGE || !target) return;
    dragger.state = true;
    dragger.origin.set(target[0]);
    dragger.offset.set(point);
  });
  addEventListener('pointermove', event => {
    const target = dragger.state && draggable();
    if (!target) return;
    const [position, factor] = target;
    position.set(dragger.origin.add(new KintarPoint(pointOf(event)).subtract(dragger.offset).multiply(factor)));
  });
  for (const end of ['pointerup', 'pointercancel'])
    addEventListener(end, () => {
      dragger.state = false;
    });
}

export function bindPanelKeys(): void {
  const { debugKey, freecamKey, noclipKey, shiftKey } = extraKeys;
  const works = () => shell.active && game.input;

  debugKey.on('down', () => {
    if (works()) turnOverlay(shiftKey.active() ? -1 : 1);
  });
  for (const [key, hold] of [
    [freecamKey, setFreecam],
    [noclipKey, (on: boolean) => void (game.noclip = on)],
  ] as const) {
    key.on('down', () => works() && hold(true));
    key.on('up', () => works() && hold(false));
  }
}
