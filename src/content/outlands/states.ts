// What the Outlands remember until the program is closed. What must last longer lives in the save store.
import { AreaStates, type Escort } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter } from '#engine/scene';

interface RoomStates {
  /** Whether the drone of the last alley has begun. */
  w_alley4: { active2?: boolean };
  /** Tavrin, who waits there for a child like him. */
  w_exit: { hornkin?: KintarCharacter };
  /** Whether the ghost has left by itself. */
  w_moopy: { amongus?: boolean };
  w_morvena_living: { active?: boolean };
  w_zimble: { goated?: boolean };
}

interface ScriptStates {
  /** Morvena in the room of the riddle. */
  danger_puzzle: { escort?: Escort };
  /** Morvena in the room of the dummy, and whether Tavrin has missed it. */
  dummy: { escort?: Escort; noticed?: boolean };
  /** The tune that plays when the lamp is out. */
  morvena_tavrin_lamp: { music?: KintarInstance };
  pie: { spawned?: boolean };
  /** Morvena in the room of the gates, and whether its buttons have been set up. */
  tutorial_puzzle: { escort?: Escort; raised?: boolean };
  /** For how many ticks the stars have been looked at. */
  wonder: { ticks?: number };
  zigzag_test: { active?: boolean };
  'x-elevation': { wsPosition?: { x: number; y: number } };
}

export const outlandsStates = new AreaStates<RoomStates, ScriptStates>();

/** Whether the awakening after the true ending has been seen. */
export const awakenSystem = { state: false };
