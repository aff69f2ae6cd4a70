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

export const recordEffect = (key: EffectKey): Recording => effects[key]().recording(contentGains[key]);
