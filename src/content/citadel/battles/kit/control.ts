import type { KintarUtils } from '#engine/core';
import { renderer } from '#game/core';

/** Ends all pieces that were sent with it, as soon as it is resolved. Those sent afterwards don't begin. */
export type Control = ReturnType<typeof KintarUtils.hyperpromise<void>>;

/** While the dog stands guard over the heart, what hurts it by its own measure wakes it instead. */
export const dogtrigger: { value: (() => void) | null } = { value: null };

/** What a piece can be told besides its own options. */
export interface PieceOptions {
  control?: Control;
  damage?: number;
  /** A factor on its speed. */
  factor?: number;
  /** Its place in the drawing order. */
  priority?: number;
}

/** Waits for so many milliseconds, or for something else. Tells whether the piece goes on. */
export async function goesOn(what: number | Promise<unknown>, control?: Control): Promise<boolean> {
  const wait = typeof what === 'number' ? renderer.pause(what) : what;
  await (control ? Promise.race([wait, control.promise]) : wait);
  return control?.active ?? true;
}
