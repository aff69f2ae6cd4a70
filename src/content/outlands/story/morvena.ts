// Where Morvena, the caretaker, is, and what the story has made of her.

import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { hasSeenKilling } from './lessons';

/** The tag of Morvena's chair in the living room. */
export const CHAIR = 'theOneAndOnlyBenchora';

/** Whether Morvena has seen the child's unkind side; once the Outlands are left, whether it came to a fight. */
export const morvSV = (): boolean =>
  SAVE.data.n.plot < at.outlandsEnd
    ? SAVE.data.b.oops
    : SAVE.data.n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt;

/** Whether Morvena has been insulted on the phone until she gave up on the child. */
export const isEstranged = (): boolean => SAVE.data.n.cell_insult >= 3;

/** Whether Morvena is cross with the child, or sad since she has seen them kill. */
export const isMorvenaGrave = (): boolean => isEstranged() || hasSeenKilling();

/** Whether Morvena is at home and can be talked to. */
export function morvCheck(): boolean {
  const { plot } = SAVE.data.n;
  if (plot <= at.broughtHome || plot >= at.archiveEnd) return false;
  return plot < at.cooking || plot === at.breakfast || (!morvSV() && (SAVE.data.b.w_state_catnap || plot > at.gribb));
}
