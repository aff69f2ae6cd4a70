import { takeNotes } from '#content/common';
import type { BattleEntry } from '#game/records';

/** How often the player has to hold back until Morvena is sad, gives up fighting, and steps aside. */
export const [SAD, TIRED, OVER] = [12, 15, 25];

/** What is remembered of the fight with Morvena. */
export interface Notes {
  /** What the child has told Morvena, and how often it has held back. */
  talk: number;
  mercy: number;
  /** Morvena's turns so far. */
  turns: number;
  /** A factor on the damage of the child's next blow. */
  strength: number;
  /** Whether Morvena has given up fighting. */
  vulnerable: boolean;
  /** Whether Morvena still fought when this turn began. */
  wasFighting: boolean;
  /** Whether Morvena has been shown the spanner. */
  spanner: boolean;
  mood: 'calm' | 'sad' | 'listening';
  /** How far Morvena has sunk down, as an index of `falls`. 0 means that she survives the blow. */
  fall: number;
}

export const start: Notes = {
  talk: 0,
  mercy: 0,
  turns: 0,
  strength: 1,
  vulnerable: false,
  wasFighting: true,
  spanner: false,
  mood: 'calm',
  fall: 0,
};

export const notesOn = (entry: Partial<BattleEntry>): Notes => takeNotes(entry, start);
