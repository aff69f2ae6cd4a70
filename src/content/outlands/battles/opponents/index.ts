import { morvena } from '../caretaker';
import { dummy } from './dummy';
import { finalghost } from './ghastrel';
import { pobbet } from './pobbet';
import { sebbly } from './sebbly';
import { sullimoop } from './sullimoop';
import { tadrook } from './tadrook';
import { yorv } from './yorv';
import { yurvo } from './yurvo';

/** Morvena, Sullimoop, Tadrook, Sebbly, Yorv, Yurvo and the others whom the Outlands can bring to a battle. */
export const outlandsOpponents = {
  dummy,
  tadrook,
  sebbly,
  yurvo,
  yorv,
  pobbet,
  sullimoop,
  finalghost,
  morvena,
};
