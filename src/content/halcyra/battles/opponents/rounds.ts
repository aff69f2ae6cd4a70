// The two of a couple answer each other: in every round each of them says the line that goes with the other's.
import { battler } from '#framework';

declare module '#game/records/battle' {
  interface BattleVars {
    /** On the first opponent: how many rounds a couple has fought. */
    round?: number;
  }
}

const notes = () => battler.volatile[0].vars;

export function countRound(): void {
  notes().round = (notes().round ?? 0) + 1;
}

/** What comes in this round. The lists of both are equally long. */
export const inTurn = <Line>(lines: readonly Line[]): Line => lines[(notes().round ?? 0) % lines.length];
