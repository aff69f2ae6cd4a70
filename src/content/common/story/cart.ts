// Frostello's ice-cream cart has a place in three rooms: in Brumewick, in the Foundry and in the hotel of Halcyra.
import { world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { epilogueOverride } from './epilogue';
import { childEvac } from './evac';
import { areFew } from './population';
import { hasTessopTurnedAway, haveAllFled, haveAllGone, isKilled, isKillingRoute, isOver, isRescue } from './run';

interface Place {
  /** Whether there is no cart. */
  isGone: () => boolean;
  /** Whether there is one, and nobody behind it. */
  isShut: () => boolean;
  /** Whether Frostello has sold there what he could. */
  isDone: () => boolean;
}

/** The lesser dog was his best customer. */
const isDogDead = () => isKilled('brumewick_lesserdog');
const isTownEmpty = () => world.population_area('s') < 6;
const isFoundryEmpty = () => world.population_area('f') < 6;

/** Whether Frostello still has customers. */
export const isCartOpen = (): boolean => !isDogDead() && (isOver() || !areFew()) && !haveAllFled();

/** Whether Frostello has lost too many customers to come to the Foundry. */
export const hasCartStayed = (): boolean => isDogDead() || isKillingRoute() || isTownEmpty();

export const cart: Readonly<Record<string, Place>> = {
  s_lesser: {
    isGone: () => isKillingRoute() || (isCartOpen() && cart.s_lesser.isDone()),
    isShut: () => !isCartOpen(),
    isDone: () => SAVE.data.n.plot > at.secondBeams,
  },
  f_stand: {
    isGone: () => hasCartStayed() || (isCartOpen() && cart.f_stand.isDone()),
    isShut: () => !isCartOpen(),
    isDone: () => SAVE.data.n.plot > at.secondCorridorEnd,
  },
  a_hub4: {
    isGone: () =>
      isKillingRoute() ||
      isRescue() ||
      SAVE.data.b.ubershortcut ||
      isDogDead() ||
      epilogueOverride(isTownEmpty() || isFoundryEmpty()),
    /** In the hotel his customers are children, so he goes when they do. */
    isShut: () => childEvac(true) || haveAllFled(),
    isDone: () => world.population < 2 || (hasTessopTurnedAway() && areFew()),
  },
};

/** Whether Frostello isn't in this room with ice cream to sell. */
export function noFrostelloForU(): boolean {
  if (haveAllGone() || SAVE.data.b.ubershortcut || hasCartStayed() || isFoundryEmpty()) return true;
  const place = cart[game.room];
  return !place || place.isShut() || place.isDone();
}
