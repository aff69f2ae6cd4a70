import type { Drawing } from '#art/types';
import type { Canvas } from './canvas';

/** One tick of the game in milliseconds: every duration is a multiple of it. */
export const tick = 100 / 3;

export const still = (canvas: Canvas): Drawing => ({ frames: [canvas.frame()] });

/** An animation whose frames all last the same number of ticks. */
export const animation = (canvases: readonly Canvas[], ticks: number): Drawing => ({
  frames: canvases.map(canvas => canvas.frame(ticks * tick)),
});
