import { takeNotes } from '#content/common';
import type { BattleEntry } from '#game/records';

declare module '#game/records/battle' {
  interface BattleVars {
    /** Osbrick has caught the child. */
    fail?: boolean;
  }
}

/** What is remembered of the fight with Osbrick. */
export interface Notes {
  /** 0 until Osbrick attacks, then 1; 2 if he has caught the child before. */
  phase: number;
  /** The number of his next attack. */
  turns: number;
  /** How far the child has gone with praise and with scorn before the attacks: 2 ends both. */
  flirted: number;
  insult: number;
  /** How often Osbrick has answered to something, by what it was. */
  answers: Record<string, number>;
  /** On the killing route: what has been said between them, and whether it was scorn in the end. */
  epic: number;
  epicstyle: number;
  /** He was beaten until he gave up. */
  beaten: boolean;
}

export const start: Notes = {
  phase: 0,
  turns: 0,
  flirted: 0,
  insult: 0,
  epic: 0,
  epicstyle: 0,
  beaten: false,
  answers: {},
};

export const notesOn = (entry: BattleEntry): Notes => takeNotes(entry, structuredClone(start));
