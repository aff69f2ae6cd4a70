import { world } from '#framework';

/** Whether so few are left in the area that the others don't show themselves. */
export const areFew = (): boolean => world.population < 6;

/** Whether nobody stands about in the streets of Brumewick anymore. */
export const isStreetEmpty = (): boolean => world.population_area('s') < 4;
