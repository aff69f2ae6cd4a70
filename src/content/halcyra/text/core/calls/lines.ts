// Tessop stays on the line while the player is in the core. What she says follows what they have really done.
import { battler } from '#framework';
import type { Said } from '../../lines';

export type Line = Said<'tessop'>;

/** Whether an opponent didn't get up after the last fight. */
export const hasKilled = () => battler.exp > 0;
