// What the rooms set up when the player comes in.
import { type Arrivals, together } from '#content/common/stage';
import { core } from './core';
import { craftShow } from './craft-show';
import { finale } from './finale';
import { hotel } from './hotel';
import { lab } from './lab';
import { opera } from './opera';
import { priceShow } from './price-show';
import { walkways } from './walkways';
import { ways } from './ways';

export { dressRoom } from './dressing';

/** By room. Where several have something to set up in the same one, they begin in this order. */
export const arrivals: Arrivals = together(core, craftShow, finale, hotel, lab, opera, priceShow, walkways, ways);
