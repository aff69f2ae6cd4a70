import type { Timetable } from '#content/common';

/** What the shields have to know of the attack that they come with. */
export interface Storm {
  /** The lanes that it strikes now: no shield comes there. */
  struck?: readonly number[];
  /** Takes away what stands in the box until the turn is over. */
  clear?: () => void;
}

/** An attack in a box of its own size, 65 high if nothing is said. */
export interface StormPiece {
  width: number;
  height?: number;
  steps: Timetable<Storm>;
}
