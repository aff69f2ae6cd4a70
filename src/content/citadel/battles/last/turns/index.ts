/**
 * How Tavrin attacks: -1 before he has come to power, 0 to 12 one after the other, 13 to 15 in the end, and 16 to 18
 * with those whom he has swallowed. Chance comes from `rng.attack` alone, so that a turn that is played again is the
 * same.
 */
import { battler } from '#framework';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import { blastship } from './blastship';
import { bones } from './bones';
import { breakdown } from './breakdown';
import { drizzle } from './drizzle';
import { fireballs } from './fireballs';
import { fireworks } from './fireworks';
import { flames } from './flames';
import { hypergrid } from './hypergrid';
import { refuse } from './refusal';
import { spears } from './spears';
import { storm } from './storm';
import { stream } from './stream';
import { swords } from './swords';
import { TavrinTurn } from './turn';

export interface Wishes {
  /** Of several speeds, the lower the faster. */
  sub: number;
  damage: number;
  duration: number;
  /** Lets Tavrin say something meanwhile. */
  talk: (...lines: string[]) => unknown;
}

/** Done when it is over, if the player lives to see that. */
type Attack = (turn: TavrinTurn, wishes: Wishes) => Promise<void>;

const attacks: Readonly<Record<number, Attack>> = {
  [-1]: fireballs,
  0: turn => fireworks(turn),
  1: turn => storm(turn),
  2: turn => swords(turn),
  3: turn => blastship(turn),
  4: turn => storm(turn),
  5: turn => blastship(turn),
  6: turn => fireworks(turn),
  7: turn => swords(turn),
  8: turn => blastship(turn, true),
  9: turn => swords(turn, true),
  10: turn => storm(turn, true),
  11: turn => fireworks(turn, true),
  12: hypergrid,
  13: stream,
  14: drizzle,
  15: breakdown,
  16: spears,
  17: bones,
  18: flames,
};

/** After these the fight goes on without a pause. */
const flowing = [13, 14];

/**
 * Plays one of Tavrin's attacks. True when the heart has broken in it: it is whole again by then, and the caller gives
 * back what the player had and rewinds.
 */
export async function tavrin(
  pattern: number,
  sub = 0,
  damage = 99,
  duration = 4000,
  talk: Wishes['talk'] = () => {},
): Promise<boolean> {
  const turn = new TavrinTurn();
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
  if (!flowing.includes(pattern)) void battler.turnTimer();
  if (hasBroken) await refuse(turn);
  turn.end();
  return hasBroken;
}
