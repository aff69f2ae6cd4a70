import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** Whether Osbrick waits at Nereth's door until the player calls on her with him. */
export function awaitsGuest(): boolean {
  const { b, n } = SAVE.data;
  const isOut = n.plot < at.captain || n.plot >= at.archiveEnd || b.svr || world.dead_skeleton;
  return !isOut && n.plot_date >= 1.1 && n.plot_date < 2;
}
