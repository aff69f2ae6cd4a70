/** Milliseconds of one game tick. */
export const FRAME = 100 / 3;

/** Milliseconds of one sub-tick, in which waiting and tweens are counted. */
export const FRAME_2 = 100 / 6;

/** What counts the time of tweens: a renderer, or whatever else runs through sub-ticks. */
export interface Clock {
  readonly ticks: number;
  /** Completes on the first sub-tick on which the condition holds; `subtick` is true on those without a game tick. */
  when(condition: (subtick: boolean) => boolean): Promise<void>;
}
