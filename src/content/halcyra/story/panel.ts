// Who stands at the desks beside the player of the price show, and what becomes of them.
import { hasTessopTurnedAway, isBimmHushed, isKilled, isSullimoopHiding } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '.';

/** Whether Bimm has stayed at home since Tibbra died. A Yibbie from the shop stands in for him. */
export const isBimmAway = (): boolean => isKilled('foundry_tibbra');

/** Whether Bimm has nothing to shout about: he was left hanging, has seen somebody die, or has lost his captain. */
export const isBimmSubdued = (): boolean =>
  SAVE.data.b.f_state_bimm_betray || isBimmHushed() || isKilled('foundry_nereth');

/** Whether the stand-in has learned something since. */
export const isGraduate = (): boolean => isBimmAway() && SAVE.data.b.colleg;

/** Whether Sullimoop still wants to be near the player when the lights are off. */
export function staysBehind(): boolean {
  const { a_state_sullidecline, failshow } = SAVE.data.b;
  return !(failshow || a_state_sullidecline || hasTessopTurnedAway() || isSullimoopHiding() || iRespeccYourVilliany());
}
