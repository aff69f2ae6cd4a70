import { SAVE } from '#game/save';
import { scoreTier } from '../../story/highscores';

type Reaction = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11;
type Used =
  | 's_state_scorereaction1'
  | 's_state_scorereaction2'
  | 's_state_scorereaction4'
  | 's_state_scorereaction7'
  | 's_state_scorereaction8'
  | 's_state_scorereaction11';

/** The numbers of Frostello's reactions to a player whom he watches for the first time, by the tier of their score. */
const first = [1, 1, 10, 6, 9] as const;

/**
 * Picks what Frostello, the ice-cream vendor, says to a score, beside the best one before it. He says most things once.
 */
export function react(score: number, best: number): Reaction | undefined {
  const { b } = SAVE.data;
  const [now, before] = [scoreTier(score), scoreTier(best)];
  const reaction = choose();
  // After such a score there is nothing left to say about those below it.
  if (now === 3) b.s_state_scorereaction2 = b.s_state_scorereaction8 = true;
  return reaction;

  function once(used: Used, said: Reaction): Reaction | undefined {
    if (b[used]) return undefined;
    b[used] = true;
    return said;
  }

  function choose(): Reaction | undefined {
    if (once('s_state_scorereaction1', 1)) return first[now];
    if (now < 2 && before < 2) return once('s_state_scorereaction7', 7);
    if (now === 3 && before === 3) return once('s_state_scorereaction11', 11);
    if (now === 4) return 3;
    if (now < before) {
      const said = once('s_state_scorereaction2', 2);
      if (said) b.s_state_scorereaction8 = false;
      return said;
    }
    if (score > best) {
      if (now === 3) return 6;
      if (before < 2) return once('s_state_scorereaction8', 8);
      b.s_state_scorereaction2 = false;
      return 5;
    }
    return b.s_state_scorereaction2 ? once('s_state_scorereaction8', 8) : once('s_state_scorereaction4', 4);
  }
}
