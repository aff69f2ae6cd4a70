import type { BattleEntry } from '#game/records';
import { areOutlandsEmpty } from '../../../story/run';
import { takeNotes } from '../../notes';

declare module '#game/records/battle' {
  interface BattleVars {
    /** For those who look on: the mad dummy has shocked them. */
    dudShock?: boolean;
    /** It has saddened them. */
    dudSad?: boolean;
  }
}

/** What the mad dummy remembers of the battle. */
export interface MadNotes {
  /** 1 to 3: grumbling, angry, with batteries. */
  phase: number;
  turns: number;
  /** How often the player has asked the mad dummy what is wrong. */
  talks: number;
  slaps: number;
  hugs: number;
  gratitude: number;
  /** How often it has been hit by what its own helpers throw. */
  hits: number;
  /** The picture of its head. */
  face: number;
  /** The player has hugged or slapped it in this turn, so it attacks as gently as in phase 1. */
  pauseact?: boolean;
  /** The player has struck it before; further blows bring no new answer. */
  attacked?: boolean;
  /** The player has struck it for the first time in phase 2: from then on its attacks are one turn ahead. */
  semiTurn?: boolean;
  /** A tear has fallen on it. */
  finalhit?: boolean;
}

export const first: MadNotes = { phase: 1, turns: 0, talks: 0, slaps: 0, hugs: 0, gratitude: 0, hits: 0, face: 0 };

export const dummyNotes = (entry: BattleEntry): MadNotes => takeNotes(entry, first);

/** Emptied Outlands leave nobody to be angry with. */
export const isGlad = (): boolean => areOutlandsEmpty();
