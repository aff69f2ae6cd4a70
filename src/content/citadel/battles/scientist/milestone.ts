import { SAVE } from '#game/save';

/** How far a player has come who has seen Tessop, and who has beaten her. */
export const milestone = { seen: 5, beaten: 6 } as const;

export function reach(mark: number): void {
  const { n } = SAVE.flag;
  n._genocide_milestone_last = mark;
  n.genocide_milestone = Math.max(n.genocide_milestone, mark);
}
