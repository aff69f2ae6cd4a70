import type { Arrivals } from '#content/common/stage';
import { awaitPlayer } from '../scenes/price-show/show';

/** Vexalon's studio. */
export const priceShow: Arrivals = { a_vexalon2: awaitPlayer };
