// How the fight with Morvena ended, run after run. What is remembered outlives the run.
import { SAVE } from '#game/save';

type Outcome = 'killed' | 'spared';

/**
 * 1 and 3 are the first outcome, 7 and 8 the same again; 2, 4, 9 and 10 a change of mind, 5 and 6 another right after
 * it; 11 to 14 a change that lasted. A player who changes once more is at 15, and stays there.
 */
const next: Readonly<Record<number, Readonly<Partial<Record<Outcome, number>>>>> = {
  0: { killed: 1, spared: 3 },
  1: { killed: 7, spared: 2 },
  2: { killed: 5, spared: 12 },
  3: { killed: 4, spared: 8 },
  4: { killed: 11, spared: 6 },
  5: { killed: 11, spared: 15 },
  6: { killed: 15, spared: 12 },
  7: { spared: 9 },
  8: { killed: 10 },
  9: { killed: 5, spared: 14 },
  10: { killed: 13, spared: 6 },
  11: { spared: 15 },
  12: { killed: 15 },
  13: { spared: 15 },
  14: { killed: 15 },
};

/** Zimble counts in tenths how often he has spoken of the present state. */
function remember(outcome: Outcome): void {
  const { n } = SAVE.flag;
  n.state_morvena = next[Math.floor(n.state_morvena)]?.[outcome] ?? n.state_morvena;
}

export const morvenaKillState = (): void => remember('killed');
export const morvenaSpareState = (): void => remember('spared');
