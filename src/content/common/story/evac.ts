// Who stays away from a player whom people are warned of, from the bravest to the most careful: each of them leaves when
// the one before does. Those who went because so few were left come back to pack, if they are asked whether they do.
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
