import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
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
export const outlandsOpponents = addOpponents({
  dummy,
  tadrook,
  sebbly,
  yurvo,
  yorv,
  pobbet,
  sullimoop,
  finalghost,
  morvena,
});

loadLine('OUTLANDS OPPONENTS');
