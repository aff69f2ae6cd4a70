import { saver } from '#framework';
import { SAVE } from '#game/save';

/**
 * Saves the run at a point of no return, and notes how far its ending has come once that has worked. A full store mustn't
 * cost the player what is still to be seen: their old save stands, and leads here again.
 */
export function saveEnding(room: string, mark: () => void): void {
  try {
    saver.save(room);
    mark();
  } catch (failure) {
    if ((failure as Error).name !== 'QuotaExceededError') throw failure;
  }
}

/** Lets what is noted there wait for the next save: without the run that it belongs to, it would lead nowhere. */
export function holdBack(key: 'neutral_zimble_stage' | 'pacifist_marker'): void {
  SAVE.hostages[`${SAVE.namespace}:n:${key}`] = SAVE.flag.n[key];
}
