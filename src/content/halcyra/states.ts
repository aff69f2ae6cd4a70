// What Halcyra remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { RoomKey } from '#framework';

interface RoomStates {
  /** The floor that the player came from. */
  a_lift: { location?: RoomKey };
}

interface ScriptStates {
  /** Who has been spoken to last. */
  npc: { last?: string };
}

export const halcyraStates = new AreaStates<RoomStates, ScriptStates>();
