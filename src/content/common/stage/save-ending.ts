import { type RoomKey, saver } from '#framework';
import { SAVE } from '#game/save';

/**
 * Saves the run at a point of no return, and with it how far its ending has come: either leads nowhere without the other.
 * Tells whether that has worked. A full store mustn't cost the player what is still to be seen: their old save stands, and
 * leads here again.
 */
export function saveEnding(room: RoomKey, mark: () => void = () => {}): boolean {
  const before = { ...SAVE.hostages };
  SAVE.hold(mark);
  try {
    saver.save(room);
    return true;
  } catch (failure) {
    SAVE.hostages = before;
    if ((failure as Error).name !== 'QuotaExceededError') throw failure;
    return false;
  }
}

/** Lets what is noted there wait for the next save: without the run that it belongs to, it would lead nowhere. */
export function holdBack(key: 'neutral_zimble_stage' | 'pacifist_marker'): void {
  SAVE.hostages[`${SAVE.namespace}:n:${key}`] = SAVE.flag.n[key];
}
