import type { KintarValue } from '#engine/core';
import type { KintarObject } from '#engine/scene';

/** Lets somebody shiver as hard as the value says, until what it gives is called. */
export function shudder(body: KintarObject, force: KintarValue): () => void {
  const offset = body.offsets[0];
  const shiver = () => {
    offset.set(force.value * (2 * Math.random() - 1), force.value * (2 * Math.random() - 1));
  };
  body.on('tick', shiver);
  return () => {
    body.off('tick', shiver);
    offset.set(0);
  };
}
