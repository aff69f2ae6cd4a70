// The new home, as it is seen from outside in the dark: one lit window, and somebody in it.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';

const LAMP = 0xffd27a;
const size = { x: 40, y: 48 };

/** The light goes on first; whoever stands there is seen after that. */
export function makeWindow(): { figure: KintarObject; view: KintarObject } {
  const figure = new KintarAnimation({
    alpha: 0,
    anchor: FEET,
    position: { y: size.y / 2 },
    resources: content.iocTamselDown,
    tint: 0,
  });
  const pane = (alpha: number, rim: number) =>
    new KintarRectangle({ alpha, anchor: 0, fill: LAMP, size: { x: size.x + rim, y: size.y + rim } });
  const bar = new KintarRectangle({ anchor: 0, fill: 0, position: { y: -8 }, size: { x: size.x, y: 2 } });
  const view = new KintarObject({
    alpha: 0,
    objects: [pane(0.12, 32), pane(0.25, 14), pane(1, 0), bar, figure],
    position: { x: 160, y: 85 },
  });
  return { figure, view };
}
