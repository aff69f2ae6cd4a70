import { type Cue, Turn } from '#content/common';
import type { KintarUtils } from '#engine/core';

/**
 * Set while the dog guards the heart: wakes it. Attacks that find their hits without a hitbox, such as `ringflash`,
 * then call this instead of hurting the heart.
 */
export const dogtrigger: { value: (() => void) | null } = { value: null };

/** What a piece can be told besides its own options. */
export interface PieceOptions {
  damage?: number;
  /** A factor on its speed. */
  factor?: number;
  /** Its place in the drawing order. */
  priority?: number;
}

/** For modifications: ends all pieces that were sent with it when it is resolved. Those sent afterwards don't begin. */
export type Control = ReturnType<typeof KintarUtils.hyperpromise<void>>;

/** Sends a piece that belongs to nobody's turn. Done when it has gone, or when the control ends it. */
export async function sendAlone(piece: Cue, control?: Control): Promise<void> {
  const turn = new Turn(0, ['battle-exit']);
  if (control?.active === false) turn.end();
  void control?.promise.then(turn.end);
  await turn.follow([piece]);
  turn.end();
}
