import { clamp, NEAREST, pageWidth, type TouchControl } from './control';

interface Step {
  x: number;
  y: number;
}

/**
 * Moves controls that belong together, each by its own step. Nothing moves if one that is in use would leave the page.
 * From then on they count from the edge that they are nearer to.
 */
export function arrange(controls: readonly TouchControl[], step: (index: number) => Step): void {
  const last = pageWidth() - NEAREST;
  const wanted = controls.map(({ left, y }, index) => ({ x: left + step(index).x, y: y + step(index).y }));
  const places = wanted.map(({ x, y }) => ({ x: clamp(x, 0, last), y: clamp(y, 0, 100) }));
  const leaves = ({ x, y }: Step, index: number) =>
    controls[index].visible && (x !== places[index].x || y !== places[index].y);
  if (wanted.some(leaves)) return;
  const middle = places.reduce((sum, { x }) => sum + x, 0) / places.length;
  const edge = middle > pageWidth() / 2 ? pageWidth() : 0;
  for (const [index, { x, y }] of places.entries()) controls[index].setPosAbsolute(x - edge, y);
}

export const move = (controls: readonly TouchControl[], x: number, y: number): void =>
  arrange(controls, () => ({ x, y }));

/** Puts a control as near to a point of the page, counted from its left edge, as it can be. */
export function moveTo(control: TouchControl, x: number, y: number): void {
  move([control], clamp(x, 0, pageWidth() - NEAREST) - control.left, clamp(y, 0, 100) - control.y);
}
