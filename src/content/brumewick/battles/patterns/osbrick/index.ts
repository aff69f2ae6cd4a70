// Osbrick arrests people by a list, and each point of it is an attack.
import { type BoneState, type Turn, turnOf } from '#content/common';
import { battler } from '#framework';
import { finale } from './finale';
import { longJump, points } from './points';
import { afterYou, special, turnBlue } from './staged';
import { DAMAGE, play } from './steps';

const scenes: Readonly<Record<number, (turn: Turn) => Promise<void>>> = {
  0: turnBlue,
  async 10(turn) {
    for (const jump of longJump) await play(turn, jump);
  },
  18: afterYou,
  19: special,
  24: finale,
};

/** Plays a point of the list, from 0 to 24. The state ends it early. */
export async function osbrick(state: BoneState, attack: number): Promise<void> {
  const { SOUL, stat } = battler;
  stat.invulnerability.modifiers.push(['multiply', 3, 1]);
  if (SOUL.metadata.color === 'blue') SOUL.velocity.y = -1;
  const turn = turnOf(state, DAMAGE);
  await (scenes[attack]?.(turn) ?? play(turn, points[attack] ?? []));
  turn.end();
}
