/*
 * Joins the groups of bullet pictures into one table and draws a bullet by its key; an unknown key
 * gives undefined.
 */
import type { Drawing, Variant } from '#art/types';
import type { Pictures } from '../forms';
import { blades } from './blades';
import { blasts } from './blasts';
import { creatures } from './creatures';
import { dog } from './dog';
import { food } from './food';
import { machines } from './machines';
import { play } from './play';
import { show } from './show';
import { space } from './space';
import { sparks } from './sparks';

/**
 * Keys must be unique across the groups: with a duplicate, the group spread later silently wins.
 */
const bullets: Pictures = {
  ...blades,
  ...blasts,
  ...creatures,
  ...dog,
  ...food,
  ...machines,
  ...play,
  ...show,
  ...space,
  ...sparks,
};

/** What flies through the box in a battle, and what shoots it. */
export const drawBullet = (key: string, variant: Variant): Drawing | undefined => bullets[key]?.(variant);
