import { battle } from './state';

/** Whether the keys move the heart. */
export const heartMoves = (): boolean => battle.dodging && battle.SOUL.alpha.value > 0;

/** The heart does what it can, if it is its turn. Tells whether it can do anything. */
export const useHeart = (): boolean => heartMoves() && battle.activate_ability();
