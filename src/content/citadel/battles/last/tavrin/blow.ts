// Nothing hurts Tavrin, unless it comes from a player before whom everybody has run away.
import { wait } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { BLOW } from '../backdrop';
import { reel, swing } from '../swing';
import type { Answer } from './notes';

/** The number of blows after which the fight is over. */
export const ENOUGH = 7;

/** Strikes Tavrin, which never kills him. */
export async function strike({ opponent, vars, volatile: entry }: Answer): Promise<boolean> {
  opponent.ghost = !haveAllFled();
  if (!haveAllFled()) return battler.attack(entry, { operation: 'add', power: 0 });
  vars.bully = true;
  vars.hits++;
  await swing(900, 600);
  if (vars.hits === ENOUGH) void battler.music?.gain.modulate(renderer, 5000, 0);
  await Promise.all([battler.attack(entry, { noVictory: true, operation: 'add', power: -BLOW, silent: true }), reel()]);
  await wait(500);
  return false;
}
