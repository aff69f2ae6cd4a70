import { type AudioKey, contentGains } from '#assets/catalog';
import type { Recording } from '../../types';
import { air } from './air';
import { blows } from './blows';
import { chimes } from './chimes';
import { clicks } from './clicks';
import { creatures } from './creatures';
import { electric } from './electric';
import { machines } from './machines';
import { singers } from './singers';
import { stage } from './stage';
import type { Take } from './take';

export type EffectKey = Extract<AudioKey, `as${string}`>;

export const effects: Record<EffectKey, () => Take> = {
  ...clicks,
  ...chimes,
  ...blows,
  ...air,
  ...electric,
  ...machines,
  ...creatures,
  ...singers,
  ...stage,
};

/**
 * What is heard a thousand times is softer than the usual, in dB; a reward has to rise above a fight, and what shakes the
 * room is louder than what moves a cursor.
 */
const levels: Partial<Record<EffectKey, number>> = {
  asMenu: -6,
  asSelect: -5,
  asIndicator: -5,
  asTarget: -5,
  asTextnoise: -5,
  asPrebomb: -3,
  asPhone: -3,
  asPurchase: -2,
  asEquip: -4,
  asNoise: -3,
  asSwitch: -3,
  asStep: -3,
  asKnock: 3,
  asRun: 3,
  asBookspin: 3,
  asWhipcrack: 2,
  asMetapproach: 3,
  asAbreak1: 4,
  asZimbleLaugh: 4,
  asTessopfix: 4,
  asOrchhit: 1,
  asDununnn: 1,
  asHeal: 4,
  asUpgrade: 4,
  asHero: 5,
  asHit: 2,
  asStomp: 2,
  asMultitarget: 2,
  asPunch1: 1,
  asKick: 1,
  asStrike: 2,
  asSuperstrike: 5,
  asBurst: 3,
  asBomb: 4,
  asBoom: 4,
  asImpact: 4,
  asGunshot: 3,
  asLightningstrike: 5,
  asAbreak2: 4,
};

export function recordEffect(key: EffectKey): Recording {
  const gameGain = contentGains[key] * 10 ** (-(levels[key] ?? 0) / 20);
  return effects[key]().recording(gameGain);
}
