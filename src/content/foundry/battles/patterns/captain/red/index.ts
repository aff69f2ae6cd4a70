// Nereth's turn against a heart that can move: one of four kinds, each in two ways.

import { nrtBoxRe, Turn } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import { rng } from '#game/core';
import { notesOn } from '../../../captain/notes';
import { SPEAR_DAMAGE } from '../../red-spear';
import { aim } from './aim';
import { columns } from './columns';
import { crossing } from './crossing';
import { rings } from './rings';
import { rows } from './rows';
import { star } from './star';
import { throws } from './throws';
import { thrusts } from './thrusts';

/** Four kinds of attack, each in two ways: the usual one, and that of the killing route. */
const kinds = [
  [rows, crossing],
  [columns, rings],
  [star, aim],
  [throws, thrusts],
] as const;

/** Picks a kind that isn't in `memory`, which keeps the last one or two. */
function pickKind(memory: number[]): number {
  let kind: number;
  do kind = rng.pattern.int(kinds.length);
  while (memory.includes(kind));
  memory.push(kind);
  if (memory.length > 2) memory.splice(0, 2);
  return kind;
}

/** Plays a red attack. With `swing` Nereth strikes the heart at its end, which makes it green. */
export async function nrtStandard(swing: boolean): Promise<void> {
  const [usual, grim] = kinds[pickKind(notesOn(battler.volatile[0]).attacktypes)];
  await (isKillingRoute() ? grim : usual)(new Turn(SPEAR_DAMAGE));
  await nrtBoxRe(swing);
}
