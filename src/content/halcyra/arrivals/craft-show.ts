import type { Arrivals } from '#content/common/stage';
import { awaitGuest } from '../scenes/craft-show/show';

/** Vexalon's kitchen. */
export const craftShow: Arrivals = { a_vexalon1: awaitGuest };
