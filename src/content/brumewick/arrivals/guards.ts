/*
 * Ties two rooms to the guards' scenes that begin there.
 */
import type { Arrivals } from '#content/common/stage';
import { ambush } from '../scenes/guards/couple';
import { manPost } from '../scenes/guards/vesto';

export const guards: Arrivals = { s_puzzle1: ambush, s_vesto: manPost };
