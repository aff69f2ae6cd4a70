// What Tavrin says above the menu. He remembers what he has said before the player died, and goes on from there.
import type { StatusLines } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { citadelText } from '../../text';
import type { Answer, Notes } from './notes';

const text = citadelText.b_opponent_tessop;

interface Remark {
  lines: StatusLines;
  /** How far Tavrin has got with it, once the player has lived through the turn. */
  step?: number;
}

const heard = () => SAVE.flag.n.ga_tavrinTessopMonologue;

export function openingStatus(): Remark {
  if (heard() < 1) return { lines: () => text.status1a, step: 1 };
  return { lines: text.status1r, step: heard() < 3 ? 3 : undefined };
}

type Key = { [Key in keyof typeof text]: (typeof text)[Key] extends string[] ? Key : never }[keyof typeof text];

/** What Tavrin says when there is nothing to remark on. When her turns come again, he begins again, too. */
const urge = ({ bonusTurns, turns }: Notes): string[] => {
  const ways = [text.statusX, ...text.statusMore];
  return ways[(bonusTurns ? bonusTurns - 1 : turns) % ways.length];
};

/**
 * A remark of Tavrin's: it comes after the turns `from` to `to`, as long as his tale is below the step `before`, and
 * takes it to `step`. Without a `step` it can be said again.
 */
type Row = readonly [from: number, to: number, before: number, key: Key, step?: number];

const rows: readonly Row[] = [
  [0, 9, 2, 'status1b', 2],
  [0, 9, 3, 'status1c', 3],
  [9, 9, 3.1, 'status1d', 3.1],
  [10, 10, 4, 'status2a', 4],
  [10, 10, 5, 'status2r1'],
  [11, 11, 5, 'status2b', 5],
  [12, 12, 6, 'status2c', 6],
  [13, 13, 7, 'status2d', 7],
  [14, 14, 8, 'status2e', 8],
  [14, 14, 9, 'status2r2'],
  [15, 16, 9, 'status3a', 9],
  [15, 16, 10, 'status3b', 10],
  [15, 16, 11, 'status3c', 11],
];

export function nextStatus({ vars, volatile: entry }: Answer): StatusLines {
  const { turns } = vars;
  const row = rows.find(([from, to, before]) => turns >= from && turns <= to && heard() < before);
  if (row) {
    const [, , , key, step] = row;
    vars.monologueValue = step ?? null;
    return () => text[key];
  }
  const usual = text.statusReplies[turns] ?? urge(vars);
  const isNew = SAVE.flag.n.genocide_milestone < milestone.tessopDead;
  const isPerishing = entry.hp < entry.opponent.hp / 10;
  return () => (isNew && isPerishing ? text.statusY : usual);
}

/** The player has lived through the turn. */
export function noteStatus({ vars }: Answer): void {
  const step = vars.monologueValue;
  vars.monologueValue = null;
  if (step === null) return;
  SAVE.flag.n.ga_tavrinTessopMonologue = step;
  if (step > 1) SAVE.flag.b.mad_lizard = false;
}
