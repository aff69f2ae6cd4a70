// What kind of run this is. Whoever wants to know asks here, by name.
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Whether the story is over: the field is open, and whoever is left packs. */
export const isOver = (): boolean => SAVE.data.n.plot === at.fieldOpen;

/** Whether everybody packs, and hasn't fled from somebody who bullied them. */
export const isPacking = (): boolean => isOver() && !world.runaway;

/** Whether this is the run in which Tavrin is fetched back, after everybody else has gone ahead. */
export const isRescue = (): boolean => SAVE.data.b.svr;

/** Whether everybody packs, and is glad to see the player once more. */
export const isParty = (): boolean => isPacking() && !isRescue();

/** Whether everybody has gone without the player: ahead, or away from them. */
export const haveAllGone = (): boolean => isRescue() || world.runaway;

/** Whether nobody is left where the player is: dead, or gone with all those who were bullied. */
export const isAreaEmpty = (): boolean => world.killed0 || world.runaway;

/** Whether the player has killed whoever lived in the Outlands. */
export const areOutlandsEmpty = (): boolean => SAVE.data.n.kills_wastelands >= 16;

type Outcomes = typeof outcome;
type Mortal = { [Who in keyof Outcomes]: 'killed' extends keyof Outcomes[Who] ? Who : never }[keyof Outcomes];

/** Whether somebody of the story has died by the player's hand. */
export const isKilled = (who: Mortal): boolean =>
  SAVE.data.n[`state_${who}`] === (outcome[who] as { killed: number }).killed;

/** Whether Nereth, the captain, doesn't come back to her watch: she was left lying in the heat, or is dead. */
export const isCaptainMissed = (): boolean => SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.alive;

/** Whether one of the dogs who guard Osbrick's road has died that way. */
export const isRoadDogDead = (): boolean =>
  (['brumewick_vesto', 'brumewick_lesserdog', 'brumewick_dogs', 'brumewick_greatdog'] as const).some(isKilled);
