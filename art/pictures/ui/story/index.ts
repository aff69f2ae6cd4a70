import { animation, type Canvas, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { legend } from './legend';
import { ending, memories, opening } from './memories';
import { drawCitadel, drawFarRafts, drawNearRafts, drawOuterSky, drawYard } from './outpost';
import { slideHeight, slideWidth } from './slide';
import { voyage } from './voyage';

/** The story from its legend to the crash, the sky before which the last picture's layers move, and later memories. */
const slides: readonly (() => Canvas)[] = [
  opening,
  ...legend,
  ...voyage,
  () => drawOuterSky().crop(0, 0, slideWidth, slideHeight),
  ...memories,
  ending,
];

export const story: Readonly<Record<string, () => Drawing>> = {
  ieStory: () =>
    animation(
      slides.map(draw => draw()),
      3,
    ),
  ieStoryParallax1: () => still(drawOuterSky()),
  ieStoryParallax2: () => still(drawFarRafts()),
  ieStoryParallax3: () => still(drawCitadel()),
  ieStoryParallax4: () => still(drawNearRafts()),
  ieStoryParallax5: () => still(drawYard()),
};
