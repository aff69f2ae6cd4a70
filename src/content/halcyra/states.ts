// What Halcyra remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { KintarCharacter, KintarObject } from '#engine/scene';

interface Car {
  /** The floor that it stands at. */
  location?: string;
  /** Whether it is on its way. */
  elevating?: boolean;
}

interface RoomStates {
  /** The scientist, while she is there, and whether the meeting with her has been waited for. */
  a_lab_main: { tsop?: KintarCharacter; cutscene?: boolean };
  a_lift: Car;
  a_citadelevator: Car;
}

interface ScriptStates {
  /** What announces the last post, while it is on the screen. */
  notifier: { infobox?: KintarObject };
  /** What lets the music go on that the radio has silenced. */
  radio: { resume?: () => void };
  /** Who has been spoken to last. */
  npc: { last?: string };
}

export const halcyraStates = new AreaStates<RoomStates, ScriptStates>();
