import { rng } from '#game/core';
import { rescueRun, SAVE } from '#game/save';

type SaveState = typeof SAVE.state;

/** How a run began that followed a murderous one. Zimble later saves that beginning over the murderous run. */
export const oversaver = {
  base_attack: 0,
  base_battle: 0,
  base_dialogue: 0,
  base_overworld: 0,
  base_pattern: 0,
  /** Whether the store still holds the murderous run, so that `save` may write over it. */
  primed: false,
  room: '',
  state: {} as SaveState,

  /** Remembers the run as it begins. */
  capture(room: string): void {
    oversaver.base_attack = rng.attack.value;
    oversaver.base_battle = rng.battle.value;
    oversaver.base_dialogue = rng.dialogue.value;
    oversaver.base_overworld = rng.overworld.value;
    oversaver.base_pattern = rng.pattern.value;
    oversaver.room = room;
    oversaver.state = structuredClone(SAVE.state);
  },

  /** Saves that beginning, once. */
  save(): void {
    if (!oversaver.primed) return;
    oversaver.primed = false;
    const { base_attack, base_battle, base_dialogue, base_overworld, base_pattern, room, state } = oversaver;
    rescueRun();
    SAVE.save({
      ...state,
      n: { ...state.n, base_attack, base_battle, base_dialogue, base_overworld, base_pattern },
      s: { ...state.s, room },
    });
  },
};
