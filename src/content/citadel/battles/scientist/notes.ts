import type { OpponentAnswer } from '#framework';
import type { BattleEntry } from '#game/records';
import type { Tunnel } from './tunnel';

declare module '#game/records/battle' {
  interface BattleVars {
    /** What runs behind Tessop. */
    tunnel?: Tunnel;
  }
}

/** What is noted on Tessop in a fight. */
export const openingNotes = {
  /** How many of Tessop's turns are over; it stays at the last one that has words of its own. */
  turns: 0,
  /** How many have come since then. */
  bonusTurns: 0,
  /** Whether Tavrin has played in this turn, which song, and whether it was the same as in the turn before. */
  acted: false,
  last_act: -1,
  repeat: false,
  /** Whether that one mends, well or less well. */
  dream1: false,
  dream2: false,
  /** How far Tavrin's remarks will have got when the player has lived through the turn. */
  monologueValue: null as number | null,
};

export type Notes = typeof openingNotes;
export type Answer = OpponentAnswer<Notes>;

export const notesOn = ({ vars }: BattleEntry): Notes => vars as Notes;
