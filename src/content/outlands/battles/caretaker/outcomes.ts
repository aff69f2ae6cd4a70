// How the fight with Morvena ended, run after run. What is remembered outlives the run.
import { SAVE } from '#game/save';
import { habit } from '#game/story';

type Outcome = 'killed' | 'spared';

/** By the present habit and the way a fight ends, the habit that follows. `habit` in #game/story explains them. */
const next: Readonly<Record<number, Readonly<Partial<Record<Outcome, number>>>>> = {
  [habit.none]: { killed: habit.killed, spared: habit.spared },
  [habit.killed]: { killed: habit.killedAgain, spared: habit.thenSpared },
  [habit.spared]: { killed: habit.thenKilled, spared: habit.sparedAgain },
  [habit.killedAgain]: { spared: habit.atLastSpared },
  [habit.sparedAgain]: { killed: habit.atLastKilled },

  [habit.thenSpared]: { killed: habit.backToKilling, spared: habit.sparesNow },
  [habit.thenKilled]: { killed: habit.killsNow, spared: habit.backToSparing },
  [habit.atLastSpared]: { killed: habit.backToKilling, spared: habit.sparesAtLast },
  [habit.atLastKilled]: { killed: habit.killsAtLast, spared: habit.backToSparing },
  [habit.backToKilling]: { killed: habit.killsNow, spared: habit.undecided },
  [habit.backToSparing]: { killed: habit.undecided, spared: habit.sparesNow },

  [habit.killsNow]: { spared: habit.undecided },
  [habit.sparesNow]: { killed: habit.undecided },
  [habit.killsAtLast]: { spared: habit.undecided },
  [habit.sparesAtLast]: { killed: habit.undecided },
};

/** Notes the habit, if it has changed. The tenths, in which Zimble counts his comments on it, then begin at 0 again. */
function remember(outcome: Outcome): void {
  const { n } = SAVE.flag;
  n.state_morvena = next[Math.floor(n.state_morvena)]?.[outcome] ?? n.state_morvena;
}

export const morvenaKillState = (): void => remember('killed');
export const morvenaSpareState = (): void => remember('spared');
