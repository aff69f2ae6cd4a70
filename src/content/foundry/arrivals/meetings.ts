import type { Arrivals } from '#content/common/stage';
import { awaitDummy } from '../scenes/dummy';
import { awaitSinger } from '../scenes/singer';
import { enterWeb } from '../scenes/web/court';

/** Tibbra, Quavra and others, who wait for the player on the road through the works. */
export const meetings: Arrivals = {
  f_tibbra: enterWeb,
  f_quavra: awaitSinger,
  f_dummy: awaitDummy,
};
