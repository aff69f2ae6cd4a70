import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { isOsbrickDoomed, isRescue } from './run';

/** Whether Osbrick waits at Nereth's door until the player calls on her with him. */
export function awaitsGuest(): boolean {
  const { n } = SAVE.data;
  const isOut = n.plot < at.captain || n.plot >= at.archiveEnd || isRescue() || isOsbrickDoomed();
  return !isOut && n.plot_date >= evening.osbrickEnd && n.plot_date < evening.captain;
}
