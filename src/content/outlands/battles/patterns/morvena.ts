// Morvena's turn. She gives up on it when the child can hardly stand.
import { fireAttack, standardPos, standardSize, Turn } from '#content/common';
import { battler, flourish } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isEstranged } from '../../story/morvena';

/** The box for each of Morvena's fires. */
const sizes = [
  { x: 100, y: 65 },
  { x: 100, y: 100 },
  { x: 120, y: 80 },
  { x: 120, y: 120 },
  { x: 100, y: 100 },
] as const;

export type Fire = 0 | 1 | 2 | 3 | 4;

/** Whether so little is left of the child that Morvena can't go on. */
export const isFaint = (): boolean => SAVE.data.n.hp <= 4;

/** The damage of Morvena's flames. */
const MILD = 2;

/** One turn with one of Morvena's fires, of which the first means no harm. */
export async function morvena(kind: Fire): Promise<void> {
  const hard = isEstranged();
  await standardSize(sizes[kind], true);
  standardPos(true);
  flourish(3);
  void fireAttack(new Turn(MILD), kind, { hard });
  let over = false;
  const timer = renderer.pause(kind === 0 ? 4000 : hard ? 8000 : 6000).then(() => {
    over = true;
  });
  if (kind === 0) await timer;
  else await renderer.when(() => over || isFaint());
  await battler.turnTimer();
}
