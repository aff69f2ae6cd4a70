// The fight goes through its chapters by itself, and stops where the player has something to choose.
import { standardPos } from '#content/common';
import { battler } from '#framework';
import { citadelPatterns } from '../../../patterns';
import { arena } from '../../boss';
import { azLoadInvAndHP } from '../../checkpoint';
import type { Answer } from '../notes';

/** What a chapter answers if the menu is to open. */
export const MENU = true;

export interface Chapter {
  /** The stage that it ends with. */
  until: number;
  /** Sets the scene for a player who comes back here after the program was closed. */
  resume?(): unknown;
  play(answer: Answer): Promise<unknown>;
}

/** Tavrin's attacks that don't belong to a turn, by their numbers. */
export const attacks = {
  /** While Tavrin's song hasn't got to its first climax. */
  warmUp: -1,
  /** Light that streams out of Tavrin's hands. */
  stream: 13,
  /** Fires that don't burn. */
  drizzle: 14,
  breakdown: 15,
} as const;

/** The small box in which the heart waits while Tavrin talks. */
export function smallBox(): void {
  battler.box.position.set(160);
  battler.box.size.set(120, 65);
  standardPos(true);
}

interface Attack {
  /** Of several speeds, the lower the faster. */
  sub?: number;
  damage?: number;
  duration?: number;
}

/**
 * Lets Tavrin attack. Tells whether the player has lived through it: if not, their heart is whole again, and they have
 * what they had before.
 */
export async function survives(
  { dialogue, vars }: Answer,
  pattern: number,
  { sub, damage, duration }: Attack = {},
): Promise<boolean> {
  const talk = (...lines: string[]) => dialogue(true, ...lines);
  const hasBroken = await citadelPatterns.tavrin(pattern, sub, damage, duration, talk);
  void vars.cds?.(hasBroken);
  vars.cds = null;
  if (!hasBroken) return true;
  azLoadInvAndHP();
  arena.boss?.reset(true);
  return false;
}
