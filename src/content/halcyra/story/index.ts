// What Halcyra's texts, fights, shops and scenes ask about the run.
import { epilogueOverride } from '#content/common';
import { battler, iFancyYourVilliany, world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Whether Vexalon finds a colleague in the player: one who beats all, kills nobody and is friends with Nereth. */
export function iRespeccYourVilliany(): boolean {
  const { b, n } = SAVE.data;
  return iFancyYourVilliany() && b.nereth_respecc && n.plot_date >= 2.1 && n.exp <= 0;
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
export const isBereft = (): boolean => !isPair() && (world.genocide || battler.volatile.some(({ hp }) => hp <= 0));

/** Counts a death among them, which isn't one of the area's. */
export function countLoss(): void {
  SAVE.data.n.corekills++;
}

/** Whether the scientist has nothing to reproach the player for, the last fight included. */
export const calm_lizard = (): boolean => battler.exp < 1 && corefriendly();

/** Whether Tessop still looks forward to the player's voice. */
export const isTrusted = (): boolean => world.bad_lizard < 1 && !SAVE.data.b.killed_zeffa;

/** Whether the burger shop has heard enough to sell at other prices. */
export const burger = (): boolean =>
  (world.population_area('s') < 6 && !world.bullied_area('s')) || (world.badder_lizard && world.bad_lizard > 1);

/** Whether so few are left. Those who went for that reason come back to pack, if they are asked whether they do. */
function areFewerThan(count: number, comeBack: boolean): boolean {
  const areFew = world.population < count;
  return comeBack ? epilogueOverride(areFew) : areFew;
}

// Who stays away, from the bravest to the most careful: each of them leaves when the one before does.

export const adultEvac = (comeBack = false): boolean =>
  world.genocide ||
  world.bad_lizard > 1 ||
  world.runaway ||
  ((SAVE.data.b.bad_lizard || areFewerThan(2, comeBack)) && !world.bullied);

export const teenEvac = (comeBack = false): boolean => adultEvac(comeBack) || SAVE.data.b.bad_lizard;

export const childEvac = (comeBack = false): boolean => teenEvac(comeBack) || areFewerThan(2, comeBack);

export const babyEvac = (comeBack = false): boolean => childEvac(comeBack) || areFewerThan(6, comeBack);

/** Whether the player's phone can do what Tessop's can: open doors, fly, and show what she posts. */
export function tessopPhoneDisplay(): boolean {
  const { b, n } = SAVE.data;
  const isHerGift = world.bad_lizard < 2 && n.state_foundry_nereth === outcome.foundry_nereth.alive;
  return isHerGift ? n.plot >= at.tessop && !b.ultrashortcut && !b.ubershortcut : b.a_state_gotphone;
}

/** Whether both guards who had found the human have died of it. */
export const areGuardsDead = (): boolean =>
  SAVE.data.n.state_halcyra_royalguards === outcome.halcyra_royalguards.killed;

/** Whether the guards have been warned of the player. Then others stand in their helmets. */
export const isWarned = (): boolean => world.bad_lizard > 1;
