import type { KintarEntity, KintarObject } from '#engine/scene';
import { events, renderer } from '#game/core';
import type { LayerName } from '#game/records';

/** Lets something fade, and be gone; at once, if the player changes the room meanwhile. */
export async function fadeAway(thing: KintarObject, duration = 300, layer: LayerName = 'main'): Promise<void> {
  await Promise.race([events.on('teleport'), thing.alpha.modulate(renderer, duration, 0)]);
  renderer.detach(layer, thing);
}

/** Lets somebody go off on their way, fade and be gone; at once, if the player changes the room meanwhile. */
export async function walkOff(somebody: KintarEntity, way: () => Promise<unknown>, duration = 300): Promise<void> {
  const left = events.on('teleport');
  await Promise.race([left, way().then(() => somebody.alpha.modulate(renderer, duration, 0))]);
  renderer.detach('main', somebody);
}
