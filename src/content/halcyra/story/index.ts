// What Halcyra's texts, fights, shops and scenes ask about the run.
import { adultEvac, babyEvac, childEvac, teenEvac } from '#content/common/story/evac';
import {
  hasGribbLeftPosts,
  hasOneDied,
  hasTessopTurnedAway,
  haveAllFled,
  haveMoreFledThanDied,
  isAreaEmpty,
  isKilled,
  isKillingRoute,
  isOsbrickDoomed,
  isOver,
  isThreatToTessop,
} from '#content/common/story/run';
import { battler, iFancyYourVilliany, world } from '#framework';
import { SAVE } from '#game/save';
import { at, evening, outcome, visit } from '#game/story';

/** Whether Vexalon finds a colleague in the player: one who beats all, kills nobody and is friends with Nereth. */
export function iRespeccYourVilliany(): boolean {
  const { b, n } = SAVE.data;
  return iFancyYourVilliany() && b.nereth_respecc && n.plot_date >= evening.captainEnd && n.exp <= 0;
}

/** Whether the Outlands were mostly left alone. */
export const glade = (): boolean => SAVE.data.n.kills_wastelands + SAVE.data.n.bully_wastelands < 11;

/** Whether the core's guards have been left alive. */
export function corefriendly(): boolean {
  const { b, n } = SAVE.data;
  const dead = n.corekills + Number(b.killed_somnard) + Number(b.killed_sorvak);
  return dead < (b.ubershortcut ? 1 : 3);
}

/** Whether two guards of the core stand there, and whether the one who is left has lost the other to the player. */
export const isPair = (): boolean => battler.alive.length > 1;
export const isBereft = (): boolean => !isPair() && (isKillingRoute() || hasOneDied());

/** Whether Tessop has nothing to reproach the player for, the last fight included. */
export const calm_lizard = (): boolean => battler.exp < 1 && corefriendly();

/** Whether the burger shop has heard enough to sell at other prices. */
export const burger = (): boolean =>
  (world.population_area('s') < 6 && !haveMoreFledThanDied('s')) || (hasTessopTurnedAway() && isThreatToTessop());

/** Whether the corn dogs are sold out for good: Gribb has moved on. */
export const isStandShut = (): boolean =>
  SAVE.data.n.plot > at.craftShowEnd || hasGribbLeftPosts() || isOsbrickDoomed();

/** Whether nobody is left who would go to the opera, or guard the way to it. */
export const isOperaOff = (): boolean => isThreatToTessop() || hasTessopTurnedAway() || adultEvac();

/** Whether the lift to the Citadel is still shut, while everybody packs. */
export const isLiftBlocked = (): boolean => isOver() && SAVE.data.n.plot_epilogue < visit.garden && !haveAllFled();

/** Whether the player's phone can do what Tessop's can: open doors, fly, and show what she posts. */
export function tessopPhoneDisplay(): boolean {
  const { b, n } = SAVE.data;
  const isHerGift = !isThreatToTessop() && n.state_foundry_nereth === outcome.foundry_nereth.alive;
  return isHerGift ? n.plot >= at.tessop && !b.ultrashortcut && !b.ubershortcut : b.a_state_gotphone;
}

/** Whether the last show has been on. For a player who has come by boat Tessop has called it off. */
export const isShowOver = (): boolean => SAVE.data.n.plot >= at.lastShow && !SAVE.data.b.ubershortcut;

/** Whether both guards who had found the human have died of it. */
export const areGuardsDead = (): boolean => isKilled('halcyra_royalguards');

/** Whether they have been beaten until they left, with nothing said between them. */
export const areGuardsBeaten = (): boolean => SAVE.data.b.bullied_rg03 || SAVE.data.b.bullied_rg04;

/** Whether most guests have left the hotel because of the player, who has left others alive. */
export const isHotelAvoided = (): boolean => childEvac() && !isKillingRoute() && !isAreaEmpty() && !isOver();

/** Whether the guards have been warned of the player. Then others stand in their helmets. */
export const isWarned = (): boolean => isThreatToTessop();

export { isCaptainMissed, isTessopGlad } from '#content/common/story/run';
export { adultEvac, babyEvac, childEvac, teenEvac };
