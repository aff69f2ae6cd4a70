import { Ticker } from 'pixi.js';
import { game } from '#game/core';
import { SAVE } from '#game/save';

/** Counts the time that is really played, whatever the game's speed, in frames of 1/60 s. Loading doesn't count. */
export const realClock = {
  active: false,
  /** Runs on when the game's own renderer stands still. */
  ticker: new Ticker(),
  value: 0,
  /** The part of a frame that is still to come. */
  delta: 0,
  /** The frames since the time was last written down. */
  value_delta: 0,

  update(frames: number): void {
    // A clock that was stopped for good mustn't write into what may be another save by now.
    if (!realClock.active) return;
    for (realClock.delta += frames; realClock.delta >= 1; realClock.delta--) {
      realClock.value++;
      if (++realClock.value_delta < 60) continue;
      realClock.value_delta = 0;
      SAVE.flag.n.time = realClock.value;
    }
  },

  /** Stops counting and writes the time down. */
  stop(): void {
    if (!realClock.active) return;
    realClock.active = false;
    SAVE.flag.n.time = realClock.value;
  },
};

/** Waits for something to load, while no time counts as played. */
export async function loadUncounted(loading: Promise<unknown>): Promise<void> {
  realClock.active = false;
  try {
    await loading;
  } finally {
    // While the page reloads, the slot may hold another save already.
    realClock.active = !game.reload;
  }
}

/**
 * Waits for everything. The last promise is a pause that belongs to the game; only loading that outlasts it isn't
 * counted as time played.
 */
export async function antifreeze(promises: readonly Promise<unknown>[]): Promise<void> {
  await promises.at(-1);
  await loadUncounted(Promise.all(promises));
}
