// Who says what in Brumewick, and what that depends on.
import { plain } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

export { ask, dark, gribb, look, orvald, osbrick, type Said, tavrin, tell, think } from '#content/common/text/lines';

/** A resident, whose picture moves. */
export const resident = plain('basic}{#n1');

export const { sight, sights } = lookAround({
  isEmpty: () => world.killed0 || world.runaway,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.dead_skeleton && !world.runaway,
  isOrphaned: () => world.dead_skeleton,
});
