// The table of the tower's game.
import { SAVE } from '#game/save';

export const xtowerHighScores = {
  gribb: 999_999,
  bimm: 121_975,
  osbrick: 42_732,
  sullimoop: 9440,
  nereth: 1987,
  /** The table has room for seven digits. */
  get you(): number {
    return Math.min(SAVE.data.n.state_brumewick_xtower, 9_999_999);
  },
};

export type Scorer = keyof typeof xtowerHighScores;

/** Who has scored most, the best first. A player who only equals a rival stands below them. */
export const ranking = (): [name: Scorer, score: number][] =>
  (Object.entries(xtowerHighScores) as [Scorer, number][]).sort(([, a], [, b]) => b - a);

const tiers = [2000, 40_000, 400_000, 1_000_000];

/** How good a score is, from 0 to 4. */
export const scoreTier = (score: number): number => tiers.filter(least => score >= least).length;
