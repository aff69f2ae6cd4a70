// Who says what in the Foundry, and what that depends on.
import { isAreaEmpty, isPacking } from '#content/common/story/run';
import { plain } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

export * from '#content/common/text/lines';

/** Out of Nereth's helmet, in which no face can be seen. */
export const helmet = plain('nereth');

export const { sight, sights } = lookAround({
  isEmpty: isAreaEmpty,
  isMoving: isPacking,
  isOrphaned: () => SAVE.data.n.state_foundry_nereth > outcome.foundry_nereth.alive,
});
