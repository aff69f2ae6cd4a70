// Who says what in the Citadel, and what that depends on.
import { plain, portrayed } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

export {
  ask,
  bare,
  bimm,
  dark,
  gribb,
  look,
  morvena,
  orvald,
  osbrick,
  plain,
  type Said,
  tavrin,
  tell,
  think,
  zimble,
} from '#content/common/text/lines';

/** The scientist who minds the laboratory. */
export const tessop = portrayed('tessop');
/** The captain. */
export const nereth = portrayed('nereth');
/** Somebody who lives here or visits, and whose picture moves. */
export const resident = plain('basic}{#n1');

export const { sight, sights } = lookAround({
  isEmpty: () => world.darker,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.runaway,
  isOrphaned: () => false,
});
