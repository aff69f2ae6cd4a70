/**
 * How he attacks: -1 before he has come to power, 0 to 12 one after the other, 13 to 15 in the end, and 16 to 18 with
 * those whom he has swallowed. Chance comes from `rng.attack` alone, so that a turn that is played again is the same.
 */
import { battler } from '#framework';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import { fireballs } from './fireballs';
import { fireworks } from './fireworks';
import { refuse } from './refusal';
import { storm } from './storm';
import { Turn } from './turn';

export interface Wishes {
  /** Of several speeds, the lower the faster. */
  sub: number;
  damage: number;
  duration: number;
  /** Lets him say something meanwhile. */
  talk: (...lines: string[]) => unknown;
}

/** Done when it is over, if the player lives to see that. */
type Attack = (turn: Turn, wishes: Wishes) => Promise<void>;

const attacks: Readonly<Record<number, Attack>> = {
  [-1]: fireballs,
  0: turn => fireworks(turn),
  1: turn => storm(turn),
};

/** After these the fight goes on without a pause. */
const flowing = [13, 14];

/**
 * Plays one of his attacks. True when the heart has broken in it: it is whole again by then, and whoever has called gives
 * back what the player had and rewinds.
 */
export async function tavrin(
  pattern: number,
  sub = 0,
  damage = 99,
  duration = 4000,
  talk: Wishes['talk'] = () => {},
): Promise<boolean> {
  const turn = new Turn();
  let hasBroken = false;
  const broken = new Promise<void>(resolve => {
    const feel = (_: unknown, __: number, cannotKill: boolean) => {
      if (cannotKill || SAVE.data.n.hp > 0) return;
      battler.regen.reset();
      battler.avert = hasBroken = true;
      resolve();
    };
    events.on('hurt', feel);
    turn.atEnd(() => events.off('hurt', feel));
  });
  await Promise.race([broken, attacks[pattern](turn, { damage, duration, sub, talk })]);
  if (!flowing.includes(pattern)) battler.turnTimer();
  if (hasBroken) await refuse(turn);
  turn.end();
  return hasBroken;
}
