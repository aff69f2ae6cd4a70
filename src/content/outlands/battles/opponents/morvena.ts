/*
 * Makes Morvena an opponent without passing any options to the constructor.
 */
import { ZorvaneOpponent } from '#game/records';

export const morvena = new ZorvaneOpponent();
