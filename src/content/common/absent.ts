// Who and what isn't in the rooms between the areas, and in those of all areas, and why.
import { SAVE } from '#game/save';
import type { Absences } from './stage/clear-absent';
import { cart } from './story/cart';
import { isKillingRoute, isOver, isParty, isSullimoopHurt } from './story/run';

export const absent: Absences = {
  /** `xobject` marks things that are gone once the story is over; `eobject`, things of the farewell days after it. */
  xobject: isOver,
  eobject: () => !isParty(),

  /** Frostello with his ice-cream cart, and the place beside it that is kept free for a queue. */
  s_frostello: room => Boolean(cart[room]?.isGone()),
  xtrabarrier: room => cart[room].isGone() || cart[room].isShut(),

  sippy: () => !SAVE.data.b.water,
  lastmoop() {
    const { a_state_sullidecline, ufokinwotm8 } = SAVE.data.b;
    return isSullimoopHurt() || a_state_sullidecline || (ufokinwotm8 && SAVE.data.n.lastmoop > 0);
  },
  /** Tavrin in the cockpit. Without him the player flies alone. */
  hornlad: () => !isKillingRoute(),
  hearts: () => !isKillingRoute(),
};
