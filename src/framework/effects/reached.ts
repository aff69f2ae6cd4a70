import type { KintarAnimation } from '#engine/scene';

/**
 * Whether an animation has come to a frame, or can't go further: a sheet may be shorter than expected, or missing, and
 * nothing that waits for its frame may wait for ever.
 */
export const reached = ({ frames, index }: KintarAnimation, frame: number): boolean =>
  index >= Math.min(frame, frames.length - 1);
