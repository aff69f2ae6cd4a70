// Who says what in the Citadel, and what that depends on.
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

export * from '#content/common/text/lines';

export const { sight, sights } = lookAround({
  isEmpty: () => world.darker,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.runaway,
  isOrphaned: () => false,
});
