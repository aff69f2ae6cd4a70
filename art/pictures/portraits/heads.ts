import type { Canvas } from '#art/kit';
import type { Air, Mood } from './moods';

/** Draws the whole portrait, 66 x 66 with the middle of the face in the middle; battle figures wear it too. */
export type Head = (mood: Mood, talks: boolean) => Canvas;

export const size = 66;

/** How many pixels ears sink with each air. */
export const droop: Readonly<Record<Air, number>> = { calm: 0, glad: -3, low: 7, fierce: 4, startled: -8 };
