/*
 * Merges the picture tables of the battle modules into one and looks drawings up in it by key. The
 * table holds functions, not finished drawings: the one under a key runs when drawBattler asks for
 * it.
 */
import type { Drawing } from '#art/types';
import { bimmBattle } from './bimm';
import { brothers } from './brothers';
import { brumewick } from './brumewick';
import { dummies } from './dummy';
import { finale } from './finale';
import { foundry } from './foundry';
import { ghosts } from './ghosts';
import { halcyra } from './halcyra';
import { morvenaBattle } from './morvena';
import { nerethBattle } from './nereth';
import { orvaldBattle } from './orvald';
import { outlands } from './outlands';
import { royalGuards } from './royal-guards';
import { show } from './show';
import { somnard } from './somnard';
import { sorvakPictures } from './sorvak';
import type { Pictures } from './stage';
import { tavrinBattle } from './tavrin';
import { tessopBattle } from './tessop';
import { tibbraPictures } from './tibbra';
import { vexalonBattle } from './vexalon';
import { dancer } from './vexalon-dancer';

/**
 * When two tables share a key, the lower spread wins, so their order matters then.
 */
const battlers: Pictures = {
  ...bimmBattle,
  ...brothers,
  ...tavrinBattle,
  ...brumewick,
  ...finale,
  ...halcyra,
  ...royalGuards,
  ...show,
  ...somnard,
  ...sorvakPictures,
  ...tibbraPictures,
  ...dancer,
  ...dummies,
  ...foundry,
  ...ghosts,
  ...vexalonBattle,
  ...morvenaBattle,
  ...nerethBattle,
  ...tessopBattle,
  ...orvaldBattle,
  ...outlands,
};

/**
 * An unknown key gives undefined. Nothing is kept here, so each call runs the picture's function
 * again.
 */
export function drawBattler(key: string): Drawing | undefined {
  return battlers[key]?.();
}
