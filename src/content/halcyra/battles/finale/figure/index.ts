// Vexalon's second form. Those who kill everybody meet another one.
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import type { BattleEntry } from '#game/records';
import { openingNotes, type ShowAnswer } from '../vars';
import { Armored } from './armored';
import { Dancer, dancerOf } from './dancer';

export { type Armored, armoredOf } from './armored';
export { type Dancer, dancerOf } from './dancer';

/** Vexalon comes with his notes, since cables and scenes read them before his first turn. */
export function createHost(entry: BattleEntry): Armored | Dancer {
  Object.assign(entry.vars, openingNotes());
  return isKillingRoute() ? new Armored() : new Dancer(entry);
}

/** Vexalon speaks beside his head, where his words hide nothing of the box. Without legs his head is lower. */
export function speakAside(entry: BattleEntry): ShowAnswer['dialogue'] {
  const position = isKillingRoute() ? { x: 180, y: 25 } : { x: 195, y: dancerOf(entry).pose.hideLegs ? 60 : 30 };
  return (keepMenu, ...lines) => battler.monster(keepMenu, position, battler.bubbles.zimble, ...lines);
}
