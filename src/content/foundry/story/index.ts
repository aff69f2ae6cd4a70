// What the Foundry's texts, fights, shops and scenes ask about the run.
import { areFew } from '#content/common';
import { helmetnethAttack } from '#content/common/story/helmet';
import {
  areAllRoadDogsDead,
  areOutlandsEmpty,
  haveAllGone,
  haveMoreFledThanDied,
  isKilled,
  isKillingRoute,
  isOsbrickDoomed,
  isParty,
  isVexalonOffAir,
  killCount,
} from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Prices of the armor: the deaths from which on each holds, the price, and the discount for each further death. */
const prices = [
  [30, 500, 0],
  [25, 750, 0],
  [20, 1000, 0],
  [17, 1400, 150],
  [9, 3000, 200],
  [5, 5000, 500],
  [1, 9000, 1000],
  [0, 9999, 0],
] as const;

/** The more often the player has died, the cheaper the armor is. */
export function armorprice(): number {
  const deaths = SAVE.flag.n._deaths;
  const [from, price, less] = prices.find(([times]) => deaths >= times) ?? prices[prices.length - 1];
  return price - less * (deaths - from);
}

/** Whether the village is deserted. */
export const yibbgone = (): boolean => haveAllGone() || SAVE.data.s.state_foundry_deathroom === 'f_village';

/** Whether Nereth finds a rival in the player: one who beats all and kills nobody. */
export const respecc = (): boolean => killCount() === 0 && SAVE.data.n.bully > 9 && !SAVE.data.b.f_state_bimm_betray;

/** Whether Gribb is at his post behind the entrance. */
export const isGribbPosted = (): boolean => SAVE.data.n.plot < at.fexa && !isOsbrickDoomed();

/** Whether Nereth mourns a friend. */
export const isGrieving = (): boolean => isKilled('brumewick_osbrick');

/** Whether Nereth has lost too much to sing: Osbrick, or thirty others. */
export const isCaptainGrave = (): boolean => isOsbrickDoomed() || helmetnethAttack();

/** From this point on, `nereth_phase` has Nereth fight without a cage. Until then it counts what she has taught. */
export const UNCAGED = 3;

/** Whether Nereth opens her door to the player: she came home, and so did everybody else. */
export const isWelcome = (): boolean =>
  killCount() === 0 && SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.alive;

/** Whether the player has left so few that the others are afraid of them, whether the rest are dead or have run. */
export const isFeared = (): boolean => isKillingRoute() || areFew();

/** Whether the spider has heard enough to fight in earnest. */
export const badSpider = isFeared;

/** Whether Brumewick was emptied by killing. */
export const brumewickATE = (): boolean => world.population_area('s') < 6 && !haveMoreFledThanDied('s');

export const geno = (): boolean => isKillingRoute() || brumewickATE();

/** Whether the ghosts celebrate while everybody packs. */
export const ghostpartyCondition = (): boolean => isParty() && SAVE.data.b.a_state_wendimoop;

/** Whether Osbrick and his town have come to harm, which Fexa smells on the player. */
export const fexax = (): boolean => isOsbrickDoomed() && brumewickATE();

/** Whether the guard dog fights in earnest. */
export const fexacon = (): boolean => fexax() || areAllRoadDogsDead();

/** Whether people have moved out of a killer's way, or on with everybody else. */
export const hasFled = (): boolean => haveAllGone() || isKillingRoute() || (areFew() && !haveMoreFledThanDied());

/** Whether the mad dummy by Nereth's house has left: he has a cousin in the Outlands, and leaves when things go badly. */
export function isCousinGone(): boolean {
  const { b } = SAVE.data;
  return haveAllGone() || areOutlandsEmpty() || b.a_state_wendimoop || b.killed_vexalon || isVexalonOffAir();
}
