// How the enemy's turn goes in nearly every fight.
import { KintarUtils, type PlainPoint, type Provider } from '#engine/core';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry, BattleHandler, ZorvaneGroup } from '#game/records';
import { resetBox, standardPos, standardSize } from '../kit';
import { endMusic } from './music';

declare module '#game/records/battle' {
  interface BattleVars {
    /** Bimm has talked it out of its next turn. */
    kidskip?: boolean;
  }
}

/**
 * The bullets of one turn, in a box that is ready. The turn lasts as long as this does, so it begins its patterns and
 * then waits, as a rule for `battler.turnTimer(ms)`, which ends the patterns as well.
 */
export type Assault = (choice: BattleChoice, target: number, entry: BattleEntry) => unknown;

/** Ends the fight for opponents that the player spares, or for a player who flees. Tells whether the player fled. */
export function spareFlee({ type }: BattleChoice): boolean {
  if (type === 'spare') battler.spare();
  if (type !== 'flee') return false;
  events.fire('escape');
  endMusic();
  return true;
}

/** Tells whether Bimm has talked somebody out of this turn, and clears that for the next one. */
export function turnSkip(): boolean {
  const skipping = battler.alive.filter(({ vars }) => vars.kidskip);
  for (const { vars } of skipping) vars.kidskip = false;
  return skipping.length > 0;
}

/** A turn in which nobody does anything is over soon. */
export const idleTurn = (): Promise<void> => renderer.pause(450);

/** Plays an assault in a box of that size. With `recenter` the box grows upwards from where the menu's is. */
export async function playInBox(size: PlainPoint, recenter: boolean, assault: () => unknown): Promise<void> {
  await standardSize(size, recenter);
  standardPos(recenter);
  await assault();
  await resetBox(recenter);
}

/** The enemy's turn, in a box of that size. */
export const enemyTurn = (...box: Parameters<typeof playInBox>): Promise<void> =>
  battler.resume(() => playInBox(...box));

/** Plays an assault with the heart on lines, from the second one on. With `later` the assault itself shows them. */
export async function onLines(assault: () => unknown, later = false): Promise<void> {
  const { line, SOUL } = battler;
  line.reset({ active: !later, pos: { x: 160, y: 32.5 } });
  SOUL.position.x = 160;
  await assault();
  line.active = false;
}

/**
 * Makes the handler of a group: it lets go whoever may leave, and those who are left attack in a box of that size.
 */
export function defaultSetup(
  assault: Assault,
  size: Provider<PlainPoint> = { x: 100, y: 65 },
  recenter = false,
): BattleHandler<ZorvaneGroup> {
  return async (choice, target, entry) => {
    if (spareFlee(choice)) return;
    if (!battler.alive.length) {
      endMusic();
      return;
    }
    await enemyTurn(KintarUtils.provide(size), recenter, () => assault(choice, target, entry));
  };
}
