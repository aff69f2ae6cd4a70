import type { PlainPoint } from '#engine/core';
import type { KintarEntity } from '#engine/scene';
import { renderer } from '#game/core';

const STILL = { x: 0, y: 0 };

/**
 * Lets somebody walk, through everything, by `step` pixels a tick for as long as their position satisfies the condition.
 * They wait wherever their `stopped` mark is set.
 */
export function walkHer(
  character: KintarEntity,
  step: PlainPoint,
  goesOn: (position: PlainPoint) => boolean,
): Promise<void> {
  return renderer.when(subtick => {
    if (subtick) return false;
    for (let left = renderer.speed.value; left > 0; left--) {
      character.move(character.metadata.stopped ? STILL : step);
      if (goesOn(character.position)) continue;
      character.move(STILL);
      return true;
    }
    return false;
  });
}
