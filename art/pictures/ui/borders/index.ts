/*
 * Turns borders into pictures on demand: loading the module only builds functions, and a border is
 * drawn anew on each call. Its name is both key and seed, so a new name may change its random
 * details.
 */
import { archived, type Canvas, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { drawBorder, height, width } from './frame';
import { homes } from './homes';
import { outside } from './outside';
import { works } from './works';

/**
 * On equal names, the later spread wins.
 */
const borders = { ...homes, ...outside, ...works };

/** Three of the places exist twice; the archive remembers them in four tones. */
const frames: Readonly<Record<string, () => Canvas>> = {
  ...Object.fromEntries(Object.entries(borders).map(([name, border]) => [name, () => drawBorder(border, name)])),
  ...Object.fromEntries(
    ['outlands', 'brumewick', 'foundry'].map(name => [
      `archive-${name}`,
      () => archived(drawBorder(borders[name], name)),
    ]),
  ),
};

/**
 * Doubles 480 × 270 to 960 × 540.
 */
export const borderPictures: Readonly<Record<string, () => Drawing>> = Object.fromEntries(
  Object.entries(frames).map(([name, draw]) => [`border-${name}`, () => still(draw().scaled(width * 2, height * 2))]),
);
