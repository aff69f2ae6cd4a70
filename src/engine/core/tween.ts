import { type Clock, FRAME_2 } from './clock';

export interface Tweened {
  /** Cancels the tween under way; null when the last one has run to its end. */
  task: (() => void) | null;
}

/**
 * Calls `place` on every sub-tick with the part of the time that has passed, the last time with 1.
 * A subject has one tween at a time: a new one cancels the one before, whose wait then ends too.
 */
export function tween(subject: Tweened, clock: Clock, ms: number, place: (progress: number) => void): Promise<void> {
  subject.task?.();
  let canceled = false;
  subject.task = () => {
    canceled = true;
  };
  const start = clock.ticks;
  const length = Math.round(ms / FRAME_2);
  return clock.when(() => {
    if (canceled) return true;
    const elapsed = clock.ticks - start;
    if (elapsed < length) {
      place(elapsed / length);
      return false;
    }
    subject.task = null;
    place(1);
    return true;
  });
}
