import { saver } from '#framework';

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
