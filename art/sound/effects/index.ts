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

/** A reward has to rise above a fight: by so many dB more than the usual. */
const rewards: Partial<Record<EffectKey, number>> = { asHeal: 4, asUpgrade: 4, asHero: 5 };

export function recordEffect(key: EffectKey): Recording {
  const gameGain = contentGains[key] * 10 ** (-(rewards[key] ?? 0) / 20);
  return effects[key]().recording(gameGain);
}
