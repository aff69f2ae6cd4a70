// The field is hit sixteen times. It rings, it bends, and it stays shut.
import { wait } from '#content/common/stage';
import { battler, type OpponentAnswer } from '#framework';
import { renderer } from '#game/core';
import { barrierPower, type hum } from '../../../stage';
import { reel, swing } from '../swing';

export interface Notes {
  /** How often the field has been struck, and in how many turns it hasn't. */
  hits: number;
  idle: number;
  /** Whether it has been struck in this turn. */
  struck: boolean;
  hum?: ReturnType<typeof hum>;
}

export const STRENGTH = 2 ** 31 - 1;
/** The HP that a blow takes from the field, and the factors for the last four blows. */
const BLOW = 2 ** 27;
const last = [3 / 4, 1 / 2, 1 / 4, 0];
export const BLOWS = 16;

const forceOf = (hits: number): number => BLOW * (last[hits - BLOWS + last.length] ?? 1);

/** How much the field is stirred up when its strength is gone: 1 would break it. */
const STIR = 0.25;

export async function strike({ vars, volatile: entry }: OpponentAnswer<Notes>): Promise<boolean> {
  vars.struck = true;
  await swing(300, 1200);
  const force = forceOf(vars.hits++);
  const power = (1 - (entry.hp - force) / STRENGTH) * STIR;
  barrierPower.value = power;
  renderer.shake.value = 4 * power;
  if (vars.hum) {
    const { sound } = vars.hum;
    sound.gain.value = sound.daemon.gain * Math.min(2.4 * power, 1);
  }
  await Promise.all([
    battler.attack(entry, { noVictory: true, operation: 'add', power: -force, silent: true }),
    reel(),
  ]);
  await wait(500);
  return false;
}
