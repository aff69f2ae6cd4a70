import { KintarPoint, type PlainPoint } from '#engine/core';
import { KintarAnchoredObject, type KintarObject } from '#engine/scene';
import type { BattleEntry } from '#game/records';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How big a figure of several parts is in all; of a bone its length, negative if it hangs from the ceiling. */
    size?: Partial<PlainPoint> | number;
  }
}

/** What an opponent shows when it is hit, spared or killed. */
export const lastLook = (entry: BattleEntry): KintarObject => entry.opponent.goodbye?.(entry) ?? entry.figure;

/** The place of a sprite that an opponent shows: its top left corner on the screen, and half its size. */
export function measure({ container }: BattleEntry, sprite: KintarObject): { corner: KintarPoint; half: KintarPoint } {
  const anchored = sprite instanceof KintarAnchoredObject;
  const size = new KintarPoint({
    ...(anchored && sprite.compute().value()),
    ...(sprite.metadata.size as Partial<PlainPoint> | undefined),
  });
  const half = size.divide(2);
  const corner = container.position.add(sprite.position).subtract(half);
  return { corner: anchored ? corner.subtract(half.multiply(sprite.anchor)) : corner, half };
}
