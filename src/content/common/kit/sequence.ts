import type { KintarInstance } from '#engine/audio';
import { events } from '#game/core';

/** What a sequence tells its steps. */
export interface SequenceState {
  /** Whether the turn goes on. */
  b: boolean;
  /** Completes when it ends and everything has been stopped. */
  p: Promise<void>;
}

/** One pass of a pattern. What it puts on the list is called when the turn ends. */
export type SequenceStep = (
  stoppers: (() => void)[],
  state: SequenceState,
  register: (sound: KintarInstance) => KintarInstance,
) => unknown;

/** For the patterns of modifications, which look after everything themselves. The game's own ones have a `Turn`. */
export async function bulletSequence(step: SequenceStep): Promise<void> {
  const stoppers: (() => void)[] = [];
  const state: SequenceState = {
    b: true,
    p: events.on('turn-timer').then(() => {
      state.b = false;
      for (const stop of stoppers) stop();
    }),
  };
  const register = (sound: KintarInstance) => {
    stoppers.push(sound.stop);
    return sound;
  };
  while (state.b) await step(stoppers, state, register);
}
