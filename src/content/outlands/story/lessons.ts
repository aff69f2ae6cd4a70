// How Morvena's lessons of the first day went.
import { isKilled } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** Whether the practice dummy has been fought to pieces, or slapped away. */
export function isDummyGone(): boolean {
  const { state_wastelands_dummy: dummy } = SAVE.data.n;
  const { slapped, struck } = outcome.wastelands_dummy;
  return dummy === struck || dummy === slapped;
}

/** Whether the frog that was to jump out at the child has fled, or died. */
export function isAmbushSpoilt(): boolean {
  const { state_wastelands_tadrook: frog } = SAVE.data.n;
  const { fled, killed } = outcome.wastelands_tadrook;
  return frog === fled || frog === killed;
}

/** Whether the frog that was to jump out at the child is dead. Morvena had asked it to, and was there. */
export const hasSeenKilling = (): boolean => isKilled('wastelands_tadrook');
