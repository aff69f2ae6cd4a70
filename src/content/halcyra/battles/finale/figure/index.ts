// Vexalon's second form. Those who kill everybody meet another one.
import { isKillingRoute } from '#content/common/story/run';
import type { BattleEntry } from '#game/records';
import { openingNotes } from '../vars';
import { Armored } from './armored';
import { Dancer } from './dancer';

export { type Armored, armoredOf } from './armored';
export { type Dancer, dancerOf } from './dancer';

/** Vexalon comes with his notes, since cables and scenes read them before his first turn. */
export function createHost(entry: BattleEntry): Armored | Dancer {
  Object.assign(entry.vars, openingNotes());
  return isKillingRoute() ? new Armored() : new Dancer(entry);
}
