import type { Drawing, Variant } from '#art/types';
import { lookOf } from '../looks';
import { bimmBattle } from './bimm';
import { brothers } from './brothers';
import { brumewick } from './brumewick';
import { finale } from './finale';
import { foundry } from './foundry';
import { ghosts } from './ghosts';
import { halcyra } from './halcyra';
import { morvenaBattle } from './morvena';
import { nerethBattle } from './nereth';
import { orvaldBattle } from './orvald';
import { outlands } from './outlands';
import type { Pictures } from './stage';
import { tavrinBattle } from './tavrin';
import { tessopBattle } from './tessop';
import { vexalonBattle } from './vexalon';

const battlers: Pictures = {
  ...bimmBattle,
  ...brothers,
  ...tavrinBattle,
  ...brumewick,
  ...finale,
  ...halcyra,
  ...foundry,
  ...ghosts,
  ...vexalonBattle,
  ...morvenaBattle,
  ...nerethBattle,
  ...tessopBattle,
  ...orvaldBattle,
  ...outlands,
};

export function drawBattler(key: string, variant: Variant): Drawing | undefined {
  return battlers[key]?.(lookOf(key, variant));
}
