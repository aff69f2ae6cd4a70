// Whether people stay away from a player whom they are warned of: babies are the first to go, then children, teens and
// adults. With `comeBack`, those who went because so few were left are back once the story is over.
import { world } from '#framework';
import { SAVE } from '#game/save';
import { epilogueOverride } from './epilogue';
import { haveAllFled, haveMoreFledThanDied, isKillingRoute, isThreatToTessop } from './run';

function areFewerThan(count: number, comeBack: boolean): boolean {
  const areFew = world.population < count;
  return comeBack ? epilogueOverride(areFew) : areFew;
}

export const adultEvac = (comeBack = false): boolean =>
  isKillingRoute() ||
  isThreatToTessop() ||
  haveAllFled() ||
  ((SAVE.data.b.bad_lizard || areFewerThan(2, comeBack)) && !haveMoreFledThanDied());

export const teenEvac = (comeBack = false): boolean => adultEvac(comeBack) || SAVE.data.b.bad_lizard;

export const childEvac = (comeBack = false): boolean => teenEvac(comeBack) || areFewerThan(2, comeBack);

export const babyEvac = (comeBack = false): boolean => childEvac(comeBack) || areFewerThan(6, comeBack);
