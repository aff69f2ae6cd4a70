// Who says what in the Foundry, and what that depends on.
import { plain, portrayed } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

export {
  ask,
  bimm,
  dark,
  gribb,
  look,
  orvald,
  osbrick,
  plain,
  type Said,
  tavrin,
  tell,
  think,
} from '#content/common/text/lines';

/** The captain. */
export const nereth = portrayed('nereth');
/** Out of her helmet, in which no face can be seen. */
export const helmet = plain('nereth');

/** The scientist, who has only been a voice on the phone. */
export const tessop = portrayed('tessop');

/** Somebody who works here, and whose picture moves. */
export const resident = plain('basic}{#n1');

export const { sight, sights } = lookAround({
  isEmpty: () => world.killed0 || world.runaway,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.runaway,
  isOrphaned: () => SAVE.data.n.state_foundry_nereth > 0,
});
