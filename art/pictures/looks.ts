import type { Variant } from '#art/types';
import { recolored } from '#assets/catalog';

const twins: ReadonlySet<string> = new Set(recolored);

/** What has no twin, but takes the place of a figure in the middle of its scene, and must not change its light. */
const doubles: ReadonlySet<string> = new Set([
  'ibcOsbrickBattleBlackoutA',
  'ibcOsbrickBattleBlackoutB',
  'ibcOsbrickDateOMG',
  'ibcOsbrickDateRead',
  'ibcOsbrickDateSwipe',
]);

/** At first the game shows some figures by lamplight; the "colored" mode has a twin of each in full colours. */
export const lightOn = (key: string, variant: Variant): 'lamp' | 'day' =>
  doubles.has(key) || (twins.has(key) && variant !== 'colored') ? 'lamp' : 'day';
