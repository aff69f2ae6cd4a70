// What Nereth throws when she has stopped rehearsing: one step leads to the next, for as long as her breath lasts.
import { helmetneth, helmetnethAttack, nrtController, nrtPatterns, type SpearKey } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { KintarMath, type WeightedTable } from '#engine/core';
import { battler } from '#framework';
import { rng } from '#game/core';
import { notesOn } from '../../captain/notes';
import type { Thrower } from './shield-run';

interface Effort {
  /** How many steps Nereth takes. */
  steps: number;
  /** From 0 to 1. */
  difficulty: number;
}

/** In her last phase Nereth has this many turns left, each weaker than the one before. */
const LAST_TURNS = 8;

/** The fewer HP Nereth has, the harder she fights; only the last phase is a way down. */
export function effortOf(phase: number, turn: number, maxhp: number): Effort {
  const [entry] = battler.volatile;
  if (!helmetneth() && !isKillingRoute() && phase === 5) {
    const notes = notesOn(entry);
    notes.speed = Math.max(notes.speed - 0.1, 0.1);
    const spent = Math.min(turn, LAST_TURNS);
    return { steps: 13 - 1.5 * spent, difficulty: 1 - spent / LAST_TURNS };
  }
  const luck = rng.attack.next();
  const hurt = KintarMath.bezier(entry.hp / maxhp, 1, 0.25, 0);
  return helmetneth()
    ? { steps: 17 + span(luck), difficulty: 0.75 * hurt }
    : { steps: 9 + span(luck), difficulty: hurt };
}

/** From 0 to 7, mostly near one of the two. */
const span = (luck: number) => 7 * KintarMath.bezier(luck, 0, 0, 1, 1);

function opening(): WeightedTable<SpearKey> {
  if (helmetnethAttack()) return nrtController.init_alt;
  return isKillingRoute() ? nrtController.init : [['b', 1]];
}

/** A change of color that has begun is always brought to its end. */
const isTransition = (key: SpearKey) => (nrtController.endb as readonly SpearKey[]).includes(key);

export async function playChain({ difficulty, steps }: Effort, { pause, spawn }: Thrower): Promise<void> {
  let candidates = opening();
  let left = steps;
  while (true) {
    const key = KintarMath.weigh(candidates, rng.attack.next());
    if (!isTransition(key) && left-- <= 0) return;
    candidates = await nrtPatterns[key](pause, spawn, difficulty);
  }
}
