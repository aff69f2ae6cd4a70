// Where Sullimoop is, and whether he is in at all.
import {
  areOutlandsEmpty,
  haveAllFled,
  isKilled,
  isKillingRoute,
  isRescue,
  isSullimoopHiding,
} from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/**
 * Whether Sullimoop shows himself: not beside killers or to a player who is hunted, not to one who has struck down his
 * cousin or sent him away, and not once he has gone ahead.
 */
export function isHostAbout(): boolean {
  const { b, n } = SAVE.data;
  if (n.plot < at.madDummy || n.plot === at.captainHunts || isRescue() || b.a_state_sullidecline) return false;
  if (isKilled('foundry_maddummy')) return false;
  return !isKillingRoute() && !haveAllFled() && !isSullimoopHiding();
}

/** Whether Sullimoop has told the player where he lives. He doesn't invite one who has emptied the Outlands. */
export const hasInvited = (): boolean => !areOutlandsEmpty();

export const isEvening = (part: keyof typeof outcome.foundry_moopdate): boolean =>
  SAVE.data.n.state_foundry_moopdate === outcome.foundry_moopdate[part];
