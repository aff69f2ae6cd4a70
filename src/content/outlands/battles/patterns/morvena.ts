// The caretaker's turn. She gives up on it when the child can hardly stand.
import { type FireOptions, fireAttack, standardPos, standardSize } from '#content/common';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isEstranged } from '../../story/morvena';

/** The box for each of her fires. */
const sizes = [
  { x: 100, y: 65 },
  { x: 100, y: 100 },
  { x: 120, y: 80 },
  { x: 120, y: 120 },
  { x: 100, y: 100 },
] as const;

export type Fire = 0 | 1 | 2 | 3 | 4;

/** Whether so little is left of the child that she can't go on. */
export const isFaint = (): boolean => SAVE.data.n.hp <= 4;

/** How long her fires burn at first, and how much shorter each of them gets with patience, in milliseconds. */
const [FULL, SHORTER] = [4500, 180];

/** One turn with one of her fires, of which the first means no harm. The longer somebody has held back, the sooner it is over. */
export async function morvena(kind: Fire, patience = 0): Promise<void> {
  const hard = isEstranged();
  const turn: Pick<FireOptions, 'state' | 'stoppers'> = { state: { b: true }, stoppers: [] };
  await standardSize(sizes[kind], true);
  standardPos(true);
  fireAttack(kind, { ...turn, hard });
  let over = false;
  const timer = renderer.pause(kind === 0 ? 2200 : FULL * (hard ? 1.4 : 1) - SHORTER * patience).then(() => {
    over = true;
  });
  if (kind === 0) await timer;
  else await renderer.when(() => over || !turn.state.b || isFaint());
  turn.state.b = false;
  for (const stop of turn.stoppers) stop();
  await battler.turnTimer();
}
