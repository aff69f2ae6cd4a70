// What happens to the whole picture.
import { KintarValueLinked } from '#engine/core';
import { KintarRectangle, type SizedOptions } from '#engine/scene';
import { renderer } from '#game/core';
import type { LayerName } from '#game/records';

/** Hides the room, which then stands still, or shows it again. */
export function showRoom(active: boolean): void {
  for (const layer of ['base', 'below', 'main', 'above'] as const) renderer.layers[layer].active = active;
}

/** Shakes the screen by so many pixels, which die down after `hold` on the way through the points. */
export async function shake(amount = 2, duration = 500, hold = 0, ...points: number[]): Promise<void> {
  renderer.shake.value = amount;
  if (hold > 0) await renderer.pause(hold);
  await renderer.shake.modulate(renderer, duration, ...points, 0);
}

/** Zooms so that the width of what is seen changes evenly. */
export async function autozoom(zoom: number, duration: number): Promise<void> {
  const width = new KintarValueLinked({
    get value() {
      return 1 / renderer.zoom.value;
    },
    set value(width) {
      renderer.zoom.value = 1 / width;
    },
  });
  await width.modulate(renderer, duration, 1 / zoom);
  renderer.zoom.value = zoom;
}

/** Covers the screen with a color, black at first, that can't be seen until its opacity is raised. */
export function fader(options: SizedOptions = {}, layer: LayerName | null = 'menu'): KintarRectangle {
  const cover = new KintarRectangle({ alpha: 0, fill: 0, size: { x: 320, y: 240 }, ...options });
  if (layer) renderer.attach(layer, cover);
  return cover;
}
