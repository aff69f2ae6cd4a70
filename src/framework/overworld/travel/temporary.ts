/*
 * Attaches an object to a named layer or to another object, then waits for the next 'teleport'
 * event to detach it from that same parent and call `whenGone`.
 */
import type { KintarObject } from '#engine/scene';
import { events, renderer } from '#game/core';
import type { LayerName } from '#game/records';

/** Shows an object until the player changes the room. */
export function temporary<Thing extends KintarObject>(
  object: Thing,
  parent: LayerName | KintarObject,
  whenGone: () => void = () => {},
): Thing {
  if (typeof parent === 'string') renderer.attach(parent, object);
  else parent.attach(object);
  void events.on('teleport').then(() => {
    if (typeof parent === 'string') renderer.detach(parent, object);
    else parent.detach(object);
    whenGone();
  });
  return object;
}
