// Sorvak and Somnard, who step out of the dark in the core, one after the other.
import { content } from '#assets';
import { type Assault, defaultSetup } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { type BattleHandler, ZorvaneGroup, type ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { dream, somnard, somnardNotes } from './somnard';
import { show, sorvak, sorvakNotes } from './sorvak';

export { somnard, sorvak };

/** The fight with one of them, to the music of the room. Wendimoop, who is at home again, offers to help. */
function ambush(
  key: 'somnard' | 'sorvak',
  opponent: ZorvaneOpponent,
  side: number,
  assault: Assault,
  notes: () => object,
): ZorvaneGroup {
  const { hint, status1 } = halcyraText[`b_opponent_${key}`];
  const turn = defaultSetup(assault, { x: side, y: side }, true);
  const handler: BattleHandler<ZorvaneGroup> = function (...choice) {
    const { a_state_wendimoop, oops } = SAVE.data.b;
    if (a_state_wendimoop && !oops && battler.alive.length && !battler.assist) {
      battler.assist = true;
      battler.status = hint;
    }
    return turn.call(this, ...choice);
  };
  return new ZorvaneGroup({
    assets: new KintarInventory(),
    flee: false,
    grid: content.ibuGrid2,
    handler,
    opponents: [[opponent, { x: 160, y: 120 }]],
    status: status1,
    init() {
      battler.multitext.active = false;
      Object.assign(battler.volatile[0].vars, notes());
      return true;
    },
  });
}

export const ambushGroups = {
  sorvak: ambush('sorvak', sorvak, 120, (_, __, entry) => show(entry), sorvakNotes),
  somnard: ambush('somnard', somnard, 100, (_, __, entry) => dream(entry), somnardNotes),
};
